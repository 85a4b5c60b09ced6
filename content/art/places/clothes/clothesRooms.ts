/*
 * Furnishes three rooms of the doll's house and the tables that belong to them, as SVG strings.
 * Each room builds its wallpaper and wall pieces first and hands them to `storey`, which clips
 * them and adds floor, walls and ceiling. The tables are separate drawings under the same keys, in
 * coordinates of their own, so a caller has to place them over the room. Wool balls are shared by
 * a room and a table, and seeded randomness keeps the jars the same at every drawing.
 */
import { rose } from '../../kit/flowers.ts';
import { sparkle } from '../../kit/marks.ts';
import {
  at,
  blurBox,
  C,
  circle,
  clip,
  group,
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
import { handbag, hung } from '../../scenes/clothes.ts';
import { fade } from '../fade.ts';
import { sewnButton } from '../people/buttonCounter.ts';
import { H, IVORY, lampshade, OAK, PINE, SHADE, storey, stripes, THREADS, W, workTable } from './dollHouse.ts';
import { scissors, sewingMachine } from './sewingRoom.ts';

/** A pattern on squared paper with two pins. */
const pinned = (x: number, y: number, w: number, h: number, turn: number) =>
  group(
    rect(3, 6, w, h, 4, '#3C6F93', { opacity: 0.3, filter: blurBox(3, 0, 0, w, h + 6) }) +
      rect(0, 0, w, h, 4, lin(['#FFFEFA', '#FFF6EA'])) +
      range(Math.floor(w / 16), i => line(`M${8 + i * 16} 4V${h - 4}`, '#BBDCEB', 0.8, { opacity: 0.8 })) +
      range(Math.floor(h / 16), i => line(`M4 ${8 + i * 16}H${w - 4}`, '#BBDCEB', 0.8, { opacity: 0.8 })) +
      circle(10, 9, 5, C.blush[500]) +
      circle(w - 10, 9, 5, C.gold[400]),
    { transform: `translate(${x} ${y}) rotate(${turn})` },
  );

/**
 * The rooms are functions, not finished strings, because `yarn` and `jar` are constants declared
 * further down: calling `wool` while the module is still loading would throw. Wallpaper may run
 * past the walls, since `storey` cuts it off, but whatever is passed in there also lies under its
 * shadows and behind the floor.
 */
export const CLOTHES_ROOMS = {
  /** Dresses on the rail, bags on the shelf. */
  shop: () =>
    storey(
      stripes('#FCD9DD', '#FFEDEE') +
        range(40, i =>
          rose(30 + (i % 10) * 72 + (Math.floor(i / 10) % 2) * 36, 40 + Math.floor(i / 10) * 60, 5, [
            '#FFC3CC',
            '#F0A2B0',
          ]),
        ) +
        lampshade(360, 60, C.blush[500]) +
        // rail
        line('M44 300V132Q44 122 54 122H338Q348 122 348 132V300', C.gold[500], 6) +
        line('M46 298V134Q46 124 56 124H336', C.gold[200], 1.8) +
        (
          [
            ['coat', 'gold'],
            ['dress', 'rose'],
            ['slip', 'mint'],
            ['gown', 'lilac'],
            ['dress', 'mint'],
            ['gown', 'rose'],
          ] as const
        )
          .map(
            ([cut, tone], i) =>
              line(
                `M${72 + i * 50} 122V132M${56 + i * 50} 142L${72 + i * 50} 132L${88 + i * 50} 142`,
                C.plum[400],
                2.6,
              ) + hung(72 + i * 50, 136, 136, cut, tone),
          )
          .join('') +
        oval(196, 302, 166, 8, SHADE, { opacity: 0.2 }) +
        // shelves
        [96, 168]
          .map(y => rect(596, y, 96, 7, 3, lin([IVORY[0], IVORY[2]])) + fade(596, y + 7, 96, 9, SHADE, [0.22, 0]))
          .join('') +
        handbag(622, 96, 34) +
        rect(650, 70, 34, 26, 4, lin([C.mint[200], C.mint[400]])) +
        rect(647, 66, 40, 9, 3, C.mint[300]) +
        handbag(668, 168, 36) +
        rect(604, 140, 32, 28, 4, lin([C.lilac[200], C.lilac[500]])) +
        rect(601, 136, 38, 9, 3, C.lilac[300]),
      ['#F3C7B4', '#D99E92'],
    ),
  /** Patterns on the wall, spools beside the window. */
  atelier: () =>
    storey(
      rect(0, 0, W, H, 0, lin(['#BEE0F1', '#DDEFF8'])) +
        range(9, r => range(20, i => circle(i * 38 + (r % 2) * 19, 30 + r * 32, 2.6, '#8FBEDA', { opacity: 0.55 }))) +
        lampshade(74, 54, C.sky[500]) +
        pinned(384, 122, 142, 146, -3) +
        at(448, 204, hung(0, -62, 112, 'dress', 'lilac')) +
        pinned(552, 124, 122, 124, 4) +
        at(608, 196, hung(0, -50, 90, 'slip', 'rose')) +
        // spools
        range(
          3,
          r =>
            rect(276, 74 + r * 44, 84, 6, 3, '#D9B48E') +
            range(4, i => {
              // Each row starts two colours further on, so spools above one another differ. The
              // index goes up to 3 + 2 * 2 = 7 while `THREADS` has five entries, so this relies on
              // `pick` coping with numbers past the end.
              const tone = pick(THREADS, i + r * 2);
              // The spool is 24 high and ends at 74 + r * 44, exactly where its board begins.
              // Change one of the two and the spools float or sink.
              return (
                rect(281 + i * 20, 50 + r * 44, 14, 24, 3, lin([mix(tone, C.white, 0.4), tone], 'h')) +
                rect(279 + i * 20, 48 + r * 44, 18, 4, 2, '#E9CBA9')
              );
            }),
        ),
      OAK,
    ),
  /** Wool, buttons and baskets. */
  wool: () =>
    storey(
      stripes('#FBE3B4', '#FFF1D2', 48) +
        range(60, i => {
          // Twelve to a row, five rows. Number 13 is the second in row 1 and gets x 100, y 96,
          // before odd rows move 30 to the right in the next step.
          const [x, y] = [40 + (i % 12) * 60, 44 + Math.floor(i / 12) * 52];
          return sparkle(x + (Math.floor(i / 12) % 2) * 30, y, 6, '#F2CB86', { opacity: 0.8 });
        }) +
        lampshade(360, 60, C.gold[500]) +
        [150, 232]
          .map(y => rect(40, y, 270, 8, 3, lin(['#EFD0AA', '#C99C74'])) + fade(40, y + 8, 270, 10, SHADE, [0.2, 0]))
          .join('') +
        range(6, i =>
          yarn(66 + i * 43, 132, 18, pick(['#E98A9B', '#8CCBE6', '#F3B95F', '#A48BD6', '#74CDB2', '#F5A9A0'], i)),
        ) +
        range(3, i => jar(48 + i * 88, 170, i)),
      PINE,
    ),
};

/** A ball of wool round (x, y). */
const yarn = (x: number, y: number, r: number, tone: string) =>
  circle(x, y, r, lin([mix(tone, C.white, 0.35), tone, mix(tone, C.plum[700], 0.2)])) +
  clip(
    circle(x, y, r, '#000'),
    range(5, i =>
      line(
        `M${x - r} ${y - r * 0.8 + i * r * 0.4}Q${x} ${y - r * 1.3 + i * r * 0.45} ${x + r} ${y - r * 0.3 + i * r * 0.4}`,
        mix(tone, C.white, 0.5),
        r * 0.1,
        { opacity: 0.85 },
      ),
    ) +
      range(3, i =>
        line(
          `M${x - r * 0.2 + i * r * 0.4} ${y - r}Q${x + r * 0.5 + i * r * 0.3} ${y} ${x - r * 0.1 + i * r * 0.3} ${y + r}`,
          mix(tone, C.plum[700], 0.3),
          r * 0.07,
          { opacity: 0.55 },
        ),
      ),
  );
/**
 * (x, y) is the upper left corner of the glass, 68 wide and 62 high, with the lid reaching 7 above
 * it. Placed at y 170, a jar stands on the shelf at 232.
 */
const jar = (x: number, y: number, seed: number) => {
  // The seed depends only on the jar's number, so the buttons keep their places from one drawing
  // to the next and still differ between jars.
  const next = random(seed + 3);
  const glass = `M${x + 8} ${y}H${x + 60}Q${x + 68} ${y + 6} ${x + 68} ${y + 16}V${y + 54}Q${x + 68} ${y + 62} ${x + 60} ${y + 62}H${x + 8}Q${x} ${y + 62} ${x} ${y + 54}V${y + 16}Q${x} ${y + 6} ${x + 8} ${y}Z`;
  // Glass first, then the buttons clipped to its outline, then the rim and lid over them. Without
  // the clip, buttons near the sides would stick out. They pile up from y + 58 to about y + 25,
  // later ones covering earlier ones.
  return (
    path(glass, '#F3FBFB', { opacity: 0.6 }) +
    clip(
      path(glass, '#000'),
      range(26, i =>
        sewnButton(
          x + 6 + next() * 56,
          y + 58 - (i / 26) * 34,
          6 + next() * 4,
          pick(['#E47F93', '#F2C45E', '#FFF3E4', '#7DBBDD', '#5DC4A8', '#AE93D9'], i + seed),
          i % 2 ? 2 : 4,
        ),
      ),
    ) +
    path(glass, 'none', { stroke: C.white, 'stroke-width': 2.6, opacity: 0.9 }) +
    rect(x + 4, y - 7, 60, 11, 4, pick([C.blush[400], C.mint[400], C.lilac[500]], seed))
  );
};

/** What lies on their tables. */
export const CLOTHES_TABLES = {
  // Things are set at y 32, on the table top that begins at 28, and drawn upwards with negative y.
  // The bow ends up at 32 - 54 = -22, so the caller must leave room above the table.
  shop: () =>
    workTable(['#FFF7F3', '#F2BFC6', '#D98797']) +
    at(
      40,
      32,
      path('M-24 0L-20-26H20L24 0Z', lin([C.blush[400], C.blush[700]])) +
        rect(-15, -44, 30, 20, 4, C.plum[700]) +
        rect(-11, -40, 22, 9, 2, '#CFF2E6') +
        range(6, i => circle(-11 + (i % 3) * 11, -16 + Math.floor(i / 3) * 8, 2.6, '#FFF3E4')),
    ) +
    at(
      320,
      32,
      rect(-34, -30, 62, 30, 5, lin([C.mint[100], C.mint[300]])) +
        rect(-38, -38, 70, 12, 4, C.mint[200]) +
        rect(-8, -38, 10, 38, 0, C.gold[400]) +
        path('M-3-38Q-22-54-26-42Q-18-34-3-38Q12-34 20-42Q16-54-3-38Z', C.gold[400]),
    ),
  // The scissors are turned in a group of their own before `at` moves them, so they rotate about
  // their own origin and not about the table's corner.
  atelier: () =>
    workTable(['#F6DFC0', '#DDB48A', '#B98560']) +
    at(182, -66, sewingMachine('#7E9BD6', '#FFF3E4'), 0.335) +
    at(40, 22, group(scissors(0.42), { transform: 'rotate(64)' })),
  // Both loose balls touch the table at 33. The thread has the first ball's colour, starts inside
  // its rim at (60, 26) and ends at the basket's left foot, 300 - 32 = 268; move a ball or the
  // basket and its ends must follow.
  wool: () =>
    workTable(['#FFF8EC', '#EBD0F0', '#B896CB']) +
    yarn(46, 12, 21, '#E98A9B') +
    yarn(84, 17, 16, '#F3B95F') +
    line('M60 26Q150 46 200 26Q240 12 268 30', '#E98A9B', 3) +
    at(
      300,
      32,
      path('M-40-34H40L32 0H-32Z', lin(['#E9C08E', '#BE8A5C'])) +
        range(4, i => line(`M${-36 + i * 3} ${-26 + i * 7}H${36 - i * 3}`, '#9A6A44', 2, { opacity: 0.5 })) +
        yarn(-16, -40, 15, '#8CCBE6') +
        yarn(14, -42, 17, '#A48BD6'),
    ),
};
