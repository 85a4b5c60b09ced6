/*
 * Checks how armatures from the factory keep time, tell their listeners, replay and fail to be
 * made. Before each test the files of `leaf` are loaded and a new armature is put on the stage.
 * The timing tests pass engine frames through the factory's timer, while the listener test
 * advances the armature directly.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { frame, ImageSource, stage, Texture } from '#engine';
import type { DragonBonesArmature } from './DragonBonesArmature.ts';
import { DragonBonesFactory } from './DragonBonesFactory.ts';
import { DragonRes } from './res/DragonRes.ts';
import { fileAt, openWardrobe, passFrames } from './testing/wardrobe.ts';

let armature: DragonBonesArmature;
// The files must have come before `makeArmature`, which looks them up at once and gives null
// without them. The console is silenced, and its error spy is read in the last test.
beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  openWardrobe(fileAt);
  App.ResourceMgr.loadDragonBone('assets/dragon/effect/', 'leaf', 6, () => {}, null);
  await passFrames(1);
  armature = stage.addChild(DragonBonesFactory.getInstance().makeArmature('leaf')!);
});

const time = () => Math.round(armature.getCurrAnimationState()!.elapsed * 1000);

describe('time', () => {
  // Stopping clears the mean of the frame times, so the frames of the setup do not count in the
  // first step.
  beforeEach(() => {
    DragonBonesFactory.getInstance().stop();
    DragonBonesFactory.getInstance().start();
    armature.play('idle');
  });

  it('passes for armatures by the mean of the last frames, and not during a hitch', () => {
    frame(16);
    frame(20);
    expect(time()).toBe(16 + 18);
    // The mean of 16, 20 and 5000 is far above the 50 ms limit, so the step is dropped and the
    // mean cleared. The next frame counts its full 16: 34 + 16 = 50.
    frame(5000);
    expect(time()).toBe(34);
    frame(16);
    expect(time()).toBe(50);
  });

  it.each([
    [60, 0.95],
    [30, 0.95],
    [15, 0.7],
  ])('goes on at %i frames a second', (rate, least) => {
    // Steps are cut to whole milliseconds: at 60 a second 16 of 16.67 count, about 0.96. At 15 a
    // second the first step of 66 ms is dropped and the other 74 count 50 each: 3700 of 5000, or
    // 0.74.
    for (let i = 0; i < rate * 5; i++) frame(1000 / rate);
    expect(time() / 5000).toBeGreaterThan(least);
  });

  it('stands still between stop and start', () => {
    DragonBonesFactory.getInstance().stop();
    frame(16);
    expect(time()).toBe(0);
    DragonBonesFactory.getInstance().start();
    frame(16);
    expect(time()).toBeGreaterThan(0);
  });
});

it('an armature tells the newest listener first, each once, and plays on while its loop does', () => {
  const heard: string[] = [];
  const first = (_: unknown, name: string) => heard.push(`first ${name}`);
  const second = () => heard.push('second');
  for (const listener of [first, second, first]) armature.addLoopCompleteCallFunc(listener, null);
  armature.addCompleteCallFunc(() => heard.push('end'), null);
  armature.play('idle', 2);
  armature.getArmature().advanceTime(1.1);
  expect([heard, armature.isPlaying]).toEqual([['second', 'first idle'], true]);
  armature.pause();
  armature.getArmature().advanceTime(5);
  expect(heard.length).toBe(2);
  armature.removeLoopCompleteCallFunc(second, null);
  // The last round tells the loop listeners as well, before the end is told.
  armature.play('happy', 1);
  armature.getArmature().advanceTime(1);
  expect([heard.slice(2), armature.isPlaying, armature.getPlayName()]).toEqual([['first happy', 'end'], false, '']);
});

it('plays its first animation again when none is remembered', () => {
  armature.play('happy');
  armature.stop();
  armature.rePlay();
  expect(armature.getPlayName()).toBe('idle');
});

it('there is no armature without its files, or from files that hold something else', () => {
  const make = (name: string) => DragonBonesFactory.getInstance().makeArmature(name);
  expect(make('nowhere')).toBeNull();
  expect(console.error).toHaveBeenCalledWith('不存在Armature： nowhere');
  // With all three entries present the lookup succeeds, so the refusal has to come from the
  // content.
  DragonRes.setRes('odd_ske_json', ['a list']);
  DragonRes.setRes('odd_tex_json', {});
  DragonRes.setRes('odd_tex_png', new Texture(new ImageSource(1, 1)));
  expect(make('odd')).toBeNull();
});
