/*
 * Measures what changing clothes costs in frames, script time and leftovers. Tables, files and
 * services are set up before the avatar is made. Each garment is then worn once, so that first
 * loads don't count, and the timed changes run between two readings taken in the same undressed
 * state.
 */
import { join } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { ConfigUtil } from '#config/ConfigUtil';
import { App } from '#core/App';
import { countObjects, frame, ImageSource } from '#engine';
import { filesIn } from '#engine/assets/node';
import { resources } from '#engine/assets/ResourceLoader';
import { tables } from '#server/tables';
import type { Figure } from '#tools/bench';
import { buildWorld } from '#tools/world/index';
import { avatarServices } from './services.ts';
import { newAvatar, passFrames } from './testing/wardrobe.ts';

const CHANGES = 500;

/** The heroine in the demo world's own clothes. */
export async function figures(): Promise<Figure[]> {
  await buildWorld({ only: ['skeletons'] });
  resources.readFile = filesIn(join(import.meta.dirname, '../../.build/world'));
  ConfigUtil.getInstance().setTables(tables());
  App.provide(avatarServices);
  setFlagsFromString('--expose-gc');
  // The flag only reaches contexts made after it was set, so gc is fetched from a new one.
  const collect = runInNewContext('gc') as () => void;

  const { defaultSuit } = ConfigUtil.getInstance().find('ClosetMiscConf');
  const avatar = newAvatar(defaultSuit);
  const dressed = async () => {
    let frames = 0;
    for (; !avatar.bDressCompleted || avatar.avatarDBData.bChange; frames++) await passFrames(1);
    return frames;
  };
  const first = await dressed();

  const garments = Object.values(ConfigUtil.getInstance().find('ClosetConf')).map(row => row.id);
  const times: number[] = [];
  const change = (id: number) => {
    const began = performance.now();
    avatar.avatarDBData.setDress(id);
    // One frame runs inside the timing, so work put off until the next tick counts too.
    frame(1000 / 60);
    times.push(performance.now() - began);
  };
  const level = async () => {
    avatar.avatarDBData.takeOffAllPart();
    await dressed();
    collect();
    // The probe picture takes an id itself, hence the extra 1 subtracted below: 100 before and 101
    // after mean that none were made.
    return { objects: countObjects(), pictures: new ImageSource(1, 1).id, bytes: process.memoryUsage().heapUsed };
  };
  for (const id of garments) {
    change(id);
    await dressed();
  }
  const before = await level();
  // Emptied in place, because the closure above keeps pushing to this array.
  times.length = 0;
  // Steps of 37 put unlike garments after each other: of 100 rows, 0, 37, 74, 11. Nothing is
  // awaited, so a change may interrupt the one before.
  for (let i = 0; i < CHANGES; i++) change(garments[(i * 37) % garments.length]!);
  const after = await level();
  // The median's sort reorders the array itself, and the slowest change is read from its end
  // afterwards.
  return [
    { name: 'frames until she stands in her first clothes, their files being there', value: first, most: 60 },
    { name: 'ms of script for one change, the median', value: times.sort((a, b) => a - b)[CHANGES / 2]!, most: 50 },
    { name: 'ms of script for the slowest change', value: times.at(-1)! },
    { name: `objects left after ${CHANGES} changes`, value: after.objects - before.objects, most: 0 },
    { name: 'pictures made by them', value: after.pictures - before.pictures - 1, most: 0 },
    // Poses of tails and effects that were not seen before are kept.
    { name: 'bytes left by them', value: after.bytes - before.bytes, most: 1_000_000 },
  ];
}
