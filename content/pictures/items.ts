import { type Cloth, dye, roll, shred } from '../art/items/fabric.ts';
import {
  daisy,
  feather,
  goldCorners,
  larger,
  pocketWatch,
  record,
  snowGlobe,
  threads,
  woodenButton,
} from '../art/items/things.ts';
import { emblem } from '../art/kit/emblems.ts';
import { entrance } from '../art/kit/entrances.ts';
import { at, C, drawing, oval } from '../art/kit/svg.ts';
import { noto } from '../art/noto.ts';
import type { Drawing, Pictures } from '../types.ts';

const sign = (name: string) => () => oval(64, 112, 38, 5, C.plum[900], { opacity: 0.16 }) + at(8, 3, noto(name), 0.875);
const bolt = (of: Cloth) => () => larger(roll(of), 1.16);
const bottle = (light: string, deep: string) => () => larger(dye(light, deep), 1.14);
const cloth = (...tones: string[]) => ({ tones });
const printed = (pattern: Cloth['pattern'], ink: string, ...tones: string[]): Cloth => ({ tones, pattern, ink });

/** By the id of the item; all on 128 x 128, and twice as fine. */
const ITEMS: Record<number, () => string> = {
  1010: () => emblem(64, 64, 'event', 148),
  1011: () => emblem(64, 64, 'nameCard', 132),
  1015: () => entrance('voucher', 128),
  1016: sign('cup-with-straw'),

  2001: threads,
  2002: () => larger(shred(printed('roses', C.blush[500], '#FFF6F0', '#FBE3DC')), 1.12),
  2003: () => larger(shred(cloth('#F7C7D3', '#D9738F')), 1.12),
  2004: () => larger(shred(printed('stars', '#FFFFFF', '#C9C2F2', '#7F78C8')), 1.12),
  2005: () => feather('#FFF3D6', '#C9A2EA', true),

  2011: bolt(cloth('#FFFBF2', '#EADFCB')),
  2012: bolt(printed('linen', '#B9A47F', '#EFE3C8', '#D8C59F')),
  2013: bolt(printed('stripes', '#8FD3BE', '#F7FFFB', '#E2F6EF')),
  2014: bolt(printed('checks', '#8C4A44', '#E7C9A4', '#C9A27A')),
  2015: bolt(printed('denim', '#DCE8F5', '#7FA3CC', '#4C6F9E')),
  2016: bolt(printed('dots', '#FFFFFF', '#FFD6DE', '#F7A3B5')),
  2017: bolt(printed('roses', '#D9486B', '#FFF3E9', '#F8DCCB')),
  2018: bolt(cloth('#FFF4DF', '#F1D3A8')),
  2019: bolt(printed('lace', '#FFFFFF', '#F1E5EE', '#D9C3D3')),
  2020: bolt(cloth('#FDFDFF', '#D5DBEE', '#F4F5FC')),
  2021: bolt(cloth('#9BE7C9', '#8FB7F5', '#D79BEA')),
  2022: bolt(printed('stars', '#D9A23C', '#FFFFFF', '#DEDCF4')),

  2031: bottle('#FFFDF6', '#EBDDC2'),
  2032: bottle('#FFD3DE', '#F58CA8'),
  2033: bottle('#FFF3A6', '#F6C93F'),
  2034: bottle('#D2F7E6', '#6FCBA8'),
  2035: bottle('#CFEAFF', '#5FA8E6'),
  2036: bottle('#E4D8FB', '#9B7FD9'),
  2037: bottle('#D76A80', '#8B1E3D'),
  2038: bottle('#FFE9A8', '#D69A2D'),

  2041: woodenButton,
  2042: sign('thread'),
  2043: sign('sewing-needle'),
  2044: sign('ribbon'),
  2045: sign('yarn'),
  2046: sign('safety-pin'),
  2047: () => feather('#FFFFFF', '#D3DCEA'),
  2048: sign('spiral-shell'),
  2049: sign('oyster'),
  2050: sign('gem-stone'),
  2051: sign('butterfly'),
  2052: sign('glowing-star'),

  2061: sign('film-frames'),
  2062: bottle('#F1E3FF', '#8E6BC4'),
  2063: goldCorners,
  2064: pocketWatch,

  2101: sign('candy'),
  2102: sign('cookie'),
  2103: sign('lollipop'),
  2104: sign('doughnut'),
  2105: sign('hot-beverage'),
  2106: sign('bubble-tea'),
  2107: daisy,
  2108: sign('four-leaf-clover'),

  2111: sign('shortcake'),
  2112: sign('bento-box'),
  2113: sign('moon-cake'),
  2114: sign('honey-pot'),
  2115: sign('tulip'),
  2116: sign('sunflower'),
  2117: sign('candle'),
  2118: sign('scarf'),
  2119: sign('gloves'),
  2120: sign('umbrella'),

  2121: sign('bouquet'),
  2122: sign('chocolate-bar'),
  2123: sign('teddy-bear'),
  2124: sign('notebook-with-decorative-cover'),
  2125: sign('fountain-pen'),
  2126: sign('necktie'),
  2127: record,
  2128: sign('headphone'),
  2129: sign('artist-palette'),
  2130: sign('basketball'),

  2131: sign('camera'),
  2132: sign('watch'),
  2133: sign('guitar'),
  2134: sign('teapot'),
  2135: sign('compass'),
  2136: snowGlobe,
  2137: sign('framed-picture'),

  2141: sign('telescope'),
  2142: sign('violin'),
  2143: sign('love-letter'),
  2144: sign('ring'),
};

export default Object.fromEntries(
  Object.entries(ITEMS).map(([id, draw]) => [
    `icon/item/${id}.png`,
    (): Drawing => drawing(128, 128, draw(), { scale: 2 }),
  ]),
) satisfies Pictures;
