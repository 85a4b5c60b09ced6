import { bouquet } from '../../goods/flowers.ts';
import { type Attribute, attributeMedal } from '../../kit/attributes.ts';
import { rose, tulip } from '../../kit/flowers.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  fading,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { floorJoints } from '../floorJoints.ts';

/** Behind the stage, a minute before the curtain: violet boards, and a mirror whose bulbs count her score. */
const NIGHT = ['#8A6FB8', '#65499A', '#46306F', '#261A44'] as const;
const VELVET = ['#C95573', '#8E2F50', '#4E1A38'] as const;

/** Where she stands and where the mirror is; its frame's middle line has this radius. */
export const MIRROR = { x: 392, floor: 600, top: 74, r: 158 } as const;
const { x: MX, top: TOP, r: R } = MIRROR;

const arch = (r: number, foot: number) => `M${MX - r} ${foot}V${TOP + R}A${r} ${r} 0 0 1 ${MX + r} ${TOP + R}V${foot}Z`;

/** 720 wide, from y -60 to 660; she stands at `MIRROR`. On tall screens the picture grows with her. */
export function backstage(): string {
  const [w, h, wall, up] = [720, 660, 524, -60];
  const next = random(9);
  return (
    rect(0, up, w, wall - up, 0, lin([NIGHT[2], [NIGHT[1], 0.6], NIGHT[2]])) +
    // boards of the scenery's back, braced with laths
    range(12, i => rect(i * 62, up, 60, wall - up, 0, i % 3 ? NIGHT[1] : NIGHT[0], { opacity: 0.34 })) +
    range(12, i => rect(i * 62 - 2, up, 2.4, wall - up, 0, NIGHT[3], { opacity: 0.7 })) +
    range(34, () => {
      const [x, y] = [next() * w, next() * wall];
      return line(`M${x} ${y}v${18 + next() * 40}`, next() > 0.5 ? NIGHT[0] : NIGHT[3], 1.5, { opacity: 0.45 });
    }) +
    rect(0, 88, w, 15, 0, lin([NIGHT[0], NIGHT[2]])) +
    fade(0, 103, w, 18, NIGHT[3], [0.55, 0]) +
    rect(0, wall - 22, w, 22, 0, lin([NIGHT[1], NIGHT[3]])) +
    rect(0, wall - 24, w, 2.5, 0, NIGHT[0]) +
    // boards of the floor
    rect(0, wall, w, h - wall, 0, lin(['#7A5468', ['#A0717A', 0.5], '#6B465F'])) +
    floorJoints(15, MX, { y: wall, step: 58 }, { y: h, step: 92 }, { tone: '#4A2D48', width: 1.8, opacity: 0.55 }) +
    fade(0, wall, w, 30, NIGHT[3], [0.5, 0]) +
    stageLight(wall, h) +
    glow(MX, 290, 400, '#FFD9A0', 0.5) +
    oval(MX, 600, 250, 44, '#FFE0B0', { opacity: 0.4, filter: blurBox(12, 100, 540, 600, 120) }) +
    mirror() +
    // a star of tape says where to stand
    tapeStar(MX, MIRROR.floor + 6)
  );
}

/** Between the curtain and the wall a strip of the stage can be seen, already lit. */
const stageLight = (wall: number, h: number) =>
  path(`M640 -60H720V${wall + 20}H640Z`, lin(['#FFB9A6', '#FFE6BC', '#FFF4D8'], 'v')) +
  glow(690, 250, 190, '#FFF6DC', 0.9) +
  path(`M640 ${wall + 16}H720V${h}H470Z`, fading('#FFE9BE', 0.75, 0.1)) + // biome-ignore format: two stops
  path(
    `M604 -60H690V0C690 150 676 330 668 ${wall + 26}Q636 ${wall + 40} 604 ${wall + 22}Z`,
    lin([VELVET[1], VELVET[2]]),
  ) +
  range(4, i =>
    path(
      `M${612 + i * 20} -60V0C${614 + i * 20} 190 ${608 + i * 17} 380 ${608 + i * 15} ${wall + 30}H${616 + i * 15}C${618 + i * 17} 380 ${624 + i * 20} 190 ${622 + i * 20} 0V-60Z`,
      VELVET[0],
      { opacity: 0.55 },
    ),
  ) +
  line(`M689 -60V0C689 150 675 330 667 ${wall + 26}`, '#FFE3A8', 3.4) +
  fade(560, -60, 46, wall + 80, NIGHT[3], [0, 0.5], 'h');

/** The mirror alone; its bulbs are set by the game, for their number is her score. */
function mirror(): string {
  const foot = 566;
  const next = random(5);
  const glass =
    rect(MX - R, TOP, 2 * R, 540, 0, lin(['#B58BB0', ['#F0B9B8', 0.45], ['#FFE3C6', 0.8], '#EBC3AE'])) +
    // the room opposite, out of focus
    group(
      range(7, i => rect(MX - 150 + i * 46, TOP, 22, 420, 0, i % 2 ? '#FFD9D2' : '#9C6C9C', { opacity: 0.4 })) +
        range(15, i =>
          circle(MX - 120 + next() * 240, TOP + 40 + next() * 250, 7 + next() * 15, i % 3 ? '#FFF1C9' : '#FFC6CF', {
            opacity: 0.62,
          }),
        ),
      { filter: blurBox(7, MX - R, TOP, 2 * R, 540) },
    ) +
    path(`M${MX - 150} 470L${MX + 40} ${TOP}H${MX + 96}L${MX - 150} 640Z`, C.white, { opacity: 0.24 }) +
    path(`M${MX - 40} 566L${MX + 150} 130V190L${MX - 4} 566Z`, C.white, { opacity: 0.16 });
  return (
    path(arch(R + 24, foot + 8), '#1E1238', {
      opacity: 0.5,
      filter: blurBox(9, MX - R - 40, 20, 400, 580),
      transform: 'translate(8 8)',
    }) +
    path(arch(R + 22, foot), lin(['#FFF1D0', [C.gold[300], 0.4], C.gold[700]], 'd')) +
    path(arch(R + 17, foot), lin(['#FFF9EE', ['#F7E2D6', 0.5], '#D9B3B6'], 'd')) +
    path(arch(R - 15, foot - 14), lin([C.gold[500], C.gold[200]], 'd')) +
    path(arch(R - 19, foot - 18), '#F0B9B8') +
    clip(path(arch(R - 19, foot - 18), '#000'), glass) +
    path(arch(R - 19, foot - 18), 'none', { stroke: '#7E4F6B', 'stroke-width': 5, opacity: 0.3 }) +
    rect(MX - R - 34, foot - 10, 2 * R + 68, 20, 8, BRASS) +
    oval(MX, foot + 16, R + 40, 9, '#2B1838', { opacity: 0.45 })
  );
}

const tapeStar = (x: number, y: number) => {
  const corner = (i: number) => {
    const a = (i * 4 * Math.PI) / 5 - Math.PI / 2;
    return `${(Math.cos(a) * 62).toFixed(1)} ${(Math.sin(a) * 62).toFixed(1)}`;
  };
  return group(line(`M${[0, 1, 2, 3, 4].map(corner).join('L')}Z`, '#FFF2D2', 8, { opacity: 0.55 }), {
    transform: `translate(${x} ${y}) scale(1 .26)`,
  });
};

/** Somebody's flowers lean beside the mirror: 150 x 180. */
export const flowers = () => at(20, 34, group(freshBouquet(), { transform: 'rotate(8 64 118)' }), 0.84);

const freshBouquet = () =>
  bouquet(
    range(9, i => {
      const a = i * 2.4;
      const r = Math.sqrt(i) * 13;
      return i % 4 === 3
        ? tulip(60 + Math.cos(a) * r, 36 + Math.sin(a) * r * 0.7, 15, ['#FFF2CF', '#F5BE62'])
        : rose(
            60 + Math.cos(a) * r,
            36 + Math.sin(a) * r * 0.7,
            14,
            i % 2 ? ['#FFC1CB', '#D95F7C'] : ['#FFF4EC', '#F0B5B5'],
          );
    }),
    ['#FFF5F0', '#F0C3CB'],
    C.blush[500],
  );

/** A bulb of the mirror, its middle at 36, 36. */
export const bulb = (lit: boolean) =>
  (lit ? glow(36, 36, 36, '#FFE0A0', 1) + glow(36, 36, 26, '#FFF3CF', 1) : '') +
  circle(36, 36, 11, C.gold[500]) +
  circle(36, 36, 9.4, lin(lit ? ['#FFFFFF', '#FFF1BE'] : ['#B9A6C0', '#8A7796'])) +
  circle(33, 32.5, 3, C.white, { opacity: lit ? 1 : 0.6 });

/** The theme of the contest crowns the mirror, its middle at 44, 44. */
export const crown = (theme: Attribute) =>
  circle(44, 47, 38, '#3F2338', { opacity: 0.3 }) +
  circle(44, 44, 38, lin([C.gold[100], [C.gold[300], 0.4], C.gold[700]], 'd')) +
  attributeMedal(44, 44, theme, 67);

/** The sign over the wings: 196 x 116, with lamps round its edge. */
export function scoreSign(w = 196, h = 116): string {
  const lamps = [
    ...Array.from({ length: 9 }, (_, i) => [16 + (i * (w - 32)) / 8, 8]),
    ...Array.from({ length: 9 }, (_, i) => [16 + (i * (w - 32)) / 8, h - 8]),
    ...Array.from({ length: 3 }, (_, i) => [8, 33 + i * 25]),
    ...Array.from({ length: 3 }, (_, i) => [w - 8, 33 + i * 25]),
  ] as const;
  return (
    rect(0, 6, w, h, 20, '#1E1238', { opacity: 0.5, filter: blurBox(6, 0, 0, w, h + 12) }) +
    rect(0, 0, w, h, 20, lin([C.blush[400], C.blush[700]])) +
    rect(1.5, 1.5, w - 3, h - 3, 18.5, 'none', { stroke: '#FFD9C8', 'stroke-width': 2, 'stroke-opacity': 0.7 }) +
    rect(16, 16, w - 32, h - 32, 10, lin(['#2A1434', '#44204A'])) +
    rect(16, 16, w - 32, 12, 6, '#12081C', { opacity: 0.5 }) +
    lamps.map(([x, y]) => glow(x!, y!, 10, '#FFE7A0', 0.9) + circle(x!, y!, 3.6, '#FFFBE6')).join('')
  );
}

/** A hook on the wall, and the hanger of the piece that must be worn: 96 x 64. */
export const wallHook = () =>
  oval(48, 14, 9, 13, BRASS) +
  circle(48, 8, 2, C.gold[700]) +
  line('M48 18Q48 31 56 31Q63 31 62 23', C.gold[300], 5) +
  line('M50 44V38Q58 34 56 28', '#E9D3BE', 3.4) +
  path('M50 40L84 56Q88 62 80 62H20Q12 62 16 56Z', lin(['#F6E2CC', '#C99C78'])) +
  path('M50 47L70 57H30Z', NIGHT[2]);

/** A note on sticky paper, slightly turned by who stuck it there. */
export const stickyNote = (w: number, h: number) =>
  path(`M6 10H${w - 4}Q${w} ${h * 0.6} ${w + 3} ${h}Q${w * 0.5} ${h + 5} 3 ${h + 2}Z`, '#1E1238', {
    opacity: 0.42,
    filter: blurBox(4, 0, 0, w + 8, h + 10),
  }) +
  path(`M0 0H${w}V${h - 8}Q${w * 0.5} ${h} 0 ${h - 2}Z`, lin(['#FFF0B4', ['#FFE79B', 0.7], '#F7D67E'])) +
  rect(0, 0, w, 12, 0, mix('#FFE79B', '#C98E3E', 0.16), { opacity: 0.5 });
