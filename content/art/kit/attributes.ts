/*
 * Draws the signs on their grid and sets them at any place and size. `attribute` moves by half the
 * size and scales by size / 64, so a sign of 32 centred on (100, 100) starts at (84, 84) at half
 * scale; `attributeMedal` puts two discs beneath it.
 */
import { heart, sparkle } from './marks.ts';
import { at, BRASS, C, circle, group, lin, oval, path, range } from './svg.ts';

/** The three things that outfits are judged by, on a grid of 64: charm a heart, grace an iris, liveliness a sun. */
const SIGNS = {
  charm: () =>
    heart(32, 34, 3.1, lin([C.blush[300], C.blush[600]])) +
    path('M12 24Q13 13 23 12Q15 17 15 27Z', C.white, { opacity: 0.75 }) +
    sparkle(49, 14, 9, C.gold[300]),
  grace: () => {
    // Both kinds of petal have their root at the origin, so a turn swings them about it. A list of
    // transforms works from right to left: scale, rotate, then translate.
    const petal = path('M0 2C-15-6-13-26 0-31C13-26 15-6 0 2Z', lin([C.lilac[200], C.lilac[500]]));
    const low = path('M0 0C-9 6-12 20-3 27C6 24 10 10 0 0Z', lin([C.lilac[300], C.lilac[700]]));
    return (
      group(low, { transform: 'translate(26 33) rotate(48)' }) +
      group(low, { transform: 'translate(38 33) rotate(-48) scale(-1 1)' }) +
      group(petal, { transform: 'translate(27 36) rotate(-40) scale(.9)' }) +
      group(petal, { transform: 'translate(37 36) rotate(40) scale(.9)' }) +
      at(32, 38, petal) +
      path('M32 40Q27 50 32 60Q37 50 32 40Z', C.lilac[500]) +
      oval(32, 39, 4, 6, BRASS)
    );
  },
  lively: () =>
    range(8, i =>
      path('M-6-18Q0-32 6-18Z', i % 2 ? C.gold[300] : C.gold[400], { transform: `translate(32 32) rotate(${i * 45})` }),
    ) +
    circle(32, 32, 17, lin(['#FFE9A8', '#F2B45A'])) +
    path('M25 34Q32 42 39 34', 'none', { stroke: C.gold[700], 'stroke-width': 2.6, 'stroke-linecap': 'round' }) +
    circle(26, 29, 2.2, C.gold[700]) +
    circle(38, 29, 2.2, C.gold[700]) +
    path('M19 27Q22 18 31 17Q24 21 22 29Z', C.white, { opacity: 0.6 }),
};
/**
 * A new sign widens this type, and then needs its tone in `attributeMedal` too.
 */
export type Attribute = keyof typeof SIGNS;

/** Centred on (x, y). */
export const attribute = (x: number, y: number, name: Attribute, size = 64) =>
  at(x - size / 2, y - size / 2, SIGNS[name](), size / 64);

/** The sign on a round medal, for places where it stands alone. */
export function attributeMedal(x: number, y: number, name: Attribute, size: number): string {
  // Each is a palette, of which the shades 100, 200 and 500 are used.
  const tone = { charm: C.blush, grace: C.lilac, lively: C.gold }[name];
  return (
    circle(x, y, size / 2, lin([tone[200], tone[500]])) +
    circle(x, y, size / 2 - 2.5, lin([C.white, tone[100]])) +
    attribute(x, y, name, size * 0.72)
  );
}
