import type { Tables } from '#config/ConfigUtil';
import { eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/Award';
import type { GiftGameAwardConf } from '#config/rows/GiftGameAwardConf';
import { item, money, tableOf } from '../rows.ts';

/** What the boxes hold, a row for five levels. More of it with every level. */
const BOXES: ((level: number) => Award)[][] = [
  [l => money(V.starCoin, 20 * l), () => item(2101, 1), l => item(2041, l), l => item(2011, l), () => item(2107, 1)],
  [l => money(V.starCoin, 25 * l), () => item(2111, 1), l => item(2044, l - 3), l => item(2013, l - 3), () => item(2117, 1)],
  [l => money(V.starCoin, 30 * l), () => item(2123, 1), l => item(2016, l - 8), l => item(2035, l - 8), () => item(1015, 1)],
  [l => money(V.diamond, 2 * l), () => item(2131, 1), l => item(2020, l - 13), l => item(2049, l - 13), () => item(1010, 1)],
]; // biome-ignore format: a table
const LEVELS = 20;

const awards = Array.from({ length: LEVELS }, (_, i) => i + 1).flatMap(level =>
  BOXES[Math.floor((level - 1) / 5)]!.map((gift, i): GiftGameAwardConf => {
    const awardId = level * 10 + i + 1;
    return { awardId, level, award: gift(level) };
  }),
);

export default {
  GiftGameAwardConf: tableOf(awards.map(row => [row.awardId, row])),
  GiftGameBonusConf: {
    5: { level: 5, award: [money(V.diamond, 20), item(2102, 2)] },
    10: { level: 10, award: [money(V.diamond, 40), item(1015, 1)] },
    15: { level: 15, award: [money(V.diamond, 60), item(1010, 2)] },
    20: { level: 20, award: [money(V.diamond, 100), item(1010, 5), item(2144, 1)] },
  },
  GiftGameMiscConf: {
    energyCost: 5,
    energyRecTime: 600,
    addenergy: 5,
    energyAddTimes: 3,
    adIncrEnergyMax: 5,
    energyMaxIncrTimes: 4,
    bombLevel1: 3,
    bombLevel2: 11,
    roundRetryTimes: 1,
    showProgressStep: 2,
  },
} satisfies Partial<Tables>;
