import { beforeEach, expect, test } from 'vitest';
import { clock, Ev, ImageSource, stage, Texture } from '#engine';
import { FrameClip } from './FrameClip.ts';

const frames = [0, 1, 2, 3].map(i => ({
  x: i * 10,
  y: 0,
  width: 8,
  height: 8,
  trim: { x: 1, y: 1, width: 10, height: 10 },
}));
const file = { clips: { spark: { frameRate: 20, frames } } };

let clip: FrameClip;
let heard: string[];
beforeEach(() => {
  stage.removeChildren();
  clip = stage.addChild(new FrameClip());
  clip.setClip(file, 'spark', new Texture(new ImageSource(40, 10)));
  heard = [];
  for (const type of [Ev.LOOP_COMPLETE, Ev.COMPLETE]) clip.on(type, () => heard.push(type));
});

test('frames follow each other in their time, as often as asked', () => {
  const listeners = clock.listenerCount;
  clip.gotoAndPlay(0, 2);
  const seen = Array.from({ length: 9 }, () => {
    clock.step(50);
    return clip.texture!.frame.x / 10;
  });
  expect(seen).toEqual([1, 2, 3, 0, 1, 2, 3, 3, 3]);
  expect([heard, clip.isPlaying, clip.width]).toEqual([['loopComplete', 'loopComplete', 'complete'], false, 10]);
  clip.removeFromParent();
  expect(clock.listenerCount).toBe(listeners - 1);
});

test.each([
  ['a later round', 6, 0, 2, true],
  ['past the end', 6, 1, 3, false],
])('may start in %s', (_, frame, playTimes, shown, isPlaying) => {
  clip.gotoAndPlay(frame, playTimes);
  expect([clip.currentFrame, clip.isPlaying]).toEqual([shown, isPlaying]);
});

test('a change of speed keeps the place', () => {
  clip.gotoAndPlay(0);
  clock.step(25);
  clip.frameRate = 10;
  clock.step(49);
  expect(clip.currentFrame).toBe(0);
  clock.step(1);
  expect(clip.currentFrame).toBe(1);
});

test('without a clip it is empty, and stays so', () => {
  clip.setClip(file, 'other', new Texture(new ImageSource(40, 10)));
  clip.gotoAndPlay(0, 1);
  clock.step(1000);
  expect([clip.texture, clip.totalFrames, heard]).toEqual([null, 0, []]);
});
