import { beforeEach, expect, it, vi } from 'vitest';
import { eSuitMakeState, ClothesMakeConfHelp as Help } from '#config/helpers/ClothesMakeConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { keepers } from '#server/belongings';
import { commands } from '#server/commands';
import { startClient, type TestClient } from '#testing/client';
import type { ClothesMakeDetail } from './ClothesMakeDetail.ts';
import type { ClothesMakeDetailItem } from './ClothesMakeDetailItem.ts';
import type { ClothesMakeItem } from './ClothesMakeItem.ts';
import type { ClothesMakeView } from './ClothesMakeView.ts';

/** One is paid for, one waits for its reward, one lacks a scarf, one lacks more. */
const [SEASIDE, OFFICE, SNOW, OLD_DAYS] = [10009, 10004, 10012, 10015];
const SCARF = 110012;
const [SHAWL, FAN, EARRINGS] = [30015, 130015, 100015];

let game: TestClient;
const toasts: string[] = [];
beforeEach(async () => {
  game = await startClient();
  toasts.length = 0;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(String(text)));
});
const copies = (id: number) => keepers.get(eItemType.CLOTHES)!.count(game.player, id);
const give = (type: eItemType, id: number, by: number) => {
  keepers.get(type)!.change(game.player, id, by, true);
  game.pass(50);
};
const detail = (suitId: number, closetId: number) =>
  game.openWindow<ClothesMakeDetail>('ClothesMakeDetail', [
    { cfg: Help.getSuitDrawingConf(suitId), state: 1, closetId },
  ]);
const order = (type: number) => Help.getSuitDrawingByType(type).map(({ cfg, state }) => [cfg.suitId, state]);

it('a reward that waits comes first, then what is in progress, and what is paid for last', () => {
  expect(order(1)).toEqual([[OFFICE, -1], [SNOW, 1], [SEASIDE, -1]]); // biome-ignore format: a list
  expect([10009, 10004, 10012].map(Help.getSuitMakeRed)).toEqual([false, true, true]);
  expect([SCARF, SHAWL, EARRINGS, 20015].map(Help.getClosetMakeState)).toEqual([3, 0, 2, 1]);
});

it('a piece is made of spare copies, and a second tap makes no second one', () => {
  const costs = Help.getMakeClothesConf(SCARF)!.costs.map(([id, count]) => [id, copies(id) - count]);
  const view = detail(SNOW, SCARF);
  game.tap(view.btnMake);
  App.getCtrl('ClothesMakeCtrl').CMakeClothesMake(SCARF);
  game.pass(1600);
  expect([copies(SCARF), ...costs.map(([id]) => [id, copies(id!)])]).toEqual([1, ...costs]);
  expect([view.btnMake.visible, view.labMade.text, game.textOf(game.window('ClothesGetNewTipsView')!)]).toEqual([
    false,
    '4/4',
    expect.stringContaining('格纹长围巾'),
  ]);
  // The suit is complete: it becomes a memory.
  expect(
    App.getModel('GuardHeartModel')
      .getNoActivationCardList()
      .map(({ id }) => id),
  ).toEqual([SNOW]);
});

it('who leaves while the needle runs gets her piece all the same', () => {
  const view = detail(SNOW, SCARF);
  game.tap(view.btnMake);
  game.tap(view.btnBack);
  game.pass(1600);
  expect(copies(SCARF)).toBe(1);
});

it('the price changes its colour when the scraps for it have come', () => {
  give(eItemType.ITEM, 2003, -1);
  const { labPrice } = detail(OLD_DAYS, FAN);
  const lacking = labPrice.textColor;
  give(eItemType.ITEM, 2003, 100);
  expect(labPrice.textColor).not.toBe(lacking);
});

it('the last copy of a material stays in the closet', () => {
  const [[material]] = Help.getMakeClothesConf(FAN)!.costs as [[number, number]];
  give(eItemType.ITEM, 2003, 100);
  expect(copies(material)).toBe(1);
  game.tap(detail(OLD_DAYS, FAN).btnMake);
  game.pass(1600);
  expect([copies(FAN), copies(material)]).toEqual([1, 1]);
});

it('without the scraps nothing is taken, and the player hears it at once', () => {
  give(eItemType.ITEM, 2003, -1);
  const before = game.player.state('closet').pieces.map(({ count }) => count);
  game.tap(detail(OLD_DAYS, FAN).btnMake);
  expect([toasts, game.player.state('closet').pieces.map(({ count }) => count)]).toEqual([['材料不足'], before]);
});

it('a material that is short leads to where there is more', () => {
  const view = detail(OLD_DAYS, SHAWL);
  expect([view.btnMake.enabled, game.textOf(view.listMaterial)]).toEqual([false, '4/6 1/1']);
  game.tap(view.listMaterial.getRow<ClothesMakeDetailItem>(0)!);
  expect(App.ViewMgr.getViewParam('ClothesWayTipsView')?.at(-1)).toBe(2);
  give(eItemType.CLOTHES, 30007, 2);
  expect(view.btnMake.enabled).toBe(true);
});

it.each([
  ['a bond', OLD_DAYS, SHAWL, '亲密度8级'],
  ['elsewhere', 10024, 90024, '夜校课程获得 夜校课程获得 夜校课程获得'],
])('pieces without a drawing say where it comes from: %s', (_, suit, piece, text) => {
  expect(game.textOf(detail(suit, piece).list)).toBe(text);
});

it('the gift of a suit is given once', () => {
  const view = game.openWindow<ClothesMakeView>('ClothesMakeView');
  const diamonds = () => App.getModel('RoleModel').attrValue(1);
  const before = Number(diamonds());
  game.tap(view.list.getRow<ClothesMakeItem>(0)!.gift);
  App.getCtrl('ClothesMakeCtrl').CMakeClosetDrawingAward(OFFICE);
  game.pass(100);
  expect([diamonds(), Help.getSuitMakeState(OFFICE)]).toEqual([before + 60, eSuitMakeState.REWARDED]);
});

it.each([
  // What it is opened with: the tab, and the drawing that opens at once.
  ['a piece whose drawing she has', 'played', [SHAWL, 3], 1, OLD_DAYS],
  ['a piece whose drawing she has not', 'new', [50016, 1], 1, undefined],
  ['one of a drawing that comes and goes', 'played', [20024, 2], 0, undefined],
  ['a tab', 'played', [null, 2], 2, undefined],
] as const)('opened with %s', async (_, player, params, tab, suit) => {
  game = await startClient({ player });
  const view = game.openWindow<ClothesMakeView>('ClothesMakeView', [...params]);
  const opened = game.window('ClothesMakeDetail') && App.getModel('ClothesMakeModel').makeDetailData?.cfg.suitId;
  expect([view.tabBar.selectedIndex, opened ?? undefined]).toEqual([tab, suit]);
});

it('somebody new sews with the buttons that two days of trips have brought her', async () => {
  game = await startClient({ player: 'new' });
  const [JACKET, FLEA_MARKET] = [30004, 1];
  const run = (command: string, ...words: string[]) => {
    commands.get(command)!(game.player, words);
    game.pass(100);
  };
  run('plot', '11');
  for (let trip = 0; trip < 20; trip++) {
    if (trip === 10) game.server.skipDay(game.player);
    App.getCtrl('ScheduleCtrl').CScheduleAddTask(FLEA_MARKET, 0, 60);
    game.pass(100);
    run('trip');
    App.getCtrl('ScheduleCtrl').CScheduleFinishTask(0);
    game.pass(100);
  }
  for (const [id] of Help.getMakeClothesConf(JACKET)!.costs) App.getCtrl('ShopCtrl').CShopClothesBuy(id, 1);
  game.pass(100);
  App.getCtrl('ClothesMakeCtrl').CMakeClothesMake(JACKET);
  game.pass(100);
  expect(copies(JACKET)).toBe(1);
});

it('a drawing of a piece waits for that of its suit; another player knows nothing of either', async () => {
  const game = await startClient({ player: 'new' });
  const drawings = () => App.getModel('ClothesMakeModel');
  expect([Help.getSuitMakeRed(OFFICE), Help.getClosetMakeState(SCARF), order(1)[0]![1]]).toEqual([false, 2, 0]);
  const change = (type: eItemType, id: number) => keepers.get(type)!.change(game.player, id, 1, true);
  change(eItemType.CLOTHES_DRAWING, SCARF);
  game.pass(50);
  expect(drawings().getIsDrawings(SNOW)).toBe(false);
  change(eItemType.SUIT_DRAWING, SNOW);
  game.pass(50);
  expect([drawings().getIsClothesDrawings(SNOW, SCARF), Help.getClosetMakeState(SCARF)]).toEqual([true, 0]);
});
