/** The upper part of tops and dresses. All cuts follow the landmarks, so they fit, and fit over each other. */
import { type Colour, shades } from '../colour.ts';
import { edge, hang, middle, outward, type Side } from '../form.ts';
import { lock, mix, type Point, points, reversed, smooth } from '../line.ts';
import { soft } from '../paint.ts';

export const corner = ([x, y]: Point): Point => [x, y, 1];
/** n + 1 points down a side, x given by height and by the way done. */
export const down = (y0: number, y1: number, x: (y: number, t: number) => number, n = 8): Point[] =>
  Array.from({ length: n + 1 }, (_, i) => [x(mix(y0, y1, i / n), i / n), mix(y0, y1, i / n)]);

/** Necklines, from her right shoulder to her left one. */
const NECKLINE = {
  round: '318,303! 324,326 342,341 361,346 382,341 400,326 405,303!',
  crew: '331,296! 338,312 361,320 384,312 391,296!',
  v: '324,300! 340,342 361,378! 383,342 398,300!',
  boat: '300,310! 330,324 361,327 394,324 423,310!',
  square: '312,311! 315,356! 361,360 407,356! 410,311!',
  sweet: '302,370! 322,354 344,358 361,374! 378,358 400,354 420,370!',
  straight: '302,366! 330,362 361,363 392,362 420,366!',
} as const;
export type Neckline = keyof typeof NECKLINE;

export interface BodiceOptions {
  neck?: Neckline;
  hem?: number;
  ease?: number;
  /** 0 hugs the waist, 1 falls straight. */
  loose?: number;
  drop?: number;
  /** How far it reaches out over the shoulder. */
  shoulder?: number;
}
export function bodice({ neck = 'round', hem = 518, ease = 3, loose = 0, drop = 4, shoulder = 0 }: BodiceOptions) {
  const side = (s: Side) =>
    down(384, hem, (y, t) => {
      const room = loose ? ease + loose * 6 * t : mix(ease, Math.min(ease, 2), t ** 3);
      return mix(edge(s, y), hang(s, y, 380), loose) + outward(s, room);
    });
  const [right, left] = [side('R'), side('L')];
  const isBare = neck === 'sweet' || neck === 'straight';
  const overLeft: Point[] = isBare
    ? []
    : [
        [423 + shoulder, 312],
        [437 + shoulder, 325],
        [441 + shoulder, 345],
      ];
  const overRight: Point[] = isBare
    ? []
    : [
        [281 - shoulder, 345],
        [285 - shoulder, 325],
        [299 - shoulder, 312],
      ];
  return smooth([
    ...points(NECKLINE[neck]),
    ...overLeft,
    ...left.slice(0, -1),
    corner(left.at(-1)!),
    [middle(hem), hem + drop],
    corner(right.at(-1)!),
    ...reversed(right).slice(1),
    ...overRight,
  ]);
}

/** Soft forms of the chest and creases at the waist. */
export function chestShade(colour: Colour, k = 1): string {
  const { glaze } = shades(colour);
  const creases = [
    '310,476 326,486 344,488',
    '412,470 396,482 378,484',
    '412,494 394,501 372,498',
    '304,392 310,414 322,432',
    '419,392 413,414 402,432',
  ];
  return (
    soft(smooth('312,424 334,436 360,424 388,436 412,424 410,446 361,448 314,446'), glaze, 0.17 * k, 6) +
    soft(smooth('318,374 334,368 344,384 332,402 316,396'), '#fffaf2', 0.34 * k, 7) +
    creases.map(line => soft(lock(line, 5.5), glaze, 0.2 * k, 1.2)).join('')
  );
}
