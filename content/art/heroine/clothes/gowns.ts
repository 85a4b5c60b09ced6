/** Dresses that people turn round for. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { frock, puffs, sleeves } from '../cut/frock.ts';
import { fade } from '../cut/skirt.ts';
import { bow, frill, trim } from '../cut/trim.ts';
import { band, mix, type Point, smooth } from '../line.ts';
import { cloth, dot, fill, soft, stroke } from '../paint.ts';
import { flower, PATTERN, sparkle } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/**
 * The belt runs through three points with the middle one 8 lower, so y 501 gives 501, 509, 501 and
 * the line curves round the body. Keep y close to the skirt's top: the default suits a top of 500,
 * and stageDress passes 503 for its top of 506.
 */
const waist = (c: Colour, width = 10, y = 501) => cloth(band(`315,${y} 361,${y + 8} 408,${y}`, width), c);

/** Close to the knee, then opening like a flower. */
export const mermaidGown = (c: Colour, glitter = '#ffe3c0'): Layers => {
  const { light } = shades(c);
  return frock(c, {
    bodice: {
      neck: 'sweet',
      pattern: PATTERN.sparkle(glitter, 0.9),
      // A soft light stripe left of the centre line at x 361. The three widths belong to the three
      // points in order, so a point added to the path needs a width too.
      inside: () => soft(band('330,380 336,440 340,505', [12, 14, 8]), light, 0.5, 4),
    },
    skirt: {
      top: 500,
      hem: 1190,
      slim: true,
      ease: 2,
      flare: 96,
      curve: 4,
      wave: 6,
      sag: 10,
      depth: 1.1,
      pattern: PATTERN.sparkle(glitter, 1.5),
    },
    // The pieces are strings of markup joined end to end, and SVG paints later shapes over earlier
    // ones. The belt comes last so that it lies over the collar piece.
    onBodice: () =>
      cloth(
        smooth('300,372! 322,350 344,355 361,372! 378,355 400,350 421,372! 402,368 380,374 362,394! 344,374 320,368'),
        light,
      ) + waist(GOLD, 11),
  });
};

/**
 * The gown colour, lace and ribbon may each be a plain string or a set of tones such as GOLD,
 * which is why shades(...).base is taken wherever a single tone is needed. The light tone is a
 * string because it goes straight into the fade.
 */
export const princessGown = (
  c: Colour,
  light = '#fff0f0',
  lace: Colour = '#fff5f2',
  ribbon: Colour = '#f08ba8',
): Layers =>
  frock(c, {
    bodice: { neck: 'square', inside: () => fill(smooth('342,362! 380,362! 366,512! 356,512!'), shades(lace).base) },
    skirt: {
      top: 500,
      hem: 1176,
      flare: 158,
      curve: 0.72,
      folds: 9,
      wave: 9,
      sag: 20,
      depth: 0.9,
      fill: fade([shades(c).base, light]),
    },
    // Three rows of lace swags. Each row asks at(y) for the skirt's two edges at its own height,
    // so the swags widen with the skirt and follow along when flare or curve is changed.
    onSkirt: ({ at }) =>
      [0, 1, 2]
        .map(k => {
          // Gives rows at 640, 805 and 970, which leaves the last one well clear of the hem at
          // 1176.
          const y = 640 + k * 165;
          const [r, l] = at(y);
          // Dividing by 3 puts the first and last post exactly on the skirt's edges. With edges at
          // 200 and 500 the posts stand at 200, 300, 400 and 500, and each neighbouring pair
          // carries one swag.
          const posts = [0, 1, 2, 3].map((i): Point => [mix(r, l, i / 3), y]);
          const swags = [0, 1, 2].map(i => {
            const [a, b] = [posts[i]!, posts[i + 1]!];
            // The two inner points hang 34 below the posts, which makes the sag. The numbers after
            // them grow with the row, 30 and 7, then 35 and 8, then 40 and 9, to suit the wider
            // skirt.
            return frill(
              lace,
              [a, [mix(a[0], b[0], 0.3), y + 34], [mix(a[0], b[0], 0.7), y + 34], b],
              30 + k * 5,
              7 + k,
              { pattern: PATTERN.lace(shades(c).shade, 0.55) },
            );
          });
          // Bows come after the swags to cover the points where two swags meet. Only the two inner
          // posts get one, since the outer posts sit on the skirt's edge. Their size goes 0.85,
          // 0.97, 1.09 down the rows.
          return (
            swags.join('') +
            posts
              .slice(1, 3)
              .map(([x]) => bow(x, y + 6, 0.85 + k * 0.12, ribbon))
              .join('')
          );
        })
        .join(''),
    // The bows shrink towards the waist: 0.56, 0.49, 0.42, 0.35. A longer list would need a
    // smaller step, because the size reaches zero at the ninth.
    onBodice: () =>
      [390, 424, 458, 490].map((y, i) => bow(361, y, 0.56 - i * 0.07, ribbon, false)).join('') +
      frill(lace, '311,350 340,357 382,357 411,350', 12, 9) +
      waist(GOLD, 9),
    // puffs returns a function of the side, so it is called at once and the lace edge added to its
    // result. The two edges mirror each other about x 360: 258 pairs with 462, 294 with 426.
    sleeves: side =>
      puffs(light, { size: 30 })(side) +
      frill(lace, side === 'R' ? '258,396 270,400 282,402 294,400' : '426,400 438,402 450,400 462,396', 16, 4),
  });

/** White, with lace from the neck to the wrists. */
export const weddingGown = (c: Colour = '#fffaf5'): Layers => {
  // One pattern serves the bodice, the neck piece, the hem frill and the sleeves, so a change here
  // keeps all the lace alike.
  const lace = PATTERN.lace('#e9d3cb', 0.7);
  const petal = (x: number, y: number, r: number) => flower(x, y, r, '#fff', '#f6e2c4');
  return frock(c, {
    bodice: { neck: 'sweet', pattern: lace },
    skirt: {
      top: 500,
      hem: 1188,
      flare: 150,
      curve: 1.25,
      folds: 9,
      wave: 8,
      sag: 18,
      depth: 0.9,
      fill: fade(['#fffdfa', '#fff1ea']),
    },
    onSkirt: ({ at }) => {
      const y = 1120;
      const [r, l] = at(y);
      // The ends lie on the skirt's edges and the middle hangs 20 lower, so the frill bends the
      // same way as the hem below it.
      const hem: Point[] = [
        [r, y],
        [mix(r, l, 0.3), y + 20],
        [mix(r, l, 0.7), y + 20],
        [l, y],
      ];
      // Scattered by sine and remainder instead of chance, so the gown looks the same at every
      // drawing. Dividing by 15 sets the first and last of the 16 blossoms exactly 20 inside the
      // edges. Heights stay between 982 and 1080: blossom 0 sits at 1080 with radius 7, blossom 1
      // at about 1020 with radius 9.
      const blossoms = Array.from({ length: 16 }, (_, i) =>
        petal(mix(r + 20, l - 20, i / 15), 1080 - 46 * Math.sin(i * 2.1) ** 2 - (i % 3) * 26, 7 + (i % 3) * 2),
      );
      return frill(c, hem, 40, 16, { pattern: lace }) + blossoms.join('');
    },
    // The sheer neck piece reaches from y 380 up to 309 at the sides. It is mirrored about x 361,
    // so each pair of x values adds up to 722; move points in pairs.
    behind: () =>
      cloth(smooth('318,309! 312,340 306,372! 361,380 416,372! 410,340 404,309! 392,330 361,340 330,330'), c, {
        pattern: lace,
        opacity: 0.72,
      }),
    // The three small flowers sit on the belt, left of the centre, and so must follow it in the
    // string.
    onBodice: () => waist('#f6e2c4', 9) + petal(330, 506, 6) + petal(343, 510, 7) + petal(356, 511, 5),
    sleeves: sleeves(c, { length: 1.94, ease: [2, 2, 2, 2], pattern: lace, opacity: 0.78 }),
  });
};

/** A stiff disc of tulle round the hips. */
export const tutu = (c: Colour, glitter = '#ffffff', plume: Colour = CLOTH.white): Layers => {
  // A flat ellipse round x 361 with a scalloped rim. Even points are drawn in to 0.95 of the
  // radius, so a disc of 158 has notches at about 150. The number of points must stay even, or two
  // tips would meet where the outline closes.
  const disc = (y: number, rx: number, ry: number, colour: Colour, opacity: number) => {
    const edge = Array.from({ length: 44 }, (_, i): Point => {
      const a = (i / 44) * 2 * Math.PI;
      const k = i % 2 ? 1 : 0.95;
      return [361 + rx * k * Math.cos(a), y + ry * k * Math.sin(a)];
    });
    // Ray i has the same angle as rim point 2i, so the folds run to the notches and not to the
    // tips. They start 14 above the centre, which makes the disc seem to slope down from the
    // waist.
    const rays = Array.from({ length: 22 }, (_, i) => {
      const a = (i / 22) * 2 * Math.PI;
      return stroke(`M361 ${y - 14}L${361 + rx * Math.cos(a)} ${y + ry * Math.sin(a)}`, shades(colour).dark, 2, 0.28);
    });
    return cloth(smooth(edge), colour, { opacity, inside: rays.join('') });
  };
  // The spread must come first: the two keys after it replace whatever frock gives for the skirt
  // and the back. The discs are stacked from the lowest and widest, 158 at y 604, to the
  // narrowest, 136 at y 584, so that a rim of each shows below the next.
  return {
    ...frock(c, {
      bodice: { neck: 'sweet', hem: 560, ease: 2, pattern: PATTERN.sparkle(glitter, 0.9) },
      skirt: { top: 540, hem: 600, flare: 10 },
      behind: () => stroke('M324 362C322 340 322 326 322 309M398 362C400 340 400 326 400 309', '#fffaf6', 3),
      onBodice: () =>
        ['306,374 322,356 342,360 361,378', '416,374 400,356 380,360 361,378']
          .map(l => frill(plume, l, 12, 6))
          .join('') + sparkle(361, 392, 5, '#fff'),
    }),
    'dress-skirt': () =>
      disc(604, 158, 46, shades(c).shade, 0.75) +
      disc(594, 150, 40, c, 0.85) +
      disc(584, 136, 33, plume, 0.9) +
      cloth(smooth('304,556! 361,566 420,556! 446,582 408,604 361,610 314,604 278,582'), c, {
        pattern: PATTERN.sparkle(glitter, 1),
      }),
    'dress-back': () => '',
  };
};

/** Scales, and a tail fin for a hem. */
export const sirenGown = (c: Colour, fin: Colour, shell: Colour = '#f7c9d8'): Layers => {
  // s mirrors the fin about x 361. The first point lies 4 across the centre line, so the two
  // halves overlap there and leave no gap.
  const finShape = (s: 1 | -1, long: number) =>
    smooth(
      `${361 - s * 4},1010! ${361 + s * 40},1040 ${361 + s * 120},1100 ${361 + s * long},1196! ${361 + s * 90},1180 ${361 + s * 46},1196 361,1150!`,
    );
  // The rays end 45, 82.5 and 120 from the centre. The 150 they are scaled by equals the length
  // given to finShape below, so change both together.
  const rays = (s: 1 | -1) =>
    [0.3, 0.55, 0.8]
      .map(t => stroke(`M361 1020Q${361 + s * 60 * t} 1100 ${361 + s * 150 * t} 1186`, shades(fin).dark, 2, 0.5))
      .join('');
  return frock(c, {
    bodice: { neck: 'sweet', pattern: PATTERN.scales('#ffffff', 0.8) },
    skirt: {
      top: 500,
      hem: 1100,
      slim: true,
      ease: 3,
      flare: 6,
      curve: 2,
      folds: 4,
      wave: 4,
      depth: 0.4,
      pattern: PATTERN.scales('#ffffff', 1.1),
      fill: fade([shades(c).base, shades(fin).base]),
    },
    // The casts are needed because the array literal is typed as number[]. The hip frill comes
    // last and lies over the fins.
    onSkirt: () =>
      [1, -1].map(s => cloth(finShape(s as 1 | -1, 150), fin, { inside: rays(s as 1 | -1) })).join('') +
      frill(fin, '306,560 340,590 380,590 420,556', 30, 9, { opacity: 0.85 }),
    // The shells are 50 wide, so those at 332 and 390 leave 8 between them, and their ribs fan out
    // from the bottom point at y 404. The row of pearls sags with a sine, from about 505 at the
    // ends to 508 near x 362, like the belts of the other gowns.
    onBodice: () =>
      [332, 390]
        .map(x =>
          cloth(smooth(`${x - 25},384 ${x - 16},358 ${x},350 ${x + 16},358 ${x + 25},384 ${x},404`), shell, {
            inside: [-14, -6, 2, 10]
              .map(d => stroke(`M${x} 404L${x + d * 1.6} 352`, shades(shell).dark, 1.6, 0.6))
              .join(''),
          }),
        )
        .join('') +
      [322, 336, 350, 364, 378, 392, 404]
        .map(x => dot(x, 504 + 4 * Math.sin((x - 315) / 30), 4, '#fffaf2', 'stroke="#e3c8c4" stroke-width=".8"'))
        .join(''),
  });
};

/** Clear as frost, with a high collar of ice. */
export const frostGown = (c: Colour, light = '#f4fbff'): Layers =>
  frock(c, {
    bodice: { neck: 'sweet', fill: fade([light, shades(c).base]), pattern: PATTERN.sparkle('#fff', 0.9) },
    skirt: {
      top: 500,
      hem: 1186,
      flare: 120,
      curve: 1.5,
      folds: 9,
      wave: 5,
      sag: 14,
      fill: fade([shades(c).base, light, '#ffffff']),
      pattern: PATTERN.sparkle('#ffffff', 1.8),
    },
    // Frost grows up from the hem like ferns on a window.
    onSkirt: ({ at }) =>
      Array.from({ length: 8 }, (_, i) => {
        // The half step keeps the outer ferns a sixteenth of the width inside the skirt's edges.
        const x = mix(...at(1186), (i + 0.5) / 8);
        // Heights vary between 110 and 200 in a fixed order: the first fern is 110 tall, the
        // second about 191.
        const tall = 110 + 90 * Math.sin(i * 1.9) ** 2;
        const fronds = Array.from({ length: 5 }, (_, k) => {
          // Spreads five fronds from 0.12 to 0.92 of the stem. On a stem of 110 the lowest joins
          // at about 1167 and the highest at about 1079, just under the top at 1070.
          const y = 1180 - (tall * (k + 0.6)) / 5;
          // Shrinks from 20 to 8 towards the tip. It would turn negative from the eighth frond on,
          // so more fronds need a smaller step.
          const reach = 20 - k * 3;
          return `M${x - reach} ${y - reach}L${x} ${y}L${x + reach} ${y - reach}`;
        });
        // The same path is drawn twice, first wide and faint in blue, then narrower in white. The
        // blue left showing at the sides keeps the white frost visible on a pale skirt.
        return (
          stroke(`M${x} 1188V${1180 - tall}${fronds.join('')}`, '#8fb9e6', 3.2, 0.35) +
          stroke(`M${x} 1188V${1180 - tall}${fronds.join('')}`, '#ffffff', 2, 0.95) +
          sparkle(x, 1170 - tall, 5, '#ffffff')
        );
      }).join(''),
    onBodice: () =>
      waist('#e4f2fb', 9) +
      sparkle(361, 508, 6, '#ffffff') +
      ['320,374 340,352 361,376', '402,374 382,352 361,376'].map(l => trim(l, '#ffffff', 4)).join(''),
    behind: () =>
      cloth(smooth('318,309! 308,340 304,374! 361,384 418,374! 414,340 404,309! 388,326 361,334 334,326'), light, {
        opacity: 0.55,
        pattern: PATTERN.sparkle('#fff', 0.7),
      }),
    sleeves: sleeves(light, {
      length: 1.94,
      ease: [2, 2, 3, 7],
      opacity: 0.62,
      pattern: PATTERN.sparkle('#ffffff', 1),
    }),
  });

/** Short, many-layered and loud: for the middle of a stage. */
export const stageDress = (c: Colour, second: Colour, third: Colour): Layers =>
  frock(c, {
    bodice: {
      neck: 'sweet',
      pattern: PATTERN.sparkle('#fff', 0.9),
      inside: () => fill(smooth('340,360! 382,360! 372,508! 350,508!'), '#fffaf6'),
    },
    skirt: { top: 506, hem: 640, flare: 82, curve: 0.9, folds: 8, wave: 9, pattern: PATTERN.sparkle('#ffffff', 1.3) },
    under: [
      { colour: second, top: 506, hem: 690, flare: 92, curve: 0.9, folds: 9, wave: 10 },
      { colour: third, top: 506, hem: 736, flare: 98, curve: 0.9, folds: 10, wave: 11 },
    ],
    // Asking for the edges near the hem of 640 lets the white line keep to the skirt when its
    // flare changes.
    onSkirt: ({ at }) => trim(`${at(634)[0]},630 361,648 ${at(634)[1]},630`, '#ffffff', 3),
    behind: () => stroke('M322 362C320 340 320 326 320 309M400 362C402 340 402 326 402 309', '#fffaf6', 5),
    // Each cross is 10 high and they stand 30 apart, which leaves 20 of plain panel between them.
    // The belt and the bows follow so that they lie on top.
    onBodice: () =>
      [390, 420, 450, 480]
        .map(y => stroke(`M346 ${y}L376 ${y + 10}M376 ${y}L346 ${y + 10}`, shades(second).dark, 2.4))
        .join('') +
      waist(GOLD, 12, 503) +
      bow(314, 514, 1.15, second) +
      bow(361, 362, 0.8, second, false),
  });

/** A witch's dress: dark, with a hem like a starry night. */
export const nightDress = (c: Colour, lining: Colour, star = '#ffe9a8'): Layers =>
  frock(c, {
    bodice: { neck: 'square', ease: 3 },
    skirt: { top: 504, hem: 850, flare: 86, curve: 1, folds: 8, wave: 16, sag: 8, pattern: PATTERN.stars(star, 1.1) },
    under: [{ colour: lining, top: 504, hem: 872, flare: 88, curve: 1, folds: 10, wave: 12 }],
    // The panel goes down to y 540, past the skirt's top at 504, so the bodice ends in a point
    // over the skirt. Laces are drawn on the panel, and the frill then covers its upper end.
    onBodice: () =>
      cloth(smooth('330,400! 361,410 392,400! 398,460 402,520! 361,540! 320,520! 324,460'), lining, { light: 'body' }) +
      [418, 442, 466, 490].map(y => stroke(`M344 ${y}L378 ${y + 12}M378 ${y}L344 ${y + 12}`, star, 2)).join('') +
      frill(lining, '311,350 340,357 382,357 411,350', 10, 9),
    sleeves: sleeves(c, { length: 1.92, ease: [6, 4, 6, 17], cuff: { height: 0.05, ease: 2, colour: lining } }),
  });
