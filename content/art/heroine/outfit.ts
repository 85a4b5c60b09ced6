/** Puts layers on top of each other: the heroine in an outfit as one picture, for icons, posters and the preview. */
import type { Drawing } from '../../types.ts';
import { brows, eyes, HEAD, head, type Lids, type Mood, moodBlush, mouth } from './face.ts';
import * as limbs from './limbs.ts';
import { group, onSheet, selfContained } from './paint.ts';
import { posed } from './pose.ts';
import { type BodySlot, isOnHead, type Layers, SLOTS, type Slot } from './slots.ts';

export interface Bearing {
  mood?: Mood;
  talking?: boolean;
  lids?: Lids;
}
/** The body's own slots, as they are when nothing moves. */
export const bodyLayers = ({ mood = 'idle', talking = false, lids = 'open' }: Bearing = {}) =>
  ({
    'calf-R': () => limbs.calf('R'),
    'calf-L': () => limbs.calf('L'),
    'foot-R': () => limbs.foot('R'),
    'foot-L': () => limbs.foot('L'),
    'thigh-R': () => limbs.thigh('R'),
    'thigh-L': () => limbs.thigh('L'),
    torso: limbs.torso,
    'upper-R': () => limbs.upper('R'),
    'fore-R': () => limbs.fore('R'),
    'body-hand-R_73750': () => limbs.hand('R'),
    'upper-L': () => limbs.upper('L'),
    'fore-L': () => limbs.fore('L'),
    'hand-L': () => limbs.hand('L'),
    'head-skin': () => head(),
    blush: () => moodBlush[mood]?.() ?? '',
    eyes: () => eyes(mood, lids),
    mouth: () => mouth(mood, talking),
    brows: () => brows(mood),
  }) satisfies Record<BodySlot, () => string>;

/** A layer where it belongs: on the head in the head's frame, all else in her pose. What moves by itself is drawn in it. */
export const placed = (slot: Slot | BodySlot, draw: () => string) =>
  slot.startsWith('gd_') ? draw() : isOnHead(slot) ? group(HEAD, draw()) : posed(draw);

/** All layers of her and of what she wears, back to front. Later pieces lie over earlier ones of the same slot. */
export function dressed(
  pieces: readonly Layers[],
  bearing?: Bearing,
  alter: (slot: Slot | BodySlot, markup: string) => string = (_, markup) => markup,
): string {
  const own: Partial<Record<Slot | BodySlot, () => string>> = bodyLayers(bearing);
  // A closed right hand takes the place of the open one.
  if (pieces.some(piece => piece['hand-R-fingers'])) delete own['body-hand-R_73750'];
  const face = `${bearing?.mood ?? 'idle'}${bearing?.talking ? '_say' : ''}`;
  const isOtherMood = (name: string) =>
    /^makeup-(eyes|lips)/.test(name) && name !== `makeup-lips-${face}` && name !== `makeup-eyes-${face.split('_')[0]}`;
  return SLOTS.filter(({ name }) => !isOtherMood(name))
    .flatMap(({ name }) =>
      [own[name], ...pieces.map(piece => piece[name as Slot])].map(draw =>
        draw ? placed(name, () => alter(name, draw())) : '',
      ),
    )
    .join('');
}

/** One drawing of its own, with all that it refers to. */
export function drawing(width: number, height: number, draw: () => string): Drawing {
  const { value, defs } = onSheet(draw);
  return { svg: selfContained(value, defs), width, height };
}
export const portrait = (pieces: readonly Layers[], bearing?: Bearing) =>
  drawing(720, 1280, () => dressed(pieces, bearing));
