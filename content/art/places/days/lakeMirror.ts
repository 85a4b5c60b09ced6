/*
 * Draws a standing mirror, 292 x 960, with a lake scene and a figure behind its glass. One
 * function yields the arched outline for a given inset, and that outline serves both as the clip
 * for the scene and as the line along which the frame is stroked. The lake is built first as a
 * backdrop; ripples, figure, lilies and streaks of light are laid over it inside the clip. The
 * frame and its ornaments are painted afterwards, so they cover the cut edge of the picture.
 */
import { rose } from '../../kit/flowers.ts';
import { sparkle } from '../../kit/marks.ts';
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
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { stars } from '../../scenes/sky.ts';
import { standing } from '../figure.ts';

/** The mirror shows today what the seventh morning brings: she stands on a lake at dawn, in the great prize. */

const W = 292;
/**
 * The glass, the feet and the backdrop follow this height, but the shoreline, the ripples and the
 * figure have fixed positions, so a change here needs those moved by hand.
 */
const H = 960;
/** The glass: an arch between these edges. */
const glass = (inset: number) => {
  // A positive inset shrinks the outline, a negative one widens it: 0 gives 22 to 270 across and
  // 64 to 914 down, -8 gives 14 to 278 and 56 to 922.
  const [l, r, t, b] = [22 + inset, W - 22 - inset, 64 + inset, H - 46 - inset];
  // Half the width, so the top is a true semicircle. Its centre stays at y = 188 for every inset,
  // because the top moves down by as much as the radius shrinks; that keeps the frame's strokes
  // concentric.
  const k = (r - l) / 2;
  return `M${l} ${t + k}A${k} ${k} 0 0 1 ${r} ${t + k}V${b - 16}Q${r} ${b} ${r - 16} ${b}H${l + 16}Q${l} ${b} ${l} ${b - 16}Z`;
};

function lake(): string {
  // One sequence feeds the stars, both willows, the bushes and the glints in the order they are
  // written, so an extra draw early on changes everything after it.
  const next = random(12);
  const shore = 640;
  const willow = (x: number, y: number, s: number, tone: string) =>
    at(
      x,
      y,
      line('M0 0Q-6-60 4-120', tone, 9) +
        range(43, i => {
          // Runs from -1 to 1 over the 43 strands, with 0 at the trunk.
          const u = (i - 21) / 21;
          // The crown is a parabola: -184 high in the middle, -128 at the outer strands, 104 to
          // either side. Each strand starts nearer the trunk, bends out there and hangs to between
          // 14 and 80 above the foot. These x and y hide the tree's own position.
          const [x, y] = [u * 104, -128 - (1 - u * u) * 56];
          return line(
            `M${x * 0.4} ${y + 12}Q${x * 0.94} ${y - 4} ${x} ${-14 - next() * 66}`,
            mix(tone, C.white, next() * 0.42),
            2.6,
          );
        }),
      s,
    );
  // Painted from far to near. The water begins at the shore and is as tall as the whole picture;
  // the clip of the glass cuts off the surplus. The second glow lies under the disc in the sky as
  // its reflection.
  return (
    rect(0, 0, W, H, 0, lin(['#6E8FCB', ['#A9B6E6', 0.2], ['#E9C4DD', 0.42], ['#FFE0C8', 0.64], '#CFE6EE'])) +
    stars(next, 26, [W, 230], { top: 60, size: [0.8, 1.5], alpha: [0.4, 0.5] }) +
    glow(W / 2, 300, 250, '#FFF8E2', 1) +
    circle(W / 2, 300, 118, '#FFFBEA', { opacity: 0.95 }) +
    range(4, i =>
      path(`M${-60 + i * 70} ${470 + (i % 2) * 40}q50-22 100-8t130 2q40 12 60 22q-140 14-290-16Z`, C.white, {
        opacity: 0.42,
      }),
    ) +
    group(willow(26, shore + 4, 1.7, '#7E9CB8') + willow(W - 20, shore + 4, 1.5, '#8CA6C2'), {
      filter: blurBox(1.6, -120, 250, W + 240, 420),
    }) +
    range(9, i => oval(i * 38, shore, 34, 20 + next() * 14, '#9DB6CC')) +
    rect(0, shore, W, H, 0, lin(['#F6D9D6', ['#BFD7EA', 0.3], '#5F93B8'])) +
    glow(W / 2, shore + 110, 150, '#FFF6DC', 0.9) +
    range(46, i => {
      const y = shore + 8 + i * 6.2;
      const x = W / 2 + (next() - 0.5) * W * 1.05;
      return line(`M${x} ${y}h${16 + next() * 46}`, C.white, 2 + next() * 1.6, { opacity: 0.2 + next() * 0.5 });
    })
  );
}
/**
 * Petals turn about the flower's base and are listed from the outside in, so the upright one lands
 * on top.
 */
const lily = (x: number, y: number, s: number) =>
  at(
    x,
    y,
    oval(0, 8, 34, 9, '#5F9F8C') +
      oval(-2, 6, 31, 7, '#86C4A6') +
      [-58, 58, -32, 32, 0]
        .map(turn =>
          group(path('M0 6Q-10-8 0-24Q10-8 0 6Z', lin(['#FFF8F6', '#F4A9BB'])), { transform: `rotate(${turn})` }),
        )
        .join(''),
    s,
  );

/** 292 x 960, on two feet; its crown of roses reaches the top. */
export function lakeMirror(suit: number): string {
  // A stroke spreads evenly to both sides of its outline. At inset -8 a width of 20 reaches 2
  // inside the glass, enough to cover the clipped edge, and the 25 wide one beneath shows as a
  // darker line on both sides.
  const edge = (inset: number, tone: string, width: number) =>
    path(glass(inset), 'none', { stroke: tone, 'stroke-width': width, 'stroke-linejoin': 'round' });
  const rings = range(3, i =>
    oval(W / 2 + 4, 868, 62 + i * 26, 9 + i * 5, 'none', {
      stroke: C.white,
      'stroke-width': 2.4,
      opacity: 0.75 - i * 0.2,
    }),
  );
  // The frame's shadow gets its opacity by replacing the text of its stroke width, so the width
  // passed to edge and the 26 in both strings must agree; otherwise the replacement does nothing
  // and the shadow stays opaque.
  return (
    oval(W / 2, H - 12, W / 2 - 6, 13, '#3A1F33', { opacity: 0.42, filter: blurBox(5, 0, H - 30, W, 40) }) +
    line(
      `M44 ${H - 50}Q38 ${H - 20} 14 ${H - 14}M${W - 44} ${H - 50}Q${W - 38} ${H - 20} ${W - 14} ${H - 14}`,
      '#B98A3E',
      15,
    ) +
    line(
      `M44 ${H - 52}Q38 ${H - 22} 14 ${H - 16}M${W - 44} ${H - 52}Q${W - 38} ${H - 22} ${W - 14} ${H - 16}`,
      C.gold[300],
      8,
    ) +
    at(6, 8, edge(-4, '#24595C', 26).replace('stroke-width="26"', 'stroke-width="26" stroke-opacity=".28"')) +
    clip(
      path(glass(0), '#000'),
      lake() +
        rings +
        oval(W / 2 + 4, 870, 58, 8, '#3E6F96', { opacity: 0.45 }) +
        standing(suit, W / 2 + 3, 872, 0.575) +
        lily(56, 878, 0.86) +
        lily(W - 52, 894, 1) +
        // the light of the room lies on the glass
        path(`M40 60L150 60L20 560V300Z`, C.white, { opacity: 0.2 }) +
        path(`M176 60L204 60L22 800V690Z`, C.white, { opacity: 0.16 }),
    ) +
    edge(-8, '#A8762E', 25) +
    edge(-8, lin([C.gold[100], C.gold[300], ['#C08F42', 0.8], C.gold[200]], 'd'), 20) +
    edge(-13, '#FFF6DA', 2.4) +
    edge(-1, '#9C6D2C', 2) +
    range(22, i => {
      // Studs come in pairs, left at 14 and right at 278, on the line of the frame. Eleven pairs,
      // 62 apart, run from 230 to 850.
      const side = i % 2 ? W - 14 : 14;
      return circle(side, 230 + Math.floor(i / 2) * 62, 4, '#FFF3CC');
    }) +
    [-1, 1]
      .map(s =>
        group(
          path('M0 0C-34-20-74 0-92 36C-66 22-40 28-26 16Q-12 12 0 10Z', lin([C.gold[100], '#C08F42'])) +
            range(3, i => path(`M${-34 - i * 20} ${-2 + i * 11}q-18-20-34-8q8 18 30 16Z`, lin(['#A9DDBE', '#4F9C84']))),
          { transform: `translate(${W / 2} 44) scale(${s} 1)` },
        ),
      )
      .join('') +
    rose(W / 2 - 36, 46, 18, ['#FFE1DF', '#E88A9C']) +
    rose(W / 2 + 36, 46, 18, ['#FFE1DF', '#E88A9C']) +
    rose(W / 2, 36, 27, ['#FFB3C0', '#C9486A']) +
    sparkle(W - 40, 140, 15, C.white) +
    sparkle(38, 470, 11, C.white)
  );
}
