/** Cuts of tops: each takes its colour and gives the slots it fills. */
import { CLOTH, type Colour, shades } from '../colour.ts';
import { type BodiceOptions, bodice, chestShade } from '../cut/bodice.ts';
import { type SleeveOptions, sleeve } from '../cut/sleeve.ts';
import { bow, buttons, hood, shirtCollar, standCollar, trim } from '../cut/trim.ts';
import { edge, edgeLine } from '../form.ts';
import { points, reversed, smooth } from '../line.ts';
import { type ClothOptions, cloth, fill, type Paint, see, stroke } from '../paint.ts';
import { flower, PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/**
 * Both arms share one options object, so a pattern or cuff given here is the same on either side.
 */
const topSleeves = (c: Colour, options: SleeveOptions): Layers => ({
  'top-sleeve-R': () => sleeve('R', c, options),
  'top-sleeve-L': () => sleeve('L', c, options),
});
/**
 * The inside is taken out of the options and added after the chest shading, so a caller's details
 * lie over the shading and cannot replace it. The light, set before the spread, can be overridden.
 */
export const body = (c: Colour, cut: BodiceOptions, { inside = '', ...options }: ClothOptions = {}) =>
  cloth(bodice(cut), c, { light: 'body', ...options, inside: chestShade(c) + inside });

/**
 * The straps are painted first so that their lower ends go under the cloth. The outline then runs
 * along the neckline, down her left side, across at y 560 and back up the right. The right edge is
 * listed from top to bottom, so without reversed the outline would cross itself.
 */
export const camisole = (c: Colour): Layers => ({
  'top-in': () =>
    stroke('M322 373C320 350 318 330 316 309M401 373C404 350 405 330 406 309', shades(c).base, 5) +
    cloth(
      smooth([
        ...points('318,372! 342,362 361,374 382,362 405,372!'),
        ...edgeLine('L', 384, 560, 2),
        [edge('L', 560, 2), 560, 1],
        [edge('R', 560, 2), 560, 1],
        ...reversed(edgeLine('R', 384, 560, 2)),
      ]),
      c,
      { inside: chestShade(c) },
    ),
});

/** Off the shoulders, soft and roomy. */
export const knit = (c: Colour, pattern = PATTERN.knit(shades(c).dark)): Layers => ({
  'top-in': () =>
    body(c, { neck: 'boat', ease: 7, shoulder: 1 }, { pattern }) +
    trim('300,315 330,325 361,328 394,325 424,315', shades(c).shade, 5),
  ...topSleeves(c, {
    ease: [6, 10, 12, 9],
    pattern,
    cuff: { height: 0.16, ease: -5, pattern: PATTERN.rib(shades(c).dark) },
  }),
});

/**
 * The front seam and the buttons share x 361 and must move together. The cuffs have an ease of -6
 * against 7 at the end of the sleeve, which makes the sleeve gather at the wrist.
 */
export const blouse = (c: Colour, tie: Colour = '#f4a7b6'): Layers => ({
  'top-in': () =>
    body(c, { neck: 'crew', ease: 5 }, { inside: stroke('M361 330V536', shades(c).dark, 1, 0.7) }) +
    buttons(361, [400, 436, 472, 506], '#f3dfd6', 2.4),
  ...topSleeves(c, { ease: [4, 6, 7, 7], cuff: { ease: -6 } }),
  'top-neck': () => shirtCollar(c) + bow(361, 326, 0.95, tie),
});

export const shirt = (c: Colour): Layers => ({
  'top-in': () => body(c, { neck: 'crew', ease: 5 }),
  ...topSleeves(c, { length: 0.62, ease: [6, 9, 11, 11], cuff: { height: 0.1, ease: 2 } }),
  'top-neck': () => shirtCollar(c),
});

/**
 * The collar takes its ribs from the dark tone and the body from the softer shade, so the neck
 * stands out although the colour is the same.
 */
export const turtleneck = (c: Colour): Layers => ({
  'top-in': () => body(c, { neck: 'crew', ease: 4 }, { pattern: PATTERN.rib(shades(c).shade) }),
  ...topSleeves(c, { ease: [4, 5, 5, 5], pattern: PATTERN.rib(shades(c).shade) }),
  'top-neck': () => standCollar(c, { pattern: PATTERN.rib(shades(c).dark) }),
});

/**
 * Goes round like the camisole, but with the shoulder straps as part of the outline. The hem dips
 * by 5 in the middle. The pale band is a plain box wider than the chest, and relies on being kept
 * inside the cloth to follow its sides and hem.
 */
export const sportTop = (c: Colour): Layers => ({
  'top-in': () =>
    cloth(
      smooth([
        ...points('318,309! 322,346 361,366 400,346 405,309! 420,313! 414,350 423,384'),
        ...edgeLine('L', 400, 470, 2),
        [edge('L', 474, 2), 474, 1],
        [361, 479],
        [edge('R', 474, 2), 474, 1],
        ...reversed(edgeLine('R', 400, 470, 2)),
        ...points('298,384 308,350 302,313!'),
      ]),
      c,
      { inside: chestShade(c) + fill('M290 458H440V490H290Z', '#fff', see(0.85)) },
    ),
});

/**
 * The pattern is a function of an angle, so the sleeves can have the print turned by 14 while the
 * body keeps it straight. Without one, both calls give undefined and the cloth stays plain.
 */
export const tee = (c: Colour, pattern?: (turn: number) => Paint): Layers => ({
  'top-in': () => body(c, { neck: 'round', ease: 6 }, { pattern: pattern?.(0) }),
  ...topSleeves(c, { length: 0.5, ease: [6, 9, 10], pattern: pattern?.(14) }),
});

/**
 * The badge is finished markup in the figure's coordinates, so another one must be drawn at its
 * final place, near 361,430.
 */
export const hoodie = (c: Colour, badge = flower(361, 430, 13, '#fff', '#ffd58a')): Layers => ({
  // Fills the top slot, not top-in as the other tops with sleeves do. The darker hem strip starts
  // at y 594 and runs on past the hem at 610, so its lower edge is that of the cloth. The badge
  // follows the pocket line and lies over it.
  top: () =>
    body(
      c,
      { neck: 'crew', hem: 610, ease: 15, loose: 0.7, shoulder: 4 },
      {
        inside:
          fill('M250 594H470V624H250Z', shades(c).dark, see(0.45)) +
          stroke('M316 590C322 556 330 540 344 532H380C394 540 402 556 408 590', shades(c).line, 1.5, 0.7) +
          badge,
      },
    ),
  ...topSleeves(c, { ease: [10, 15, 15, 10], cuff: { height: 0.14, ease: -6 } }),
  'top-neck': () => hood(c) + stroke('M348 344C346 366 347 384 345 398M374 344C376 364 375 378 378 392', '#ffffff', 3),
});

/** A knitted waistcoat, worn over a shirt. */
export const knitVest = (c: Colour, border = '#7e93c8'): Layers => ({
  // The neckline is stroked twice along one path, white 4.5 wide and then coloured 1.6 wide, which
  // leaves about 1.45 of white on both sides; change both paths together. There are no sleeves, so
  // those of the shirt below stay as they are.
  chest: () =>
    body(
      c,
      { neck: 'v', hem: 548, ease: 7, shoulder: -4 },
      { pattern: PATTERN.knit(shades(c).dark, 0.9), inside: fill('M270 532H450V560H270Z', shades(c).shade, see(0.8)) },
    ) +
    trim('324,306 340,342 361,378! 383,342 398,306', CLOTH.white, 4.5) +
    trim('324,306 340,342 361,378! 383,342 398,306', border, 1.6),
});
