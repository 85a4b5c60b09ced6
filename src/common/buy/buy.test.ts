import { beforeEach, describe, expect, it, vi } from 'vitest';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { openDiamonds } from '#core/utils/diamonds';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { DiamondNotEnoughView } from './DiamondNotEnoughView.ts';
import type { DiamondPanelEx } from './DiamondPanelEx.ts';
import type { QuickBuyDiscountTips } from './QuickBuyDiscountTips.ts';
import type { QuickBuyPanel } from './QuickBuyPanel.ts';
import type { QuickBuyPanelEx } from './QuickBuyPanelEx.ts';

const TOKEN = 1010;
const DRINK = 1016;
const BONUS = 7;

let game: TestClient;
const orders: unknown[] = [];
const toasts: string[] = [];
/** Orders are noted, and don't reach the server. */
const noteOrders = () =>
  vi.spyOn(App.getCtrl('StoreCtrl'), 'CBuyGoods').mockImplementation((...order) => void orders.push(order));
const wallet = (diamond: number, redDiamond = 0) => {
  App.getModel('RoleModel').setAttrValue(AttrEnum.diamond, diamond);
  App.getModel('RoleModel').setAttrValue(AttrEnum.redDiamond, redDiamond);
};
beforeEach(async () => {
  game = await startClient();
  orders.length = toasts.length = 0;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});

describe('single things', () => {
  const open = (...goods: Parameters<QuickBuyPanelEx['setGoodsInfo']>) => {
    const panel = game.openWindow<QuickBuyPanelEx>('QuickBuyPanelEx');
    panel.setGoodsInfo(...goods);
    game.pass(100);
    return panel;
  };

  it('are bought at the server’s price, and shown', () => {
    const before = [keepers.get(K.ITEM)!.count(game.player, DRINK), game.player.state('role').diamond];
    const panel = open(DRINK, 2);
    expect(panel.labUseMoney.text).toBe('100');
    game.tap(panel.btnBuy);
    game.pass(100);
    expect(keepers.get(K.ITEM)!.count(game.player, DRINK)).toBe(before[0]! + 2);
    expect(App.getModel('RoleModel').attrValue(AttrEnum.diamond)).toBe(before[1]! - 100);
    expect(App.ViewMgr.getViewParam('PopupView')?.[0]).toEqual([{ type: K.ITEM, id: DRINK, count: 2 }]);
  });

  it('are limited, here and on the server', () => {
    const buy = (count: number) => {
      const panel = open(DRINK, count);
      const shown = [panel.labCount.text, panel.inputNumCon.num];
      game.tap(panel.btnBuy);
      game.pass(100);
      App.ViewMgr.clear();
      return shown;
    };
    expect(buy(1)).toEqual(['(今日剩余购买次数3/3)', 1]);
    // Only two are left.
    expect(buy(3)).toEqual(['(今日剩余购买次数2/3)', 2]);
    buy(1);
    expect(toasts).toEqual(['次数不足']);
    App.getCtrl('StoreCtrl').CBuyGoods(eStoreType.FAST_SHOP, 5, 1);
    game.pass(100);
    expect(toasts).toEqual(['次数不足', '次数不足']);
  });

  it('in packs are counted one by one, and bought by the pack', async () => {
    const row = { id: 1, type: 7, goods: [{ type: K.ITEM, id: TOKEN, count: 5 }], limitCount: 3, isShow: 1 };
    const goods = { ...row, price: { type: K.VIRTUAL_MONEY, id: V.diamond, count: 2 } };
    App._C.setTables({
      ...App._C.tables,
      ShopGoodsConf: { 7: { 1: goods } },
      FastShopGoodsConf: { [TOKEN]: { id: 1 } },
    });
    noteOrders();
    const panel = open(TOKEN, 9);
    expect([panel.inputNumCon.num, panel.labUseMoney.text]).toEqual([15, '3']);
    panel.inputNumCon.num = 12;
    game.tap(panel.btnBuy);
    expect(orders).toEqual([[7, 1, 2]]);
  });

  it('too dear for the diamonds lead to red diamonds, or to the recharge', () => {
    noteOrders();
    wallet(20, 40);
    game.tap(open(DRINK).btnBuy);
    game.pass(600);
    const exchange = game.window<DiamondPanelEx>('DiamondPanelEx')!;
    expect([toasts, game.window('QuickBuyPanelEx')]).toEqual([['紫钻不足'], null]);
    expect(game.textOf(exchange)).toContain('兑换紫钻');
    expect(exchange.labHasCount.text).toBe('(当前拥有红钻40)');
    App.ViewMgr.clear();
    wallet(20, 0);
    openDiamonds(50);
    game.pass(600);
    expect(game.textOf(game.window('DiamondNotEnoughView')!)).toContain('(当前拥有紫钻: 20)');
  });
});

it('tells who offered it whether the player goes to recharge', () => {
  const answers: number[] = [];
  const ask = () => {
    const answer = new CallFunc((value: number) => answers.push(value), answers);
    return game.openWindow<DiamondNotEnoughView>('DiamondNotEnoughView', [answer, 'redDiamond']);
  };
  game.tap(ask().btnGo);
  game.tap(ask().btnBack);
  game.tap(ask().btnClose);
  expect(answers).toEqual([1, 0]);
});

describe('wish tokens', () => {
  const open = (count: number, price = 30) => {
    const panel = game.openWindow<QuickBuyPanel>('QuickBuyPanel');
    panel.setGoodsInfo(eStoreType.QI_YUAN, TOKEN, K.ITEM, count);
    panel.setSinglePrice(AttrEnum.diamond, price);
    game.pass(100);
    return panel;
  };
  /** A month card with so many packs a week, at that many tenths of the price. */
  const card = (packs: number, tenths: number) => {
    vi.spyOn(WeifareConfHelp, 'getMonthCardBuff').mockImplementation((_id, _card, at = 0) => [packs, tenths][at] ?? 0);
    vi.spyOn(WeifareConfHelp, 'getPrivilegeCardConf').mockReturnValue({ bonuses: [{ id: BONUS, p: [5, 8] }] } as never);
    const getPrivilegeCardInfo = () => ({ weekCardDays: 0, monthCardDays: packs && 30 });
    Object.assign(App.models.WeifareModel!, { getPrivilegeCardInfo });
  };

  it.each([
    [30, 8, '240'],
    [30, 3, '90'],
  ])('ten at %i with a card at %i tenths cost %s', (price, tenths, cost) => {
    card(2, tenths);
    expect(open(10, price).labUseMoney.text).toBe(`是否花费${cost}`);
  });

  it('become ten at a tick, and cheaper', () => {
    card(1, 8);
    noteOrders();
    const panel = open(7);
    expect([panel.labUseMoney.text, panel.labBuyNum.text]).toEqual(['是否花费210', '购买7张']);
    game.tap(panel.grpGou);
    expect([panel.labUseMoney.text, panel.labBuyNum.text]).toEqual(['是否花费240', '购买10张']);
    game.tap(panel.btnBuy);
    expect(orders).toEqual([[1, 2, 1]]);
  });

  it('without a card have an offer in place of the tick', () => {
    card(0, 0);
    noteOrders();
    const panel = open(10);
    game.tap(panel.grpGou);
    game.pass(600);
    expect(game.textOf(game.window('CommonTipsView')!)).toContain('是否前往购买星耀卡');
    App.ViewMgr.close('CommonTipsView');
    game.tap(panel.btnBuy);
    expect(orders).toEqual([[1, 1, 10]]);
  });

  it.each([
    [3, '2/3', [[1, 2, 1]], []],
    [1, '0/1', [], ['本周特权购买次数不足']],
    // The card has run out since its pack was bought.
    [0, '0/0', [], ['本周特权购买次数不足']],
  ])('ten in a pack are cheaper %i times a week, of which %s are left', (packs, left, bought, said) => {
    card(packs, 8);
    noteOrders();
    const token = new ItemData({ id: TOKEN, type: K.ITEM });
    const tips = game.openWindow<QuickBuyDiscountTips>('QuickBuyDiscountTips', [token]);
    App.getModel('StoreModel').setDiscountInfo({ weekCardUseCnt: 0, monthCardUseCnt: 1 });
    expect(game.textOf(tips)).toContain(`是否使用星耀卡，8折购买10张祈愿劵 240 （本周特权剩余使用次数：${left}）`);
    game.tap(tips.btnBuy);
    expect([orders, toasts]).toEqual([bought, said]);
  });

  it('may be paid with the help of red diamonds', () => {
    card(0, 0);
    wallet(100, 500);
    const exchange = vi.fn();
    const panel = open(10);
    panel.setRedDiamondCanExchange(new CallFunc(exchange, exchange));
    game.tap(panel.btnBuy);
    game.tap(panel.btnBuy);
    game.pass(600);
    expect(exchange.mock.calls).toEqual([[200, 10]]);
    expect(game.window('DiamondNotEnoughView')).not.toBeNull();
  });
});
