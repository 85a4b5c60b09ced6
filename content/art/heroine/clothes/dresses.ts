/** Dresses for the day. */
import { CLOTH, type Colour, GOLD, shades } from '../colour.ts';
import { frock, puffs, sleeves } from '../cut/frock.ts';
import { bow, buttons, frill, roundCollar, shirtCollar, standCollar, stitch, trim } from '../cut/trim.ts';
import { band, lock, mix, type Point, smooth } from '../line.ts';
import { cloth, fill, type Paint, see, stroke } from '../paint.ts';
import { flower, PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/**
 * Draws a waistband that dips 7 units at x 361, the middle line used throughout these dresses. The
 * default y of 502 gives a middle of 509, and anything placed on the sash has to allow for that
 * dip.
 */
const sash = (c: Colour, y = 502, width = 12) => cloth(band(`315,${y} 361,${y + 7} 408,${y}`, width), c);
/**
 * Two curved strokes from the neckline at y 362 up to the shoulders at 309.
 */
const straps = (c: string, width = 5) =>
  stroke('M324 362C322 340 320 326 320 309M398 362C402 340 402 326 402 309', c, width);

/**
 * The lace underskirt shows because its hem is 24 units lower than the skirt's (796 against 772)
 * and its flare is a little wider. Shortening one without the other changes how much lace peeps
 * out.
 */
export const party = (c: Colour, light: Colour = '#ffc2d2', lace: Colour = '#ffe0e6'): Layers =>
  frock(c, {
    bodice: { neck: 'square', shoulder: -3, pattern: PATTERN.sparkle('#fff', 0.8) },
    skirt: {
      colour: light,
      top: 506,
      hem: 772,
      flare: 74,
      folds: 8,
      wave: 9,
      pattern: PATTERN.sparkle('#ffffff', 1.2),
    },
    under: [{ colour: lace, top: 506, hem: 796, flare: 78, folds: 9, wave: 9, opacity: 0.85 }],
    // The sash lies across the join, since the skirt starts at 506. The bow follows it in the
    // string and so sits on top.
    onBodice: () => sash('#fff0f2', 504, 13) + bow(398, 512, 0.9, '#fff0f2'),
    sleeves: puffs(light, { opacity: 0.95 }),
  });

/** Long, and nothing else: no lace, no bow, no train. */
export const plain = (c: Colour): Layers =>
  frock(c, {
    bodice: { neck: 'crew', ease: 3 },
    skirt: { top: 506, hem: 1010, flare: 52, curve: 1.1, folds: 6, wave: 6, sag: 14 },
    // A thin line that dips to 509 in the middle marks the waist in place of a sash.
    onBodice: () => stroke('M315 504Q361 514 408 504', shades(c).line, 1.4, 0.7),
    sleeves: sleeves(c, { length: 0.34, ease: [4, 7, 9] }),
  });

/**
 * The same print goes to bodice, skirt and hem frill, so the three read as one cloth.
 */
export const sundress = (c: Colour, print: Paint, tie = '#f4a58f'): Layers =>
  frock(c, {
    bodice: { neck: 'sweet', pattern: print },
    skirt: { top: 498, hem: 990, flare: 84, curve: 1.2, folds: 7, wave: 10, sag: 16, pattern: print },
    // The frill hangs from the two real hem corners, so it keeps to the skirt when flare or length
    // changes.
    onSkirt: ({ hemR: a, hemL: b }) => {
      // Mixes x between the corners but fixes y at 1000, ten below the hem setting of 990. With
      // corners at x 260 and 460, the inner points would fall at 320 and 400. A new hem length
      // needs a new y here.
      const along = (t: number): Point => [mix(a[0], b[0], t), 1000];
      return frill(c, [a, along(0.3), along(0.7), b], 34, 11, { pattern: print });
    },
    // The straps go in as `behind` and not with the bodice details, which keeps them apart from
    // the sash.
    behind: () => straps(tie),
    onBodice: () => sash(tie, 500, 10),
  });

/** Buttoned down the front, with a collar. */
export const shirtDress = (c: Colour, print?: Paint, belt: Colour = '#b9786a'): Layers =>
  frock(c, {
    bodice: { neck: 'crew', ease: 4, pattern: print },
    skirt: { top: 508, hem: 850, flare: 44, folds: 6, wave: 5, pattern: print },
    // The button line ends at 856, just past the hem setting of 850, and the buttons sit 60 apart.
    // These are fixed heights, so they must be changed by hand along with the hem.
    onSkirt: () =>
      stroke('M362 516V856', shades(c).line, 1.2, 0.6) + buttons(362, [560, 620, 680, 740, 800], GOLD.base, 4),
    // The buckle comes last to lie over the belt. Its box is centred on 361,513, which is the
    // belt's lowest point: 506 plus the sash's dip of 7.
    onBodice: () =>
      buttons(361, [350, 390, 430, 470], GOLD.base, 3.4) +
      sash(belt, 506, 13) +
      `<rect x="350" y="504" width="22" height="18" rx="4" fill="none" stroke="${GOLD.base}" stroke-width="3.4"/>`,
    sleeves: sleeves(c, {
      length: 0.66,
      ease: [5, 8, 10, 10],
      pattern: print,
      cuff: { height: 0.1, ease: 2, colour: CLOTH.white },
    }),
    collar: () => shirtCollar(CLOTH.white),
  });

/** A pinafore over a white blouse. */
export const pinafore = (c: Colour, pattern?: Paint, hem = 760): Layers =>
  frock(c, {
    bodice: { neck: 'crew', ease: 4, colour: CLOTH.white },
    skirt: { top: 506, hem, flare: 40, folds: 5, wave: 4, pattern },
    // The bodice itself is the white blouse, and the bib and straps in the dress colour are
    // painted over it. Buttons come after both, at y 414, to cover the places where straps meet
    // bib.
    onBodice: () =>
      cloth(smooth('326,404! 361,410 396,404! 404,456 408,510! 361,518 314,510! 318,456'), c, {
        light: 'body',
        pattern,
      }) +
      cloth([band('328,408 326,360 316,306', 13), band('394,408 398,360 408,306', 13)], c, { pattern }) +
      buttons(330, [414], GOLD.base, 4.6) +
      buttons(392, [414], GOLD.base, 4.6) +
      stitch('M336 440H386V478Q361 488 336 478Z', '#fff1cf'),
    sleeves: puffs(CLOTH.white, { size: 25, length: 0.5 }),
    collar: () => roundCollar(CLOTH.white),
  });

/** A sailor's collar and a pleated skirt. */
export const sailorDress = (c: Colour, navy: Colour, knot: Colour): Layers => {
  // Draws one half of the collar for s -1 and the other for s 1 from the same numbers, so the
  // halves can't drift apart.
  const collar = () =>
    [-1, 1]
      .map(s => {
        // Turns a distance from the middle line into an x on the current side: 26 gives 335 or
        // 387.
        const x = (d: number) => 361 + s * d;
        // Both flaps share the point at distance 0, y 396, where they meet. Below it their tips
        // end at 353 and 369, leaving a small gap.
        const flap: Point[] = [
          [x(26), 290, 1],
          [x(64), 306],
          [x(74), 332],
          [x(50), 352],
          [x(8), 408, 1],
          [x(0), 396, 1],
          [x(20), 344],
        ];
        return (
          cloth(smooth(flap), navy, { light: 0.5 }) + trim(`${x(64)},332 ${x(46)},342 ${x(10)},396`, '#ffffff', 2.2)
        );
      })
      .join('');
  return frock(c, {
    bodice: { neck: 'v', ease: 4, inside: () => fill('M320 300H402V372H320Z', '#fffaf6') },
    skirt: { colour: navy, top: 512, hem: 744, flare: 46, folds: 10, wave: 4, sag: 9, depth: 1.1 },
    // `at(y)` gives the skirt's two edges at that height, smaller x first, so the stripes follow
    // the flare.
    onSkirt: ({ at }) => {
      // Ends are pulled in by 1 to stay on the cloth, and the middle drops 10 below them to echo
      // the sagging hem. The stripes at 718 and 727 sit above the hem setting of 744.
      const hem = (y: number) =>
        trim(`${at(y)[0] + 1},${y - 1} 361,${y + 9} ${at(y)[1] - 1},${y - 1}`, '#ffffff', 2.6, 0.9);
      return hem(718) + hem(727);
    },
    onBodice: () => sash(navy, 506, 12),
    sleeves: sleeves(c, { length: 0.52, ease: [5, 8, 9], cuff: { height: 0.14, ease: 2, colour: navy } }),
    // The knot at 361,408 covers the gap between the two collar tips, so it must come after the
    // collar.
    collar: () => collar() + bow(361, 408, 1.05, knot),
  });
};

/** Layers of frills, for afternoons with cake. */
export const teaDress = (c: Colour, lace: Colour = CLOTH.white, print?: Paint, ribbon: Colour = '#c95f7c'): Layers =>
  frock(c, {
    bodice: {
      neck: 'square',
      pattern: print,
      // A lace panel down the front, narrowing from 50 units wide at the neck to 26 at the waist.
      inside: () => fill(smooth('336,350! 386,350! 374,508! 348,508!'), shades(lace).base),
    },
    skirt: { top: 504, hem: 800, flare: 118, curve: 0.75, folds: 8, wave: 7, sag: 16, pattern: print },
    under: [{ colour: lace, top: 504, hem: 826, flare: 122, curve: 0.75, folds: 12, wave: 9, sag: 16 }],
    onSkirt: ({ at }) => {
      // Gives four points across the skirt, with the ends 2 in from the edges and the inner pair
      // halfway to the middle and 14 lower. If the edges were 240 and 482, the x values would be
      // 242, 300.5, 421.5 and 480.
      const row = (y: number): Point[] => [
        [at(y)[0] + 2, y - 4],
        [mix(at(y)[0], 361, 0.5), y + 10],
        [mix(at(y)[1], 361, 0.5), y + 10],
        [at(y)[1] - 2, y - 4],
      ];
      // The ribbon runs one unit higher than the frill and is painted over it, hiding the gathered
      // edge; the bow then covers the ribbon's middle.
      return (
        frill(lace, row(752), 17, 15, { pattern: PATTERN.lace(shades(c).shade, 0.5) }) +
        trim(row(751), shades(ribbon).base, 4) +
        bow(361, 762, 0.9, ribbon)
      );
    },
    // The four bows shrink towards the waist, from 0.5 down to 0.35. The sash is added last and
    // lies over whatever reaches it.
    onBodice: () =>
      [392, 424, 456, 486].map((y, i) => bow(361, y, 0.5 - i * 0.05, ribbon, false)).join('') +
      frill(lace, '311,350 340,357 382,357 411,350', 11, 9) +
      sash(ribbon, 502, 10),
    // `puffs` returns a function of the side, so it is called here and a frill for the same arm is
    // added. The right arm is the one with the smaller x values.
    sleeves: side =>
      puffs(c, { size: 29, pattern: print })(side) +
      frill(lace, side === 'R' ? '258,398 270,402 282,404 294,402' : '426,402 438,404 450,402 462,398', 14, 4),
    collar: () => standCollar(lace, { pattern: PATTERN.lace(shades(c).shade, 0.45) }) + bow(361, 322, 0.7, ribbon),
  });

/** A waitress's frock with a white apron sewn on. */
export const apronDress = (c: Colour, apron: Colour = CLOTH.white): Layers =>
  frock(c, {
    bodice: { neck: 'crew', ease: 4 },
    skirt: { top: 506, hem: 764, flare: 72, curve: 1, folds: 7, wave: 6 },
    under: [{ colour: apron, top: 506, hem: 782, flare: 74, curve: 1, folds: 11, wave: 8 }],
    // Ignores the skirt measurements and uses fixed points, so the apron keeps its shape if the
    // skirt's flare or hem is altered.
    onSkirt: () => {
      // The last five points of the lower edge are repeated, in reverse order, in the frill below.
      // Move one and the other must move too, or the frill comes away from the apron.
      const skirtFront = '326,510! 361,516 398,510! 424,600 430,690 400,722 361,730 322,722 292,690 298,600';
      return (
        cloth(smooth(skirtFront), apron) +
        frill(apron, '292,690 322,722 361,730 400,722 430,690', 14, 12) +
        stitch('M338 590H386V640Q361 654 338 640Z', shades(apron).dark)
      );
    },
    // Bib first, then a frill on either side mirrored about 361, then the sash, which covers the
    // seam between the bib and the apron's skirt.
    onBodice: () =>
      cloth(smooth('330,392! 361,398 392,392! 400,450 404,508! 361,514 318,508! 322,450'), apron, { light: 'body' }) +
      frill(apron, '318,312 312,350 320,396', 12, 5) +
      frill(apron, '404,312 410,350 402,396', 12, 5) +
      sash(apron, 504, 13),
    sleeves: puffs(c, { size: 28 }),
    collar: () => roundCollar(apron) + bow(361, 340, 0.75, '#d9606a'),
  });

/** Petals instead of cloth. */
export const petalDress = (c: Colour, tip: Colour, leaf: Colour = '#8fc09a'): Layers => {
  // Lays n petals in a fan and returns them as one string; later petals overlap earlier ones from
  // left to right.
  const petals = (y: number, long: number, spread: number, n: number, colour: Colour) =>
    Array.from({ length: n }, (_, i) => {
      // Spreads t from -1 to 1. With 7 petals, i 0, 3 and 6 give -1, 0 and 1; a lone petal gets 0,
      // which avoids dividing by zero.
      const t = n === 1 ? 0 : (i / (n - 1)) * 2 - 1;
      // Roots are gathered to 42% of the spread while tips use the whole of it. For a spread of
      // 138 the first petal starts near 303 and ends at 223.
      const [x, end] = [361 + t * spread * 0.42, 361 + t * spread];
      // Half-width at the broadest part, larger than the spacing of the tips in the rows used
      // here, so neighbours overlap. A spread of 138 with 7 petals gives about 29.6.
      const w = (spread / n) * 1.5;
      // The outermost petals are a tenth shorter: with length 260 they reach 234, which rounds off
      // the hem.
      const shape: Point[] = [
        [x - w * 0.3, y],
        [mix(x, end, 0.6) - w, y + long * 0.6],
        [end, y + long * (1 - 0.1 * t * t), 1],
        [mix(x, end, 0.6) + w, y + long * 0.6],
        [x + w * 0.3, y],
      ];
      return cloth(smooth(shape), colour, {
        inside: fill(
          lock(`${x},${y} ${mix(x, end, 0.6)},${y + long * 0.5} ${end},${y + long * 0.9}`, 5),
          shades(colour).dark,
          see(0.35),
        ),
      });
    }).join('');
  return {
    ...frock(c, {
      bodice: { neck: 'sweet' },
      skirt: { colour: shades(tip).base, top: 500, hem: 700, flare: 70, curve: 0.8, folds: 7, wave: 10 },
      // The longest row is painted first and shorter ones over it, reaching about 766, 720, 652
      // and 560 in the middle. In the opposite order the long petals would hide the short ones.
      onSkirt: () =>
        petals(506, 260, 138, 7, tip) +
        petals(504, 216, 110, 6, c) +
        petals(502, 150, 84, 5, shades(c).light) +
        petals(500, 60, 56, 7, leaf),
      // Five upright petals whose tips alternate between y 352 and 362, with the colour changing
      // in step. The flower goes on last, over their lower part.
      onBodice: () =>
        [316, 336, 361, 386, 406]
          .map((x, i) =>
            cloth(
              smooth(`${x - 14},404 ${x},${352 + (i % 2) * 10}! ${x + 14},404 ${x},430!`),
              i % 2 ? tip : shades(c).light,
            ),
          )
          .join('') + flower(361, 404, 8, '#fff6ef', '#ffd873'),
    }),
  };
};
