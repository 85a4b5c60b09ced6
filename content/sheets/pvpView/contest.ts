/*
 * Draws the won and the lost set of a contest's signs with the same two helpers, then spreads them
 * into one table beside the drawings written out by hand. A key that came twice would silently
 * replace the earlier entry, so the name parts passed to the helpers have to differ.
 */
import { C, drawing, glow } from '../../art/kit/svg.ts';
import {
  badge,
  board,
  boardLine,
  boardWord,
  digit,
  type Outcome,
  versus,
} from '../../art/places/story/contestSigns.ts';
import { podium, rosette } from '../../art/places/story/theatre.ts';
import type { Sprites } from '../../types.ts';

/**
 * Ten entries with the digit last in the key: `number_sz_0` to `number_sz_9` for the first font.
 */
const digits = (font: string, outcome: Outcome): Sprites =>
  Object.fromEntries(Array.from({ length: 10 }, (_, i) => [`${font}_${i}`, drawing(66, 84, digit(i, outcome))]));
/**
 * The caption takes no outcome, so it reads the same in both sets.
 */
const signs = (outcome: Outcome, name: string, badgeName: string): Sprites => ({
  [`sheet_di_${name}`]: drawing(600, 150, board(outcome), { bleed: 40 }),
  [`tit_${name}_bcpf`]: drawing(140, 36, boardWord('本次评分')),
  [`fgx_${name}_normat`]: drawing(3, 76, boardLine(outcome)),
  [`icon_${badgeName}`]: drawing(110, 110, badge(outcome)),
});

/** What a contest shows on its stage. */
export default {
  /** The picture fonts of scores: won, and lost. */
  ...digits('number_sz', 'won'),
  ...digits('number_sz_zi', 'lost'),
  ...signs('won', 'sl', 'xjl'),
  ...signs('lost', 'sb', 'zjzl'),
  podium: drawing(320, 90, podium(160, 30, 140, C.blush[400])),
  podium_2: drawing(320, 90, podium(160, 30, 140, C.lilac[300])),
  theme_1: drawing(130, 170, rosette(65, 64, 1, 'charm')),
  theme_2: drawing(130, 170, rosette(65, 64, 1, 'grace')),
  theme_3: drawing(130, 170, rosette(65, 64, 1, 'lively')),
  /** Between two who meet. */
  vs: drawing(240, 160, versus()),
  /** At the head of the growing bar. */
  glow: drawing(90, 90, glow(45, 45, 45, '#FFF2B8', 1)),
} satisfies Sprites;
