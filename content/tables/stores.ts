import type { Tables } from '#config/ConfigUtil';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eShopGoodsLimitType, eStoreType as S, type ShopGoodsConf } from '#config/rows/shop';
import { clothes, diamonds, frame, item, redDiamonds } from '../awards.ts';
import { PEDLAR } from '../ids/pedlar.ts';
import { tableOf } from '../rows.ts';

const coins = (type: K, count: number): Award => ({ type, id: 0, count });
const income = (id: V, count: number): Award => ({ type: K.MONEY_PT, id, count });

const { Day: A_DAY, Week: A_WEEK } = eShopGoodsLimitType;

type Limit = [period: eShopGoodsLimitType, count: number];
type Goods = [goods: Award, price: Award, limit?: Limit, most?: number];

/** The goods of a store by their place in its list, from 1: players’ files count purchases by it, so new ones come last. */
const store = (type: number, goods: Goods[]): Record<number, ShopGoodsConf> =>
  tableOf(
    goods.map(([first, price, buyLimitCount, limitCount = buyLimitCount?.[1] ?? 99], i) => [
      i + 1,
      { id: i + 1, type, goods: [first], price, limitCount, isShow: 1, ...(buyLimitCount && { buyLimitCount }) },
    ]),
  );

const stores = (lists: Partial<Record<S, Goods[]>>) =>
  Object.fromEntries(Object.entries(lists).map(([type, goods]) => [type, store(Number(type), goods)]));

/** Single things, sold where they are missing: what `FastShopGoodsConf` calls them by is the order here. */
const FAST: Goods[] = [
  [diamonds(1), redDiamonds(1), undefined, 9999],
  [income(V.starCoin, 4 * 60), diamonds(30), [A_DAY, 3]],
  [item(1011), diamonds(200), undefined, 1],
  [item(1015), diamonds(20)],
  [item(1016), diamonds(50), [A_DAY, 3]],
  [item(1010), diamonds(30)],
];

/** What stands on the crates for red diamonds. */
const WORDS = [
  '五个愿望。第六个靠自己。',
  '五张连座。另外四位自己找。',
  '两小时，不掺周一。',
  '您歇着，钱不歇。',
  '四小时好话，句句不重样。',
];
const worded = (goods: Record<number, ShopGoodsConf>): Record<number, ShopGoodsConf> =>
  Object.fromEntries(Object.values(goods).map((row, i) => [row.id, { ...row, des: WORDS[i]! }]));

export default {
  ShopGoodsConf: {
    ...stores({
      /** Wishes: one token, and the ten that cards make cheaper. */
      [S.QI_YUAN]: [
        [item(1010), diamonds(30), undefined, 999],
        [item(1010, 10), diamonds(300)],
      ],
      /** For course coins. */
      [S.PASS_CHECK]: [
        [clothes(20014), coins(K.PASS_COIN, 1200), [A_WEEK, 1]],
        [clothes(60014), coins(K.PASS_COIN, 400), [A_WEEK, 1]],
        [clothes(70014), coins(K.PASS_COIN, 500), [A_WEEK, 1]],
        [item(1010), coins(K.PASS_COIN, 80), [A_WEEK, 10]],
        [item(2022), coins(K.PASS_COIN, 150), [A_WEEK, 5]],
        [item(2019), coins(K.PASS_COIN, 100), [A_WEEK, 5]],
        [clothes(10014), coins(K.PASS_COIN, 600), [A_WEEK, 1]],
        [clothes(90014), coins(K.PASS_COIN, 400), [A_WEEK, 1]],
        [clothes(160014), coins(K.PASS_COIN, 300), [A_WEEK, 1]],
      ],
      /** For arena coins. */
      [S.ARENA]: [
        [clothes(20019), coins(K.ARENA_COIN, 1800), [A_WEEK, 1]],
        [clothes(30019), coins(K.ARENA_COIN, 1200), [A_WEEK, 1]],
        [clothes(10019), coins(K.ARENA_COIN, 900), [A_WEEK, 1]],
        [frame(7), coins(K.ARENA_COIN, 3000), [A_WEEK, 1]],
        [item(1015), coins(K.ARENA_COIN, 60), [A_DAY, 2]],
        [item(2049), coins(K.ARENA_COIN, 90), [A_DAY, 5]],
        [item(2019), coins(K.ARENA_COIN, 70), [A_DAY, 5]],
        [clothes(70019), coins(K.ARENA_COIN, 900), [A_WEEK, 1]],
        [clothes(130019), coins(K.ARENA_COIN, 700), [A_WEEK, 1]],
        [clothes(140019), coins(K.ARENA_COIN, 600), [A_WEEK, 1]],
        [clothes(230019), coins(K.ARENA_COIN, 600), [A_WEEK, 1]],
      ],
      /** For guild coins. */
      [S.GUILD]: [
        [clothes(20029), coins(K.GUILD_COIN, 1500), [A_WEEK, 1]],
        [clothes(10029), coins(K.GUILD_COIN, 700), [A_WEEK, 1]],
        [frame(10), coins(K.GUILD_COIN, 2000), [A_WEEK, 1]],
        [item(1016), coins(K.GUILD_COIN, 100), [A_DAY, 1]],
        [item(2018), coins(K.GUILD_COIN, 40), [A_DAY, 10]],
        [item(2121), coins(K.GUILD_COIN, 80), [A_DAY, 3]],
        [clothes(60029), coins(K.GUILD_COIN, 400), [A_WEEK, 1]],
        [clothes(70029), coins(K.GUILD_COIN, 500), [A_WEEK, 1]],
        [clothes(90029), coins(K.GUILD_COIN, 600), [A_WEEK, 1]],
        [clothes(110029), coins(K.GUILD_COIN, 300), [A_WEEK, 1]],
        [clothes(130029), coins(K.GUILD_COIN, 400), [A_WEEK, 1]],
        [clothes(220029), coins(K.GUILD_COIN, 600), [A_WEEK, 1]],
      ],
      /** Drawings for adverts; what one costs is for those who have tickets in place of them. */
      [S.COMMODITY_SHOP]: PEDLAR.map(({ id }) => [item(id), item(1015), undefined, 1]),
      [S.FAST_SHOP]: FAST,
    }),
    /** The supply for red diamonds. */
    [S.REDDIAMOND_SHOP]: worded(
      store(S.REDDIAMOND_SHOP, [
        [item(1010, 5), redDiamonds(12), [A_DAY, 2]],
        [item(1015, 5), redDiamonds(8), [A_DAY, 2]],
        [coins(K.ACCELERATE_TIME, 7200), redDiamonds(6), [A_DAY, 3]],
        [income(V.goldCoin, 4 * 3600), redDiamonds(5), [A_DAY, 3]],
        [income(V.starCoin, 4 * 60), redDiamonds(5), [A_DAY, 3]],
      ]),
    ),
  },
  FastShopGoodsConf: tableOf(FAST.map(([{ id }], i) => [id, { id: i + 1 }])),
  BusinessCommConf: {
    // Hours of income: a weekend away costs nobody anything.
    capacityRadio: 72,
    adAnalyseTimes: 7,
    initAsset: [10052, 40052, 50052, 70052, 29003, 49007, 59007].map(clothes),
  },
} satisfies Partial<Tables>;
