import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GuideConfHelp } from '#config/helpers/GuideConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { eGuideOperation, eGuideStep } from '#config/rows/guide';
import { App } from '#core/App';
import { stage } from '#engine';
import type { ClothesGetNewTipsView } from '#game/module/closet/gained/ClothesGetNewTipsView';
import type { DialogueCommonView } from '#game/module/dialogue/DialogueCommonView';
import type { LoginView } from '#game/module/login/LoginView';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import type { PlotClothesTipsView } from '#game/module/plot/contest/PlotClothesTipsView';
import { ProtoMap } from '#proto/ProtoMap';
import { Player } from '#server/Player';
import { WholeGame } from '#testing/wholeGame';
import { GuideConst } from './GuideConst.ts';
import { NewGuideMgr } from './NewGuideMgr.ts';
import type { NewGuideView } from './NewGuideView.ts';

let game: WholeGame;
let main: MainUIView;

beforeEach(async () => {
  game = WholeGame.start();
  game.server.create('ann', '晴天', 'new');
  const login = await game.sees<LoginView>('LoginView');
  login.inputAccount.enter('ann');
  if (!login.btnGou.selected) game.tap(login.btnGou);
  await game.taps(login.btnStart);
  main = await game.sees<MainUIView>('MainUIView');
  await game.until(() => !game.window('LoadingView'));
  game.pass(500);
  // The box of the first morning.
  App.ViewMgr.close('BeginnerLoginView');
  game.pass(500);
  // The tests begin theirs themselves.
  dismiss();
  main.goHome();
  game.pass(1000);
});
afterEach(() => game.end());

const HOLD = 2;
function dismiss(): void {
  for (const on of [false, true]) NewGuideMgr.getInstance().bOpenGuide = on;
}
const overlay = () => game.window<NewGuideView>('NewGuideView');
const begin = () => NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.guideStoryEnd, 0);
const clientData = () =>
  JSON.parse(game.server.anyone(game.server.store.ofAccount('ann')[0]!.actorId)!.state('role').clientData);

/** Between two steps the touches are free for a frame. */
function isHerTurn(): boolean {
  if (stage.touchChildren) game.pass(100);
  return stage.touchChildren;
}

/** Does what the tutorial shows next. Gives what she was told, or nothing when it is over. */
async function obey(): Promise<string | null> {
  game.pass(600);
  await game.until(() => !overlay() || isHerTurn());
  game.pass(900);
  const view = overlay();
  if (!view) return null;
  const told = view.grpNpc.visible ? view.labContent.text.split('\n')[0]! : '';
  const { x, y } = view.grpGuideArea.localToStage(view.grpGuideArea.width / 2, view.grpGuideArea.height / 2);
  // Some things want to be held.
  stage.touchBegin(x, y);
  if (NewGuideMgr.getInstance().getCurrOperationType === HOLD) game.pass(1200);
  stage.touchEnd(x, y);
  game.pass(400);
  return told;
}

/** Taps whatever the tutorial shows, until it is content. Gives what she was told. */
async function follow(): Promise<string[]> {
  const told: string[] = [];
  for (let taps = 0; taps < 20; taps++) {
    const line = await obey();
    if (line === null) return told;
    if (line) told.push(line);
  }
  throw new Error(`It doesn't end: ${told}`);
}

test('a newcomer is led out of the door, into her shop and back, and never again', async () => {
  expect(begin()).toBe(true);
  expect(await follow()).toMatchInlineSnapshot(`
    [
      "新来的？这屋有衣柜、镜子，和一扇大窗户。",
      "我在街上那间店上班。",
      "就是它，我们老板的时装屋。",
      "店会自己赚钱，大家睡着的时候也赚。",
      "就这样！收入在右上角，每秒都在长。",
      "想换衣服就回家，想听故事就点“故事”。",
    ]
  `);
  expect(clientData()).toMatchObject({ '1_didImportantStep': 1 });
  expect(begin()).toBe(false);
});

test('the first morning’s box, which the guide puts away, is there again after it', async () => {
  App.ViewMgr.open(App.ViewConf.BeginnerLoginView);
  game.pass(600);
  begin();
  await follow();
  expect(game.window('BeginnerLoginView')?.isShow()).toBe(true);
});

/** Nothing that she was to be shown was missing. */
const missed = () =>
  vi
    .mocked(console.log)
    .mock.calls.flat()
    .filter(line => String(line).includes('新手指引找不到'));
/** As if she had read so far. What she is given and told she closes, until something shows. */
const reads = (section: number, isThere = () => overlay() !== null) => {
  App.getCtrl('ChatCtrl').CChat(0, `@plot ${section}`);
  for (let i = 0; i < 40 && !isThere(); i++) {
    for (const key of App.ViewMgr.openViews()) {
      if (!['MainUIView', 'GameSceneView', 'ClothesWallSceneView', 'PlotView'].includes(key)) App.ViewMgr.close(key);
    }
    game.pass(200);
  }
};

test('the airship brings its first tasks; later somebody asks for her', async () => {
  reads(6);
  expect(await follow()).toMatchInlineSnapshot(`
    [
      "屋顶上有影子。好大一个。",
      "空艇！每天早上它都带东西来。",
      "每张登机牌是一件小事。",
      "你今天来了，这张已经做完了。",
    ]
  `);
  expect(game.player.state('dayTask').claimed).toEqual([1001]);
  App.ViewMgr.closeAllView();
  game.pass(600);
  reads(10);
  expect([await follow(), missed()]).toMatchInlineSnapshot(`
    [
      [
        "有人问起你。我什么都没说。",
        "想见谁，从这里去。",
      ],
      [],
    ]
  `);
});

test('whoever leaves in the middle is shown it when she comes back: her home, the airship, its tasks', async () => {
  const comesBack = async () => {
    App.Session.reLogin();
    await game.comesHome('ann');
    App.ViewMgr.close('BeginnerLoginView');
    game.pass(2000);
  };
  await comesBack();
  expect(await obey()).toBe('新来的？这屋有衣柜、镜子，和一扇大窗户。');
  expect(await obey()).toBe('我在街上那间店上班。');
  dismiss();
  reads(6, () => game.window('SysOpenTipsView') !== null);
  expect(overlay()).toBeNull();
  for (let i = 0; i < 2; i++) {
    await comesBack();
    expect(overlay()).not.toBeNull();
  }
  expect([await obey(), await obey()]).toEqual(['空艇！每天早上它都带东西来。', '每张登机牌是一件小事。']);
  await comesBack();
  expect(overlay()).toBeNull();
  App.ViewMgr.open(App.ViewConf.TaskSysView);
  expect(await follow()).toEqual(['每张登机牌是一件小事。', '你今天来了，这张已经做完了。']);
});

test('whoever skips the first evening sees her first clothes, then is led', async () => {
  App.Session.reLogin();
  const login = await game.sees<LoginView>('LoginView');
  login.inputAccount.enter('bea');
  game.tap(login.btnGou);
  game.pass(3000);
  await game.taps(login.btnStart);
  // Her outfits are the last that the server tells, and the line is slow.
  const late: (() => void)[] = [];
  const push = Player.prototype.push;
  const slow = vi.spyOn(Player.prototype, 'push').mockImplementation(function (this: Player, ...told) {
    if (told[0] === ProtoMap.closetDressUpInfo) late.push(() => push.apply(this, told));
    else push.apply(this, told);
  });
  await game.taps((await game.sees<DialogueCommonView>('DialogueCommonView')).btnFast);
  await game.until(() => late.length > 0);
  for (let i = 0; i < 5; i++) {
    App.RewardPopupViewCtrl.popupView();
    game.pass(500);
    expect(overlay()).toBeNull();
  }
  slow.mockRestore();
  for (const arrives of late) arrives();
  const clothes = () => game.window<ClothesGetNewTipsView>('ClothesGetNewTipsView');
  await game.until(() => clothes() !== null);
  for (let i = 0; i < 40 && clothes(); i++) {
    // As the main screen does, which may come later than the clothes.
    App.RewardPopupViewCtrl.popupView();
    game.pass(1000);
    expect(overlay()).toBeNull();
    game.tap(clothes()!.grpTouchClose);
  }
  expect(await obey()).toBe('新来的？这屋有衣柜、镜子，和一扇大窗户。');
});

test('she learns to ask a blouse, and to lose', async () => {
  reads(3);
  const { chapterId, section } = App.getModel('PlotModel').position;
  expect([chapterId, section]).toEqual([1, 3]);
  const rule = PlotConfHelp.getPlotMatchRuleConf(3);
  const mirror = App.ViewMgr.open<PlotClothesTipsView>(App.ViewConf.PlotClothesTipsView, [rule])!;
  expect([await obey(), await obey(), await obey()]).toMatchInlineSnapshot(`
    [
      "先挑上衣。",
      "别急着穿。按住它，",
      "衣服多了，就往上推。",
    ]
  `);
  // Whatever she touches meanwhile, there is time to read it; and she may touch everything.
  expect([game.tryTap(mirror.btnBrowse), overlay()]).toEqual(['', expect.anything()]);
  game.pass(3000);
  expect(overlay()).toBeNull();
  game.tap(mirror.grpImage);
  // The words stay while the town's news pass, but don't lie over what she is asked when she leaves, nor go with her.
  const { id, type, maxStep } = GuideConfHelp.getNewGuideConfs(GuideConst.plotDress)[0]!;
  NewGuideMgr.getInstance().testGuide(id, type, maxStep);
  game.pass(1500);
  const shows = [overlay()!.grpNpc.visible];
  App.getModel('HorseRaceLampModel').onCommNoticeChange({ msg: '猫找到了。', displayPos: 0 });
  for (const change of [
    () => App.ViewMgr.open(App.ViewConf.HorseRaceLampPanel),
    () => game.tap(mirror.btnBack),
    () => App.ViewMgr.close('CommonTipsView'),
    () => App.ViewMgr.closeView(mirror),
  ]) {
    change();
    game.pass(200);
    shows.push(overlay()!.visible);
  }
  expect(shows).toEqual([true, true, false, true, false]);
  NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.plotLose, 3);
  expect([await follow(), missed()]).toMatchInlineSnapshot(`
    [
      [
        "输一次又不扣工资。",
      ],
      [],
    ]
  `);
});

test('at the end of a chapter she is shown the goal that opens the next', async () => {
  reads(7);
  dismiss();
  App.ViewMgr.closeAllView();
  App.ViewMgr.open(App.ViewConf.PlotView);
  game.pass(100);
  // What she has earned comes first.
  App.ViewMgr.open(App.ViewConf.PopupView, [[{ type: 1, id: 2, count: 50 }], true]);
  game.pass(1500);
  expect(overlay()).toBeNull();
  App.ViewMgr.close('PopupView');
  game.pass(1800);
  expect([await follow(), missed(), game.window('QuestView') !== null]).toMatchInlineSnapshot(`
    [
      [
        "下一章的门还锁着。",
      ],
      [],
      true,
    ]
  `);
});

test('the examiners send her to her clothes first', async () => {
  reads(9);
  dismiss();
  App.ViewMgr.closeAllView();
  App.ViewMgr.open(App.ViewConf.MatchTrialView);
  expect([await follow(), missed()]).toEqual([['先配一身，瓶子自己会满。'], []]);
  expect(game.window('MatchTrialClothesTipsView')).not.toBeNull();
});

test('what she has been given lies over everything: the guide waits until she has closed it', async () => {
  reads(9);
  dismiss();
  App.ViewMgr.closeAllView();
  const show = () => App.ViewMgr.open(App.ViewConf.PopupView, [[{ type: 1, id: 2, count: 50 }], true]);
  App.ViewMgr.open(App.ViewConf.MatchTrialView);
  for (const arrives of [300, 2500]) {
    game.pass(arrives);
    show();
    game.pass(2500);
    expect([stage.touchChildren, overlay()!.visible]).toEqual([true, false]);
    // Beside what the guide lights.
    stage.tap(360, 1240);
    game.pass(600);
    expect([game.window('PopupView'), overlay()!.visible]).toEqual([null, true]);
  }
  expect(await follow()).toEqual(['先配一身，瓶子自己会满。']);
});

test('she is told something also where the hand has nothing to point at', () => {
  vi.spyOn(GuideConfHelp, 'getGuideInfoConf').mockReturnValue({
    step: 1,
    operationType: eGuideOperation.tap,
    stepType: eGuideStep.area,
    area: [5, -100, -100, 200, 200],
    useArrow: {},
    useNpc: { guideArea: [5, 0, 0, 672, 560] },
    des: '随便点点。',
  });
  NewGuideMgr.getInstance().testGuide(1, GuideConst.guideStoryEnd);
  game.pass(1500);
  expect([overlay()!.grpNpc.visible, overlay()!.labContent.text]).toEqual([true, '随便点点。']);
});

test('a place that a present waits for may lie beneath: it covers nothing', () => {
  reads(9);
  dismiss();
  App.ViewMgr.closeAllView();
  App.ViewMgr.open(App.ViewConf.BeginnerLoginView);
  game.pass(600);
  App.ViewMgr.open(App.ViewConf.MatchTrialView);
  game.pass(2500);
  expect(overlay()!.visible).toBe(true);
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
    expect(overlay()!.labContent.text).toContain('新来的');
  });
});
