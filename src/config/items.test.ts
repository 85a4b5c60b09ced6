/*
 * Checks how item data gets its id, name, picture and amount from the tables, and how the ways to
 * get or use an item become named entries. Small tables, texts and a stub RoleModel are set up
 * afresh before each test, so the expected values can be worked out from the rows below. Some
 * tests then replace a model or a global to reach another branch.
 */
import { beforeEach, expect, test } from 'vitest';
import { App } from '#core/App';
import { ObjectPool } from '#core/ObjectPool';
import { ConfigUtil } from './ConfigUtil.ts';
import { ClosetConfHelp } from './helpers/ClosetConfHelp.ts';
import { GetWayConfHelp } from './helpers/GetWayConfHelp.ts';
import { ItemConfHelp } from './helpers/ItemConfHelp.ts';
import { UseWayConfHelp } from './helpers/UseWayConfHelp.ts';
import { I18NUtil } from './I18NUtil.ts';
import { ItemData, ItemDataFactory } from './ItemData.ts';
import { byId, garment } from './outfits/testing/closet.ts';
import type { ItemConf } from './rows/item.ts';

/**
 * The icon doubles as the name, which is why names such as 'ticket' are expected below.
 */
const item = (id: number, icon: string, showIcon?: string) => ({ id, icon, showIcon, name: icon }) as ItemConf;
beforeEach(() => {
  I18NUtil.getInstance().setTexts({ HOUR: '小时', INCOME: '收益', SEC: '秒', WISH: '祈 愿' });
  // Attribute 8 is the gold income per hour and 3 that of star coins; both are low enough here for
  // the least rates in StoreMiscConf to win.
  App.models.RoleModel = { attrValue: (id: number) => ({ 8: 100, 3: 30 })[id] } as never;
  ConfigUtil.getInstance().setTables({
    ItemConf: { 1015: item(1015, 'ticket') },
    VirtualDataConf: { 1: { 3: { ...item(3, 'gold', 'coins'), type: 1 } }, 9: { 1: { ...item(1, 'clock'), type: 9 } } },
    ClosetConf: byId([garment(20001, 2, { getWay: [1, 7, 2] })]),
    SuitConf: { 901: { id: 901, name: '套装', icon: '901' } as never },
    HeadFrameConf: { 2: { id: 2, name: '花环', icon: 'wreath' } as never },
    StoreMiscConf: { minGoldPt: 1, minStarPt: 2 },
    GetWayConf: { 1: { getway: [11, 12, 13] }, 2: { getway: [13, 14, 15] } },
    UseWayConf: { 1: { useWay: [12] } },
    WayViewConf: {
      11: { name: '红钻', view: 'ExchangeSysView', isRecharge: 1 },
      12: { sysId: 18, param: [1] },
      13: { sysId: 27, activityId: 4 },
      14: { view: 'WishView' },
      15: { view: 'Nowhere' },
    },
  });
});

// Columns are type, id, itemId, name, iconPath and slot icon. The itemId is type * 1000 + id, so 6
// and 20001 give 26001, but a bag item keeps its own id, and type 0 is treated like type 2.
test.each([
  [6, 20001, 26001, '衣20001', 'assets/icon/closetIcon/20001.png', 'assets/icon/closetIcon/20001.png'],
  [8, 20001, 28001, '衣20001', 'assets/icon/item/20001.png', 'assets/icon/closetIcon/20001.png'],
  [7, 901, 7901, '套装', 'assets/icon/item/901.png', 'assets/icon/suitIcon/901.png'],
  [16, 2, 16002, '花环', 'assets/icon/item/wreath.png', 'assets/ui/roleHeadFrame/wreath.png'],
  [1, 3, 1003, 'gold', 'assets/icon/item/gold.png', 'assets/icon/item/coins.png'],
  [2, 1015, 1015, 'ticket', 'assets/icon/item/ticket.png', 'assets/icon/item/ticket.png'],
  [0, 1015, 1015, 'ticket', 'assets/icon/item/ticket.png', 'assets/icon/item/ticket.png'],
])('an item of kind %i', (type, id, itemId, name, iconPath, slotIcon) => {
  // The factory takes the id first, the other way round from the columns above.
  const data = ItemDataFactory.getItemData(id, type);
  expect([data.itemId, data.itemConfig?.name, data.iconPath]).toEqual([itemId, name, iconPath]);
  expect(ItemConfHelp.getItemIcon(data.itemConfig, type)).toBe(slotIcon);
});

test('pictures that are missing have no path', () => {
  expect(new ItemData({ id: 9, type: 2 }).itemConfig).toBeUndefined();
  expect(ItemConfHelp.getItemIcon(undefined, 2)).toBe('');
  expect([ItemConfHelp.getCardItemIcon({ icon: '7' }), ItemConfHelp.getSmallCardItemIcon({ icon: '7' })]).toEqual([
    'assets/icon/cardIcon/7.png',
    'assets/icon/cardIcon/7_s.png',
  ]);
  expect([ItemConfHelp.getSmallCardItemIcon({}), ItemConfHelp.getCheckNpcItemIcon(null)]).toEqual(['', '']);
});

// The last two columns are getShowNum() and getShowNum(false). Gold counts seconds: 100 an hour is
// below the least rate of 1 a second, so 5400 stays 5400. Star coins count minutes: 30 an hour is
// 0.5 a minute, the least is 2, so 120 gives 240.
test.each([
  ['gold of 1.5 hours, at 100 an hour', 5, 3, 5400, '1.5小时收益', 5400],
  ['gold of two days at the rate of 100', 5, 3, 172800, '48小时收益', 172800],
  ['star coins of two hours, counted in minutes', 5, 2, 120, '2小时收益', 240],
  ['another income', 5, 1, 7, 7, 7],
  ['accelerate time', 9, 1, 600, '600秒', '600秒'],
  ['anything without a count', 2, 1015, undefined, 0, 0],
])('the amount of %s', (_, type, id, count, text, amount) => {
  const data = new ItemData({ type, id, count });
  expect([data.getShowNum(), data.getShowNum(false)]).toEqual([text, amount]);
});

test('incomes follow her speed where that is more than the least', () => {
  App.models.RoleModel = { attrValue: (id: number) => ({ 8: 7201, 3: 181 })[id] } as never;
  // 7201 an hour is just over 2 a second, above the least of 1; 100 seconds bring 200.03, cut to
  // 200.
  expect(new ItemData({ type: 5, id: 3, count: 100 }).getShowNum(false)).toBe(200);
  // 181 / 60 * 100 is 301.67, so rounding down comes after the multiplication; rounding the rate
  // first would give 300.
  expect(new ItemData({ type: 5, id: 2, count: 100 }).getShowNum(false)).toBe(301);
});

test('an item keeps the fields of its record, and a used one nothing of its id', () => {
  const data = ItemDataFactory.getItemDataBySerData({ id: 1015, count: 2, series: 5n });
  expect(data).toMatchObject({ id: 1015, count: 2, series: 5n });
  // Once the object is back in the pool, a record with a null id must yield 0 and not the earlier
  // 1015.
  ObjectPool.push(data);
  expect(ItemDataFactory.getItemDataBySerData({ id: null, type: 2 })).toMatchObject({ id: 0, type: 2 });
});

test('ways to get and use things are named by themselves, their system or their window', () => {
  // The window's name is a text key, whose text has a space in it; that tells a way named by its
  // window from one named by system 18.
  App.provide({ ViewConf: () => ({ WishView: { name: 'WISH' } }) as never });
  const texts = (list: { text: string }[]) => list.map(way => way.text);
  // The garment's getWay is [1, 7, 2]. Row 7 doesn't exist and adds nothing; rows 1 and 2 give
  // ways 11, 12, 13 and 13, 14, 15, so way 13 appears twice.
  expect(texts(ClosetConfHelp.createGetWayList(20001))).toEqual(['红钻', '祈愿', '充值', '充值', '祈 愿', '未知']);
  expect(ClosetConfHelp.createGetWayList(20001)[2]).toMatchObject({ sysId: 27, activityId: 4 });
  // This is the same way 13, whose activityId only the closet's list carries over.
  expect(GetWayConfHelp.createGetWayList(2)[0]).not.toHaveProperty('activityId');
  expect(UseWayConfHelp.createUseWayList(1)).toEqual([{ text: '祈愿', sysId: 18, param: [1], view: undefined }]);
  expect([GetWayConfHelp.createGetWayList(9), UseWayConfHelp.createUseWayList(9)]).toEqual([[], []]);

  globalThis.AppVars = { isAd: true };
  // With isAd set, the recharge way 11 and both entries of way 13 drop out, leaving 12, 14 and 15.
  expect(texts(ClosetConfHelp.createGetWayList(20001))).toEqual(['祈愿', '祈 愿', '未知']);
  // The setup before each test doesn't touch this global, so it is put back here.
  globalThis.AppVars = {};
});
