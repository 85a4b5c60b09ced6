import { rose } from '../../kit/flowers.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';

/** The sewing room: a blue peg wall where patterns hang, a table with drawers for cloth, and the sewing machine. */

export function pegWall(w: number, h: number): string {
  const step = 40;
  return (
    rect(0, 0, w, h, 0, lin(['#C3E1F1', ['#D7EBF6', 0.5], '#BFDDEF'])) +
    range(Math.ceil(h / step), row =>
      range(
        Math.ceil(w / step) + 1,
        i =>
          circle(i * step + (row % 2 ? 20 : 0), 20 + row * step, 3.4, '#8FBEDA', { opacity: 0.5 }) +
          circle(i * step + (row % 2 ? 20 : 0), 21.4 + row * step, 2.6, C.white, { opacity: 0.5 }),
      ),
    ) +
    glow(w * 0.4, h * 0.42, 420, C.white, 0.6)
  );
}

/** A pattern on squared paper, pinned to the wall; the garment comes from the game. */
export function patternSheet(w: number, h: number): string {
  const grid =
    range(Math.floor(h / 28), i => `M10 ${24 + i * 28}H${w - 10}`) +
    range(Math.floor(w / 28), i => `M${24 + i * 28} 10V${h - 10}`);
  const tape = (x: number, y: number, turn: number, tone: string) =>
    group(
      rect(-52, -14, 104, 28, 2, tone, { opacity: 0.85 }) +
        range(6, i => rect(-46 + i * 17, -14, 8, 28, 0, C.white, { opacity: 0.3 })),
      { transform: `translate(${x} ${y}) rotate(${turn})` },
    );
  return (
    rect(8, 14, w - 16, h - 14, 8, '#3C6F93', { opacity: 0.26, filter: blurBox(8, 0, 0, w, h + 10) }) +
    path(
      `M0 8Q0 0 8 0H${w - 8}Q${w} 0 ${w} 8V${h - 54}L${w - 54} ${h}H8Q0 ${h} 0 ${h - 8}Z`,
      lin(['#FFFEFA', '#FFF8EE']),
    ) +
    clip(path(`M0 0H${w}V${h - 54}L${w - 54} ${h}H0Z`, '#000'), line(grid, '#BBDCEB', 1, { opacity: 0.7 })) +
    path(`M${w} ${h - 54}H${w - 42}Q${w - 54} ${h - 54} ${w - 54} ${h - 42}V${h}Z`, lin(['#F6E3CF', '#E9CDB2'])) +
    tape(58, 8, -24, C.blush[300]) +
    tape(w - 58, 8, 24, C.mint[300])
  );
}
/** Cutting lines and measures round a garment of that size, centred. */
export const cuttingLines = (w: number, h: number) =>
  ring(0, 0, w, h, 40, C.blush[500], 2.4, { 'stroke-dasharray': '14 10', opacity: 0.75 }) +
  line(`M-26 6V${h - 6}M-34 6H-18M-34 ${h - 6}H-18`, '#5AA3CB', 2) +
  line(`M6 ${h + 26}H${w - 6}M6 ${h + 18}V${h + 34}M${w - 6} ${h + 18}V${h + 34}`, '#5AA3CB', 2) +
  at(w, 40, group(scissors(0.5), { transform: 'rotate(92)' }));

/** Open, pointing up, about 130 high. */
export const scissors = (s = 1) =>
  group(
    path('M-4 8L-22-74Q-22-80-16-78L4 4Z', lin(['#E8EEF3', '#AEBDCB'])) +
      path('M4 8L22-74Q22-80 16-78L-4 4Z', lin([C.white, '#C3D0DB'])) +
      circle(0, 4, 5, C.gold[500]) +
      oval(-18, 38, 15, 20, 'none', { stroke: C.blush[500], 'stroke-width': 9, transform: 'rotate(14 -18 38)' }) +
      oval(18, 38, 15, 20, 'none', { stroke: C.blush[400], 'stroke-width': 9, transform: 'rotate(-14 18 38)' }),
    { transform: `scale(${s})` },
  );

/** What moves while it sews: 24 x 96, at 99, 146 of the machine. */
export const sewingNeedle = (trim: string) =>
  at(
    -99,
    -146,
    rect(104, 180, 14, 22, 2, lin(['#F4F8FB', '#AEBDCB'], 'h')) +
      line('M111 200V234', '#8FA3B5', 3) +
      line('M104 146L111 204', trim, 1.8),
  );
/** The stitches on its cloth. */
const stitches = line('M118 234H306', C.white, 2.2, { 'stroke-dasharray': '8 6', opacity: 0.9 });
export const seam = () => at(-110, -228, stitches);

/** 520 x 300, its feet on y 290. The cloth under the needle takes any colour. One that will sew gets its needle later. */
export function sewingMachine(cloth: string, trim: string, sews = false): string {
  const body = lin([C.blush[200], [C.blush[400], 0.5], C.blush[500]]);
  const shade = C.blush[600];
  return (
    oval(262, 290, 250, 12, C.plum[700], { opacity: 0.2 }) +
    // spool and thread
    rect(330, 6, 5, 52, 2, C.gold[500]) +
    rect(316, 8, 34, 7, 3, '#E3BD97') +
    rect(320, 14, 26, 32, 3, trim) +
    range(5, i => line(`M320 ${19 + i * 6}H346`, mix(trim, C.white, 0.5), 1.4)) +
    rect(316, 45, 34, 7, 3, '#D0A47C') +
    line('M320 28Q240 10 150 38L104 46', trim, 2.2) +
    // hand wheel
    oval(470, 108, 17, 46, lin([C.gold[200], C.gold[500]], 'h')) +
    oval(464, 108, 13, 38, lin([C.cream[50], C.cream[400]], 'h')) +
    oval(462, 108, 5, 13, C.gold[500]) +
    // arm, column, head
    path(
      'M92 58Q94 44 116 44H396Q452 44 456 92V236H336V150Q334 124 306 124H146V170Q146 182 134 182H88Q76 182 76 170V92Q76 64 92 58Z',
      body,
    ) +
    path(
      'M92 58Q94 44 116 44H396Q440 44 452 76Q430 60 390 60H130Q98 62 92 92V176Q78 180 76 170V92Q76 64 92 58Z',
      C.white,
      { opacity: 0.45 },
    ) +
    path('M336 150Q334 124 306 124H146V134H300Q326 134 326 156V236H336Z', shade, { opacity: 0.45 }) +
    line('M112 92H136M112 102H136', C.white, 3, { opacity: 0.8 }) +
    circle(111, 140, 13, BRASS) +
    circle(111, 140, 5.5, C.cream[50]) +
    // roses on the arm
    path('M186 96Q230 72 276 92Q250 104 186 96Z', '#8FCFAF') +
    rose(212, 86, 12, ['#FFF6EE', '#F3D2C4']) +
    rose(240, 84, 15, ['#FFFFFF', '#F5C9CF']) +
    rose(268, 88, 11, ['#FFF6EE', '#F3D2C4']) +
    rect(356, 100, 78, 60, 14, C.white, { opacity: 0.35 }) +
    circle(395, 130, 20, C.cream[50]) +
    range(8, i => circle(395 + Math.cos(i * 0.785) * 14, 130 + Math.sin(i * 0.785) * 14, 2, C.gold[500])) +
    line('M395 130L405 120', C.blush[600], 4) +
    // needle and foot
    (sews ? '' : at(99, 146, sewingNeedle(trim))) +
    path('M96 226H128V232H96Z', '#AEBDCB') +
    // bed
    path('M24 236H492Q504 236 504 248V262H12V248Q12 236 24 236Z', lin([C.blush[300], C.blush[500]])) +
    rect(24, 238, 460, 5, 2, C.white, { opacity: 0.5 }) +
    rect(4, 260, 512, 26, 10, lin(['#EBCBA6', '#C4926A'])) +
    rect(14, 264, 492, 4, 2, C.white, { opacity: 0.4 }) +
    // cloth on its way, falling over the edge
    path(
      'M60 230Q116 224 300 232Q318 234 314 240H70Q44 244 34 268Q22 296 4 300Q-10 284 4 262Q24 234 60 230Z',
      lin([mix(cloth, C.white, 0.25), cloth]),
    ) +
    path('M64 236Q36 240 24 270Q14 292 2 298', 'none', { stroke: trim, 'stroke-width': 5 }) +
    (sews ? '' : stitches)
  );
}

/** The table: its top at y 0, drawers below. `count` drawers stand open for what a garment needs. */
export function table(w: number, h: number): string {
  return (
    rect(0, 26, w, h, 0, lin(['#FFFDFA', ['#FBF0E4', 0.5], '#F3E1D0'])) +
    fade(0, 26, w, 20, C.plum[700], [0.16, 0]) +
    rect(0, 0, w, 28, 0, lin(['#F3D6B4', '#D8AD86'])) +
    rect(0, 2, w, 4, 0, C.white, { opacity: 0.55 }) +
    range(Math.floor(w / 86) - 2, i => line(`M${i * 86 + 20} 12H${i * 86 + 66}`, '#B98560', 1.6, { opacity: 0.35 }))
  );
}
/** An open drawer, its slot comes from the game. */
export const drawer = (w: number, h: number) =>
  rect(0, 0, w, h, 16, '#D9B896') +
  rect(4, 4, w - 8, h - 8, 13, lin(['#B98F6D', ['#DDB994', 0.3], '#E9CBA9'])) +
  rect(0, h - 34, w, 38, 12, lin([C.white, C.cream[200]])) +
  ring(4, h - 30, w - 8, 30, 9, C.gold[300]);

/** A tape measure as a progress bar: track and fill show a part of it. */
export const tape = (w: number, done = true) =>
  rect(0, 0, w, 24, 5, done ? lin(['#FFE7A6', '#F5C76A']) : lin(['#F4F1EC', '#E4DDD3'])) +
  range(Math.floor(w / 12), i => line(`M${6 + i * 12} 0V${i % 5 ? 7 : 12}`, done ? '#A9752F' : C.plum[300], 1.5)) +
  rect(0, 20, w, 2, 0, C.white, { opacity: 0.5 });
