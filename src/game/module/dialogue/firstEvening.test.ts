import { afterEach, expect, it } from 'vitest';
import { useSheet } from '#common/dressUp/testing/useSheet';
import { App } from '#core/App';
import { type Group, type Image, stage } from '#engine';
import { ServerLine } from '#testing/ServerLine';
import { WholeGame } from '#testing/wholeGame';
import type { ClientDressUpView } from '../dressUp/client/ClientDressUpView.ts';
import type { CreateRoleView } from '../login/CreateRoleView.ts';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { GameSceneView } from '../scene/GameSceneView.ts';
import type { DialogueCommonView } from './DialogueCommonView.ts';

let game: WholeGame;
afterEach(() => game.end());

it.each([30, 15])(
  'at %i frames a second a new player reads, dresses, gets her name, sees the street and comes home',
  async rate => {
    game = WholeGame.start();
    game.frameTime = 1000 / rate;
    await game.logsIn('new');
    const story = await game.sees<DialogueCommonView>('DialogueCommonView');
    /** Reads on as far as a step. */
    const reads = async (step: number) => {
      await game.until(() => {
        if (story.isIdle && story.row!.step < step) game.tap(story);
        return story.isIdle && story.row!.step === step;
      });
      return story.eStrLabel.text;
    };
    expect(await reads(3)).toBe('现在十点二十！我还穿着睡衣！');
    game.tap(story);

    const room = await game.sees<ClientDressUpView>('ClientDressUpView');
    const sheet = useSheet(game, room.viewItemSelector);
    for (const tab of ['上衣', '下装', '鞋子']) {
      sheet.open(tab);
      sheet.tap(sheet.names()[0]!);
      // Faster than that would be a double tap.
      game.pass(300);
    }
    game.pass(300);
    game.tap(room.btnGo);
    await game.until(() => !game.window('ClientDressUpView'));
    expect([await reads(5), story.eNameLabel.text]).toEqual(['师傅，车上就我一个。', '我']);
    await reads(8);
    game.tap(story);

    const naming = await game.sees<CreateRoleView>('CreateRoleView');
    await game.until(() => naming.btnCreate.visible);
    game.pass(1000);
    for (const name of ['', '苏晚', '晴天']) {
      naming.inputName.enter(name);
      game.tap(naming.btnCreate);
    }
    expect(game.toasts).toEqual(['输入名字后才可创建角色', '角色名称重复']);
    await game.until(() => !game.window('CreateRoleView'));
    expect([await reads(9), story.eNameLabel.text]).toEqual(['晴天。', '晴天']);

    // A voice has no name.
    await reads(10);
    expect(story.eNameGroup.visible).toBe(false);
    await reads(12);
    const street = game.window<GameSceneView>('GameSceneView')!;
    const { GAME_SCENE } = App.LayerManager;
    expect([GAME_SCENE.visible, street.visible, street.eMapGroup.scrollX > 0]).toEqual([true, true, true]);
    const house = street.getImgBusiness(1)!.children[0] as Group;
    expect((house.children[0] as Image).source).toMatch('scene/2/build_10');
    await reads(14);
    // The first tap takes the words away, the second ends the ride.
    game.tap(story);
    game.pass(300);
    game.tap(story);
    expect(await reads(16)).toBe('碗下压着一张纸条：“晴天，趁热。”');
    await reads(17);
    game.tap(story);
    await game.until(() => game.isHome());
    expect(game.window('DialogueCommonView')).toBeNull();
    for (let i = 0; i < 4; i++) game.tap(await game.sees('ClothesGetNewTipsView'));
    await game.until(() => !game.window('ClothesGetNewTipsView'));
    const main = game.window<MainUIView>('MainUIView')!;
    expect([main.getViewStackIdx(), main.labRoleName.text]).toEqual([0, '晴天']);
    main.gotoCity();
    game.pass(500);
    expect([street.visible, street.bShowGameScene]).toEqual([true, false]);
  },
);

async function begins(): Promise<DialogueCommonView> {
  game = WholeGame.start();
  await game.logsIn('neu');
  return game.sees<DialogueCommonView>('DialogueCommonView');
}

it('who has skipped it, and reads on until the server answers, isn’t held by it', async () => {
  const story = await begins();
  const { script, dressUpStep } = App._C.find('CreateRoleConf');
  story.setStep(script, dressUpStep);
  await game.until(() => story.isIdle);
  ServerLine.delay = 300;
  game.tap(story.btnFast);
  game.tap(story);
  await game.until(() => game.window('ClothesGetNewTipsView') !== null);
  ServerLine.delay = 0;
  game.pass(3000);
  expect(stage.touchChildren).toBe(true);
});

it('who has skipped it on a line that broke off, and reads on, is asked for no second name', async () => {
  const story = await begins();
  const { script, createRoleStep } = App._C.find('CreateRoleConf');
  ServerLine.isMute = true;
  game.tap(story.btnFast);
  game.pass(500);
  ServerLine.isMute = false;
  await game.until(() => App.getModel('LoginModel').getActorInfo() !== undefined);
  story.setStep(script, createRoleStep);
  await game.until(() => story.isIdle);
  game.tap(story);
  await game.until(() => story.row?.step !== createRoleStep || game.window('CreateRoleView') !== null);
  expect(game.window('CreateRoleView')).toBe(null);
});
