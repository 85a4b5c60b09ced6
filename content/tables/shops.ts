import type { Tables } from '#config/ConfigUtil';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { ClosetConf } from '#config/rows/closet';
import type { ClothesShopConf, SpShopConf, SpShopCountConf } from '#config/rows/shop';
import { diamonds, hearts, item } from '../awards.ts';
import { GET } from '../ids/ways.ts';
import { keyed, tableOf } from '../rows.ts';
import closet from './closet.ts';

// ---- clothes

/** Earrings that share their purchases of a day. */
const LIMITED = [100009, 100010, 100015, 109001, 109002];
/** One of each kind is had for an advert. */
const FOR_ADVERTS = [19001, 29011, 39012, 49008, 59009, 60006, 70006, 139002];
/** In heart coins: by stars, the finest by their worth in a contest, from 5000 for a scarf to 20,000 for a dress. */
const PRICES = [0, 80, 240];
const priceOf = ({ quality, charm, grace, lively }: ClosetConf) =>
  PRICES[quality] ?? 1000 * Math.round(Math.max(charm, grace, lively) / 17);
/** By stars: the section of the story that has shown such clothes. */
const SHOWN = [0, 0, 8, 12];
/** Some of the finest are seen in the last chapters alone: every third, one section after the other. */
const LATE = { every: 3, first: 18, sections: 6 };

const sold = Object.values(closet.ClosetConf).filter(({ getWay }) => getWay.includes(GET.clothesShop));
const finest = sold.filter(({ quality }) => quality === 3);

/** A row has the number of its garment, so that what was bought stays counted when others come. */
function clothesRow(garment: ClosetConf): ClothesShopConf {
  const { id, quality } = garment;
  const place = finest.indexOf(garment);
  const isLate = place >= 0 && place % LATE.every === LATE.every - 1 && !LIMITED.includes(id);
  return {
    id,
    clothesId: id,
    isSp: LIMITED.includes(id) ? 1 : 0,
    isAD: FOR_ADVERTS.includes(id) ? 1 : 0,
    cost: [hearts(priceOf(garment))],
    sectionId: isLate ? LATE.first + (Math.floor(place / LATE.every) % LATE.sections) : SHOWN[quality]!,
    dailyBuyLimit: 2,
    totalBuyLimit: 5,
  };
}

// ---- free supplies

type Supply = [gift: Award, icon: string, box: string, tips: string];
const SUPPLIES: Supply[] = [
  [{ type: K.MONEY_PT, id: V.goldCoin, count: 4 * 3600 }, 'goldHours', 'lemon', '收银台先响，客人后到。'],
  [{ type: K.MONEY_PT, id: V.starCoin, count: 2 * 60 }, 'heartHours', 'rose', '夸你的话，先结一半。'],
  [diamonds(20), 'diamond', 'leaf', '柜台底下扫出来的。别说。'],
  [{ type: K.ACCELERATE_TIME, id: 0, count: 3600 }, 'hourglass', 'rose', '小桃的午休，借你用。'],
  [item(1016), 'drink', 'leaf', '摇过了。开的时候站远点。'],
];
const TAKES = 3;
/** In diamonds, where one is bought. */
const COSTS = [20, 30, 40];

/** How the amount of a gift is told: as it is, or as so many hours of an income. */
const TOLD: Partial<Record<K, (gift: Award) => Pick<SpShopCountConf, 'totalSpeed' | 'multi'>>> = {
  [K.MONEY_PT]: ({ id, count }) =>
    id === V.starCoin ? { totalSpeed: 1, multi: count / 60 } : { totalSpeed: 2, multi: count / 3600 },
};

const supplyRow = ([{ type }, icon, box, tips]: Supply, i: number): SpShopConf => ({
  id: i + 1,
  max: TAKES,
  isAD: type === K.ITEM ? 0 : 1,
  tips,
  bg: `box_${box}`,
  icon,
  type: 1,
});

const takes = ([gift]: Supply): Record<number, SpShopCountConf> =>
  Object.fromEntries(
    COSTS.map((cost, i) => [
      i + 1,
      {
        reward: [gift],
        cost: [diamonds(cost)],
        cd: 0,
        ...(TOLD[gift.type as K]?.(gift) ?? { totalSpeed: 0, multi: 1 }),
      },
    ]),
  );

const numbered = <T>(rows: readonly T[]) => tableOf(rows.map((row, i) => [i + 1, row]));

export default {
  ClothesShopConf: keyed(sold.map(clothesRow)),
  ClothesShopGroupCntConf: numbered([20, 40, 80].map(cost => ({ costs: [diamonds(cost)] }))),
  ClothesShopMiscConf: { unLock: [1, 6], limitUnLock: [2, 6], groupCntLimit: 5 },
  SpShopConf: numbered(SUPPLIES.map(supplyRow)),
  SpShopMiscConf: {},
  SpShopCountConf: numbered(SUPPLIES.map(takes)),
} satisfies Partial<Tables>;
