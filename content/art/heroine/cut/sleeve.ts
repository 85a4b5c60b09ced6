/** Sleeves follow the arms. */
import { type Colour, shades } from '../colour.ts';
import { arm, FORE_WIDTH, type Side, UPPER_WIDTH } from '../form.ts';
import { atArmhole, outside } from '../limbs.ts';
import { along, band, type Line, lock, type Point, type Profile, shifted, stretch } from '../line.ts';
import { type ClothOptions, cloth, fill, type Paint, see, soft } from '../paint.ts';

export interface SleeveOptions extends Pick<ClothOptions, 'pattern' | 'line' | 'opacity'> {
  /** 1 ends at the elbow, 2 at the wrist. */
  length?: number;
  /** Room at the shoulder, above and below the elbow, at the wrist. */
  ease?: readonly number[];
  /**
   * `height` is a share of the arm section that the cuff sits on; `ease` is added once to the
   * whole width, not once per side.
   */
  cuff?: { height?: number; ease?: number; colour?: Colour; pattern?: Paint };
}
export function sleeve(side: Side, colour: Colour, options: SleeveOptions = {}): string {
  const { length = 1.96, ease = [4, 4, 4, 4], pattern, cuff, line = 0.9, opacity } = options;
  const { glaze } = shades(colour);
  const { upper, fore } = arm(side);
  // `t` counts as `length` does, 0 at the shoulder and 2 at the wrist, so it is halved to read the
  // eases as one run down the arm.
  const room = (t: number) => along(ease, t / 2);
  // Ease counts on both sides: 4 adds 8, so an arm width w becomes w + 9 here and w + 10 below the
  // elbow.
  const wide = UPPER_WIDTH.map((w, i) => w + 1 + 2 * room(i / 3));
  const narrow = FORE_WIDTH.map((w, i) => w + 2 + 2 * room(1 + i / 3));
  const isLong = length > 1;
  const upperTo = Math.min(1, length);
  // A long sleeve is round at both ends of the upper piece, which keeps the elbow filled when the
  // lower piece leaves it at an angle.
  const shapes = [band(upper, wide, { round: isLong ? true : 'start', to: upperTo })];
  if (isLong) shapes.push(band(fore, narrow, { round: 'start', to: length - 1 }));
  // Creases run across the sleeve where it bends.
  const k = side === 'R' ? 1 : -1;
  // Two close points on the line give its direction, and the normal to it is scaled by half the
  // width. `a` and `b` therefore count half widths from the centre: 1.15 ends just past the edge.
  // The middle sags by 3.
  const across = (l: Line, width: number, t: number, a: number, b: number): Point[] => {
    const [[x, y], [u, v]] = stretch(l, t, t + 0.04, 2) as [Point, Point];
    const d = Math.hypot(u - x, v - y);
    const at = (q: number, sag = 0): Point => [
      x + (-(v - y) / d) * (width / 2) * q,
      y + ((u - x) / d) * (width / 2) * q + sag,
    ];
    return [at(a), at((a + b) / 2, 3), at(b)];
  };
  const creases = isLong
    ? [
        across(upper, wide[3]!, 0.88, k * -0.2, k * 1.15),
        across(fore, narrow[0]!, 0.04, k * -0.3, k * 1.15),
        across(upper, wide[1]!, 0.34, k * 1.2, k * -0.2),
      ]
    : [];
  const underArm = upper.map(([x, y], i): Point => [x + wide[i]! * (side === 'R' ? 0.34 : 0.3), y + 4]);
  const underFore = fore.map(
    ([x, y], i): Point => (side === 'R' ? [x - narrow[i]! * 0.26, y + narrow[i]! * 0.26] : [x + narrow[i]! * 0.3, y]),
  );
  const dim = (l: Line, widths: Profile) => soft(band(l, widths), glaze, 0.24, 2.5);
  const body = cloth(shapes, colour, {
    light: 'body',
    pattern,
    line,
    opacity,
    lineWithin: outside(side, upper, 0.36),
    inside:
      dim(
        underArm,
        wide.map(w => w * 0.42),
      ) +
      dim(
        underFore,
        narrow.map((w, i) => (i || side === 'L' ? w * 0.45 : 0)),
      ) +
      creases.map(l => soft(lock(l, 5.6), glaze, 0.25, 1.1)).join(''),
  });
  if (!cuff) return atArmhole(side, 48, body);
  // Position within one arm section: the default length 1.96 gives 0.96 on the forearm, and a
  // height of 0.13 starts the cuff at 0.83.
  const to = Math.min(1, isLong ? length - 1 : length);
  const from = Math.max(0, to - (cuff.height ?? 0.13));
  const widths = (isLong ? narrow : wide).map(w => w + (cuff.ease ?? 1));
  return atArmhole(
    side,
    48,
    body +
      cloth(band(isLong ? fore : upper, widths, { from, to, n: 3 }), cuff.colour ?? colour, {
        light: 0,
        pattern: cuff.pattern,
        line,
      }),
  );
}
export interface PuffOptions extends Pick<ClothOptions, 'pattern' | 'opacity'> {
  size?: number;
  length?: number;
}
/** A short gathered sleeve with a band. */
export function puff(
  side: Side,
  colour: Colour,
  { size = 27, length = 0.42, pattern, opacity }: PuffOptions = {},
): string {
  const line = arm(side).upper;
  const { dark } = shades(colour);
  // The folds run 0.02 past the hem, and the band drawn afterwards covers that stretch. At size 27
  // they lie 16.2 and 6.75 to one side, 2.7 and 12.15 to the other.
  const folds = [-0.6, -0.25, 0.1, 0.45].map(k => lock(stretch(shifted(line, k * size), 0.02, length + 0.02), 5));
  return (
    cloth(
      band(stretch(line, 0, length), [size * 1.3, size * 2, size * 2.05, size * 1.15], { round: 'start', n: 10 }),
      colour,
      { pattern, opacity, inside: folds.map(d => fill(d, dark, see(0.45))).join('') },
    ) + cloth(band(line, 36, { from: length - 0.03, to: length + 0.05, n: 3 }), colour, { light: 0 })
  );
}
