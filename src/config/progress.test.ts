import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { GameLogic } from '#core/time/GameLogic';
import { ConfigUtil, type Tables } from './ConfigUtil.ts';
import { AchieveConfHelp } from './helpers/AchieveConfHelp.ts';
import { AdPosIdConfigHelp } from './helpers/AdPosIdConfigHelp.ts';
import { GiftGameAwardConfHelp } from './helpers/GiftGameAwardConfHelp.ts';
import { GuideConfHelp } from './helpers/GuideConfHelp.ts';
import { ShopGoodsConfHelp } from './helpers/ShopGoodsConfHelp.ts';
import { TargetConfHelp } from './helpers/TargetConfHelp.ts';
import { UIOperationConfHelp } from './helpers/UIOperationConfHelp.ts';
import { WishConfHelp } from './helpers/WishConfHelp.ts';
import { byId, garment } from './outfits/testing/closet.ts';
import type { Award } from './rows/award.ts';
import { SystemInfo } from './SystemInfo.ts';

const load = (tables: { [K in keyof Tables]?: unknown }) => ConfigUtil.getInstance().setTables(tables as Tables);
const closed = new Set<number>();
registerClasses({
  GameWinManager: Object.assign(class {}, {
    getIsOpen: (id: number) => !closed.has(id),
    getIsShow: (id: number) => !closed.has(id),
  }),
  WeifareConfHelp: Object.assign(class {}, { getMonthCardBuff: (bonus: number) => (bonus === 6 ? 2 : 99) }),
});
beforeEach(() => closed.clear());
const award = (id: number): Award => ({ type: 2, id, count: 1 });

test('an achievement asks for its next stage, and pays each once', () => {
  const stages = [10, 50, 200].map((count, i) => [i + 1, { stage: i + 1, targetCounts: [count], awards: [award(i)] }]);
  const row = { id: 1, des: '', targets: [[5, 0, 3]], awards: [award(9)], hasStage: 1 } as never;
  const single = { id: 2, des: '', targets: [[5, 0, 3]], awards: [award(9)], hasStage: 0 } as never;
  load({ AchieveConf: { 1: row, 2: single }, AchieveStageConf: { 1: Object.fromEntries(stages) } });

  expect([0, 49, 50, 999].map(process => AchieveConfHelp.getAchieveStage(1, process)?.stage)).toEqual([1, 1, 2, 3]);
  expect([AchieveConfHelp.getAchieveMaxStage(1), AchieveConfHelp.getAchieveMaxStage(2)]).toEqual([3, 0]);
  expect(TargetConfHelp.parseTargetContent(row)).toMatchObject({ id: 5, num: '10', stage: 1, awards: [award(0)] });
  expect(TargetConfHelp.parseTargetContent(row, { awardedStage: 3 })).toMatchObject({ num: '200', stage: 3 });
  expect(TargetConfHelp.parseTargetContent(single)).toMatchObject({ num: '3', stage: null, awards: [award(9)] });

  const isPaid = (id: number, process: number, awardedStage: number) =>
    AchieveConfHelp.getIsSucces(id, { id, process, awardedStage });
  expect([isPaid(1, 49, 1), isPaid(1, 50, 1), isPaid(1, 9999, 3)]).toEqual([false, true, false]);
  expect([isPaid(2, 2, 0), isPaid(2, 3, 0), isPaid(2, 99, 1)]).toEqual([false, true, false]);

  expect(AchieveConfHelp.getAchieveRed()).toBe(false);
  App.models.AchieveModel = {
    getAchieveList: () => [{ id: 2, process: 3, awardedStage: 0 }],
    getIsVoucher: () => false,
  } as never;
  expect(AchieveConfHelp.getAchieveRed()).toBe(true);
  closed.add(SystemInfo.ACHIEVE);
  expect(AchieveConfHelp.getAchieveRed()).toBe(false);
});

test('the side column counts up, the other buttons down, without those that the player does not see', () => {
  const row = (id: number, list: number, order: number, view = '', status = 1) => ({ id, sysId: id, row: list, order, entrance: [view], status }); // biome-ignore format: a row
  load({
    MainuiConf: byId([
      row(1, 1, 1),
      row(2, 1, 9),
      row(3, 1, 5, '', 0),
      row(4, 1, 6),
      row(5, 2, 3, 'TimeLimitGiftTipsView'),
      row(6, 2, 2),
      row(7, 2, 1, 'VoucherTipsView'),
      row(8, 2, 1),
    ]),
  });
  closed.add(4);
  const lists = () => UIOperationConfHelp.getMainuiConfs().map(list => list.map(one => one.id));
  expect(lists()).toEqual([undefined, [2, 1], [8, 6]]);
  App.models.TimeLimitGiftModel = { getGifts: () => [{}] } as never;
  App.models.AchieveModel = { getIsVoucher: () => true } as never;
  expect(lists()).toEqual([undefined, [2, 1], [7, 8, 6, 5]]);
});

test('tutorials are found by what starts them', () => {
  load({ NewGuideConf: { 7: { 2: { id: 7, type: 2 } }, 3: { 5: { id: 3, type: 5 }, 2: { id: 3, type: 2 } } } });
  expect(GuideConfHelp.getNewGuideConfs(2).map(guide => guide.id)).toEqual([3, 7]);
  expect([GuideConfHelp.getNewGuideConfs(9), GuideConfHelp.getGuideInfoConf(7, 1)]).toEqual([[], null]);
});

test('stores list what they show, and single items have goods of their own', () => {
  const goods = (id: number, isShow: number) => ({ id, isShow });
  load({
    ShopGoodsConf: {
      4: { 2: goods(2, 1), 1: goods(1, 1), 3: goods(3, 0) },
      5: { 1: goods(1, 0) },
      7: { 8: goods(8, 0) },
    },
    FastShopGoodsConf: { 1015: { id: 8 } },
  });
  const listed = (store: number) => ShopGoodsConfHelp.getShopGoodsConfByItemType(store).map(row => row.id);
  expect([listed(4), listed(5), listed(9)]).toEqual([[1, 2], [], []]);
  expect([1015, 1016].map(id => ShopGoodsConfHelp.getFastShopGoodsConf(id)?.id)).toEqual([8, undefined]);
});

test('treasures stand with their suit, the others by quality', () => {
  const treasure = (id: number, place = 1, type = 6) => ({ goods: { type, id }, treasure: place });
  const clothes = [
    garment(1, 2, { quality: 4 }),
    garment(2, 2, { suitId: 902 }),
    garment(3, 2),
    garment(4, 4, { suitId: 901 }),
    garment(5, 5, { suitId: 902 }),
  ];
  load({
    ClosetConf: byId(clothes),
    SuitConf: byId([901, 902].map(id => ({ id, name: `套${id}`, quality: 5, mainAttr: 2 }))),
    WishRewardLibConf: { 1: { 1: treasure(1), 2: treasure(2, 7), 3: treasure(3), 4: treasure(4), 5: treasure(5, 8), 6: treasure(3, 0), 7: treasure(3, 1, 2) } }, // biome-ignore format: a table
  });
  const groups = WishConfHelp.getTreasureConfigs();
  expect(groups.map(({ title, quality, items }) => [title, quality, ...items.map(one => one.id)])).toEqual([
    ['套901', 5, 4],
    ['套902', 5, 2, 5],
    [undefined, 3, 3],
    [undefined, 4, 1],
  ]);
  expect([groups[1]!.treasure, groups[1]!.mainAttr, groups[3]!.mainAttr]).toEqual([7, 2, 1]);
  expect(WishConfHelp.getRewardLibAllItemId()).toEqual([1, 2, 3, 4, 5, 6, 7]);
});

test('a wish for an advert calls again after five in the morning', () => {
  load({ WishCommConf: { freeWishCount: 1, freeADWishCount: 3 } });
  const at = (day: number, hour: number) => new Date(2030, 0, day, hour).getTime();
  const now = vi.spyOn(GameLogic.prototype, 'serverTime', 'get');
  const isRed = (last: number, time: number, adFreeUsed = 0, freeUsed = 1) => {
    now.mockReturnValue(time);
    App.models.WishModel = { getInfo: () => ({ adFreeUsed, freeUsed }) } as never;
    App.models.SettingModel = { getSetting: () => String(last) } as never;
    return WishConfHelp.getAllRed();
  };
  expect(isRed(0, at(2, 3))).toBe(true);
  expect([at(2, 4), at(2, 5), at(2, 23)].map(time => isRed(at(1, 23), time))).toEqual([false, true, true]);
  expect(isRed(at(2, 6), at(2, 7))).toBe(false);
  // Three wishes, two more with a card.
  expect([isRed(0, at(2, 7), 4), isRed(0, at(2, 7), 5)]).toEqual([true, false]);
  expect(isRed(0, at(2, 7), 5, 0)).toBe(true);
  closed.add(SystemInfo.WISH);
  expect(isRed(0, at(2, 7), 0, 0)).toBe(false);
});

test('the gift game knows its last level, and adverts their places', () => {
  load({
    GiftGameAwardConf: { 1: { awardId: 1, level: 5 }, 2: { awardId: 2, level: 9 }, 3: { awardId: 3, level: 5 } },
    GiftGameBonusConf: { 2: { award: [award(1)] }, 3: { award: [award(2), award(3)] }, 5: { award: [award(4)] } },
    AdPosIdConf: { 5: { 0: { adPosId: 70 }, 1: { adPosId: 71 } } },
  });
  expect([GiftGameAwardConfHelp.maxLv, GiftGameAwardConfHelp.getGiftByLv(5)]).toEqual([9, [1, 3]]);
  expect(GiftGameAwardConfHelp.getExtraBigGiftList(3).map(gift => gift.id)).toEqual([1, 2, 3]);
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect([[5, 1], [5, 2], [6, 0]].map(([type, index]) => AdPosIdConfigHelp.getAdPostId(type!, index))).toEqual([71, 70, 0]); // biome-ignore format: a table
  expect(error).toHaveBeenCalledExactlyOnceWith('广告位配置错误:', 6, 0);
});
