/** What she wears when nothing else is worn there, and her two ways to hold her right hand. */
import type { Garment } from './closet/index.ts';
import { underShorts } from './clothes/bottoms.ts';
import { camisole } from './clothes/tops.ts';
import { HAIR, hairShades } from './hair.ts';
import { HAIRSTYLES } from './hairstyles.ts';
import { hand } from './limbs.ts';
import { makeup } from './makeup.ts';
import type { Layers, Slot } from './slots.ts';
import { stillLayers } from './wearing.ts';

export const DEFAULTS = {
  10000: HAIRSTYLES.waves(hairShades(HAIR.chestnut)),
  40000: camisole('#fff3ea'),
  50000: underShorts('#fff3ea'),
  80000: makeup({}),
  /** Closed round a handle: the palm lies behind it, the fingers before it. */
  body_hand: {
    'hand-R-palm': () => hand('R', 'palm'),
    'hand-R-fingers': () => hand('R', 'fist'),
  },
} satisfies Record<string, Layers>;

/** The relaxed hand is the body's own: this part only clears away the closed one. */
export const OPEN_HAND: readonly Slot[] = ['hand-R-palm', 'hand-R-fingers'];

/** What she wears in these garments when nothing moves, back to front. Her hand is closed round what she holds. */
export function wornLayers(garments: readonly Pick<Garment, 'wearing' | 'look'>[]): Layers[] {
  const looks = garments.map(({ look }) => look());
  const grips = looks.some(({ closesHand }) => closesHand);
  return [
    ...(garments.some(({ wearing }) => wearing === 'makeup') ? [] : [DEFAULTS[80000]]),
    ...(grips ? [DEFAULTS.body_hand] : []),
    ...looks.map(look => (grips && look.gripping) || stillLayers(look)),
  ];
}
