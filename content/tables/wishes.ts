import type { Tables } from '#config/ConfigUtil';
import { GoodsType } from '#config/itemTypes';
import type { ClosetConf } from '#config/rows/closet';
import type { WishPoolConf, WishRewardLibConf } from '#config/rows/wish';
import { isWished } from '../ids/closetSources.ts';
import { BACKGROUND, PAIRS } from '../ids/weeklySuits.ts';
import { tableOf } from '../rows.ts';
import closet from './closet.ts';

/** Each week has a pool of its own, from this Monday on. */
const FIRST_WEEK = [2026, 0, 5] as const;
const WEEKS = 260;

const STANDING = 1;
/** The first of the weekly pools; their libraries, one for each pair, bear the same numbers. */
const WEEKLY = 2;

const clothes: ClosetConf[] = Object.values(closet.ClosetConf);
const wished = clothes.filter(isWished);

/** So many others swim along with each pair, taken from all kinds. */
const COMPANY = 60;
function company(suits: readonly number[]): ClosetConf[] {
  const others = wished.filter(({ suitId }) => !suits.includes(suitId));
  return Array.from({ length: COMPANY }, (_, i) => others[Math.floor((i * others.length) / COMPANY)]!);
}

/** From four stars on it is a treasure; the finest are shown first. */
const library = (rows: readonly ClosetConf[]): Record<number, WishRewardLibConf> =>
  tableOf(
    rows.map(({ id, quality }) => [
      id,
      { goods: { type: GoodsType.Clothes, id }, treasure: quality >= 4 ? 6 - quality : 0 },
    ]),
  );

/** The numbers by which its wishes are ordered: no other pool has them. */
const indexs = (pool: number) => ({ one: 3 * pool - 2, ten: 3 * pool - 1, free: 3 * pool });

/** The Monday on which the week ends, at five in the morning. */
function endOf(week: number): string {
  const [year, month, day] = FIRST_WEEK;
  return `${new Date(Date.UTC(year, month, day + 7 * (week + 1))).toISOString().slice(0, 10)} 05:00:00`;
}

const pair = (week: number) => PAIRS[week % PAIRS.length]!;
const weekly = (_: unknown, week: number): [number, WishPoolConf] => [
  WEEKLY + week,
  {
    rewardLibId: WEEKLY + (week % PAIRS.length),
    indexs: indexs(WEEKLY + week),
    endTime: endOf(week),
    herdSuit: pair(week).map(id => ({ id, bg: BACKGROUND[id]! })),
    nextNotice: [...pair(week + 1)],
  },
];

export default {
  WishCommConf: { tokenItemId: 1010, freeWishCount: 1, freeADWishCount: 3, bgIconTabTime: 6000 },
  WishBgIconConf: { 1: { icon: 'wisher_1_png' }, 2: { icon: 'wisher_2_png' }, 3: { icon: 'wisher_3_png' } },
  WishPoolConf: {
    [STANDING]: { rewardLibId: STANDING, indexs: indexs(STANDING) },
    ...tableOf(Array.from({ length: WEEKS }, weekly)),
  },
  WishRewardLibConf: {
    [STANDING]: library(wished),
    ...tableOf(
      PAIRS.map((suits, i) => [
        WEEKLY + i,
        library([...wished.filter(({ suitId }) => suits.includes(suitId)), ...company(suits)]),
      ]),
    ),
  },
} satisfies Partial<Tables>;
