import { at, C, circle, clip, group, line, mix, oval, path, range } from '../../kit/svg.ts';

/** What is sewn: thread that lies side by side, and the edge of a patch. */

/** A shape filled with satin stitches, all running the same way. Its middle is at 64, 64 of a ground of 128. */
export function satin(d: string, tone: string, turn = 30, gap = 2.6): string {
  const n = Math.ceil(150 / gap);
  const threads = (from: number, colour: string, width: number, opacity: number) =>
    line(
      range(n, i => `M-75 ${(from - 75 + i * gap).toFixed(1)}H75`),
      colour,
      width,
      { opacity },
    );
  return (
    path(d, tone) +
    clip(
      path(d, '#000'),
      group(
        threads(0, mix(tone, C.white, 0.55), 0.9, 0.6) + threads(gap / 2, mix(tone, C.plum[700], 0.45), 0.6, 0.34),
        { transform: `translate(64 64) rotate(${turn})` },
      ),
    )
  );
}

/** The overlocked edge of a patch: stitches across the line. */
export const overlock = (d: string, tone: string, width = 9) => {
  const edge = (colour: string, w: number, o: Record<string, string | number> = {}) =>
    path(d, 'none', { stroke: colour, 'stroke-width': w, 'stroke-linejoin': 'round', ...o });
  return (
    edge(mix(tone, C.plum[700], 0.3), width + 1.6) +
    edge(tone, width) +
    edge(mix(tone, C.white, 0.5), width - 1.4, { 'stroke-dasharray': '1.3 2.3', 'stroke-opacity': 0.75 })
  );
};

/** A line of thread, as one stitch after the other. */
export const backstitch = (d: string, tone: string, width = 3, dash = '7 2.4') =>
  line(d, mix(tone, C.plum[700], 0.35), width + 0.8, { 'stroke-dasharray': dash, transform: 'translate(0 .9)' }) +
  line(d, tone, width, { 'stroke-dasharray': dash });

/** A knot of thread, about 7 wide. */
export const knot = (x: number, y: number, tone: string, r = 3.4) =>
  circle(x, y + 0.8, r, mix(tone, C.plum[700], 0.35)) +
  circle(x, y, r, tone) +
  oval(x - r * 0.25, y - r * 0.35, r * 0.45, r * 0.3, C.white, { opacity: 0.7 });

/** A needle with its eye at 0, 0, pointing down, 110 long. */
export const needle = (turn = 0, s = 1) =>
  group(
    at(
      0,
      0,
      path('M-4.4 4Q-4.4-6 0-6Q4.4-6 4.4 4L1 104L0 110L-1 104Z', '#9FB0C4') +
        path('M-4.4 4Q-4.4-6 0-6L0 110L-1 104Z', '#F5F9FC') +
        oval(0, 4, 1.7, 6, '#5E6E86'),
      s,
    ),
    { transform: `rotate(${turn})` },
  );
