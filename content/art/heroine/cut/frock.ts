/** A dress is a bodice and a skirt that moves by itself, with sleeves and a collar as wanted. */
import type { Colour } from '../colour.ts';
import type { Side } from '../form.ts';
import { type ClothOptions, cloth } from '../paint.ts';
import type { Layers } from '../slots.ts';
import { type BodiceOptions, bodice, chestShade } from './bodice.ts';
import { type Skirt, type SkirtOptions, skirt } from './skirt.ts';
import { type PuffOptions, puff, type SleeveOptions, sleeve } from './sleeve.ts';

export interface FrockOptions {
  bodice?: BodiceOptions & Pick<ClothOptions, 'pattern' | 'fill'> & { colour?: Colour; inside?: () => string };
  skirt: SkirtOptions & { colour?: Colour };
  /** Skirts below the outer one, the lowest last. */
  under?: readonly (SkirtOptions & { colour?: Colour })[];
  /** What lies on the skirt, and on the bodice and waist. */
  onSkirt?: (skirt: Skirt) => string;
  onBodice?: () => string;
  sleeves?: (side: Side) => string;
  collar?: () => string;
  /** Straps and what else lies behind the bodice. */
  behind?: () => string;
}
export function frock(c: Colour, options: FrockOptions): Layers {
  const { under = [], sleeves, collar } = options;
  const { colour: skirtColour = c, ...outer } = options.skirt;
  const { colour: bodyColour = c, inside, pattern, fill, ...body } = options.bodice ?? {};
  const lowest = under.at(-1) ?? options.skirt;
  return {
    'dress-back': () => skirt(lowest.colour ?? c, lowest).back,
    'dress-skirt': () => {
      const top = skirt(skirtColour, outer);
      return (
        [...under]
          .reverse()
          .map(({ colour = c, ...o }) => skirt(colour, o).front)
          .join('') +
        top.front +
        (options.onSkirt?.(top) ?? '')
      );
    },
    dress: () =>
      (options.behind?.() ?? '') +
      cloth(bodice({ hem: (outer.top ?? 508) - 1, ease: 2, ...body }), bodyColour, {
        light: 'body',
        pattern,
        fill,
        inside: chestShade(bodyColour) + (inside?.() ?? ''),
      }) +
      (options.onBodice?.() ?? ''),
    ...(sleeves && { 'dress-sleeve-R': () => sleeves('R'), 'dress-sleeve-L': () => sleeves('L') }),
    ...(collar && { 'dress-neck': collar }),
  };
}
export const puffs = (c: Colour, options?: PuffOptions) => (side: Side) => puff(side, c, options);
export const sleeves = (c: Colour, options?: SleeveOptions) => (side: Side) => sleeve(side, c, options);
