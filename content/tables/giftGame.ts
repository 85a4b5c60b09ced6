import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import type { GiftGameAwardConf } from '#config/rows/giftGame';
import { diamonds, FILM, hearts, item, WISH } from '../awards.ts';
import { tableOf } from '../rows.ts';

/**
 * What the boxes of each floor hold: coins, something for those whom she likes, something to sew with. A run takes a
 * minute, and one in five reaches the top: what is dear elsewhere comes rarely here, and only from there.
 */
const FLOORS: Award[][] = [
  [hearts(10), item(2101), item(2104), item(2107), item(2041), item(2044)],
  [hearts(20), item(2102), item(2105), item(2108), item(2014), item(2045)],
  [hearts(30), item(2103), item(2106), item(2111), item(2017), item(2032)],
  [hearts(48), item(2112), item(2113), item(2041, 2), item(2034)],
  [hearts(60), item(2114), item(2115), item(2014, 2), item(2044, 2)],
  [hearts(72), item(2116), item(2117), item(2016, 2), item(2048)],
  [hearts(105), item(2118), item(2119), item(2018, 2), item(2045, 2)],
  [hearts(120), item(2120), item(2121), item(2017, 2), item(2034, 2)],
  [hearts(180), item(2131), item(2020), item(2049), item(FILM)],
  [diamonds(3), item(2134), item(2019, 2), item(2022), item(WISH)],
];

const awards = FLOORS.flatMap((gifts, i) =>
  gifts.map((award, j): GiftGameAwardConf => ({ awardId: (i + 1) * 10 + j + 1, level: i + 1, award })),
);

export default {
  GiftGameAwardConf: tableOf(awards.map(row => [row.awardId, row])),
  GiftGameBonusConf: {
    3: { level: 3, award: [hearts(60), item(2102, 2)] },
    6: { level: 6, award: [hearts(150), item(2016, 2), item(2122, 1)] },
    10: { level: 10, award: [diamonds(5), item(2022, 2), item(2144, 1)] },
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
