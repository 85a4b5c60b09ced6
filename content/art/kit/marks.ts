/*
 * Builds small ornaments as single SVG paths, for the larger pictures to place by centre and size.
 */
import { type Attributes, at, C, path } from './svg.ts';

/** Four-pointed sparkle, the small ornament beside titles and rewards. */
export function sparkle(x: number, y: number, r: number, fill: string = C.gold[400], o?: Attributes): string {
  // The closer this is to zero, the thinner the points.
  const k = r * 0.16;
  // Control point, then tip: at r 10 the first side bends through (1.6, -1.6) to (10, 0).
  const points = [
    [k, -k, r, 0],
    [k, k, 0, r],
    [-k, k, -r, 0],
    [-k, -k, 0, -r],
  ] as const;
  // A transform passed in o replaces the one that sets the position.
  return path(`M0 ${-r}${points.map(p => `Q${p.join(' ')}`).join('')}Z`, fill, {
    transform: `translate(${x} ${y})`,
    ...o,
  });
}

/** The small rhomb that counts an item's quality. */
export const gem = (x: number, y: number, r: number, fill: string) =>
  path(`M${x} ${y - r}L${x + r * 0.8} ${y}L${x} ${y + r}L${x - r * 0.8} ${y}Z`, fill);

/** About 18 wide at size 1. */
export const heart = (x: number, y: number, size: number, fill: string) =>
  at(x, y, path('M0 9C-9 3-10-2-8.5-5C-6.8-8.6-2-8.4 0-4.2C2-8.4 6.8-8.6 8.5-5C10-2 9 3 0 9Z', fill), size);

/** Five-pointed star with soft corners. */
export function star(x: number, y: number, r: number, fill: string, edge: string): string {
  const corners = Array.from({ length: 10 }, (_, i) => {
    // The quarter turn back puts the first corner at the top.
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    // Odd corners are the inner ones, at half the radius.
    const reach = i % 2 ? r * 0.5 : r;
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  });
  return path(`M${corners.join('L')}Z`, fill, { stroke: edge, 'stroke-width': r * 0.15, 'stroke-linejoin': 'round' });
}
