import { eItemType } from '#config/itemTypes';
import { clothes } from '#content/awards';
import { award, pay, tell } from '../belongings.ts';
import { copies } from '../game/closet.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { ladder } from './weeks.ts';

/**
 * Sells a piece of a season's suit. This season's costs this season's coins, a past one's those that are left over; with
 * an advert these come first, and the others pay the rest.
 */
export function buy(player: Player, id: number, withAdvert = false): boolean {
  const goods = table('ArenaShopConf')[id];
  const { season } = ladder(player.game);
  const { maxDan, coins, pastCoins } = player.state('arena');
  if (!goods || goods.season > season || maxDan < goods.dan || copies(player, goods.clothesId)) {
    tell(player, '现在不能兑换');
    return false;
  }
  const isPast = goods.season < season;
  if (withAdvert && !isPast) return false;
  const past = isPast ? Math.min(goods.cost, withAdvert ? pastCoins : goods.cost) : 0;
  const current = goods.cost - past;
  if (past > pastCoins || current > coins) {
    tell(player, '竞技币不足');
    return false;
  }
  pay(player, { type: eItemType.ARENA_PRE_COIN, id: 0, count: past });
  pay(player, { type: eItemType.ARENA_COIN, id: 0, count: current });
  award(player, [clothes(goods.clothesId)]);
  return true;
}
