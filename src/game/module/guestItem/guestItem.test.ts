/*
 * Runs the album page against the test server: new things fly in, an early close shows them at
 * once, and a reward is paid once. The cases share the page that beforeEach opens, where the
 * ribbon is new and its box is already open.
 */
import { beforeEach, expect, it } from 'vitest';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { keepers } from '#server/belongings';
import { find } from '#server/game/guestItem';
import { startClient, type TestClient } from '#testing/client';
import type { GuestItemGetTipsView } from './GuestItemGetTipsView.ts';
import type { GuestItemList } from './GuestItemList.ts';
import type { GuestItemView } from './GuestItemView.ts';

const [CAMERA, UMBRELLA, RIBBON] = [5, 6, 7];
const SKETCHBOOK = 1;

let game: TestClient;
let page: GuestItemView;
const cells = () => page.listItem.children as GuestItemList[];
/**
 * Ids of the visible cells in shelf order; empty or hidden places are left out.
 */
const shown = () => cells().flatMap(cell => (cell.grpPicture.visible ? cell.data!.id : []));
const box = () => game.window<GuestItemGetTipsView>('GuestItemGetTipsView');

beforeEach(async () => {
  game = await startClient();
  const album = game.openWindow<BaseUxView>('CustomerView', [0]);
  game.pass(600);
  page = album.part<{ selectedChild: GuestItemView } & GuestItemView>('viewStack')!.selectedChild;
});

it('flies what is new onto its shelf, whatever lies beside it', () => {
  expect([shown(), box()!.labName.text]).toEqual([[CAMERA, UMBRELLA], '物件名：红色发带']);
  game.tap(box()!.btnOk);
  // Another one comes meanwhile, and moves all others.
  find(game.player, SKETCHBOOK);
  // After 1400 the flight of 1000 is over, but the box waits until 1500, so the ribbon stands
  // there and the sketchbook doesn't yet.
  game.pass(1400);
  expect(shown()).toEqual([CAMERA, UMBRELLA, RIBBON]);
  // Now 1800 have passed, and the next thing is in the box.
  game.pass(400);
  expect(box()!.labName.text).toBe('物件名：素描本');
  game.tap(box()!.btnOk);
  game.pass(2500);
  // The sketchbook has the lowest id and comes first.
  expect([shown(), box(), game.player.state('guestItem').some(item => item.isNew)]).toEqual([
    [SKETCHBOOK, CAMERA, UMBRELLA, RIBBON],
    null,
    false,
  ]);
});

it('shows everything when the box is closed on the way', () => {
  App.ViewMgr.close('GuestItemGetTipsView');
  game.pass(300);
  expect(shown()).toEqual([CAMERA, UMBRELLA, RIBBON]);
});

it('pays once for each thing, and tells its story then', () => {
  App.ViewMgr.close('GuestItemGetTipsView');
  game.pass(600);
  game.tap(cells()[0]!);
  const diamonds = () => keepers.get(eItemType.VIRTUAL_MONEY)!.count(game.player, 1);
  const before = diamonds();
  game.tap(page.btnReward);
  game.pass(200);
  // Asks again without the button, which is hidden by now; the difference must stay 30.
  App.getCtrl('GuestItemCtrl').CGuestItemReward(CAMERA);
  game.pass(50);
  expect([diamonds() - before, page.grpReward.visible, page.labDes.text]).toEqual([
    30,
    false,
    expect.stringContaining('三十五张背影'),
  ]);
});
