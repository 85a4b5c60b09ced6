import { line, type Point, range } from '../kit/svg.ts';

/** Lamps on a wire from one point to another, which hangs through by `sag` in its middle. */
export function garland(
  [x, y]: Point,
  [x2, y2]: Point,
  sag: number,
  [tone, width]: readonly [tone: string, width: number],
  count: number,
  lamp: (x: number, y: number, i: number) => string,
): string {
  const wire = `M${x} ${y}Q${(x + x2) / 2} ${(y + y2) / 2 + sag * 2} ${x2} ${y2}`;
  return (
    line(wire, tone, width) +
    range(count, i => {
      const u = (i + 0.5) / count;
      return lamp(x + (x2 - x) * u, y + (y2 - y) * u + sag * 4 * u * (1 - u), i);
    })
  );
}
