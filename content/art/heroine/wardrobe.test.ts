/*
 * Checks the finished skeletons and tables against each other, so that each garment fits the body,
 * the wardrobe and the avatar. The body's armature and a map of all parts by name are set up once
 * and shared; the tests only read them. Most tests gather their findings as readable lines and
 * compare the list with an empty one at the end, so a failure shows all faults at once and not
 * just the first.
 */
import { expect, test } from 'vitest';
import type { ArmatureData, KeyFrame } from '#engine/skeleton/format';
import bodies from '../../skeletons/entity/body.ts';
import closetParts from '../../skeletons/part/closet.ts';
import defaultParts from '../../skeletons/part/defaults.ts';
import tables from '../../tables/closet.ts';
import type { Skeleton } from '../../types.ts';
import { GARMENTS } from './closet/index.ts';
import { DEFAULTS } from './defaults.ts';
import { onSheet } from './paint.ts';
import type { Layers } from './slots.ts';
import { stillLayers } from './wearing.ts';

const armatureOf = (skeleton: Skeleton) => skeleton.data.armature[0]!;
const body = armatureOf(bodies[0]!);
/**
 * Default and closet parts share one set of names; if a name occurs in both, the closet's part is
 * the one that gets checked.
 */
const parts = new Map([...defaultParts, ...closetParts].map(part => [part.data.name, part]));
const garments = Object.values(tables.ClosetConf);
const suits = Object.values(tables.SuitConf);

/** Where a bone stands in the armature when nothing moves. */
function standing(armature: ArmatureData, name: string): [number, number] {
  const { parent, transform } = armature.bone.find(bone => bone.name === name)!;
  // Adds up the offsets along the chain of parents, a bone without a parent counting from 0,0.
  // Turns and scales of the bones are not considered, so this holds only for armatures whose
  // resting bones are merely moved.
  const [x, y] = parent ? standing(armature, parent) : [0, 0];
  return [x + (transform?.x ?? 0), y + (transform?.y ?? 0)];
}

test('what a garment draws goes into slots of the body, where it stays in place', () => {
  const bones = new Map(body.slot.map(slot => [slot.name, slot.parent]));
  const misplaced: string[] = [];
  for (const { id, armatureName, specialArmatureName } of garments)
    for (const name of [armatureName, specialArmatureName].filter(name => name !== undefined)) {
      const armature = armatureOf(parts.get(name)!);
      for (const slot of armature.slot) {
        const bone = bones.get(slot.name);
        if (!bone) misplaced.push(`${id}: the body has no slot ${slot.name}`);
        else if (slot.name !== 'blank') {
          const [[x, y], [bx, by]] = [standing(armature, slot.parent), standing(body, bone)];
          // Positions are rounded to hundredths, and the body's may be a sum of several such
          // offsets along its chain, so the two can differ slightly. The tolerance of 0.1 allows
          // for that.
          if (Math.hypot(x - bx, y - by) > 0.1) misplaced.push(`${id}: ${slot.name} is measured from elsewhere`);
        }
      }
    }
  expect(misplaced).toEqual([]);
});

test('whatever hairstyle she chooses, it is another than her own', () => {
  // Only the markup is compared, not the definitions that the sheet collects. The layers are
  // joined in the order in which the look lists them, so the same drawing with its slots in
  // another order would count as different.
  const drawn = (look: Layers) => onSheet(() => Object.values(look).map(layer => layer?.())).value.join();
  const own = drawn(DEFAULTS[10000]);
  const same = GARMENTS.filter(({ wearing, look }) => wearing === 'hair' && drawn(stillLayers(look())) === own);
  expect(same.map(({ name }) => name)).toEqual([]);
});

test('taking a garment off empties nothing of another wearing slot', () => {
  const owners = new Map<string, number>();
  const shared: string[] = [];
  for (const { id, slot, armatureName, specialArmatureName, subDragonList = [] } of garments) {
    const filled = [armatureName, specialArmatureName ?? armatureName].flatMap(name =>
      armatureOf(parts.get(name)!).slot.map(it => it.name),
    );
    // Cuts the id off the front: 40052_gd_tail becomes gd_tail, the name of the body's slot.
    // Pieces in slot 99 are left out here, as their names end in a number instead of naming a
    // slot.
    const hung = slot === 99 ? [] : subDragonList.map(name => name.slice(`${id}_`.length));
    for (const name of [...filled, ...hung]) {
      if (name === 'blank') continue;
      // The first garment that fills a slot claims it for its own wearing slot, and later ones are
      // measured against that claim. Two tops may share top-in, but a coat that filled it would be
      // reported.
      const owner = owners.get(name) ?? slot;
      owners.set(name, owner);
      if (owner !== slot) shared.push(`${id} fills ${name}, which belongs to wearing slot ${owner}`);
    }
  }
  expect(shared).toEqual([]);
});

test('skeletons are complete: pictures, slots, timelines that fill their animation', () => {
  const faults: string[] = [];
  for (const skeleton of [...bodies, ...parts.values()]) {
    const { name } = skeleton.data;
    const { skin, slot, bone, animation } = armatureOf(skeleton);
    const note = (text: string) => faults.push(`${name}: ${text}`);
    if (armatureOf(skeleton).name !== name) note('the armature bears another name');
    if (!animation.some(it => it.name === 'idle')) note('no idle');
    for (const { name: of, display } of skin[0]!.slot)
      for (const it of display) if (!skeleton.sprites[it.name]) note(`no picture ${it.name} for ${of}`);
    for (const it of slot) if (!bone.some(b => b.name === it.parent)) note(`no bone for ${it.name}`);
    for (const { name: of, duration, bone: moves = [], slot: shows = [] } of animation) {
      const tracks: (readonly KeyFrame[] | undefined)[] = [
        ...moves.flatMap(it => [it.translateFrame, it.rotateFrame, it.scaleFrame]),
        ...shows.flatMap(it => [it.displayFrame, it.colorFrame]),
      ];
      for (const track of tracks) {
        // A key without a duration counts as one frame, so keys of 4, none and 5 make 10. A
        // missing timeline takes the animation's length and passes; an empty one adds up to 0 and
        // is reported unless the animation is that short too.
        const length = track?.reduce((sum, key) => sum + (key.duration ?? 1), 0) ?? duration;
        if (length !== duration) note(`a timeline of ${of} is ${length} frames long, not ${duration}`);
      }
    }
  }
  expect(faults).toEqual([]);
});

test('the body leaves what garments fill to them: no mood exchanges their pictures', () => {
  const moods = ['idle', 'beishang', 'fennu', 'haixuan', 'happy'].flatMap(mood => [mood, `${mood}_say`]);
  expect(body.animation.map(it => it.name).sort()).toEqual(moods.sort());
  const filled = new Set([...parts.values()].flatMap(part => armatureOf(part).slot.map(slot => slot.name)));
  // A display timeline exchanges the picture in its slot. On a slot that a garment fills, a change
  // of mood would put something else in the garment's place, so the two sets of names must not
  // meet.
  const exchanged = body.animation.flatMap(it => it.slot!.filter(slot => slot.displayFrame).map(slot => slot.name));
  expect(exchanged.filter(name => filled.has(name))).toEqual([]);
});

test('the skeletons that a garment names exist under names that the avatar understands', () => {
  const slots = new Set(body.slot.map(slot => slot.name));
  // A hung skeleton must begin with the garment's id and gd_. What follows the id has to be a slot
  // of the body, except in slot 99, where the name must end in 1 or 2. One name can be reported
  // twice, as absent and as impossible to hang.
  const faults = garments.flatMap(({ id, slot, armatureName, specialArmatureName, subDragonList = [] }) => [
    ...[armatureName, ...subDragonList, ...(specialArmatureName ? [specialArmatureName] : [])]
      .filter(name => !parts.has(name))
      .map(name => `${id}: no skeleton ${name}`),
    ...subDragonList
      .filter(
        name =>
          !name.startsWith(`${id}_gd_`) ||
          (slot === 99 ? !/[12]$/.test(name) : !slots.has(name.slice(`${id}_`.length))),
      )
      .map(name => `${id}: nowhere to hang ${name}`),
  ]);
  expect(faults).toEqual([]);
});

test('every suit can be worn: one piece a slot, covered, its effect none of its pieces', () => {
  for (const { id, effClosetId } of suits) {
    const slots = garments.filter(garment => garment.suitId === id).map(garment => garment.slot);
    expect(new Set(slots).size, `suit ${id}`).toBe(slots.length);
    // The numbers are wearing slots: 2 dress, 4 top, 5 bottom, 1 hair. A suit with slots 1, 2 and
    // 7 passes; 1, 2 and 4 fails for a top beside the dress, and 1 and 4 for want of a bottom.
    const [dress, top, bottom, hair] = [2, 4, 5, 1].map(slot => slots.includes(slot));
    expect([dress ? !top && !bottom : top && bottom, hair], `suit ${id}`).toEqual([true, true]);
    if (effClosetId) expect(tables.ClosetConf[effClosetId], `suit ${id}`).toMatchObject({ slot: 99, suitId: 0 });
  }
});

test('garments that the story hands out are there', () => {
  // Only the presence of these ids is checked, so a garment may change its look or name, but
  // renumbering or removing one fails here.
  for (const id of [10052, 29003, 40052, 49007, 50052, 59007, 70052])
    expect(tables.ClosetConf).toHaveProperty(String(id));
});
