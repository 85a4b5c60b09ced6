/*
 * Turns short lists of keys into one puppet per effect. `effect` sets the length and the
 * animation's name, `play` files the keys under that same name, and `puppet` gets both together
 * with the drawings in use. `burst` generates the pieces for the two effects made of many copies;
 * the other four have a single piece written out. The first number of a key is its frame.
 */
import { heart, sparkle } from '../../art/kit/marks.ts';
import { at, C, circle, drawing, glow, lin, line, rect, ring } from '../../art/kit/svg.ts';
import { EASE, type Piece, puppet, SPRING } from '../../art/puppet.ts';

/**
 * What the public likes is found out, in half of the screen's pixels: "fenxi_1" lights up the slate, the others lie over
 * the screen, with its middle as their origin.
 */
const LENGTH = 36;
/**
 * The name `effect` here must match the one in `play`, since that is what ties a piece's keys to
 * the animation's length.
 */
const effect = (name: string, pieces: Piece[], sprites: Parameters<typeof puppet>[3]) =>
  puppet(name, { effect: LENGTH }, pieces, sprites);
/**
 * Takes the keys as separate arguments and wraps them for a piece's `moves`.
 */
const play = (...keys: NonNullable<Piece['moves']>[string]) => ({ effect: keys });

const light = drawing(200, 140, glow(100, 70, 68, '#FFF3C4', 0.9));
const star = drawing(40, 40, sparkle(20, 20, 18, C.gold[300]));
const love = drawing(40, 40, heart(20, 20, 1.5, C.blush[400]));
/**
 * A plain 8 px square is enough: `fenxi_2` scales it by 120, to 960 px.
 */
const veil = drawing(8, 8, rect(0, 0, 8, 8, 0, C.plum[900]));
const lens = drawing(
  120,
  120,
  line('M78 78L108 108', C.gold[500], 14) +
    circle(50, 50, 38, '#EAF6FF', { opacity: 0.55 }) +
    ring(10, 10, 80, 80, 40, C.gold[400], 8) +
    at(0, 0, line('M26 44Q30 26 48 24', C.white, 6)),
);
const card = drawing(
  90,
  110,
  rect(3, 6, 84, 102, 14, C.plum[900], { opacity: 0.2 }) +
    rect(3, 3, 84, 102, 14, lin([C.white, C.cream[200]])) +
    ring(8, 8, 74, 92, 10, C.gold[400], 1.6) +
    heart(45, 54, 2.2, lin([C.blush[400], C.blush[600]])),
);

/** Out to all sides, one after the other. */
const burst = (sprite: string, count: number, reach: number, from: number): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    // Equal shares of a full turn, moved on by 0.3 radians (about 17 degrees) so that no piece
    // flies exactly to the right. With eight pieces they are 45 degrees apart.
    const angle = (i / count) * 2 * Math.PI + 0.3;
    // `reach` is the distance from the middle at the last key; the piece fades out on arriving
    // there.
    const end = { x: Math.cos(angle) * reach, y: Math.sin(angle) * reach, r: 90 };
    return {
      name: `${sprite}${i}`,
      sprite,
      moves: play(
        [from + (i % 3), { s: 0.2, a: 0 }],
        [from + 4 + (i % 3), { s: 1 }],
        [LENGTH - 1, { ...end, s: 0.3, a: 0 }],
      ),
    };
  });

/**
 * Last keys lie at frame 35 or earlier, inside the 36 frames. Both bursts start late, at 20 and
 * 22, and their pieces set off up to two frames apart (`i % 3`). With 20, full size comes at
 * frames 24 to 26, and the end at 35 for all of them. A start of 29 or more would put the middle
 * key of some pieces on or after the last one.
 */
export default [
  effect(
    'fenxi_1',
    [
      {
        name: 'light',
        sprite: 'light',
        moves: play([0, { a: 0, s: 0.6 }], [14, { s: 1.3 }, EASE], [LENGTH - 1, { a: 0, s: 1.5 }]),
      },
    ],
    { light },
  ),
  effect(
    'fenxi_2',
    [
      {
        name: 'veil',
        sprite: 'veil',
        scale: 120,
        moves: play([0, { a: 0 }], [5, { a: 0.5 }], [28, { a: 0.5 }], [35, { a: 0 }]),
      },
    ],
    { veil },
  ),
  effect('fenxi_3', burst('love', 8, 190, 20), { love }),
  effect(
    'fenxi_4',
    [
      {
        name: 'card',
        sprite: 'card',
        moves: play([0, { s: 0.1, a: 0 }], [8, { s: 1 }, SPRING], [24, { s: 1 }], [30, { s: 1.5, a: 0 }]),
      },
    ],
    { card },
  ),
  // The last one: the window closes with it.
  effect(
    'fenxi_5',
    [
      {
        name: 'lens',
        sprite: 'lens',
        moves: play(
          [0, { x: -150, y: 80, a: 0 }],
          [8, { x: -50, y: -20 }, EASE],
          [14, { x: 40, y: -30 }, EASE],
          [20, { x: 6, y: 16, s: 1.2 }, EASE],
          [27, { x: 6, y: 16, s: 1.2 }],
          [34, { x: 150, y: 120, a: 0 }, EASE],
        ),
      },
    ],
    { lens },
  ),
  effect('fenxi_6', burst('star', 10, 230, 22), { star }),
];
