import { beforeEach, expect, it, vi } from 'vitest';
import { eSpShopType } from '#common/buy/eSpShopType';
import { LIMITED, ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import { App } from '#core/App';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { ShopAdPanel } from './ShopAdPanel.ts';
import { eShopTips, type ShopTipsView } from './ShopTipsView.ts';

let game: TestClient;
beforeEach(async () => {
  vi.restoreAllMocks();
  game = await startClient();
});

const supply = (id: eSpShopType) => ShopConfHelp.getSpShopConf()[id]!;

it('a supply without an advert is bought for diamonds, as long as she has them', () => {
  const toast = vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(() => {});
  const money = keepers.get(K.VIRTUAL_MONEY)!;
  const offer = () => {
    App.ViewMgr.clear();
    const panel = game.openWindow<ShopAdPanel>('ShopAdPanel', [6, 5]);
    panel.setAdInfo(supply(eSpShopType.adExchangeDrinks), '', 1, '免费补给');
    game.pass(600);
    return panel;
  };
  const before = money.count(game.player, V.diamond);
  const first = offer();
  expect([first.labDis.text, first.labItemCount.text]).toEqual(['是否使用20紫钻兑换', '(今日剩余次数：3/3)']);
  game.tap(first.btnAd);
  game.pass(600);
  expect(before - money.count(game.player, V.diamond)).toBe(20);
  money.change(game.player, V.diamond, 29 - money.count(game.player, V.diamond), true);
  game.pass(50);
  game.tap(offer().btnAd);
  expect(toast).toHaveBeenLastCalledWith('钻石不足');
});

it('a question says what it is about, and waits for the next take', () => {
  const ask = (kind: eShopTips, about: unknown, callback?: () => void) => {
    App.ViewMgr.clear();
    const view = game.openWindow<ShopTipsView>('ShopTipsView', [kind, about, callback]);
    game.pass(600);
    return view;
  };
  const garment = ShopConfHelp.getConfListByType(LIMITED)[0]!;
  expect(ask(eShopTips.CLOTHES, garment).labName.text).toBe(garment.closetConf.name);
  expect(ask(eShopTips.PRICE, supply(eSpShopType.adExchangeDrinks)).labName.text).toBe('是否使用20紫钻购买1元气汽水?');

  let wait = 90;
  vi.spyOn(ShopConfHelp, 'getSpTime').mockImplementation(() => wait);
  const agreed = vi.fn();
  const view = ask(eShopTips.ADVERT, supply(eSpShopType.adExchangeDiamond), agreed);
  expect([view.labTime.text, view.btnOk.label, view.btnOk.enabled]).toEqual(['倒计时：00:01:30', '打开（3）', false]);
  wait = 0;
  game.pass(1100);
  game.tap(view.btnOk);
  expect([agreed.mock.calls.length, game.window('ShopTipsView')]).toEqual([1, null]);
});
