/*
 * Draws the street in front of the shops: lamp, bench, café table, flower buckets, the ground
 * itself and a crossing. The furniture is drawn around its own foot at 0, 0, with negative y
 * upwards, and `at` then moves it to x, y. `ground` and `crossing` work out map coordinates
 * directly instead. Every piece returns markup in painting order, so shadows and glows come before
 * the things that stand on them.
 */
import { sparkle } from '../kit/marks.ts';
import { at, C, circle, fading, glow, lin, line, oval, path, rad, range, rect } from '../kit/svg.ts';
import { flowers } from './green.ts';
import type { Light } from './light.ts';

const white = C.white;

/**
 * When `L.lit` is set, two glows and a pool of light are laid down first, behind the post. The lit
 * globes take their colour directly, without `L.t`, so that the toning can't dull them. The glows
 * and the globes share the centres -25 and 25 at -206 and have to move together.
 */
export const lamp = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    (L.lit
      ? glow(-25, -206, 110, '#FFDF9E', 0.75) +
        glow(25, -206, 110, '#FFDF9E', 0.75) +
        oval(
          0,
          4,
          130,
          24,
          rad([
            ['#FFDD9A', 0, 0.55],
            ['#FFDD9A', 1, 0],
          ]),
        )
      : '') +
      oval(0, 0, 20, 4, L.t(C.plum[700]), { opacity: 0.2 }) +
      path('M-11 0L-6-26H6L11 0Z', L.t(C.plum[500])) +
      rect(-3, -226, 6, 204, 3, lin([L.t(C.plum[400]), L.t(C.plum[700])], 'h')) +
      line('M-25-188Q-25-176 0-176Q25-176 25-188', L.t(C.plum[500]), 4) +
      [-25, 25]
        .map(
          k =>
            circle(k, -206, 15, L.lit ? '#FFF3D2' : L.t('#FFF8EA'), { stroke: L.t(C.gold[400]), 'stroke-width': 2 }) +
            rect(k - 8, -192, 16, 5, 2, L.t(C.gold[500])),
        )
        .join('') +
      sparkle(0, -234, 9, L.t(C.gold[400])) +
      at(
        0,
        -150,
        range(9, i => circle(-18 + i * 4.5, 4 + (i % 3) * 6, 8, L.t(i % 2 ? '#8FCFAF' : '#B6E0C5'))) +
          range(8, i => circle(-17 + i * 5, 2 + (i % 4) * 5, 4.4, L.t(i % 2 ? '#F08FA2' : '#FFE6E8'))),
      ),
  );
export const bench = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    oval(0, 1, 56, 5, L.t(C.plum[700]), { opacity: 0.16 }) +
      line('M-40 0V-28M40 0V-28M-44-30V-54M44-30V-54', L.t(C.plum[500]), 5) +
      range(2, i => rect(-52, -56 + i * 11, 104, 8, 4, L.t('#E2B896'))) +
      rect(-54, -32, 108, 9, 4, L.t('#EBC7A6')),
  );
/**
 * The two chairs are one drawing mirrored through `k`. The seat needs its own left edge for each
 * side, 24 or -46, because a rectangle is placed by its left edge and is 22 wide.
 */
export const table = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    oval(0, 1, 52, 5, L.t(C.plum[700]), { opacity: 0.16 }) +
      line('M0 0V-42M-14 0H14', L.t(C.plum[500]), 4) +
      oval(0, -44, 30, 6, L.t(white)) +
      path('M-6-58H6L4-47H-4Z', L.t(C.blush[300])) +
      [-1, 1]
        .map(
          k =>
            line(`M${k * 44} 0V-26H${k * 26}V0M${k * 46}-26V-60`, L.t(C.gold[500]), 3.4) +
            rect(k > 0 ? 24 : -46, -30, 22, 6, 3, L.t(C.mint[300])),
        )
        .join(''),
  );
/**
 * The count of 3 must match the lists of positions and tones below, which are read by index.
 */
export const buckets = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    range(3, i => {
      const k = [-40, 0, 38][i]!;
      const tones = [[C.blush[500], C.blush[200]], [C.gold[300], white], [C.lilac[300], C.blush[300]]][i]!; // biome-ignore format: a table
      const pail = path(`M${k - 18}-30H${k + 18}L${k + 13} 0H${k - 13}Z`, lin([L.t(white), L.t(C.cream[400])]));
      // The flowers come before the pail, so that its front hides the lower ends of the bunch.
      return flowers(k - 16, -26, 32, L, tones, i + 40) + pail;
    }),
  );

/** Pavement and road below the shops. */
export const ground = (w: number, y: number, h: number, L: Light) => {
  const t = L.t;
  // The road surface starts 6 below this, under the side of the kerb, and ends at y + h + 6. The
  // pale streaks on it are h - 120 high, so `h` has to be larger than 120.
  const road = y + 74;
  return (
    rect(0, y, w, 80, 0, lin([t('#F4E2DC'), t('#EAD2CE')])) +
    range(Math.ceil(w / 60) + 1, i =>
      line(`M${i * 60} ${y}L${i * 60 + (i * 60 - w / 2) * 0.06} ${y + 66}`, t(white), 2, { opacity: 0.55 }),
    ) +
    line(`M0 ${y + 24}H${w}`, t(white), 2, { opacity: 0.55 }) +
    rect(0, y + 64, w, 12, 0, t('#FFF5EE')) +
    rect(0, y + 74, w, 6, 0, t('#C9AFBA')) +
    rect(0, road + 6, w, h - 74, 0, lin([t('#BFAEC0'), t('#D2C3D0')])) +
    rect(0, road + 6, w, 16, 0, fading(C.plum[900], 0.12)) +
    range(Math.ceil(w / 180) + 1, i =>
      path(`M${i * 180 - 40} ${road + 30}h90l-50 ${h - 120}h-90Z`, t(white), { opacity: 0.05 }),
    ) +
    range(Math.ceil(w / 120), i => rect(i * 120 + 20, road + 84, 64, 7, 3, t('#FFF9F2'), { opacity: 0.85 }))
  );
};
/**
 * The stripes widen towards the viewer, from 16 to 19, and their spacing grows from 30 to 36. The
 * stripe with i = 3 keeps an upright left edge at x, and the others spread out from there.
 */
export const crossing = (x: number, y: number, L: Light) =>
  range(6, i =>
    path(`M${x + (i - 3) * 30} ${y}h16L${x + (i - 3) * 36 + 19} ${y + 156}h-19Z`, L.t(white), { opacity: 0.7 }),
  );
