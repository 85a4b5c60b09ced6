import type { BusinessDecorateConf } from '#config/rows/BusinessDecorateConf';
import { Business } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { feature, type Start } from '../feature.ts';
import { conditions } from '../systems.ts';
import { tables } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    business: BusinessState;
  }
}

export interface BusinessState {
  /** The shops that she has built. */
  shops: Business[];
}

/** Their levels, in the order in which they open. */
const LEVELS: Record<Start, number[]> = { new: [1], played: [318, 196, 164, 97, 24] };
const OPEN = 1;

/** The conditions under which systems open that ask for shops, by their kinds in `SysUnlockConfig`. */
const SHOPS = 4;
const SHOP_LEVEL = 6;
conditions.set(SHOPS, (player, [count]) => player.state('business').shops.length >= count!);
conditions.set(SHOP_LEVEL, (player, [id, level]) =>
  player.state('business').shops.some(shop => shop.businessId === id && shop.level >= level!),
);

/** The shops along the street. */
export default feature({
  name: 'business',
  create: start => ({ shops: LEVELS[start].map((level, i) => shop(i + 1, level)) }),
  enter: player => player.push(ProtoMap.businessBusinessList, { list: player.state('business').shops }),
});

/** An open shop, renovated as often as its level asks for. */
function shop(businessId: number, level: number): Business {
  const stages = Object.values(tables().BusinessDecorateConf as Record<number, BusinessDecorateConf>);
  const reached = stages.find(stage => stage.businessId === businessId && (!stage.level || level <= stage.level));
  const decoration = reached?.id ?? 0;
  return Business.create({ businessId, level, state: OPEN, decoration, activeDecoration: decoration });
}
