/*
 * Puts her street into states in which its windows have something to ask for. Each situation runs
 * just before its window opens and returns that window's parameters. Those that change the stored
 * shops also push the list, so that the client hears of it first.
 */
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { eShopState } from '#config/shops/businessStates';
import { Business } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { tellIncome } from '#server/street/income';
import { seconds } from '#server/time';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

/** Her first shop is like this. Its work is done in so many seconds. */
function firstShop(shop: Partial<Business>, left = 0) {
  return ({ player }: TestClient) => {
    const { shops } = player.state('business');
    // With `left` at 0 the finish time is 0; 600 puts it ten minutes ahead, -5 five seconds back,
    // so it has already passed. Fields in `shop` win, being spread last.
    Object.assign(shops[0]!, { stateFinishTime: left && seconds() + left, ...shop });
    player.push(ProtoMap.businessBusinessList, { list: shops });
    tellIncome(player);
    return [0];
  };
}

/** One of the first shop's products: by its place, the last one is -1. */
function product(place: number) {
  return ({ player }: TestClient) => {
    const { businessId, level, productList } = player.state('business').shops[0]!;
    return [BusinessConfHelp.getBusinessProductConfMap(businessId, level), productList.at(place)!.productId];
  };
}

/** The street has room for one more. */
function roomForNext({ player }: TestClient): unknown[] {
  const { shops } = player.state('business');
  // Raises only what is lower: 60 becomes 150, 200 stays.
  for (const shop of shops) shop.level = Math.max(shop.level, 150);
  player.push(ProtoMap.businessBusinessList, { list: shops });
  tellIncome(player);
  // Places count from 0: with two shops, 2 is the one after the last.
  return [shops.length];
}

export default {
  NewBusinessUpgradeView: {
    'a place to build': roomForNext,
    'a shop to renovate': firstShop({ level: 60, decoration: 101, activeDecoration: 101 }),
    'a shop at work': firstShop({ state: eShopState.building }, 600),
    'a shop that is ready': firstShop({ state: eShopState.building }, -5),
  },
  NewBusinessItemTipsView: {
    'a product at work': product(1),
    'a product that is ready': product(-1),
    'a new product': game => {
      const { shops } = game.player.state('business');
      // Taken out before the push: the list sent lacks this product, while the window still gets
      // its id.
      const last = shops[0]!.productList.pop()!;
      game.player.push(ProtoMap.businessBusinessList, { list: [Business.create(shops[0]!)] });
      return [BusinessConfHelp.getBusinessProductConfMap(1, shops[0]!.level), last.productId];
    },
  },
} satisfies Situations;
