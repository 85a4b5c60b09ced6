import { eBonus, eCard } from '#config/rules/privilegeCards';
import { discounted, TOKEN_PACKS } from '#config/rules/tokenPacks';
import { ProtoMap } from '#proto/ProtoMap';
import { cardBonus } from '../cardBonus.ts';
import type { Player } from '../Player.ts';
import { dayOf, seconds, weekOf } from '../time.ts';

/** The packs of ten wish tokens that a privilege card makes cheaper, a few each week. */
const { packs, tenths } = TOKEN_PACKS;
/** The dearer card goes first. */
const CARDS = [eCard.MONTH, eCard.WEEK];

const key = (card: eCard) => `card_${card}`;

function usedOf(player: Player, card: eCard): number {
  const { at, count } = player.state('store')[key(card)] ?? { at: 0, count: 0 };
  return weekOf(dayOf(at)) === weekOf() ? count : 0;
}

/** The card that still has a pack for her this week. */
export const cardWithPack = (player: Player): eCard | undefined =>
  CARDS.find(card => cardBonus(player, eBonus.TOKEN_PACKS, card, packs) > usedOf(player, card));

export function packPrice(player: Player, price: number): number {
  const rate = CARDS.map(card => cardBonus(player, eBonus.TOKEN_PACKS, card, tenths)).find(Boolean) ?? 10;
  return discounted(price, rate);
}

export function usePack(player: Player, card: eCard): void {
  player.state('store')[key(card)] = { at: seconds(), count: usedOf(player, card) + 1 };
  tellPacks(player);
}

/** Without those of a card that has ended: they would count against the other one. */
export function tellPacks(player: Player): void {
  const used = (card: eCard) => Math.min(usedOf(player, card), cardBonus(player, eBonus.TOKEN_PACKS, card, packs));
  player.push(ProtoMap.storeSDiscountInfo, { weekCardUseCnt: used(eCard.WEEK), monthCardUseCnt: used(eCard.MONTH) });
}
