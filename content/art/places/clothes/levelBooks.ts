/*
 * Draws a bound volume and the round gold sign that says what it is about. Both take their three
 * cloth tones from the same table, looked up by binding, so a volume and its sign match when they
 * are given the same kind.
 */
import { type Attribute, attribute } from '../../kit/attributes.ts';
import { star } from '../../kit/marks.ts';
import { at, BRASS, blurBox, C, circle, clip, group, lin, line, mix, path, range, rect, ring } from '../../kit/svg.ts';

/** The issues of one kind are bound into a volume: cloth, gold corners, a ribbon that marks the page. */
const BINDINGS = {
  stars: [C.lilac[200], '#B79BDD', C.lilac[700]],
  charm: ['#FBD3D9', '#E78DA0', C.blush[700]],
  grace: ['#D9E4FA', '#8FA9DE', '#4A5FA8'],
  lively: ['#FFEBB8', '#EDB65A', '#9A6A1E'],
} as const;
export type Binding = keyof typeof BINDINGS;

/** Lying on its shelf: 672 x 176, with its shadow 12 higher. */
export function volume(kind: Binding): string {
  const [light, cloth, deep] = BINDINGS[kind];
  // The cover is only h - 12 = 152 high. The pages reach from 142 to 168 and are painted first, so
  // the cover hides their top 10; the ribbon hangs on down to 186.
  const [w, h] = [672, 164];
  // Drawn for a top left corner and mirrored by a factor of -1. Only the two right corners are
  // used, as the spine runs down the left.
  const corner = (x: number, y: number, sx: number, sy: number) =>
    at(
      x,
      y,
      path('M0 10Q0 0 10 0H54Q40 12 34 24Q26 38 12 44L0 54Z', lin([C.gold[200], C.gold[500]], 'd')) +
        line('M6 40Q22 34 28 22Q32 10 44 6', C.white, 1.6, { opacity: 0.8 }),
      [sx, sy],
    );
  return (
    rect(4, 16, w - 8, h - 4, 14, deep, { opacity: 0.34, filter: blurBox(6, 0, 10, w, h + 10) }) +
    // pages below the cover
    rect(6, h - 22, w - 14, 26, 6, lin(['#FFFDF8', '#EFE2D3'])) +
    range(4, i => line(`M16 ${h - 9 + i * 3.4}H${w - 18}`, '#D9C6B3', 0.9)) +
    rect(0, 0, w, h - 12, 14, lin([light, cloth])) +
    clip(
      rect(0, 0, w, h - 12, 14, '#000'),
      range(9, r =>
        range(24, i =>
          group(path('M0-7Q5 0 0 7Q-5 0 0-7Z', C.white, { opacity: 0.16 }), {
            transform: `translate(${i * 30 + (r % 2) * 15} ${r * 20}) rotate(${(i + r) % 2 ? 45 : -45})`,
          }),
        ),
      ) +
        rect(0, 0, 26, h, 0, deep, { opacity: 0.2 }) +
        rect(26, 0, 2, h, 0, C.white, { opacity: 0.5 }),
    ) +
    ring(10, 10, w - 20, h - 32, 9, C.gold[300], 1.8, { opacity: 0.9 }) +
    corner(w, 0, -1, 1) +
    corner(w, h - 12, -1, -1) +
    path(`M560 ${h - 14}H582V${h + 22}L571 ${h + 12}L560 ${h + 22}Z`, deep)
  );
}

/** What it is about, stamped in gold: 128 x 128. */
export function volumeSign(about: Attribute | number): string {
  // An attribute serves directly as the binding's key, so each one needs a row in BINDINGS.
  const kind: Binding = typeof about === 'number' ? 'stars' : about;
  const [, cloth, deep] = BINDINGS[kind];
  const marks =
    typeof about === 'number'
      ? range(about, i => {
          // The stars fan out evenly round the upright. Three of them turn by -0.62, 0 and 0.62,
          // which puts them near 46, 54, then 64, 49, then 82, 54.
          const turn = (i - (about - 1) / 2) * 0.62;
          return star(64 + Math.sin(turn) * 31, 74 - Math.cos(turn) * 25, about > 4 ? 10 : 12, C.gold[300], '#FFF6DC');
        })
      : attribute(64, 64, about, 68);
  return (
    circle(64, 68, 56, deep, { opacity: 0.3 }) +
    circle(64, 64, 56, BRASS) +
    circle(64, 64, 49, lin(typeof about === 'number' ? [mix(cloth, C.white, 0.1), deep] : ['#FFFFFF', '#FFF4E8'])) +
    ring(19, 19, 90, 90, 45, C.gold[200], 1.6, { 'stroke-dasharray': '3 4' }) +
    marks
  );
}
