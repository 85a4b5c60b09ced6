/*
 * Describes a three-layer announcement as skeleton data with drawn sprites. An arrival of 16
 * frames lets everything spring up from the middle of its bone, and a loop that ends as it began
 * follows. The picture and the sparkles have both animations for each of the two sizes, under the
 * same names, while the rays have one pair for both. The sizes share one armature: the animations
 * hide the slots that aren't wanted and move the stars farther out for cards.
 */
import type { AnimationData, ArmatureData, BoneTimeline, KeyFrame, SlotTimeline } from '#engine/skeleton/format';
import { sparkle } from '../../art/kit/marks.ts';
import { C, circle, drawing, lin, path, rad, range, rect, ring, shadow, text } from '../../art/kit/svg.ts';
import type { Lazy, Skeleton } from '../../types.ts';

/**
 * A new function of the game appears, in three layers: "xgnjs_3" are the rays behind, "xgnjs_1" holds the function's
 * picture and name, "xgnjs_2" sparkles in front. The middle of the picture is the origin.
 *
 * Large pictures are cards that bear their names ("s"), small ones are signs over a plate with the name ("m"). Animations
 * that end with 2 let everything come, those with 1 keep it alive.
 */
const ENTER = 16;
/**
 * Four seconds at 24 frames. "swing" halves it, so it should stay even.
 */
const LOOP = 96;
/**
 * The 1.6 carries the movement about 11 per cent past its goal before it comes back.
 */
const SPRING = [0.3, 1.6, 0.6, 1];

/** Out of nothing to its size, a little later than the others where it says so. */
const grow = (name: string, late = 0): BoneTimeline => ({
  name,
  scaleFrame: [
    ...(late ? [{ duration: late, x: 0.01, y: 0.01 }] : []),
    { duration: ENTER - late, curve: SPRING, x: 0.01, y: 0.01 },
    { duration: 0, x: 1, y: 1 },
  ],
});
/**
 * There and back in one LOOP, 48 frames each way. The last key repeats the first, so the loop
 * starts again without a jump.
 */
const swing = <F extends object>(from: F, to: F): (KeyFrame & F)[] => [
  { duration: LOOP / 2, curve: [0.4, 0, 0.6, 1], ...from },
  { duration: LOOP / 2, curve: [0.4, 0, 0.6, 1], ...to },
  { duration: 0, ...from },
];

/**
 * The skeleton takes its name from the armature, so the two can't differ.
 */
function skeleton(armature: ArmatureData, sprites: Record<string, Lazy<ReturnType<typeof drawing>>>): Skeleton {
  return { data: { name: armature.name, frameRate: 24, armature: [armature] }, sprites };
}

// ---- the rays

const R = 340;
/**
 * A wedge with its tip in the middle and 88 wide at the upper edge, turned about the middle. That
 * is roughly 15 degrees, so twelve of them at steps of 30 leave gaps as wide as themselves.
 */
const ray = (angle: number) =>
  path(
    `M${R} ${R}L${R - 44} 0H${R + 44}Z`,
    lin([
      [C.gold[200], 0.05, 0],
      [C.gold[200], 0.6, 0.4],
      [C.white, 1, 0.9],
    ]),
    {
      transform: `rotate(${angle} ${R} ${R})`,
    },
  );
/**
 * Two bones keep the movements apart: "all" grows and takes its child "rays" along, while only
 * "rays" turns, so the glow stands still. A full turn takes 480 frames, twenty seconds, and ends
 * at 360 degrees, which looks like 0.
 */
const rays = skeleton(
  {
    name: 'xgnjs_3',
    bone: [{ name: 'all' }, { name: 'rays', parent: 'all' }],
    slot: [
      { name: 'glow', parent: 'all' },
      { name: 'rays', parent: 'rays' },
    ],
    skin: [{ slot: ['glow', 'rays'].map(name => ({ name, display: [{ name }] })) }],
    animation: [
      { name: 'xgnjs_2', duration: ENTER, playTimes: 1, bone: [grow('all')] },
      {
        name: 'xgnjs_1',
        duration: 5 * LOOP,
        bone: [
          {
            name: 'rays',
            rotateFrame: [
              { duration: 5 * LOOP, tweenEasing: 0 },
              { duration: 0, rotate: 360 },
            ],
          },
        ],
      },
    ],
  },
  {
    glow: drawing(
      2 * R,
      2 * R,
      circle(
        R,
        R,
        R,
        rad([
          [C.white, 0, 0.85],
          [C.gold[100], 0.35, 0.6],
          [C.gold[200], 1, 0],
        ]),
      ),
    ),
    rays: drawing(
      2 * R,
      2 * R,
      range(12, i => ray(i * 30)),
    ),
  },
);

// ---- the picture with its title and its name

const [TITLE, PLATE] = [440, 300];
/**
 * A ribbon with a margin of 16 on either side, which leaves room for the shadow. The notched ends
 * come before the band, which covers the inner 20 of each.
 */
const title = drawing(
  TITLE + 32,
  120,
  shadow(56, 16, TITLE - 80, 72, 10) +
    path('M16 32H76V96H16L36 64Z', C.blush[700]) +
    path(`M${TITLE + 16} 32H${TITLE - 44}V96H${TITLE + 16}L${TITLE - 4} 64Z`, C.blush[700]) +
    rect(56, 12, TITLE - 80, 76, 10, lin([C.blush[500], C.blush[600]])) +
    ring(62, 18, TITLE - 92, 64, 8, C.blush[300], 2) +
    text(16 + TITLE / 2, 50, '新功能开启', 'heading', C.white, { anchor: 'middle', space: 4 }),
);
/**
 * The radii are half of the heights, 34 of 68 and 31 of 62, so both the plate and its inset line
 * have round ends.
 */
const plate = drawing(
  PLATE + 32,
  104,
  shadow(16, 16, PLATE, 68, 34) +
    rect(16, 16, PLATE, 68, 34, lin([C.white, C.blush[50]])) +
    ring(19, 19, PLATE - 6, 62, 31, C.gold[300], 2),
);

/**
 * The ring is a square of 184 with corners of 92, hence a circle, 8 inside the edge of the disc.
 */
const disc = drawing(
  232,
  232,
  shadow(16, 16, 200, 200, 100) +
    circle(116, 116, 100, lin([C.white, C.blush[100]])) +
    ring(24, 24, 184, 184, 92, C.gold[300], 3),
);

/** The place that isn't needed stays empty, and cards need neither ground nor plate. */
const only = (size: 's' | 'm'): SlotTimeline[] =>
  (size === 's' ? ['ui-m', 'disc', 'plate', 'bg_xgnjs_zi'] : ['ui-s']).map(name => ({
    name,
    displayFrame: [{ duration: 0, value: -1 }],
  }));
/**
 * Picture, title and plate start at frames 0, 4 and 6 but all arrive at 16, as "grow" shortens the
 * later ones. Afterwards only the picture floats, 8 up and back. Both animations carry "only",
 * since either has to hide the other size's slots by itself.
 */
const arrival = (size: 's' | 'm'): AnimationData[] => [
  {
    name: `xgnjs_${size}_2`,
    duration: ENTER,
    playTimes: 1,
    bone: [grow('picture'), grow('title', 4), grow('plate', 6)],
    slot: only(size),
  },
  {
    name: `xgnjs_${size}_1`,
    duration: LOOP,
    bone: [{ name: 'picture', translateFrame: swing({ y: 0 }, { y: -8 }) }],
    slot: only(size),
  },
];
/**
 * The order of the slots is that of drawing: the disc lies under the picture, the plate under the
 * name, the title over all. The slots to be filled from outside start with an empty sprite, so
 * they have a display at index 0 that "only" can switch off.
 */
const picture = skeleton(
  {
    name: 'xgnjs_1',
    bone: [{ name: 'picture' }, { name: 'title', transform: { y: -236 } }, { name: 'plate', transform: { y: 138 } }],
    slot: [
      { name: 'disc', parent: 'picture' },
      { name: 'ui-s', parent: 'picture' },
      { name: 'ui-m', parent: 'picture' },
      { name: 'plate', parent: 'plate' },
      { name: 'bg_xgnjs_zi', parent: 'plate' },
      { name: 'title', parent: 'title' },
    ],
    skin: [
      {
        slot: [
          ...['title', 'plate', 'disc'].map(name => ({ name, display: [{ name }] })),
          ...['ui-s', 'ui-m', 'bg_xgnjs_zi'].map(name => ({ name, display: [{ name: 'nothing' }] })),
        ],
      },
    ],
    animation: [...arrival('s'), ...arrival('m')],
  },
  { title, plate, disc, nothing: drawing(2, 2, '') },
);

// ---- the sparkles

const STARS: [x: number, y: number, size: number][] = [
  ...([
    [-150, -110, 1],
    [164, -84, 0.8],
    [-186, 36, 0.6],
    [150, 96, 0.9],
    [-96, 128, 0.5],
    [70, -160, 0.6],
  ] as const),
].map(([x, y, size]) => [x, y, size]);
const star = (i: number) => `star${i}`;
/**
 * How far the stars spread: cards push them out by 35 per cent.
 */
const wide = (size: 's' | 'm') => (size === 's' ? 1.35 : 1);
/**
 * Translations count from a star's own place, so -x, -y is the middle, and x * (wide - 1) is the
 * extra way out. For a card, the star at -150 gets -52.5 and stands at -202.5; for a sign the
 * extra is 0. The loop repeats this offset, or the stars would jump inwards after arriving. Odd
 * stars shrink while even ones grow, so they don't twinkle in step.
 */
const twinkling = (size: 's' | 'm'): AnimationData[] => [
  {
    name: `xgnjs_${size}_2`,
    duration: ENTER,
    playTimes: 1,
    bone: STARS.map(([x, y], i) => ({
      ...grow(star(i), i + 2),
      translateFrame: [
        { duration: ENTER, curve: SPRING, x: -x, y: -y },
        { duration: 0, x: x * (wide(size) - 1), y: y * (wide(size) - 1) },
      ],
    })),
  },
  {
    name: `xgnjs_${size}_1`,
    duration: LOOP,
    bone: STARS.map(([x, y], i) => ({
      name: star(i),
      translateFrame: [{ duration: 0, x: x * (wide(size) - 1), y: y * (wide(size) - 1) }],
      scaleFrame: i % 2 ? swing({ x: 1, y: 1 }, { x: 0.4, y: 0.4 }) : swing({ x: 0.5, y: 0.5 }, { x: 1.1, y: 1.1 }),
    })),
  },
];
/**
 * Each star's size is set on its bone, and the animated scale multiplies it: star 2, of size 0.6,
 * twinkles between 0.3 and 0.66. Odd stars are gold, even ones white.
 */
const sparkles = skeleton(
  {
    name: 'xgnjs_2',
    bone: STARS.map(([x, y, size], i) => ({ name: star(i), transform: { x, y, scX: size, scY: size } })),
    slot: STARS.map((_, i) => ({ name: star(i), parent: star(i) })),
    skin: [{ slot: STARS.map((_, i) => ({ name: star(i), display: [{ name: i % 2 ? 'gold' : 'white' }] })) }],
    animation: [...twinkling('s'), ...twinkling('m')],
  },
  {
    gold: drawing(64, 64, sparkle(32, 32, 30, C.gold[300])),
    white: drawing(64, 64, sparkle(32, 32, 30, C.white)),
  },
);

/**
 * From back to front.
 */
export default [rays, picture, sparkles];
