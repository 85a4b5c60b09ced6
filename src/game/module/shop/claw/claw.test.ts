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
  let view = open();
  const earns = (buy: () => void) => {
    const before = hearts();
    buy();
    game.pass(600);
    expect(hearts()).toBeGreaterThan(before);
    const left = [view.boxGoods, view.boxPack].map(({ labLimit }) => labLimit.text);
    App.ViewMgr.clear();
    view = open();
    return left;
  };
  const confirm = () => game.tap(game.window<QuickBuyPanelEx>('QuickBuyPanelEx')!.btnBuy);
  const left = earns(() => {
    game.tap(view.boxGoods.btnBuy);
    confirm();
  });
  expect(left).toEqual(['今日限购：2/3', '今日限购：3/3']);
  const coupons = has(K.ITEM, AD_ITEM_ID);
  earns(() => game.tap(view.btnAd));
  expect([coupons - has(K.ITEM, AD_ITEM_ID), view.labItemCount.text]).toEqual([1, '（今日可兑换：2/3）']);
  expect(earns(() => game.tap(view.boxPack.btnBuy))).toEqual(['今日限购：2/3', '今日限购：2/3']);
});

it('a gift for a while counts down, and is over before the server says so', () => {
  const gifts = App.getModel('TimeLimitGiftModel');
  const endTime = DateUtils.formatServerTime(App.GameLogic.serverTime) + 2 * 3600 + 90;
  const held = vi.spyOn(gifts, 'getGiftXb').mockReturnValue({ id: 1, endTime } as never);
  const view = open();
  const { btnBuy, labLimit, labBefore, labNote } = view.boxGift;
  expect([btnBuy.label, labBefore.text, labNote.text]).toEqual(['￥6 元', '原价：6元', '购买可获得60充值经验']);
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
