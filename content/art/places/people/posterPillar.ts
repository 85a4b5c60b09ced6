/*
 * Draws the town square in autumn and the pillar on it, with the sheets, printed heads and side
 * posters that hang there, all as SVG strings. square() hands the AUTUMN and FIRE lights to the
 * shared scenery, which gives summer drawings their warm tint. turned() shades the round parts of
 * pillar(), and print() places three dressed figures before a fan of rays. The parts do not call
 * one another: whoever uses them lays them in order, square first.
 */
import { sparkle } from '../../kit/marks.ts';
import {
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
import { tree } from '../../scenes/green.ts';
import type { Light } from '../../scenes/light.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, skyline } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';
import { standing } from '../figure.ts';

/** What the town has to say hangs on a pillar in the square. It is autumn there, whatever the season. */

const AUTUMN: Light = {
  // Mixes a fifth of orange into whatever tone it is given. FIRE copies this object but puts its
  // own function here, so its stronger tint starts from the plain tone and the two do not add up.
  t: tone => mix(tone, '#EE9A52', 0.2),
  sky: ['#FBD7A8', '#FDE3BF', '#FFF0D9', '#FFE6CC'],
  haze: '#FBE3CB',
  cloud: '#FFF8EC',
  glass: ['#FBE6CF', '#FFF6E8'],
  room: ['#FCE7CF', '#F3CDA6'],
  lit: false,
};
/** Leaves of a maple. */
const FIRE: Light = { ...AUTUMN, t: tone => mix(mix(tone, '#F08A3E', 0.5), '#E4663F', 0.14) };
/**
 * square() picks from these with a fixed factor of 4: a fifth tone would never be chosen, and with
 * fewer some leaves would have no colour.
 */
const LEAVES = ['#F2A24E', '#E8783F', '#F6C25C', '#D9603F'];

/**
 * Drawn round its own origin. SVG applies the transforms from right to left, scale, turn, then
 * move, so x and y stay where the leaf lies whatever its size and angle.
 */
const leaf = (x: number, y: number, s: number, turn: number, tone: string) =>
  group(path('M0-10C8-8 9 2 0 12C-9 2-8-8 0-10Z', tone) + line('M0-8V16', mix(tone, '#8A3A2A', 0.5), 1.2), {
    transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)}) scale(${s.toFixed(2)})`,
  });

/** The square; the pavement begins at `ground`. */
export function square(w: number, h: number, ground = 1000): string {
  // One stream of numbers serves both lots of leaves, five numbers to a leaf. A change in the
  // count on the ground therefore also moves the 13 in the air.
  const next = random(4);
  // Painted from far to near. Shops and trees are blurred as one group, and the pavement comes
  // after them because the trees stand 10 to 12 px below its upper edge, which hides their feet.
  return (
    rect(0, 0, w, ground, 0, lin(AUTUMN.sky)) +
    glow(w * 0.2, 240, 380, '#FFF9E6', 0.95) +
    cloud(90, 200, 0.7, AUTUMN) +
    cloud(650, 300, 0.8, AUTUMN) +
    skyline(w, ground - 190, AUTUMN, { seed: 11, tall: 420, tone: '#F3C3A2', depth: 0.45 }) +
    group(
      shop(-170, ground, 'books', AUTUMN, { w: 254 }) +
        shop(w - 80, ground, 'cafe', AUTUMN, { w: 254 }) +
        tree(70, ground + 12, FIRE, { h: 560, kind: 'gold', seed: 3 }) +
        tree(w - 50, ground + 10, FIRE, { h: 620, kind: 'gold', seed: 8 }),
      { filter: blurBox(1.6, -40, 200, w + 80, ground) },
    ) +
    rect(0, ground, w, h - ground, 0, lin(['#F0C79C', '#DDA477'])) +
    range(9, r =>
      range(13, i => {
        // Stones grow towards the viewer: 64 x 24 in the first row, 104 x 56 in the ninth.
        const [bw, bh] = [64 + r * 5, 24 + r * 4];
        // The square term widens the steps as the stones grow, so a joint stays between rows: 4.7
        // px after the first, 0.5 px before the last. A tenth row would already touch the ninth.
        const y = ground + r * 27 + r * r * 1.7;
        return rect(i * bw - (r % 2) * bw * 0.5 - r * 14, y, bw - 5, bh, 9, r % 2 ? '#F4D0A8' : '#EBBd90', {
          opacity: 0.55,
        });
      }),
    ) +
    range(46, () =>
      leaf(
        next() * w,
        ground + 12 + next() * (h - ground - 12),
        0.8 + next() * 0.7,
        next() * 360,
        LEAVES[Math.floor(next() * 4)]!,
      ),
    ) +
    range(13, () =>
      leaf(next() * w, 170 + next() * 700, 0.8 + next() * 0.6, next() * 360, LEAVES[Math.floor(next() * 4)]!),
    )
  );
}

/**
 * The lit and the shaded tone of the body; the foot uses them too, so that both look like one
 * piece.
 */
const [BODY, DEEP] = ['#8A5578', '#4E2C48'];
/** Something round, lit from the left. */
const turned = (light: string, deep: string) =>
  lin(
    [
      [mix(light, deep, 0.75), 0],
      [light, 0.26],
      [mix(light, C.white, 0.18), 0.4],
      [light, 0.62],
      [deep, 1],
    ],
    'h',
  );

/** The pillar, 640 wide and `h` high: dome, sign, a body of 560 for the posters, and the foot. */
export function pillar(h: number): string {
  const w = 640;
  const m = w / 2;
  // The foot takes the last 96 px, and its base, 30 high from foot + 66, ends exactly at h. The
  // body runs from 182 to foot + 2, under the gold band. That needs h above 276.
  const foot = h - 96;
  const gold = turned(C.gold[300], C.gold[700]);
  return (
    oval(m, h - 6, 330, 26, '#7A4630', { opacity: 0.4, filter: blurBox(8, 0, h - 60, w, 90) }) +
    // dome
    path(
      `M${m - 190} 128C${m - 180} 62 ${m - 90} 44 ${m} 34C${m + 90} 44 ${m + 180} 62 ${m + 190} 128Z`,
      turned('#8CC9B4', '#3F7D70'),
    ) +
    range(7, i => {
      // Runs from -0.88 to 0.88, so the outer ribs start 155 px from the middle, inside the dome's
      // 190. All seven meet at the top; the middle one is straight.
      const k = (i - 3) / 3.4;
      return line(`M${m + k * 176} 126Q${m + k * 120} 66 ${m} 36`, '#2F6A5E', 2.4, { opacity: 0.35 });
    }) +
    path(`M${m - 150} 108Q${m - 120} 66 ${m - 40} 50Q${m - 104} 78 ${m - 118} 118Z`, C.white, { opacity: 0.4 }) +
    circle(m, 28, 11, gold) +
    line(`M${m} 20V4`, C.gold[500], 4) +
    sparkle(m, 4, 13, C.gold[400]) +
    // eaves with scallops
    range(16, i =>
      path(
        `M${44 + i * 34.5} 150H${44 + (i + 1) * 34.5}V166A17 17 0 0 1 ${44 + i * 34.5} 166Z`,
        i % 2 ? mix('#8CC9B4', C.white, 0.55) : '#6FB39F',
      ),
    ) +
    rect(30, 122, w - 60, 32, 10, turned('#A9DAC8', '#3F7D70')) +
    rect(30, 122, w - 60, 4, 2, C.white, { opacity: 0.5 }) +
    // body
    rect(40, 182, w - 80, foot - 180, 0, turned(BODY, DEEP)) +
    fade(40, 182, w - 80, 28, '#2A1526', [0.5, 0]) +
    // foot
    rect(24, foot - 8, w - 48, 16, 6, gold) +
    rect(28, foot + 8, w - 56, 62, 0, turned(BODY, DEEP)) +
    rect(8, foot + 66, w - 16, 30, 9, turned(mix(BODY, C.white, 0.12), DEEP)) +
    rect(8, foot + 66, w - 16, 3, 1, C.white, { opacity: 0.35 })
  );
}

/** Paper that has been pasted, `w` x `h`, a corner lifted. */
export const pasted = (w: number, h: number, tone: string = '#FFFBF2', lift = 34) =>
  rect(4, 8, w - 8, h - 6, 4, '#2A1526', { opacity: 0.5, filter: blurBox(5, 0, 0, w, h + 10) }) +
  path(`M0 0H${w}V${h - lift}L${w - lift} ${h}H0Z`, lin([tone, mix(tone, '#E9CFAE', 0.35)])) +
  range(3, i => line(`M${w * (0.24 + i * 0.26)} 0V${h}`, '#C9A78C', 2, { opacity: 0.1 })) +
  path(
    `M${w} ${h - lift}H${w - lift * 0.7}Q${w - lift} ${h - lift} ${w - lift} ${h - lift * 0.7}V${h}Z`,
    lin(['#F2DDC4', '#D9B695'], 'd'),
  );

/** The printed head of a poster: rays, and three who show the new clothes, the first in the middle. 440 x 280. */
export function print(
  [first, left, right]: readonly [number, number, number],
  [light, deep]: readonly [string, string],
): string {
  const [w, h] = [440, 280];
  const middle = [w / 2, h * 0.6] as const;
  // Eighteen wedges of 10 degrees with gaps as wide. Their radius of 300 is more than the 277 px
  // from the middle to the farthest corner, so the fan fills the print and the clip trims it.
  const rays = range(18, i => {
    const p = (k: number) => {
      const a = ((i + k) / 18) * Math.PI * 2;
      return `${(middle[0] + Math.cos(a) * 300).toFixed(0)} ${(middle[1] + Math.sin(a) * 300).toFixed(0)}`;
    };
    return path(`M${middle.join(' ')}L${p(0)}L${p(0.5)}Z`, C.white, { opacity: 0.26 });
  });
  /** Her soles are far below the print: only what can be seen is drawn. */
  const shown = (suit: number, x: number, head: number, scale: number) => {
    // Placed by the head, from which the soles follow: the middle figure, head 92 at scale 0.6,
    // stands at y 697.4.
    const feet = head + 1009 * scale;
    // `end` is in the figure's own units, hence the division by scale. It leaves out what would
    // lie more than 30 px below the print: 1206 - 387.4 / 0.6 is about 560.
    return standing(suit, x, feet, scale, { end: 1206 - (feet - h - 30) / scale });
  };
  // The first figure is drawn after the other two, so she stands in front.
  return clip(
    rect(0, 0, w, h, 4, '#000'),
    rect(0, 0, w, h, 0, lin([light, deep])) +
      rays +
      circle(...middle, 128, mix(light, C.white, 0.5)) +
      circle(...middle, 138, 'none', { stroke: C.white, 'stroke-width': 2 }) +
      shown(left, 96, 116, 0.5) +
      shown(right, w - 96, 116, 0.5) +
      shown(first, w / 2, 92, 0.6) +
      sparkle(44, 46, 16, '#FFF3C9') +
      sparkle(w - 52, 54, 20, '#FFF3C9') +
      sparkle(w - 92, 26, 9, C.white) +
      sparkle(86, 24, 8, C.white),
  );
}
/** Posters round the corner: what the next swipe brings, 560 wide. */
export const beside = (h: number) =>
  path(`M0 6L26 0V${h}L0 ${h - 8}Z`, lin(['#9C8FC0', '#6E6193'])) +
  path(`M4 60Q14 56 26 58V150Q14 148 4 152Z`, '#C9BEE4', { opacity: 0.7 }) +
  path(`M560 4L536 0V${h - 90}L560 ${h - 98}Z`, lin(['#6FA79B', '#3F6F68'])) +
  path('M556 40Q546 36 536 38V170Q546 168 556 172Z', '#BFE0D6', { opacity: 0.5 }) +
  fade(0, 0, 26, h, '#2A1526', [0.5, 0], 'h') +
  fade(536, 0, 24, h, '#2A1526', [0.1, 0.6], 'h');
