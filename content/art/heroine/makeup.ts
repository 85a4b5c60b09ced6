/** Make-up lies over her own face: colour on the skin, and her eyes and lips once more for every mood. */
import { atEyes, cheeks, eyes, LOOK, type Look, lidArea, MOODS, mouth } from './face.ts';
import { fill, soft } from './paint.ts';
import type { Layers, Slot } from './slots.ts';

export interface MakeupOptions {
  lip?: string;
  blush?: string;
  /** How strong the blush is, 0 to 1. */
  glow?: number;
  /** Colour above the lid, and that of its outer third. */
  shadow?: string;
  accent?: string;
  /** Contact lenses and mascara. */
  iris?: Look['iris'];
  lash?: string;
  /** Freckles, gems, painted flowers, in the head's frame. */
  extra?: () => string;
}

export function makeup(options: MakeupOptions): Layers {
  const { lip = LOOK.lip, blush = LOOK.blush, glow = 0.32, shadow, accent, iris, lash, extra } = options;
  const layers: Layers = {
    'makeup-skin': () =>
      cheeks(blush, glow) +
      (shadow ? atEyes(soft(lidArea(15), shadow, 0.55, 2.6)) : '') +
      (accent ? atEyes(soft('M12 -30C28 -34 42 -20 44 -4C36 -14 24 -20 12 -22Z', accent, 0.7, 2.4)) : '') +
      (extra?.() ?? ''),
  };
  const look: Look = { ...LOOK, iris: iris ?? LOOK.iris, lash: lash ?? LOOK.lash };
  for (const mood of MOODS) {
    if (iris || lash) layers[`makeup-eyes-${mood}`] = () => eyes(mood, 'open', look);
    if (lip !== LOOK.lip)
      for (const talking of [false, true])
        layers[`makeup-lips-${mood}${talking ? '_say' : ''}` as Slot] = () => mouth(mood, talking, lip);
  }
  return layers;
}

/** Colours of the iris, from the pupil to its lower rim. */
export const IRIS = {
  hazel: LOOK.iris,
  sky: ['#2c3f5c', '#47709f', '#7fb3d6', '#d4eefa'],
  leaf: ['#2f4a44', '#4f8474', '#8fc0a4', '#e6f6d4'],
  violet: ['#3b2c58', '#6a529c', '#a58fd0', '#ecdcfa'],
  amber: ['#4f2f1e', '#9a5f2c', '#dba24c', '#ffe9a8'],
  rose: ['#52243a', '#9c4a66', '#d98aa0', '#fbdbe0'],
  ice: ['#34506b', '#6f9fc0', '#b4dcec', '#f4fdff'],
} as const satisfies Record<string, Look['iris']>;

export const freckles = () =>
  [-92, -80, -68, 68, 80, 92]
    .map((x, i) => `M${x - 2} ${i % 3 === 1 ? 69 : 62}a2 1.8 0 1 0 4 0a2 1.8 0 1 0 -4 0`)
    .map(path => fill(path, '#dd9a80', 'opacity=".8"'))
    .join('');
