/** Crowns, bands and clips, in the head's frame. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { bow, frill } from '../cut/trim.ts';
import { isLaidOut } from '../form.ts';
import { twice } from '../hair.ts';
import { band, lock, type Point, smooth } from '../line.ts';
import { dot, fill, group, see, soft, stroke } from '../paint.ts';
import { flower, PATTERN, sparkle, star } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import { felt, hat } from './hats.ts';

/**
 * Wraps a drawing function in the `clip` slot without calling it, so shapes and the `isLaidOut`
 * test inside `pair` run when the layer is drawn and not when the clip is made.
 */
const clipped = (draw: () => string): Layers => ({ clip: draw });
/**
 * Builds a dot with a 2-unit rim by passing raw SVG attributes. `rim` is spliced into a quoted
 * attribute, so it must be a plain colour string.
 */
const gem = (x: number, y: number, r: number, colour: string, rim = '#fff') =>
  dot(x, y, r, colour, `stroke="${rim}" stroke-width="2"`);

/**
 * The stripe goes through `inside`, as part of the felt piece. Its curve peaks at about y -168.5,
 * lower than the band's own top point at -184, so it runs along the lower side of the band.
 */
export const headband = (c: Colour, stripe = '#ff8fa6') =>
  hat(() =>
    felt(band('-140,-104 -80,-166 0,-184 80,-166 140,-104', 24), c, {
      inside: stroke('M-140 -104C-80 -190 80 -190 140 -104', stripe, 5),
    }),
  );
/** A band with a large bow on it. */
export const bowBand = (c: Colour, lace: Colour = CLOTH.white) =>
  hat(
    () =>
      frill(lace, '-134,-142 -84,-206 0,-232 84,-206 134,-142', 22, 16) +
      felt(band('-138,-124 -82,-188 0,-212 82,-188 138,-124', 18), c) +
      group('translate(0 -226)', bow(0, 0, 2.2, c, false)),
  );
/**
 * Outline and stones share one group, so they move and grow together: a point at y lands at 20 +
 * 1.22y. The middle peak at -268 therefore ends up near -307, and the largest stone's radius of 9
 * becomes about 11.
 */
export const tiara = (metal: Colour = GOLD, stone = '#ff9dbb') =>
  hat(() =>
    group(
      'translate(0 20) scale(1.22)',
      felt(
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
          // Heights are matched to the x list by index, so a new spike needs an entry in both. The
          // middle spike (x 0, height 168) comes last in order to be painted over its neighbours.
          const tall = [60, 96, 124, 124, 96, 60, 168][i]!;
          // A parabola bends the row round the head: x 0 gives -214, while x 104 gives about -167.
          const base = -214 + (x * x) / 230;
          // Tips lean outwards by 12% of x, so the spike at 104 points to about 116.5 and the
          // middle one stands straight. The white fill covers the half to the right of the centre
          // line as a highlight.
          return felt(`M${x - 17} ${base}L${x + x * 0.12} ${base - tall}L${x + 17} ${base}L${x} ${base + 12}Z`, c, {
            opacity: 0.92,
            inside: fill(`M${x} ${base + 10}L${x + x * 0.12} ${base - tall}L${x + 17} ${base}Z`, '#fff', see(0.45)),
          });
        })
        .join('') +
      felt(band('-122,-158 -70,-202 0,-218 70,-202 122,-158', 14), shades(c).base) +
      gem(0, -214, 12, stone),
  );
/**
 * Colours repeat in turn along the row. `petals` must hold at least one colour, because an empty
 * list makes the index NaN and the colour undefined.
 */
export const flowerCrown = (petals: readonly string[], leaf = '#8fc09a') =>
  hat(() =>
    Array.from({ length: 11 }, (_, i) => {
      // Eleven flowers run from -138 to 138, with the sixth (i 5) at 0.
      const x = -138 + i * 27.6;
      // The ends sit lower than the middle: about -123 against -206. A leaf is painted just before
      // its own flower, so it lies under that one but over the edge of the flower to its left.
      const y = -206 + (x * x) / 230;
      return (
        fill(lock(`${x - 18},${y + 10} ${x},${y - 12} ${x + 20},${y + 12}`, 15), leaf) +
        flower(x, y, i % 2 ? 15 : 20, petals[i % petals.length]!, '#ffe9a8')
      );
    }).join(''),
  );
export const shellCrown = (c: Colour, pearl = '#fffaf2') =>
  hat(
    () =>
      [-104, -54, 54, 104, 0]
        .map((x, i) => {
          // Matched by index to the x list; the middle shell is the largest, at 46, and is painted
          // last over the others.
          const r = [24, 34, 34, 24, 46][i]!;
          const y = -214 + (x * x) / 240;
          // The outline runs up one side and down the other, scaled by r. For the middle shell the
          // top is at about -274 and the foot at -191, and the two foot points carry the mark 1.
          const fan: Point[] = [
            [x - r * 0.3, y + r * 0.5, 1],
            [x - r, y - r * 0.2],
            [x - r * 0.7, y - r],
            [x, y - r * 1.3],
            [x + r * 0.7, y - r],
            [x + r, y - r * 0.2],
            [x + r * 0.3, y + r * 0.5, 1],
          ];
          // Four ribs spread from the middle of the foot towards the upper edge.
          return felt(smooth(fan), i % 2 ? shades(c).light : c, {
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
    felt(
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
  // The blossoms have their own layer apart from the cloth in `head-back`. Nine of them run from x
  // -112 to 112, dropping from -212 in the middle to about -164 at the ends.
  head: () =>
    Array.from({ length: 9 }, (_, i) =>
      flower(-112 + i * 28, -212 + (-112 + i * 28) ** 2 / 260, i % 2 ? 14 : 18, '#ffffff', '#f6e2c4'),
    ).join(''),
});
/**
 * Feathers are painted first, then the band, then the stone, so the front pieces lie on top. The
 * widths 20, 30, 0 let a feather swell and then end in a point.
 */
export const plumes = (c: Colour = CLOTH.white, stone = '#cfe4f4') =>
  hat(
    () =>
      twice(() =>
        ['96,-150 140,-196 150,-250', '104,-130 160,-160 190,-206', '108,-108 168,-116 206,-146']
          .map(l => felt(band(l, [20, 30, 0]), c))
          .join(''),
      ) +
      felt(band('-128,-146 -74,-196 0,-214 74,-196 128,-146', 12), c) +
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
 * There is no `pair` here, so the two stars stay on one side of her head.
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
/**
 * The bow is drawn round the origin and SVG turns it before moving it, so it tilts about its own
 * knot.
 */
export const ribbon = (c: Colour) => clipped(() => group('translate(98 -176) rotate(34)', bow(0, 0, 1.9, c)));
/**
 * Goes through `pair`, so an icon gets one bow and a worn pair gets two.
 */
export const twinRibbons = (c: Colour) =>
  clipped(() => pair(() => group('translate(112 -170) rotate(38)', bow(0, 0, 1.35, c))));
export const singleFlower = (c: string, heart = '#ffe9a8') =>
  clipped(
    () =>
      fill(lock('96,-120 140,-90 156,-60', 18) + lock('110,-160 150,-170 176,-156', 16), '#8fc09a') +
      flower(122, -134, 26, c, heart),
  );
/**
 * The gold bar is painted after the pearls and crosses them close to their centres.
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
