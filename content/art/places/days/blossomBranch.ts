import { sparkle } from '../../kit/marks.ts';
import { at, blurBox, C, circle, glow, group, lin, line, mix, path, random, range, rect, ring } from '../../kit/svg.ts';

/** The first days of a newcomer: a branch whose buds open one after another, and calendar leaves for the days. */

const bark = ['#9C7566', '#C39B84'] as const;
const leaf = (x: number, y: number, turn: number, s = 1, tone = 0) =>
  group(
    path('M0 0Q-15-18 0-44Q15-18 0 0Z', lin(tone ? ['#CDEFD6', '#8FCFAF'] : ['#A9DDBE', '#62B48F'])) +
      line('M0-4V-36', '#DDF4E4', 1.6),
    { transform: `translate(${x} ${y}) rotate(${turn}) scale(${s})` },
  );

/** Morning light behind glass, soft leaves out of focus. */
export function morning(w: number, h: number): string {
  const next = random(14);
  return (
    rect(0, 0, w, h, 0, lin(['#E3F4EC', ['#F4FBF3', 0.3], ['#FFF6EF', 0.62], '#FBE9E6'])) +
    glow(w * 0.2, 200, 460, '#FFFDEB', 1) +
    range(22, i =>
      circle(next() * w, next() * h, 24 + next() * 56, ['#C9EBD8', '#FFD9DF', '#FFF3C9'][i % 3]!, { opacity: 0.34 }),
    ) +
    range(16, i =>
      group(leaf(0, 0, 0, 2.2 + next() * 1.6, i % 2), {
        transform: `translate(${next() * w} ${i % 2 ? next() * 170 : h - next() * 300}) rotate(${next() * 360})`,
        opacity: 0.16,
      }),
    )
  );
}

/** The wood: it enters at the left, where wide screens begin, and climbs to the right. */
export const BRANCH = { w: 840, h: 400, left: 120 };
const WOOD = 'M-140 352C-100 350 -60 340 -20 330C60 310 90 250 190 240S330 206 420 200S540 220 590 300';
const LIGHT = 'M-140 348C-100 346 -60 336 -20 326C60 306 90 246 190 236S330 202 420 196S540 216 590 296';
export const branch = () =>
  line(WOOD, bark[0], 17) +
  line(LIGHT, bark[1], 7) +
  line('M92 280Q96 266 92 250M206 236Q214 208 206 180M322 210Q316 226 322 236M430 198Q446 170 430 144', bark[0], 8) +
  [
    [40, 312, 20],
    [60, 300, 150],
    [130, 250, -20],
    [150, 248, 170],
    [250, 222, 12],
    [270, 222, 164],
    [372, 202, -30],
    [380, 204, 152],
    [486, 206, 30],
    [500, 214, 190],
  ]
    .map(([x, y, turn], i) => leaf(x!, y!, turn!, 1 + (i % 3) * 0.16, i % 2))
    .join('');

/** The sap that has risen in it: what shows of this tells how far she is. */
export const sap = () =>
  line(WOOD, '#FFF3B0', 19, { opacity: 0.35 }) + line(WOOD, '#E9A83C', 9) + line(LIGHT, '#FFE08A', 4);

const petal = (r: number, tones: readonly string[]) =>
  path(
    `M0 0C${-r * 0.72} ${-r * 0.3} ${-r * 0.62} ${-r} 0 ${-r * 0.9}C${r * 0.62} ${-r} ${r * 0.72} ${-r * 0.3} 0 0Z`,
    lin([...tones]),
  );
/** 140 x 140. Closed, ready to pick with room for a gift in its heart, or in full bloom. */
export function blossom(state: 'bud' | 'ready' | 'open'): string {
  const ring5 = (r: number, tones: readonly string[], turn = 0) =>
    range(5, i => group(petal(r, tones), { transform: `rotate(${i * 72 + turn})` }));
  if (state === 'bud')
    return at(
      70,
      74,
      group(petal(46, ['#FFE3E8', '#F0A2AE']), { transform: 'translate(0 20) rotate(-22)' }) +
        group(petal(46, ['#FFE3E8', '#F0A2AE']), { transform: 'translate(0 20) rotate(22)' }) +
        group(petal(50, ['#FFF3F3', '#F6C2C8']), { transform: 'translate(0 22)' }) +
        path('M-22 8Q0 36 22 8Q18 32 0 34Q-18 32-22 8Z', '#7CC5A4'),
    );
  const heart =
    state === 'ready'
      ? circle(0, 0, 30, '#FFF6E8', { opacity: 0.8 })
      : range(
          12,
          i =>
            line(`M0 0L${Math.cos(i * 0.524) * 19} ${Math.sin(i * 0.524) * 19}`, '#F2B45A', 2.4) +
            circle(Math.cos(i * 0.524) * 20, Math.sin(i * 0.524) * 20, 3.4, '#FFD873'),
        ) + circle(0, 0, 8, '#FFE9A8');
  return (
    (state === 'ready' ? glow(70, 70, 70, '#FFF0B0', 1) : '') +
    at(
      70,
      70,
      ring5(58, ['#FFD3DA', '#EE94A5'], 36) +
        ring5(56, ['#FFF6F6', '#F9C4CD']) +
        (state === 'open' ? ring5(26, ['#F9B9C5', '#FFE9EC'], 36) : '') +
        heart,
    )
  );
}
/** The last and largest, 260 x 260: a peony with room for the great prize. */
export const peony = () =>
  glow(130, 130, 130, '#FFF3C4', 1) +
  at(
    130,
    134,
    range(4, k =>
      range(9 - k, i =>
        group(petal(112 - k * 21, k % 2 ? ['#FFF1F2', '#F7B5C0'] : ['#FFDCE2', '#EC8BA0']), {
          transform: `rotate(${(i * 360) / (9 - k) + k * 17})`,
        }),
      ),
    ),
  ) +
  sparkle(30, 50, 13, C.gold[400]) +
  sparkle(226, 62, 17, C.gold[400]) +
  sparkle(214, 206, 10, C.gold[300]);

/** A day's leaf, 88 x 100: today, past or still closed. */
export const dayLeaf = (state: 'on' | 'off' | 'closed') => {
  const [band, face] =
    state === 'on'
      ? [[C.blush[400], C.blush[600]], C.white]
      : state === 'off'
        ? [[C.mint[300], C.mint[400]], '#FFFDFA']
        : [[C.plum[200], C.plum[300]], '#F5F0F3'];
  return (
    rect(4, 10, 80, 86, 16, C.plum[700], { opacity: 0.14 }) +
    rect(4, 6, 80, 86, 16, face as string) +
    path('M4 34V22Q4 6 20 6H68Q84 6 84 22V34Z', lin(band as string[])) +
    range(2, i => rect(24 + i * 34, 0, 6, 16, 3, C.gold[500])) +
    (state === 'on' ? ring(2, 4, 84, 90, 18, C.blush[500], 3) : '')
  );
};

/** A plant label as a row: stretched between 130 and 40 px; the point at its left holds the sign. */
export const plantLabel = (w: number, h: number, tone: readonly [string, string]) => {
  const d = `M${h / 2} 0H${w - 20}Q${w} 0 ${w} 20V${h - 20}Q${w} ${h} ${w - 20} ${h}H${h / 2}Q${h / 2 - 10} ${h} ${h / 2 - 18} ${h - 10}L6 ${h / 2 + 10}Q-2 ${h / 2} 6 ${h / 2 - 10}L${h / 2 - 18} 10Q${h / 2 - 10} 0 ${h / 2} 0Z`;
  return (
    group(path(d, '#8A4A62'), { transform: 'translate(0 5)', opacity: 0.16, filter: blurBox(4, 0, 0, w, h + 10) }) +
    path(d, lin([C.white, '#FFFCF8'])) +
    path(
      `M${h / 2} 0H122V${h}H${h / 2}Q${h / 2 - 10} ${h} ${h / 2 - 18} ${h - 10}L6 ${h / 2 + 10}Q-2 ${h / 2} 6 ${h / 2 - 10}L${h / 2 - 18} 10Q${h / 2 - 10} 0 ${h / 2} 0Z`,
      lin([...tone]),
    ) +
    circle(22, h / 2, 7, mix(tone[1], C.plum[700], 0.3)) +
    circle(22, h / 2, 4, C.white) +
    line(`M130 14H${w - 16}M130 ${h - 14}H${w - 16}`, mix(tone[1], C.white, 0.3), 1.6, { 'stroke-dasharray': '7 7' })
  );
};
