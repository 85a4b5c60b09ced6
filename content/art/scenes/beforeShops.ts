/*
 * Maps each shop to a function that draws its pavement display for a given light. Most displays
 * come from shared helpers with a position filled in; the ice cream and the book cart are drawn
 * here, round an origin on the ground under them.
 */
import { at, C, circle, lin, line, oval, path, range, rect } from '../kit/svg.ts';
import { pot } from './green.ts';
import type { ShopName } from './houses.ts';
import type { Light } from './light.ts';
import { bench, buckets, table } from './pavement.ts';

const white = C.white;

/** What a shop has put out on the pavement: its left corner is at 0, its ground line too. */
export const BEFORE: Record<ShopName, (L: Light) => string> = {
  // The record type demands an entry for every shop name, so a new shop won't compile without one.
  boutique: L => pot(176, 14, L, { s: 0.8, kind: 'grass' }),
  cafe: L => table(92, 30, L),
  flower: L => buckets(92, 24, L),
  salon: L => bench(92, 32, L),
  jewel: L => pot(172, 14, L, { s: 0.8, tone: C.gold[400], kind: 'grass' }),
  // cone and cart are constants declared further down, which works because these functions run
  // only when called, after the module has loaded.
  sweet: L => cone(172, 22, L),
  books: L => cart(88, 30, L),
};

/** An ice cream as tall as a child. */
const cone = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    oval(0, 0, 24, 5, L.t(C.plum[700]), { opacity: 0.16 }) +
      rect(-18, -8, 36, 8, 4, L.t(white)) +
      path('M-17-62H17L2-8H-2Z', lin([L.t(C.gold[300]), L.t('#D9A98A')])) +
      line('M-12-54L6-26M-4-60L9-40M12-54L-6-26M4-60L-9-40', L.t(white), 1.6, { opacity: 0.5 }) +
      circle(-9, -68, 13, L.t(C.mint[200])) +
      circle(10, -68, 13, L.t('#E2D6F3')) +
      circle(0, -82, 14, L.t(C.blush[300])) +
      circle(-5, -87, 4, L.t(white), { opacity: 0.7 }) +
      circle(2, -99, 5, L.t(C.blush[600])),
  );

/** Second-hand books on wheels. */
const cart = (x: number, y: number, L: Light) =>
  at(
    x,
    y,
    oval(0, 0, 54, 5, L.t(C.plum[700]), { opacity: 0.16 }) +
      [-32, 32].map(k => circle(k, -8, 8, L.t(C.plum[400])) + circle(k, -8, 3, L.t(C.gold[300]))).join('') +
      range(10, i => {
        // Steps of 3 through 5 colours give 0, 3, 1, 4, 2, so neighbours always differ.
        const tone = [C.blush[400], C.mint[400], C.gold[300], C.lilac[500], '#F4E6D4'][(i * 3) % 5]!;
        const tall = 22 + ((i * 5) % 8);
        // Every book ends at y -30 whatever its height, and the cart, painted later from -38,
        // hides the lower ends.
        return rect(-42 + i * 8.4, -34 - tall, 7.6, tall + 4, 1.5, L.t(tone));
      }) +
      rect(-50, -38, 100, 24, 5, lin([L.t('#E2B896'), L.t('#C99C82')])) +
      rect(-44, -33, 88, 3, 1.5, L.t(white), { opacity: 0.45 }),
  );
