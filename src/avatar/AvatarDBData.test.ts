/*
 * Checks what AvatarDBData wears after a series of changes, and what it hands the avatar to take
 * off. Each case starts with the default parts, changes them through wear and off, then compares
 * the slots and the queue.
 */
import { beforeEach, expect, it } from 'vitest';
import { DEFAULT_PART, HAND_1 } from '#config/outfits/closetTypes';
import { AvatarDBData } from './AvatarDBData.ts';
import { garment, openWardrobe } from './testing/wardrobe.ts';

/**
 * Default parts have negative ids, which id() passes on as they are.
 */
const HAIR = -10000;
const TOP = -40000;
const BOTTOM = -50000;
const MAKEUP = -80000;

let data: AvatarDBData;
beforeEach(() => {
  openWardrobe();
  data = new AvatarDBData();
});

/** Garments by their slot and number: 2.1 is the first dress. */
const id = (name: number) => (name < 0 ? name : garment(Math.floor(name), Math.round((name % 1) * 10)));
/**
 * In 13.2 the part after the point comes out just below 0.2, hence the rounding in id(). Without
 * names, wear takes everything off.
 */
const wear = (...names: number[]) => data.setDressByArr(names.map(id));
const off = (...names: number[]) => data.takeOffDress(names.map(id));

// Each row gives a title, the change, what is worn by slot, and what is queued as taken off. The
// queue remembers all that was displaced, even what is worn again: 2.1, 4.1, 2.1 leaves the dress
// both worn and queued. Swapping bags likewise queues HAND_1, while taking one off queues the bag
// alone.
it.each<[string, () => void, Record<number, number>, number[]]>([
  ['a dress takes the place of top and bottom', () => wear(2.1), { 1: HAIR, 2: 2.1, 8: MAKEUP }, [TOP, BOTTOM]],
  ['a top that of a dress', () => wear(2.1, 4.1), { 1: HAIR, 4: 4.1, 5: BOTTOM, 8: MAKEUP }, [TOP, BOTTOM, 2.1]],
  ['off with a dress', () => [wear(2.1), off(2.1)], { ...DEFAULT_PART }, [TOP, BOTTOM, 2.1]],
  ['off with what is not worn', () => off(2.1, 7.1), { ...DEFAULT_PART }, []],
  ['shoes leave nothing', () => [wear(7.1, 1.1), off(7.1, 1.1)], { ...DEFAULT_PART }, [HAIR, 1.1, 7.1]],
  ['nothing at all', () => [wear(2.1, 7.1), wear()], { ...DEFAULT_PART }, [TOP, BOTTOM, 2.1, 7.1]],
  ['a bag closes the hand', () => wear(13.1), { ...DEFAULT_PART, 13: 13.1, 777: HAND_1 }, []],
  ['and opens it', () => [wear(13.1), off(13.1)], { ...DEFAULT_PART }, [13.1]],
  ['another bag', () => wear(13.1, 13.2), { ...DEFAULT_PART, 13: 13.2, 777: HAND_1 }, [13.1, HAND_1]],
  ['no effects unless allowed', () => wear(99.1), { ...DEFAULT_PART }, []],
  // Quick taps, before the avatar has looked.
  ['the same dress again', () => wear(2.1, 4.1, 2.1), { 1: HAIR, 2: 2.1, 8: MAKEUP }, [TOP, BOTTOM, 2.1, 4.1]],
  [
    'two tops, then off with the shoes',
    () => [wear(7.1, 4.1, 4.2), off(7.1)],
    { 1: HAIR, 4: 4.2, 5: BOTTOM, 8: MAKEUP },
    [TOP, 4.1, 7.1],
  ],
])('%s', (_, change, worn, queue) => {
  change();
  expect(data.partDic).toEqual(Object.fromEntries(Object.entries(worn).map(([slot, name]) => [slot, id(name)])));
  // Reading the queue this way doesn't empty it. Its order doesn't matter here, so both sides are
  // sorted.
  expect(data.getTaskOfParts().toSorted()).toEqual(queue.map(id).toSorted());
});

it('tells of changes only, and a full redraw stays asked for', () => {
  wear(7.1);
  expect(data.bChange).toBe(1);
  data.endChange();
  wear(7.1);
  off(6.1);
  expect(data.bChange).toBe(0);
  data.forceUpdateRender();
  wear(7.2);
  // A later change must not lower the 2 to 1, or the full redraw would be lost.
  expect(data.bChange).toBe(2);
});
