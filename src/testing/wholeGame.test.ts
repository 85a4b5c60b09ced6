import { afterEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { type DisplayObject, stage } from '#engine';
import type { DialogueCommonView } from '#game/module/dialogue/DialogueCommonView';
import type { DressUpView } from '#game/module/dressUp/DressUpView';
import { ProtoMap } from '#proto/ProtoMap';
import { WholeGame } from './wholeGame.ts';

let game: WholeGame;
afterEach(() => game.end());

it.each(['a game', 'the game after it'])('in %s the interface lies over the city, and news come once', async () => {
  game = WholeGame.start();
  const main = await game.comesHome('played');
  expect(App.getModel('HorseRaceLampModel').getNotice()).not.toEqual([]);
  main.gotoCity();
  game.pass(600);
  game.tap(main.btnChangeScene);
  expect(main.getViewStackIdx()).toBe(0);
  game.player.push(ProtoMap.commTipmsg, { type: 1, msg: '你好' });
  game.pass(100);
  expect(game.toasts.filter(text => text === '你好')).toHaveLength(1);
});

it('notices that come when she is home already have their button there', async () => {
  game = WholeGame.start();
  const ask = vi.spyOn(App.platform, 'reqNotice').mockReturnValue();
  const main = await game.comesHome('played');
  const buttons = () => main.grpRight.children.filter(({ visible }) => visible).length;
  const before = buttons();
  ask.mock.lastCall![0].exep([[{ title: '末班电车', content: '' }]]);
  await game.until(() => buttons() > before);
  ask.mockRestore();
});

it('who comes after a new player finds all that she has, from the start', async () => {
  game = WholeGame.start();
  await game.logsIn('neu');
  const story = await game.sees<DialogueCommonView>('DialogueCommonView');
  await game.until(() => story.isIdle);
  game.tap(story.btnFast);
  await game.until(() => game.isHome() && !game.window('DialogueCommonView'));
  App.Session.reLogin();
  expect((await game.comesHome('played')).btnDayOrNight.visible).toBe(true);
});

it('what a player had still to be shown ends with her log-out, in the middle of her presents', async () => {
  game = WholeGame.start();
  game.server.create('neu', '小雨', 'new');
  await game.comesHome('neu');
  App.getCtrl('ChatCtrl').CChat(0, '@plot 18');
  game.pass(100);
  expect(game.window('PopupView')).not.toBe(null);
  App.Session.reLogin();
  await game.sees('LoginView');
  expect(App.ViewMgr.openViews()).toEqual(['LoginView']);
});

it('a double tap is one tap: it neither leads on from where the first one led, nor back', async () => {
  game = WholeGame.start();
  const main = await game.comesHome('played');
  const tapsTwice = (object: DisplayObject) => {
    const { x, y } = object.localToStage(object.width / 2, object.height / 2);
    for (const pause of [150, 1000]) {
      stage.tap(x, y);
      game.pass(pause);
    }
  };
  tapsTwice(main.btnChangeScene);
  expect(main.getViewStackIdx()).toBe(0);
  main.gotoDress();
  const room = await game.sees<DressUpView>('DressUpView');
  // Beneath it lies her own picture, the way to her profile.
  tapsTwice(room.btnBack);
  expect(App.ViewMgr.showMainUIOnly()).toBe(true);
  tapsTwice(main.roleHeadCom);
  expect(game.window('RoleInfoPanel')).not.toBe(null);
});
