import { beforeEach, expect, it } from 'vitest';
import { ClothingDecomposeConfHelp } from '#config/helpers/ClothingDecomposeConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { ClothingDecomposeList } from './ClothingDecomposeList.ts';
import type { ClothingDecomposeView } from './ClothingDecomposeView.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
const open = () => game.openWindow<ClothingDecomposeView>('ClothingDecomposeView');
const scraps = (stars: number) => App.getModel('BagModel').getItemNum(2000 + stars);
const copies = (id: number) => game.player.state('closet').pieces.find(piece => piece.id === id)!.count;
const spare = (quality: number) => ClothingDecomposeConfHelp.getDecomposeTypeList(quality);
const reds = () => [0, 1, 2, 3].filter(ClothingDecomposeConfHelp.getIdxRed);

it('where there is plenty all of it is chosen, becomes scraps, and one copy of each stays', () => {
  const [[piece], count, before] = [spare(2), ClothingDecomposeConfHelp.getDecomposeAllNumber(2), scraps(2)];
  expect(reds()).toEqual([0, 1]);
  const view = open();
  expect(game.textOf(view.grpTips)).toContain(`已有${count}件啦`);
  game.tap(view.eDecomposeBtn);
  game.pass(1500);
  expect([scraps(2) - before, copies(piece!.id), spare(2)]).toEqual([2 * count, 1, []]);
  expect(game.textOf(game.window('PopupView')!)).toContain(`${2 * count}`);
  App.ViewMgr.close('PopupView');
  game.pass(500);
  expect([view.grpGou.selected, view.eDecomposeBtn.enabled, view.grpEmpty.visible]).toEqual([false, false, true]);
});

it('a tab that the player has looked at stays quiet until five in the morning', () => {
  open();
  expect(reds()).toEqual([1]);
  const lookedAt = (hour: number, minute: number) => ({ 0: new Date(2026, 3, 10, hour, minute).getTime() });
  App.getModel('SettingModel').setClothingDecomposeReds(lookedAt(5, 10));
  expect(reds()).toEqual([1]);
  App.getModel('SettingModel').setClothingDecomposeReds(lookedAt(4, 30));
  expect(reds()).toEqual([0, 1]);
});

it('more copies that come while she looks at a tab neither call her there nor are chosen', () => {
  const view = open();
  const [FEW, { id }] = [2, spare(4)[0]!];
  game.tap(view.tabBar.getRow(FEW)!);
  game.tap(view.grpGou);
  keepers.get(eItemType.CLOTHES)!.change(game.player, id, 60, true);
  game.pass(100);
  expect([reds(), view.grpGou.selected, ClothingDecomposeConfHelp.isPlenty(4)]).toEqual([[1], false, true]);
});

it('copies are chosen one by one, up to all but the last', () => {
  const view = open();
  game.tap(view.grpGou);
  expect([ClothingDecomposeConfHelp.getDecomposeNumber(), view.grpTips.visible]).toEqual([0, false]);
  const row = view.list.getRow<ClothingDecomposeList>(spare(2).findIndex(piece => piece.count > 1))!;
  const { count } = row.data!;
  for (let i = 0; i <= count; i++) game.tap(row.imgIcon);
  expect([row.eCountLabel.text, ClothingDecomposeConfHelp.getDecomposeNumber()]).toEqual([`${count}/${count}`, count]);
  for (let i = 0; i < count; i++) game.tap(row.eReduceBtn);
  expect([row.eCountLabel.text, view.eDecomposeBtn.enabled]).toEqual([`0/${count}`, false]);
});

it('a piece that is taken out by quick taps stays out, also after one too many', () => {
  const view = open();
  const row = view.list.getRow<ClothingDecomposeList>(0)!;
  const { x, y } = row.eReduceBtn.localToStage(36, 36);
  game.drum(x, y, row.data!.count + 1, 200);
  expect(row.eCountLabel.text).toBe(`0/${row.data!.count}`);
});

it('a line that breaks while the cat is at work keeps neither the button nor what she has got', () => {
  const view = open();
  const [count, before] = [ClothingDecomposeConfHelp.getDecomposeAllNumber(2), scraps(2)];
  ServerLine.isMute = true;
  game.tap(view.eDecomposeBtn);
  game.pass(6000);
  ServerLine.isMute = false;
  game.pass(12_000);
  const { isPopup } = App.getCtrl('CommCtrl');
  expect([scraps(2) - before, isPopup, game.window('PopupView') !== null, view.grpGou.selected]).toEqual([
    2 * count,
    true,
    true,
    false,
  ]);
  App.ViewMgr.close('PopupView');
  game.pass(500);
  game.tap(view.tabBar.getRow(1)!);
  game.pass(500);
  expect(view.eDecomposeBtn.enabled).toBe(true);
});

it('on a slow line nothing is taken apart twice', () => {
  const view = open();
  game.tap(view.grpGou);
  const row = view.list.getRow<ClothingDecomposeList>(spare(2).findIndex(piece => piece.count > 2))!;
  const { id } = row.data!;
  const before = copies(id);
  game.tap(row.imgIcon);
  ServerLine.isSlow = true;
  game.tap(view.eDecomposeBtn);
  game.tap(row.imgIcon);
  game.tryTap(view.eDecomposeBtn);
  game.pass(100);
  ServerLine.isSlow = false;
  game.pass(100);
  expect(before - copies(id)).toBe(1);
});

it.each([
  ['the last copy', (id: number, all: number) => [{ id, count: all }]],
  ['less than one', (id: number) => [{ id, count: -3 }]],
  [
    'one piece twice',
    (id: number, all: number) => [
      { id, count: all - 1 },
      { id, count: all - 1 },
    ],
  ],
  ['what she has not got', () => [{ id: 20022, count: 1 }]],
])('the server keeps %s, and everything that was sent with it', (_, list) => {
  const [{ id, count }, fair] = [spare(2)[0]!, spare(2)[1]!];
  const before = [scraps(2), copies(id), copies(fair.id)];
  const replies: number[] = [];
  const body = { list: [{ id: fair.id, count: 1 }, ...list(id, count + 1)] };
  App.Session.request(ProtoMap.closetDecompose, body, {}, ({ status }) => replies.push(status));
  game.pass(100);
  expect([replies, scraps(2), copies(id), copies(fair.id)]).toEqual([[0], ...before]);
});
