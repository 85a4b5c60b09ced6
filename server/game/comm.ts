import { AD_ITEM_ID, AdType } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, pay, tell } from '../belongings.ts';
import { did } from '../deeds.ts';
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
 * with false when there is none to be had. `at` is her client's time when the advert began, in milliseconds; coupons
 * and the testers' own advert have none.
 */
export const adverts = new Map<AdType, (player: Player, params: readonly string[], at?: number) => boolean>();

/** Kinds that are watched for one thing among several, which their parameter names. */
const FOR_SOMETHING = new Set([
  AdType.CLOTHES_SHOP,
  AdType.SPECIAL_SHOP,
  AdType.ARENA_SHOP,
  AdType.GUEST_REPLY,
  AdType.GUEST_ITEM,
  AdType.DAILY_GIFT,
  AdType.COMMODITY_SHOP,
]);
/** So soon after an advert her client shows no other, in milliseconds. */
const PAUSE = 3000;
const lastAt = new WeakMap<Player, number>();

/**
 * "@ad 16 81234 12": she has watched an advert of kind 16, which began at 81234, for 12. The testers' own advert
 * leaves the time out: "@ad 16 12". From anybody else that is nothing.
 */
export function watchAdvert(player: Player, line: string): void {
  const [, kindText, rest = ''] = /@ad (\d+)((?: \d+)*)/.exec(line) ?? [];
  if (!kindText) return;
  const kind: AdType = Number(kindText);
  const words = rest.split(' ').slice(1);
  const at = words.length > Number(FOR_SOMETHING.has(kind)) ? Number(words.shift()) : undefined;
  if (at !== undefined) {
    const since = at - (lastAt.get(player) ?? Number.NEGATIVE_INFINITY);
    // Less than nothing has passed when her page was started anew.
    if (since >= 0 && since < PAUSE) return;
    lastAt.set(player, at);
  } else if (!player.game.isTester(player.file.account)) return;
  if (adverts.get(kind)?.(player, words, at)) did(player, TARGET.watchAdverts);
}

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
