import {
  at,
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

/** Where spare clothes become wool again: the black cat sees to it. */

const CLAY = { wall: '#E8A98C', deep: '#B9654C', wool: '#C67A60' } as const;
const WOOL = '#FFF3E2';

/** Stocking stitch over a box: columns of `size`, each a braid of small slanting legs. */
export function knit(w: number, h: number, tone: string, size: number): string {
  const row = size * 0.5;
  const legs = (from: number, to: number) =>
    range(Math.ceil(w / size), i =>
      range(Math.ceil(h / row) + 2, j => {
        const y = (j - 1) * row;
        return `M${((i + from) * size).toFixed(1)} ${y.toFixed(1)}L${((i + to) * size).toFixed(1)} ${(y + row * 1.05).toFixed(1)}`;
      }),
    );
  const [light, dark] = [mix(tone, C.white, 0.13), mix(tone, '#8A4A38', 0.3)];
  return (
    rect(0, 0, w, h, 0, dark) + line(legs(0.17, 0.42), light, size * 0.25) + line(legs(0.83, 0.58), tone, size * 0.25)
  );
}

/** The wall with the light of a window on it, and the table along its lower edge, 34 high. */
export const clayWall = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin(['#F3C3A6', CLAY.wall, '#D98F72'])) +
  clip(
    rect(0, 0, w, h, 0, '#000'),
    group(
      range(2, i => range(3, j => rect(i * 118, j * 104, 106, 92, 6, '#FFF1CF'))),
      { transform: 'translate(60 26) skewX(-18) skewY(8)', opacity: 0.36, filter: blurBox(3, -20, -20, 300, 380) },
    ),
  ) +
  glow(w * 0.2, 60, 340, '#FFF4DA', 0.6) +
  fade(0, h - 74, w, 40, '#6B2F28', [0, 0.2]) +
  rect(0, h - 34, w, 34, 0, lin(['#FFF3E2', '#F0CFAE', '#C98F6A'])) +
  rect(0, h - 34, w, 3, 0, C.white, { opacity: 0.8 });

/** The blanket on which the spare pieces lie; it repeats downwards every 222. */
export const blanket = (w: number, h: number) =>
  knit(w, h, CLAY.wool, 30) + rect(0, 0, w, h, 0, '#BC6E56', { opacity: 0.42 });
/** Its upper edge hangs over the table: `w` x 40. */
export const blanketEdge = (w: number) =>
  fade(0, 16, w, 24, '#5B2A22', [0.36, 0]) +
  range(Math.ceil(w / 24), i =>
    rect(i * 24 - 2, 0, 25, 24, 11, lin([mix(CLAY.wool, C.white, 0.32), CLAY.wool, CLAY.deep])),
  );

/** A sweater on its hanger, 250 x 270; from its hem the thread runs out to the right, at 250, 262. */
export function unravelling(): string {
  const shape =
    'M92 40Q125 62 158 40L196 54Q214 62 218 84L238 186Q240 198 228 200L206 204Q198 204 196 196L184 134V206Q176 196 166 208Q156 220 146 208Q136 196 126 210Q116 224 106 212Q96 202 86 216Q76 226 66 214V134L54 196Q52 204 44 204L22 200Q10 198 12 186L32 84Q36 62 54 54Z';
  return (
    path(shape, '#6B2F28', { opacity: 0.3, filter: blurBox(6, 0, 20, 250, 220), transform: 'translate(10 12)' }) +
    circle(137, 17, 11, lin(['#FFF0DA', '#C99468'])) +
    line('M125 34V20Q125 6 137 6Q148 6 148 17', '#8A6128', 5) +
    line('M62 58L125 30L188 58', '#C99468', 9) +
    clip(
      path(shape, '#000'),
      at(0, 30, knit(250, 200, WOOL, 15)) +
        rect(0, 104, 250, 13, 0, '#F08FA0', { opacity: 0.85 }) +
        rect(0, 124, 250, 6, 0, '#7CC8AF', { opacity: 0.85 }) +
        fade(150, 30, 100, 200, '#B4654E', [0, 0.26], 'h') +
        fade(0, 180, 250, 50, '#B4654E', [0, 0.18]),
    ) +
    path('M92 40Q125 62 158 40', 'none', { stroke: '#E9C7A8', 'stroke-width': 9, 'stroke-linecap': 'round' }) +
    line('M13 184L52 192M237 184L198 192', '#E9C7A8', 9) +
    line(
      'M66 216Q74 232 86 220Q96 206 106 218Q116 232 126 216Q138 204 148 216Q160 230 172 214Q186 200 190 226Q196 262 250 262',
      '#C9966F',
      5.4,
    ) +
    line(
      'M66 214Q74 230 86 218Q96 204 106 216Q116 230 126 214Q138 202 148 214Q160 228 172 212Q186 198 190 224Q196 260 250 260',
      WOOL,
      4,
    )
  );
}

/** The black cat over its ball of wool, 230 x 220; the thread comes in at 0, 204. */
export function woolCat(): string {
  const fur = lin(['#6A6078', ['#4B4259', 0.5], '#362E45']);
  const [light, ink] = ['#8E84A0', '#2B2238'];
  const ball = (x: number, y: number, r: number) =>
    circle(x, y, r, lin(['#FFFBF2', WOOL, '#E6BE9C'])) +
    clip(
      circle(x, y, r, '#000'),
      range(7, i =>
        path(`M${x - r} ${y - r + i * 17}Q${x} ${y - r - 22 + i * 19} ${x + r} ${y - r + 14 + i * 17}`, 'none', {
          stroke: '#D9AA86',
          'stroke-width': 2,
          opacity: 0.6,
        }),
      ) +
        range(5, i =>
          path(`M${x - r + 8 + i * 20} ${y + r}Q${x - r - 8 + i * 24} ${y} ${x - r + 30 + i * 20} ${y - r}`, 'none', {
            stroke: C.white,
            'stroke-width': 3.4,
            opacity: 0.8,
          }),
        ),
    );
  const ear = (side: 1 | -1) =>
    group(path('M-54-22L-50-76Q-48-82-42-78L-10-48Z', fur) + path('M-46-34L-44-64L-24-46Z', '#F3A9B0'), {
      transform: `scale(${side} 1)`,
    });
  const eye = (x: number) =>
    oval(x, 2, 15, 16, '#FFD877') +
    oval(x, 2, 15, 16, 'none', { stroke: ink, 'stroke-width': 2 }) +
    oval(x + 1, 3, 10.4, 13, ink) +
    circle(x - 3, -4, 4.4, C.white) +
    circle(x + 5, 8, 2.2, C.white);
  const paw = (x: number, y: number, turn: number) =>
    group(rect(-17, -13, 34, 30, 15, lin(['#FFFDF8', '#E9DCE0'])) + line('M-6 6V13M5 6V13', '#B9A5B4', 2.4), {
      transform: `translate(${x} ${y}) rotate(${turn})`,
    });
  return (
    oval(122, 208, 104, 10, '#5B2A22', { opacity: 0.3, filter: blurBox(3, 0, 196, 230, 24) }) +
    line('M186 186Q226 172 214 130Q204 98 218 78', '#3A3149', 20) +
    line('M186 184Q222 170 210 130Q201 100 214 80', '#5B516B', 9) +
    circle(218, 76, 9, '#FFFDF8') +
    path('M70 206Q56 120 120 104Q204 100 208 178Q208 206 186 206Z', fur) +
    path('M150 118Q190 124 196 168', 'none', {
      stroke: light,
      'stroke-width': 5,
      'stroke-linecap': 'round',
      opacity: 0.5,
    }) +
    ball(96, 152, 56) +
    line('M0 204Q30 214 52 196Q30 176 46 150', '#C9966F', 5.4) +
    line('M0 202Q30 212 50 194Q28 174 44 150', WOOL, 4) +
    group(
      ear(1) +
        ear(-1) +
        path('M0-52Q40-54 54-24Q70 2 50 26Q30 44 0 44Q-30 44-50 26Q-70 2-54-24Q-40-54 0-52Z', fur) +
        path('M-34-40Q0-52 34-40', 'none', {
          stroke: light,
          'stroke-width': 5,
          'stroke-linecap': 'round',
          opacity: 0.5,
        }) +
        oval(0, 25, 20, 14, '#FFFDF8') +
        eye(-25) +
        eye(25) +
        path('M-6 15H6Q5 22 0 23Q-5 22-6 15Z', '#F08F9E') +
        line('M0 23Q-5 31-11 27M0 23Q5 31 11 27', ink, 2.2) +
        line('M-34 22L-62 18M-34 28L-60 32M34 22L62 18M34 28L60 32', '#EDE4F0', 1.8, { opacity: 0.8 }) +
        oval(-38, 20, 8, 5, '#F08F9E', { opacity: 0.5 }) +
        oval(38, 20, 8, 5, '#F08F9E', { opacity: 0.5 }),
      { transform: 'translate(104 74) rotate(-7)' },
    ) +
    paw(62, 126, 14) +
    paw(134, 122, -12)
  );
}

/** The basket for what comes of it, `w` x 124. Things stand between its back and its front; words on its label. */
export const basketBack = (w: number) =>
  oval(w / 2, 24, w / 2 - 4, 18, '#7E4B34') +
  oval(w / 2, 22, w / 2 - 4, 17, 'none', { stroke: '#E3B683', 'stroke-width': 8 });
export function basketFront(w: number): string {
  const shape = `M4 22Q${w / 2} 52 ${w - 4} 22L${w - 22} 108Q${w / 2} 128 22 108Z`;
  return (
    oval(w / 2, 112, w / 2 - 14, 11, '#5B2A22', { opacity: 0.34, filter: blurBox(3, 0, 100, w, 24) }) +
    path(shape, '#B97F52') +
    clip(
      path(shape, '#000'),
      range(9, j =>
        range(Math.ceil(w / 26) + 1, i =>
          rect(i * 26 - (j % 2 ? 13 : 0), 22 + j * 12, 24, 10.4, 5, lin(['#F3CE9E', '#D29C6A'])),
        ),
      ) +
        fade(0, 20, 50, 110, '#5B2A22', [0.24, 0], 'h') +
        fade(w - 70, 20, 70, 110, '#5B2A22', [0, 0.3], 'h'),
    ) +
    path(`M4 22Q${w / 2} 52 ${w - 4} 22`, 'none', {
      stroke: '#A8703F',
      'stroke-width': 12,
      'stroke-linecap': 'round',
    }) +
    path(`M4 20Q${w / 2} 50 ${w - 4} 20`, 'none', {
      stroke: '#F0CB99',
      'stroke-width': 8,
      'stroke-linecap': 'round',
      'stroke-dasharray': '16 3',
    })
  );
}

/** Light on the wool under a piece, so that brown ones stand out too: 168 x 130. */
export const woolLight = () => oval(84, 66, 56, 44, '#FFE6CE', { opacity: 0.66, filter: blurBox(9, 28, 22, 112, 88) });

/** A woven label, sewn on with two threads: `w` x `h`. */
export const wovenLabel = (w: number, h: number, { chosen = false } = {}) =>
  rect(2, 5, w - 4, h - 3, 9, '#5B2A22', { opacity: 0.34, filter: blurBox(2.4, 0, 0, w, h + 6) }) +
  rect(0, 0, w, h, 9, chosen ? lin(['#FFF6F4', '#FBD9DC']) : lin(['#FFFEFA', '#F8E9D8'])) +
  ring(4, 4, w - 8, h - 8, 6, chosen ? C.blush[500] : '#E0B795', chosen ? 2.4 : 1.4) +
  line(`M${w / 2 - 22} -3v9M${w / 2 + 22} -3v9`, '#E27288', 3);

/** What the cat has to say, `w` x `h`, and 20 more for the tail. */
export const purr = (w: number, h: number) => {
  const shape = `M24 0H${w - 24}Q${w} 0 ${w} 24V${h - 24}Q${w} ${h} ${w - 24} ${h}H${w * 0.56}Q${w * 0.5} ${h + 18} ${w * 0.4} ${h + 20}Q${w * 0.45} ${h + 10} ${w * 0.43} ${h}H24Q0 ${h} 0 ${h - 24}V24Q0 0 24 0Z`;
  return (
    path(shape, '#6B2F28', { opacity: 0.28, filter: blurBox(5, 0, 0, w, h + 24), transform: 'translate(0 6)' }) +
    path(shape, lin([C.white, '#FFF6EC']))
  );
};

/** A care label as a tab, 164 x 76: it hangs from the blanket's edge. */
export const careLabel = (open: boolean) =>
  rect(4, 4, 156, 72, 14, '#5B2A22', { opacity: 0.34, filter: blurBox(3, 0, 0, 164, 80) }) +
  path('M2 0H162V56Q162 72 146 72H18Q2 72 2 56Z', open ? lin(['#FFFFFF', '#FFF3E8']) : lin(['#F2C7AE', '#DFA084'])) +
  line('M10 8H154', open ? '#E27288' : C.white, 2, { 'stroke-dasharray': '7 5', opacity: 0.9 });

/** The table's front edge, on which the last words and the button lie: `w` x `h`. */
export const tableFront = (w: number, h: number) =>
  fade(0, 0, w, 18, '#5B2A22', [0, 0.4]) +
  rect(0, 16, w, h - 16, 0, lin(['#FFF6E8', '#F7DDC3', '#E9BD9A'])) +
  rect(0, 16, w, 3, 0, C.white) +
  range(6, i => line(`M${(i * 190) % w} ${44 + i * 22}q80 7 170 0`, '#C98F6A', 1.6, { opacity: 0.26 }));
