import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import type { GiftGameAwardConf } from '#config/rows/giftGame';
import { diamonds, hearts, item } from '../awards.ts';
import { tableOf } from '../rows.ts';

/**
 * What the boxes of some floors hold, the last floor of each row first named. A run takes a minute, and one in five
 * reaches the top: what is dear elsewhere comes rarely here, and only from there.
 */
const BOXES: [last: number, gifts: ((level: number) => Award)[]][] = [
  [3, [l => hearts(10 * l), () => item(2101, 1), l => item(2041, l), l => item(2011, l), () => item(2107, 1)]],
  [6, [l => hearts(12 * l), () => item(2111, 1), l => item(2044, l - 3), l => item(2013, l - 3), () => item(2117, 1)]],
  [8, [l => hearts(15 * l), () => item(2123, 1), l => item(2016, l - 5), l => item(2035, l - 6), () => item(2121, 1)]],
  [9, [l => hearts(20 * l), () => item(2131, 1), () => item(2020, 1), () => item(2049, 1), () => item(1015, 1)]],
  [10, [() => diamonds(3), () => item(2134, 1), () => item(2020, 2), () => item(2049, 2), () => item(1010, 1)]],
]; // biome-ignore format: a table
const LEVELS = 10;

const awards = Array.from({ length: LEVELS }, (_, i) => i + 1).flatMap(level =>
  BOXES.find(([last]) => level <= last)![1].map((gift, i): GiftGameAwardConf => {
    const awardId = level * 10 + i + 1;
    return { awardId, level, award: gift(level) };
  }),
);

export default {
  GiftGameAwardConf: tableOf(awards.map(row => [row.awardId, row])),
  GiftGameBonusConf: {
    3: { level: 3, award: [hearts(60), item(2102, 2)] },
    6: { level: 6, award: [hearts(150), item(2016, 2), item(2122, 1)] },
    10: { level: 10, award: [diamonds(5), item(2021, 1), item(2144, 1)] },
  },
  GiftGameMiscConf: {
    energyCost: 5,
    energyRecTime: 30,
    addenergy: 5,
    energyAddTimes: 3,
    adIncrEnergyMax: 5,
    energyMaxIncrTimes: 4,
    bombLevel1: 3,
    bombLevel2: 9,
    roundRetryTimes: 1,
    showProgressStep: 2,
  },
} satisfies Partial<Tables>;
