/*
 * Assembles four skeletons: stars that fly outwards, light behind the card, the card that flips,
 * and sparks that circle its frame. The last three hold a sprite for each metal and three
 * animations, where the animation's place in METALS is also the display index that selects the
 * sprite. They share the frame numbers in TURN, so they fit together only when started at the same
 * moment. Nothing is drawn until a sprite's function is called, except that the tables of
 * positions are computed on loading.
 */
import type { AnimationData, ArmatureData, KeyFrame, SlotData } from '#engine/skeleton/format';
import { sparkle } from '../../art/kit/marks.ts';
import { at, C, drawing, fading, glow, group, path, range } from '../../art/kit/svg.ts';
import { type CardQuality, cardBack, framed } from '../../art/places/clothes/memoryCards.ts';
import type { Drawing, Lazy, Skeleton } from '../../types.ts';

/**
 * A memory card wakes: it turns over, and a light runs along its frame. The middle of the card, which is 600 x 800, is the
 * origin. Each animation exists in gold, lilac and silver: the finest has the number 1.
 */
const METALS: [CardQuality, tone: string][] = [[5, '#FFE3A0'], [4, '#E3CBFF'], [3, '#D3EEFF']]; // biome-ignore format: a table
const RATE = 24;
/** It turns within half a second; half-way nobody sees which side shows. */
const TURN = { from: 3, middle: 9, to: 15, end: 20 };
/**
 * Slow at both ends and never past the target, unlike a spring.
 */
const SOFT = [0.4, 0, 0.6, 1];

/**
 * What differs between the skeletons. Names in "slot" and "displays" must agree, and a slot's
 * "parent" must be the name of a bone.
 */
interface Parts {
  bone: ArmatureData['bone'];
  slot: SlotData[];
  displays: ArmatureData['skin'][number]['slot'];
  animation: AnimationData[];
  sprites: Record<string, Lazy<Drawing>>;
}
/**
 * The armature bears the skeleton's own name and has a single skin, so "displays" is all a slot
 * can choose from.
 */
const skeleton = (name: string, { bone, slot, displays, animation, sprites }: Parts): Skeleton => ({
  data: { name, frameRate: RATE, armature: [{ name, bone, slot, skin: [{ slot: displays }], animation }] },
  sprites,
});
/** One sprite for each metal. */
const inMetals = (name: string, draw: (quality: CardQuality, tone: string) => Drawing) =>
  Object.fromEntries(METALS.map(([quality, tone]) => [`${name}${quality}`, () => draw(quality, tone)]));
/**
 * Keeps the order of METALS, because animations select by position: index 0 is quality 5, gold.
 * The scale makes up for the size at which the sprite was drawn; the card's back, drawn at 0.7,
 * gets 1 / 0.7.
 */
const displaysOf = (name: string, scale: number) =>
  METALS.map(([quality]) => ({ name: `${name}${quality}`, transform: { scX: scale, scY: scale } }));
/**
 * Replaces the last character of the skeleton's name by 1 to 3, so "jihuo_3" gets the animations
 * "jihuo_1", "jihuo_2" and "jihuo_3". A name must therefore end in a single digit. The number in
 * an animation's name is the metal, not the skeleton, and is one more than the index handed to the
 * callback.
 */
const eachMetal = (skeletonName: string, animation: (metal: number) => Omit<AnimationData, 'name' | 'playTimes'>) =>
  METALS.map(
    (_, i): AnimationData => ({ name: `${skeletonName.slice(0, -1)}${i + 1}`, playTimes: 1, ...animation(i) }),
  );

/** The popup opens: stars fly out of the middle. */
const STARS = 14;
/**
 * These are the places where the stars end, evenly spread around the middle.
 */
const stars = Array.from({ length: STARS }, (_, i) => {
  const angle = (i * 2 * Math.PI) / STARS;
  // Three distances by turns, 420, 510 and 600, and the farther a star flies the larger it is.
  // Star 4 has 4 % 3 = 1, so it flies 510 and has size 0.75.
  const far = 420 + 90 * (i % 3);
  return { name: `star${i}`, x: Math.cos(angle) * far, y: Math.sin(angle) * far, size: 0.5 + 0.25 * (i % 3) };
});
/**
 * One white and gold sprite serves all stars, as this skeleton has no metals. They fly for all 26
 * frames, fast at first, and stay opaque for 14 before fading over the other 12. The keys with
 * duration 0 only give the value to arrive at.
 */
const opening = skeleton('jihuo_1', {
  bone: stars.map(({ name, size }) => ({ name, transform: { scX: size, scY: size } })),
  slot: stars.map(({ name }) => ({ name, parent: name })),
  displays: stars.map(({ name }) => ({ name, display: [{ name: 'star' }] })),
  animation: [
    {
      name: 'jihuo_1',
      duration: 26,
      playTimes: 1,
      bone: stars.map(({ name, x, y }) => ({
        name,
        translateFrame: [
          { duration: 26, curve: [0.1, 0.7, 0.4, 1], x: 0, y: 0 },
          { duration: 0, x, y },
        ],
        rotateFrame: [
          { duration: 26, tweenEasing: 0, rotate: 0 },
          { duration: 0, rotate: 120 },
        ],
      })),
      slot: stars.map(({ name }) => ({
        name,
        colorFrame: [
          { duration: 14, value: { aM: 100 } },
          { duration: 12, tweenEasing: 0, value: { aM: 100 } },
          { duration: 0, value: { aM: 0 } },
        ],
      })),
    },
  ],
  sprites: { star: () => drawing(80, 80, glow(40, 40, 38, '#FFE9B0', 0.7) + sparkle(40, 40, 26, C.white)) },
});

/** Light breaks out behind the card. */
const burst = skeleton('jihuo_2', {
  bone: [{ name: 'light' }],
  slot: [{ name: 'light', parent: 'light', displayIndex: -1 }],
  displays: [{ name: 'light', display: displaysOf('light', 2.4) }],
  animation: eachMetal('jihuo_2', metal => ({
    duration: 36,
    bone: [
      {
        name: 'light',
        scaleFrame: [
          { duration: TURN.from, x: 0.3, y: 0.3 },
          { duration: 33, curve: [0.1, 0.7, 0.4, 1], x: 0.3, y: 0.3 },
          { duration: 0, x: 1.5, y: 1.5 },
        ],
        rotateFrame: [
          { duration: 36, tweenEasing: 0, rotate: 0 },
          { duration: 0, rotate: 40 },
        ],
      },
    ],
    slot: [
      {
        name: 'light',
        displayFrame: [{ duration: 36, value: metal }],
        colorFrame: [
          { duration: TURN.middle, tweenEasing: 0, value: { aM: 0 } },
          { duration: 27, tweenEasing: 0, value: { aM: 100 } },
          { duration: 0, value: { aM: 0 } },
        ],
      },
    ],
  })),
  sprites: inMetals('light', (_, tone) =>
    drawing(
      400,
      400,
      glow(200, 200, 198, tone, 0.9) +
        range(12, i =>
          group(path('M200 200L184 8H216Z', fading(tone, 0, 0.7)), {
            transform: `rotate(${30 * i} 200 200)`,
          }),
        ),
    ),
  ),
});

/** The card itself. What it shows when it is awake hangs in "UI_5". */
const card = skeleton('jihuo_3', {
  bone: [{ name: 'card' }],
  slot: [
    { name: 'back', parent: 'card' },
    { name: 'UI_5', parent: 'card', displayIndex: -1 },
  ],
  displays: [
    { name: 'back', display: displaysOf('back', 1 / 0.7) },
    { name: 'UI_5', display: [] },
  ],
  animation: eachMetal('jihuo_3', metal => ({
    duration: TURN.end,
    bone: [
      {
        name: 'card',
        scaleFrame: [
          { duration: TURN.from, curve: SOFT, x: 1, y: 1 },
          { duration: TURN.middle - TURN.from, curve: [0.5, 0, 1, 1], x: 1.06, y: 1.06 },
          { duration: TURN.to - TURN.middle, curve: [0, 0, 0.5, 1], x: 0.01, y: 1.12 },
          { duration: TURN.end - TURN.to, curve: SOFT, x: 1.06, y: 1.06 },
          { duration: 0, x: 1, y: 1 },
        ],
      },
    ],
    slot: [
      {
        name: 'back',
        displayFrame: [
          { duration: TURN.middle, value: metal },
          { duration: 11, value: -1 },
        ],
      },
      {
        name: 'UI_5',
        displayFrame: [
          { duration: TURN.middle, value: -1 },
          { duration: 11, value: 0 },
        ],
      },
    ],
  })),
  sprites: inMetals('back', quality =>
    drawing(640, 880, at(20, 40, cardBack(quality)) + framed(quality), { scale: 0.7 }),
  ),
});

/** Once round the frame, from its foot, with a tail. */
const ROUND: [x: number, y: number, frames: number][] = [[0, 400, 4], [-300, 400, 7], [-300, -400, 6], [300, -400, 7], [300, 400, 4], [0, 400, 0]]; // biome-ignore format: a table
const RUN = 28;
/**
 * Nine lights run the same way, each a frame behind the one before and smaller: the first leaves
 * at frame 15 with size 1, the last at 23 with 0.28. They wait for TURN.to, when the card is wide
 * again.
 */
const tail = Array.from({ length: 9 }, (_, i) => ({ name: `light${i}`, late: TURN.to + i, size: 1 - i * 0.09 }));
/**
 * 15 + 28 + 9 = 52 frames, which leaves the last light one hidden frame after its round, 52 - 23 -
 * 28. A longer tail lengthens the animation by itself.
 */
const LENGTH = TURN.to + RUN + tail.length;
/**
 * Waits at the foot for "late" frames, then goes round at an even pace on each side. A duration in
 * ROUND is the time to the next point, not from the one before. Together they must make RUN, 4 + 7
 * + 6 + 7 + 4 = 28, or the lights would vanish before or after they are back at the foot.
 */
const way = (late: number): (KeyFrame & { x: number; y: number })[] => [
  { duration: late, x: 0, y: 400 },
  ...ROUND.map(([x, y, duration]) => ({ duration, tweenEasing: 0, x, y })),
];
/**
 * A light shows only while it moves: before and after its run the index is -1, which displays
 * nothing. Otherwise the whole tail would lie in a heap at the foot of the frame.
 */
const running = skeleton('jihuo_4', {
  bone: tail.map(({ name, size }) => ({ name, transform: { scX: size, scY: size } })),
  slot: tail.map(({ name }) => ({ name, parent: name, displayIndex: -1 })),
  displays: tail.map(({ name }) => ({ name, display: displaysOf('spark', 1) })),
  animation: eachMetal('jihuo_4', metal => ({
    duration: LENGTH,
    bone: tail.map(({ name, late }) => ({ name, translateFrame: way(late) })),
    slot: tail.map(({ name, late }) => ({
      name,
      displayFrame: [
        { duration: late, value: -1 },
        { duration: RUN, value: metal },
        { duration: LENGTH - late - RUN, value: -1 },
      ],
    })),
  })),
  sprites: inMetals('spark', (_, tone) =>
    drawing(120, 120, glow(60, 60, 58, tone, 1) + glow(60, 60, 30, C.white, 1) + sparkle(60, 60, 34, C.white)),
  ),
});

export default [opening, burst, card, running];
