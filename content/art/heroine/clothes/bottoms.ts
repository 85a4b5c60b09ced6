/** Cuts of skirts and trousers. */
import { type Colour, GOLD, shades } from '../colour.ts';
import { type SkirtOptions, skirt } from '../cut/skirt.ts';
import { buttons, stitch } from '../cut/trim.ts';
import { type TrouserOptions, trousers } from '../cut/trousers.ts';
import { edge } from '../form.ts';
import { band, lock } from '../line.ts';
import { cloth, fill, type Paint, see, soft } from '../paint.ts';
import { PATTERN } from '../pattern.ts';
import type { Layers } from '../slots.ts';

/** They go into boots. */
export const slimLegs = (c: Colour, options: TrouserOptions): Layers => ({ trousers: () => trousers(c, options) });
const plainSkirt = (c: Colour, options: SkirtOptions, over = () => ''): Layers => {
  // The cut is made once for each layer because front and back are drawn separately. Both calls
  // take the same options, which keeps the two halves matching. What over returns lies on the
  // front alone.
  return { skirt: () => skirt(c, options).front + over(), 'skirt-back': () => skirt(c, options).back };
};

/**
 * Shorts are the trouser cut with its hem raised to 724; they use the same layer as the slim
 * trousers.
 */
export const underShorts = (c: Colour) => slimLegs(c, { top: 530, hem: 724, ease: [2, 2, 4], seam: false });

/**
 * The ends follow the body's edge with 4 units of ease, while the middle hangs lower. For y = 512
 * the sides run from 510 to 526, with both curves pulled down by another 8 at their control point.
 */
const waistband = (c: Colour, y = 512) =>
  fill(
    `M${edge('R', y, 4)} ${y - 2}Q361 ${y + 6} ${edge('L', y, 4)} ${y - 2}V${y + 14}Q361 ${y + 22} ${edge('R', y + 12, 4)} ${y + 14}Z`,
    shades(c).shade,
  );
const worn = (hem: number) =>
  soft(band(`316,700 322,860 316,${hem}`, [20, 26, 22]), '#fff', 0.28, 8) +
  soft(band(`404,700 396,860 400,${hem}`, [20, 26, 22]), '#fff', 0.28, 8);
/**
 * The waistband sags to about 530 in the middle, which is where the stitching of the fly begins,
 * and the button at 523 lies on the band. Moving the band means moving these numbers as well.
 */
const denimDetails = (c: Colour) =>
  stitch('M300 548C306 566 322 572 336 566M424 548C418 566 402 572 388 566M366 530V590Q366 604 357 610') +
  waistband(c) +
  buttons(361, [523], GOLD.base, 3.6);
/**
 * Wide legs have a layer key of their own, apart from the 'trousers' key of the slim cuts. The
 * worn streaks stop at 1100, 50 above the hem.
 */
export const wideJeans = (c: Colour): Layers => ({
  'trousers-wide': () =>
    trousers(c, { ease: [3, 5, 20], hem: 1150, pattern: PATTERN.denim('#ffffff'), inside: worn(1100) }) +
    denimDetails(c),
});
/**
 * Shares denimDetails with wideJeans, but uses the slim layer, a closer leg and a hem at 1110.
 */
export const slimJeans = (c: Colour): Layers => ({
  trousers: () => trousers(c, { ease: [3, 2, 2], hem: 1110, pattern: PATTERN.denim('#ffffff') }) + denimDetails(c),
});
export const leggings = (c: Colour, stripe = '#ff8fa6'): Layers => {
  // The stripe follows the leg through four heights, set inside the edge by 5 units, or by 4 at
  // 1090. Since it is measured from the body, it moves along if the figure's outline changes.
  const side = (s: 'R' | 'L') =>
    band(
      [560, 700, 905, 1090].map(y => [edge(s, y, y > 1000 ? -4 : -5), y] as const),
      7,
    );
  return slimLegs(c, {
    top: 520,
    hem: 1096,
    ease: [2, 1.5, 1.5],
    seam: false,
    inside: fill(side('R'), stripe) + fill(side('L'), stripe),
  });
};
/**
 * Each pocket is drawn before its flap, which is two units wider on both sides and covers the
 * pocket's upper edge. For x = 282 the pocket spans 282 to 322, the flap 280 to 324, and the
 * button sits at 302.
 */
export const cargo = (c: Colour): Layers => ({
  'trousers-wide': () =>
    trousers(c, { top: 530, hem: 1140, ease: [5, 12, 16] }) +
    [282, 398]
      .map(
        x =>
          cloth(`M${x} 800h40v58q-20 6 -40 0Z`, c) +
          cloth(`M${x - 2} 796h44v16h-44Z`, c) +
          buttons(x + 20, [806], GOLD.base, 2.6),
      )
      .join(''),
});

export const pencil = (c: Colour): Layers => {
  const { dark } = shades(c);
  // The flare is negative, so this skirt narrows towards the hem. The dark slit runs on to 850,
  // past the hem at 838, so that no strip of cloth closes it at the bottom.
  return plainSkirt(c, {
    top: 506,
    hem: 838,
    flare: -14,
    curve: 2,
    folds: 3,
    wave: 0,
    sag: 6,
    depth: 0.35,
    inside:
      fill('M344 742L352 850H338Z', dark) +
      fill(lock('292,626 330,640 372,636', 6) + lock('436,640 404,652 380,650', 5), dark, see(0.5)),
  });
};
export const pleated = (c: Colour, pattern?: Paint, hem = 742) =>
  plainSkirt(c, { top: 520, hem, flare: 40, folds: 9, wave: 5, sag: 9, depth: 1.1, pattern });
/**
 * The buttons go through over and so lie on top of the folds. Their heights are fixed and end 30
 * above the hem; a different hem needs a different list.
 */
export const buttoned = (c: Colour, pattern?: Paint) =>
  plainSkirt(c, { top: 512, hem: 770, flare: 20, folds: 4, wave: 3, sag: 10, depth: 0.7, pattern }, () =>
    buttons(361, [540, 580, 620, 660, 700, 740], GOLD.base, 4),
  );
export const midi = (c: Colour, pattern?: Paint, hem = 930) =>
  plainSkirt(c, { top: 510, hem, flare: 62, curve: 1.2, wave: 6, sag: 14, pattern });
