/*
 * Draws the furniture of a button collection as SVG text: cabinet, drawers, jar, counter and gift
 * cards. `sewnButton` is the common piece, used as a knob on drawers, as filling for the jar and
 * as the one that falls into it, while the cards draw a larger button of their own. `KNOBS`
 * colours both the cabinet's knobs and the jar's heap. Most pieces derive their light and dark
 * shades from a single tone, so a caller can recolour them with one value. Sizes are in the
 * drawing's own units, from a top left corner at 0, 0.
 */
import { sparkle, star } from '../../kit/marks.ts';
import {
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
  random,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';

/** Where a guild keeps its buttons: a cabinet of drawers, a jar that fills, and cards with the buttons to give. */

export const KNOBS = [
  '#E47F93',
  '#F2C45E',
  '#FFF3E4',
  '#7DBBDD',
  '#5DC4A8',
  '#AE93D9',
  '#F0A2AE',
  '#F3D9B8',
  '#E8885A',
];

/** A button as a thing, lit from above. */
export const sewnButton = (x: number, y: number, r: number, tone: string, holes: 2 | 4 = 4) => {
  // For the disc set a tenth of the radius lower, which shows below the button as its thickness.
  const dark = mix(tone, C.plum[700], 0.42);
  // Four holes sit at 0.19 r both across and down, two at 0.24 r across only: for r 25 that is
  // 4.75 or 6 from the middle.
  const far = r * (holes === 4 ? 0.19 : 0.24);
  // The inner disc runs from dark to light, against the outer one, and so looks hollowed out under
  // the same light.
  return (
    circle(x, y + r * 0.1, r, dark) +
    circle(x, y, r, lin([mix(tone, C.white, 0.4), tone, mix(tone, C.plum[700], 0.12)])) +
    circle(x, y, r * 0.72, lin([mix(tone, C.plum[700], 0.16), mix(tone, C.white, 0.26)])) +
    range(holes, i => {
      // With four holes, 0 and 1 form the upper row and 2 and 3 the lower; two holes share the
      // middle line. Odd ones go to the right.
      const row = holes === 4 ? (i > 1 ? 1 : -1) : 0;
      return circle(x + (i % 2 ? far : -far), y + row * far, r * 0.1, mix(tone, C.plum[900], 0.62));
    }) +
    path(`M${x - r * 0.82} ${y - r * 0.24}Q${x - r * 0.66} ${y - r * 0.74} ${x - r * 0.12} ${y - r * 0.84}`, 'none', {
      stroke: C.white,
      'stroke-width': r * 0.11,
      'stroke-linecap': 'round',
      opacity: 0.7,
    })
  );
};

/** Below its top, 112 high, the cabinet has drawers of 120 x 88, each with a button for a knob. */
export function cabinet(w: number, h: number, tone: string): string {
  const [light, deep] = [mix(tone, C.white, 0.2), mix(tone, '#3F2338', 0.34)];
  // The dark ground shows as 8 wide gaps between the drawers. Rows are rounded up, so a height of
  // 500 gives five, the last reaching to 552: the caller has to cut off what hangs over. A width
  // in whole 120s, such as 720 for six columns, leaves no strip without drawers.
  return (
    rect(0, 0, w, h, 0, deep) +
    range(Math.ceil((h - 112) / 88), r =>
      range(w / 120, i => {
        const [x, y] = [i * 120, 112 + r * 88];
        // Steps of 5 across and 7 down through nine colours never give neighbours in a row or
        // column the same knob. At i 2, r 1 the index is 17 % 9 = 8, and the odd sum 3 gives it
        // four holes.
        return (
          rect(x + 4, y + 4, 112, 80, 8, lin([light, tone, mix(tone, '#3F2338', 0.08)])) +
          rect(x + 6, y + 5, 108, 2.4, 1, C.white, { opacity: 0.45 }) +
          ring(x + 10, y + 10, 100, 68, 5, deep, 1.5, { opacity: 0.35 }) +
          rect(x + 32, y + 18, 56, 22, 4, BRASS) +
          rect(x + 35, y + 21, 50, 16, 2, '#FFF9EE') +
          sewnButton(x + 60, y + 58, 10, KNOBS[(i * 5 + r * 7) % KNOBS.length]!, (i + r) % 2 ? 4 : 2)
        );
      }),
    )
  );
}

/** Its plain top, with the shadow below: 152 high, and `more` above for a notch. */
export const cabinetTop = (w: number, more: number, tone: string) =>
  fade(0, more + 108, w, 44, '#3F2338', [0.42, 0]) +
  rect(0, 0, w, more + 108, 0, lin([mix(tone, '#3F2338', 0.42), mix(tone, '#3F2338', 0.2)])) +
  rect(0, more + 96, w, 12, 0, BRASS);

/** A drawer pulled out, w x h: one looks into it from above, over its front. */
export function openDrawer(w: number, h: number, tone: string): string {
  const [light, deep] = [mix(tone, C.white, 0.24), mix(tone, '#3F2338', 0.5)];
  // The lowest 34 are the drawer's front and the rest is what one looks into. With h 200 the
  // inside ends at 166, and the knob at 184 sits in the middle of the front's height.
  const front = h - 34;
  return (
    rect(6, 10, w - 12, h - 8, 16, '#3F2338', { opacity: 0.4, filter: blurBox(6, 0, 0, w, h + 12) }) +
    rect(0, 0, w, h, 14, lin([mix(tone, C.white, 0.5), mix(tone, C.white, 0.3)])) +
    rect(10, 10, w - 20, front - 10, 8, lin(['#FFF9F0', '#F6E7DD'])) +
    fade(10, 10, w - 20, 20, deep, [0.3, 0]) +
    rect(0, front, w, 34, 10, lin([light, tone, mix(tone, '#3F2338', 0.12)])) +
    rect(6, front + 2, w - 12, 2.4, 1, C.white, { opacity: 0.6 }) +
    sewnButton(w / 2, front + 18, 10, '#F2C45E')
  );
}

/** One that stays shut; its label has room for three lines. */
export const shutDrawer = (w: number, h: number, tone: string) =>
  rect(6, 8, w - 12, h - 8, 14, '#3F2338', { opacity: 0.3, filter: blurBox(5, 0, 0, w, h + 12) }) +
  rect(0, 0, w, h, 14, lin([mix(tone, C.white, 0.14), tone, mix(tone, '#3F2338', 0.12)])) +
  rect(6, 4, w - 12, 2.4, 1, C.white, { opacity: 0.5 }) +
  ring(12, 12, w - 24, h - 24, 9, mix(tone, '#3F2338', 0.34), 2, { opacity: 0.5 }) +
  rect(136, 10, 330, 124, 8, BRASS) +
  rect(140, 14, 322, 116, 5, lin([C.white, '#F4E8DC']));

/** The jar of the guild: 300 x 380, `full` from 0 to 1. */
export function bigJar(full: number): string {
  // Every button takes six draws from this fixed seed, so button i keeps its size, x and colour
  // however full the jar is; only its height shifts as the heap grows.
  const next = random(11);
  const glass = 'M58 64H242Q282 78 282 130V318Q282 366 236 366H64Q18 366 18 318V130Q18 78 58 64Z';
  // The surface of the heap: 352 when empty, 220 at a half, 88 when full.
  const top = 352 - full * 264;
  // A half gives 115 buttons. At 0 there are none, so the division by `count` below is never
  // reached.
  const count = Math.round(full * 230);
  // Built from the bottom up, so that later buttons lie on top of earlier ones.
  const heap = range(count, i => {
    const u = i / count;
    const r = 15 + next() * 11;
    const x = 26 + next() * 248;
    // `u` climbs from the floor to the surface, and the last term lowers buttons near the glass,
    // by up to about 10 at the top, which rounds the heap in the middle.
    const y = 352 - u * (352 - top) - next() * 12 + Math.abs(x - 150) * 0.08 * u;
    // Transforms apply from right to left: the button is squashed at the origin, then turned, then
    // moved, so each seems to tilt in its own direction.
    return group(sewnButton(0, 0, r, KNOBS[Math.floor(next() * KNOBS.length)]!, i % 3 ? 4 : 2), {
      transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(next() * 360).toFixed(0)}) scale(1 ${(0.72 + next() * 0.28).toFixed(2)})`,
    });
  });
  // The brown behind the heap closes the gaps between buttons and starts 30 below the surface so
  // as not to show above it. In an empty jar that is 382, below the glass, which ends at 366.
  return (
    oval(150, 368, 146, 15, '#3F2338', { opacity: 0.4, filter: blurBox(4, 0, 340, 300, 50) }) +
    path(glass, '#EFFAFA', { opacity: 0.42 }) +
    clip(
      path(glass, '#000'),
      rect(0, top + 30, 300, 400, 0, '#8A5A52') +
        heap +
        fade(0, 0, 70, 380, '#3F2338', [0.24, 0], 'h') +
        fade(230, 0, 70, 380, '#3F2338', [0, 0.3], 'h'),
    ) +
    path(glass, 'none', { stroke: C.white, 'stroke-width': 6, opacity: 0.8 }) +
    path('M42 132Q38 220 44 312', 'none', {
      stroke: C.white,
      'stroke-width': 13,
      'stroke-linecap': 'round',
      opacity: 0.5,
    }) +
    path('M256 120Q262 170 260 210', 'none', {
      stroke: C.white,
      'stroke-width': 6,
      'stroke-linecap': 'round',
      opacity: 0.5,
    }) +
    rect(50, 44, 200, 26, 12, lin([C.white, '#DCEBEC'])) +
    oval(150, 46, 98, 15, '#FFFFFF') +
    oval(150, 47, 84, 10, '#C9B3B8')
  );
}
/** What falls into it. */
export const falling = (tone: string) =>
  group(sewnButton(0, 0, 25, tone), { transform: 'translate(34 66) rotate(24) scale(1 .82)' }) +
  line('M18 30V8M34 24V2M50 30V10', C.white, 4, { opacity: 0.7 });

/** The counter of pale stone, its edge 26 high. */
export const stone = (w: number, h: number, tone: string) =>
  fade(0, -14, w, 16, '#3F2338', [0, 0.3]) +
  rect(0, 0, w, h, 0, lin([mix(tone, C.white, 0.5), mix(tone, C.white, 0.24)])) +
  range(Math.ceil(w / 40), i => rect(i * 40, 26, 20, h, 0, C.white, { opacity: 0.18 })) +
  fade(0, 26, w, 22, '#3F2338', [0.26, 0]) +
  rect(0, 0, w, 26, 0, lin([C.white, '#F4E9E2'])) +
  range(7, i => line(`M${i * 110 + 10} 7q40 8 86 4`, '#D9C3BC', 1.4, { opacity: 0.7 }));

export type Gift = 'film' | 'star' | 'gem' | 'level' | 'call';
/**
 * `Record<Gift, …>` makes the compiler ask for a pair of colours for each gift: the ink for rings
 * and rays, and the darker shade for the button.
 */
const INK: Record<Gift, [string, string]> = {
  film: ['#8F7FD0', '#5E4FA6'],
  star: [C.blush[500], C.blush[700]],
  gem: ['#4FA3C9', '#2E6A8F'],
  level: [C.gold[500], C.gold[700]],
  call: [C.mint[500], C.mint[700]],
};
/** A card on which a button is sewn, 216 x 456; a hole for the nail. Below 206 there is room for words. */
export function buttonCard(kind: Gift): string {
  const [ink, deep] = INK[kind];
  const [w, h, m] = [216, 456, 108];
  // All five signs are built on each call and one is picked, so a new gift needs an entry here
  // too. They are laid out around the button's centre at 108, 128; the film's triangle reaches 13
  // left but 22 right, which puts its balance point close to the middle.
  const sign = {
    film: path(`M${m - 13} 108L${m + 22} 128L${m - 13} 148Z`, '#FFF6E6'),
    star: star(m, 129, 25, '#FFF0BF', '#F2B33D'),
    gem:
      path(`M${m - 17} 112H${m + 17}L${m + 27} 124L${m} 152L${m - 27} 124Z`, '#F0FAFF') +
      path(`M${m - 27} 124H${m + 27}L${m} 152Z`, '#BFE2F5') +
      path(`M${m - 10} 124H${m + 10}L${m} 152Z`, '#FFFFFF'),
    level: path(`M${m} 102L${m + 24} 128H${m + 10}V152H${m - 10}V128H${m - 24}Z`, '#FFF6E6'),
    // A door bell.
    call:
      path(
        `M${m - 24} 142Q${m - 18} 138 ${m - 17} 124Q${m - 16} 108 ${m} 106Q${m + 16} 108 ${m + 17} 124Q${m + 18} 138 ${m + 24} 142Z`,
        '#FFF6E6',
      ) +
      circle(m, 147, 6, '#FFF6E6') +
      circle(m, 104, 4, '#FFF6E6'),
  }[kind];
  // The 16 rays stand 22.5 degrees apart, from 68 to 78 off the centre and so clear of the
  // button's 55. The lowest ends at 128 + 78 = 206, which is where the space for words begins.
  return (
    rect(4, 10, w - 8, h - 6, 16, '#3F2338', { opacity: 0.34, filter: blurBox(6, 0, 0, w, h + 12) }) +
    path(
      `M16 0H${w - 16}Q${w} 0 ${w} 16V${h - 16}Q${w} ${h} ${w - 16} ${h}H16Q0 ${h} 0 ${h - 16}V16Q0 0 16 0Z`,
      lin(['#FFFEFA', '#FBF0E2']),
    ) +
    ring(7, 7, w - 14, h - 14, 11, ink, 2.4) +
    ring(12, 12, w - 24, h - 24, 8, ink, 1, { opacity: 0.6 }) +
    range(16, i =>
      group(line(`M${m} 60V50`, ink, 3, { opacity: 0.45 }), { transform: `rotate(${i * 22.5} ${m} 128)` }),
    ) +
    circle(m, 24, 7, '#6E4A5A', { opacity: 0.55 }) +
    circle(m, 22, 7, C.gold[400]) +
    // the button, sewn with four threads
    circle(m, 134, 55, deep, { opacity: 0.3 }) +
    circle(m, 128, 55, lin([mix(ink, C.white, 0.35), ink, deep])) +
    circle(m, 128, 41, lin([deep, mix(ink, C.white, 0.1)])) +
    [-1, 1].map(k => line(`M${m + k * 36} 118V138`, '#FFF6E6', 5)).join('') +
    sign +
    path(`M${m - 46} 112Q${m - 36} 82 ${m - 6} 78`, 'none', {
      stroke: C.white,
      'stroke-width': 6,
      'stroke-linecap': 'round',
      opacity: 0.55,
    }) +
    sparkle(m + 50, 78, 9, C.gold[300])
  );
}
/** A paper sign round the jar's belly, 216 x 96. */
export const jarLabel = () =>
  path('M0 8Q108 22 216 8V84Q108 98 0 84Z', '#3F2338', { opacity: 0.25, transform: 'translate(0 4)' }) +
  path('M0 6Q108 20 216 6V82Q108 96 0 82Z', lin(['#FFFEFA', '#F8EBDB'])) +
  line('M7 14Q108 27 209 14M7 76Q108 89 209 76', C.blush[400], 1.8);
/**
 * The centre at r, r makes the light fill a square of 2 r from the corner at 0, 0.
 */
export const spot = (r: number) => glow(r, r, r, '#FFF3D6', 0.7);
