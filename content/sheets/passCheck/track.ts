import { drawing } from '../../art/kit/svg.ts';
import { zip, zipEnd } from '../../art/places/welfare/zipTrack.ts';
import type { Sprites } from '../../types.ts';

const [W, H] = [96, 145];

/** A level's part of the zip, open and shut: at the track's ends, and between them. */
export default {
  jdt_1: drawing(W, H, zipEnd(true)),
  jdt_1_1: drawing(W, H, zipEnd(false)),
  jdt_2: drawing(W, H, zip(true)),
  jdt_2_2: drawing(W, H, zip(false)),
} satisfies Sprites;
