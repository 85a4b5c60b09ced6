import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ShopBJXPView } from '#common/advert/ShopBJXPView';
import type { QuickBuyPanelEx } from '#common/buy/QuickBuyPanelEx';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { AD_ITEM_ID } from '#config/AdType';
import { LIMITED, ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import { SystemInfo as S } from '#config/SystemInfo';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '#server/belongings';
import { commands } from '#server/commands';
import { startClient, type TestClient } from '#testing/client';
import type { ShopClothesBuyGroupCntView } from './boutique/ShopClothesBuyGroupCntView.ts';
import type { ShopClothesBuyTipsView } from './boutique/ShopClothesBuyTipsView.ts';
import type { ShopClothesView } from './boutique/ShopClothesView.ts';
import type { ExchangeList } from './exchange/ExchangeList.ts';
import type { ExchangePanel } from './exchange/ExchangePanel.ts';
import type { ExchangeShopPanel } from './exchange/ExchangeShopPanel.ts';
import type { ExchangeSysView } from './lift/ExchangeSysView.ts';
import type { ShopPanel } from './market/ShopPanel.ts';
import type { ShopWishList } from './market/ShopWishList.ts';
import type { ShopWishPanel } from './market/ShopWishPanel.ts';

let game: TestClient;
let toasts: string[];
async function start(player: 'played' | 'new' = 'played'): Promise<void> {
  game = await startClient({ player });
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
}
afterEach(() => vi.restoreAllMocks());

const has = (type: K, id: number) => keepers.get(type)!.count(game.player, id);
const set = (type: K, id: number, count: number) => {
  keepers.get(type)!.change(game.player, id, count - has(type, id), true);
  game.pass(50);
};
const HEARTS = [K.VIRTUAL_MONEY, V.starCoin] as const;
const DIAMONDS = [K.VIRTUAL_MONEY, V.diamond] as const;

describe('the boutique', () => {
  /** Nobody has it yet, and it costs 240. */
  const DRESS = 29011;
  /** Costs as much, and is never had for an advert. */
  const SKIRT = 20008;
  const [EARRINGS, OTHERS] = [100009, 100010];
  const open = (...params: unknown[]) => game.openWindow<ShopClothesView>('ShopClothesView', params);
  const dialog = () => game.window<ShopClothesBuyTipsView>('ShopClothesBuyTipsView')!;
  beforeEach(() => start());

  it('sells two of a dress, once, and says what is left before the clothes have come', () => {
    const view = open(DRESS);
    const before = has(...HEARTS);
    game.tap(view.info.btnBuy);
    game.tap(dialog().inputNumCon.btnReduce);
    expect(dialog().inputNumCon.editNum.text).toBe('1');
    game.tap(dialog().inputNumCon.btnAdd);
    game.tap(dialog().inputNumCon.btnAdd);
    expect([toasts.pop(), dialog().labUseMoney.text]).toEqual(['已是当前可购买的最大数量', '480']);
    game.tap(dialog().btnBuy);
    game.pass(600);
    expect([has(K.CLOTHES, DRESS), before - has(...HEARTS), toasts]).toEqual([2, 480, ['购买成功']]);
    expect([view.info.labToday.text, view.info.imgSoldOut.visible]).toEqual(['今日可购买：0/2', true]);
  });

  it.each([
    ['nine pieces', DRESS, 9],
    ['less than nothing', DRESS, -1],
    ['what the story hasn’t shown', 0, 1],
  ])('%s: no reply, and nothing is taken', (_, id, count) => {
    const locked = ShopConfHelp.getConfListByType(3).find(one => ShopConfHelp.isLocked(one.clothesShopConf))!;
    const before = has(...HEARTS);
    App.getCtrl('ShopCtrl').CShopClothesBuy(id || locked.clothesShopConf.id, count);
    game.pass(600);
    expect([has(...HEARTS), toasts]).toEqual([before, expect.not.arrayContaining(['购买成功'])]);
  });

  it('the earrings share five purchases a day; one more costs diamonds, and once, however fast she taps', () => {
    set(...HEARTS, 100_000);
    const { CShopClothesBuy } = App.getCtrl('ShopCtrl');
    for (const [id, count] of [[EARRINGS, 3], [OTHERS, 2]] as const) CShopClothesBuy.call(App.getCtrl('ShopCtrl'), id, count); // biome-ignore format: a row
    game.pass(600);
    const view = open(EARRINGS);
    expect(view.info.labGroup.text).toBe('今日剩余购买次数: 0/5');
    // Smaller than the dummy.
    expect(view.info.imgShow.width * view.info.imgShow.scaleX).toBeLessThan(220);
    toasts.length = 0;
    game.tap(view.info.btnBuy);
    const more = game.window<ShopClothesBuyGroupCntView>('ShopClothesBuyGroupCntView')!;
    expect([toasts.pop(), more.labPrice.text]).toEqual(['今日剩余购买次数不足', '是否使用20紫钻']);
    game.pass(500);
    const before = has(...DIAMONDS);
    const { x, y } = more.btnOk.localToStage(20, 20);
    for (let i = 0; i < 3; i++) {
      App.StageUtils.getStage().tap(x, y);
      game.pass(320);
    }
    expect([before - has(...DIAMONDS), more.labPrice.text, view.info.labGroup.text]).toEqual([20, '是否使用40紫钻', '今日剩余购买次数: 1/5']); // biome-ignore format: a row
  });

  it('who is led to more earrings than are left today is offered those that are', () => {
    const [garment] = ShopConfHelp.getConfListByType(LIMITED);
    const row = { ...garment!.clothesShopConf, totalBuyLimit: 0 };
    game.openWindow('ShopClothesBuyTipsView', [{ ...garment, clothesShopConf: row }, 9]);
    expect([dialog().inputNumCon.editNum.text, dialog().labUseMoney.text]).toEqual(['5', '25000']);
  });

  it('a way to a garment offers it, once; who is short of heart coins is shown how to get some', () => {
    set(...HEARTS, 100);
    const view = open(SKIRT, 2);
    expect([view.tabBar.selectedIndex, dialog().inputNumCon.num]).toEqual([2, 2]);
    game.tap(dialog().btnBuy);
    expect([toasts[0], dialog().labUseMoney.textColor]).toEqual(['心币不足！', 0xe44444]);
    set(...HEARTS, 480);
    expect(dialog().labUseMoney.textColor).toBe(0x1bae2d);
    App.ViewMgr.close('ShopClothesBuyTipsView');
    game.pass(600);
    game.openWindow('ShopClothesView', App.ViewMgr.getViewParam('ShopClothesView') ?? []);
    expect(game.window('ShopClothesBuyTipsView')).toBeNull();
  });

  it('the earrings wait for their point of the story', () => {
    vi.spyOn(App.getModel('PlotModel'), 'hasPassed').mockReturnValue(false);
    const view = open(EARRINGS, 1);
    expect([view.tabBar.selectedIndex, game.window('ShopClothesBuyTipsView')]).toEqual([1, null]);
    game.tap(view.tabBar.getItemAt(LIMITED)!);
    expect([view.tabBar.selectedIndex, toasts]).toEqual([1, ['通关故事2-6后解锁']]);
    App.ViewMgr.close('ShopClothesView');
    game.pass(50);
    // She finds her tab again when she comes back another day.
    const { settings } = game.player.state('role');
    expect(settings).toContainEqual({ key: SettingKey.SHOP_CLOTHES_SELECTED_INDEX, value: '1' });
  });

  it('what is sold out hangs last, what is locked before that', () => {
    const rail = ShopConfHelp.getConfListByType(2);
    const [first] = rail;
    const { id } = first!.clothesShopConf;
    vi.spyOn(App.getModel('ShopModel'), 'getTotalBuyCnt').mockImplementation(one => (one === id ? 5 : 0));
    const after = ShopConfHelp.getConfListByType(2);
    expect(after.at(-1)).toBe(first);
    expect(ShopConfHelp.isLocked(after.at(-2)!.clothesShopConf)).toBe(true);
  });
});

describe('free supplies', () => {
  const GOLD = 1;
  const offer = () => {
    // It waits for the popups of what has come before.
    do {
      App.ViewMgr.clear();
      game.pass(600);
    } while (App.RewardPopupViewCtrl.isShowing);
    App.spShopExchange(GOLD, true);
    game.pass(600);
    return game.window<ShopBJXPView>('ShopBJXPView');
  };

  it('a new player gets three a day for adverts', async () => {
    await start('new');
    commands.get('plot')!(game.player, ['5']);
    game.pass(100);
    const gold = () => has(K.VIRTUAL_MONEY, V.goldCoin);
    for (const left of [3, 2, 1]) {
      const before = gold();
      const dialog = offer()!;
      expect(dialog.labItemCount.text).toBe(`（今日免费次数：${left}/3）`);
      game.tap(dialog.btnAd);
      game.pass(4000);
      expect(gold()).toBeGreaterThan(before);
    }
    expect([offer(), toasts.pop()]).toEqual([null, '今日次数已用完']);
    const before = App.getModel('ShopModel').getSpBought(GOLD);
    App.Session.request(ProtoMap.chatChat, { channel: 0, msg: '@ad 6 99999 1', actorId: 0 }, null, null);
    game.pass(100);
    expect(App.getModel('ShopModel').getSpBought(GOLD)).toBe(before);
  });

  it('coupons stand for adverts where those have gone', async () => {
    await start();
    const before = has(K.ITEM, AD_ITEM_ID);
    const dialog = offer()!;
    expect([dialog.btnAd.label, dialog.labItemCount.text]).toEqual(['兑 换', '（今日可兑换：3/3）']);
    game.tap(dialog.btnAd);
    expect([before - has(K.ITEM, AD_ITEM_ID), toasts]).toEqual([1, ['观影券使用成功']]);
  });
});

describe('the department store', () => {
  const open = (...params: unknown[]) => game.openWindow<ExchangeSysView>('ExchangeSysView', params);
  const market = (view: ExchangeSysView) => view.viewStack.selectedChild as ShopPanel;

  it('a pack that she buys stays counted when something else is taken', async () => {
    await start();
    const page = market(open()).viewStack.selectedChild as ShopWishPanel & {
      list: { getRow(i: number): ShopWishList };
    };
    const pack = () => page.list.getRow(0);
    game.tap(pack().btnBuy);
    game.pass(600);
    expect(pack().labLimit.text).toBe('今日限购：2/3');
    App.getCtrl('CommCtrl').CUseADCouponItem(6, ['1']);
    game.pass(600);
    expect(pack().labLimit.text).toBe('今日限购：2/3');
  });

  it('a crate for red diamonds is sold once to a finger that goes on through the award, and again to one that comes back', async () => {
    await start();
    set(K.VIRTUAL_MONEY, V.redDiamond, 1000);
    const page = market(open(0, 3)).viewStack.selectedChild as ShopWishPanel & {
      list: { getRow(i: number): ShopWishList };
    };
    game.pass(600);
    const { btnBuy } = page.list.getRow(0);
    const { x, y } = btnBuy.localToStage(btnBuy.width / 2, btnBuy.height / 2);
    const price = Number(btnBuy.label);
    const tapFor = (ms: number) => {
      const before = has(K.VIRTUAL_MONEY, V.redDiamond);
      for (let passed = 0; passed < ms; passed += 400) {
        App.StageUtils.getStage().tap(x, y);
        game.pass(400);
      }
      return (before - has(K.VIRTUAL_MONEY, V.redDiamond)) / price;
    };
    const counted = [tapFor(1600), game.window('PopupView')];
    game.pass(1100);
    expect([...counted, tapFor(400)]).toEqual([1, null, 1]);
  });

  it('a way to a garment, whose number it can’t know, leads to the supplies', async () => {
    await start();
    const view = open(0, 1, 20009, 1);
    expect([market(view).tabBar.selectedIndex, game.window('ShopBJXPView')]).toEqual([1, null]);
    open(0, 1, 3);
    expect(game.window('ShopBJXPView')).not.toBeNull();
  });

  const openOnly = (built: readonly S[]) =>
    vi.spyOn(GameWinManager, 'getIsOpen').mockImplementation(id => built.includes(id!));

  it.each([
    ['the market, without a word', [], [S.WEIFARE_MONTH_CARD], 0],
    ['the first floor that is open, for one that isn’t', [0], [S.WEIFARE_EXCHANGE, S.WEIFARE_MONTH_CARD], 1],
    ['the floor that was asked for', [3], [S.WEIFARE_EXCHANGE, S.WEIFARE_MONTH_CARD], 3],
  ])('opens %s', async (_, params, floors, floor) => {
    await start();
    openOnly(floors);
    expect(open(...params).viewStack.selectedIndex).toBe(floor);
  });

  it('the guild’s coins buy in the guild’s shop, and the purse follows', async () => {
    await start();
    set(K.GUILD_COIN, 0, 240);
    const view = open(1, 2);
    const page = (view.viewStack.selectedChild as ExchangePanel).viewStack.selectedChild as ExchangeShopPanel;
    const drink = page.list.getRow<ExchangeList>(3)!;
    expect(game.textOf(drink)).toBe('1 元气汽水 100');
    game.tap(drink);
    game.pass(600);
    game.tap(game.window<QuickBuyPanelEx>('QuickBuyPanelEx')!.btnBuy);
    game.pass(600);
    expect([has(K.GUILD_COIN, 0), view.bagMoneyTopBar!.moneyData.getItemAt(2)!.count]).toEqual([140, 140]);
  });

  it('the course’s coins buy the last piece of a suit, which becomes a memory', async () => {
    await start();
    const [BADGE, SAILOR] = [160014, 10014];
    const sleeping = () =>
      App.getModel('GuardHeartModel')
        .getNoActivationCardList()
        .map(({ id }) => id);
    expect([has(K.PASS_COIN, 0), has(K.CLOTHES, BADGE), sleeping()]).toEqual([300, 0, []]);
    const view = open(1, 0);
    const { list } = (view.viewStack.selectedChild as ExchangePanel).viewStack.selectedChild as ExchangeShopPanel;
    const placed = () => {
      game.pass(100);
      return list.rowCount;
    };
    const first = placed();
    expect([placed(), placed()]).toEqual([first + 1, first + 2]);
    game.pass(1000);
    game.tap(list.getRow<ExchangeList>(8)!);
    game.pass(600);
    game.tap(game.window<QuickBuyPanelEx>('QuickBuyPanelEx')!.btnBuy);
    game.pass(1000);
    expect([has(K.PASS_COIN, 0), has(K.CLOTHES, BADGE), sleeping()]).toEqual([0, 1, [SAILOR]]);
  });

  it('a shop that is still closed gives way to an open one', async () => {
    await start();
    openOnly([S.WEIFARE_EXCHANGE, S.ARENA]);
    const exchange = open(1, 2).viewStack.selectedChild as ExchangePanel;
    expect(exchange.tabBar.selectedIndex).toBe(1);
  });
});
