import { AD_ITEM_ID, type AdType } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, pay, tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';

declare module '../feature.ts' {
  interface PlayerState {
    comm: null;
  }
}

export const COUPON = { type: eItemType.ITEM, id: AD_ITEM_ID, count: 1 };

/**
 * What the adverts of a kind bring, by `AdType`. The feature that offers them adds it, gives the reward, and refuses
 * with false when there is none to be had.
 */
export const adverts = new Map<AdType, (player: Player, params: readonly string[]) => boolean>();

/** Coupons in place of adverts. */
export default feature({
  name: 'comm',
  create: () => null,
  requests: [
    on(ProtoMap.commCUseADCouponItem, (player, { adType, params }) => {
      if (!keepers.get(COUPON.type)!.count(player, COUPON.id)) return tell(player, '观影券不足');
      if (adverts.get(adType)?.(player, params)) pay(player, COUPON);
      else tell(player, '今日次数已用完');
    }),
  ],
});
