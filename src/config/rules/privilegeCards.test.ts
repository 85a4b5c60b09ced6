/*
 * Checks the sum that `bonusOfCards` makes of the running cards' bonus rows, against a small table
 * passed in through `find` in place of the real ones.
 */
import { expect, test } from 'vitest';
import type { Tables } from '../ConfigUtil.ts';
import { bonusOfCards, eCard } from './privilegeCards.ts';

/**
 * Bonus 7 stands twice under the month card, so a lookup that stopped at the first match would
 * give 2 instead of 2 + 3 = 5.
 */
const tables: Record<string, unknown> = {
  PrivilegeCardConf: {
    1: { bonuses: [{ id: 7, p: [1, 9] }, { id: 13, p: [1] }] }, // biome-ignore format: as a table
    2: { bonuses: [{ id: 13, p: [2] }, { id: 7, p: [2, 8] }, { id: 7, p: [3, 0] }] }, // biome-ignore format: as a table
  },
};
const find = <K extends keyof Tables>(name: K) => tables[name] as Tables[K];

// After the name come the days left of the week and month cards, the bonus id, the card asked for
// (0 for either), the index into `p`, and the expected sum.
test.each([
  ['both cards', 7, 30, 13, 0, 0, 3],
  ['the week card of both', 7, 30, 13, eCard.WEEK, 0, 1],
  ['the month card of both', 7, 30, 13, eCard.MONTH, 0, 2],
  ['every row of the bonus', 0, 30, 7, 0, 0, 5],
  ['the second parameter', 1, 0, 7, 0, 1, 9],
  ['a card that has ended', 0, -3, 13, 0, 0, 0],
] as const)('%s', (_name, weekCardDays, monthCardDays, bonus, only, parameter, sum) => {
  expect(bonusOfCards(find, { weekCardDays, monthCardDays }, bonus, only, parameter)).toBe(sum);
});
test('nobody has told of cards yet', () => expect(bonusOfCards(find, undefined, 13)).toBe(0));
