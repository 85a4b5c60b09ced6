import { GARMENTS } from '../../art/heroine/closet/index.ts';
import { suitIcon } from '../../art/heroine/icon.ts';
import { heart, sparkle } from '../../art/kit/marks.ts';
import { at, C, circle, clip, drawing, glow, lin, rect, ring, shadow, text } from '../../art/kit/svg.ts';
import { dais, TILL, till, verdict } from '../../art/places/shops/register.ts';
import { EASE, type Keys, type Piece, type Pose, puppet, SPRING } from '../../art/puppet.ts';

/**
 * The public judges a shop. The middle of the screen, 360, 640, is the origin of all layers. "jingying_2" is each one's
 * first animation, "jingying_2_sb" that of a shop which fails; "jingying_1" goes on when it has ended.
 */
const LENGTH = 150;
const ONCE = { jingying_2: LENGTH };
const once = (...keys: Keys) => ({ jingying_2: keys });

/** Where everything that is said and sold flies to: the window of the till. */
const TILL_AT = { x: 0, y: 290 };

// ---- 1, the ground; 3, the shop on its dais, and the till

const ground = puppet(
  'jingying_1',
  ONCE,
  [
    { name: 'BG' },
    { name: 'light', sprite: 'light', at: [0, -100], moves: once([0, { s: 0.6, a: 0 }], [40, {}, EASE]) },
  ],
  { light: drawing(640, 640, glow(320, 320, 318, '#FFF6D6', 1)) },
);

const hop: Keys = [[0, { s: 0.94, y: 30, a: 0 }], [12, {}, SPRING], [128, {}], [134, { s: 1.05 }, EASE], [142, {}]]; // biome-ignore format: a movement
const shop = puppet(
  'jingying_3',
  { jingying_2: LENGTH, jingying_2_sb: LENGTH },
  [
    { name: 'dais', sprite: 'dais', at: [0, 130] },
    { name: 'ui', at: [0, 118], moves: { jingying_2: hop, jingying_2_sb: hop.slice(0, 2) } },
    { name: 'till', sprite: 'till', at: [10, 387] },
  ],
  {
    dais: drawing(720, 160, dais(360, 40, 230)),
    till: drawing(TILL.w + 20, TILL.h + 20, at(0, 20, till())),
  },
);

// ---- 2, the bar on the till: a frame for each per cent; its head gets a light of its own

const BAR = 496;
const bar = puppet(
  'jingying_2',
  { jingying_2: 104 },
  [
    { name: 'track', sprite: 'track', at: [4, 541] },
    {
      name: 'fill',
      sprite: 'fill',
      at: [4 - BAR / 2, 541],
      fromLeft: true,
      moves: once([0, { w: 0.01 }], [100, { w: 1 }]),
    },
    { name: 'jdt_2', at: [4 - BAR / 2, 541], moves: once([0, {}], [100, { x: BAR }]) },
  ],
  {
    track: drawing(504, 30, rect(0, 0, 504, 30, 15, C.cream[200]) + ring(1, 1, 502, 28, 14, C.gold[300], 1.6)),
    fill: drawing(
      BAR,
      22,
      rect(0, 0, BAR, 22, 11, lin([C.gold[200], C.gold[400]])) +
        rect(8, 4, BAR - 16, 5, 2.5, C.white, { opacity: 0.5 }),
    ),
  },
);
const spark = puppet(
  'jingying_2_1',
  { jingying_2: 12, jingying_1: 24 },
  [
    {
      name: 'light',
      sprite: 'light',
      moves: { jingying_2: [[0, { s: 0.2 }], [11, { s: 1 }, SPRING]], jingying_1: [[0, { s: 1 }], [12, { s: 0.8 }, EASE], [23, { s: 1 }, EASE]] }, // biome-ignore format: a movement
    },
  ],
  { light: drawing(90, 90, glow(45, 45, 44, '#FFF6C8', 1) + sparkle(45, 45, 20, C.white)) },
);

// ---- 4, the verdict

const stamp: Keys = [[0, { a: 0, s: 2 }], [129, { a: 0, s: 2 }], [136, { s: 1 }, SPRING]]; // biome-ignore format: a movement
const breathe: Keys = [[0, {}], [24, { s: 1.04 }, EASE], [47, {}, EASE]]; // biome-ignore format: a movement
const gone: Keys = [[0, { a: 0 }]];
const judgement = puppet(
  'jingying_4',
  { jingying_2: LENGTH, jingying_2_sb: LENGTH, jingying_1: 48, jingying_1_sb: 48 },
  [
    {
      name: 'passed',
      sprite: 'passed',
      at: [0, -420],
      moves: { jingying_2: stamp, jingying_1: breathe, jingying_2_sb: gone, jingying_1_sb: gone },
    },
    {
      name: 'failed',
      sprite: 'failed',
      at: [0, -420],
      moves: { jingying_2_sb: stamp, jingying_1_sb: breathe, jingying_2: gone, jingying_1: gone },
    },
  ],
  { passed: drawing(460, 130, verdict(true)), failed: drawing(460, 130, verdict(false)) },
);

// ---- 5, what people say, in half of the screen's pixels: they come from the edges and shrink into the till

type Comment = [suit: number, words: string, x: number, y: number, turn: number];
const COMMENTS: Comment[] = [
  [10008, '下次还来！', 60, -330, 6],
  [10014, '橱窗好好看！', -70, -280, -7],
  [10012, '裙摆会发光', 70, -180, 5],
  [10020, '五颗星！', -80, -120, -5],
  [10016, '老板真有眼光', 70, -30, -5],
  [10013, '想住在这里', -70, 40, 5],
];
const SIZE = 22;
const bubble = ([suit, words]: Comment) => {
  const width = words.length * SIZE + 76;
  const face = suitIcon(
    GARMENTS.filter(garment => garment.suit === suit),
    72,
  ).svg;
  return drawing(
    width + 40,
    84,
    shadow(30, 14, width, 56, 28) +
      rect(30, 14, width, 56, 28, C.white) +
      circle(42, 42, 40, C.gold[300]) +
      circle(42, 42, 37, C.cream[100]) +
      clip(circle(42, 42, 37, '#000'), at(6, 8, face)) +
      text(90, 42, words, 'strong', C.plum[900], { size: SIZE }) +
      at(width + 14, 12, heart(8, 8, 0.9, lin([C.blush[300], C.blush[600]]))),
  );
};
const comment = ([, , x, y, turn]: Comment, i: number): Piece => {
  const begin = 14 + i * 10;
  const side = Math.sign(x);
  const keys: Keys = [
    [0, { x: side * 80, a: 0, r: turn }],
    [begin, { x: side * 80, a: 0, r: turn }],
    [begin + 8, { r: turn }, SPRING],
    [begin + 26, { r: turn, s: 0.94 }],
    [begin + 44, { x: (TILL_AT.x - x) / 2, y: (TILL_AT.y - y) / 2, s: 0.1, a: 0 }, EASE],
  ];
  return { name: `comment${i}`, sprite: `comment${i}`, at: [x / 2, y / 2], scale: 0.5, moves: once(...keys) };
};
const comments = puppet(
  'jingying_5',
  ONCE,
  COMMENTS.map(comment),
  Object.fromEntries(COMMENTS.map((one, i) => [`comment${i}`, () => bubble(one)])),
);

// ---- 6, paper in the air

const PAPER = [C.white, C.gold[200], C.blush[400], C.mint[300], C.lilac[300]];
const paper = puppet(
  'jingying_6',
  ONCE,
  Array.from({ length: 20 }, (_, i): Piece => {
    const x = -340 + ((i * 137) % 680);
    const late = (i * 11) % 60;
    const fall: Pose = { y: 1800, x: i % 2 ? 40 : -40, r: 360, a: 0.9 };
    return { name: `paper${i}`, sprite: `paper${i % 5}`, at: [x, -960], moves: once([late, {}], [late + 89, fall]) };
  }),
  Object.fromEntries(PAPER.map((tone, i) => [`paper${i}`, drawing(14, 22, rect(1, 1, 12, 20, 3, tone))])),
);

// ---- 7, the products: ten, sixteen or twenty-one of them show up beside the shop, then all go into the till

const all = Array.from({ length: 21 }, (_, i) => i + 1);
const LAYOUTS: Record<string, number[]> = {
  jingying_1: [4, 6, 7, 8, 9, 12, 13, 14, 15, 16],
  jingying_2: [1, 2, 3, 5, 6, 7, 8, 9, 12, 14, 15, 16, 17, 19, 20, 21],
  jingying_3: all,
};
/** Left and right of the house by turns, from the top down. */
const placeOf = (i: number): [number, number] => {
  const line = Math.floor((i - 1) / 4);
  const column = (i - 1) % 4;
  return [[-290, 200, -190, 300][column]!, -400 + line * 94 + (column % 2) * 30];
};
const productMoves = (number: number) =>
  Object.fromEntries(
    Object.entries(LAYOUTS).map(([action, numbers]): [string, Keys] => {
      const turn = numbers.indexOf(number);
      if (turn < 0) return [action, gone];
      const [x, y] = placeOf(number);
      const begin = 4 + turn * 2;
      const end = 78 + turn;
      return [
        action,
        [
          [0, { s: 0, a: 0 }],
          [begin, { s: 0, a: 0 }],
          [begin + 7, { s: 1 }, SPRING],
          [end, { s: 1 }],
          [end + 11, { x: TILL_AT.x - x, y: TILL_AT.y - y, s: 0.15, a: 0 }, EASE],
        ],
      ];
    }),
  );
const two = (n: number) => String(n).padStart(2, '0');
const products = puppet(
  'jingying_7',
  { jingying_1: 112, jingying_2: 112, jingying_3: 112 },
  [
    ...all.map((n): Piece => ({ name: `ui-glow_${n}`, sprite: 'glow', at: placeOf(n), moves: productMoves(n) })),
    ...all.map((n): Piece => ({ name: two(n), at: placeOf(n), scale: 0.5, moves: productMoves(n) })),
  ],
  { glow: drawing(120, 120, glow(60, 60, 58, '#FFFBE8', 1) + circle(60, 60, 44, C.white, { opacity: 0.55 })) },
);

export default [ground, bar, spark, shop, judgement, comments, paper, products];
