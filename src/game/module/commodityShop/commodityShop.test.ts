/*
 * Plays through the pedlar's window with a client and its server: taking drawings, buying bundles,
 * moving between shops and leaving. What she owns is counted on the server's side, what she sees
 * is read from the rows and windows, so both must agree. The steps of time matter, since answers,
 * slides and the delayed shelves come only as `game.pass` lets time go by.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { eItemType as K } from '#config/itemTypes';
import { App } from '#core/App';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { CommodityShopList } from './CommodityShopList.ts';
import type { CommodityShopSPXP } from './CommodityShopSPXP.ts';
import type { CommodityShopView } from './CommodityShopView.ts';

const [HAT, DRESS, PUDDING] = [10112, 10117, 10206];
let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
// Some spies sit on `CommodityShopConfHelp`, which all the cases share, and would change the next
// one.
afterEach(() => vi.restoreAllMocks());

const count = (id: number) => keepers.get(K.ITEM)!.count(game.player, id);
/**
 * Changes the server's count, then gives the client time to hear of it and redraw.
 */
const give = (id: number, by = 1) => {
  keepers.get(K.ITEM)!.change(game.player, id, by, true);
  game.pass(50);
};
const open = () => {
  const view = game.openWindow<CommodityShopView>('CommodityShopView');
  // Long enough for the window to open and for the shelves, which fill one by one, to be there.
  game.pass(1500);
  return view;
};
/**
 * Right after opening, `baseInfo1` is the page in front.
 */
const goods = (view: CommodityShopView, i = 0) => view.baseInfo1.listGoods.getRow<CommodityShopList>(i)!;

it('a coupon brings a drawing, and its shelf is stamped; a second one isn’t to be had', () => {
  const view = open();
  const row = goods(view);
  const coupons = count(AD_ITEM_ID);
  expect([row.btnAD.label, row.imgYyy.visible, game.textOf(row)]).toEqual(['兑 换', false, '宽檐草帽 1 兑 换']);
  game.tap(row.btnAD);
  game.tap(game.window<CommodityShopSPXP>('CommodityShopSPXP')!.btnAd);
  // The dialog's callback hides the button before the server has answered; the stamp comes with
  // the drawing.
  expect(row.btnAD.visible).toBe(false);
  game.pass(600);
  expect([count(HAT), coupons - count(AD_ITEM_ID), row.imgYyy.visible]).toEqual([1, 1, true]);
  // Sent past the window, which no longer offers it: the server itself has to refuse, and no
  // coupon is lost.
  App.getCtrl('CommCtrl').CUseADCouponItem(AdType.COMMODITY_SHOP, ['1']);
  // Nor are his drawings for sale.
  App.getCtrl('StoreCtrl').CBuyGoods(6, 2, 1);
  game.pass(600);
  expect([count(HAT), count(DRESS), coupons - count(AD_ITEM_ID)]).toEqual([1, 0, 1]);
});

it('who leaves the offer finds the button again, and so does who got nothing for her film', () => {
  const row = goods(open());
  game.tap(row.btnAD);
  game.tap(game.window<CommodityShopSPXP>('CommodityShopSPXP')!.btnBack);
  expect(row.btnAD.visible).toBe(true);
  // From here on the request leads to nothing, as when an advert brings no reward.
  vi.spyOn(App.getCtrl('CommCtrl'), 'CUseADCouponItem').mockImplementation(() => {});
  game.pass(600);
  game.tap(row.btnAD);
  game.tap(game.window<CommodityShopSPXP>('CommodityShopSPXP')!.btnAd);
  expect(row.btnAD.visible).toBe(false);
  // Just beyond the 5000 ms after which the shelf is drawn anew.
  game.pass(5100);
  expect(row.btnAD.visible).toBe(true);
});

it('a bundle is sold once, and not to who has its drawing', () => {
  const page = open().baseInfo1;
  // 12 yuan bring 120 points, so the config gives ten for each yuan.
  expect([page.btnBuy.label, page.labTips.text]).toEqual(['￥12元', '购买可获得\n120充值经验']);
  game.tap(page.btnBuy);
  game.pass(600);
  expect([count(DRESS), page.btnBuy.visible, page.imgYyy.visible]).toEqual([1, false, true]);
  // Bundle 31 is asked for after the purchase above, and 32 once she has its drawing from
  // elsewhere. The unchanged coupons show that neither was handed out.
  for (const id of [31, 32]) {
    if (id === 32) give(PUDDING);
    const tickets = count(AD_ITEM_ID);
    App.getCtrl('ChatCtrl').CChat(0, `@recharge ${id}`);
    game.pass(600);
    expect(count(AD_ITEM_ID)).toBe(tickets);
  }
});

it('the arrows go by the strip, also when a shop has got all it lacked', () => {
  const view = open();
  const shops = view.eCityList.rowCount;
  expect([shops > 1, view.imgLeft.visible, view.imgRight.visible]).toEqual([true, false, true]);
  // These two are all that the first shop lacked. The model drops it, the open strip keeps it.
  for (const id of [HAT, DRESS]) give(id);
  expect([view.eCityList.rowCount, App.getModel('BusinessModel').getCommodityShopList().length]).toEqual([shops, shops - 1]); // biome-ignore format: a row
  for (let i = 1; i < shops; i++) {
    const { x, y } = view.imgRight.localToStage(40, 40);
    // Two taps at the same moment: the second falls into the slide and must not skip a shop.
    for (const _ of 'ab') App.StageUtils.getStage().tap(x, y);
    game.pass(700);
    expect(view.eCityList.selectedIndex).toBe(i);
  }
  // The pages swap with each move, so an odd number of shops, which takes an even number of moves,
  // ends on `baseInfo1` again.
  expect([view.imgLeft.visible, view.imgRight.visible, view.baseInfo1.visible]).toEqual([true, false, shops % 2 > 0]);
});

it('a shop takes part from its level on, until it has everything', () => {
  const { getIsShow, getIsShowBtn } = CommodityShopConfHelp;
  const shop = App.getModel('BusinessModel').getBusinessData(1)!;
  const { level } = shop;
  // Too low a level for this shop to take part; its own level is put back right after.
  shop.level = 19;
  expect(getIsShowBtn(1)).toBe(false);
  shop.level = level;
  expect(getIsShowBtn(1)).toBe(true);
  vi.spyOn(CommodityShopConfHelp, 'getIsHave').mockReturnValue(true);
  expect([getIsShowBtn(1), getIsShow()]).toEqual([false, false]);
  // Without a bundle there is nothing that could be had already.
  vi.spyOn(CommodityShopConfHelp, 'getChargeList').mockReturnValue(undefined);
  expect(getIsShowBtn(1)).toBe(true);
});

it('with the last drawing the cart goes home into its entry', () => {
  const view = open();
  // With all of these in the bag no shop lacks a drawing.
  for (const id of [HAT, DRESS, PUDDING, 10306, 10406, 10506, 10606, 10706]) give(id);
  // Without true it takes the slow way out: after 200 ms the cart is smaller but still shown, and
  // 600 ms later the window is gone.
  view.closeSelf();
  game.pass(200);
  expect([App.ViewMgr.isShow('CommodityShopView'), view.grpShowAction.scaleX < 1]).toEqual([true, true]);
  game.pass(600);
  expect(App.ViewMgr.isShow('CommodityShopView')).toBe(false);
});
