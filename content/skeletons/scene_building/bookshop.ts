import type { ArmatureData, BoneTimeline } from '#engine/skeleton/format';
import { at, C, drawing } from '../../art/kit/svg.ts';
import { BEFORE } from '../../art/scenes/beforeShops.ts';
import { butterflyWing, catBody, catHead, catTail } from '../../art/scenes/cat.ts';
import { grown, SHOPS } from '../../art/scenes/houses.ts';
import { DAY, type Light, NIGHT } from '../../art/scenes/light.ts';
import { lot } from '../../art/scenes/lot.ts';
import { bookshopMargin, STAGES, siteBox, HOUSE_WIDTH as w } from '../../art/scenes/plan.ts';
import { shop } from '../../art/scenes/shops.ts';
import type { Skeleton } from '../../types.ts';

/**
 * The bookshop in all its stages, with the cat that has lived there since before it was built. It looks the same by day
 * and by night: somebody always reads, so the lights are on.
 */
const READING: Light = { ...DAY, glass: NIGHT.glass, room: NIGHT.room };

const FRAMES = 144;
/** The cat's neck and the root of its tail, from where it sits. */
const NECK = { x: 0, y: -27 };
const TAIL = { x: 12, y: -4 };

/** A bone that turns to and fro. */
const sway = (name: string, angles: number[]): BoneTimeline => ({
  name,
  rotateFrame: [...angles, angles[0]!].map((rotate, i) => ({
    duration: i < angles.length ? FRAMES / angles.length : 0,
    curve: [0.4, 0, 0.6, 1],
    rotate,
  })),
});

/** Loops before the cat's nose, with beating wings. */
const FLIGHT = 24;
const butterfly: BoneTimeline = {
  name: 'butterfly',
  translateFrame: Array.from({ length: FLIGHT + 1 }, (_, i) => {
    const turn = (2 * Math.PI * i) / FLIGHT;
    const duration = i < FLIGHT ? FRAMES / FLIGHT : 0;
    return { duration, tweenEasing: 0, x: Math.round(34 * Math.sin(turn)), y: Math.round(13 * Math.sin(2 * turn)) };
  }),
  scaleFrame: Array.from({ length: FRAMES / 4 + 1 }, (_, i) => ({
    duration: i < FRAMES / 4 ? 4 : 0,
    tweenEasing: 0,
    x: i % 2 ? 0.35 : 1,
  })),
};

function armature(name: string, height: number, cat: { x: number; y: number }): ArmatureData {
  return {
    name,
    bone: [
      { name: 'house' },
      { name: 'cat', transform: cat },
      { name: 'tail', parent: 'cat', transform: TAIL },
      { name: 'head', parent: 'cat', transform: NECK },
      { name: 'butterfly', transform: { x: cat.x - 62, y: cat.y - 44 } },
    ],
    slot: ['house', 'tail', 'cat', 'head', 'butterfly'].map(slot => ({ name: slot, parent: slot })),
    skin: [
      {
        slot: [
          { name: 'house', display: [{ name: 'house', transform: { y: -height / 2 } }] },
          ...['tail', 'cat', 'head', 'butterfly'].map(part => ({ name: part, display: [{ name: part }] })),
        ],
      },
    ],
    animation: [
      {
        name: 'newAnimation',
        duration: FRAMES,
        bone: [sway('tail', [0, 16, -10, 18, -4, 12]), sway('head', [-7, 5, 8, -3]), butterfly],
      },
    ],
  };
}

/** A part of the cat, which turns about the middle of its picture. */
const part = (body: string, size = 64) => drawing(size, size, at(size / 2, size / 2, body));

function bookshop(stage: number): Skeleton {
  const name = `build_7${stage ? `0${stage}` : '_0'}`;
  const margin = bookshopMargin(stage);
  const { width, height } = siteBox(7, stage, margin);
  const house = stage
    ? shop(0, 0, 'books', READING, { w, house: grown('books', stage) }) + (stage > 2 ? BEFORE.books(READING) : '')
    : lot(0, 0, SHOPS.books, READING, { w });
  // On the sill before the books, or on the fence.
  const cat = stage ? { x: 22, y: -22 - margin.below } : { x: 92, y: -108 - margin.below };
  return {
    data: { name, frameRate: 24, armature: [armature(name, height, cat)] },
    sprites: {
      house: drawing(width, height, at(margin.side, height - margin.below, house)),
      cat: part(catBody(), 80),
      tail: part(catTail()),
      head: part(catHead()),
      butterfly: part(butterflyWing(C.lilac[500]) + at(0, 0, butterflyWing(C.lilac[300]), [-1, 1]), 32),
    },
  };
}

export default Array.from({ length: STAGES + 1 }, (_, stage) => bookshop(stage));
