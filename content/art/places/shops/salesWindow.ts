/*
 * Builds SVG markup as strings for a lit shop window and for the pieces that go with it: a strip
 * of flowers, an easel and chalk ornaments. A later piece of a string covers an earlier one, so
 * the window goes from back to front: shop front, white border, room cut to the opening, gold
 * ring, ledge. The other pieces are drawings of their own, which the caller places.
 */
import { at, C, circle, clip, glow, lin, line, mix, oval, path, range, rect, ring } from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { spot } from './showcase.ts';

/**
 * The show window from near, on a golden evening: its room is lit, the shop's colour frames it, and goes on by `side` at
 * the left and the right.
 */
export function salesWindow(w: number, h: number, frame: string, side: number): string {
  const wide = w + 2 * side;
  // With w 720 and h 600 the opening runs from (26, 40) to (694, 554). The white border reaches 10
  // further, to h - 36, and so ends 2 above the ledge at h - 34; move one and the other has to
  // follow.
  const [x0, y0, x1, y1] = [26, 40, w - 26, h - 46];
  // The room is painted over the full w by h and would hide the border if this shape did not cut
  // it.
  const inner = rect(x0, y0, x1 - x0, y1 - y0, 14, '#000');
  const floor = y1 - 120;
  const deep = mix(frame, C.plum[900], 0.22);
  const fairy = range(4, k => {
    const a = x0 + (k * (x1 - x0)) / 4;
    const b = a + (x1 - x0) / 4;
    return (
      line(`M${a} ${y0 + 16}Q${(a + b) / 2} ${y0 + 62} ${b} ${y0 + 16}`, C.gold[700], 1.6, { opacity: 0.6 }) +
      range(7, i => {
        // Half a step in from both ends, 1/14 to 13/14, so that neighbouring cords do not both
        // hang a bulb on the end they share.
        const u = (i + 0.5) / 7;
        // The cord's own curve: its control point lies 46 below the ends, so it sags by half of
        // that, 23, at u 0.5. Change the 62 above and this 23 has to change too.
        const y = y0 + 16 + 4 * u * (1 - u) * 23;
        return glow(a + u * (b - a), y + 6, 17, '#FFF2B8', 0.95) + circle(a + u * (b - a), y + 5, 4.4, '#FFFBEA');
      })
    );
  });
  // The crown touches `top`, and the white line keeps 8 inside on the same centre. The side arches
  // end at x 192 and the middle one starts at w / 2 - 132, so they overlap when w is below 648.
  const arch = (x: number, r: number, top: number) =>
    path(`M${x - r} ${floor}V${top + r}A${r} ${r} 0 0 1 ${x + r} ${top + r}V${floor}Z`, lin(['#FFF6E4', '#FBDDBB'])) +
    path(`M${x - r + 8} ${floor}V${top + r}A${r - 8} ${r - 8} 0 0 1 ${x + r - 8} ${top + r}V${floor}`, 'none', {
      stroke: C.white,
      'stroke-width': 3,
      opacity: 0.8,
    });
  const room =
    rect(0, 0, w, h, 0, lin(['#FBE0BD', ['#FCEBD3', 0.45], '#F6CDA6'])) +
    range(Math.ceil(w / 36), i => rect(i * 36, 0, 18, floor, 0, C.white, { opacity: 0.18 })) +
    arch(w / 2, 132, y0 + 74) +
    arch(118, 74, y0 + 128) +
    arch(w - 118, 74, y0 + 128) +
    glow(w / 2, floor - 90, 330, '#FFF8E0', 0.9) +
    rect(0, floor, w, h - floor, 0, lin(['#F0C59C', '#FBE4C8'])) +
    range(9, i =>
      path(`M${w / 2 + (i - 4.5) * 62} ${floor}L${w / 2 + (i - 4.5) * 118} ${h}`, 'none', {
        stroke: '#E2B088',
        'stroke-width': 1.6,
        opacity: 0.6,
      }),
    ) +
    fade(0, floor, w, 14, '#B97A55', [0.24, 0]) +
    [150, w / 2, w - 150].map(x => spot(x, y0 + 6, y1 - 30, { spread: 104, tone: '#FFFBE6', alpha: 0.8 })).join('') +
    fairy;
  return (
    rect(-side, 0, wide, h, 0, lin([mix(frame, C.white, 0.1), frame, deep])) +
    rect(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20, 20, C.white) +
    clip(inner, room) +
    ring(x0 - 3, y0 - 3, x1 - x0 + 6, y1 - y0 + 6, 16, C.gold[400], 2) +
    // the ledge, with a hedge of flowers
    rect(-side, h - 34, wide, 12, 4, C.white) +
    rect(-side, h - 22, wide, 22, 0, deep) +
    fade(-side, h - 22, wide, 10, C.plum[900], [0.25, 0])
  );
}
/** Flowers along the lower edge of the window, before the goods. */
export const windowBox = (w: number) =>
  range(Math.ceil(w / 22), i => circle(i * 22 + 6, 26 - (i % 3) * 5, 17, i % 2 ? '#8FCFAF' : '#A6DDBF')) +
  range(Math.ceil(w / 31), i =>
    circle(i * 31 + 12, 14 + (i % 4) * 5, 6.5, ['#F08FA2', '#FFF1EE', '#F6C2C8', '#FFE9BE'][i % 4]!),
  ) +
  rect(0, 30, w, 14, 0, C.white) +
  rect(0, 42, w, 3, 0, C.gold[400]);

/** A slate on its easel: what is in fashion today. Words come from the game. */
export const slate = (w: number, h: number) =>
  line(`M${w * 0.2} ${h - 6}L${w * 0.28} 10M${w * 0.8} ${h - 6}L${w * 0.72} 10`, '#B98570', 9) +
  oval(w / 2, h - 3, w * 0.42, 5, C.plum[700], { opacity: 0.16 }) +
  rect(4, 12, w - 8, h - 40, 16, lin(['#E8C39F', '#C0926E'])) +
  rect(13, 21, w - 26, h - 58, 10, lin(['#3F6F66', '#2F5750'])) +
  path(`M22 ${h - 48}L${w * 0.4} 26H${w * 0.56}L${w * 0.3} ${h - 48}Z`, C.white, { opacity: 0.05 }) +
  rect(w * 0.3, h - 34, w * 0.4, 8, 3, '#E8C39F') +
  rect(w * 0.42, h - 38, 22, 6, 3, C.white) +
  rect(w * 0.53, h - 38, 16, 6, 3, C.blush[300]);
/** Chalk flowers for the corners of the slate. */
export const chalk = (x: number, y: number, s: number, tone: string) =>
  at(
    x,
    y,
    range(
      6,
      i =>
        `<g transform="rotate(${i * 60})">${path('M0-3Q-6-12 0-17Q6-12 0-3Z', 'none', { stroke: tone, 'stroke-width': 2, opacity: 0.85 })}</g>`,
    ) + circle(0, 0, 3, tone, { opacity: 0.85 }),
    s,
  );
