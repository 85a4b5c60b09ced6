/*
 * Draws the pieces of a night scene seen from a deck: a sky over clouds, a dress made of stars, a
 * telescope and the ship's side. Each is a separate string of SVG, painted from back to front, and
 * none of them calls another. The sky scatters its stars from seeded sequences, while the dress is
 * fixed by a list of points and a list of index pairs joining them. The exported palette also
 * supplies the sky's deepest tone.
 */
import { sparkle } from '../../kit/marks.ts';
import {
  blurBox,
  C,
  circle,
  each,
  glow,
  group,
  lin,
  line,
  oval,
  type Point,
  path,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { stars } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';

/** The airship by night: from its deck one sees what has been achieved, as stars. */

export const MIDNIGHT = { deep: '#121740', ground: '#1D2560', mid: '#2F3A86', light: '#5B67B8', ink: '#C9CFF6' };

/** The sky over a sea of clouds, which begins 450 below the top. */
export function midnight(w: number, h: number): string {
  // The band of stars below draws from this sequence first and the loose stars take what follows,
  // so a different count in the band rearranges the loose ones too.
  const next = random(21);
  const way = range(150, () => {
    // The place along the band, from the lower left at 0 to the upper right at 1.
    const u = next();
    // Three draws added up gather around 1.5, so most stars lie close to the band's middle and few
    // near its limits of 165 either way. Three draws of 0.9 give 132.
    const off = (next() + next() + next() - 1.5) * 110;
    return circle(
      -20 + u * (w + 40) + off * 0.5,
      470 - u * 470 + off,
      0.7 + next() * 1.7,
      next() > 0.8 ? '#FFE9B8' : C.white,
      {
        opacity: 0.25 + next() * 0.7,
      },
    );
  });
  // Fourteen puffs at a fixed spacing of 58, with centres from -10 to 744 whatever the width of
  // the sky. The rows further down are painted later, larger and darker, and so seem nearer.
  const billow = (y: number, tone: string, seed: number, size: number) => {
    const r = random(seed);
    return range(14, i => oval(i * 58 - 10, y + r() * 16, 52 * size + r() * 26, 30 * size + r() * 18, tone));
  };
  return (
    rect(0, 0, w, h, 0, MIDNIGHT.deep) +
    rect(0, 0, w, 560, 0, lin([MIDNIGHT.deep, ['#222C70', 0.36], ['#4350A6', 0.7], '#A795D6'])) +
    group(path(`M-60 520L${w * 0.5} 60L${w + 60} -120V60L${w * 0.56} 250L-60 640Z`, '#8E8FE0', { opacity: 0.24 }), {
      filter: blurBox(34, -60, -120, w + 120, 780),
    }) +
    way +
    stars(next, 70, [w, 520], { size: [0.7, 1.3] }) +
    glow(w * 0.62, 520, 360, '#E6CBFF', 0.6) +
    billow(478, '#7D80CC', 2, 1) +
    billow(512, '#6067B4', 5, 1.15) +
    billow(552, '#4A529C', 9, 1.3)
  );
}

/** Seams of the dress in the sky: its stars by name and what is sewn from one to the next. 360 x 370. */
const STARS: readonly Point[] = [
  [142, 22], [222, 22], [182, 66], [124, 92], [240, 92], [146, 158], [218, 158],
  [44, 306], [98, 336], [152, 326], [206, 344], [262, 328], [320, 302],
]; // biome-ignore format: points of the sky
const SEAMS: readonly Point[] = [
  [0, 2], [2, 1], [0, 3], [1, 4], [3, 5], [4, 6], [5, 6], [5, 7], [6, 12], [7, 8], [8, 9], [9, 10], [10, 11], [11, 12], [5, 9], [6, 11],
]; // biome-ignore format: from star to star

export function starDress(): string {
  // The outline passes through all thirteen points of the star list, so a star that is moved there
  // has to be moved here as well.
  const cloth =
    'M142 22Q160 60 182 66Q204 60 222 22L240 92Q226 126 218 158Q262 214 320 302Q292 330 262 328Q236 346 206 344Q180 326 152 326Q126 342 98 336Q70 326 44 306Q104 214 146 158Q138 126 124 92Z';
  // Seams are pairs of indices: 0 and 2 become a line from 142 22 to 182 66. An index past the end
  // of the star list would throw when the point is joined. The stars come last and cover the ends
  // of the seams.
  return (
    glow(182, 200, 200, '#A9B2FF', 0.5) +
    path(
      cloth,
      lin([
        ['#E6DCFF', 0, 0.42],
        ['#B9C4FF', 0.6, 0.26],
        ['#B9C4FF', 1, 0.06],
      ]),
    ) +
    path('M146 158Q110 230 98 336M164 160Q156 240 152 326M200 160Q208 250 206 344M218 158Q250 230 262 328', 'none', {
      stroke: '#E9E2FF',
      'stroke-width': 2,
      opacity: 0.22,
    }) +
    path('M182 158C166 140 146 146 150 160Q160 172 182 158C198 140 218 146 214 160Q204 172 182 158Z', '#F4E9FF', {
      opacity: 0.5,
    }) +
    line(SEAMS.map(([a, b]) => `M${STARS[a]!.join(' ')}L${STARS[b]!.join(' ')}`).join(''), '#FFE39A', 2.4, {
      'stroke-dasharray': '10 5',
      opacity: 0.95,
    }) +
    each(STARS, ([x, y], i) => {
      // Sizes in the order of the star list, one for each; a further star without a size would
      // give NaN. The two outer corners of the hem are the largest, 15, with a glow of 48.
      const r = [9, 9, 13, 8, 8, 10, 10, 15, 9, 12, 10, 12, 15][i]!;
      return (
        glow(x, y, r * 3.2, '#FFEFB4', 0.95) + sparkle(x, y, r * 1.35, '#FFF7D8') + circle(x, y, r * 0.34, C.white)
      );
    })
  );
}

/** Brass, on three legs; its eyepiece is low at the left, it looks up to the right. 260 x 330. */
export function telescope(): string {
  const brass = lin(['#FFF1C4', ['#E9BE6C', 0.34], ['#B98034', 0.74], '#7E5426']);
  // A section lying along y = 0, starting at x, with r as half its height. The sections overlap by
  // 4 to 6, so no gap shows where the tube widens.
  const tube = (x: number, r: number, w: number, fill = brass) => rect(x, -r, w, r * 2, 5, fill);
  // The tube is built level and then turned by -47 degrees about its own origin before it is moved
  // to 112, 160, which lifts the right end. The legs and the joint come first and stay behind it.
  return (
    line('M112 176L52 326M112 176L116 330M112 176L182 326', '#5A3626', 11) +
    line('M110 176L50 326M114 176L114 330M110 176L180 326', '#B4794C', 5) +
    circle(112, 178, 17, brass) +
    group(
      tube(-104, 11, 26, lin(['#6A4A78', '#2E1B42'])) +
        tube(-82, 16, 62) +
        tube(-26, 21, 82, lin(['#7F8AD8', ['#3D4796', 0.5], '#232A66'])) +
        tube(50, 28, 78) +
        tube(122, 33, 20) +
        range(3, i =>
          rect([-26, 48, 118][i]!, [-23, -30, -35][i]!, 8, [46, 60, 70][i]!, 3, lin(['#FFF6D6', '#C98F3E'])),
        ) +
        rect(-74, -12, 190, 5, 2.5, C.white, { opacity: 0.55 }) +
        oval(143, 0, 7, 31, '#BFE0FF', { opacity: 0.9 }),
      { transform: 'translate(112 160) rotate(-47)' },
    )
  );
}

/** The deck's parapet with its lights, 90 high, and the ship's side below it. */
export function shipSide(w: number, h: number): string {
  const wood = lin(['#E8A97C', ['#B06C50', 0.4], '#6E3B3A']);
  // The hull starts at 34, beneath the rail that is painted later, so its upper edge is hidden; it
  // ends at 34 + h. Each dark plank seam has a faint light line just under it.
  return (
    rect(0, 34, w, h, 0, lin(['#2B3274', ['#1E2559', 0.3], '#161B46'])) +
    range(
      Math.ceil(h / 62),
      i =>
        rect(0, 92 + i * 62, w, 2, 0, '#0D1130', { opacity: 0.5 }) +
        rect(0, 94 + i * 62, w, 1.5, 0, C.white, { opacity: 0.07 }),
    ) +
    fade(0, 62, w, 46, '#0D1130', [0.55, 0]) +
    rect(0, 18, w, 28, 6, wood) +
    rect(0, 20, w, 4, 2, C.white, { opacity: 0.45 }) +
    rect(0, 46, w, 8, 0, lin(['#F6D998', '#B98034'])) +
    range(7, i => {
      // Seven cables of 120 side by side, hung at 54. The control point is 30 lower, so the middle
      // sags by 15.
      const [x, y] = [i * 120, 58];
      return line(`M${x} ${y - 4}q60 30 120 0`, '#0D1130', 2.4, { opacity: 0.7 });
    }) +
    range(25, i => {
      // Four lamps to a span, at 0.125, 0.375, 0.625 and 0.875, so none hangs where two cables
      // meet.
      const u = ((i % 4) + 0.5) / 4;
      // The cable's own curve, 2 lower, so the lamps follow the sag. Lamp 5 is the second in its
      // span: u is 0.375, x is 165 and y about 70, and the bulb is drawn 6 below that. If the
      // cable's depth changes, the 60 must change with it.
      const [x, y] = [Math.floor(i / 4) * 120 + u * 120, 56 + 60 * u * (1 - u)];
      return glow(x, y + 6, 24, '#FFD98A', 0.85) + circle(x, y + 6, 4.6, '#FFF6D2');
    })
  );
}
