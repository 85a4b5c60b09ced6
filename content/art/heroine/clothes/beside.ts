/** What stands beside her and before her feet. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { stitch } from '../cut/trim.ts';
import { isLaidOut } from '../form.ts';
import { band, lock, mix, type Point, points, scatter, smooth } from '../line.ts';
import { cloth, dot, fill, group, oval, see, soft, stroke } from '../paint.ts';
import { flower, star } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import type { Look } from '../wearing.ts';
import { moving } from './wings.ts';

// ---- beside her ----

/** A cat that sits at her left foot, swinging its tail and now and then its head. */
export const sittingCat = (c: Colour, collar: Colour = '#e0526a'): Look => {
  const { dark } = shades(c);
  // The parts are listed from back to front: tail, body, head. Each has its own pivot, so they
  // move separately, and each pivot sits where the part joins the rest. The key 'gd_pet' is the
  // same one moonRabbit uses.
  return moving('gd_pet', [
    {
      pivot: [556, 1180],
      motion: { turn: { by: 7, late: 0.2 } },
      // The tail's root at 556,1186 lies inside the outline of the body, which is drawn next and
      // hides it. With the pivot close to that root, the joint stays covered while the tip swings.
      draw: () => cloth(band('556,1186 606,1180 626,1130 612,1086', [14, 17, 16, 10], { round: true }), c),
    },
    {
      pivot: [536, 1200],
      motion: { grow: { by: 0.008, rest: 1.008 } },
      // The pivot is on the ground at 1200, so growing lifts the back and leaves the paws where
      // they are. The paws come after the leg lines and cover their lower ends.
      draw: () =>
        cloth(smooth('536,1082 564,1110 578,1160 574,1200 536,1206 498,1200 496,1160 508,1110'), c) +
        stroke('M526 1204V1166M546 1204V1166', dark, 2, 0.7) +
        [
          [516, 1200],
          [556, 1200],
        ]
          .map(([x, y]) => oval(x!, y!, 13, 7, shades(c).light))
          .join(''),
    },
    {
      pivot: [536, 1090],
      motion: { turn: { by: 3, rest: -2, late: 0.3 } },
      // Skull and both ears go into one cloth call as three outlines. Collar and bell belong to
      // this part too, so they tilt with the head round 536,1090, and being drawn after the skull
      // they lie over the chin.
      draw: () =>
        cloth(
          [
            smooth('536,1012 566,1020 582,1046 574,1076 536,1090 498,1076 490,1046 506,1020'),
            smooth('496,1036! 492,990! 524,1016!'),
            smooth('576,1036! 580,990! 548,1016!'),
          ],
          c,
        ) +
        cloth(band('506,1086 536,1094 566,1086', 8), collar) +
        dot(536, 1098, 5, GOLD.base) +
        [520, 552].map(x => oval(x, 1046, 5, 7, '#ffe08a') + oval(x, 1046, 2, 6, '#3d2f3a')).join('') +
        fill('M532 1058h8l-4 5Z', '#e8909e') +
        stroke(
          'M536 1063q-5 7 -10 3M536 1063q5 7 10 3M512 1060l-20 -3M512 1066l-20 4M560 1060l20 -3M560 1066l20 4',
          dark,
          1.4,
          0.8,
        ),
    },
  ]);
};
/** A white rabbit that pricks up its ears. */
export const moonRabbit = (c: Colour = CLOTH.white): Look =>
  moving('gd_pet', [
    {
      pivot: [528, 1124],
      motion: { turn: { by: 4, late: 0.1, times: 2 } },
      // This ear is a part of its own with a late start and two turns, while the other has neither
      // setting, so the two don't move in step. Both roots end inside the head, which is drawn
      // last and hides them.
      draw: () =>
        cloth(band('524,1124 506,1080 508,1040', [13, 18, 9], { round: true }), c, {
          inside: stroke('M520 1110Q508 1080 510 1050', '#ffd0d6', 6),
        }),
    },
    {
      pivot: [542, 1122],
      motion: { turn: { by: 3 } },
      draw: () =>
        cloth(band('542,1122 548,1076 562,1042', [13, 18, 9], { round: true }), c, {
          inside: stroke('M544 1108Q550 1076 560 1052', '#ffd0d6', 6),
        }),
    },
    {
      pivot: [550, 1200],
      motion: { grow: { by: 0.01, rest: 1.01 } },
      // Body and head share one cloth call and grow from the ground at 1200. The ears are separate
      // parts, so this growth does not reach them. The eye at 524,1136 is the single one, as the
      // head is seen from the side.
      draw: () =>
        cloth(
          [
            smooth('560,1126 600,1150 606,1190 580,1206 530,1206 512,1180 524,1140'),
            smooth('532,1112 556,1124 560,1148 538,1164 510,1156 502,1136 512,1118'),
          ],
          c,
        ) +
        dot(608, 1178, 12, '#ffffff') +
        dot(524, 1136, 4, '#c9455a') +
        dot(506, 1144, 2.6, '#f29aac') +
        oval(528, 1150, 7, 4, '#ffc9c4', see(0.7)),
    },
  ]);

/**
 * For things that stand still: the drawing goes into the ornament layer as a function and is not
 * run here. The cat and the rabbit go through moving instead.
 */
const beside = (draw: () => string): Layers => ({ ornament: draw });
/**
 * A flat ellipse made of two half arcs, since SVG drops an arc that ends where it starts. For x =
 * 546 and width = 64 it runs from 482 to 610 along 1204 and is 18 high. Pieces call it first so
 * that they stand on top of it.
 */
const shadow = (x: number, width: number) =>
  soft(`M${x - width} 1204a${width} 9 0 1 0 ${width * 2} 0a${width} 9 0 1 0 ${-width * 2} 0`, '#c98a92', 0.35, 4);
/**
 * The stickers are finished markup, not a function, and are laid over the two straps inside the
 * case. The straps run from 1040 to 1200, the full height of the body, so a change to the outline
 * has to be made in both paths.
 */
export const suitcase = (
  c: Colour,
  stickers = flower(560, 1100, 14, '#fff6ef', '#ffd873') + star(526, 1146, 13, '#ffd873'),
) =>
  beside(
    () =>
      shadow(546, 64) +
      stroke('M526 1040V1000H566V1040', shades(c).dark, 6) +
      cloth('M498 1040h96q10 0 10 10v140q0 10 -10 10h-96q-10 0 -10 -10v-140q0 -10 10 -10Z', c, {
        inside: stroke('M510 1040V1200M582 1040V1200', shades(c).dark, 4, 0.5) + stickers,
      }) +
      dot(508, 1204, 6, '#6b4a55') +
      dot(584, 1204, 6, '#6b4a55'),
  );
/**
 * Built from the ground up: foot, plate, cake, cherries. The plate hides the top of the foot, and
 * the cake stands on the plate. The icing's wavy edge is written in relative steps of 20, 20, 24,
 * 20 and 28, which add up to the 112 between 612 and 500; widening one wave means narrowing
 * another, or the left side no longer falls straight.
 */
export const cakeStand = (c: Colour = '#f7bcc4') =>
  beside(
    () =>
      shadow(556, 54) +
      cloth('M546 1120h20l8 76q-18 8 -36 0Z', CLOTH.white) +
      cloth(smooth('486,1116 556,1106 626,1116 556,1130'), CLOTH.white) +
      cloth('M504 1064Q556 1050 608 1064V1110Q556 1124 504 1110Z', c, {
        inside: fill(
          'M500 1060Q556 1046 612 1060V1076q-10 14 -20 0q-10 14 -20 0q-12 16 -24 0q-10 12 -20 0q-12 14 -28 0Z',
          '#fffaf4',
        ),
      }) +
      [
        [528, 1054],
        [556, 1048],
        [584, 1054],
      ]
        .map(([x, y]) => dot(x!, y!, 8, '#e0525f') + fill(`M${x} ${y! - 12}l4 6h-8Z`, '#8fc09a'))
        .join(''),
  );
/**
 * The pole reaches up to 1010 and the desk, drawn over it, reaches down to 1022, so the join is
 * hidden. The two pages leave a gap from 554 to 558, centred on the pole at 556.
 */
export const musicStand = () =>
  beside(
    () =>
      shadow(556, 40) +
      stroke('M556 1200V1010M530 1202L556 1176L582 1202', '#8a7a94', 5) +
      cloth('M506 960h100l-6 62h-88Z', '#6b5a7a') +
      cloth('M514 964h40v50h-38ZM558 964h40l-4 50h-36Z', '#fffaf4') +
      stitch('M520 976h28M520 988h28M564 976h28M564 988h28', '#8a7a94'),
  );
/**
 * Painted from back to front: ground shadow, glow, crossed logs, outer flame, inner flame. The
 * flames reach down to about the height of the logs and must follow them, or the wood would cut
 * across the fire.
 */
export const campfire = () =>
  beside(
    () =>
      shadow(560, 60) +
      soft('M500 1150a60 60 0 1 0 120 0a60 60 0 1 0 -120 0', '#ffd98a', 0.6, 16) +
      cloth(
        [band('512,1196 606,1176', 15, { round: true }), band('514,1176 608,1198', 15, { round: true })],
        '#a9714f',
      ) +
      cloth(smooth('560,1070! 590,1130 584,1172 560,1186 534,1172 530,1134 546,1120'), '#f79a5a', { line: 0.6 }) +
      cloth(smooth('562,1112! 576,1146 572,1174 560,1182 546,1172 548,1148'), '#ffe08a', { line: 0 }),
  );

// ---- before her feet ----

/** A strip across the whole picture; for an icon its middle is enough. */
const foreground = (draw: (isSeen: (x: number) => boolean) => string): Layers => ({
  // Whether the piece is laid out as an icon is asked when the layer is drawn, so one Layers
  // object serves both cases. In an icon an item is kept while its x is less than 90 from 361,
  // that is between 271 and 451, with both limits left out.
  front: () => draw(x => !isLaidOut() || Math.abs(x - 361) < 90),
});
/**
 * The list of petals must not be empty: the remainder of a division by zero is NaN, and the lookup
 * would then give undefined to flower.
 */
export const meadow = (petals: readonly string[], leaf = '#9cc9a4') =>
  foreground(isSeen =>
    Array.from({ length: 26 }, (_, i) => {
      // The 26 stems stand from 80 to 642.5. In an icon those with i from 9 to 16 remain, at 282.5
      // to 440.
      const x = 80 + i * 22.5;
      // A hidden stem returns an empty string instead of being filtered out beforehand. The index
      // therefore stays the same, and a flower keeps its colour, height and size in the icon.
      if (!isSeen(x)) return '';
      const away = Math.abs(x - 361) / 280;
      // The row dips in the middle and climbs to the sides. Before the scattered part is taken
      // off, y is 1250 at x = 361 and about 1180 at x = 80.
      const y = 1250 - 70 * away ** 1.4 - 18 * scatter(i);
      // Stem, leaves, then the flower, which covers the upper end of the stem. Its size uses
      // scatter(i * 3) and not scatter(i), so that it isn't tied to the height.
      return (
        stroke(`M${x} 1262Q${x + 5} ${mix(y, 1262, 0.5)} ${x + 3} ${y}`, leaf, 3) +
        fill(
          lock(`${x},1256 ${x - 8},${mix(y, 1260, 0.5)} ${x - 16},${y + 14}`, 8) +
            lock(`${x + 2},1256 ${x + 12},${mix(y, 1260, 0.6)} ${x + 20},${y + 22}`, 8),
          leaf,
        ) +
        flower(x + 3, y, 8 + 5 * scatter(i * 3), petals[i % petals.length]!, '#ffe9a8')
      );
    }).join(''),
  );
/**
 * The third number is a size, with the outline written for 90: at 92 the point -100 becomes about
 * -102, at 62 about -69. The middle cloud comes last and overlaps its neighbours. In an icon it is
 * the one that remains, as 270 and 452 both lie 91 from the middle.
 */
export const cloudSea = (c: Colour = CLOTH.white) =>
  foreground(isSeen =>
    [
      [150, 1232, 92],
      [270, 1250, 76],
      [452, 1252, 78],
      [580, 1230, 96],
      [361, 1258, 62],
    ]
      .filter(([x]) => isSeen(x!))
      .map(([x, y, r]) =>
        cloth(
          smooth(
            points('-100,20 -84,-14 -46,-22 -20,-46 24,-42 46,-18 84,-16 100,20 0,30').map(
              ([dx, dy]): Point => [x! + (dx * r!) / 90, y! + (dy * r!) / 90],
            ),
          ),
          c,
          { opacity: 0.88, line: 0.6 },
        ),
      )
      .join(''),
  );
/** Light sticks of the people in the first row. */
export const lightSticks = (tones: readonly string[]) =>
  foreground(isSeen =>
    Array.from({ length: 17 }, (_, i) => {
      // The 17 sticks run from 76 to 645.6. An icon keeps those with i from 6 to 10, and as in
      // meadow the index decides tone and tilt, so they look the same there.
      const x = 76 + i * 35.6;
      if (!isSeen(x)) return '';
      const c = tones[i % tones.length]!;
      const y = 1216 - 34 * (Math.abs(x - 361) / 285) ** 1.5 - 16 * scatter(i);
      // The stick is drawn round its own origin, tilted there and then moved into place. A scatter
      // value of 0.5 leaves it upright and 0.75 tilts it by 6 degrees. The glow comes first so
      // that the stick shines on top of it.
      return group(
        `translate(${x} ${y}) rotate(${Math.round(24 * (scatter(i * 5) - 0.5))})`,
        soft('M-17 0a17 40 0 1 0 34 0a17 40 0 1 0 -34 0', c, 0.5, 7) +
          cloth('M-6 -26a6 6 0 0 1 12 0V20H-6Z', c, { line: 0, inside: stroke('M-1.5 -24V16', '#ffffff', 3, 0.85) }),
      );
    }).join(''),
  );
