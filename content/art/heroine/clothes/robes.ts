/** Clothes of the old days, and what the new ones have learnt from them. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { chestShade } from '../cut/bodice.ts';
import { frock, sleeves } from '../cut/frock.ts';
import { fade, skirt } from '../cut/skirt.ts';
import { bow, standCollar, trim } from '../cut/trim.ts';
import { arm, type Side } from '../form.ts';
import { outside } from '../limbs.ts';
import { band, type Line, lock, type Point, points, smooth } from '../line.ts';
import { cloth, dot, fill, type Paint, see, stroke, within } from '../paint.ts';
import { flower, PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import { body } from './tops.ts';

/** A straight silk dress with a slanting row of knots, slit at her left side. */
export function qipao(c: Colour, border: string, print?: Paint, hem = 900): Layers {
  // One set of measures goes both to frock and to the slit skirt that replaces its skirt, so
  // waist, hem and print agree. Change them here and not in one of the calls.
  const cut = {
    top: 506,
    hem,
    slim: true,
    ease: 3,
    flare: 4,
    curve: 2,
    folds: 2,
    wave: 0,
    sag: 6,
    depth: 0.3,
    pattern: print,
  };
  // Measured up from the hem, so the slit keeps its length of 190 whatever the dress's: a hem of
  // 900 opens at 710.
  const slit = hem - 190;
  const skirtWithSlit = () => {
    const { front, at } = skirt(c, cut);
    // The edges come as x values, her right side first, which is the smaller number.
    const [right, left] = at(hem);
    // The cut starts 1 outside the skirt's edge, so no sliver of cloth is left there, and slants
    // inwards to 26 inside the edge, 4 below the hem.
    const opening: Point[] = [
      [at(slit)[1] + 1, slit],
      [left - 10, hem - 70],
      [left - 26, hem + 4],
    ];
    // The region to keep: a box from x 200 to 560 whose right side turns inwards along the opening
    // from the slit down. It ends 40 below the hem so that the hem's border fits in. The border of
    // the slit itself is drawn outside this region, or half its width would be cut away.
    const panel = `M200 480H560V${slit}L${opening.map(([x, y]) => `${x} ${y}`).join('L')}V${hem + 40}H200Z`;
    return (
      within(panel, front + trim(`${right},${hem - 4} 361,${hem + 3} ${left},${hem - 4}`, border, 5)) +
      trim(opening, border, 4)
    );
  };
  // The two skirt entries must follow the spread, since later keys replace those from frock. The
  // empty back keeps the dress from drawing anything behind the legs.
  return {
    ...frock(c, {
      bodice: { neck: 'crew', ease: 2, pattern: print },
      skirt: cut,
      // Three knots step down beside the slanting border, each a dot with a curved loop reaching 9
      // to either side.
      onBodice: () =>
        trim('361,322 384,340 408,372 419,392', border, 4.5) +
        points('372,330 396,354 416,384')
          .map(([x, y]) => dot(x, y, 4, border) + stroke(`M${x - 9} ${y - 2}q9 -5 18 4`, border, 3))
          .join(''),
      sleeves: sleeves(c, {
        length: 0.34,
        ease: [3, 4, 5],
        pattern: print,
        cuff: { height: 0.06, ease: 1, colour: border },
      }),
      collar: () =>
        standCollar(c, { pattern: print }) + trim('339,271 361,278 382,271', border, 4) + dot(361, 300, 4, border),
    }),
    'dress-skirt': skirtWithSlit,
    'dress-back': () => '',
  };
}

/** Skirts of the old days, worn high under the chest. */
export const highSkirt = (
  c: Colour,
  { tones = ['#f49aa9', '#fbd0cf', '#fff3e6'], border = '#e58c9d', petals = '#f08ba0' } = {},
): Layers => ({
  'skirt-back': () => skirt(c, { top: 436, hem: 1150, flare: 74, curve: 1.1, folds: 11, sag: 14 }).back,
  // The measures shared with skirt-back must stay equal, or front and back would part at the hem,
  // and the fade spans the same 436 to 1150. The sash then covers the skirt's top edge, the
  // ribbons start on the sash at y 458, and the bow at 456 hides where they begin.
  skirt: () =>
    skirt(c, {
      top: 436,
      hem: 1150,
      flare: 74,
      curve: 1.1,
      folds: 11,
      wave: 5,
      sag: 14,
      depth: 0.9,
      fill: fade(tones, 436, 1150),
      inside: points('300,1060 352,1090 410,1066 328,980 436,1100 380,1010')
        .map(([x, y], i) => flower(x, y, 8 + (i % 3) * 2, petals, '#ffe3a0'))
        .join(''),
    }).front +
    cloth(smooth('303,428! 361,434 419,428! 417,458! 361,464 304,458!'), border, {
      pattern: PATTERN.cloud('#fbe3b4', 0.5),
    }) +
    cloth(
      [
        band('366,458 372,560 364,660 374,760', [10, 12, 13, 15]),
        band('358,458 350,540 356,630 346,706', [10, 12, 13, 15]),
      ],
      border,
    ) +
    bow(362, 456, 0.8, border, false),
});
/** Flat in front, pleated at the sides, with a woven border. */
export const horseFaceSkirt = (c: Colour, border: Colour): Layers => {
  // A Colour can hold several tones, while trim and the cloud pattern take one flat colour.
  const gold = shades(border).base;
  // Shared by the back and the front, so their folds and hems line up.
  const options = { top: 506, hem: 1110, flare: 62, curve: 1, folds: 10, wave: 3, sag: 10, depth: 0.9 };
  return {
    'skirt-back': () => skirt(c, options).back,
    skirt: () => {
      const { front, at } = skirt(c, options);
      // A line across the skirt at height y, 1 inside both edges and 10 lower in the middle to
      // follow the round hem. Asking for the edges at each height fits every band to the flare:
      // the one for 1040 passes through 361,1050.
      const rim = (y: number): Point[] => [
        [at(y)[0] + 1, y],
        [361, y + 10],
        [at(y)[1] - 1, y],
      ];
      // The flat panel goes on before the bands so that they run across it unbroken, and the white
      // waistband goes last to cover the tops of both skirt and panel.
      return (
        front +
        cloth(smooth('338,512! 384,512! 398,1114! 361,1120 324,1114!'), c, {
          light: 0.5,
          pattern: PATTERN.cloud(gold, 0.9),
        }) +
        trim(rim(1040), gold, 3) +
        trim(rim(1062), gold, 16, 0.85) +
        trim(rim(1084), gold, 3) +
        cloth(smooth('312,500! 361,508 410,500! 412,522! 361,530 311,522!'), CLOTH.white)
      );
    },
  };
};

/** Robes for the moon: pale, layered, tied with long ribbons. */
export const moonRobe = (c: Colour, inner: Colour, ribbon: string, sleeve: (side: 'R' | 'L') => string): Layers => ({
  ...frock(c, {
    bodice: { neck: 'v', ease: 4, inside: () => chestShade(inner) },
    skirt: {
      top: 470,
      hem: 1180,
      flare: 112,
      curve: 1.15,
      folds: 11,
      wave: 8,
      sag: 18,
      fill: fade(['#ffffff', shades(c).base, shades(inner).base]),
      pattern: PATTERN.cloud('#ffffff', 1.4),
    },
    under: [],
    // A pale strip of light near her right edge. Its x values are offsets from the skirt's own
    // edge, so it moves along if the flare changes.
    onSkirt: ({ at }) =>
      fill(lock(`${at(900)[0] + 30},700 ${at(1000)[0] + 50},900 ${at(1150)[0] + 30},1160`, 26), '#ffffff', see(0.35)),
    // Ribbon and pale thread are laid line by line, so the second line's ribbon covers the first
    // one's thread where they meet. The sash comes next, then the hanging ends from y 500, and the
    // round clasp last, over the place where they start.
    onBodice: () =>
      ['332,292 338,336 366,392 392,446', '390,292 385,334 364,376']
        .map(l => trim(l, ribbon, 12) + trim(l, '#fff3cf', 2))
        .join('') +
      cloth(smooth('304,452! 361,460 416,452! 414,496! 361,504 308,496!'), ribbon, {
        pattern: PATTERN.cloud('#fff3cf', 0.5),
      }) +
      cloth(
        [
          band('364,500 372,600 362,720 376,860', [8, 10, 11, 14]),
          band('356,500 346,580 354,690 342,800', [8, 10, 11, 14]),
        ],
        ribbon,
      ) +
      dot(361, 500, 10, '#e9f6ee', `stroke="${GOLD.base}" stroke-width="3"`),
    sleeves: sleeve,
  }),
});
/**
 * For R the first entry is a closed outline of the hanging part; for L it is a centre line that
 * still needs widths. The second entry is the sleeve's lower edge, which carries the border, so it
 * must be moved together with the first.
 */
const WIDE_SLEEVE = {
  R: ['262,440 226,444 214,500 216,590 226,650! 262,640 300,566! 290,530 268,490', '226,650 264,640 300,566'],
  L: ['442,410 456,500 468,612', '506,606 468,612 430,618'],
} as const;
/** The wide hanging sleeve of old robes, with a border. */
export function wideSleeve(side: Side, c: Colour, border: string, pattern?: Paint): string {
  const line = arm(side).upper;
  // The pose is read off the arm itself: a fourth point left of x 280 and below y 465 means the
  // right arm is laid out. The line must have at least four points, and new arm positions have to
  // be checked against these two limits.
  const isFlat = side === 'R' && line[3]![0] < 280 && line[3]![1] > 465; // laid out, it mirrors the left one
  // Reflects about x 361, the middle of the figure, and keeps the third value of a point: 468,612
  // becomes 254,612.
  const mirror = (l: Line) => points(l).map(([x, y, k]) => [722 - x, y, k] as const);
  const flatLine = isFlat ? mirror(WIDE_SLEEVE.L[0]) : points(WIDE_SLEEVE.L[0]);
  // The sleeve widens from 46 to 78 at its mouth, close to the length of the border's edge, which
  // runs from 430,618 to 506,606.
  const hanging = band(flatLine, [46, 58, 78]);
  const shapes = [
    band(line, [42, 44, 46, 44], { round: true }),
    side === 'R' && !isFlat ? smooth(WIDE_SLEEVE.R[0]) : hanging,
  ];
  // This makes the same three-way choice as the shapes above: bent right arm, laid-out right arm,
  // left arm. If the two disagreed, the border would float away from the cloth.
  const edge = side === 'R' && !isFlat ? WIDE_SLEEVE.R[1] : isFlat ? mirror(WIDE_SLEEVE.L[1]) : WIDE_SLEEVE.L[1];
  return cloth(shapes, c, { pattern, light: 'body', lineWithin: outside(side, line, 0.34) }) + trim(edge, border, 8);
}
/** Crossed at the chest, with wide sleeves. */
export function crossTop(c: Colour, border = '#e58c9d', pattern = PATTERN.cloud('#f6c6cc', 0.8)): Layers {
  // The second line is painted later and lies over the first. Both wide ribbons are finished
  // before the thin gold threads, so here, unlike on the moon robe, no thread is covered at the
  // crossing.
  const collar = ['332,292 338,336 368,398 392,440', '390,292 385,334 364,380'];
  return {
    'top-back': () => trim('332,292 346,280 361,277 376,280 390,292', shades(border).dark, 13),
    'top-in': () =>
      body(c, { neck: 'v', hem: 500, ease: 5 }, { pattern }) +
      collar.map(line => trim(line, border, 13)).join('') +
      collar.map(line => trim(line, '#f9dfa6', 2)).join(''),
    'top-sleeve-R': () => wideSleeve('R', c, border, pattern),
    'top-sleeve-L': () => wideSleeve('L', c, border, pattern),
  };
}
