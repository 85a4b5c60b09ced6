/*
 * Opens the item window and the bubble in a test client with small tables of its own, and checks
 * what they show and where a tap leads. Each test starts a new client and empties the shared list
 * of toasts. The item tests go through the tabs, the ways, the one-time item and the use from the
 * bag; the last test checks the bubble's place by numbers.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';
import { built } from '#server/systems';
import { startClient, type TestClient } from '#testing/client';
import type { ItemTips } from './ItemTips.ts';
import type { VirtualTips } from './VirtualTips.ts';
import type { GetWayItem } from './ways/GetWayItem.ts';

const TICKET = 1015;
const DRINK = 1016;

/**
 * Keeps the parameters of its last opening, so a test can see what a way passed on. It is
 * registered for three views, which spares the tests their real content.
 */
class Place extends BaseUxView {
  params: unknown[] = [];
  override open(...params: never[]): void {
    super.open();
    this.params = params;
  }
}
registerClasses({ ExchangeSysView: Place, TowerView: Place, SettingView: Place });

let game: TestClient;
const toasts: string[] = [];
beforeEach(async () => {
  const row = (id: number, more: object = {}) => ({
    id,
    name: `物品${id}`,
    des: '说明',
    icon: String(id),
    quality: 3,
    type: 0,
    ...more,
  });
  built.delete(SystemInfo.TOWER);
  game = await startClient({
    tables: {
      ItemConf: {
        [TICKET]: row(TICKET, { getWayId: 1, useWayId: 9 }),
        [DRINK]: row(DRINK, { getWayId: 1, use: 1 }),
        1011: row(1011, { getWayId: 1, haveNoJump: 1 }),
      },
      GetWayConf: { 1: { getway: [1, 2, 3] } },
      UseWayConf: {},
      WayViewConf: {
        1: { sysId: SystemInfo.WEIFARE_SP_SHOP, view: 'ExchangeSysView', param: [0, 1, 2] },
        2: { sysId: SystemInfo.TOWER, view: 'TowerView' },
        3: { name: '每日签到' },
      },
      SysUnlockConfig: { [SystemInfo.TOWER]: { unlockCond: [{ type: 2, param: [7] }], isShowTips: 0 } },
    },
  });
  toasts.length = 0;
  // Toasts land in the list instead of on the screen, and empty ones are dropped.
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void (text && toasts.push(text)));
});
const open = (id: number, ...more: unknown[]) => game.openWindow<ItemTips>('ItemTips', [id, K.ITEM, ...more]);
const rows = (tips: ItemTips) => tips.listGetWay.madeRows as unknown as GetWayItem[];

describe('an item', () => {
  it('tells how many the player has, and where it is got and used', () => {
    const tips = open(TICKET);
    expect(game.textOf(tips)).toContain('物品1015 已拥有:3 说明');
    // The ticket's useWayId 9 has no row in UseWayConf, so the list falls back to its single line
    // of text.
    expect(rows(tips).map(row => game.textOf(row))).toEqual(['暂无使用途径']);
    game.tap(tips.tabBar.madeRows[1]!);
    expect(rows(tips).map(row => game.textOf(row))).toEqual(['商城 前往', '风格进阶 前往', '每日签到']);
  });

  it('leads to its places, and back to what was open before', () => {
    game.openWindow('SettingView', [1]);
    const closed = vi.fn();
    const tips = game.openWindow<ItemTips>('ItemTips', [DRINK, K.ITEM, null, null, 1], new CallFunc(closed, closed));
    // The tower is still locked: the tap brings a toast and leaves the window open. Row 2 has only
    // a name, so tapping it does nothing.
    game.tap(rows(tips)[1]!);
    expect([toasts, App.ViewMgr.isShow('ItemTips')]).toEqual([['创号第7天解锁风格进阶系统'], true]);
    game.tap(rows(tips)[2]!);
    expect(App.ViewMgr.isShow('ItemTips')).toBe(true);
    game.tap(rows(tips)[0]!);
    expect([...App.ViewMgr.openViews()]).toEqual(['ExchangeSysView']);
    expect(game.window<Place>('ExchangeSysView')!.params).toEqual([0, 1, 5]);
    App.ViewMgr.close('ExchangeSysView');
    // Closing the shop brings back the settings with their old parameter 1. The item window does
    // not return, and its callback has not run.
    expect([...App.ViewMgr.openViews()]).toEqual(['SettingView']);
    expect([game.window<Place>('SettingView')!.params, closed.mock.calls]).toEqual([[1], []]);
  });

  it('of income tells what that brings, with every gap of its text filled', () => {
    const tips = game.openWindow<ItemTips>('ItemTips', [V.goldCoin, K.MONEY_PT]);
    // No brace may stand before the closing words, which shows that the gaps were filled.
    expect(tips.labDes.text).toMatch(/^[^{]*当前产能可得收益为\d+金币$/);
  });

  it('that can be had once leads nowhere when it is there', () => {
    // This needs a player who already owns some of item 1011; with none the shop would open.
    game.tap(rows(open(1011, null, null, 1))[0]!);
    expect(toasts).toEqual(['无法重复获得']);
  });

  it('of the bag is used so many times at once', () => {
    const use = vi.spyOn(App.getCtrl('BagCtrl'), 'CUseItem');
    const { series } = App.getModel('BagModel').getItemData(DRINK)!;
    const tips = open(DRINK, series);
    // The row has "use" and a series is given, so the list is hidden. The maximum of 4 is the size
    // of the stack.
    expect([tips.eScroller.visible, tips.inputNumCon.maxNum]).toEqual([false, 4]);
    tips.inputNumCon.num = 0;
    game.tap(tips.btnUse);
    expect(toasts).toEqual(['最少使用一个道具']);
    tips.inputNumCon.num = 3;
    game.tap(tips.btnUse);
    // A single call shows that the tap with 0 sent nothing.
    expect(use.mock.calls).toEqual([[series, 3]]);
  });
});

// The bubble is 320 wide, so its half is 160. At x = 20 it shifts by -140, which puts the anchor
// at 20 and the left edge at 0. At 360 there is no shift and it begins at 200. At 700 on a width
// of 720 it shifts by 140, so the anchor is 300 and the edge 400.
it.each([
  [20, 0],
  [360, 200],
  [700, 400],
])('the bubble over x = %i begins at %i, and points there', (x, left) => {
  const item = ItemDataFactory.getItemData(TICKET, K.ITEM, 1);
  const tips = game.openWindow<VirtualTips>('VirtualTips', [item, { x, y: 640 }, 1, 50]);
  const tip = tips.imgJt.localToStage(tips.imgJt.width / 2, 0);
  expect([tips.grpTips.localToStage(0, 0).x, tip.x]).toEqual([left, x]);
  // With direction 1 the lower edge lies the offset above the point: 640 - 50 = 590.
  expect(tips.grpTips.localToStage(0, tips.grpTips.height).y).toBe(590);
  game.tap(tips);
  expect(game.window('VirtualTips')).toBeNull();
});
