/** Hats, ribbons and crowns, in the head's frame: hair top -230, hair edge x 153. */
import { CLOTH, type Colour, GOLD, shades } from './colour.ts';
import { isLaidOut } from './form.ts';
import { twice } from './hair.ts';
import { band, lock, type Point, smooth } from './line.ts';
import { type ClothOptions, cloth, dot, fill, group, type Paint, see, soft, stroke } from './paint.ts';
import { flower, PATTERN, sparkle, star } from './pattern.ts';
import type { Layers } from './slots.ts';
import { bow, frill } from './trim.ts';

/** Lines are drawn at less than half their size here. */
const piece = (path: string | readonly string[], c: Colour, options: ClothOptions = {}) =>
  cloth(path, c, { line: 2, ...options });
/**
 * For hats that need only the layer in front. The drawing is handed on uncalled. Hats with a part
 * behind the head, such as a brim or a veil, build their layers themselves.
 */
const hat = (draw: () => string): Layers => ({ head: draw });
/**
 * Here the delay matters: pair asks isLaidOut while it draws, and that is true only during
 * laidOut. Drawn any earlier, an icon would show both clips of a pair.
 */
const clipped = (draw: () => string): Layers => ({ clip: draw });
/**
 * The rim is stroked along the edge, half of its 2 outside, so a stone of radius 9 takes up 10.
 */
const gem = (x: number, y: number, r: number, colour: string, rim = '#fff') =>
  dot(x, y, r, colour, `stroke="${rim}" stroke-width="2"`);

/**
 * The tilt turns about the origin of the head's frame, not the hat's own middle, so it also
 * carries the hat sideways: the top at -10,-290 lands near 21,-276. The stalk is inside the same
 * group and moves along.
 */
export const beret = (c: Colour) =>
  hat(() =>
    group(
      'translate(6 14) rotate(5)',
      piece(smooth('-150,-148 -176,-206 -120,-268 -10,-290 104,-262 160,-196 146,-152 60,-176 -60,-178'), c, {
        inside: fill(lock('-130,-170 -40,-220 110,-210', 22), shades(c).dark, see(0.35)),
      }) + piece(band('6,-286 12,-300 10,-312', 9, { round: true }), c),
    ),
  );
/**
 * The far half of the brim goes behind the head in the dark shade, the near half in front. Their
 * ends lie at x 270 and 272, so the two halves must be changed together or the brim comes apart at
 * the sides.
 */
export const strawHat = (c: Colour, ribbon: Colour, weave = '#e2bd7c'): Layers => ({
  'head-back': () => piece(smooth('-270,-90 -160,-170 0,-190 160,-170 270,-90 160,-40 0,-30 -160,-40'), shades(c).dark),
  // Order matters: the ribbon covers the foot of the crown, the brim covers the foot of the
  // ribbon, and the flower lies on top.
  head: () =>
    piece(smooth('-152,-146 -140,-256 -70,-302 0,-310 70,-306 140,-256 152,-146'), c, {
      pattern: PATTERN.gingham(weave, 0.7),
    }) +
    piece(smooth('-153,-140! 0,-176 153,-140! 150,-184! 0,-216 -150,-184!'), ribbon) +
    piece(smooth('-272,-92 -210,-138 -140,-150 0,-176 140,-150 210,-138 272,-92 170,-116 0,-134 -170,-116'), c, {
      pattern: PATTERN.gingham(weave, 0.7),
    }) +
    flower(110, -172, 17, '#fff', '#ffd873'),
});
/**
 * The brim is drawn over the crown's foot. Its three seams follow the flare, each ending 16
 * further out and 24 lower than the last: the first ends at x 146, y -140, the third at x 178, y
 * -92.
 */
export const bucketHat = (c: Colour, print: Paint, seam = '#8d86c9') =>
  hat(
    () =>
      piece(smooth('-150,-130! -130,-262 -66,-292 66,-292 130,-262 150,-130!'), c, { pattern: print }) +
      piece(smooth('-146,-168! 0,-188 146,-168! 206,-58! 114,-82 0,-90 -114,-82 -206,-58!'), c, {
        pattern: print,
        inside: [0, 1, 2]
          .map(i =>
            stroke(
              `M${-146 - i * 16} ${-140 + i * 24}Q0 ${-172 + i * 28} ${146 + i * 16} ${-140 + i * 24}`,
              seam,
              2,
              0.5,
            ),
          )
          .join(''),
      }),
  );
/** A cap with a peak. */
export const cap = (c: Colour, peak: Colour, badge: string = star(0, -212, 20, '#fff6e0')) =>
  hat(
    () =>
      piece(smooth('-152,-120! -150,-206 -98,-276 0,-296 98,-276 150,-206 152,-120! 80,-158 0,-168 -80,-158'), c, {
        inside: stroke('M0 -296V-168M-70 -286Q-96 -220 -92 -152M70 -286Q96 -220 92 -152', shades(c).dark, 3, 0.5),
      }) +
      badge +
      piece(smooth('-128,-146! -60,-168 0,-172 60,-168 128,-146! 116,-104 60,-112 0,-116 -60,-112 -116,-104'), peak),
  );
/** A sailor's round cap with a ribbon. */
export const sailorCap = (c: Colour, ribbon: Colour) =>
  hat(() =>
    group(
      'translate(24 4) rotate(9)',
      piece(
        [band('106,-170 132,-120 120,-60', [10, 16, 18]), band('116,-174 156,-130 156,-76', [10, 16, 18])],
        ribbon,
      ) +
        piece(smooth('-146,-190 -120,-262 0,-286 120,-262 146,-190 0,-206'), c) +
        piece(smooth('-118,-158! 0,-184 118,-158! 124,-204! 0,-234 -124,-204!'), ribbon, {
          inside: stroke('M-120 -196Q0 -224 120 -196', '#fff', 3),
        }),
    ),
  );
/**
 * Built like the straw hat, with a dark far brim behind the head that meets the near one at the
 * sides.
 */
export const witchHat = (c: Colour, ribbon: Colour, trinket = '#ffe9a8'): Layers => ({
  'head-back': () => piece(smooth('-256,-84 -150,-160 0,-180 150,-160 256,-84 150,-52 0,-44 -150,-52'), shades(c).dark),
  // Crown, band and brim are stacked so that each hides the foot of the one before. The trinket's
  // thread starts at 96,-412, the very tip of the crown, and ends above the star, so all three
  // have to move together.
  head: () =>
    piece(smooth('-146,-150! -116,-236 -66,-310 4,-374 96,-412! 92,-352 100,-300 124,-230 146,-150!'), c, {
      inside:
        soft(band('-90,-180 -44,-280 20,-350', [10, 26, 8]), '#fff', 0.25, 6) +
        fill(lock('-74,-300 10,-290 98,-312', 14) + lock('-34,-344 40,-336 90,-354', 10), shades(c).dark, see(0.5)),
    }) +
    piece(smooth('-147,-146! 0,-184 147,-146! 134,-196! 0,-228 -134,-196!'), ribbon) +
    piece(smooth('-258,-86 -190,-136 -130,-152 0,-180 130,-152 190,-136 258,-86 160,-112 0,-134 -160,-112'), c) +
    star(78, -182, 20, trinket) +
    stroke('M96 -412Q118 -384 114 -356', trinket, 3) +
    star(114, -340, 15, trinket),
});
/**
 * The lower edge curves back up to y -190 in the middle, which leaves the forehead free. The bow
 * is drawn at the origin and only then turned and moved; given its place directly, the rotation
 * would swing it around the head.
 */
export const headscarf = (c: Colour, print?: Paint) =>
  hat(
    () =>
      piece(smooth('-150,-96! -136,-196 -80,-262 0,-276 80,-262 136,-196 150,-96! 92,-166 0,-190 -92,-166'), c, {
        pattern: print,
      }) + group('translate(126 -108) rotate(48)', bow(0, 0, 1.4, c, false)),
  );
/** Soft ears on a band. */
export const catEars = (c: Colour, inner = '#ffc9cf') =>
  hat(
    () =>
      twice(
        () =>
          piece(smooth('44,-206! 66,-276 96,-322! 124,-262 136,-166! 92,-196'), c) +
          fill(smooth('68,-216! 82,-268 97,-296! 112,-256 118,-190!'), inner, see(0.9)),
      ) + piece(band('-142,-120 -86,-190 0,-216 86,-190 142,-120', 15), c),
  );
/**
 * The band is drawn last because it has to cover the feet of the ears, which end near y -200. The
 * tips reach -404, far above the hair top at -230, so a picture needs room for them.
 */
export const bunnyEars = (c: Colour, inner = '#ffd0d6') =>
  hat(
    () =>
      twice(
        () =>
          piece(smooth('34,-204 26,-300 48,-392 80,-404 92,-340 84,-250 74,-196'), c) +
          fill(smooth('46,-224 44,-300 56,-362 70,-370 76,-330 70,-260 62,-220'), inner, see(0.9)),
      ) + piece(band('-142,-120 -86,-190 0,-216 86,-190 142,-120', 15), c),
  );

export const headband = (c: Colour, stripe = '#ff8fa6') =>
  hat(() =>
    piece(band('-140,-104 -80,-166 0,-184 80,-166 140,-104', 24), c, {
      inside: stroke('M-140 -104C-80 -190 80 -190 140 -104', stripe, 5),
    }),
  );
/** A band with a large bow on it. */
export const bowBand = (c: Colour, lace: Colour = CLOTH.white) =>
  hat(
    () =>
      frill(lace, '-134,-142 -84,-206 0,-232 84,-206 134,-142', 22, 16) +
      piece(band('-138,-124 -82,-188 0,-212 82,-188 138,-124', 18), c) +
      group('translate(0 -226)', bow(0, 0, 2.2, c, false)),
  );
/**
 * The arc peaks at y -242.5, an eighth of each end plus three eighths of each control point, so
 * with its width of 12 it just clears the hair top at -230. The cushions come afterwards and cover
 * its ends.
 */
export const earmuffs = (c: Colour, arc = '#d9848f') =>
  hat(
    () =>
      stroke('M-150 -10C-176 -320 176 -320 150 -10', arc, 12) +
      [-1, 1]
        .map(s => {
          // Points on two radii in turn, which smooth joins into a scalloped, fluffy edge. The
          // count must be even, or two outer points would meet where the ring closes.
          const fluff = Array.from({ length: 26 }, (_, i): Point => {
            // Since i stops at 25, the angle never comes full circle and the first point is not
            // repeated.
            const [a, r] = [(i / 26) * 2 * Math.PI, i % 2 ? 47 : 54];
            // Narrowed to 0.86 across, the cushion is an upright oval: about 46 to each side and
            // 54 up and down.
            return [s * 152 + r * 0.86 * Math.cos(a), 24 + r * Math.sin(a)];
          });
          // The shade's middle lies 10 to the right of the cushion's and 12 below it on both
          // sides, so the light falls from the same direction. Mirroring with twice would flip it
          // on one ear.
          return piece(smooth(fluff), c, {
            inside: soft(`M${s * 152 - 20} 36a30 32 0 1 0 60 0a30 32 0 1 0 -60 0`, shades(c).dark, 0.35, 8),
          });
        })
        .join(''),
  );
/** A knitted hat with a pompom. */
export const beanie = (c: Colour, pompom: Colour = CLOTH.white) =>
  hat(() => {
    // The same scalloped ring as on the earmuffs, again with an even count.
    const fluff = Array.from({ length: 22 }, (_, i): Point => {
      const [a, r] = [(i / 22) * 2 * Math.PI, i % 2 ? 33 : 39];
      // Centred at y -322, the pompom reaches down to about -283 and so sits well into the crown,
      // whose top is at -304.
      return [r * Math.cos(a), -322 + r * Math.sin(a)];
    });
    // The ribbed cuff is drawn over the hem of the knitted part, and the pompom last, over the
    // crown.
    return (
      piece(smooth('-152,-116! -148,-220 -90,-292 0,-304 90,-292 148,-220 152,-116!'), c, {
        pattern: PATTERN.knit(shades(c).dark, 2),
      }) +
      piece(smooth('-156,-104! -152,-164 0,-192 152,-164 156,-104! 0,-138'), c, {
        pattern: PATTERN.rib(shades(c).dark, 2),
      }) +
      piece(smooth(fluff), pompom)
    );
  });

/**
 * Scaling happens first, about the frame's origin, then the move down by 20: the middle peak at
 * -268 ends up at about -307. Stones and lines grow by 1.22 too.
 */
export const tiara = (metal: Colour = GOLD, stone = '#ff9dbb') =>
  hat(() =>
    group(
      'translate(0 20) scale(1.22)',
      piece(
        smooth(
          '-96,-170! -84,-214! -58,-196 -40,-238! -18,-212 0,-268! 18,-212 40,-238! 58,-196 84,-214! 96,-170! 0,-200',
        ),
        metal,
      ) +
        [
          [0, -226, 9],
          [-42, -212, 6],
          [42, -212, 6],
          [-80, -194, 5],
          [80, -194, 5],
        ]
          .map(([x, y, r]) => gem(x!, y!, r!, stone))
          .join(''),
    ),
  );
/** Tall spikes of ice or light. */
export const iceCrown = (c: Colour, stone = '#bfe4f7') =>
  hat(
    () =>
      [-104, -66, -28, 28, 66, 104, 0]
        .map((x, i) => {
          // Heights pair with the x list by position, so both must be edited together. The middle
          // spike comes last in both, because its foot overlaps its neighbours at 28 and it has to
          // lie on top.
          const tall = [60, 96, 124, 124, 96, 60, 168][i]!;
          // The feet follow the curve of the head: -214 in the middle, about -167 at x 104.
          const base = -214 + (x * x) / 230;
          // Tips lean outwards by 0.12 of x: the spike at 104 ends near x 116, the middle one
          // stands upright. The pale fill covers the right half of each spike, as if lit from one
          // side.
          return piece(`M${x - 17} ${base}L${x + x * 0.12} ${base - tall}L${x + 17} ${base}L${x} ${base + 12}Z`, c, {
            opacity: 0.92,
            inside: fill(`M${x} ${base + 10}L${x + x * 0.12} ${base - tall}L${x + 17} ${base}Z`, '#fff', see(0.45)),
          });
        })
        .join('') +
      piece(band('-122,-158 -70,-202 0,-218 70,-202 122,-158', 14), shades(c).base) +
      gem(0, -214, 12, stone),
  );
/**
 * Petal colours repeat in turn, so with three of them the fourth flower takes the first again. The
 * list needs at least one colour, as the index is taken modulo its length.
 */
export const flowerCrown = (petals: readonly string[], leaf = '#8fc09a') =>
  hat(() =>
    Array.from({ length: 11 }, (_, i) => {
      // Eleven flowers 27.6 apart run from -138 to 138.
      const x = -138 + i * 27.6;
      // The row drops from -206 in the middle to about -123 at the ends.
      const y = -206 + (x * x) / 230;
      // Each leaf lies under its own flower but is drawn after the flower to its left, which ties
      // the row together.
      return (
        fill(lock(`${x - 18},${y + 10} ${x},${y - 12} ${x + 20},${y + 12}`, 15), leaf) +
        flower(x, y, i % 2 ? 15 : 20, petals[i % petals.length]!, '#ffe9a8')
      );
    }).join(''),
  );
/**
 * The middle shell is last in the list so that it lies over its neighbours, and the pearls follow
 * on top of all shells.
 */
export const shellCrown = (c: Colour, pearl = '#fffaf2') =>
  hat(
    () =>
      [-104, -54, 54, 104, 0]
        .map((x, i) => {
          // Radii pair with the x list by position: small outside, 46 in the middle.
          const r = [24, 34, 34, 24, 46][i]!;
          const y = -214 + (x * x) / 240;
          // A narrow foot of 0.3 r to each side opens to a full r and rises to 1.3 r: the middle
          // shell spans y -191 to about -274.
          const fan: Point[] = [
            [x - r * 0.3, y + r * 0.5, 1],
            [x - r, y - r * 0.2],
            [x - r * 0.7, y - r],
            [x, y - r * 1.3],
            [x + r * 0.7, y - r],
            [x + r, y - r * 0.2],
            [x + r * 0.3, y + r * 0.5, 1],
          ];
          // The four ribs spread from one point at the foot, as on a real scallop.
          return piece(smooth(fan), i % 2 ? shades(c).light : c, {
            inside: [-0.6, -0.2, 0.2, 0.6]
              .map(k => stroke(`M${x} ${y + r * 0.5}L${x + r * k * 1.3} ${y - r * 1.2}`, shades(c).dark, 2.6, 0.6))
              .join(''),
          });
        })
        .join('') + [-130, -80, -28, 28, 80, 130].map(x => gem(x, -190 + (x * x) / 240, 9, pearl, '#e3c8c4')).join(''),
  );
/** A veil that falls behind her to the waist. */
export const veil = (c: Colour = '#ffffff'): Layers => ({
  'head-back': () =>
    piece(
      smooth(
        '-96,-196 -168,-60 -214,200 -236,520 -250,760! -120,800 0,780 120,800 250,760! 236,520 214,200 168,-60 96,-196 0,-222',
      ),
      c,
      {
        opacity: 0.6,
        pattern: PATTERN.lace('#ffffff', 2),
        inside: [-170, -90, 90, 170]
          .map(x => soft(band(`${x * 0.4},-100 ${x * 0.9},300 ${x * 1.2},790`, [4, 20, 34]), '#d9b8c4', 0.3, 6))
          .join(''),
      },
    ),
  // The flowers follow the veil's upper edge from x -112 to 112 and drop from -212 to about -164.
  // They are in the front layer, so they cover that edge.
  head: () =>
    Array.from({ length: 9 }, (_, i) =>
      flower(-112 + i * 28, -212 + (-112 + i * 28) ** 2 / 260, i % 2 ? 14 : 18, '#ffffff', '#f6e2c4'),
    ).join(''),
});
/**
 * Three feathers to a side, each narrowing to a point, are drawn from the top one down, so the
 * lower overlaps the upper. Band and stone follow over them.
 */
export const plumes = (c: Colour = CLOTH.white, stone = '#cfe4f4') =>
  hat(
    () =>
      twice(() =>
        ['96,-150 140,-196 150,-250', '104,-130 160,-160 190,-206', '108,-108 168,-116 206,-146']
          .map(l => piece(band(l, [20, 30, 0]), c))
          .join(''),
      ) +
      piece(band('-128,-146 -74,-196 0,-214 74,-196 128,-146', 12), c) +
      gem(0, -212, 10, stone),
  );

// ---- clips ----

/** On both sides of her head; one is enough for an icon. */
const pair = (draw: () => string) => (isLaidOut() ? draw() : twice(draw));
/** Blossoms with a small hanging chain. */
export const hairpins = (c: string, light = '#ffd0d6') =>
  clipped(() =>
    pair(
      () =>
        flower(108, -196, 17, c, '#ffe3a0') +
        flower(140, -166, 12, light, '#fff') +
        stroke('M132 -150C150 -110 150 -80 146 -50', GOLD.base, 3) +
        dot(148, -88, 6, '#fff8ee') +
        fill('M139 -48a7 10 0 1 0 14 0a7 10 0 1 0 -14 0', c),
    ),
  );
/**
 * Worn on one side only, so there is no pair to reduce for an icon. The round joins keep the gold
 * outline from spiking at the star's points.
 */
export const starClips = (c: string) =>
  clipped(() =>
    [
      [112, -92, 20],
      [126, -50, 15],
    ]
      .map(([x, y, r]) => star(x!, y!, r!, c, `stroke="${GOLD.line}" stroke-width="2" stroke-linejoin="round"`))
      .join(''),
  );
export const ribbon = (c: Colour) => clipped(() => group('translate(98 -176) rotate(34)', bow(0, 0, 1.9, c)));
/**
 * The mirroring wraps the whole group, so the second bow leans the other way.
 */
export const twinRibbons = (c: Colour) =>
  clipped(() => pair(() => group('translate(112 -170) rotate(38)', bow(0, 0, 1.35, c))));
/**
 * The leaves come first so that the flower lies over them; their green is fixed, whatever the
 * petals' colour.
 */
export const singleFlower = (c: string, heart = '#ffe9a8') =>
  clipped(
    () =>
      fill(lock('96,-120 140,-90 156,-60', 18) + lock('110,-160 150,-170 176,-156', 16), '#8fc09a') +
      flower(122, -134, 26, c, heart),
  );
/**
 * Steps of 15 and 20 put the pearls 25 apart; each is 20 across with its rim, which leaves 5
 * between them.
 */
export const pearlClips = () =>
  clipped(
    () =>
      [0, 1, 2, 3].map(i => gem(90 + i * 15, -118 + i * 20, 9, '#fffaf2', '#e3c8c4')).join('') +
      stroke('M82 -124L142 -50', GOLD.base, 3),
  );
/** A long pin with a swinging tassel of beads. */
export const jadePin = (stone = '#a9dcc4') =>
  clipped(
    () =>
      stroke('M56 -250L168 -206', GOLD.base, 7) +
      sparkle(60, -250, 12, GOLD.light) +
      gem(168, -206, 13, stone, GOLD.base) +
      [160, 172, 184]
        .map((x, i) => stroke(`M${x} -198V${-120 + i * 12}`, GOLD.base, 2) + gem(x, -116 + i * 12, 6, stone, GOLD.base))
        .join(''),
  );
