/*
 * Draws one half of a curtain and uses it twice, the second time mirrored, with a medal over the
 * seam. A single function makes both animations: it describes the open and the shut state once and
 * runs between them in either direction. Closing therefore ends on the very pose from which
 * opening starts, and a scene can be changed between the two.
 */
import type { AnimationData, KeyFrame } from '#engine/skeleton/format';
import { emblem } from '../../art/kit/emblems.ts';
import { BRASS, C, circle, drawing, lin, path, range, rect, ring } from '../../art/kit/svg.ts';
import type { Skeleton } from '../../types.ts';

/** The curtain between two scenes: 960 x 1560, its origin in the middle of the bottom edge. */
const [W, H] = [490, 1560];
/**
 * The middle tone comes twice so that the cycle of four runs light, middle, dark, middle, and
 * neighbouring folds never differ by more than one step.
 */
const TONES = [C.blush[400], C.blush[500], C.blush[600], C.blush[500]];

/** The left half, in heavy folds, with a gold braid where the halves meet. */
const half = drawing(
  W,
  H,
  rect(0, 0, W, H, 0, C.blush[500]) +
    range(10, i => {
      // Ten folds of 48 px reach 480; the remaining strip up to 490 shows the ground, with braid
      // and beads over it.
      const x = i * 48;
      // Both long edges bend the same way, with control points 8 px to the right, so the right
      // edge of one fold is exactly the left edge of the next and no gap opens.
      const fold = `M${x} 0H${x + 48}Q${x + 56} ${H * 0.5} ${x + 48} ${H}H${x}Q${x + 8} ${H * 0.5} ${x} 0Z`;
      return path(fold, lin([TONES[i % 4]!, C.blush[600], [C.blush[700], 1]], 'h'), { opacity: 0.75 });
    }) +
    rect(0, H - 60, W, 14, 0, C.gold[400]) +
    rect(0, H - 40, W, 5, 0, C.gold[300]) +
    rect(W - 20, 0, 12, H, 0, lin([C.gold[300], C.gold[500], C.gold[300]], 'h')) +
    range(52, i => circle(W - 4, 15 + i * 30, 4, C.gold[300])),
);
const medal = drawing(
  180,
  180,
  circle(90, 90, 88, BRASS) +
    circle(90, 90, 78, lin([C.white, C.blush[100]])) +
    ring(20, 20, 140, 140, 70, C.gold[300], 2) +
    emblem(90, 88, 'wardrobe', 96),
);

/**
 * About 0.6 s at 24 frames a second.
 */
const FRAMES = 15;
const SOFT = [0.3, 0, 0.2, 1];

/** Two keys: from the first value to the second, in the length of the animation. */
const move = <T extends object>(from: T, to: T): (KeyFrame & T)[] => [
  { duration: FRAMES, curve: SOFT, ...from },
  { duration: 0, ...to },
];

/**
 * `closing` picks only the direction; states, length and curve are shared.
 */
function play(name: string, closing: boolean): AnimationData {
  // Arguments come as open, then shut, whichever way the animation runs.
  const way = <T extends object>(open: T, shut: T) => (closing ? move(open, shut) : move(shut, open));
  return {
    name,
    duration: FRAMES,
    playTimes: 1,
    bone: [
      { name: 'left', translateFrame: way({ x: -W }, { x: 0 }) },
      { name: 'right', translateFrame: way({ x: W }, { x: 0 }) },
      { name: 'medal', scaleFrame: way({ x: 0.01, y: 0.01 }, { x: 1, y: 1 }) },
    ],
  };
}

/**
 * The left half is centred on -239 and covers -484 to 6, the right one -6 to 484. They overlap by
 * 12 px in the middle and pass the 960 px width by 4 px on either side. Open, each is moved out by
 * 490, so the left one ends at -484, just out of view. Changing `W` or the 6 shifts all of these.
 */
const curtain: Skeleton = {
  data: {
    name: 'guochang',
    frameRate: 24,
    armature: [
      {
        name: 'guochang',
        bone: [
          { name: 'left', transform: { x: -W / 2 + 6, y: -H / 2 } },
          { name: 'right', transform: { x: W / 2 - 6, y: -H / 2, scX: -1 } },
          { name: 'medal', transform: { y: -H / 2 } },
        ],
        slot: [
          { name: 'left', parent: 'left' },
          { name: 'right', parent: 'right' },
          { name: 'medal', parent: 'medal' },
        ],
        skin: [
          {
            slot: [
              { name: 'left', display: [{ name: 'half' }] },
              { name: 'right', display: [{ name: 'half' }] },
              { name: 'medal', display: [{ name: 'medal' }] },
            ],
          },
        ],
        animation: [play('guochang_1', true), play('guochang_2', false)],
      },
    ],
  },
  sprites: { half, medal },
};
export default [curtain];
