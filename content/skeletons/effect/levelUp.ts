/*
 * Builds one skeleton for each kind in BLOOMS, with a single 48-frame animation in which a wreath
 * springs open and its peonies follow. The places, sizes and start frames of the flowers are
 * worked out once and shared by all kinds, which differ only in name and sprites. Each part has a
 * bone of its own, so that its scale can be timed alone.
 */
import type { BoneTimeline, KeyFrame } from '#engine/skeleton/format';
import { drawing } from '../../art/kit/svg.ts';
import { BLOOMS, type Blooming, bloomsOf, openPeony, wreath } from '../../art/places/bonds/bloomWreath.ts';
import type { Skeleton } from '../../types.ts';

/** What has grown is shown in a wreath: its leaves come, then one peony after the other. Its middle is the origin. */
const FRAMES = 48;
/**
 * The first flowers start at frame 5, when the wreath is full size. The latest start is 5 + 3 * 11
 * + 2 = 40, so with BLOOM it ends at 47, just inside FRAMES; longer values here would make the
 * last duration in "grow" negative.
 */
const LEAVES = 5;
const BLOOM = 7;
/**
 * Control points of a Bézier curve: the 1.5 lets a part swell about 8 per cent past its size
 * before it settles.
 */
const SPRING = [0.3, 1.5, 0.6, 1];
/** Of the drawn peony; on the wreath they have their own sizes. */
const RADIUS = 68;

/** Those side by side open one after the other, all round. */
const blooms = bloomsOf().map((bloom, i) => ({ ...bloom, name: `bloom${i}`, start: LEAVES + 3 * (i % 12) + (i % 3) }));

/**
 * The durations always add up to FRAMES. A start of 0 leaves out the waiting key. The scale of 1
 * at the end means the bone's own size, r / RADIUS for a flower.
 */
const grow = (name: string, start: number, length: number): BoneTimeline => ({
  name,
  scaleFrame: [
    ...(start ? [{ duration: start, x: 0.01, y: 0.01 } satisfies KeyFrame & { x: number; y: number }] : []),
    { duration: length, curve: SPRING, x: 0.01, y: 0.01 },
    { duration: FRAMES - start - length, x: 1, y: 1 },
  ],
});

const skeleton = (kind: Blooming): Skeleton => {
  // Slots are drawn in order, so the wreath comes first and lies under the flowers.
  const name = `levelup_${kind}`;
  return {
    data: {
      name,
      frameRate: 24,
      armature: [
        {
          name,
          bone: [
            { name: 'wreath' },
            ...blooms.map(({ name, x, y, r, turn }) => ({
              name,
              transform: { x, y, skX: turn, skY: turn, scX: r / RADIUS, scY: r / RADIUS },
            })),
          ],
          slot: [{ name: 'wreath', parent: 'wreath' }, ...blooms.map(({ name }) => ({ name, parent: name }))],
          skin: [
            {
              slot: [
                { name: 'wreath', display: [{ name: 'wreath', transform: { scX: 0.8, scY: 0.8 } }] },
                ...blooms.map(({ name, tone }) => ({
                  name,
                  display: [{ name: `peony${tone}`, transform: { scX: 0.8, scY: 0.8 } }],
                })),
              ],
            },
          ],
          animation: [
            {
              name: 'open',
              duration: FRAMES,
              playTimes: 1,
              bone: [grow('wreath', 0, LEAVES), ...blooms.map(({ name, start }) => grow(name, start, BLOOM))],
            },
          ],
        },
      ],
    },
    sprites: {
      // Drawn at 1.25 and displayed at 0.8, which cancel out: finer pixels, same size.
      wreath: () => drawing(740, 740, wreath(kind), { scale: 1.25 }),
      ...Object.fromEntries(
        BLOOMS[kind].map((tones, i) => [
          `peony${i}`,
          () => drawing(168, 168, openPeony(84, 84, RADIUS, tones), { scale: 1.25 }),
        ]),
      ),
    },
  };
};
/**
 * Each "tone" from bloomsOf must be an index into the tones of every kind, as it picks the sprite
 * "peony0", "peony1" and so on.
 */
export default (Object.keys(BLOOMS) as Blooming[]).map(skeleton);
