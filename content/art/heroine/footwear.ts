/** Shoes, boots and socks. Shoes have the foot's own frame: 0,0 the ankle, +x the inner side, the sole at y 80. */
import { blend, type Colour, GOLD, shades } from './colour.ts';
import { trousers } from './cut.ts';
import { edgeLine, innerEdge, isLaidOut, JOINT, SIDES, type Side } from './form.ts';
import { band, type Line, lock, mix, type Point, points, reversed, shifted, smooth } from './line.ts';
import { type ClothOptions, cloth, fill, group, oval, type Paint, see, soft, stroke } from './paint.ts';
import { flower, PATTERN } from './pattern.ts';
import { bow, frill, trim } from './trim.ts';
import type { Look } from './wearing.ts';

/** Both feet from one drawing. Laid out for an icon they stand a little apart. */
export const feet = (draw: (side: Side) => string) =>
  group(`translate(${JOINT.ankleR.join(' ')})`, draw('R')) +
  group(`translate(${isLaidOut() ? JOINT.ankleR[0] + 48 : JOINT.ankleL[0]} ${JOINT.ankleL[1]}) scale(-1 1)`, draw('L'));

/**
 * `more` moves both ends outwards: the default runs from x -22 to 15, 2 makes that -24 to 17, and
 * a negative value draws the sole in.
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
 * Pumps, embroidered and ballet shoes share this outline, and `loafer` is derived from it, so a
 * change here reaches all four.
 */
const PUMP = '-20,44! -20,64 -13,77 -4,80 5,77 12,64 13,42! 9,50 2,57 -5,58 -13,54';
const shine = (x = -10) => oval(x, 68, 4, 7, '#fff', see(0.5));

// ---- side views for icons, 120 x 90: the front shoe and one behind it ----

const pairOf = (shoe: string, dx = 20, dy = -22) => group(`translate(${dx} ${dy})`, shoe) + shoe;
/**
 * The heel goes first so that the shoe covers its top; `details` come last and lie over the
 * opening and the shine.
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
const flatSide = (c: Colour, details = '', pattern?: Paint) =>
  cloth('M3 66C6 54 22 50 36 49C52 55 78 52 94 38C102 35 112 38 114 46C116 57 114 66 112 73L11 74C3 73 1 70 3 66Z', c, {
    pattern,
  }) +
  fill('M37 49C54 52 78 50 94 39C100 37 107 38 111 42C98 56 66 62 50 58C43 57 39 54 37 49Z', shades(c).dark) +
  cloth('M6 72H112V79H92V77H8Z', shades(c).dark, { line: 0.6 }) +
  details;
/**
 * The sole is drawn last, from y 60, and hides the lower edge of the shoe at 62.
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
    // The callback can ignore which foot it draws, because `feet` mirrors the second one.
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
 * `details` is called with false for the worn shoe, in the foot's frame, and with true for the
 * side view of the icon. The two share no coordinates, so it must answer for the one it is asked
 * for, as the function from `toeBow` does.
 */
export const pumps = (c: Colour, pattern?: Paint, details: (side: boolean) => string = () => ''): Look => ({
  layers: { shoes: () => feet(() => cloth(smooth(PUMP), c, { pattern, inside: shine() }) + details(false)) },
  icon: () => pairOf(heelSide(c, details(true), pattern)),
});
/** Flat, with a flower on the toe. */
export const embroidered = (c: Colour, petals = '#fff3e0'): Look => ({
  layers: { shoes: () => feet(() => cloth(smooth(PUMP), c, { inside: flower(-5, 68, 4, petals, '#ffd873') })) },
  icon: () => pairOf(flatSide(c, flower(22, 62, 6, petals, '#ffd873'))),
});
/**
 * Widens the pump by a tenth and lifts the points with y up to 60 by 8, while the toe keeps its
 * height: 13,42 becomes 14.3,34 and -4,80 becomes -4.4,80. The third value passes through, so
 * corners stay corners.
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
    // The strap goes over the shoe and the buckle over the strap, so these calls must keep their
    // order.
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
    // The sole comes first because the straps lie on top of it; sneakers and loafers draw theirs
    // last, over the toe.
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
    // The shoes use the foot's frame, but the ribbons follow the edges of the leg in the body's
    // frame, so they are added outside `feet`.
    shoes: () =>
      feet(() => cloth(smooth(PUMP), c, { inside: shine() })) +
      SIDES.map(s => {
        // Takes the first point of an edge line one unit long, which gives the leg's edge at
        // height `y`: 0 is the outer side, 1 the inner.
        const edges = (y: number, from: 0 | 1): Point => {
          const [o, i] = [edgeLine(s, y, y + 1)[0]!, edgeLine(innerEdge(s), y, y + 1)[0]!];
          return from ? i : o;
        };
        // Ends on the side opposite to `from`. The middle hangs 5 below the halfway height, so the
        // ribbon curves round the calf instead of cutting straight across.
        const across = (y0: number, y1: number, from: 0 | 1) => {
          const [a, b] = [edges(y0, from), edges(y1, from ? 0 : 1)];
          return trim([a, [mix(a[0], b[0], 0.5), mix(y0, y1, 0.5) + 5], b], shades(c).shade, 5);
        };
        // Two crosses, one above the other. The ribbon that leaves the outer edge at 1120 meets
        // the inner one at 1084, and the fourth call takes it on from there to 1046; the shared
        // height keeps them joined.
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

// ---- boots ----

/** A shaft from the height y down to the sole, or only to the toes of a sock. */
const shaft = (s: Side, y: number, ease = 5): string => {
  // Both edges stop at 1120, where the points of the foot take over; the inner one gets 1 less
  // ease than the outer.
  const outer = edgeLine(s, y, 1120, ease, 40);
  const inner = edgeLine(innerEdge(s), y, 1120, ease - 1, 40);
  const [o, i] = [outer[0]!, inner[0]!];
  const k = s === 'R' ? 1 : -1;
  const [ax, ay] = s === 'R' ? JOINT.ankleR : JOINT.ankleL;
  // Listed from the inner side round the toe to the outer. This outline does not pass through
  // `feet`, so `k` flips it for the left foot.
  const foot = points('15,36 17,58 12,76 -4,80 -20,76 -23,58 -17,34').map(([x, dy]): Point => [ax + k * x, ay + dy]);
  // One closed path: across the top, down the inner edge, round the foot and up the outer edge.
  // The two upper ends are set first as corners, so the slices drop them from the edge lines.
  return smooth([
    [o[0], o[1], 1],
    [mix(o[0], i[0], 0.5), y + 7],
    [i[0], i[1], 1],
    ...inner.slice(1),
    ...foot,
    ...reversed(outer).slice(0, -1),
  ]);
};
export interface BootOptions extends Pick<ClothOptions, 'pattern'> {
  /** Height of the upper edge. */
  top?: number;
  soleColour?: Colour;
  cuff?: Colour;
  laces?: string;
}
export function boots(c: Colour, { top = 920, soleColour, cuff, laces, pattern }: BootOptions = {}): Look {
  const { dark } = shades(c);
  // The highlight stretches with `top`, while the two ankle folds stay at 1090 and 1102.
  const details = (s: Side) => {
    const x = s === 'R' ? 306 : 380;
    return (
      soft(band(`${x + 2},${top + 20} ${x},${mix(top, 1100, 0.5)} ${x + 6},1100`, [6, 9, 5]), '#fff', 0.4, 2) +
      [1090, 1102].map(y => fill(lock(shifted('-6,0 8,6 24,0', x, y), 5), dark, see(0.5))).join('')
    );
  };
  const lacing = (s: Side) => {
    const x = s === 'R' ? 314 : 388;
    // One crossing for each 20 units: a top of 920 leaves 194 and gives 9, the last starting at
    // 1098. A top below 1094 on the leg leaves no room and gives none.
    const rows = Math.floor((1130 - top - 16) / 20);
    return Array.from({ length: rows }, (_, i) =>
      stroke(`M${x - 7} ${top + 18 + i * 20}l16 7M${x + 9} ${top + 18 + i * 20}l-16 7`, laces!, 2),
    ).join('');
  };
  const cuffBand = (s: Side) => {
    // Eased by 8 and 7 where the shaft has 5 and 4, so the cuff stands out by 3 on each side.
    const [o, i] = [edgeLine(s, top, top + 1, 8)[0]!, edgeLine(innerEdge(s), top, top + 1, 7)[0]!];
    return cloth(band([o, [mix(o[0], i[0], 0.5), top + 6], i], 20, { round: true }), cuff!);
  };
  const side = () => {
    // The icon shortens the boot: a top of 920 gives 126.52, and from about 911 upwards the height
    // stays at 130. `y` is the shaft's upper edge, counted up from the sole, and is negative for
    // tall boots.
    const height = Math.min(130, 40 + (1126 - top) * 0.42);
    const y = 66 - height;
    // Laces get one row for each 16 of height but are set 14 apart, so they end above the foot:
    // 126.52 gives 7 rows, the last 96 below the edge. The cuff follows and covers what lies
    // beneath it.
    return (
      cloth(`M4 66C8 54 30 52 44 44C52 36 52 ${y + 16} 50 ${y}H98C100 ${y + 30} 96 40 104 66Z`, c, { pattern }) +
      soft(band(`60,${y + 10} 62,30 56,50`, [8, 10, 4]), '#fff', 0.4, 2) +
      (laces
        ? Array.from({ length: Math.floor(height / 16) }, (_, i) =>
            stroke(`M50 ${y + 12 + i * 14}l14 5`, laces, 3),
          ).join('')
        : '') +
      (cuff ? cloth(band(`48,${y} 74,${y + 4} 100,${y}`, 20, { round: true }), cuff) : '') +
      cloth('M3 64H106Q110 78 102 78H10Q0 78 3 64Z', soleColour ?? dark)
    );
  };
  return {
    layers: {
      // Both shafts are complete before `feet` adds the soles, which go over the toes.
      boots: () =>
        SIDES.map(
          s =>
            cloth(shaft(s, top), c, { pattern, inside: details(s) }) +
            (laces ? lacing(s) : '') +
            (cuff ? cuffBand(s) : ''),
        ).join('') + feet(() => cloth(smooth('-24,70 -4,77 17,70 18,80 -4,84 -25,80'), soleColour ?? dark)),
    },
    icon: () => pairOf(side(), 22, -10),
  };
}

// ---- socks ----

const sock = (s: Side, top: number) => shaft(s, top, 2.5);
export const socks = (
  c: Colour,
  { top = 950, pattern, stripes = '', lace }: { top?: number; pattern?: Paint; stripes?: string; lace?: Colour } = {},
): Look => ({
  layers: {
    // The bars span x 270 to 450, across both legs, so the same markup serves each sock; they are
    // measured from `top` and move with it.
    socks: () =>
      SIDES.map(
        s =>
          cloth(sock(s, top), c, {
            pattern,
            inside: stripes
              ? fill(`M270 ${top + 8}H450V${top + 14}H270ZM270 ${top + 20}H450V${top + 24}H270Z`, stripes)
              : '',
          }) + (lace ? laceTop(s, top, lace) : ''),
      ).join(''),
  },
});
const laceTop = (s: Side, top: number, c: Colour) => {
  const [o, i] = [edgeLine(s, top, top + 1, 3)[0]!, edgeLine(innerEdge(s), top, top + 1, 2)[0]!];
  // The outer edge comes first on the right leg and last on the left, so the line runs from left
  // to right on both.
  const line: Line = s === 'R' ? [o, [mix(o[0], i[0], 0.5), top + 5], i] : [i, [mix(o[0], i[0], 0.5), top + 5], o];
  // Raised by 5 to overlap the sock's edge: with a depth of 13 the strip ends between 6 and 12
  // below the line.
  return frill(c, shifted(line, 0, -5), 13, 5);
};
export const ankleSocks = (c: Colour): Look => ({
  layers: {
    // Worn, the frill goes first and the sock covers its lower part from about y 2 down; the icon
    // has them the other way round.
    socks: () =>
      feet(
        () =>
          frill(c, '-13,-6 -4,-3 4,-3 13,-6', 10, 4) +
          cloth(smooth('-12,2 12,2 14,44 9,70 -5,76 -19,70 -19,50 -13,24'), c),
      ),
  },
  icon: () =>
    pairOf(
      cloth('M14 20H50V44Q62 60 88 62Q104 66 98 80Q94 86 84 86H42Q14 84 14 56Z', c, {
        inside: fill('M78 58Q110 60 104 90H78Q90 76 78 58Z', shades(c).dark, see(0.4)),
      }) + frill(c, '11,14 32,18 53,14', 13, 6),
      24,
      -14,
    ),
});
export const tights = (c: Colour, pattern?: Paint, opacity = 1): Look => ({
  layers: {
    // Opacity is set on the group and not on each piece, so the places where legs and feet overlap
    // do not turn darker. The feet have a line of 0, which leaves no outline across the ankle.
    socks: () =>
      `<g opacity="${opacity}">${
        trousers(c, { top: 540, hem: 1126, ease: [0.6, 0.6, 0.6], seam: false, pattern }) +
        feet(() =>
          cloth(smooth('-9,-6 9,-6 9,20 12,46 8,68 -5,75 -16,69 -17,50 -10,22'), c, { light: 0.5, line: 0, pattern }),
        )
      }</g>`,
  },
});
/**
 * Made to be passed as `details` to `pumps`: the worn bow is smaller and sits on the toe in the
 * foot's frame, the other in the icon's side view.
 */
export const toeBow = (c: Colour) => (isIcon: boolean) =>
  isIcon ? bow(38, 50, 0.5, c, false) : bow(-4, 58, 0.32, c, false);
