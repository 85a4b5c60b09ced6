import { eGuestMessage as KIND, TALK_BROKEN, TALK_END } from '#config/guestMessages';
import type { ClosetConf } from '#config/rows/closet';
import type { GuestMessageConf } from '#config/rows/guest';
import type { GuestSearch } from '#game/module/dressUp/DressUpModel';
import type { SMessage } from '#proto/gen/guest';
import { table } from '../tables.ts';

/** What the client isn't told: the right answer of a quiz, and what follows right and wrong ones. */
const BRANCHES: Record<number, { option?: number; right: number; wrong: number }> = {
  104: { option: 3, right: 106, wrong: 105 },
  204: { right: 206, wrong: 205 },
  304: { option: 2, right: 306, wrong: 305 },
  402: { right: 404, wrong: 403 },
  505: { right: 507, wrong: 506 },
  605: { option: 2, right: 607, wrong: 606 },
};

export const rowOf = (id: number): GuestMessageConf | undefined => table('GuestMessageConf')[id];

/** Messages that come by themselves; all others wait for her. */
export function isSpoken({ type }: GuestMessageConf): boolean {
  return type === KIND.LINE || type === KIND.TIP || type === KIND.NOTICE;
}

export function isAnswered({ id, option, clotheIds }: SMessage): boolean {
  const row = rowOf(id)!;
  return isSpoken(row) || row.type === KIND.GIFT || option > 0 || clotheIds.length > 0;
}

/** What comes after an answered message; 0 and -1 end the conversation. */
export function nextOf({ id, isCorrect }: SMessage): number {
  const branch = BRANCHES[id];
  if (branch) return isCorrect ? branch.right : branch.wrong;
  return rowOf(id)!.next[0]!;
}

export const isLast = (next: number) => next === TALK_END || next === TALK_BROKEN;

/** One garment for each wish, with one of its marks. */
export function isRight({ id, type, item }: GuestMessageConf, option: number, clotheIds: readonly number[]): boolean {
  if (type === KIND.QUIZ) return option === BRANCHES[id]!.option;
  if (type !== KIND.CLOTHES) return true;
  const worn = clotheIds.map(piece => table('ClosetConf')[piece]!);
  return (item as GuestSearch[]).every(wish => worn.some(piece => fits(piece, wish)));
}

export function fits(piece: ClosetConf, { type, color, category, element }: GuestSearch): boolean {
  return piece.type === type && (piece.color === color || piece.category === category || piece.element === element);
}
