/*
 * Lists the views that a player can be sent to, and says which of them lead to getting or using
 * something. WAYS describes each destination once, under a name; GET_WAYS and USE_WAYS refer to
 * those names. The export turns the names into numbers, so that all three tables agree on them.
 * The keys of the get and use tables come from GET and USE.
 */
import type { ViewConf } from '#common/ViewConf';
import type { Tables } from '#config/ConfigUtil';
import type { WayViewConf } from '#config/rows/ways';
import { SystemInfo as S } from '#config/SystemInfo';
import { GET, USE } from '../ids/ways.ts';
import { tableOf } from '../rows.ts';

/**
 * Narrows the config row so that a misspelt view name fails the type check instead of reaching the
 * table.
 */
interface Way extends WayViewConf {
  /**
   * ViewConf is imported as a type only, so this check adds no import at run time.
   */
  view: keyof typeof ViewConf;
}

/**
 * Order matters here, since it gives each way its number. Several ways open the same view and
 * differ in param: arenaShop passes [1, 1] to ExchangeSysView, guildShop [1, 2]. Using satisfies,
 * not a type annotation, keeps the exact names, against which the lists below are checked.
 */
const WAYS = {
  wish: { sysId: S.WISH, view: 'WishView' },
  clothesShop: { sysId: S.CLOTHES_SHOP, view: 'ShopClothesView' },
  making: { sysId: S.CLOTHES_MAKE, view: 'ClothesMakeView' },
  salvage: { sysId: S.CLOTHES_DECOMPOSE, view: 'ClothingDecomposeView' },
  story: { sysId: S.PLOT, view: 'PlotView' },
  trips: { sysId: S.SCHEDULE, view: 'ScheduleView' },
  dailyTasks: { sysId: S.DAY_TASK, view: 'TaskSysView', param: [0] },
  achievements: { sysId: S.ACHIEVE, view: 'TaskSysView', param: [1] },
  goals: { sysId: S.GRMB, view: 'QuestView' },
  arena: { sysId: S.ARENA, view: 'ArenaView' },
  arenaShop: { name: '天梯商店', sysId: S.WEIFARE_EXCHANGE, view: 'ExchangeSysView', param: [1, 1] },
  guild: { sysId: S.GUILD, view: 'GuildView' },
  guildShop: { name: '联盟商店', sysId: S.WEIFARE_EXCHANGE, view: 'ExchangeSysView', param: [1, 2] },
  season: { name: '课程', sysId: S.WEIFARE_PASS_CHECK, view: 'WeifareView', param: [0, 1] },
  seasonShop: { name: '课程充电站', sysId: S.WEIFARE_EXCHANGE, view: 'ExchangeSysView', param: [1, 0] },
  giftGame: { sysId: S.GIFT_GAME, view: 'GiftOpenMiniGame' },
  /** What is free, or costs an advert. */
  supplies: { sysId: S.WEIFARE_SP_SHOP, view: 'ExchangeSysView', param: [0, 1] },
  market: { sysId: S.WEIFARE_SP_SHOP, view: 'ExchangeSysView', param: [0, 2] },
  redMarket: { name: '红钻补给', sysId: S.WEIFARE_SP_SHOP, view: 'ExchangeSysView', param: [0, 3] },
  recharge: { sysId: S.WEIFARE_RECHARGE, view: 'ExchangeSysView', param: [2], isRecharge: 1 },
  monthCard: { sysId: S.WEIFARE_MONTH_CARD, view: 'ExchangeSysView', param: [3], isRecharge: 1 },
  /** Without a system: that of the recharge would open its own page. */
  privileges: { name: '尊享特权', view: 'PrivilegeTipsView', isRecharge: 1 },
  firstCharge: { sysId: S.FIRST_CHARGE, view: 'FirstChargeView', isRecharge: 1 },
  bonds: { sysId: S.FETTER, view: 'FetterView' },
  signIn: { sysId: S.WEIFARE_SIGN_IN, view: 'WeifareView', param: [1] },
  tower: { sysId: S.TOWER, view: 'TowerView' },
  matchTrial: { sysId: S.MATCH_TRIAL, view: 'MatchTrialView' },
  businessScore: { sysId: S.BUSINESS_SCORE, view: 'BusinessScoreView' },
  commodityShop: { sysId: S.COMMODITY_SHOP, view: 'CommodityShopView' },
  voucher: { sysId: S.VOUCHER, view: 'VoucherTipsView' },
  rename: { name: '修改昵称', sysId: S.RENAME_CARD, view: 'NameEditPanel' },
  shops: { view: 'NewBusinessUpgradeView' },
  cards: { sysId: S.GUARD_HEART, view: 'GuardHeartView' },
} satisfies Record<string, Way>;

/**
 * Object.keys returns these names in the order they are written, so wish comes first. A way
 * inserted in the middle renumbers those after it, in all three tables at once.
 */
const names = Object.keys(WAYS) as (keyof typeof WAYS)[];
/**
 * Numbers start at 1: wish is 1, trips 6 and goals 9. The type admits only names from WAYS, so
 * indexOf finds each one and 0 does not occur.
 */
const idOf = (name: keyof typeof WAYS) => names.indexOf(name) + 1;

/**
 * The Record type demands a list for every key of GET, so a new key there won't compile until it
 * has its ways here. The order within a list is kept: threads becomes [9, 6], goals before trips.
 */
const GET_WAYS: Record<keyof typeof GET, (keyof typeof WAYS)[]> = {
  wish: ['wish'],
  clothesShop: ['clothesShop'],
  salvage: ['salvage'],
  threads: ['goals', 'trips'],
  story: ['story'],
  trips: ['trips'],
  dailyTasks: ['dailyTasks'],
  cloth: ['matchTrial', 'giftGame'],
  arena: ['arena'],
  arenaShop: ['arenaShop'],
  guild: ['guild'],
  guildShop: ['guildShop'],
  season: ['season'],
  seasonShop: ['seasonShop'],
  giftGame: ['giftGame'],
  tokens: ['market', 'dailyTasks', 'signIn'],
  recharge: ['recharge', 'monthCard'],
  bonds: ['bonds'],
  diamonds: ['dailyTasks', 'achievements', 'signIn', 'market'],
  tickets: ['voucher', 'dailyTasks', 'market'],
  drinks: ['supplies', 'bonds', 'guildShop'],
  accelerate: ['supplies'],
  shops: ['shops', 'signIn'],
  signIn: ['signIn'],
  tower: ['tower'],
  firstCharge: ['firstCharge'],
  yearCard: ['monthCard'],
  memories: ['cards'],
  privileges: ['privileges'],
  market: ['market'],
  scores: ['businessScore'],
  pedlar: ['commodityShop', 'businessScore'],
};

/**
 * Bound to USE in the same way. A way may serve both sides: trips stands here and in GET_WAYS,
 * with the same number 6.
 */
const USE_WAYS: Record<keyof typeof USE, (keyof typeof WAYS)[]> = {
  wish: ['wish'],
  makeClothes: ['making'],
  bonds: ['bonds'],
  adverts: ['supplies', 'giftGame', 'commodityShop'],
  trips: ['trips'],
  rename: ['rename'],
  arenaShop: ['arenaShop'],
  seasonShop: ['seasonShop'],
  guildShop: ['guildShop'],
  shops: ['shops'],
  store: ['market', 'wish', 'clothesShop'],
  accelerate: ['shops', 'trips'],
  hearts: ['clothesShop', 'cards', 'guild'],
  cards: ['cards'],
  redDiamonds: ['market', 'redMarket'],
};

/**
 * Object.keys is typed as string[]; the cast restores the key names, so that GET[key] and
 * GET_WAYS[key] can be looked up without further checks.
 */
const keysOf = <T extends object>(record: T) => Object.keys(record) as (keyof T)[];

/**
 * The three tables take their way numbers from idOf alone. For example, adverts gets the row {
 * useWay: [17, 16, 29] } under the key USE.adverts.
 */
export default {
  WayViewConf: tableOf(names.map(name => [idOf(name), WAYS[name]])),
  GetWayConf: tableOf(keysOf(GET).map(key => [GET[key], { getway: GET_WAYS[key].map(idOf) }])),
  UseWayConf: tableOf(keysOf(USE).map(key => [USE[key], { useWay: USE_WAYS[key].map(idOf) }])),
} satisfies Partial<Tables>;
