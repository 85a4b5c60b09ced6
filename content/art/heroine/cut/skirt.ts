/** Skirts fall from the waist. */

import { type Colour, shades } from '../colour.ts';
import { edge, hang, middle, outward, type Side } from '../form.ts';
import { band, mix, type Point, reversed, scatter, shifted, smooth } from '../line.ts';
import { blurred, type ClothOptions, cloth, fill, type Paint, see, sweep } from '../paint.ts';
import { corner, down } from './bodice.ts';

export interface SkirtOptions extends Pick<ClothOptions, 'pattern' | 'fill' | 'opacity' | 'line' | 'inside'> {
  top?: number;
  hem?: number;
  ease?: number;
  /** Extra width at the hem on each side; `curve` below 1 swells early, above 1 late. */
  flare?: number;
  curve?: number;
  folds?: number;
  /** Depth of the hem's waves, and of its bow. */
  wave?: number;
  sag?: number;
  /** Follows the legs in place of falling straight. */
  slim?: boolean;
  /** Strength of the folds. */
  depth?: number;
}
export interface Skirt {
  front: string;
  /** The inside of the back, seen below the hem. */
  back: string;
  hemR: Point;
  hemL: Point;
  /** Both edges at a height. */
  at(y: number): [right: number, left: number];
}
export function skirt(colour: Colour, options: SkirtOptions = {}): Skirt {
  const { top = 508, hem = 800, ease = 3, flare = 60, curve = 1.5, folds = 6, wave = 7, sag = 12, depth = 1 } = options;
  const c = shades(colour);
  const x = (s: Side) => (y: number, t: number) =>
    (options.slim ? edge(s, y) : hang(s, y, top)) + outward(s, ease + flare * t ** curve);
  const [right, left] = [down(top, hem, x('R')), down(top, hem, x('L'))];
  const [hemR, hemL] = [right[8]!, left[8]!];
  const n = Math.max(2, folds * 2);
  const hemLine = Array.from({ length: n + 1 }, (_, i): Point => {
    const isEnd = i === 0 || i === n;
    const t = isEnd ? i / n : (i + (scatter(i * 3 + folds) - 0.5) * 0.5) / n;
    const ripple = i % 2 ? wave * (0.35 + scatter(i + folds)) : -wave * 0.5 * scatter(i + 2);
    return [mix(hemL[0], hemR[0], t), hem + sag * Math.sin(t * Math.PI) + ripple, isEnd ? 1 : 0];
  });
  const shape = smooth([
    corner(right[0]!),
    [middle(top), top + 4],
    corner(left[0]!),
    ...left.slice(1, 8),
    ...hemLine,
    ...reversed(right).slice(1, 8),
  ]);
  const gap = (hemL[0] - hemR[0]) / folds;
  const pleats = Array.from({ length: depth ? folds : 0 }, (_, i) => {
    const t = (i + 0.5) / folds;
    const waist = mix(right[0]![0], left[0]![0], mix(t, 0.5, 0.1));
    const line: Point[] = [
      [waist, top + 6 + 26 * scatter(i)],
      [mix(mix(right[4]![0], left[4]![0], t), waist, 0.25), mix(top, hem, 0.45)],
      [mix(hemR[0], hemL[0], t), hem + sag + wave],
    ];
    return (
      fill(band(line, [0, gap * 0.2, gap * 0.46]), c.glaze, see((i % 2 ? 0.22 : 0.34) * depth)) +
      fill(band(shifted(line, -gap * 0.36), [0, gap * 0.1, gap * 0.28]), '#fffaf2', see(0.36 * depth))
    );
  }).join('');
  const back = smooth(
    `${hemR[0] + 2},${hem - 4}! ${middle(hem)},${hem - 12 - sag} ${hemL[0] - 2},${hem - 4}! ${middle(hem)},${hem + sag + 2}`,
  );
  return {
    front: cloth(shape, colour, {
      ...options,
      inside: (pleats ? `<g ${blurred(1.6)}>${pleats}</g>` : '') + (options.inside ?? ''),
    }),
    back: flare > 20 ? fill(back, c.dark) : '',
    hemR,
    hemL,
    at: y => [x('R')(y, (y - top) / (hem - top)), x('L')(y, (y - top) / (hem - top))],
  };
}

/** Cloth that runs from one colour into the next on its way down. */
export const fade = (tones: readonly string[], top = 500, hem = 1180): Paint => {
  const stops = tones.map((tone, i) => `${i / (tones.length - 1)} ${tone}`).join(', ');
  return () => sweep(0, top, 0, hem, stops);
};
