import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { App } from '#core/App';
import { stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import type { LoginView } from '#game/module/login/LoginView';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { WholeGame } from '#testing/wholeGame';
import { GuideConst } from './GuideConst.ts';
import { NewGuideMgr } from './NewGuideMgr.ts';
import type { NewGuideView } from './NewGuideView.ts';

let game: WholeGame;
let main: MainUIView;

/** A shop that can be tapped: other pictures in tests have no size to speak of. */
const HOUSE = new Uint8Array([0x89, 0x50, 0x4e, 0x47, ...Array(12).fill(0), 0, 0, 1, 44, 0, 0, 1, 144]);

beforeEach(async () => {
  game = WholeGame.start();
  const { readFile } = resources;
  resources.readFile = url => (/\/build_\w+\.png$/.test(url) ? HOUSE : readFile(url));
  game.server.create('ann', '晴天', 'new');
  const login = await game.sees<LoginView>('LoginView');
  login.inputAccount.enter('ann');
  game.tap(login.btnGou);
  await game.taps(login.btnStart);
  main = await game.sees<MainUIView>('MainUIView');
  await game.until(() => !game.window('LoadingView'));
  game.pass(500);
  // The box of the first morning.
  App.ViewMgr.close('BeginnerLoginView');
  game.pass(500);
  game.tap(main.btnChangeScene);
  game.pass(1000);
});
afterEach(() => game.end());

const overlay = () => game.window<NewGuideView>('NewGuideView');
const begin = () => NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.guideStoryEnd, 0);
const clientData = () =>
  JSON.parse(game.server.anyone(game.server.store.ofAccount('ann')[0]!.actorId)!.state('role').clientData);

/** Taps whatever the tutorial shows, until it is content. Gives what she was told. */
async function follow(): Promise<string[]> {
  const told: string[] = [];
  for (let taps = 0; taps < 20; taps++) {
    game.pass(600);
    await game.until(() => !overlay() || stage.touchChildren);
    game.pass(900);
    const view = overlay();
    if (!view) return told;
    if (view.grpNpc.visible) told.push(view.labContent.text.split('\n')[0]!);
    const { x, y } = view.grpGuideArea.localToStage(view.grpGuideArea.width / 2, view.grpGuideArea.height / 2);
    stage.tap(x, y);
    game.pass(400);
  }
  throw new Error(`It doesn't end: ${told}`);
}

test('a newcomer is led out of the door, into her shop and back, and never again', async () => {
  expect(begin()).toBe(true);
  expect(await follow()).toMatchInlineSnapshot(`
    [
      "这是你的家。衣柜、镜子、还有一扇大窗户。",
      "街上有一间店在等你。",
      "就是它，外婆的时装屋。",
      "店会自己赚钱，你睡着的时候也赚。",
      "就这样。收入在右上角，每秒都在长。",
      "想换衣服就回家，想听故事就点“故事”。",
    ]
  `);
  expect(clientData()).toMatchObject({ '1_didImportantStep': 1 });
  expect(begin()).toBe(false);
});

describe('nobody is held', () => {
  const isFree = () => stage.touchChildren;
  /** As far as the button that leads into the city. */
  const reachTheDoor = async () => {
    begin();
    await game.until(isFree);
    game.pass(1200);
    stage.tap(360, 640);
    game.pass(1200);
  };

  test('by a button that was renamed: its step passes, the next one comes', async () => {
    main.getUIChild = () => null;
    await reachTheDoor();
    game.pass(3500);
    expect([isFree(), overlay()!.labContent.text]).toEqual([true, expect.stringContaining('时装屋')]);
  });

  test('by a step that she doesn’t understand: after ten taps and ten seconds she may go', async () => {
    await reachTheDoor();
    for (let i = 0; i < 10; i++) {
      stage.tap(100, 300);
      game.pass(600);
    }
    expect([main.getViewStackIdx(), overlay()]).toEqual([0, expect.anything()]);
    game.pass(5000);
    expect([isFree(), overlay()]).toEqual([true, null]);
    game.tap(main.btnChangeScene);
    expect(main.getViewStackIdx()).toBe(1);
  });

  test('by a tutorial that ends in the middle of a step', async () => {
    begin();
    game.pass(200);
    expect(isFree()).toBe(false);
    NewGuideMgr.getInstance().clearProgress();
    expect(isFree()).toBe(true);
  });

  test('by two tutorials: one that shows its last step makes way, and its end closes nothing', async () => {
    const guides = NewGuideMgr.getInstance();
    guides.testGuide(3, GuideConst.guideOver);
    guides.testGuide(1, GuideConst.guideStoryEnd, 2);
    game.pass(3000);
    expect(overlay()!.labContent.text).toContain('这是你的家');
  });
});
