import { expect, it } from 'vitest';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { HOUR } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { OfflineIconView } from '../offlineIcon/OfflineIconView.ts';
import type { BeginnerLoginItem } from './BeginnerLoginItem.ts';
import type { BeginnerLoginView } from './BeginnerLoginView.ts';

const { getLoginRed, getIsShow } = BeginnerLoginConfHelp;
const boxes = (view: BeginnerLoginView) =>
  [1, 2, 3, 4, 5, 6, 7].map(day => view.part<BeginnerLoginItem>(`baseItem${day}`)!);
/** What a box says of itself: "!" to be opened, "~" tomorrow, "x" had. */
const marks = (view: BeginnerLoginView) =>
  boxes(view)
    .map(box => {
      if (box.imgXz.visible) return '!';
      if (box.imgMr.visible) return '~';
      return box.listGifts.getRow<BeginnerLoginItem>(0)!.part('imgGx')!.visible ? 'x' : '.';
    })
    .join('');

it('a box can be opened each morning, in their order, and the last one ends it', async () => {
  const game = await startClient({ player: 'new' });
  const view = game.openWindow<BeginnerLoginView>('BeginnerLoginView');
  game.pass(300);
  expect([marks(view), view.labPrize.text]).toEqual(['!......', '大奖 · 天鹅湖畔']);
  game.tap(boxes(view)[0]!);
  game.pass(300);
  expect([marks(view), game.player.state('role').diamond]).toEqual(['x~.....', 160]);
  // Whatever a client sends, tomorrow's box stays closed.
  App.getCtrl('BeginnerLoginCtrl').CBeginnerGetLoginAward();
  game.pass(300);
  expect(game.player.state('beginnerLogin').awardDays).toBe(1);

  for (let day = 2; day <= 7; day++) {
    game.server.skipDay(game.player);
    game.pass(300);
    expect([marks(view).indexOf('!'), getLoginRed()]).toEqual([day - 1, true]);
    App.getCtrl('BeginnerLoginCtrl').CBeginnerGetLoginAward();
    game.pass(300);
  }
  expect([marks(view), getIsShow(), getLoginRed()]).toEqual(['xxxxxxx', false, false]);
});

it('she shows the suit until the next tap', async () => {
  const game = await startClient({ player: 'new' });
  const view = game.openWindow<BeginnerLoginView>('BeginnerLoginView');
  game.pass(300);
  game.tap(view.btnCk);
  game.pass(600);
  expect([view.grpPosition.visible, view.grpInfo.visible]).toEqual([true, false]);
  game.tap(view);
  game.pass(600);
  expect([view.grpPosition.visible, view.grpInfo.visible]).toEqual([false, true]);
  expect(game.player.state('beginnerLogin').awardDays).toBe(0);
});

/** Somebody new has been away for so long, and comes back. */
async function comeBack(seconds: number): Promise<TestClient> {
  const game = await startClient({ player: 'new' });
  game.player.state('business').paidAt -= seconds;
  game.server.welcome(game.player);
  const main = game.openWindow<MainUIView>('MainUIView');
  main.setVisible(true);
  App.ViewMgr.setStageTopView();
  game.pass(600);
  return game;
}
const open = () => App.ViewMgr.openViews().filter(key => /Offline|Beginner/.test(key));

it('after an hour away she sees what it has brought, then the box of the day, then what else has waited', async () => {
  const game = await comeBack(HOUR);
  const earnings = game.window<OfflineIconView>('OfflineIconView')!;
  expect([open(), earnings.labTime.text, earnings.labGold.text]).toEqual([
    ['OfflineIconView'],
    '01 小时 00 分 00 秒',
    `${game.player.state('role').goldCoin - 2000}`,
  ]);
  let isLast = false;
  earnings.setCloseFunc(
    new CallFunc(() => {
      isLast = true;
    }, game),
  );
  game.pass(600);
  game.tap(earnings.btnDouble);
  game.pass(600);
  expect([open(), isLast]).toEqual([['BeginnerLoginView'], false]);
  game.tap(game.window<BeginnerLoginView>('BeginnerLoginView')!.eBackBtn);
  game.pass(600);
  expect([open(), isLast]).toEqual([[], true]);
});

it('a line that broke off for a moment is no absence', async () => {
  await comeBack(5);
  expect(open()).toEqual(['BeginnerLoginView']);
});
