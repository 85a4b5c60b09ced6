import { beforeEach, expect, it, vi } from 'vitest';
import type { QuickBuyPanelEx } from '#common/buy/QuickBuyPanelEx';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { XbGainTipView } from './XbGainTipView.ts';

let game: TestClient;
let toasts: string[];
beforeEach(async () => {
  vi.restoreAllMocks();
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});

const has = (type: K, id: number) => keepers.get(type)!.count(game.player, id);
const hearts = () => has(K.VIRTUAL_MONEY, V.starCoin);
const open = () => {
  const view = game.openWindow<XbGainTipView>('XbGainTipView', [AdType.SPECIAL_SHOP, V.starCoin]);
  game.pass(600);
  return view;
};

it('each way brings heart coins', () => {
  const view = open();
  expect(view.labItemCount.text).toBe('（今日可兑换：3/3）');
  let before = hearts();
  game.tap(view.boxPack.btnBuy);
  game.pass(600);
  expect([hearts() > before, view.boxPack.labLimit.text]).toEqual([true, '今日限购：2/3']);

  before = hearts();
  App.ViewMgr.close('PopupView');
  game.pass(600);
  game.tap(view.boxGoods.btnBuy);
  game.tap(game.window<QuickBuyPanelEx>('QuickBuyPanelEx')!.btnBuy);
  game.pass(600);
  expect([hearts() > before, view.boxGoods.labLimit.text]).toEqual([true, '今日限购：2/3']);

  before = hearts();
  const coupons = has(K.ITEM, AD_ITEM_ID);
  App.ViewMgr.close('PopupView');
  game.pass(600);
  game.tap(view.btnAd);
  game.pass(600);
  expect([hearts() > before, coupons - has(K.ITEM, AD_ITEM_ID)]).toEqual([true, 1]);
  expect([game.window('XbGainTipView'), open().labItemCount.text]).toEqual([null, '（今日可兑换：2/3）']);
});

it('a gift for a while counts down, and is over before the server says so', () => {
  const gifts = App.getModel('TimeLimitGiftModel');
  const endTime = DateUtils.formatServerTime(App.GameLogic.serverTime) + 2 * 3600 + 90;
  const held = vi.spyOn(gifts, 'getGiftXb').mockReturnValue({ id: 1, endTime } as never);
  const view = open();
  const { btnBuy, labLimit, labBefore, labNote } = view.boxGift;
  expect([btnBuy.label, labBefore.text, labNote.text]).toEqual(['￥6 元', '原价：18元', '购买可获得60充值经验']);
  expect([labLimit.text, view.scroller.height]).toEqual(['剩余: 2小时1分', 520]);
  game.pass(60_000);
  expect(labLimit.text).toBe('剩余: 2小时0分');
  vi.spyOn(App.GameLogic, 'serverTime', 'get').mockReturnValue(DateUtils.formatClientTime(endTime) + 1);
  game.pass(1100);
  game.tap(btnBuy);
  expect(toasts).toEqual(['礼包已过期']);
  held.mockReturnValue(undefined);
  gifts.setDispatch();
  expect([view.boxGift.visible, btnBuy.enabled]).toEqual([true, false]);
});

it('beside adverts nothing is sold for money, and the machine is lower', () => {
  vi.stubGlobal('AppVars', { ...AppVars, isAd: true });
  const { boxGoods, boxGift, boxPack, scroller } = open();
  expect([boxGoods, boxGift, boxPack].map(box => box.visible)).toEqual([true, false, false]);
  expect(scroller.height).toBe(164);
  vi.unstubAllGlobals();
});
