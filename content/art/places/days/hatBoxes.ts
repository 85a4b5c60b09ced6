import { at, blurBox, C, circle, clip, group, lin, line, mix, oval, path, range, rect } from '../../kit/svg.ts';

/** A hat box for each of seven mornings, stacked in the milliner's salon: the smallest on top is the first. */

/** How wide the box of each day is; all are 152 high. */
export const BOXES = [268, 290, 312, 334, 356, 380, 404] as const;
export const BOX = { high: 152, lid: 42, bleed: 30 };
type Print = (w: number, tone: string) => string;
/** As deep as the sides below the lid. */
const SIDE = 116;
/** Marks in rows, every second one moved by half a step. */
const rows = (w: number, [dx, dy]: readonly [number, number], mark: (x: number, y: number) => string) =>
  range(Math.ceil(SIDE / dy), row =>
    range(Math.ceil(w / dx) + 1, i => mark((i - (row % 2) / 2) * dx + 8, (row + 0.5) * dy)),
  );
const stripes: Print = (w, tone) => range(Math.ceil(w / 28), i => rect(i * 28, 0, 14, SIDE, 0, tone));
const dots: Print = (w, tone) => rows(w, [26, 22], (x, y) => circle(x, y, 4.4, tone));
const checks: Print = (w, tone) =>
  range(Math.ceil(w / 30), i => rect(i * 30, 0, 15, SIDE, 0, tone, { opacity: 0.55 })) +
  range(4, i => rect(0, i * 30 + 6, w, 15, 0, tone, { opacity: 0.55 }));
const blossoms: Print = (w, tone) =>
  rows(w, [36, 38], (x, y) =>
    at(
      x,
      y,
      range(5, i => group(oval(0, -5.4, 3.1, 4.6, tone), { transform: `rotate(${i * 72})` })) +
        circle(0, 0, 2.4, '#FFE7A6'),
    ),
  );

/** The paper of each day's box: ground, print and lid. */
const PAPERS: readonly (readonly [ground: string, ink: string, lid: string, print: Print])[] = [
  ['#FFF1E6', '#F6BFC6', '#DE7890', stripes],
  ['#FBD3D8', '#FFF4EF', '#B9506F', dots],
  ['#FFF0C9', '#F8D789', '#C98B3C', checks],
  ['#E3D5F4', '#FBF6FF', '#7F62B4', blossoms],
  ['#FFF4EA', '#A9CDE8', '#3F7FA8', stripes],
  ['#F9C6CC', '#E88C9E', '#A8455F', checks],
  ['#FFF6E6', '#EFCB8D', '#9C3F60', blossoms],
];

/** Round: the light comes from the left and leaves the right side in shade. */
const roundness = (x: number, y: number, w: number, h: number, shine = 0.42) =>
  rect(
    x,
    y,
    w,
    h,
    0,
    lin(
      [
        ['#5A2C4A', 0, 0.2],
        [C.white, 0.14, shine / 4],
        [C.white, 0.26, shine],
        [C.white, 0.42, 0],
        ['#5A2C4A', 0.72, 0.1],
        ['#5A2C4A', 1, 0.4],
      ],
      'h',
    ),
  );

/** The box of a day, from 0; it stands on BOX.high, with room round it. */
export function hatBox(day: number): string {
  const [w, h, lid] = [BOXES[day]!, BOX.high, BOX.lid];
  const [ground, ink, top, print] = PAPERS[day]!;
  const [x0, x1] = [8, w - 8];
  const body = `M${x0} ${lid - 6}H${x1}V${h - 12}Q${w / 2} ${h + 8} ${x0} ${h - 12}Z`;
  const brim = `M0 7Q0 0 8 0H${w - 8}Q${w} 0 ${w} 7V${lid - 6}Q${w / 2} ${lid + 13} 0 ${lid - 6}Z`;
  const outline = outlineOf(day);
  return (
    path(outline, '#1D5A5C', { opacity: 0.3, transform: 'translate(13 9)', filter: blurBox(5, 0, 0, w, h) }) +
    oval(w / 2, h - 2, w / 2 - 2, 9, '#1F4A4C', { opacity: 0.4, filter: blurBox(4, 0, h - 14, w, 24) }) +
    path(body, ground) +
    clip(
      path(body, '#000'),
      at(x0, lid, print(w - 16, ink)) +
        roundness(x0, 0, w - 16, h + 8) +
        path(
          `M0 ${lid - 6}Q${w / 2} ${lid + 13} ${w} ${lid - 6}V${lid + 8}Q${w / 2} ${lid + 27} 0 ${lid + 8}Z`,
          '#4A1F3C',
          { opacity: 0.24 },
        ),
    ) +
    // the cord to carry it by
    line(
      `M${x1 - 5} ${lid + 24}C${x1 + 16} ${lid + 50} ${x1 + 12} ${h - 30} ${x1 - 5} ${h - 34}`,
      mix(top, C.white, 0.35),
      4,
    ) +
    circle(x1 - 7, lid + 24, 4.5, C.gold[300]) +
    circle(x1 - 7, h - 34, 4.5, C.gold[300]) +
    path(brim, top) +
    clip(path(brim, '#000'), roundness(0, 0, w, lid + 10, 0.16) + rect(0, 0, w, 3, 0, C.white, { opacity: 0.4 })) +
    path(`M3 ${lid - 10}Q${w / 2} ${lid + 9} ${w - 3} ${lid - 10}`, 'none', {
      stroke: C.gold[200],
      'stroke-width': 1.6,
      'stroke-dasharray': '6 5',
      opacity: 0.9,
    })
  );
}

function outlineOf(day: number): string {
  const [w, h, lid] = [BOXES[day]!, BOX.high, BOX.lid];
  return `M0 7Q0 0 8 0H${w - 8}Q${w} 0 ${w} 7V${lid - 6}L${w - 8} ${lid}V${h - 12}Q${w / 2} ${h + 8} 8 ${h - 12}V${lid}L0 ${lid - 6}Z`;
}

/** Light behind the box that may be opened this morning. */
export function boxLight(day: number): string {
  const outline = outlineOf(day);
  const box = [-14, -14, BOXES[day]! + 28, BOX.high + 28] as const;
  return (
    path(outline, C.gold[200], {
      stroke: '#FFF3B0',
      'stroke-width': 26,
      'stroke-linejoin': 'round',
      opacity: 0.75,
      filter: blurBox(7, ...box),
    }) + path(outline, C.white, { stroke: '#FFFBE6', 'stroke-width': 9, 'stroke-linejoin': 'round' })
  );
}

/** A large satin bow, 200 x 110, its knot at 100, 50. */
export const satinBow = (light: string, tone: string, deep: string) =>
  path('M96 54Q70 84 40 106L62 104L70 116Q98 90 106 58Z', lin([tone, deep])) +
  path('M104 54Q130 84 160 106L138 104L130 116Q102 90 94 58Z', lin([tone, deep])) +
  [-1, 1]
    .map(s =>
      group(
        path('M0 0C-22-46-74-54-88-30C-98-8-84 26-62 28C-38 28-18 16 0 0Z', lin([light, tone, deep])) +
          path('M0 0C-26-18-56-24-74-12C-60-2-30 6 0 0Z', deep, { opacity: 0.5 }) +
          path('M-14-8Q-40-40-72-36Q-50-30-14-8Z', C.white, { opacity: 0.5 }),
        { transform: `translate(100 50) scale(${s} 1)` },
      ),
    )
    .join('') +
  rect(84, 34, 32, 34, 12, lin([light, tone, deep])) +
  line('M92 42Q90 52 94 62M106 40Q110 52 106 62', deep, 2, { opacity: 0.5 });
