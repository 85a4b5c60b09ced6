/*
 * Checks that a clip keeps to the time of its `playFile` call however late its files come, and how
 * it ends, changes source and takes touches. Loading is replaced by a list of waiting requests,
 * which `arrive` answers by source, so each test decides when and in which order files come.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { CallFunc } from '#core/CallFunc';
import { ImageSource, pass, stage, Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { MovieClip } from './MovieClip.ts';

/** Ten frames, half a second long. */
const file = (name: string) => ({
  clips: { [name]: { frameRate: 20, frames: Array.from({ length: 10 }, () => ({ x: 0, y: 0, width: 8, height: 8 })) } },
});
let coming: [url: string, give: (content: unknown) => void][];
let clip: MovieClip;
const done = vi.fn();

beforeEach(() => {
  stage.removeChildren();
  vi.clearAllMocks();
  coming = [];
  vi.spyOn(resources, 'load').mockImplementation((url, callback, receiver) => {
    coming.push([url, content => callback.call(receiver, content, url)]);
  });
  clip = stage.addChild(new MovieClip());
});

/** The files of a source come. */
function arrive(source: string): void {
  // `splice` empties the list first, so requests put back for another source are not visited again
  // in this loop.
  for (const [url, give] of coming.splice(0)) {
    if (!url.startsWith(source)) coming.push([url, give]);
    else give(url.endsWith('.json') ? file(source.split('/').at(-1)!) : new Texture(new ImageSource(8, 8)));
  }
}

// Two rounds of 500 ms end at 1000. At 20 frames a second, 200 ms is frame 4, and 700 ms is frame
// 14, which is 4 in the second round. After 1200 ms the clip is over: it shows its last frame and
// ends on arrival.
it.each([
  ['at once', 0, 0, 1000],
  ['200 ms late', 200, 4, 1000],
  ['in the second round', 700, 4, 1000],
  ['after the end', 1200, 9, 1200],
])('files that come %s: the clip is where it should be, and ends when it should', (_, late, frame, end) => {
  clip.playFile('mc/bird', 2, new CallFunc(done, clip));
  pass(late);
  arrive('mc/bird');
  expect(clip.currentFrame).toBe(frame);
  pass(end - late - 20);
  expect(done).toHaveBeenCalledTimes(end > 1000 ? 1 : 0);
  pass(40);
  expect([done.mock.calls.length, clip.parent]).toEqual([1, null]);
});

it('plays on without end when told so', () => {
  clip.playFile('mc/bird', -1, done);
  arrive('mc/bird');
  pass(5000);
  expect([done.mock.calls.length, clip.isPlaying]).toEqual([0, true]);
});

// The round would end at 500 ms, but the callback is called only for a clip on the stage.
it('off the stage tells nobody of its end', () => {
  clip.playFile('mc/bird', 1, done);
  arrive('mc/bird');
  clip.removeFromParent();
  pass(600);
  expect(done).not.toHaveBeenCalled();
});

it('shows what it was asked for last, whatever comes first, and loads a collected picture again', () => {
  clip.playFile('mc/bird', -1);
  clip.playFile('mc/boat', -1);
  arrive('mc/boat');
  const shown = clip.texture;
  arrive('mc/bird');
  // The picture is still there, so the same source is shown again without a request. Once it is
  // released, both files are asked for anew.
  clip.playFile('mc/boat', -1);
  expect([clip.texture!.source, coming.length]).toEqual([shown!.source, 0]);
  shown!.source.release();
  clip.playFile('mc/boat', -1);
  expect([clip.isReady, coming.length]).toEqual([false, 2]);
});

it('stands at a frame when it is not to play, and lets touches pass when told so', () => {
  clip.playFile('mc/bird', 1, null, true, false, 3);
  arrive('mc/bird');
  pass(300);
  expect([clip.currentFrame, clip.hitTestPoint(4, 4)]).toEqual([3, true]);
  clip.useHitTest = false;
  expect(clip.hitTestPoint(4, 4)).toBe(false);
});
