import type { Tables } from '#config/ConfigUtil';
import { GoodsType } from '#config/itemTypes';
import type { ClosetConf } from '#config/rows/ClosetConf';
import type { WishRewardLibConf } from '#config/rows/WishRewardLibConf';
import { isWished } from '../ids/closetSources.ts';
import { tableOf } from '../rows.ts';
import closet from './closet.ts';

/** The suits of this week and of the next one. */
const THIS_WEEK = [10022, 10018];
const NEXT_WEEK = [10023, 10021];

const clothes: ClosetConf[] = Object.values(closet.ClosetConf);

/** From four stars on it is a treasure; the finest are shown first. */
const library = (rows: readonly ClosetConf[]): Record<number, WishRewardLibConf> =>
  tableOf(
    rows.map(({ id, quality }) => [
      id,
      { goods: { type: GoodsType.Clothes, id }, treasure: quality >= 4 ? 6 - quality : 0 },
    ]),
  );

export default {
  WishCommConf: { tokenItemId: 1010, freeWishCount: 1, freeADWishCount: 3, bgIconTabTime: 6000 },
  WishBgIconConf: { 1: { icon: 'login_bg_jpg' }, 2: { icon: 'room_night_jpg' } },
  WishPoolConf: {
    1: { rewardLibId: 1, indexs: { one: 1, ten: 2, free: 3 } },
    2: {
      rewardLibId: 2,
      indexs: { one: 4, ten: 5, free: 6 },
      endTime: '2030-12-31 05:00:00',
      herdSuit: THIS_WEEK.map(id => ({ id, bg: 'login_bg_jpg' })),
      nextNotice: NEXT_WEEK,
    },
  },
  WishRewardLibConf: {
    1: library(clothes.filter(isWished)),
    2: library(clothes.filter(({ suitId }) => THIS_WEEK.includes(suitId))),
  },
} satisfies Partial<Tables>;
