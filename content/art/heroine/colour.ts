/** A whole palette grows out of one colour, so that a garment in a new colour needs nothing else. */
import { mix } from './line.ts';

/** Shades of one material, from the glaze of its shadows to the line around it. */
export interface Shades {
  glaze: string;
  base: string;
  shade: string;
  dark: string;
  light: string;
  line: string;
}
export type Colour = string | Shades;

type Rgb = [number, number, number];
export const rgb = (hex: string): Rgb => [1, 3, 5].map(i => Number.parseInt(hex.slice(i, i + 2), 16)) as Rgb;
export const hex = (colour: readonly number[]) =>
  `#${colour
    .map(v =>
      Math.round(Math.max(0, Math.min(255, v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export const blend = (a: string, b: string, t: number) => hex(rgb(a).map((v, i) => mix(v, rgb(b)[i]!, t)));
export const multiply = (a: string, b: string) => hex(rgb(a).map((v, i) => (v * rgb(b)[i]!) / 255));
const brightness = ([r, g, b]: Rgb) => r * 0.3 + g * 0.59 + b * 0.11;

/** A cloth's shadow is its own hue, deeper and richer; white leans towards rose, icy tones towards blue, grey towards plum. */
function glaze(colour: string): string {
  const c = rgb(colour);
  const light = brightness(c);
  const richness = (Math.max(...c) - Math.min(...c)) / 255;
  const deep = hex(c.map(v => (light + (v - light) * 1.9) * 0.62));
  const lean = Math.max(0.34, 0.9 * (1 - richness * (light > 170 ? 4 : 2)));
  const pale = c[2] > c[0] + 4 ? '#8496cc' : '#d87a80';
  return blend(deep, light > 170 ? pale : '#8c3f66', lean);
}

export function shades(colour: Colour): Shades {
  if (typeof colour !== 'string') return colour;
  return {
    glaze: glaze(colour),
    base: colour,
    shade: multiply(colour, '#f4dfe1'),
    dark: multiply(colour, '#dcb6c2'),
    light: blend(colour, '#fffaf4', 0.5),
    line: blend(multiply(colour, '#a67c90'), '#6b3f55', 0.35),
  };
}

export const isDark = (colour: string) => rgb(colour)[1] < 125;

export const SKIN: Shades = {
  glaze: '#d98f78',
  base: '#fde6d8',
  shade: '#f6c9b4',
  dark: '#e9a994',
  light: '#fff6ef',
  line: '#c98774',
};
export const GOLD: Shades = {
  glaze: '#a8702c',
  base: '#eccb84',
  shade: '#d8ab5c',
  dark: '#b98a45',
  light: '#fff3cf',
  line: '#a97f45',
};
export const SILVER: Shades = {
  glaze: '#8a86a8',
  base: '#dfe0ec',
  shade: '#c2c4d8',
  dark: '#9a9cb8',
  light: '#ffffff',
  line: '#8486a2',
};

/** Named cloth colours; any other hex value does as well. */
export const CLOTH = {
  white: '#fffaf6',
  cream: '#fff4e8',
  blush: '#f7bcc4',
  rose: '#e8909e',
  berry: '#c95f7c',
  red: '#d9606a',
  wine: '#94425a',
  apricot: '#f9c9a0',
  camel: '#dcb48c',
  cocoa: '#8a5f50',
  butter: '#ffd873',
  mint: '#a9dcd2',
  leaf: '#8fc09a',
  pine: '#4f7f70',
  sky: '#a5cbea',
  denim: '#7f9fcb',
  navy: '#4d5784',
  lilac: '#cdb9ea',
  iris: '#8d86c9',
  aubergine: '#6b4a63',
  ink: '#4b4358',
  pearl: '#ece6ee',
} as const;
