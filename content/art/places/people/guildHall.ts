/*
 * Paints a green salon with a fire, and the separate pieces that go with it: a banner, a ribbon
 * for a name, a plate for a number and a copy sign. `hall` layers the whole room from back to
 * front, and its `hearth`, the height where wall meets floor, places nearly all of it. Fireplace,
 * chairs and candles are drawn round a foot at 0, 0, with negative y going up, and then moved
 * there. The other pieces start at their own upper left corner.
 */
import { rose } from '../../kit/flowers.ts';
import { heart } from '../../kit/marks.ts';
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
  oval,
  path,
  random,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { catBody, catHead, catTail } from '../../scenes/cat.ts';
import { brassPlate } from '../brassPlate.ts';
import { fade } from '../fade.ts';

/** The guild's house: a green salon with a fire, and the guild's banner on the wall. */

const GREEN = ['#4C9474', '#33775B', '#235A47'];
export const WOOD = ['#E0A67E', '#B8775A', '#8A5344'];
/**
 * From light to dark. The mantelpiece also picks single tones by index, so the list needs all
 * three.
 */
const MARBLE = ['#FFFDF8', '#F4E9DD', '#DCC9BC'];

/** Wallpaper with a woven flower, every 120 px. */
const damask = (w: number, h: number, tone: string) =>
  group(
    range(Math.ceil(h / 104) + 1, r =>
      range(Math.ceil(w / 120) + 1, i =>
        at(
          i * 120 + (r % 2 ? 0 : 60),
          r * 104 + 20,
          path(
            'M0-44C12-30 12-18 0-8C-12-18-12-30 0-44ZM0-6C20-20 38-12 34 6C22 10 8 8 0-2C-8 8-22 10-34 6C-38-12-20-20 0-6ZM0 4C10 16 8 30 0 40C-8 30-10 16 0 4ZM-8 36Q-26 30-24 14Q-12 18-8 36ZM8 36Q26 30 24 14Q12 18 8 36Z',
            tone,
          ),
        ),
      ),
    ),
    { opacity: 0.14 },
  );

/**
 * `y` is the foot and `h` the height of the wax. The flame is drawn at a fixed height and lifted
 * by `h - 10`: with `h` 44 it reaches from 46 to 68 above the foot, just clear of the wax. The
 * holder comes last and covers the lower end.
 */
const candle = (x: number, y: number, h: number) =>
  at(
    x,
    y,
    glow(0, -h - 18, 50, '#FFE2A0', 0.85) +
      rect(-6, -h, 12, h, 3, lin([C.white, '#F3DCC9'], 'h')) +
      path('M0-34Q8-18 0-12Q-8-18 0-34Z', '#FFC65C', { transform: `translate(0 ${-h + 10})` }) +
      path('M0-26Q4-18 0-14Q-4-18 0-26Z', '#FFF6D8', { transform: `translate(0 ${-h + 10})` }) +
      path('M-13 0Q-13-9 0-9Q13-9 13 0Z', BRASS),
  );

/**
 * The chair is drawn once; `side` is its horizontal scale, so -1 mirrors it, shading included,
 * about `x`.
 */
const armchair = (x: number, y: number, side: 1 | -1) =>
  at(
    x,
    y,
    oval(0, 4, 100, 14, '#12352B', { opacity: 0.5 }) +
      path('M-84-250Q-70-286 0-286Q74-286 82-240L78-40H-80Z', lin(['#EE9AA6', '#C9637C', '#A24760'])) +
      path('M-64-244Q-50-264 0-264Q54-264 62-232L58-96H-62Z', lin(['#F6B5BD', '#D9788C'])) +
      range(3, r => range(3, i => circle(-34 + i * 34, -226 + r * 40, 4, '#A24760', { opacity: 0.7 }))) +
      path('M-72-112H74Q84-84 74-58H-72Q-84-84-72-112Z', lin(['#F9C6CB', '#E0889A'])) +
      path('M-104-150Q-104-172-84-172Q-62-172-62-146V-24H-98Z', lin(['#F0A0AC', '#B9536D'], 'h')) +
      path('M104-150Q104-172 84-172Q62-172 62-146V-24H98Z', lin(['#E58C9B', '#B9536D'], 'h')) +
      rect(-94, -60, 188, 40, 10, lin(['#D9788C', '#A24760'])) +
      line('M-78-20V2M78-20V2', WOOD[2]!, 9),
    [side, 1],
  );

/** The fire with its mantelpiece, 420 wide, the hearth on y. */
function fireplace(x: number, y: number): string {
  const next = random(9);
  // A flame scales from its foot, which stays 10 above the hearth. The shape is 112 high, so the
  // largest, at 1.28, ends about 153 up, well under the top of the opening at 214.
  const flame = (fx: number, s: number, tones: [string, string]) =>
    at(
      fx,
      -10,
      path('M0 0C-30-8-34-40-16-62C-14-48-6-46-4-56C-8-80 4-98 12-112C12-88 34-72 32-40C31-16 18-4 0 0Z', lin(tones)),
      s,
    );
  // The order gives the depth: bricks, logs, flames, sparks, and then the garland and the shelf
  // above it. Only the bricks and the inner glow are clipped to the opening; flames and sparks
  // stay inside by their numbers alone. The candles stand at -284, the upper edge of the shelf,
  // and have to move with it.
  return at(
    x,
    y,
    glow(0, -100, 400, '#FFB560', 0.55) +
      rect(-196, -262, 392, 262, 4, lin(MARBLE)) +
      rect(-186, -244, 46, 240, 4, 'none', { stroke: '#CDB5A8', 'stroke-width': 2.4 }) +
      rect(140, -244, 46, 240, 4, 'none', { stroke: '#CDB5A8', 'stroke-width': 2.4 }) +
      path('M-126 0V-150Q-126-214 0-214Q126-214 126-150V0Z', lin(['#3B2430', '#5C2F33', '#7E3B33'])) +
      clip(
        path('M-126 0V-150Q-126-214 0-214Q126-214 126-150V0Z', '#000'),
        range(8, r =>
          line(
            `M-130 ${-r * 26}H130${range(7, i => `M${-120 + i * 42 + (r % 2) * 20} ${-r * 26}v-26`)}`,
            '#2A1822',
            2,
            { opacity: 0.5 },
          ),
        ) + glow(0, -50, 150, '#FF9E4A', 0.95),
      ) +
      at(0, -8, group(rect(-70, -14, 140, 18, 9, lin(['#8A5344', '#5E3829'])), { transform: 'rotate(7)' })) +
      at(0, -8, group(rect(-70, -14, 140, 18, 9, lin(['#A8694F', '#6E4232'])), { transform: 'rotate(-8)' })) +
      flame(-36, 0.9, ['#FFB04A', '#F2703A']) +
      flame(38, 0.82, ['#FFB04A', '#F2703A']) +
      flame(0, 1.28, ['#FFC65C', '#F58240']) +
      flame(2, 0.72, ['#FFF6D8', '#FFD470']) +
      range(9, () =>
        circle((next() - 0.5) * 150, -90 - next() * 100, 1.6 + next() * 1.6, '#FFD98A', { opacity: 0.9 }),
      ) +
      // keystone and garland
      path('M-20-238H20L14-206H-14Z', lin([MARBLE[0]!, MARBLE[2]!])) +
      heart(0, -222, 0.8, C.blush[400]) +
      range(17, i => {
        const u = i / 16;
        const gx = -170 + u * 340;
        // Two swags: `(u * 2) % 1` starts again in the middle. At `u` 0, 0.5 and 1 the sine is 0
        // and the garland hangs at -254, close under the shelf; at 0.25 and 0.75 it sags to -228.
        const gy = -254 + Math.sin(((u * 2) % 1) * Math.PI) * 26;
        // Every piece has two leaves, but only the odd ones get a rose, eight among seventeen.
        return (
          oval(gx - 6, gy + 3, 11, 7, '#6FB38F') +
          oval(gx + 6, gy, 10, 6, '#9AD0AF') +
          (i % 2 ? rose(gx, gy, 8, ['#FFE7E2', '#E88A9C']) : '')
        );
      }) +
      rect(-222, -284, 444, 26, 5, lin([MARBLE[0]!, MARBLE[1]!, MARBLE[2]!])) +
      rect(-222, -258, 444, 8, 2, '#7A5648', { opacity: 0.25 }) +
      candle(-180, -284, 44) +
      candle(-150, -284, 30) +
      candle(180, -284, 44) +
      candle(150, -284, 30),
  );
}

/** Wall, fire, chairs and floor; the sideboard stands before the lower edge. */
export function hall(w: number, h: number, { hearth = 884 } = {}): string {
  // The wallpaper runs past the hearth line, so panelling and floor have to come after it. The
  // fixed counts of panels and boards suit a width of about 720. The cat comes after the right
  // chair and sits near the top of its back, 274 above the chair's foot; its place is set
  // separately, so it must be moved whenever that chair is.
  return (
    rect(0, 0, w, hearth, 0, lin(GREEN)) +
    damask(w, hearth, '#CFEBD6') +
    fade(0, 0, w, 110, '#12352B', [0.45, 0]) +
    glow(w / 2, 300, 380, '#FFF0C4', 0.34) +
    rect(0, hearth - 128, w, 128, 0, lin(['#2D6A54', '#235544'])) +
    rect(0, hearth - 136, w, 10, 3, lin([C.gold[300], C.gold[500]])) +
    range(6, i =>
      rect(12 + i * 120, hearth - 112, 96, 88, 5, 'none', { stroke: '#5FA184', 'stroke-width': 2.4, opacity: 0.7 }),
    ) +
    rect(0, hearth, w, h - hearth, 0, lin(['#A9694F', '#7E4A3C'])) +
    range(8, i => line(`M${i * 110 - 40} ${hearth}L${i * 150 - 180} ${h}`, '#5E3829', 2, { opacity: 0.35 })) +
    oval(w / 2, hearth + 70, 330, 60, '#12352B', { opacity: 0.25 }) +
    oval(w / 2, hearth + 64, 326, 58, '#F7E3D4') +
    oval(w / 2, hearth + 64, 306, 52, '#C9637C') +
    oval(w / 2, hearth + 64, 286, 46, '#F7E3D4') +
    fireplace(w / 2, hearth) +
    oval(w / 2, hearth + 20, 200, 34, '#FFC070', { opacity: 0.35, filter: blurBox(10, 100, hearth - 30, w, 100) }) +
    armchair(86, hearth + 48, 1) +
    armchair(w - 86, hearth + 48, -1) +
    at(w - 92, hearth - 226, at(10, -2, catTail()) + catBody() + at(-1, -27, catHead()), 1.4)
  );
}

/** The banner, 330 x 430, on its pole; the emblem of 200 stands with its middle at 165, 168. */
export function banner(): string {
  // Shadow, cloth and clip share this outline. The gold lines and the fringe repeat its slope in
  // numbers of their own, so a new cut means changing them too.
  const cloth = 'M28 22H302V372L165 424L28 372Z';
  // The folds start above the cloth and end below it; the clip trims them. The glow has its middle
  // at 165, 168, behind the emblem.
  return (
    path(cloth, '#12352B', { opacity: 0.45, filter: blurBox(8, 0, 0, 330, 440), transform: 'translate(6 12)' }) +
    path(cloth, lin(['#D9667F', '#BF4F6C', '#A23F5B'])) +
    clip(
      path(cloth, '#000'),
      range(6, i =>
        path(`M${34 + i * 50} 20q12 190 0 400h18q10-210 0-400Z`, i % 2 ? C.white : '#7A2440', { opacity: 0.07 }),
      ) +
        path('M28 22H302V60Q165 76 28 60Z', '#7A2440', { opacity: 0.25 }) +
        glow(165, 168, 160, '#FFD9DC', 0.55),
    ) +
    path('M41 34H289V362L165 409L41 362Z', 'none', { stroke: C.gold[300], 'stroke-width': 3 }) +
    path('M49 34H281V356L165 400L49 356Z', 'none', {
      stroke: C.gold[300],
      'stroke-width': 1.4,
      'stroke-dasharray': '6 5',
    }) +
    range(14, i => {
      // The middle of each of 14 equal parts, so the fringe keeps half a step from both sides. The
      // count is even, so two tassels flank the point and none hangs from it.
      const u = (i + 0.5) / 14;
      const x = 28 + u * 274;
      // Follows the lower edge, which falls by 52 over half the width, hence 104 for a whole `u`.
      // The first tassel is at about 38, 376; the two beside the point are at y 420.
      const y = u < 0.5 ? 372 + u * 104 : 424 - (u - 0.5) * 104;
      // Each tassel starts 2 above the edge, so no gap opens between it and the cloth.
      return rect(x - 3, y - 2, 6, 20, 3, lin([C.gold[300], C.gold[500]]));
    }) +
    rect(4, 10, 322, 12, 6, BRASS) +
    [6, 324].map(x => circle(x, 16, 12, BRASS) + circle(x - 3, 12, 3.4, C.white, { opacity: 0.7 })).join('')
  );
}

/** A scroll of ribbon for the guild's name, 500 x 84: 360 px of words. */
export const nameScroll = () =>
  path('M8 24H84V76H8L26 50Z', '#C9A78C') +
  path('M492 24H416V76H492L474 50Z', '#C9A78C') +
  path('M56 76L84 64V76ZM444 76L416 64V76Z', '#8A6A56') +
  path('M50 70Q250 84 450 70V8Q250 22 50 8Z', '#12352B', { opacity: 0.3, transform: 'translate(0 5)' }) +
  path('M50 66Q250 80 450 66V6Q250 20 50 6Z', lin(['#FFFDF6', '#F6E8D6'])) +
  line('M58 13Q250 26 442 13M58 60Q250 73 442 60', C.gold[400], 1.8);

/** An enamel plate on the wall for a number, 168 x 92. */
export const plaque = () =>
  rect(2, 6, 164, 88, 20, '#12352B', { opacity: 0.4, filter: blurBox(4, 0, 0, 168, 100) }) +
  brassPlate(0, 0, 168, 86, 20, ['#FFFEFA', '#F8EBDB']) +
  [14, 154].map(x => circle(x, 43, 3, C.gold[500])).join('');

/** Copies a number: a sign for a button, 32 x 32. */
export const copySign = (tone: string) =>
  line('M12 12V7Q12 5 14 5H25Q27 5 27 7V18Q27 20 25 20H20', tone, 2.6) + ring(5, 12, 15, 15, 3, tone, 2.6);
