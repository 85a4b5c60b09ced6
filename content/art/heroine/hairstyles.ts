/** Her hairstyles. Any front goes with any back: a new style is a few masses more. */
import { type Colour, shades } from './colour.ts';
import {
  bangs,
  behind,
  braid,
  dusk,
  fall,
  glow,
  type HairShades,
  mass,
  nape,
  parted,
  skull,
  tendrils,
  twice,
} from './hair.ts';
import { band, type Line, lock, points, shifted, smooth, stretch } from './line.ts';
import { cloth, fill, see } from './paint.ts';
import type { Layers } from './slots.ts';
import { bow } from './trim.ts';

/** `tie` colours ribbons and scrunchies. */
export type Hairstyle = (c: HairShades, tie: Colour) => Layers;

/** The long mass behind the shoulders, ending in big soft locks. */
const WAVES = [
  ['40,200 70,360 44,480 74,600', 90],
  ['96,160 142,330 112,460 140,590', 92],
  ['130,100 166,250 150,380 178,500', 70],
] as const;
const longBack = (c: HairShades) => {
  const paint = behind(c);
  const body = smooth([...skull(), ...points('152,60 164,200 150,380 0,440 -150,380 -164,200 -152,60')]);
  return (
    mass(body, c, { paint }) +
    twice(() => WAVES.map(([line, w]) => fill(band(line, [w * 0.5, w, w, w * 0.7, 0], { n: 18 }), paint)).join('')) +
    twice(() => glow(c, '128,200 150,330 126,440 140,540', 26, 0.35))
  );
};
const tress = (c: HairShades) => {
  const outer = '126,-40 130,90 158,210 150,330 168,430 136,540';
  const inner = '112,60 116,170 134,280 116,380 134,460 104,530';
  return (
    mass(band(inner, [10, 34, 40, 38, 24, 0], { n: 20 }), c, {
      line: 0,
      inside: dusk(c, shifted(inner, -8), 18, 0.7),
    }) +
    mass(band(outer, [44, 56, 60, 58, 40, 0], { n: 22 }), c, {
      line: 0,
      inside:
        dusk(c, shifted(stretch(outer, 0.3, 1, 6), -24), 20, 0.65) +
        glow(c, shifted(stretch(outer, 0.25, 0.9, 6), 8), 26, 0.55),
    })
  );
};
const scrunchie = (line: Line, width: number, tie: Colour) =>
  cloth(band(line, width, { round: true }), tie, {
    line: 1.4,
    inside: [0.2, 0.5, 0.8]
      .map(t => stretch(line, t, t + 0.05, 2)[0]!)
      .map(([x, y]) => fill(lock([[x - 2, y - width * 0.55], [x, y], [x - 4, y + width * 0.55]], 5), shades(tie).dark, see(0.5))) // biome-ignore format: short
      .join(''),
  });

export const HAIRSTYLES = {
  /** Long and wavy, parted. */
  waves: c => ({
    'hair-back': () => longBack(c),
    'hair-locks': () => twice(() => tress(c)),
    'hair-front': () => parted(c, 'loose'),
  }),
  bob: c => ({
    'hair-back': () =>
      mass(smooth([...skull(), ...points('160,60 166,150 130,214 0,222 -130,214 -166,150 -160,60')]), c, {
        line: 0,
        paint: behind(c),
      }),
    'hair-locks': () =>
      twice(() =>
        mass(smooth('120,-70 150,-30 160,50 168,130 156,196 116,226 84,214! 108,190 118,140 112,80 108,0'), c, {
          line: 0,
          inside: dusk(c, '110,30 118,100 120,160 96,212', 20, 0.7) + glow(c, '140,0 146,80 150,150 130,210', 28, 0.5),
        }),
      ),
    'hair-front': () => bangs(c),
  }),
  ponytail: (c, tie) => ({
    'hair-back': () =>
      nape(c) +
      fall(c, '56,-214 160,-262 222,-130 200,50 232,230', [44, 84, 96, 86, 0]) +
      fall(c, '50,-214 140,-232 186,-90 164,70 182,190', [30, 56, 62, 54, 0]),
    'hair-locks': () => tendrils(c),
    'hair-front': () => parted(c, 'tucked') + scrunchie('40,-238 66,-244 88,-222', 26, tie),
  }),
  updo: c => ({
    'hair-back': () =>
      nape(c) +
      mass(smooth('-66,-236 -70,-284 -26,-322 34,-320 74,-282 66,-234 0,-206'), c, {
        line: 0.8,
        inside:
          glow(c, '-50,-270 -20,-304 26,-304 54,-274', 26, 0.6) +
          dusk(c, '-60,-226 -10,-244 40,-262 66,-296', 13, 0.55) +
          dusk(c, '-66,-216 0,-226 66,-216', 34, 0.9),
      }),
    'hair-locks': () => tendrils(c),
    'hair-front': () => parted(c, 'tucked'),
  }),
  braids: (c, tie) => ({
    'hair-back': () => nape(c),
    'hair-locks': () =>
      twice(
        () =>
          braid(c, '134,96 160,190 158,310 148,430', 8, 62) +
          fall(c, '148,430 154,470 140,530', [22, 38, 0]) +
          cloth(band('134,428 162,430', 15, { round: true }), tie, { line: 1 }),
      ),
    'hair-front': () => parted(c, 'loose'),
  }),
  /** Long and straight with a blunt fringe and two loops on top. */
  hime: c => ({
    'hair-back': () =>
      twice(() =>
        mass(band('22,-204 26,-262 64,-300 108,-280 104,-228 66,-200', [26, 30, 32, 30, 28, 24], { n: 20 }), c, {
          line: 0.8,
          inside: glow(c, '30,-256 62,-294 100,-276', 14, 0.6),
        }),
      ) +
      mass(
        smooth([...skull(), ...points('160,100 172,400 164,700 140,850! 0,866 -140,850! -164,700 -172,400 -160,100')]),
        c,
        { line: 0, paint: behind(c), inside: twice(() => glow(c, '120,160 140,400 130,700', 30, 0.35)) },
      ),
    'hair-locks': () =>
      twice(() =>
        mass(smooth('110,-60 148,-20 154,60 155,166! 114,172! 113,80 108,0'), c, {
          line: 0.6,
          inside: dusk(c, '110,20 114,90 116,170', 14, 0.6) + glow(c, '136,0 138,80 138,160', 20, 0.45),
        }),
      ),
    'hair-front': () => bangs(c),
  }),
} satisfies Record<string, Hairstyle>;
export type HairstyleName = keyof typeof HAIRSTYLES;
export const bowTie = bow;
