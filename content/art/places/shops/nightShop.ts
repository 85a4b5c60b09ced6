/*
 * Builds SVG markup as strings for a shop front after dark, in separate layers for a caller to
 * stack: the front with its lit window, the glass light and sill that lie over it, a heap of
 * coins, and a paper slip. The front and the sill layer share one fixed pane rectangle, the former
 * in the front's own coordinates and the latter measured down from the pane's top. Within a layer,
 * pieces are joined in paint order, so whatever comes later covers what came before. Only the heap
 * draws random numbers, from a generator started with its seed.
 */
import { emblem } from '../../kit/emblems.ts';
import { sparkle } from '../../kit/marks.ts';
import {
  at,
  blurBox,
  C,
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
  text,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { sewnButton } from '../people/buttonCounter.ts';
import { head } from '../windowHead.ts';

/** The shop earned by itself: a little front with its light still on. 640 x 940, with 30 round it. */

const WOOD = { light: '#B9785A', mid: '#8A4E42', deep: '#5B2F34', night: '#35191F' };
const GOLD = ['#FFEDBE', '#E3B566', '#A9702F'];
/** What one sees through the glass. */
const PANE = { x: 40, y: 168, w: 560, h: 352 };

/**
 * The origin is the neck of the dress, and the hook reaches 12 above it; hung at y 84, it meets
 * the rail's lower edge at 72. A longer dress also flares more: the hem is 26 + long / 10 to
 * either side, so 110 gives 37.
 */
const dress = (x: number, y: number, tone: string, s = 1, long = 92) =>
  at(
    x,
    y,
    line('M0-12V-2M-20 4L0-4L20 4', '#7A4530', 2.6) +
      path(
        `M-15 0Q0 12 15 0L19 14L13 34L${26 + long * 0.1} ${long}Q0 ${long + 10} ${-26 - long * 0.1} ${long}L-13 34L-19 14Z`,
        lin([mix(tone, '#FFE2A0', 0.25), tone]),
      ) +
      line(`M-13 35H13M-6 40L-12 ${long}M6 40L12 ${long}`, mix(tone, '#7A3530', 0.4), 2, { opacity: 0.6 }),
    s,
  );

/**
 * Drawn from 0, 0 and moved to the pane by the caller, whose clip is needed: the floor starts at
 * 218 and is a full 352 high, so it runs well past the pane's lower edge. The pale orange veil
 * must follow the clothes, which it pushes back, and precede floor and lamp, which stay clear of
 * it.
 */
function inside(): string {
  const { w, h } = PANE;
  return (
    rect(0, 0, w, h, 0, lin(['#FFDF9E', ['#F9BE74', 0.55], '#C9743F'])) +
    glow(w / 2, 70, 330, '#FFF8DC', 1) +
    range(9, i => rect(i * 66 - 10, 0, 30, h, 0, '#FFF3D0', { opacity: 0.16 })) +
    // the clothes of the shop wait in the back
    rect(24, 66, w - 48, 6, 3, '#8A4E34') +
    ['#E58F8A', '#F2C48A', '#B98FC0', '#8FB8B4', '#EFA58E', '#D98FA6', '#F0CF9A', '#A8A6CE']
      .map((tone, i) => dress(58 + i * 64, 84, tone, 0.94, 78 + (i % 3) * 16))
      .join('') +
    rect(0, 0, w, h, 0, '#F7B568', { opacity: 0.3 }) +
    rect(0, 210, w, 8, 0, '#A8613C') +
    rect(0, 218, w, h, 0, lin(['#B56A40', '#7E4130'])) +
    // a lamp
    line(`M${w / 2} 0V22`, '#5B2F34', 4) +
    path(
      `M${w / 2 - 44} 52Q${w / 2 - 40} 20 ${w / 2} 20Q${w / 2 + 40} 20 ${w / 2 + 44} 52Z`,
      lin(['#E47F93', '#A8455F']),
    ) +
    oval(w / 2, 53, 40, 7, '#FFFBE0')
  );
}

/** The takings: a heap of coins and of hearts, `w` wide at its foot. */
export function takings(w: number, h: number, count = 150, seed = 17): string {
  const next = random(seed);
  const coins = Array.from({ length: count }, () => {
    // Places run from -1 to 1 across the heap, and the possible height shrinks towards both ends.
    // With h 200, a coin in the middle can rise to y 22, while one at the very edge lies at 188.
    // The power 0.7 lifts the random share (0.5 becomes about 0.62), which fills the upper part
    // more. Each coin takes five numbers in a fixed order, so swapping these fields changes the
    // whole heap.
    const u = next() * 2 - 1;
    return {
      x: w / 2 + u * w * 0.47,
      y: h - 12 - (1 - Math.abs(u) ** 1.7) * (h - 34) * next() ** 0.7,
      turn: next() * 360,
      heart: next() > 0.7,
      r: 17 + next() * 6,
    };
  }).sort((a, b) => a.y - b.y);
  // Sorted by y, lower coins are painted last and overlap those above. Hearts only tilt between
  // -30 and 30 degrees, so they stay upright: a turn of 200 becomes -10. Buttons keep their full
  // turn.
  return coins
    .map(({ x, y, turn, heart, r }) =>
      heart
        ? group(emblem(0, 0, 'heartCoin', r * 2.2), {
            transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${((turn % 60) - 30).toFixed(0)}) scale(1 .86)`,
          })
        : group(sewnButton(0, 0, r, '#F3C55F'), {
            transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)}) scale(1 .8)`,
          }),
    )
    .join('');
}

/**
 * The window stays where PANE puts it, while boards, sign and lamps follow `w`; the pane is
 * centred only at 640, with 40 left on either side.
 */
export function nightShop(w = 640, h = 940): string {
  const { x, y, w: pw, h: ph } = PANE;
  // The bracket bends towards the middle of the front: from 52 it goes to 68, from 588 to 572.
  const lamp = (lx: number) =>
    line(`M${lx} 84Q${lx} 62 ${lx < w / 2 ? lx + 16 : lx - 16} 58`, GOLD[2]!, 6) +
    glow(lx, 104, 90, '#FFE2A0', 0.9) +
    path(`M${lx - 17} 84H${lx + 17}L${lx + 12} 116H${lx - 12}Z`, '#FFF6D6', {
      stroke: GOLD[1]!,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    });
  return (
    rect(6, 70, w - 12, h - 64, 30, '#2A0F1E', { opacity: 0.5, filter: blurBox(14, 0, 60, w, h) }) +
    rect(0, 52, w, h - 52, 26, lin([WOOD.mid, [WOOD.deep, 0.6], '#4A252C'])) +
    range(11, i => rect(i * 60 + 2, 60, 2, h - 84, 0, WOOD.night, { opacity: 0.2 })) +
    // the window, with its light on
    rect(x - 18, y - 30, pw + 36, ph + 44, 16, lin([WOOD.light, WOOD.mid])) +
    rect(x - 8, y - 20, pw + 16, ph + 26, 8, lin(GOLD)) +
    clip(rect(x, y, pw, ph, 4, '#000'), at(x, y, inside())) +
    rect(-8, h - 26, w + 16, 30, 10, lin([WOOD.light, WOOD.deep])) +
    rect(-4, h - 24, w + 8, 4, 2, C.white, { opacity: 0.3 }) +
    // awning and sign
    at(-10, 64, head(['#FFF4DE', '#E9A552'], '#A8561E', w + 20)) +
    rect(-14, 50, w + 28, 24, 8, lin(['#E2A383', WOOD.mid, WOOD.deep])) +
    rect(-10, 52, w + 20, 4, 2, C.white, { opacity: 0.4 }) +
    rect(w / 2 - 182, -26, 364, 98, 24, '#2A0F1E', { opacity: 0.35, transform: 'translate(0 7)' }) +
    rect(w / 2 - 182, -26, 364, 98, 24, lin(GOLD)) +
    rect(w / 2 - 176, -20, 352, 86, 19, lin(['#7E3550', '#5A2440'])) +
    ring(w / 2 - 169, -13, 338, 72, 14, GOLD[1]!, 1.6, { 'stroke-dasharray': '9 6', opacity: 0.9 }) +
    lamp(52) +
    lamp(w - 52)
  );
}

/** Before heap and cat: the light on the glass, the sill, and the sign on the door. 640 wide, its upper edge at the pane's. */
export function nightSill(w = 640): string {
  // Here x still counts from the shop's left edge, but y 0 is the pane's top, so the sill begins
  // at 346 and the door sign's strings start right at the upper edge.
  const { x, w: pw, h: ph } = PANE;
  return (
    path(`M${x + 26} 0H${x + 120}L${x + 10} ${ph - 90}V160Z`, C.white, { opacity: 0.2 }) +
    path(`M${x + 146} 0H${x + 166}L${x + 6} ${ph - 20}V${ph - 70}Z`, C.white, { opacity: 0.16 }) +
    fade(x, 0, pw, 40, '#5A2414', [0.34, 0]) +
    rect(4, ph - 4, w - 8, 34, 8, '#2A0F1E', { opacity: 0.4, transform: 'translate(0 8)' }) +
    rect(4, ph - 6, w - 8, 34, 8, lin(['#F0BE9C', WOOD.light, WOOD.mid])) +
    rect(8, ph - 4, w - 16, 4, 2, C.white, { opacity: 0.5 }) +
    // coins that rolled away
    [
      [44, 0.95],
      [86, 0.74],
      [w - 60, 0.9],
      [w - 100, 0.7],
    ]
      .map(([cx, s]) =>
        group(sewnButton(0, 0, 17, '#F3C55F'), { transform: `translate(${cx} ${ph - 12}) scale(${s} ${s! * 0.62})` }),
      )
      .join('') +
    // closed, and yet
    at(
      pw - 46,
      62,
      line('M0-62L-34 0M0-62L34 0', '#7E3550', 3) +
        group(
          rect(-56, 0, 112, 54, 12, '#2A0F1E', { opacity: 0.3, transform: 'translate(0 5)' }) +
            rect(-56, 0, 112, 54, 12, lin(['#FFFDF6', '#F8E6D0'])) +
            ring(-51, 5, 102, 44, 8, C.blush[500], 1.8) +
            text(0, 27, '打烊', 'strong', C.blush[700], { anchor: 'middle', size: 27, space: 3, family: 'display' }),
          { transform: 'rotate(-4)' },
        ),
    )
  );
}

/** The till's slip, 540 x 240: it hangs out below the sill, its edge torn. */
export const slip = (w = 540, h = 240) => {
  // Each tooth goes 20 to the left and 9 down and up again. At 540 wide, 27 teeth lead back to x 0
  // and the closing line is upright; a width that is no multiple of 20 would leave that side
  // slanting.
  const teeth = range(Math.floor(w / 20), () => `l-10 9l-10-9`);
  const d = `M0 0H${w}V${h - 12}${teeth}Z`;
  return (
    path(d, '#2A0F1E', { opacity: 0.4, transform: 'translate(0 7)', filter: blurBox(4, 0, 0, w, h) }) +
    path(d, lin(['#F3E4D2', ['#FFFDF8', 0.12], '#FFF9EF'])) +
    line(`M24 106H${w - 24}`, '#D9BFA6', 2.4, { 'stroke-dasharray': '3 9' }) +
    sparkle(w - 34, 34, 9, C.gold[400]) +
    sparkle(34, 34, 9, C.gold[400])
  );
};
