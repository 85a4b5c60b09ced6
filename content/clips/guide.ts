import { drawing } from '../art/kit/svg.ts';
import { sewnRing } from '../art/places/days/guide.ts';
import type { Clips, Drawing } from '../types.ts';

const frame = (sewn: number, shine = 0): Drawing => drawing(220, 220, sewnRing(76, sewn, shine));

/** The ring around what a newcomer shall tap: first the needle sews it, then light runs along the thread. */
export default {
  newGuildEff_sewn: { frameRate: 24, frames: Array.from({ length: 12 }, (_, i) => frame((i + 1) / 13)) },
  newGuildEff: { frameRate: 10, frames: Array.from({ length: 20 }, (_, i) => frame(1, i / 20)) },
} satisfies Clips;
