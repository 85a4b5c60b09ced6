import { size as S } from '#engine/skin/tokens';
import { at, blurBox, C, clip, lin, line, path, range, rect, ring, shadow } from './svg.ts';

/** Striped awning with a scalloped hem: the head of every full-screen window. It repeats every 60 px. */
export function awning(w: number = S.stage.w, h: number = S.header): string {
  const s = S.scallop;
  const n = Math.ceil(w / s);
  const y = h - s / 2;
  const shape = `M0 0H${n * s}V${y}${range(n, i => `A${s / 2} ${s / 2} 0 0 1 ${(n - i - 1) * s} ${y}`)}Z`;
  const light = lin([[C.white, 0, 0.35], [C.white, 0.6, 0], [C.blush[500], 1, 0.16]]); // biome-ignore format: a table
  return (
    at(0, 8, path(shape, '#8A4A62', { opacity: 0.2, filter: blurBox(5, 0, 0, w, h + 10) })) +
    path(shape, C.blush[200]) +
    clip(
      path(shape, '#000'),
      range(Math.ceil(n / 2), i => rect(i * 2 * s, 0, s, h, 0, C.blush[100])) + rect(0, 0, w, h, 0, light),
    ) +
    line(`M0 ${y - 3}${range(n, i => `A${s / 2} ${s / 2} 0 0 0 ${(i + 1) * s} ${y - 3}`)}`, C.gold[400], 1.5, {
      opacity: 0.9,
    }) +
    rect(0, y - 9, w, 2, 0, C.white, { opacity: 0.7 })
  );
}

/** Page behind a window: warm paper with a faint quilt. */
export function page(w: number, h: number): string {
  const step = 60;
  const count = Math.ceil((w + h) / step);
  const quilt = range(count, i => `M${i * step - h} 0l${h} ${h}M${i * step} 0l${-h} ${h}`);
  return rect(0, 0, w, h, 0, lin([C.cream[100], C.cream[200]])) + line(quilt, C.gold[300], 1, { opacity: 0.16 });
}

/** Bottom menu with a hill in the middle. */
export function menuBar(w: number, h: number): string {
  const m = w / 2;
  const edge = (o: number) =>
    `M0 ${56 + o}Q0 ${38 + o} 18 ${38 + o}H${m - 96}C${m - 62} ${38 + o} ${m - 64} ${o} ${m} ${o}C${m + 64} ${o} ${m + 62} ${38 + o} ${m + 96} ${38 + o}H${w - 18}Q${w} ${38 + o} ${w} ${56 + o}`;
  return (
    at(0, -5, path(`${edge(0)}V${h}H0Z`, '#8A4A62', { opacity: 0.12 })) +
    path(`${edge(0)}V${h}H0Z`, lin([C.white, C.blush[50], C.blush[100]])) +
    line(edge(7), C.gold[400], 1.5)
  );
}

/** Name plate of a speaker: a woven ribbon with a folded end. */
export const namePlate = (x: number, y: number, w: number) =>
  path(`M${x + 8} ${y + 50}H${x + 34}L${x + 34} ${y + 70}Z`, C.blush[700]) +
  shadow(x, y, w - 12, 56, 8) +
  path(
    `M${x} ${y + 6}Q${x} ${y} ${x + 6} ${y}H${x + w}L${x + w - 16} ${y + 28}L${x + w} ${y + 56}H${x + 6}Q${x} ${y + 56} ${x} ${y + 50}Z`,
    lin([C.blush[400], C.blush[600]]),
  ) +
  line(`M${x + 10} ${y + 7}H${x + w - 12}M${x + 10} ${y + 49}H${x + w - 12}`, C.white, 1.5, {
    'stroke-dasharray': '7 6',
    opacity: 0.75,
  });

/** Plate under the sign of a side button. */
export const sidePlate = (x: number, y: number, s = 72, down = false) =>
  shadow(x, y, s, s, 24) +
  rect(x, y, s, s, 24, lin(down ? [C.blush[200], C.blush[100]] : [C.white, C.cream[200]]), { opacity: 0.97 }) +
  ring(x + 1, y + 1, s - 2, s - 2, 23, C.gold[300]);
