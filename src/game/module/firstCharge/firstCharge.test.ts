import { beforeEach, expect, test } from 'vitest';
import { FIRST_CHARGE } from '#content/ids/closetSources';
import { App } from '#core/App';
import { stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { FirstChargeList } from './FirstChargeList.ts';
import type { FirstChargeView } from './FirstChargeView.ts';

let game: TestClient;
let view: FirstChargeView;
const buy = () => App.getCtrl('ChatCtrl').CChat(0, '@recharge 1');
const open = () => App.ViewMgr.openViews();
const entries = () => App.ViewMgr.getView<MainUIView>('MainUIView')!.eVidList.children;
const hasEntry = () => entries().some(button => button.visible && button.alpha === 1 && button.name === 'aidCity_201');
/** Closes one popup after the other. */
function seeAll(): void {
  for (let i = 0; i < 40; i++) {
    const popup = open().findLast(key => !['MainUIView', 'GameSceneView', 'FirstChargeView'].includes(key));
    if (!popup) return;
    App.ViewMgr.close(popup);
    game.pass(100);
  }
  throw new Error(`still open: ${open()}`);
}

beforeEach(async () => {
  game = await startClient();
  game.openWindow<MainUIView>('MainUIView').setVisible(true);
  view = game.openWindow<FirstChargeView>('FirstChargeView');
});

test('takes no taps while the sheet is being laid down', async () => {
  App.ViewMgr.close('FirstChargeView');
  game.pass(100);
  App.ViewMgr.open(App.ViewConf.FirstChargeView);
  game.pass(500);
  const again = game.window<FirstChargeView>('FirstChargeView')!;
  const { x, y } = again.eBackBtn.localToStage(20, 20);
  stage.tap(x, y);
  game.pass(500);
  expect(open()).toContain('FirstChargeView');
  game.tap(again.eBackBtn);
  expect(open()).not.toContain('FirstChargeView');
});

test('leads to the jeweller’s; after the first purchase ten pieces are hers, once, and sheet and entry go', () => {
  game.pass(600);
  expect([view.labTitle.text, game.textOf(view.base10), hasEntry()]).toEqual(['冰雪之冕', '冰棱王冠', true]);
  game.tap(view.btnReceive);
  game.pass(600);
  expect(open()).toContain('ExchangeSysView');
  seeAll();

  buy();
  game.pass(600);
  seeAll();
  expect([view.imgIcon.source, view.imgRed.visible]).toEqual(['firstCharge_json.wb_btn_linqu', true]);
  game.tap(view.btnReceive);
  game.pass(600);
  expect([view.btnReceive.visible, open().includes('FirstChargeView')]).toEqual([false, true]);
  seeAll();
  // The entry waits for the sheet, which flies there.
  expect([open().includes('FirstChargeView'), hasEntry()]).toEqual([true, true]);
  game.pass(1500);
  expect([open().includes('FirstChargeView'), hasEntry()]).toEqual([false, false]);
  const clothes = () => structuredClone(game.player.state('closet').pieces);
  expect(clothes().map(({ id }) => id)).toEqual(expect.arrayContaining(FIRST_CHARGE));
  // Whatever a client sends, it gives nothing more.
  const before = clothes();
  App.getCtrl('FirstChargeCtrl').CFriendDelFriend();
  game.pass(300);
  expect(clothes()).toEqual(before);
});

test('she puts all of it on until the next tap', () => {
  game.pass(600);
  game.tap(view.btnBrowse);
  game.pass(300);
  const her = view.grpPosition.children[0];
  expect([view.grpPosition.visible, view.grpList.visible, view.imgBg.visible]).toEqual([true, false, false]);
  game.tap(view.backdrop);
  expect([view.grpPosition.visible, view.grpList.visible]).toEqual([false, true]);
  game.tap(view.btnBrowse);
  expect(view.grpPosition.children).toEqual([her]);
});

test('shows nothing in place of what the server hasn’t told yet, and can be left', () => {
  App.getModel('FirstChargeModel').onActorSFirstRechargeChange({ state: 1, confId: 99 });
  game.pass(600);
  expect([(view.base1 as FirstChargeList).visible, game.tryTap(view.eBackBtn)]).toEqual([false, '']);
  expect(open()).not.toContain('FirstChargeView');
});
