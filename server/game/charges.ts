import { eCharge } from '#config/chargeTypes';
import type { Award } from '#config/rows/award';
import type { ChargeConf } from '#config/rows/welfare';
import { SystemInfo } from '#config/SystemInfo';
import { redDiamonds } from '#content/awards';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { earnFirstCharge } from './firstCharge.ts';
import { riseBy } from './vip.ts';
import { mayPay, notePayment } from './wallow.ts';

declare module '../feature.ts' {
  interface PlayerState {
    /** What she has bought before. */
    charges: number[];
  }
}

built.add(SystemInfo.WEIFARE_RECHARGE);

/** How one kind of products is sold. */
interface Product {
  /** It can't be had now: sold out for today, or over. */
  isGone?(player: Player, row: ChargeConf): boolean;
  /** What it brings besides its red diamonds, in place of the row's own `awards`. */
  awards?(player: Player, row: ChargeConf): readonly Award[];
  /** She has it, and has been told of all else: keeps and tells what only this feature knows. */
  sold?(player: Player, row: ChargeConf): void;
}

/**
 * What costs real money, by its kind. The feature that sells something puts its rows into `ChargeConf` and adds itself:
 *
 *   products.set(eCharge.DAILY_PACK, { isGone: (player, { id, countLimit }) => ..., sold: (player, { id }) => ... });
 *
 * Everything else is done here: the limits for minors, the red diamonds, the levels of those who pay.
 */
export const products = new Map<eCharge, Product>([[eCharge.DIAMONDS, {}]]);

/** Purchases for real money. In this world nobody pays: asking is enough. */
export default feature({
  name: 'charges',
  create: () => [],
  enter: tellBought,
});

/** The one way to sell something. What is refused costs nothing. */
export function sell(player: Player, chargeId: number): void {
  const row = table('ChargeConf')[chargeId];
  const product = row && products.get(row.type);
  if (!product) return tell(player, '没有这件商品');
  if (!mayPay(player, row.money)) return tell(player, '未成年人不能再付这么多了');
  if (product.isGone?.(player, row)) return tell(player, '这件现在买不到了');

  const bought = player.state('charges');
  const isFirst = !bought.includes(chargeId);
  if (isFirst) bought.push(chargeId);
  const others = product.awards?.(player, row) ?? row.awards ?? [];
  // Before the new level, which waits until these have been seen.
  award(player, [...stones(row, isFirst), ...others]);
  tellBought(player);
  riseBy(player, row.money);
  earnFirstCharge(player);
  notePayment(player, row.money);
  product.sold?.(player, row);
}

function stones({ diamond = 0, firstDiamond = 0 }: ChargeConf, isFirst: boolean): Award[] {
  const count = diamond + (isFirst ? firstDiamond : 0);
  return count ? [redDiamonds(count)] : [];
}

function tellBought(player: Player): void {
  player.push(ProtoMap.actorRechargeState, { firsts: player.state('charges') });
}

commands.set('recharge', (player, [id]) => sell(player, Number(id)));
