import type { Tables } from '#config/ConfigUtil';
import { eItemType } from '#config/itemTypes';
import type { ArenaAwardConf, ArenaRankConf, ArenaSeasonConf, ArenaShopConf } from '#config/rows/arena';
import type { Award } from '#config/rows/award';
import { diamonds, gold, item, WISH } from '../awards.ts';

const coins = (count: number): Award => ({ type: eItemType.ARENA_COIN, id: 0, count });

// ---- seasons: one a year, each with a suit that nobody else sells

const [FIRST_YEAR, LAST_YEAR] = [2025, 2035];

/** From the dearest piece on. They take turns. */
const SUITS = [
  [20013, 10013, 30013, 130013, 70013, 90013, 140013, 60013],
  [50027, 30027, 10027, 110027, 70027, 130027, 150027, 40027],
  [20028, 10028, 170028, 230028, 90028, 70028, 190028, 120028],
];
const PRICES: [dan: number, cost: number][] = [
  [4, 900],
  [4, 700],
  [3, 600],
  [3, 500],
  [2, 400],
  [2, 320],
  [1, 250],
  [1, 200],
];

const seasons: Record<number, ArenaSeasonConf> = {};
const offers: Record<number, ArenaShopConf> = {};
for (let year = FIRST_YEAR; year <= LAST_YEAR; year++) {
  const season = year - FIRST_YEAR + 1;
  // The last ten minutes belong to the judges.
  seasons[season] = { iconBg: 'ladder_sky', startTime: `${year}-01-01 00:00:00`, endTime: `${year}-12-31 23:50:00` };
  for (const [i, clothesId] of SUITS[(season - 1) % SUITS.length]!.entries()) {
    const id = season * 100 + i + 1;
    const [dan, cost] = PRICES[i]!;
    offers[id] = { id, season, dan, cost, clothesId };
  }
}

// ---- dans: from bud to crown

const DANS: [name: string, des?: string][] = [
  ['花苞'],
  ['初绽', '开了一瓣。整条街假装没看见。'],
  ['盛放', '街只有一条，还有人绕路来看。'],
  ['芳华', '人还没到，蜜蜂先到了。'],
  ['花冠', '别低头。鞋带我们替你系。'],
];
const danRow = ([name, des]: [string, string?], i: number): ArenaRankConf => {
  return { name, icon: `arenaDan${i + 1}_png`, ...(des && { des }) };
};

const byDan = <T>(rows: readonly T[]): Record<number, T> => Object.fromEntries(rows.map((row, i) => [i + 1, row]));

/** The best places of each dan, those after them, and all others. */
const RANGES: [best: number, next: number][] = [
  [3, 6],
  [2, 5],
  [2, 4],
  [1, 3],
  [1, 3],
];
const awards = (of: (dan: number, group: number) => Award[]) =>
  byDan(
    RANGES.map(([best, next], i) => {
      const ranges: ArenaAwardConf['range'][] = [
        [1, best],
        [best + 1, next],
        [next + 1, 0],
      ];
      return byDan(ranges.map((range, group): ArenaAwardConf => ({ range, awards: of(i + 1, group) })));
    }),
  );

const WEEK_COINS = [100, 180, 280, 380, 500];

export default {
  ArenaCommConf: {
    refreshCost: gold(500),
    freeRefreshCount: 3,
    challengeCountMax: 10,
    challengeAwardCount: 10,
    buyChallengeCountCost: diamonds(20),
    buyChallengeMax: 5,
    challengeLock: 10,
    jewelryMax: 3,
  },
  ArenaSeasonConf: seasons,
  ArenaShopConf: offers,
  ArenaRankConf: byDan(DANS.map(danRow)),
  ArenaWeekAwardConf: awards((dan, group) => [coins(WEEK_COINS[dan - 1]! + [100, 50, 0][group]!), diamonds(10 * dan)]),
  ArenaSeasonAwardConf: awards((dan, group) =>
    [diamonds(100 * dan), item(WISH, 2 * dan - group)].filter(one => one.count),
  ),
  ArenaDanUpAwardConf: {
    2: { awards: [diamonds(50), coins(50)] },
    3: { awards: [diamonds(80), item(WISH, 1)] },
    4: { awards: [diamonds(120), item(WISH, 2)] },
    5: { awards: [diamonds(200), item(WISH, 5)] },
  },
} satisfies Partial<Tables>;
