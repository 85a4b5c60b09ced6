/*
 * Supplies the shell of the doll's house as SVG strings: sky, roof, the frame of a storey, lamps,
 * wallpaper, tables, signs and the cover for closed floors. A storey is 720 x 352, and its parts
 * share that size and the palette below, so a change to either shows in every room built from
 * them. `storey` takes finished wallpaper and floor colours and draws the woodwork round them; the
 * other pieces are independent and are laid over or into it by the caller.
 */
import { sparkle } from '../../kit/marks.ts';
import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  glow,
  lin,
  line,
  mix,
  oval,
  path,
  pick,
  random,
  range,
  rect,
} from '../../kit/svg.ts';
import { DAY } from '../../scenes/light.ts';
import { cloud, sky } from '../../scenes/sky.ts';
import { brassPlate } from '../brassPlate.ts';
import { fade } from '../fade.ts';
import { floorJoints } from '../floorJoints.ts';
import { sewnButton } from '../people/buttonCounter.ts';
import { watcher } from '../people/rooftops.ts';

/** A doll's house whose front stands open: every floor is a place to go to, with somebody at work in it. */
export const [W, H] = [720, 352];
/**
 * From light to dark. The first three shade the slope and tiles; the last serves only as the
 * shadow that deepens towards the eaves.
 */
const ROOF = ['#8FE0DA', '#4DBDB8', '#2C8C90', '#1C646C'] as const;
/**
 * Light, middle and shaded side of the painted wood; gradients rely on this order.
 */
export const IVORY = ['#FFFFFF', '#FFF6EA', '#E9D6C4'] as const;
export const SHADE = '#5C2A44';
/** Its floors. */
export const OAK = ['#E8C9A4', '#C79A76'] as const;
/**
 * Upper and lower colour of the floor. `storey` also darkens the second one for the joints between
 * the boards, so it should be the deeper of the two.
 */
export const PINE = ['#E3BC94', '#BF8F6C'] as const;
/** Thread, buttons, the backs of books. */
export const THREADS = ['#E47F93', '#F2C45E', '#7DBBDD', '#5DC4A8', '#AE93D9'] as const;

/** The morning above and beside it. */
export const houseSky = (w: number, h: number) =>
  sky(w, h, DAY, [w * 0.8, 150]) +
  range(7, i => cloud(w * (0.12 + 0.3 * (i % 3) + (i % 2) * 0.12), 90 + i * 170, 0.6 + (i % 3) * 0.18, DAY));

/** 720 x 224, its eaves at the lower edge. */
export function roof(): string {
  const [ridge, eaves] = [92, 208];
  // The slope is 528 wide at the ridge and 712 at the eaves. The same outline clips the tiles,
  // which are laid in straight rows and would otherwise stand out at the slanting sides.
  const shape = `M96 ${ridge}H624L716 ${eaves}H4Z`;
  // The chimney comes first so that the slope covers its foot. Each tile is 14 + 13 = 27 high but
  // rows are only 21 apart, so a row overlaps the one above by 6; odd rows shift by half a tile.
  // The last row would reach 224 and is cut at the eaves, 208.
  return (
    rect(560, ridge - 52, 44, 80, 4, lin(['#F4C3BB', '#D68D8C'], 'h')) +
    rect(554, ridge - 60, 56, 14, 5, IVORY[1]) +
    path(shape, lin([ROOF[0], ROOF[1], ROOF[2]])) +
    clip(
      path(shape, '#000'),
      range(6, r =>
        range(26, i =>
          path(
            `M${i * 30 - (r % 2) * 15} ${ridge + r * 21}h30v14a15 13 0 0 1-30 0Z`,
            mix(ROOF[1], pick([ROOF[0], ROOF[2], ROOF[1], ROOF[0]], i * 3 + r * 2), 0.34),
            { stroke: ROOF[2], 'stroke-width': 1.4, 'stroke-opacity': 0.55 },
          ),
        ),
      ) + fade(0, ridge, W, 130, ROOF[3], [0, 0.3]),
    ) +
    rect(84, ridge - 10, 552, 14, 7, lin([IVORY[0], IVORY[2]])) +
    range(12, i => circle(108 + i * 46, ridge - 12, 4.4, C.gold[400])) +
    at(452, ridge - 70, watcher(), 0.82) +
    rect(0, eaves - 2, W, 20, 6, lin([IVORY[0], IVORY[2]])) +
    rect(0, eaves + 13, W, 2, 0, C.gold[400])
  );
}

/** Walls, ceiling and floor of a storey round its wallpaper. */
export const storey = (paper: string, boards: readonly [string, string]) =>
  rect(0, 0, W, H, 0, IVORY[1]) +
  clip(
    rect(20, 14, W - 40, H - 26, 6, '#000'),
    paper +
      fade(0, 14, W, 40, SHADE, [0.24, 0]) +
      fade(20, 0, 34, H, SHADE, [0.16, 0], 'h') +
      rect(0, H - 66, W, 6, 0, IVORY[0]) +
      rect(0, H - 60, W, 60, 0, lin(boards)) +
      floorJoints(
        9,
        360,
        { y: H - 60, step: 84 },
        { y: H, step: 104 },
        { tone: mix(boards[1], SHADE, 0.3), width: 1.6, opacity: 0.5 },
      ) +
      path(`M20 14H300L120 ${H}H20Z`, '#FFFBEA', { opacity: 0.16 }),
  ) +
  rect(0, 0, 20, H, 0, lin([IVORY[0], IVORY[2]], 'h')) +
  rect(W - 20, 0, 20, H, 0, lin([IVORY[1], IVORY[2]], 'h')) +
  rect(0, H - 14, W, 16, 0, lin([IVORY[0], IVORY[1], IVORY[2]])) +
  rect(0, H - 3, W, 2, 0, C.gold[400]) +
  rect(0, 0, W, 14, 0, lin([IVORY[1], IVORY[2]]));

/**
 * The cord starts at 14, the lower edge of the ceiling beam in `storey`, and `drop` is the y where
 * the shade begins. With 60 the shade spans 60 to 86 and the bulb sits at 91, peeping out below.
 * The glow is painted before the shade, so it stays behind it.
 */
export const lampshade = (x: number, drop: number, tone: string) =>
  line(`M${x} 14V${drop}`, C.gold[500], 2.6) +
  glow(x, drop + 34, 96, '#FFF0BE', 0.95) +
  path(`M${x - 9} ${drop}H${x + 9}L${x + 32} ${drop + 26}H${x - 32}Z`, lin([mix(tone, C.white, 0.35), tone])) +
  rect(x - 33, drop + 24, 66, 4, 2, C.gold[300]) +
  circle(x, drop + 31, 6.5, '#FFFBEA');

/**
 * Each stripe fills half a step: 36 gives 20 stripes of 18, and 48 gives 15 of 24. `step` must be
 * above zero, since it divides the width.
 */
export const stripes = (a: string, b: string, step = 36) =>
  rect(0, 0, W, H, 0, a) + range(Math.ceil(W / step), i => rect(i * step, 0, step / 2, H, 0, b, { opacity: 0.6 }));

/** A table with drawers, 360 x 140: its edge is 116 above the lower end of the storey. */
export const workTable = ([light, base, deep]: readonly [string, string, string]) =>
  oval(180, 138, 176, 8, SHADE, { opacity: 0.24 }) +
  path('M8 40H352V128Q352 138 342 138H18Q8 138 8 128Z', lin([base, mix(base, deep, 0.5)])) +
  range(
    4,
    i =>
      rect(22 + i * 82, 56, 70, 68, 8, 'none', { stroke: light, 'stroke-width': 2.4, 'stroke-opacity': 0.7 }) +
      sewnButton(57 + i * 82, 72, 6, C.gold[300], 2),
  ) +
  fade(8, 42, 344, 14, deep, [0.5, 0]) +
  rect(0, 28, 360, 15, 7, lin([C.white, light])) +
  rect(4, 40, 352, 2.4, 1, C.gold[400]);

/** A closed storey sleeps: moonlight over the whole room, */
export const moonlight = (w: number, h: number) => {
  // A fixed seed keeps the sparkles in place whenever the cover is drawn again.
  const next = random(14);
  // The stops are colour, position and opacity. The blue thickens from 0.46 to 0.68 towards the
  // floor but stays translucent, so the room shows through. Sparkles begin at 0.46 of the width,
  // right of the moonbeam's 0.42, and spread over a fixed 330: from 331 to 661 when `w` is 720. A
  // much narrower cover would push some past its edge.
  return (
    rect(0, 0, w, h, 6, lin([['#4C58B4', 0, 0.46], ['#353B8A', 0.6, 0.54], ['#26265C', 1, 0.68]])) + // biome-ignore format: three stops
    path(`M0 0H${w * 0.42}L${w * 0.24} ${h}H0Z`, '#D5DFFF', { opacity: 0.16 }) +
    range(14, () => sparkle(w * 0.46 + next() * 330, 10 + next() * 24, 2.5 + next() * 4.5, '#EDEFFF', { opacity: 0.7 }))
  );
};
/** and what a sleeper says, 100 x 90. */
export const snore = () =>
  (
    [
      [14, 78, 22],
      [40, 54, 30],
      [70, 30, 40],
    ] as const
  )
    .map(([x, y, s]) => line(`M${x} ${y - s * 0.7}h${s * 0.6}l-${s * 0.6} ${s * 0.7}h${s * 0.6}`, '#F1ECFF', s * 0.15))
    .join('');

/** The name of a storey hangs from its ceiling: 264 x 116. */
export const nameSign = () =>
  line('M52 0V34M212 0V34', C.gold[500], 3) +
  rect(6, 40, 252, 74, 18, SHADE, { opacity: 0.3, filter: blurBox(5, 0, 30, 264, 90) }) +
  brassPlate(4, 32, 256, 74, 18, ['#FFFFFF', '#FFF3E4']) +
  rect(14, 42, 236, 54, 10, 'none', { stroke: C.gold[300], 'stroke-width': 1.5 }) +
  sparkle(30, 69, 8, C.gold[400]) +
  sparkle(234, 69, 8, C.gold[400]);

/** The title on the roof, 280 x 92. */
export const gable = () =>
  path('M140 0Q176 26 236 26Q270 26 270 56V74Q270 92 252 92H28Q10 92 10 74V56Q10 26 44 26Q104 26 140 0Z', '#1C646C', {
    opacity: 0.35,
    transform: 'translate(0 5)',
  }) +
  path('M140 0Q176 26 236 26Q270 26 270 56V74Q270 92 252 92H28Q10 92 10 74V56Q10 26 44 26Q104 26 140 0Z', BRASS) +
  path(
    'M140 6Q176 31 236 31Q265 31 265 57V73Q265 87 251 87H29Q15 87 15 73V57Q15 31 44 31Q104 31 140 6Z',
    lin(['#FFFFFF', '#FFF3E4']),
  );
