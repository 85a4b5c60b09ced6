/** Belts and brooches, gloves, glasses, and what goes round her legs. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { chestShade } from '../cut/bodice.ts';
import { bow, frill, stitch } from '../cut/trim.ts';
import {
  arm,
  edge,
  edgeLine,
  FORE_WIDTH,
  innerEdge,
  isLaidOut,
  SIDES,
  type Side,
  UPPER_WIDTH,
  wider,
} from '../form.ts';
import { hand, handMarks } from '../limbs.ts';
import { band, type Line, lock, mix, points, smooth, stretch } from '../line.ts';
import { cloth, dot, fill, group, type Paint, ramp, soft, stroke } from '../paint.ts';
import { flower, heart, PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import type { Look } from '../wearing.ts';

// ---- chest, waist ----

const brooch = (draw: () => string): Layers => ({ 'chest-pin': draw });
/**
 * Painted from back to front: ribbon tails, leaf, large flower, then the small one overlapping it.
 */
export const corsage = (c: string, ribbon: Colour = CLOTH.white) =>
  brooch(
    () =>
      cloth([band('402,404 396,430 400,452', [6, 9, 10]), band('406,404 414,426 412,446', [6, 9, 10])], ribbon) +
      fill(lock('388,400 404,388 424,396', 10), '#8fc09a') +
      flower(404, 398, 8.5, c, '#ffe9a8') +
      flower(394, 408, 5.4, '#fff6ef', '#ffe9a8'),
  );
/**
 * The caller draws round the origin, and the group carries the result to its place on the chest at
 * 402,396.
 */
export const badge = (draw: () => string) => brooch(() => group('translate(402 396)', draw()));

/**
 * Pairs the worn drawing with an optional separate icon. Without one, `icon` is left undefined.
 */
const onWaist = (draw: () => string, icon?: () => string): Look => ({ layers: { waist: draw }, icon });
/**
 * Draws the belt coiled up for its icon, in small coordinates unrelated to those of the body. The
 * dark ellipse, 19 wide, lies on one 21 wide, which leaves a one-unit outline on both edges. The
 * strap, buckle and holes then go over the coil.
 */
const rolledBelt = (c: Colour, buckle: string): string => {
  const { line, dark } = shades(c);
  return (
    `<ellipse cx="56" cy="40" rx="44" ry="27" fill="none" stroke="${line}" stroke-width="21"/><ellipse cx="56" cy="40" rx="44" ry="27" fill="none" stroke="${dark}" stroke-width="19"/>` +
    cloth(band('12,40 22,62 56,70 90,62 112,50 122,30', 21, { n: 20 }), c) +
    buckle +
    [88, 98].map((x, i) => dot(x, 63 - i * 5, 2, dark)).join('')
  );
};
/**
 * Strokes the same rectangle twice, the darker one 1.4 wider, so the gold gets a 0.7 outline
 * inside and out.
 */
const frame = (x: number, y: number, w: number, h: number, r: number, width: number) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="none" stroke="${GOLD.dark}" stroke-width="${width + 1.4}"/><rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="none" stroke="${GOLD.base}" stroke-width="${width}"/>`;
/**
 * The ends come from the body's edge at y 512 with an allowance of 4, so the belt follows the
 * figure. The buckle's centre, 361,519.5, sits on the dip in the middle.
 */
export const belt = (c: Colour) =>
  onWaist(
    () =>
      cloth(band(`${edge('R', 512, 4)},512 361,520 ${edge('L', 512, 4)},512`, 13), c) + frame(351, 511, 20, 17, 4, 3),
    () => rolledBelt(c, frame(40, 55, 32, 30, 7, 6) + stroke('M56 60V78', GOLD.base, 4)),
  );
/**
 * Worn, the bow sits to one side at x 392; in the icon it takes the place of the buckle.
 */
export const bowBelt = (c: Colour) =>
  onWaist(
    () => cloth(band(`${edge('R', 510, 4)},510 361,518 ${edge('L', 510, 4)},510`, 17), c) + bow(392, 520, 1.3, c),
    () => rolledBelt(c, bow(56, 70, 1.3, c, false)),
  );
/**
 * Turns a sagging line into points and puts a ring on each. A short link runs from y 526 to 546
 * for the charm to hang from. The charm isn't moved by a group, so a custom one must draw itself
 * near 336,552 as the default heart does.
 */
export const chainBelt = (
  charm: () => string = () => heart(336, 552, 6, '#ff9dbb', `stroke="${GOLD.base}" stroke-width="1.4"`),
) =>
  onWaist(
    () =>
      stretch(`${edge('R', 514, 4)},514 340,524 380,526 ${edge('L', 514, 4)},514`, 0, 1, 22)
        .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3" fill="none" stroke="${GOLD.base}" stroke-width="1.8"/>`)
        .join('') +
      stroke('M336 526V546', GOLD.base, 1.8) +
      charm(),
  );
/**
 * Uses `waist-over`, not the `waist` slot of the belts. Straps are painted before the cloth, so
 * the bib covers their lower ends. With `label` false, a line of stitching replaces the name tag.
 */
export const apron = (c: Colour, print?: Paint, label = true): Look => ({
  layers: {
    'waist-over': () =>
      stroke('M330 352C332 330 334 312 338 296M392 352C390 330 388 312 384 296', shades(c).shade, 7) +
      cloth(
        smooth('328,350! 361,356 394,350! 402,430 412,500! 440,620 434,800! 362,812 292,800! 284,620 312,500! 320,430'),
        c,
        {
          pattern: print,
          inside:
            chestShade(c, 0.6) +
            stroke('M336 580H388V640Q362 654 336 640Z', shades(c).line, 1.6, 0.8) +
            stroke('M300 506Q361 516 424 506', shades(c).line, 1.6, 0.7),
        },
      ) +
      (label
        ? `<rect x="368" y="384" width="30" height="15" rx="4" fill="#fffaf2" stroke="${GOLD.base}" stroke-width="1.4"/>`
        : stitch('M340 590H384', '#fff')),
  },
});
/** A jade ring on a long tassel. */
export const waistJade = (stone = '#a9dcc4', cord = '#e58c9d') =>
  onWaist(
    () =>
      stroke('M318 508C322 530 324 546 324 560', cord, 2.4) +
      `<circle cx="324" cy="572" r="9" fill="none" stroke="${shades(stone).line}" stroke-width="7"/><circle cx="324" cy="572" r="9" fill="none" stroke="${stone}" stroke-width="5.6"/>` +
      bow(324, 588, 0.34, cord, false) +
      [-5, -2.5, 0, 2.5, 5].map(d => stroke(`M${324 + d * 0.5} 592L${324 + d} 642`, cord, 2.3)).join(''),
  );

// ---- gloves ----

export function gloves(
  c: Colour,
  { from = 0.7, print, lace }: { from?: number; print?: Paint; lace?: Colour } = {},
): Look {
  const shade = shades(c);
  // `from` counts down the whole arm: 0 to 1 is the upper arm and 1 to 2 the forearm. So 0.7
  // starts 70% down the upper arm, and 1.4 starts 40% down the forearm.
  const isLong = from < 1;
  // Builds the glove's arm part without the hand, because the gripping layers need the two apart.
  const sleeveOf = (side: Side) => {
    const { upper, fore } = arm(side);
    // A long glove needs two bands, a partial one above the elbow and the whole forearm below. A
    // short one needs a single band, with 1 taken off `from` to measure along the forearm.
    const shapes = isLong
      ? [band(upper, wider(UPPER_WIDTH, 2), { from, round: 'end' }), band(fore, wider(FORE_WIDTH, 2), { round: true })]
      : [band(fore, wider(FORE_WIDTH, 2), { from: from - 1, round: 'end' })];
    // The first point of the visible stretch is the glove's upper edge. It must use the same start
    // as the bands, or the lace would float away from the opening.
    const top = stretch(isLong ? upper : fore, isLong ? from : from - 1, 1, 12)[0]!;
    return (
      cloth(shapes, c, { light: 'body', pattern: print }) +
      (lace ? frill(lace, `${top[0] - 15},${top[1] - 4} ${top[0]},${top[1]} ${top[0] + 15},${top[1] - 4}`, 8, 5) : '')
    );
  };
  // Shared by both sets of layers, since the left hand stays at rest even when the right one
  // grips.
  const left = () => sleeveOf('L') + hand('L', 'rest', shade);
  // When gripping, the right hand is split into palm and fingers on separate layers, so something
  // held can be painted between them.
  return {
    layers: { 'glove-R': () => sleeveOf('R') + hand('R', 'rest', shade), 'glove-L': left },
    gripping: {
      'glove-R': () => sleeveOf('R'),
      'glove-L': left,
      'glove-R-palm': () => hand('R', 'palm', shade),
      'glove-R-fingers': () => hand('R', 'fist', shade),
    },
    // The icon draws a fresh pair near the origin and doesn't depend on the pose of her arms.
    icon: () => {
      // SVG applies the list from right to left: mirror, tilt by 9 degrees, then shift by 22. The
      // cuff frill falls back to a light shade, so an icon has one even without lace.
      const one = (s: 1 | -1) =>
        group(
          `translate(${s * 22} 0) rotate(${s * 9}) scale(${s} 1)`,
          cloth(band('0,-46 0,-20 0,4', [25, 22, 17]), c, { pattern: print }) +
            group('translate(0 2)', handMarks('rest', shade)) +
            frill(lace ?? shade.light, '-13,-48 0,-45 13,-48', 9, 4),
        );
      return one(1) + one(-1);
    },
  };
}

// ---- face, legs ----

export const glasses = (c: string, round = true): Layers => ({
  // The lenses span -108 to -16 and 16 to 108, and the bridge joins their inner edges exactly.
  // Changing the width or the offset of 62 means moving the bridge too.
  face: () =>
    [-1, 1]
      .map(
        s =>
          `<rect x="${s * 62 - 46}" y="-14" width="92" height="${round ? 76 : 62}" rx="${round ? 36 : 20}" fill="#fff" fill-opacity=".16" stroke="${c}" stroke-width="5"/>`,
      )
      .join('') + stroke('M-16 18Q0 8 16 18', c, 5),
});
/** Pushed up into the hair. */
export const sunglasses = (c = '#8a5a7a'): Layers => ({
  'face-up': () =>
    [-1, 1]
      .map(
        s =>
          `<rect x="${s * 58 - 46}" y="-206" width="92" height="62" rx="28" fill="${ramp(`0 ${c}, 1 #ffb8a8`)}" stroke="${GOLD.base}" stroke-width="5"/>`,
      )
      .join('') + stroke('M-14 -184Q0 -192 14 -184', GOLD.base, 5),
});
/** Painted on the forehead between the brows. */
export const browFlower = (c = '#e0526a'): Layers => ({
  // One petal is drawn three times, turned about a point near its base; the upright one goes
  // first, beneath the two at the sides.
  face: () =>
    [0, -34, 34]
      .map(a => group(`translate(-13 -56) rotate(${a})`, fill('M0 8C-7 -2 -5 -14 0 -20C5 -14 7 -2 0 8Z', c)))
      .join(''),
});
export const headset = (c: Colour = '#f6a9bb'): Layers => ({
  // The wire is painted first, so that the mouthpiece and the ear cup cover its two ends.
  face: () =>
    stroke('M120 34C118 84 92 112 44 122', '#6b4a63', 4.4) +
    cloth('M34 115h16v14h-16Z', '#6b4a63', { line: 1 }) +
    cloth('M110 4h24v40h-24Z', c, { line: 2 }),
});

/**
 * Gives three points across a leg: outer edge, middle, inner edge. The middle is 6 lower, so bands
 * look wrapped round it: edges at x 300 and 350 put it at 325. `vines` relies on the outer point
 * coming first.
 */
const legPoint = (side: Side, y: number): Line => {
  const [o, i] = [edgeLine(side, y, y + 1, 2)[0]!, edgeLine(innerEdge(side), y, y + 1, 2)[0]!];
  return [o, [mix(o[0], i[0], 0.5), y + 6], i];
};
/** A band round her right thigh or both calves. */
export const garter = (c: Colour, tie: Colour): Layers => ({
  // Takes x for the bow from the middle point, so it stays centred on the thigh.
  leg: () => frill(c, points(legPoint('R', 770)), 12, 8) + bow(points(legPoint('R', 770))[1]![0], 780, 0.62, tie),
});
export const anklets = (c: string = GOLD.base, charm = '#ff9dbb'): Layers => ({
  // Laid out as an icon, it drops the first side and shows one anklet. Beads 0, 3 and 6 are the
  // larger ones in the charm colour.
  leg: () =>
    (isLaidOut() ? SIDES.slice(1) : SIDES)
      .map(s =>
        stretch(legPoint(s, 1104), 0, 1, 7)
          .map(([x, y], i) => dot(x, y, i % 3 ? 2 : 3.2, i % 3 ? c : charm))
          .join(''),
      )
      .join(''),
});
export const legWarmers = (c: Colour): Layers => ({
  leg: () =>
    SIDES.map(side => {
      // The uneven list of allowances makes the edge bulge like gathered knitting.
      const outer = edgeLine(side, 958, 1112, [4, 8, 6, 9, 5, 8, 3], 22);
      // Must use the same heights and the same count of 22 as the outer edge, because the folds
      // pair the two by index.
      const inner = edgeLine(innerEdge(side), 958, 1112, [3, 5, 4, 6, 4, 6, 2], 22);
      // Skips the first and last points, leaving no fold on the rims. Slicing shifts the index by
      // one, hence `i + 1` on the inner edge.
      const folds = outer.slice(1, -1).map(([x, y], i): Line => {
        const [to] = inner[i + 1]!;
        return [
          [x, y - 4],
          [mix(x, to, 0.5), y + 7],
          [to, y - 4],
        ];
      });
      // Goes down the outer edge and back up the inner one to close the shape. Without the
      // reversal the outline would cross itself; the copy keeps `reverse` from changing `inner` in
      // place.
      return cloth(smooth([...outer, ...[...inner].reverse()]), c, {
        pattern: PATTERN.rib(shades(c).dark, 1.2),
        inside: folds.map(fold => soft(lock(fold, 8), shades(c).dark, 0.7, 1)).join(''),
      });
    }).join(''),
});
export const vines = (leaf: string, petals: string): Layers => ({
  leg: () =>
    SIDES.map(s =>
      [1100, 1060, 1016, 972]
        .map((y, i) => {
          // Samples the leg at this height so that index 0 is the outer edge and 2 the inner.
          const line = stretch(legPoint(s, y), 0, 1, 3);
          // A stem climbs 42 units to the opposite edge, and odd rows swap sides. The first ends
          // on the inner edge at 1058, and the next begins there at 1060, so the pieces read as
          // one winding vine. Changing the row heights breaks that join.
          const [a, b] = [line[i % 2 ? 2 : 0]!, stretch(legPoint(s, y - 42), 0, 1, 3)[i % 2 ? 0 : 2]!];
          return (
            stroke(smooth([a, [mix(a[0], b[0], 0.5), y - 16], b], false), leaf, 2.6) +
            fill(lock(`${a[0] - 5},${y - 4} ${a[0]},${y - 10} ${a[0] + 8},${y - 8}`, 7), leaf) +
            flower(mix(a[0], b[0], 0.5), y - 17, 4.4, petals, '#ffe9a8')
          );
        })
        .join(''),
    ).join(''),
});
