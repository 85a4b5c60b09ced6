import { at, drawing } from '../../art/kit/svg.ts';
import { burst, giant, gleam, type Lustre, openShell, pearl } from '../../art/places/wishes/pearls.ts';
import { bubbleBack, bubbleFront } from '../../art/places/wishes/soapBubble.ts';
import { EASE, type Keys, type Piece, puppet, SPRING } from '../../art/puppet.ts';

/**
 * The wishing pool from below: a shell opens on the ground, small bubbles rise from it, and where they come to rest great
 * ones are filled by the game. The middle of the screen is the origin of the first three, that of a bubble of all others.
 */

/** Drawn finer than it is shown. */
const FINE = 1.5;
const round = (r: number, body: string, scale = FINE) => drawing(2 * r, 2 * r, at(r, r, body), { scale });

/** Ten bubbles like a honeycomb, in rows of three and two. */
const ROW = 217;
const COMB = [
  ...[-230, 0, 230].map(x => [x, 0]),
  ...[-115, 115].map(x => [x, 1]),
  ...[-230, 0, 230].map(x => [x, 2]),
  ...[-115, 115].map(x => [x, 3]),
].map(([x, row]) => [x!, -484 + ROW * row!] as [number, number]);
/** A single one has the room for itself. */
const ALONE = { x: 0, y: -130, s: 1.4 };
const SHELL: [number, number] = [0, 391];
const [ONE, MANY] = ['state1', 'state2'];

// ---- the shell

const [ENTRY, BREATH] = [16, 78];
const rising = (i: number): Keys => {
  const [from, to] = [i * 11, i * 11 + 40];
  return [
    [from, { a: 0, s: 0.4 }],
    [from + 6, { y: -60, x: 8, a: 0.9 }],
    [to - 8, { y: -420, x: -14, a: 0.7 }],
    [to, { y: -520, x: 6, a: 0 }],
  ];
};
const shell = puppet(
  'qiyuan_1',
  { [MANY]: ENTRY, [ONE]: BREATH },
  [
    {
      name: 'light',
      sprite: 'light',
      at: [SHELL[0], SHELL[1] - 30],
      scale: 1.5 / FINE,
      moves: {
        [MANY]: [
          [0, { s: 0.2, a: 0 }],
          [9, { s: 1.3, a: 1 }, EASE],
          [ENTRY, { s: 1, a: 0.55 }],
        ],
        [ONE]: [
          [0, { a: 0.55 }],
          [BREATH / 2, { s: 1.06, a: 0.75 }, EASE],
          [BREATH, { a: 0.55 }, EASE],
        ],
      },
    },
    {
      name: 'shell',
      sprite: 'shell',
      at: SHELL,
      scale: 1 / FINE,
      moves: {
        [MANY]: [
          [0, { s: 0.9, w: 1.06, y: 20 }],
          [7, { s: 1.06, w: 0.97 }, SPRING],
          [ENTRY, {}],
        ],
        [ONE]: [
          [0, {}],
          [BREATH / 2, { s: 1.02 }, EASE],
          [BREATH, {}, EASE],
        ],
      },
    },
    ...[-90, 30, 110, -30].map(
      (x, i): Piece => ({
        name: `foam${i}`,
        sprite: 'foam',
        at: [x, SHELL[1] - 40],
        scale: (0.5 + i * 0.12) / FINE,
        moves: { [MANY]: [[0, { a: 0 }]], [ONE]: rising(i) },
      }),
    ),
  ],
  {
    light: round(190, gleam(), 1),
    shell: drawing(420, 250, at(0, 20, giant()), { scale: FINE }),
    foam: round(30, bubbleBack(28) + bubbleFront(28)),
  },
);

// ---- where the bubbles float, and what rises to them

/** Up and down by eight, each in its own time. */
const floating = (i: number, home: { x?: number; y?: number; s?: number }): Keys => {
  const { y = 0 } = home;
  const way = i % 2 ? 8 : -8;
  return [
    [0, home],
    [20 + (i % 4), { ...home, y: y + way }, EASE],
    [58 + (i % 3), { ...home, y: y - way }, EASE],
    [BREATH, home, EASE],
  ];
};
const away = ([x, y]: [number, number]) => ({ x: ALONE.x - x, y: ALONE.y - y, s: ALONE.s });
const places = puppet(
  'qiyuan_10',
  { [ONE]: BREATH, [MANY]: BREATH },
  COMB.map((place, i) => ({
    name: `0${i + 1}`,
    at: place,
    moves: { [ONE]: floating(0, away(place)), [MANY]: floating(i, {}) },
  })),
  { nothing: drawing(2, 2, '') },
);

/** A small bubble that comes to rest at the great one's shoulder. */
const RISE = 17;
const rise = (late: number, [x, y]: [number, number], end: { x: number; y: number }): Keys => [
  [late, { x: SHELL[0] - x, y: SHELL[1] - 60 - y, s: 0.3, a: 0 }],
  [late + 3, { x: SHELL[0] - x, y: SHELL[1] - 140 - y, s: 0.8 }],
  [RISE + late, end, EASE],
];
const SHOULDER = 68;
const balls = puppet(
  'qiyuan_8',
  { [ONE]: RISE + 8, [MANY]: RISE + 11 },
  COMB.map(([x, y], i) => {
    const place: [number, number] = [x + SHOULDER, y - SHOULDER];
    const alone = { x: ALONE.x + SHOULDER * ALONE.s - place[0], y: ALONE.y - SHOULDER * ALONE.s - place[1] };
    return {
      name: `icon_qp_0${i + 1}`,
      sprite: 'ball',
      at: place,
      scale: 1 / FINE,
      moves: {
        [ONE]: i ? [[0, { a: 0 }]] : rise(0, place, alone),
        [MANY]: rise(Math.floor(i / 3), place, { x: 0, y: 0 }),
      },
    };
  }),
  { ball: round(26, bubbleBack(24) + bubbleFront(24)) },
);

// ---- a bubble

const QUALITIES: Lustre[] = [1, 2, 3, 4, 5];
const still = { s: 1 };

/** The shell behind what the bubble held: the game chooses which, by its quality. */
const OPEN = 9;
const ground = puppet(
  'qiyuan_2',
  { qiyuan_2: OPEN, qiyuan_1: BREATH },
  [
    {
      name: 'shell',
      sprite: 'shell_1',
      scale: 1 / FINE,
      moves: {
        qiyuan_2: [
          [0, { s: 0.4, a: 0 }],
          [3, { s: 0.8 }],
          [OPEN, still, SPRING],
        ],
        qiyuan_1: [[0, still]],
      },
    },
  ],
  Object.fromEntries(QUALITIES.map(quality => [`shell_${quality}`, round(98, openShell(quality))])),
);
const pivot = { x: 0.5, y: 0.5 };
ground.data.armature[0]!.skin![0]!.slot![0]!.display = QUALITIES.map(quality => ({ name: `shell_${quality}`, pivot }));

/** The pearl that promises how rare the piece is: from 7 for the plainest to 3. */
const pearls = QUALITIES.map(quality =>
  puppet(
    `qiyuan_${8 - quality}`,
    { qiyuan_1: 48 },
    [
      {
        name: 'pearl',
        sprite: 'pearl',
        scale: 1 / FINE,
        moves: {
          qiyuan_1: [
            [0, still],
            [24, { s: 1 + quality * 0.015, r: quality > 3 ? 15 : 0 }, EASE],
            [48, { s: 1, r: quality > 3 ? 30 : 0 }, EASE],
          ],
        },
      },
    ],
    { pearl: round(98, pearl(quality)) },
  ),
);

const bursting = puppet(
  'qiyuan_9',
  { qiyuan_2: 8 },
  [
    {
      name: 'film',
      sprite: 'film',
      moves: {
        qiyuan_2: [
          [0, { s: 0.7 }],
          [4, { s: 1.02 }, EASE],
          [8, { s: 1.2, a: 0 }],
        ],
      },
    },
  ],
  { film: round(150, burst(), 1) },
);

export default [shell, places, balls, ground, ...pearls, bursting];
