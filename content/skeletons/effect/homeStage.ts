/*
 * Builds two endless loops of 120 frames, five seconds each: confetti that falls, and rays that
 * turn and breathe. Both depend on the last frame looking like the first. The confetti gets there
 * by wrapping from the bottom to the top in mid-loop, the rays by turning just as far as their
 * pattern repeats.
 */
import type { BoneTimeline, SlotTimeline } from '#engine/skeleton/format';
import { heart, sparkle } from '../../art/kit/marks.ts';
import { C, drawing, glow, path, range } from '../../art/kit/svg.ts';
import type { Skeleton } from '../../types.ts';

/** The heroine's stage at home, for testers: what falls before her, and the light behind her. Their origin is at her feet. */
const FRAMES = 120;
/**
 * Length of the fall: the bones hang this far above the origin, and the keys move them down by the
 * same amount.
 */
const HEIGHT = 760;

const petal = drawing(40, 40, path('M20 4C34 10 36 26 20 36C6 28 6 12 20 4Z', C.blush[300], { opacity: 0.9 }));
const star = drawing(40, 40, sparkle(20, 20, 15, C.gold[300]));
const love = drawing(40, 40, heart(20, 20, 1.5, C.blush[400]));
/**
 * The list's length sets the number of pieces. Ten of them, 60 px apart from -270, lie evenly
 * about the middle. The 7 in `falling` shares no factor with ten, which gives ten different
 * starts; with another length they could coincide.
 */
const PIECES = ['petal', 'star', 'love', 'petal', 'star', 'petal', 'love', 'petal', 'star', 'petal'];

/** Each begins somewhere on its way down, and comes round to there. */
function falling(name: string, i: number): BoneTimeline {
  // The frame of the fall at which the piece stands when the loop begins. Piece 1 gets 84: it
  // starts at 532, reaches 760 after 36 frames, jumps to 0 and needs 84 more to come back to 532.
  // The speed is the same in both parts. Piece 0 would get 0 and so a falling key without length;
  // `|| 1` prevents that.
  const first = Math.round((((i * 7) % PIECES.length) / PIECES.length) * FRAMES) || 1;
  const y = (HEIGHT * first) / FRAMES;
  return {
    name,
    translateFrame: [
      { duration: FRAMES - first, tweenEasing: 0, y },
      { duration: 0, y: HEIGHT },
      { duration: first, tweenEasing: 0, y: 0 },
      { duration: 0, y },
    ],
    rotateFrame: [{ duration: FRAMES, tweenEasing: 0, rotate: 0 }, { rotate: i % 2 ? 360 : -360 }],
  };
}
const names = PIECES.map((_, i) => `piece${i}`);
/**
 * `names.map(falling)` hands over name and index, so bone, slot, sprite and keys of a piece all go
 * by the same position in `PIECES`.
 */
const confetti: Skeleton = {
  data: {
    name: 'effect_1',
    frameRate: 24,
    armature: [
      {
        name: 'effect_1',
        bone: names.map((name, i) => ({ name, transform: { x: -270 + i * 60, y: -HEIGHT } })),
        slot: names.map(name => ({ name, parent: name })),
        skin: [{ slot: names.map((name, i) => ({ name, display: [{ name: PIECES[i]! }] })) }],
        animation: [{ name: 'effect_1', duration: FRAMES, bone: names.map(falling) }],
      },
    ],
  },
  sprites: { petal, star, love },
};

/**
 * Twelve equal rays, 30 degrees apart. The turn in `light` is one such step, so its end looks like
 * its start; another number of rays needs another angle there.
 */
const rays = drawing(
  640,
  640,
  glow(320, 320, 316, C.gold[200], 0.9) +
    range(12, i =>
      path('M320 320L290 20Q320 0 350 20Z', C.white, { opacity: 0.4, transform: `rotate(${i * 30} 320 320)` }),
    ),
);
/**
 * Opacity in percent, from 60 to 100 and back within one loop.
 */
const breathe: SlotTimeline = {
  name: 'rays',
  colorFrame: [
    { duration: FRAMES / 2, tweenEasing: 0, value: { aM: 60 } },
    { duration: FRAMES / 2, tweenEasing: 0, value: { aM: 100 } },
    { value: { aM: 60 } },
  ],
};
/**
 * The bone carries the turn and the slot the opacity, so the two run side by side without touching
 * each other's keys.
 */
const light: Skeleton = {
  data: {
    name: 'effect_2',
    frameRate: 24,
    armature: [
      {
        name: 'effect_2',
        bone: [{ name: 'rays', transform: { y: -420 } }],
        slot: [{ name: 'rays', parent: 'rays' }],
        skin: [{ slot: [{ name: 'rays', display: [{ name: 'rays' }] }] }],
        animation: [
          {
            name: 'effect_2',
            duration: FRAMES,
            bone: [{ name: 'rays', rotateFrame: [{ duration: FRAMES, tweenEasing: 0, rotate: 0 }, { rotate: 30 }] }],
            slot: [breathe],
          },
        ],
      },
    ],
  },
  sprites: { rays },
};

export default [confetti, light];
