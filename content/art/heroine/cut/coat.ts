/** Open coats and jackets. */
import { type Colour, shades } from '../colour.ts';
import { edge, hang, middle, outward, SIDES, type Side } from '../form.ts';
import { band, lock, mix, type Point, smooth } from '../line.ts';
import { type ClothOptions, cloth, fill, type Paint, see, soft } from '../paint.ts';
import { corner, down } from './bodice.ts';

export interface CoatOptions extends Pick<ClothOptions, 'pattern' | 'line' | 'inside'> {
  hem?: number;
  ease?: number;
  flare?: number;
  /** 1 widens evenly, more only towards the hem. */
  curve?: number;
  /** Half the opening at the chest and at the hem. */
  gap?: readonly [number, number];
  /**
   * 0 keeps to the edge of the body, 1 takes the straight fall from 380, and values between blend
   * the two.
   */
  loose?: number;
  /** Where the fronts begin at the neck, x on her right side. */
  neck?: number;
}
/** An open coat: two front panels and the lining of the back. */
export function coat(colour: Colour, options: CoatOptions = {}) {
  const {
    hem = 900,
    ease = 8,
    flare = 20,
    curve = 1.4,
    gap = [20, 30],
    loose = 0.6,
    neck = 332,
    pattern,
    line,
    inside = '',
  } = options;
  const c = shades(colour);
  const x = (s: Side) => (y: number, t: number) =>
    mix(edge(s, y), hang(s, y, 380), loose) + outward(s, ease + flare * t ** curve);
  const panel = (s: Side) => {
    // Asks for nine steps, which gives ten points; the hem corner at index 9 is added separately
    // below, so a change of the count must reach the index and the slice too.
    const side = down(384, hem, x(s), 9);
    const end = side[9]!;
    const k = outward(s, 1);
    // The front edge is given from the hem upwards, since the outline arrives there from the side.
    // With a gap of 20 and 30 and a hem of 900, it stands 24 from the middle at height 650.
    return smooth([
      [s === 'R' ? neck : 722 - neck, 299, 1],
      [361 + k * 62, 311],
      [361 + k * 77, 325],
      [361 + k * 81, 346],
      ...side.slice(0, 9),
      corner(end),
      [mix(end[0], middle(hem) + k * gap[1], 0.5), hem + 7],
      [middle(hem) + k * gap[1], hem + 5, 1],
      [361 + k * mix(gap[0], gap[1], 0.4), mix(400, hem, 0.5)],
      [361 + k * gap[0], 396],
      [361 + k * (gap[0] + 1), 350],
    ]);
  };
  // One string serves both panels, so it holds the shadows of the right and of the left front.
  // Both bands take their last point from hem and lengthen with the coat.
  const shade =
    soft(band(`306,400 312,500 300,640 290,${hem}`, [4, 9, 10, 22]), c.shade, 0.7, 3) +
    soft(band(`404,420 398,520 410,660 414,${hem}`, [6, 12, 10, 20]), c.shade, 0.8, 3) +
    fill(lock('298,480 312,492 330,494', 6) + lock('424,476 410,490 392,492', 6), c.dark, see(0.5));
  // At the hem t is 1, so the full flare counts whatever the curve: ease 8 and flare 20 put the
  // ends 28 out. Lining and border both build on them.
  const [endR, endL] = [x('R')(hem, 1), x('L')(hem, 1)];
  const lining = smooth(
    `310,330! 412,330! 412,${Math.min(480, hem - 30)}! ${endL - 6},${hem - 8}! 361,${hem - 18} ${endR + 6},${hem - 8}! 310,${Math.min(480, hem - 30)}!`,
  );
  return {
    front: SIDES.map(s => cloth(panel(s), colour, { pattern, line, light: 'body', inside: shade + inside })).join(''),
    back: cloth(lining, c.dark, { light: 0 }),
    /** A border along the hem. */
    band: (height: number, bandColour: Colour, bandPattern?: Paint) =>
      SIDES.map(s => {
        const k = outward(s, 1);
        const [e, i] = [s === 'R' ? endR : endL, middle(hem) + k * gap[1]];
        // The upper edge sags by up to 6 to echo the bow of the hem, and the outer end starts 1
        // beyond the coat's edge.
        const shape: Point[] = [
          [e + k, hem - height, 1],
          [(e + i) / 2, hem - height + 6],
          [i, hem - height + 4, 1],
          [i, hem + 6, 1],
          [(e + i) / 2, hem + 8],
          [e - k * 2, hem + 2, 1],
        ];
        return cloth(smooth(shape), bandColour, { pattern: bandPattern });
      }).join(''),
  };
}
