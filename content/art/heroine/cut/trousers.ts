/** Trousers, and tights that hug. */
import { type Colour, shades } from '../colour.ts';
import { edgeLine, innerEdge, middle, SIDES, type Side } from '../form.ts';
import { along, type Line, lock, reversed, shifted, smooth } from '../line.ts';
import { type ClothOptions, cloth, fill, see } from '../paint.ts';
import { corner } from './bodice.ts';

export interface TrouserOptions extends Pick<ClothOptions, 'pattern' | 'line' | 'inside'> {
  top?: number;
  hem?: number;
  /** Room at hip, knee and hem. */
  ease?: readonly [number, number, number];
  seam?: boolean;
  /** Folds at hip and knee; tights have none. */
  creased?: boolean;
}
export function trousers(colour: Colour, options: TrouserOptions = {}): string {
  const { top = 512, hem = 1112, ease = [3, 4, 6], pattern, line, inside = '', seam = true, creased = true } = options;
  const { dark, line: rim } = shades(colour);
  const leg = (side: Side) => {
    const room = (t: number) => along(ease, t);
    const outer = edgeLine(side, top, hem, [0, 0.25, 0.5, 0.75, 1].map(room), 50);
    // The inner edge starts at 690, below the crotch point at 672, so it skips the hip's ease and
    // takes four samples from 0.25 on. It gets 0.8 of the room: 6 at the hem is 4.8 here.
    const inner = edgeLine(
      innerEdge(side),
      690,
      hem,
      [0.25, 0.5, 0.75, 1].map(t => room(t) * 0.8),
      50,
    );
    const [o, i] = [outer.at(-1)!, inner.at(-1)!];
    // From the middle of the waist out to the hip, down, across the hem and up the inside. Both
    // legs share the first and the last point, which is where they meet.
    return smooth([
      [middle(top), top + 3, 1],
      corner(outer[0]!),
      ...outer.slice(1, -1),
      corner(o),
      [(o[0] + i[0]) / 2, hem + 5],
      corner(i),
      ...reversed(inner).slice(1),
      [362, 672, 1],
    ]);
  };
  const fold = (l: Line, width: number, opacity: number) => fill(lock(l, width), dark, see(opacity));
  // One string holds the folds of both legs and is handed to each. Those at the knee lie between
  // 896 and 918, so a hem at 930 or higher up leaves them out.
  const creases =
    fold('350,664 330,676 306,678', 7, 0.5) +
    fold('374,664 396,676 420,678', 7, 0.5) +
    fold('354,676 338,700 318,710', 6, 0.35) +
    fold('370,676 388,700 408,710', 6, 0.35) +
    (hem > 930
      ? [306, 372]
          .map(
            x => fold(shifted('-4,896 16,904 40,898', x), 5, 0.4) + fold(shifted('-4,914 14,918 34,914', x), 4, 0.35),
          )
          .join('')
      : '');
  // The seam comes last, over both legs, and stops at 668, just short of their shared point.
  return (
    SIDES.map(side => cloth(leg(side), colour, { pattern, line, inside: (creased ? creases : '') + inside })).join('') +
    (seam ? `<path d="M362 520C363 560 362 620 362 668" fill="none" stroke="${rim}" stroke-opacity=".6"/>` : '')
  );
}
