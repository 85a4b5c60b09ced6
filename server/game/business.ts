/*
 * Runs a player's shops from the first building site to the last renovation. Requests look a shop
 * up by id, check its state, take gold where a step costs some, change the record in place and
 * push it back. Building and renovating set `stateFinishTime`; a later finish request opens the
 * shop again at its new stage. Level-ups and finished work meet in `grown`, which must run after
 * the change because income, deeds and systems are told from there. The same shop list answers the
 * unlock conditions and possessions registered here.
 */
import { eUnlock } from '#config/rows/mainUI';
import { eShopState } from '#config/shops/businessStates';
import { gold } from '#content/awards';
import { TARGET } from '#content/ids/targets';
import { Business } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { pay, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { did, possessions } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { collect, collectAfterAbsence, collectNowAndThen, tellIncome, tellStores } from '../street/income.ts';
import { productRequests, refillQuota, tellQuota } from '../street/products.ts';
import { firstShops, pickHotType, stagesOf } from '../street/shops.ts';
import { hurry, isOver } from '../street/timers.ts';
import { conditions } from '../systems.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';
import { isClean } from '../words.ts';
import { tellSystems } from './systems.ts';

declare module '../feature.ts' {
  interface PlayerState {
    business: BusinessState;
  }
}

export interface BusinessState {
  /** Those that she has built or begun to build. */
  shops: Business[];
  /** How often she can still ask what the public likes. */
  analyseQuota: number;
  /** Until when the shops' income has been paid, and what was less than a coin then. */
  paidAt: number;
  rest: { goldCoinSpeed?: number; starCoinSpeed?: number };
  /** The best income that she has had. */
  best?: { goldCoinSpeed: number; starCoinSpeed: number };
  /** All the gold that the shops have ever made, also what her purse had no room for. */
  madeGold?: number;
}

// A shop still being built has no level yet, so it doesn't count here, and `levelOf` gives 0 for
// it as for one that she lacks.
conditions.set(eUnlock.SHOPS, (player, [count]) => countShops(player) >= count!);
conditions.set(eUnlock.SHOP_LEVEL, (player, [id, level]) => levelOf(player, id!) >= level!);
possessions.set(TARGET.openShops, countShops);
possessions.set(TARGET.shopLevel, levelOf);

const create = (start: Start): BusinessState => {
  const { adAnalyseTimes: analyseQuota } = table('BusinessCommConf');
  return { shops: firstShops(start), analyseQuota, paidAt: seconds(), rest: {} };
};

/** The shops along the street: they are built, grow, are renovated, and earn. */
export default feature({
  name: 'business',
  create,

  enter(player) {
    const state = player.state('business');
    // Saved before shops had products.
    if (!state.paidAt) Object.assign(state, create(state.shops.length > 1 ? 'played' : 'new'));
    // `Object.assign` above writes into the same object, so `state.shops` is already the fresh
    // list if the state had to be created anew.
    player.push(ProtoMap.businessBusinessList, { list: state.shops });
    tellQuota(player);
    collectAfterAbsence(player);
    tellIncome(player);
    tellStores(player);
  },

  beat: collectNowAndThen,
  leave: collect,

  /** The public likes something else each day. */
  newDay(player) {
    const { shops } = player.state('business');
    for (const shop of shops) Object.assign(shop, { hotProductType: pickHotType(shop.businessId), analyseStatus: 0 });
    refillQuota(player);
    player.push(ProtoMap.businessBusinessList, { list: shops });
    tellQuota(player);
    // Who is away hears first what has been earned at yesterday's rate.
    if (player.isOnline) tellIncome(player);
  },

  // Moves the moments back as if `passed` seconds had gone by: work due at 1000 is due at 700
  // after 300 seconds. A finish time of 0 means that nothing is running and has to stay 0, or an
  // idle shop or product would seem to have a timer.
  age(state, passed) {
    state.paidAt -= passed;
    for (const work of state.shops.flatMap(shop => [shop, ...shop.productList])) {
      if (work.stateFinishTime) work.stateFinishTime -= passed;
    }
  },

  /** What is so already, as after the second of two quick taps, is nothing to talk about. */
  requests: [
    on(ProtoMap.businessBusinessUnlock, (player, { businessId }) => {
      const { shops } = player.state('business');
      if (shopOf(player, businessId)) return;
      // Shops can be built only in the order of the street: the first row without a shop is the
      // one on offer. With all of them built, `findIndex` gives -1, `row` is undefined and the
      // request is refused.
      const street = Object.values(table('BusinessConf')).sort((a, b) => a.unlockOrder - b.unlockOrder);
      const place = street.findIndex(row => !shops.some(shop => shop.businessId === row.id));
      const row = street[place];
      // The required levels go by place in the street, not by id: [5, 3] asks for level 5 in the
      // first shop and level 3 in the second.
      const isReady = row?.preBusinessLevel.every((level, i) => levelOf(player, street[i]!.id) >= level);
      if (row?.id !== businessId || !isReady) return tell(player, '这家店还不能开');
      if (!payGold(player, row.unlockCost)) return;
      // Paying comes after all checks, so a refused request costs nothing. The shop gets its first
      // level when the work is finished, not here.
      const stateFinishTime = seconds() + row.unlockTime;
      const hotProductType = pickHotType(businessId);
      const shop = Business.create({ businessId, state: eShopState.building, stateFinishTime, hotProductType });
      shops.push(shop);
      tellShop(player, shop);
    }),

    on(ProtoMap.businessBusinessLevelUp, (player, { businessId, upCount }) => {
      const shop = shopOf(player, businessId);
      let isUp = false;
      // Each round pays for one level and the first refusal ends the loop: asked for 10 with gold
      // for 3, she keeps three levels and reads one message. `isUp` also implies that the shop
      // exists.
      for (let i = 0; shop && i < upCount && levelUp(player, shop); i++) isUp = true;
      if (isUp) grown(player, shop!);
    }),

    on(ProtoMap.businessDecorate, (player, { businessId }) => {
      const shop = shopOf(player, businessId);
      if (shop?.state === eShopState.painting) return;
      const stage = shop && table('BusinessDecorateConf')[shop.decoration];
      // Renovation is due exactly at the stage's `level`, where `levelUp` stops. A stage without a
      // level is the last one and leads to no other.
      if (shop?.state !== eShopState.open || !stage?.level || shop.level !== stage.level) {
        return tell(player, '现在还不用装修');
      }
      shop.state = eShopState.painting;
      shop.stateFinishTime = seconds() + stage.time;
      tellShop(player, shop);
    }),

    on(ProtoMap.businessBusinessStateFinish, (player, { businessId }) => {
      const shop = shopOf(player, businessId);
      if (shop?.state === eShopState.open) return;
      if (!isBusy(shop) || !isOver(shop)) return tell(player, '还没有完工');
      // A new shop takes the first of its stages, a renovated one the next id, so the ids of a
      // shop's stages must follow each other without gaps.
      const decoration = shop.state === eShopState.building ? stagesOf(businessId)[0]!.id : shop.decoration + 1;
      const looks = { decoration, activeDecoration: decoration };
      // A new shop starts at level 1, while a renovated one keeps the level that it had. The new
      // look is put on at once, even if she wore an older one.
      Object.assign(shop, { level: shop.level || 1, state: eShopState.open, stateFinishTime: 0, ...looks });
      grown(player, shop);
    }),

    on(ProtoMap.businessBusinessStateAcc, (player, { businessId }) => {
      const shop = shopOf(player, businessId);
      if (isBusy(shop) && hurry(player, shop)) tellShop(player, shop);
    }),

    on(ProtoMap.businessBusinessChangeDecoration, (player, { businessId, decoration }) => {
      const shop = shopOf(player, businessId);
      // The look must belong to this very shop and be no later than the stage reached; earlier
      // ones stay available since ids rise with the stages.
      const isOwn = table('BusinessDecorateConf')[decoration]?.businessId === businessId;
      if (!shop || !isOwn || decoration > shop.decoration) return tell(player, '装修之后，才能换上这个外观');
      shop.activeDecoration = decoration;
      tellShop(player, shop);
      tellIncome(player);
    }),

    on(ProtoMap.businessSetName, (player, { businessId, name }) => {
      const shop = shopOf(player, businessId);
      // `length` counts UTF-16 units, so most emoji take two of the twelve.
      if (!shop || name.length < 2 || name.length > 12 || !isClean(name)) return tell(player, '这个名字不能用');
      shop.name = name;
      tellShop(player, shop);
    }),

    ...productRequests,
  ],
});

/** "@shop 3 160" brings a built shop to a level. */
commands.set('shop', (player, words) => {
  const [businessId = 0, level = 0] = words.map(Number);
  const shop = shopOf(player, businessId);
  if (!shop?.level || !table('BusinessLevelConf')[businessId]?.[level]) return;
  // Picks the earliest stage that reaches the level: with stages up to 20, up to 50 and an open
  // last one, level 20 gets the first and 21 the second.
  const stage = stagesOf(businessId).find(one => !one.level || level <= one.level)!;
  Object.assign(shop, { level, decoration: stage.id, activeDecoration: stage.id });
  grown(player, shop);
});

/**
 * Raises the shop by one level, or tells her why not. The price stands in the row of the current
 * level: going from 4 to 5 costs `levels[4].nextCost`.
 */
function levelUp(player: Player, shop: Business): boolean {
  const { businessId, level, state, decoration } = shop;
  const levels = table('BusinessLevelConf')[businessId]!;
  if (state !== eShopState.open || !levels[level + 1]) tell(player, '现在升不了级');
  else if (table('BusinessDecorateConf')[decoration]?.level === level) tell(player, '装修之后，才能继续升级');
  else if (payGold(player, levels[level]!.nextCost)) {
    shop.level++;
    return true;
  }
  return false;
}

/** What follows when a shop has reached a level or a stage. */
function grown(player: Player, shop: Business): void {
  tellShop(player, shop);
  tellIncome(player);
  // The count is 0 because both kinds are read from the shops themselves, through `possessions`.
  for (const kind of [TARGET.shopLevel, TARGET.openShops]) did(player, kind, 0);
  tellSystems(player);
}

/** Only what has changed: the client takes a shop of level 1 that it is told again for a new one. */
function tellShop(player: Player, shop: Business): void {
  player.push(ProtoMap.businessBusinessList, { list: [shop] });
}

/**
 * On false she has already been told, so callers just stop.
 */
function payGold(player: Player, count: number): boolean {
  const isPaid = pay(player, gold(count));
  if (!isPaid) tell(player, '金币不足');
  return isPaid;
}

function shopOf(player: Player, businessId: number): Business | undefined {
  return player.state('business').shops.find(shop => shop.businessId === businessId);
}

/**
 * Every state numbered above `open` counts as work in progress; new states must be numbered with
 * that in mind.
 */
function isBusy(shop: Business | undefined): shop is Business {
  return shop !== undefined && shop.state > eShopState.open;
}

function levelOf(player: Player, businessId: number): number {
  return shopOf(player, businessId)?.level ?? 0;
}

function countShops(player: Player): number {
  return player.state('business').shops.filter(shop => shop.level).length;
}
