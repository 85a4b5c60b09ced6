/*
 * Checks the finished skeletons of the cast against the ids in `CAST`. It first makes sure that
 * slots, displays and timelines refer to bones and sprites that exist, then follows each frame
 * value through the skin's display list to a picture name, so an index that is off by one shows up
 * as the wrong mood.
 */
import { expect, test } from 'vitest';
import { ActionStateConst } from '#avatar/ActionStateConst';
import { CAST } from '../../ids/cast.ts';
import pictures from '../../pictures/cast.ts';
import cast from '../../skeletons/npc/cast.ts';

test.each(Object.entries(CAST))('%s can play every mood, still and talking, and has a head picture', (_, id) => {
  const { data, sprites } = cast.find(person => person.data.name === id)!;
  const { bone, slot, skin, animation } = data.armature[0]!;
  const bones = new Set(bone.map(({ name }) => name));
  const displays = new Map(skin[0]!.slot.map(({ name, display }) => [name, display]));

  expect(animation.map(({ name }) => name).sort()).toEqual(Object.values(ActionStateConst).sort());
  expect(slot.filter(({ parent }) => !bones.has(parent))).toEqual([]);
  expect([...displays.values()].flat().filter(({ name }) => !sprites[name])).toEqual([]);
  for (const { name, duration, bone: moved, slot: changed } of animation) {
    expect(moved!.filter(timeline => !bones.has(timeline.name))).toEqual([]);
    const shows = (part: string) => {
      // The durations must add up to the animation's own, or this part would fall out of step with
      // the loop.
      const keys = changed!.find(timeline => timeline.name === part)!.displayFrame!;
      expect(keys.reduce((sum, key) => sum + key.duration!, 0)).toBe(duration);
      return new Set(keys.map(({ value }) => displays.get(part)![value!]!.name));
    };
    const mood = name.replace('_say', '');
    const isTalking = name !== mood;
    expect([...shows('mouth')].sort()).toEqual([`mouth-${mood}`, ...(isTalking ? [`mouth-${mood}_say`] : [])]);
    // Left unsorted on purpose: a Set keeps the order of first appearance, so the lids must first
    // show open, then half, then shut.
    expect([...shows('eyes')]).toEqual(['open', 'half', 'shut'].map(lids => `eyes-${mood}-${lids}`));
    expect([...shows('brows')]).toEqual([`brows-${mood}`]);
  }
  expect(pictures).toHaveProperty([`ui/dialogue/role/head_${id}.png`]);
});
