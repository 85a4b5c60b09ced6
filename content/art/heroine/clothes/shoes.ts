/** Shoes have the foot's own frame: 0,0 the ankle, +x the inner side, the sole at y 80. */
import { blend, type Colour, GOLD, shades } from '../colour.ts';
import { trim } from '../cut/trim.ts';
import { edgeLine, innerEdge, isLaidOut, JOINT, SIDES, type Side } from '../form.ts';
import { band, mix, type Point, points, smooth } from '../line.ts';
import { cloth, fill, group, oval, type Paint, see, stroke } from '../paint.ts';
import { flower, PATTERN } from '../pattern.ts';
import type { Look } from '../wearing.ts';

/** Both feet from one drawing. Laid out for an icon they stand a little apart. */
export const feet = (draw: (side: Side) => string) =>
  group(`translate(${JOINT.ankleR.join(' ')})`, draw('R')) +
  group(`translate(${isLaidOut() ? JOINT.ankleR[0] + 48 : JOINT.ankleL[0]} ${JOINT.ankleL[1]}) scale(-1 1)`, draw('L'));

/**
 * Here y is the height of the sole's upper edge; the underside is 8 lower at the ends and 13 lower
 * in the middle. The value more widens both ends, and a negative one narrows them: 2 gives -24 to
 * 17 instead of -22 to 15.
 */
const sole = (c: Colour, y = 72, more = 0) =>
  cloth(
    smooth(
      `${-22 - more},${y}! -4,${y + 6} ${15 + more},${y}! ${15 + more},${y + 8} -4,${y + 13} ${-22 - more},${y + 8}`,
    ),
    c,
    { light: 0.4 },
  );
/**
 * The outline shared by pumps, embroidered shoes and ballet shoes, and the source of the loafer,
 * so a change here reaches all four. It goes round the toe first and comes back along the opening,
 * which dips to y 58.
 */
const PUMP = '-20,44! -20,64 -13,77 -4,80 5,77 12,64 13,42! 9,50 2,57 -5,58 -13,54';
const shine = (x = -10) => oval(x, 68, 4, 7, '#fff', see(0.5));

// ---- side views for icons, 120 x 90: the front shoe and one behind it ----

export const pairOf = (shoe: string, dx = 20, dy = -22) => group(`translate(${dx} ${dy})`, shoe) + shoe;
/**
 * The toe points left. The heel is painted first so that the shoe overlaps its top; the dark
 * opening and the gleam follow, and the details come last and may cover any of them.
 */
const heelSide = (c: Colour, details = '', pattern?: Paint) =>
  cloth('M97 48L111 44L108 76L102 76Z', shades(c).dark) +
  cloth(
    'M4 67C8 56 22 50 35 47C48 53 62 50 76 38C86 30 98 25 109 25C114 33 113 44 109 51C96 51 85 57 71 65C56 74 30 76 11 75C4 74 2 71 4 67Z',
    c,
    { pattern },
  ) +
  fill('M36 47C52 51 78 33 108 26C94 41 72 52 53 54C45 55 39 52 36 47Z', shades(c).dark) +
  stroke('M14 62Q22 55 31 54', '#fff', 3, 0.7) +
  details;
/**
 * The sole starts at y 72, a little above the upper's lower edge, and is painted after it, which
 * closes the seam. The details must be drawn for this side view, not for the foot's own frame.
 */
const flatSide = (c: Colour, details = '', pattern?: Paint) =>
  cloth('M3 66C6 54 22 50 36 49C52 55 78 52 94 38C102 35 112 38 114 46C116 57 114 66 112 73L11 74C3 73 1 70 3 66Z', c, {
    pattern,
  }) +
  fill('M37 49C54 52 78 50 94 39C100 37 107 38 111 42C98 56 66 62 50 58C43 57 39 54 37 49Z', shades(c).dark) +
  cloth('M6 72H112V79H92V77H8Z', shades(c).dark, { line: 0.6 }) +
  details;
/**
 * The accent toe reaches past the shoe on purpose, as it is given as the cloth's inside. The three
 * laces are one short stroke repeated up the instep, and the sole goes on last, from y 60, to
 * cover the upper's straight edge at 62.
 */
const sneakerSide = (c: Colour, accent: string, soleColour: string) =>
  cloth('M5 62C5 51 22 47 35 41C45 35 51 25 59 20L72 27C82 34 95 31 103 22C112 29 114 48 113 62Z', c, {
    inside: fill('M5 62C5 51 16 47 28 45C34 50 36 58 34 66H0Z', accent),
  }) +
  points('38,40 45,34 52,27')
    .map(([x, y]) => stroke(`M${x} ${y}l11 7`, shades(accent).dark, 3.4))
    .join('') +
  stroke('M70 60C78 54 84 46 86 36', shades(accent).dark, 5) +
  cloth('M2 60H114Q118 76 108 76H10Q0 76 2 60Z', soleColour);

// ---- shoes ----

export const sneakers = (c: Colour, accent = '#ffc5cf', soleColour = '#fffaf2'): Look => ({
  layers: {
    // The sole is widened by 2, so it runs from -24 to 17, just as wide as the upper is at y 72.
    shoes: () =>
      feet(
        () =>
          cloth(smooth('-14,12! 0,16 14,12! 15,34 18,54 17,72 -4,78 -24,72 -24,54 -17,34'), c, {
            inside: fill(smooth('-22,58 -4,52 16,58 18,80 -26,80'), accent),
          }) +
          [26, 34, 42].map(y => stroke(`M-10 ${y}L9 ${y + 3}`, shades(accent).dark, 2.4)).join('') +
          sole(soleColour, 70, 2),
      ),
  },
  icon: () => pairOf(sneakerSide(c, accent, soleColour)),
});

/**
 * The details are asked for twice: with false in the foot's frame, seen from the front, and with
 * true in the icon's side view. The two use different coordinates, so a callback has to check its
 * argument. What it draws for the left foot is mirrored by feet.
 */
export const pumps = (c: Colour, pattern?: Paint, details: (side: boolean) => string = () => ''): Look => ({
  layers: { shoes: () => feet(() => cloth(smooth(PUMP), c, { pattern, inside: shine() }) + details(false)) },
  icon: () => pairOf(heelSide(c, details(true), pattern)),
});
/** Flat, with a flower on the toe. */
export const embroidered = (c: Colour, petals = '#fff3e0'): Look => ({
  layers: { shoes: () => feet(() => cloth(smooth(PUMP), c, { inside: flower(-5, 68, 4, petals, '#ffd873') })) },
  // The toe is at the left in the side view, so the flower moves from -5,68 to 22,62 and grows
  // from 4 to 6.
  icon: () => pairOf(flatSide(c, flower(22, 62, 6, petals, '#ffd873'))),
});
/**
 * Made from the pump by widening it by a tenth and raising the points at y 60 or above by 8, while
 * the toe keeps its height: -20,44 becomes -22,36, and -4,80 becomes -4.4,80. The shoe covers more
 * of the foot without sinking below the sole.
 */
const loafer = points(PUMP).map(([x, y, k]): Point => [x * 1.1, y - 8 + (y > 60 ? 8 : 0), k]);
export const loafers = (c: Colour): Look => ({
  layers: {
    shoes: () =>
      feet(
        () =>
          cloth(smooth(loafer), c, { inside: oval(-11, 66, 4, 7, '#fff', see(0.4)) }) +
          cloth(band('-20,52 -4,56 13,52', 8), c) +
          sole(shades(c).dark, 71, -1),
      ),
  },
  icon: () =>
    pairOf(
      flatSide(c, cloth('M24 54L44 47L52 61L32 67Z', shades(c).dark) + stroke('M12 62Q16 57 22 56', '#fff', 3, 0.5)),
    ),
});
/** Round toes and a strap with a buckle. */
export const maryJanes = (c: Colour, buckle: Colour = GOLD): Look => ({
  layers: {
    // The strap crosses above the shoe's opening, and the buckle, 7 wide and centred at about
    // -0.5,39.5, is painted on its middle, so the two must be moved together.
    shoes: () =>
      feet(
        () =>
          cloth(smooth('-21,48! -23,64 -17,76 -4,80 9,76 15,62 14,46! 8,55 -4,59 -15,56'), c, { inside: shine(-12) }) +
          cloth(band('-17,34 -1,40 14,34', 6), c) +
          cloth('M-4 36h7v7h-7Z', buckle, { line: 0.7 }) +
          sole(shades(c).dark, 72, 0),
      ),
  },
  icon: () =>
    pairOf(
      flatSide(
        c,
        cloth(band('56,56 62,34 84,22 98,38', 7), c) +
          cloth('M60 36h9v9h-9Z', buckle, { line: 0.7 }) +
          stroke('M12 62Q18 55 28 54', '#fff', 3, 0.6),
      ),
    ),
});
export const sandals = (c: Colour, petals = '#ff9c8f'): Look => ({
  layers: {
    // The sole goes first because the straps are painted over it; the flower sits last, on the
    // middle of the crossing.
    shoes: () =>
      feet(
        () =>
          sole(c, 68) +
          cloth([band('-20,60 -5,52 13,58', 7), band('-17,44 -2,50 12,66', 6), band('-13,16 0,21 13,16', 5.5)], c) +
          flower(-4, 54, 4, petals, '#fff'),
      ),
  },
  icon: () =>
    pairOf(
      cloth('M4 66C34 72 74 60 112 54L112 76H10Q2 76 4 66Z', c) +
        cloth(
          [
            band('16,70 30,38 52,66', 10),
            band('34,46 62,32 100,58', 8),
            band('74,30 94,24 112,32', 7),
            band('108,56 114,42 110,30', 7),
          ],
          c,
        ) +
        flower(32, 48, 8, petals, '#fff'),
    ),
});
/** Thin straps on a high heel. */
export const strapHeels = (metal: Colour = GOLD): Look => ({
  layers: {
    // Three straps cross the foot, and the fourth runs along it from y 58 to 10, joining them. The
    // sole is narrowed by 2 at both ends to suit the thin straps.
    shoes: () =>
      feet(
        () =>
          sole(shades(metal).base, 70, -2) +
          cloth(
            [
              band('-19,62 -4,56 12,62', 6),
              band('-14,22 0,28 13,22', 4),
              band('-12,6 0,11 12,6', 4),
              band('-3,58 -1,40 0,10', 3.4),
            ],
            metal,
          ),
      ),
  },
  icon: () => {
    const { base, light } = shades(metal);
    // The shoe gets one flat colour, four tenths of the way from the metal's base to its light
    // tone, so straps in the metal itself stand out against it.
    return pairOf(
      heelSide(
        blend(base, light, 0.4),
        cloth([band('92,48 86,24 92,6', 6), band('70,14 90,8 112,10', 6), band('14,70 26,46 42,66', 8)], metal),
      ),
    );
  },
});
/** Satin slippers whose ribbons cross up the calf. */
export const balletShoes = (c: Colour): Look => ({
  layers: {
    // Only the slippers go through feet. The ribbons follow the outline of the legs, so they are
    // drawn in the figure's coordinates, at heights from 1046 to 1120, and must stay outside the
    // shifted groups.
    shoes: () =>
      feet(() => cloth(smooth(PUMP), c, { inside: shine() })) +
      SIDES.map(s => {
        const edges = (y: number, from: 0 | 1): Point => {
          // A stretch of outline 1 high is asked for and its first point taken, as a way to get
          // the edge at height y: o on the outer side of the leg, i on the inner.
          const [o, i] = [edgeLine(s, y, y + 1)[0]!, edgeLine(innerEdge(s), y, y + 1)[0]!];
          return from ? i : o;
        };
        // Goes from one edge at y0 to the opposite edge at y1, so calling it with 0 and with 1
        // gives the two halves of a cross.
        const across = (y0: number, y1: number, from: 0 | 1) => {
          const [a, b] = [edges(y0, from), edges(y1, from ? 0 : 1)];
          // The middle point is put 5 lower than halfway, so the ribbon bends round the calf
          // instead of lying straight: between 1120 and 1084 it passes through 1107.
          return trim([a, [mix(a[0], b[0], 0.5), mix(y0, y1, 0.5) + 5], b], shades(c).shade, 5);
        };
        // Two crosses one above the other. Both use 1084, so the upper ribbons start where the
        // lower ones end and seem to run on.
        return across(1120, 1084, 0) + across(1120, 1084, 1) + across(1084, 1046, 0) + across(1084, 1046, 1);
      }).join(''),
  },
  icon: () =>
    pairOf(
      flatSide(c, trim('92,40 70,20 96,6 116,24', shades(c).shade, 6) + trim('100,38 116,14 92,0', shades(c).shade, 6)),
    ),
});
/** Soft and warm, with a bear's face on each toe. */
export const slippers = (c: Colour): Look => ({
  layers: {
    // The ears come first so that the slipper covers their lower ends. The muzzle is painted
    // before the nose, which lies on it and would otherwise vanish.
    shoes: () =>
      feet(
        () =>
          cloth([smooth('-26,50 -21,42 -13,46 -15,56'), smooth('16,50 11,42 4,46 6,56')], c) +
          cloth(smooth('-24,54 -5,45 15,54 19,68 12,80 -5,84 -22,80 -28,68'), c, {
            pattern: PATTERN.knit(shades(c).dark),
          }) +
          oval(-5, 72, 8, 6, shades(c).light) +
          oval(-13, 64, 2, 2.5, '#5a3f4a') +
          oval(4, 64, 2, 2.5, '#5a3f4a') +
          oval(-5, 69.5, 2.6, 1.8, '#5a3f4a'),
      ),
  },
});
