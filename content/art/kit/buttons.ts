/*
 * Draws buttons as SVG strings; `pill` leaves the writing to its caller, while `roundButton` can
 * set a glyph. Kind or tone picks the colours and state the depth: 'up' has a shadow, 'down' has
 * none, and 'off' is a flat plum whatever the kind.
 */
import { type Glyph, glyph } from './glyphs.ts';
import { C, circle, lin, mix, rect, ring, shadow } from './svg.ts';

export type ButtonKind = 'primary' | 'go' | 'reward' | 'plain';
export type ButtonState = 'up' | 'down' | 'off';

const KINDS: Record<
  ButtonKind,
  { face: [string, string, string]; rim: string; line: string; rimAlpha: number; lineAlpha: number }
> = {
  primary: {
    face: [C.blush[500], mix(C.blush[500], C.blush[600], 0.55), C.blush[600]],
    rim: C.blush[700],
    line: C.white,
    rimAlpha: 0.55,
    lineAlpha: 0.45,
  },
  go: {
    face: [C.mint[200], C.mint[300], mix(C.mint[300], C.mint[400], 0.6)],
    rim: C.mint[500],
    line: C.white,
    rimAlpha: 0.55,
    lineAlpha: 0.7,
  },
  reward: {
    face: [C.gold[200], C.gold[300], C.gold[400]],
    rim: C.gold[500],
    line: C.white,
    rimAlpha: 0.55,
    lineAlpha: 0.7,
  },
  plain: {
    face: [C.white, C.cream[50], C.cream[200]],
    rim: C.gold[400],
    line: C.gold[300],
    rimAlpha: 0.35,
    lineAlpha: 1,
  },
};

/** A pill to write on. */
export function pill(x: number, y: number, w: number, h: number, kind: ButtonKind, state: ButtonState = 'up'): string {
  // Makes half circles of the ends. The inner line lies 4.5 further in, with its radius less by as
  // much: h = 40 gives 20 outside and 15.5 inside.
  const r = h / 2;
  if (state === 'off') return rect(x, y, w, h, r, C.plum[200]);
  const { face, rim, line, rimAlpha, lineAlpha } = KINDS[kind];
  // A pressed face stays where it is; it loses shadow and rim, and runs from its third tone to its
  // second.
  const raised = state === 'up' ? shadow(x, y, w, h, r) + rect(x, y + 3, w, h, r, rim, { opacity: rimAlpha }) : '';
  return (
    raised +
    rect(x, y, w, h, r, lin(state === 'down' ? [face[2], face[1]] : face)) +
    ring(x + 4.5, y + 4.5, w - 9, h - 9, r - 4.5, line, 1.5, { opacity: lineAlpha })
  );
}

export type Tone = 'light' | 'plum' | 'rose' | 'go';

/** Round button with a sign, or empty; centre (x, y). */
export function roundButton(
  x: number,
  y: number,
  sign: Glyph | undefined,
  { d = 64, tone = 'light' as Tone, state = 'up' as ButtonState } = {},
): string {
  // Just 'light' has other colours for 'down'; the rest show it by the lost shadow alone.
  const faces = {
    light: [lin(state === 'down' ? [C.blush[200], C.blush[100]] : [C.white, C.cream[100]]), C.plum[700]],
    plum: [C.plum[700], C.white],
    rose: [lin([C.blush[400], C.blush[600]]), C.white],
    go: [lin([C.mint[400], C.mint[500]]), C.white],
  };
  // 'off' takes the place of the tone's colours, yet a plum button stays at 0.6 opacity.
  const [face, ink] = state === 'off' ? [C.plum[200], C.plum[400]] : faces[tone];
  return (
    (state === 'up' ? shadow(x - d / 2, y - d / 2, d, d, d / 2) : '') +
    circle(x, y, d / 2, face!, tone === 'plum' ? { opacity: 0.6 } : {}) +
    (tone === 'light' && state !== 'off' ? ring(x - d / 2 + 1, y - d / 2 + 1, d - 2, d - 2, d / 2, C.gold[300]) : '') +
    (sign ? glyph(x, y, sign, d * 0.52, ink, 2.2) : '')
  );
}
