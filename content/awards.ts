import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import type { Award } from '#config/rows/award';

/** What the world gives and asks for, said shortly. */
export const item = (id: number, count = 1): Award => ({ type: K.ITEM, id, count });
export const clothes = (id: number): Award => ({ type: K.CLOTHES, id, count: 1 });
export const frame = (id: number): Award => ({ type: K.HEAD_FRAME, id, count: 1 });

const money = (id: V) => (count: number) => ({ type: K.VIRTUAL_MONEY, id, count }) satisfies Award;
export const diamonds = money(V.diamond);
export const redDiamonds = money(V.redDiamond);
export const hearts = money(V.starCoin);
export const gold = money(V.goldCoin);
/** Of the shops' income in heart coins, which is told in minutes. */
export const hours = (count: number): Award => ({ type: K.MONEY_PT, id: V.starCoin, count: count * 60 });

export const WISH = 1010;
export const FILM = 1015;
