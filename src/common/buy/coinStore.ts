import { table } from '#config/ConfigUtil';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { attributeValue } from './money.ts';

const MEASURES = {
  [AttrEnum.goldCoin]: { speed: AttrEnum.goldCoinSpeed, most: 'goldMaxPT' },
  [AttrEnum.starCoin]: { speed: AttrEnum.starCoinSpeed, most: 'starMaxPT' },
} as const;

/** A coin that the shops earn by themselves. */
export type EarnedCoin = keyof typeof MEASURES;

export const isEarned = (attribute: AttrEnum): attribute is EarnedCoin => attribute in MEASURES;

/** The attribute that tells how much of the coin comes in an hour. */
export const speedOf = (coin: EarnedCoin): AttrEnum => MEASURES[coin].speed;

/** The player's store of a coin: it holds what so many hours bring, measured by the best income that she has had. */
export function coinStore(coin: EarnedCoin) {
  const rate = attributeValue(speedOf(coin));
  const hourly = App.getModel('AchieveModel').getMaxPt()?.[MEASURES[coin].most] || rate;
  const capacity = hourly * (table('BusinessCommConf')?.capacityRadio ?? 0);
  const coins = attributeValue(coin);
  const percent = capacity ? Math.floor((coins / capacity) * 10000) / 100 : 0;
  return { rate, hourly, capacity, coins, percent, isFull: percent >= 100 };
}
