/*
 * Draws a backdrop as strings of SVG markup that are joined with `+`, so whatever comes first lies
 * behind. The light `L` steers it: `L.lit` chooses moon and stars instead of the sun, thins the
 * clouds and lights windows and lamps, while `L.t` adapts the fixed tones of towers and airship.
 * Stars and towers take their irregularity from a seeded generator, so the order in which numbers
 * are drawn is part of the picture.
 */
import {
  at,
  C,
  circle,
  clip,
  glow,
  lin,
  line,
  mix,
  oval,
  type Point,
  path,
  random,
  range,
  rect,
  text,
} from '../kit/svg.ts';
import type { Light } from './light.ts';

/** Above the roofs: sky, clouds, far towers, the airship. */

const white = C.white;

/** With the sun or the moon at a place of it. */
export const sky = (w: number, h: number, L: Light, [x, y]: Point = [w * 0.8, 150]) =>
  rect(0, 0, w, h, 0, lin([L.sky[0], [L.sky[1], 0.4], [L.sky[2], 0.74], L.sky[3]])) +
  (L.lit
    ? stars(random(7), 90, [w, h * 0.5], { alpha: [0.35, 0.6] }) + glow(x, y, 190, '#FFE9C9', 0.5) + crescent(x, y)
    : glow(x, y, 340, '#FFF6DE', 0.95) + circle(x, y, 46, '#FFF8E6', { opacity: 0.9 }));

/** Dots of light from the upper edge down, each of a size and an opacity from the first number to as much more as the second. */
export const stars = (
  next: () => number,
  count: number,
  [w, h]: Point,
  { top = 0, tone = white as string, size = [0.8, 1.6], alpha = [0.3, 0.6] }: Stars = {},
) =>
  range(count, () =>
    circle(next() * w, top + next() * h, size[0] + next() * size[1], tone, { opacity: alpha[0] + next() * alpha[1] }),
  );
/**
 * `size` and `alpha` hold a least value and a spread, not a least and a greatest: an `alpha` of
 * [0.35, 0.6] gives opacities from 0.35 up to 0.95.
 */
interface Stars {
  top?: number;
  tone?: string;
  size?: Point;
  alpha?: Point;
}

/** The moon, 88 high. */
export const crescent = (x: number, y: number, scale = 1) =>
  at(x, y, path('M10-43A44 44 0 1 0 43 12A36 36 0 0 1 10-43Z', '#FFF3DC'), scale);

export const cloud = (x: number, y: number, s: number, L: Light, alpha = 0.9) => {
  // With `L.lit` a cloud keeps about a third of its opacity, 0.9 becoming 0.315. The gradient then
  // fades it to nothing at the flat underside.
  const k = L.lit ? alpha * 0.35 : alpha;
  return at(
    x,
    y,
    path(
      'M-110 0Q-128-34-92-42Q-84-82-44-74Q-20-112 24-92Q60-96 68-62Q112-66 116-30Q130 0 104 0Z',
      lin([
        [L.cloud, 0, k],
        [L.cloud, 0.45, k * 0.85],
        [L.cloud, 1, 0],
      ]),
    ),
    s,
  );
};
/** Rows of towers, paler with distance. */
export const skyline = (
  w: number,
  y: number,
  L: Light,
  { seed = 3, tall = 260, tone = '#E9CFDC', depth = 0.5 } = {},
) => {
  // Each tower draws width, height and kind, then one number per window cell, then the gap behind
  // it. Another draw in between would reshape all later towers of the same seed.
  const r = random(seed);
  let x = -20;
  let out = '';
  const c = mix(L.t(tone), L.haze, depth);
  while (x < w) {
    const bw = 46 + r() * 64;
    // Between 42 and 100 percent of `tall`: with 260 that is about 109 to 260.
    const bh = tall * (0.42 + r() * 0.58);
    // Kinds 0 to 3 get a roof of their own below; 4 matches none of the tests and stays flat.
    const kind = Math.floor(r() * 5);
    const top = y - bh;
    const f = lin([c, mix(c, L.haze, 0.75)]);
    out += rect(x, top, bw, bh + 10, 3, f);
    if (kind === 0)
      out +=
        path(`M${x + 4} ${top + 2}Q${x + bw / 2} ${top - bw * 0.9} ${x + bw - 4} ${top + 2}Z`, c) +
        line(`M${x + bw / 2} ${top - bw * 0.4}V${top - bw * 0.4 - 26}`, c, 3);
    if (kind === 1) out += path(`M${x} ${top + 2}L${x + bw / 2} ${top - bw * 0.55}L${x + bw} ${top + 2}Z`, c);
    if (kind === 2)
      out += rect(x + bw * 0.2, top - 18, bw * 0.6, 22, 3, c) + line(`M${x + bw / 2} ${top - 18}V${top - 46}`, c, 2.5);
    if (kind === 3) out += path(`M${x} ${top + 2}Q${x} ${top - 22} ${x + 24} ${top - 22}H${x + bw}V${top + 2}Z`, c);
    const cols = Math.max(2, Math.floor(bw / 17));
    const gap = bw / cols;
    // One row fewer than would fit keeps the wall above the ground blank: a height of 200 gives 7
    // rows, the last one ending 169 below the top.
    for (let k = 0; k < Math.floor(bh / 24) - 1; k++)
      for (let j = 0; j < cols; j++) {
        // Drawn even where no window follows. The one number decides twice: up to 0.42 the cell
        // stays empty, and with `L.lit` only those above 0.68 shine, about a third of all cells.
        const on = r();
        if (on > 0.42)
          out += rect(
            x + j * gap + gap / 2 - 3,
            top + 14 + k * 24,
            6,
            11,
            2,
            L.lit ? (on > 0.68 ? '#FFDFA0' : mix(c, white, 0.12)) : white,
            {
              opacity: L.lit ? 0.8 : 0.42,
            },
          );
      }
    // Moves on by at least 46, the least width, so the loop ends.
    x += bw + r() * 12;
  }
  return out;
};
/** Airship; its middle is at (x, y), about 360 long. */
export const airship = (x: number, y: number, L: Light, { scale = 1, banner = '春日时装周' } = {}) => {
  const t = L.t;
  // Used twice, as the filled shape and as the clip for the stripes, so that they follow the
  // outline when it changes.
  const hull = 'M-176 0C-150-60-70-78 10-76C92-74 160-46 178 0C160 46 92 74 10 76C-70 78-150 60-176 0Z';
  const body =
    path('M-140-18L-206-62Q-216-40-198-8L-198 8Q-216 40-206 62L-140 18Z', lin([t(C.blush[400]), t(C.blush[600])])) +
    path(hull, lin([t('#FFFDF8'), [t('#FBE6E2'), 0.5], t('#E9B9C2')])) +
    clip(
      `<path d="${hull}"/>`,
      path('M-176 0C-120-34 90-34 178 0C90 22-120 22-176 0Z', t(C.blush[300]), { opacity: 0.75 }) +
        path('M-176 0C-120-70 90-74 178 0C90-52-120-48-176 0Z', t(C.gold[300]), { opacity: 0.75 }) +
        path('M-176 0C-120 64 90 68 178 0C90 48-120 46-176 0Z', t(C.blush[300]), { opacity: 0.5 }) +
        oval(20, -60, 120, 16, white, { opacity: L.lit ? 0.12 : 0.55 }),
    ) +
    path('M-34 74L-28 96M54 73L48 96', 'none', { stroke: t(C.gold[500]), 'stroke-width': 3 }) +
    path('M-52 94H74Q72 124 46 126H-24Q-48 124-52 94Z', lin([t(C.plum[400]), t(C.plum[700])])) +
    range(5, i => rect(-36 + i * 20, 100, 13, 11, 4, L.lit ? '#FFE0A0' : '#E8F5FA')) +
    oval(-62, 108, 4, 18, t(C.gold[400])) +
    (L.lit
      ? range(8, i => circle(-130 + i * 38, [27, 44, 54, 58, 58, 54, 44, 27][i]!, 3.4, '#FFE7B0')) +
        glow(10, 110, 90, '#FFD48A', 0.5)
      : '');
  // Thirty for each character and thirty to spare: five characters make a pennant 180 long, from
  // -244 to -424 before scaling.
  const w = banner.length * 30 + 30;
  const tail = banner
    ? line(`M-206 50L-244 66`, t(C.gold[500]), 2) +
      path(
        `M-244 42Q${-244 - w / 4} 30 ${-244 - w / 2} 42T${-244 - w} 42L${-232 - w} 66L${-244 - w} 90Q${-244 - w * 0.75} 102 ${-244 - w / 2} 90T-244 90Z`,
        lin([t(C.blush[500]), t(C.blush[400])], 'h'),
      ) +
      text(-244 - w / 2, 66, banner, 'strong', L.lit ? '#FFE9C9' : white, { anchor: 'middle', family: 'display' })
    : '';
  return at(x, y, tail + body, scale);
};
