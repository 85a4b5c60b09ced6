/*
 * Paints a panelled room as SVG, back to front: wall, panels, window light, rail and skirting,
 * then the floor. Heights are measured up from the lower edge, so a taller picture gains only
 * upper wall. The panels keep fixed x positions up to 704, whatever the width. The cornice is a
 * separate strip to lay over the top.
 */
import { clip, fading, group, lin, line, path, random, range, rect } from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { floorJoints } from '../floorJoints.ts';

/** The milliner's salon, in which the hat boxes stand. */

/** Morning in the salon: panels in duck-egg blue, and the window's light across wall and floor, which is 230 deep. */
export function salon(w: number, h: number): string {
  const floor = h - 230;
  // At h 1560 the floor starts at 1330 and the rail at 1100. The upper panels are rail - 180 high,
  // so h must exceed 640.
  const rail = floor - 230;
  // Dark upper left and light lower right make the frame look sunk; the inner lines swap the
  // tones, which raises the field.
  const panel = (x: number, y: number, pw: number, ph: number) =>
    line(`M${x} ${y + ph}V${y}H${x + pw}`, '#5FA9A6', 3, { opacity: 0.55 }) +
    line(`M${x + 3} ${y + ph}H${x + pw}V${y + 3}`, '#EFFFFB', 3, { opacity: 0.8 }) +
    line(`M${x + 12} ${y + ph - 11}V${y + 12}H${x + pw - 12}`, '#EFFFFB', 2, { opacity: 0.55 }) +
    line(`M${x + 12} ${y + ph - 11}H${x + pw - 12}V${y + 12}`, '#5FA9A6', 2, { opacity: 0.32 });
  // Leaves and floor grain draw from this one sequence in turn, so another leaf would shift all
  // the grain.
  const next = random(5);
  // Two columns of five slanted panes; 168 and 204 less the pane's 150 and 180 leave bars of 18
  // and 24.
  const panes = range(10, i => {
    const [x, y] = [150 + (i % 2) * 168, floor - 1134 + Math.floor(i / 2) * 204];
    return `<path d="M${x} ${y}l150 74v180l-150-74Z"/>`;
  });
  // Scattered wider than the panes, as the clip cuts them to the lit glass.
  const leaves = range(44, () => {
    const [x, y] = [130 + next() * 360, floor - 1120 + next() * 960];
    return group(path('M0 0Q15-13 34 0Q15 13 0 0Z', '#5FB3AC', { opacity: 0.34 }), {
      transform: `translate(${x} ${y}) rotate(${20 + next() * 50}) scale(${0.8 + next() * 0.8})`,
    });
  });
  const sun = fading('#FFFDEB', 0.72, 0.4);
  return (
    rect(0, 0, w, h, 0, lin(['#A9E0D8', ['#BCEAE2', 0.5], '#8FD0CB'])) +
    rect(
      0,
      0,
      w,
      h,
      0,
      lin(
        [
          ['#FFFBE6', 0, 0.5],
          ['#FFFBE6', 0.6, 0],
          ['#2F7F86', 1, 0.26],
        ],
        'h',
      ),
    ) +
    panel(24, 144, 382, rail - 180) +
    panel(436, 144, 260, rail - 180) +
    clip(panes, rect(0, 0, w, h, 0, sun) + leaves) +
    rect(0, rail, w, 9, 0, lin(['#F4FFFC', '#7EC2BD'])) +
    range(4, i => panel(18 + i * 176, rail + 30, 158, 160)) +
    rect(0, floor - 26, w, 26, 0, lin(['#EFFFFB', '#A9DAD4', '#74B4B1'])) +
    // oak in the sun
    rect(0, floor, w, h - floor, 0, lin(['#E9C3A0', '#D3A07E'])) +
    floorJoints(13, 360, { y: floor, step: 66 }, { y: h, step: 132 }, { tone: '#B57F60', width: 2, opacity: 0.5 }) +
    range(12, i => {
      // The gaps widen from 18 to 44 towards the viewer for depth; twelve strokes use each of the
      // six rows twice.
      const y = floor + [8, 26, 50, 82, 120, 164][i % 6]!;
      return line(`M${next() * w} ${y}h${40 + next() * 60}`, '#B57F60', 2, { opacity: 0.4 });
    }) +
    path(`M220 ${floor}H420L640 ${h}H340Z`, '#FFF6DA', { opacity: 0.4 }) +
    fade(0, floor, w, 26, '#4A2A3C', [0.3, 0])
  );
}

/** Hangs from the top edge over the salon, 114 high: ground for the window's head. */
export const salonCornice = (w: number) =>
  rect(0, 0, w, 104, 0, lin(['#D6F6EF', '#A6DDD5'])) +
  rect(
    0,
    0,
    w,
    104,
    0,
    lin(
      [
        ['#FFFBE0', 0, 0.7],
        ['#FFFBE0', 0.5, 0],
      ],
      'h',
    ),
  ) +
  rect(0, 100, w, 11, 0, lin(['#F4FFFC', '#B7E4DC', '#6FB5B1'])) +
  fade(0, 111, w, 22, '#1D5A5C', [0.24, 0]);
