/*
 * Draws the front of a house at evening as strings of SVG: wall with sky and pavement, a lit door
 * under roses, and arched windows. The front and the light from the door share one frame, so both
 * need the same `w`, `h` and `ground`; the light goes on after the front, which would otherwise
 * cover it. Door and window are drawn from their own 0, 0, and the caller moves them into place.
 */
import { rose } from '../../kit/flowers.ts';
import {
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
  multiply,
  oval,
  path,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { stars } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';

/** Friends live in one house. It is evening: whoever is at home has light in her window. */

const t = (tone: string) => mix(multiply(tone, '#A9CFCB'), '#1F5661', 0.22);
const STONE = ['#4E9598', '#34757C', '#27606B'];
/**
 * The dimmed trims below mix this with '#34757C', the middle tone of `STONE`, written out by hand:
 * whoever changes the stone has to change those mixes too.
 */
const TRIM = '#E4EFE4';
const LIGHT = ['#FFF6D2', '#FFDD97', '#F7B46A'];

/** The wall with its cornice at y 120 and the pavement from `ground` on. */
export function houseFront(w: number, h: number, ground: number): string {
  const next = random(5);
  // Courses of 62 from y 150 down. With `ground` at 900 there are 13, the last at y 894; its
  // uprights run on to 956, and the pavement, painted later, hides the rest.
  const joints = range(Math.ceil((ground - 140) / 62), i => {
    const y = 150 + i * 62;
    // Odd rows move by 66, half a stone, so that joints do not meet from row to row: row 0 has
    // uprights from 20 to 680, row 1 from 86 to 746. Six to a row suit a front of about that
    // width.
    return `M0 ${y}H${w}${range(6, k => `M${k * 132 + (i % 2) * 66 + 20} ${y}v62`)}`;
  });
  // The tints take three numbers a stone, for x, y and tone, before the stars draw from the same
  // `next`. Another count of stones therefore moves the stars as well.
  return (
    rect(0, 0, w, ground, 0, lin(STONE)) +
    range(34, () =>
      rect(
        Math.floor(next() * 7) * 132 - 46,
        150 + Math.floor(next() * 15) * 62,
        132,
        62,
        0,
        next() > 0.5 ? C.white : '#173F4B',
        {
          opacity: 0.045,
        },
      ),
    ) +
    line(joints, '#17434F', 2, { opacity: 0.26 }) +
    line(joints, C.white, 1, { opacity: 0.1, transform: 'translate(0 2)' }) +
    rect(0, 0, w, 118, 0, lin(['#1F4F5E', '#2D6872'])) +
    stars(next, 24, [w, 96], { size: [0.8, 1.4], alpha: [0.3, 0.5] }) +
    fade(0, 132, w, 40, '#123843', [0.4, 0]) +
    rect(0, 112, w, 22, 0, lin([mix(TRIM, '#34757C', 0.12), mix(TRIM, '#34757C', 0.5)])) +
    range(Math.ceil(w / 24), i => rect(i * 24 + 5, 134, 14, 8, 2, mix(TRIM, '#34757C', 0.45))) +
    // pavement
    rect(0, ground, w, h - ground, 0, lin(['#3B6F78', '#244F5C'])) +
    rect(0, ground, w, 4, 0, mix(TRIM, '#34757C', 0.4)) +
    range(12, i =>
      line(`M${i * 66 - 20} ${ground + 4}L${i * 66 - 20 + (i * 66 - w / 2) * 0.5} ${h}`, '#17434F', 2, {
        opacity: 0.4,
      }),
    ) +
    range(4, i => line(`M0 ${ground + 34 + i * 44}H${w}`, '#17434F', 2, { opacity: 0.35 }))
  );
}

/** What falls out of the door: on the wall round its middle, and on the pavement from `ground` on. */
export const doorLight = (w: number, h: number, ground: number) =>
  glow(w / 2, ground - 384, 520, '#FFCB80', 0.5) +
  path(
    `M${w / 2 - 130} ${ground + 4}H${w / 2 + 130}L${w / 2 + 300} ${h}H${w / 2 - 300}Z`,
    fading('#FFD48C', 0.75, 0.06),
  );

/** The lit door with its climbing rose, 320 x 880; the sill at the bottom, the opening 250 wide. */
export function litDoor(w = 320, h = 880): string {
  const [a, b, r] = [35, w - 35, (w - 70) / 2];
  // The outline of the opening, pushed out by `i` at the sides and the top. The centre of the arc
  // stays at y `r + 44` while its radius grows, so frame, rim and opening run parallel; the foot
  // stays at `h`.
  const arch = (i: number) => `M${a - i} ${h}V${r + 44}A${r + i} ${r + i} 0 0 1 ${b + i} ${r + 44}V${h}Z`;
  const next = random(12);
  const m = w / 2;
  const inside =
    rect(0, 0, w, h, 0, lin([LIGHT[1]!, LIGHT[0]!, [LIGHT[0]!, 0.6], LIGHT[2]!])) +
    group(
      range(6, i => rect(a + 14 + i * 44, 250, 20, 420, 0, '#F5B877', { opacity: 0.22 })) +
        rect(a, 610, w, 14, 0, '#E79A57', { opacity: 0.4 }) +
        path(`M${a} 60Q${a + 70} 300 ${a + 20} 640V${h}H${a}Z`, '#E9806F', { opacity: 0.42 }) +
        path(`M${b} 60Q${b - 70} 300 ${b - 20} 640V${h}H${b}Z`, '#E9806F', { opacity: 0.42 }),
      { filter: blurBox(5, 0, 0, w, h) },
    ) +
    glow(m, 210, 190, C.white, 0.95);
  // The lower panels leave a gap of 6 in the middle, where the upright shows through: at `w` 320
  // they cover 35 to 157 and 163 to 285. Bars may run past the arch, because they are clipped
  // together with `inside`.
  const bars =
    line(`M${m} ${40}V${h}`, TRIM, 7) +
    line(`M${a} ${r + 52}H${b}M${a} ${h * 0.46}H${b}M${a} ${h * 0.66}H${b}`, TRIM, 7) +
    line(`M${m} ${r + 48}L${m - 88} ${r - 46}M${m} ${r + 48}L${m + 88} ${r - 46}`, TRIM, 6) +
    rect(a, h - 150, r - 3, 150, 0, lin(['#D98E73', '#B96A5B'])) +
    rect(m + 3, h - 150, r - 3, 150, 0, lin(['#D98E73', '#B96A5B'])) +
    [a + 16, m + 19]
      .map(x => rect(x, h - 132, r - 38, 112, 8, 'none', { stroke: '#F3C09A', 'stroke-width': 3 }))
      .join('') +
    circle(m - 16, h - 214, 7, C.gold[400]) +
    circle(m + 16, h - 214, 7, C.gold[400]);
  // a rose climbs round the arch
  const [up, bow, down] = [230, Math.PI * (r + 20), 96];
  // Turns a share `u` from 0 to 1 into a point on the rose's way: up the left side, over the arch,
  // down the right. It measures by length, so even steps in `u` give even distances. At `w` 320
  // the way is 230 + 455.5 + 96 long; `u` 0.5 is 390.8 along, on the arch, at about 95, 39.
  const along = (u: number): [number, number] => {
    const way = u * (up + bow + down);
    if (way < up) return [m - r - 20 + Math.sin(way / 34) * 5, r + 44 + up - way];
    if (way > up + bow) return [m + r + 20 + Math.sin(way / 34) * 5, r + 44 + way - up - bow];
    const angle = Math.PI * (1 - (way - up) / bow);
    return [m + Math.cos(angle) * (r + 20), r + 44 - Math.sin(angle) * (r + 20)];
  };
  // Four numbers a leaf, all drawn before the blooms begin: a change here also changes the size
  // and place of the flowers.
  const leaves = range(120, i => {
    const [x, y] = along(next());
    const [dx, dy] = [(next() - 0.5) * 40, (next() - 0.5) * 40];
    const tone = t(['#7CC5A4', '#A6DDBF', '#5FAE8C'][i % 3]!);
    return group(oval(0, 0, 12, 6, tone), {
      transform: `translate(${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}) rotate(${(next() * 180).toFixed(0)})`,
    });
  });
  const blooms = range(23, i => {
    // The blooms are spaced evenly, about 34 apart at `w` 320, and then shifted by at most 13 each
    // way, so no long stretch stays bare.
    const [x, y] = along((i + 0.4) / 23);
    const size = 9 + next() * 8;
    return rose(
      x + (next() - 0.5) * 26,
      y + (next() - 0.5) * 26,
      size,
      i % 3 ? ['#FFE1DF', '#E88A9C'] : ['#FFF6EA', '#F3C6B4'],
    );
  });
  return (
    path(arch(16), '#123843', { opacity: 0.35, transform: 'translate(5 6)' }) +
    path(arch(14), lin([TRIM, mix(TRIM, '#34757C', 0.35)])) +
    path(arch(5), mix(TRIM, '#34757C', 0.5)) +
    clip(path(arch(0), '#000'), inside + bars) +
    line(
      range(60, i => {
        const [x, y] = along(i / 59);
        return `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`;
      }),
      t('#7A9A6C'),
      5,
    ) +
    leaves +
    blooms
  );
}

export type Window = 'home' | 'away' | 'chosen';
/** 112 x 128 with its sill: the face looks out of the arch, its middle at 56, 62, up to 80 wide. */
export function friendWindow(state: Window): string {
  // Both outlines turn about 56, 56: the pane has radius 44, the frame, with `i` 6, has 50. Both
  // end at y 108, where the sill covers their lower edge.
  const d = (i: number) => `M${12 - i} 108V${56}A${44 + i} ${44 + i} 0 0 1 ${100 + i} 56V108Z`;
  // A chosen window counts as lit too. A further state would also be lit unless it is excluded
  // here.
  const lit = state !== 'away';
  const trim = lit ? '#FFF8E6' : mix(TRIM, '#34757C', 0.35);
  return (
    (lit ? circle(56, 62, 62, '#FFCE82', { opacity: 0.5, filter: blurBox(7, -10, -6, 132, 136) }) : '') +
    path(d(6), trim, { stroke: '#123843', 'stroke-width': 1, 'stroke-opacity': 0.25 }) +
    path(d(0), lit ? lin([LIGHT[0]!, LIGHT[1]!, LIGHT[2]!]) : lin(['#1D4C5A', '#2F6873'])) +
    clip(
      path(d(0), '#000'),
      path('M12 10H40Q34 60 12 84ZM100 10H72Q78 60 100 84Z', lit ? '#FFFDF4' : '#5E98A0', {
        opacity: lit ? 0.6 : 0.35,
      }),
    ) +
    rect(0, 106, 112, 12, 5, trim) +
    rect(5, 118, 102, 5, 2, '#123843', { opacity: 0.3 }) +
    (state === 'chosen'
      ? range(13, i => oval(8 + i * 8, 104 - (i % 2) * 4, 8, 6, i % 2 ? '#8FCFAF' : '#62B08D')) +
        range(8, i => circle(11 + i * 13, 100 - (i % 3) * 3, 5, i % 2 ? '#F08FA2' : '#FFF3EE'))
      : '')
  );
}

/** Light that falls on the wall beside a chosen window. */
export const wallLight = (w: number, h: number) =>
  rect(0, 0, w, h, 20, lin(['#FFF4D2', '#FFE2A4'], 'h')) +
  rect(1, 1, w - 2, h - 2, 19, 'none', { stroke: C.white, 'stroke-width': 2, 'stroke-opacity': 0.7 });

/** Her clothes, as a sign for a button: 32 x 32. */
export const hanger = (tone: string) =>
  line('M16 11V9A3 3 0 1 0 13 6M16 11L28 20.5Q30 24 26 24H6Q2 24 4 20.5Z', tone, 2.6);
