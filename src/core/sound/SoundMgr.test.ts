/*
 * Checks `SoundMgr` on a clock that is stepped by hand, with `silentChannels` as the record of
 * what was started. `beforeEach` makes a new manager and has four sounds loaded; files read later
 * wait in `coming` until `arrive` delivers them. Clock, loader and scheduler are shared by the
 * tests, so a sound that has to arrive late needs a name that no earlier test has loaded.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { clock } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { silentChannels } from '#engine/audio/Sound';
import { registerClasses } from '../classes.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { SoundMgr } from './SoundMgr.ts';

let sounds: SoundMgr;
/** Files that are on their way. */
const coming = new Map<string, (bytes: Uint8Array<ArrayBuffer>) => void>();

/**
 * Stopped channels stay in the record and are filtered out. Two decimals hide the rounding errors
 * of adding 0.01 again and again.
 */
const playing = () => silentChannels.filter(c => !c.isStopped).map(c => `${c.name} ${c.volume.toFixed(2)}`);
const isLoaded = (name: string) => resources.get(name) !== null;

async function arrive(name: string): Promise<void> {
  // Each is asked for when there is time.
  frames(2);
  coming.get(name)!(new Uint8Array());
  // Lets the promise callbacks that follow the delivery run before the test looks at the result.
  await new Promise(setImmediate);
}
/**
 * A frame of 16 ms is longer than the 10 ms between fade steps, and the expected volumes count on
 * one step a frame.
 */
function frames(count: number): void {
  for (let i = 0; i < count; i++) clock.step(16);
}

registerClasses({
  MusicConfHelp: Object.assign(class {}, { getMusicUrl: (id: number, kind: number) => `${kind}_${id}_mp3` }),
});

beforeEach(async () => {
  // Fades left by the test before would still be in the shared scheduler and spoil the checks of
  // `count`.
  TimerMgr.getInstance().clearAll();
  resources.queue.width = 99;
  resources.readFile = () => new Uint8Array();
  for (const name of ['a', 'b', 'click_mp3', 'award_mp3']) resources.load(name, () => {}, null, 'sound');
  // Replaced only after the four loads above, which got their bytes at once.
  resources.readFile = url => new Promise(resolve => coming.set(url, resolve));
  coming.clear();
  silentChannels.length = 0;
  sounds = new SoundMgr();
  sounds.bGetFocus = true;
});

describe('music', () => {
  it('rises by a hundredth a frame, and fades into the next track', () => {
    sounds.playBg('a');
    expect(playing()).toEqual(['a 0.00']);
    frames(30);
    expect(playing()).toEqual(['a 0.30']);
    sounds.playBg('b');
    frames(10);
    // `a` has lost ten steps from 0.30 while `b` gained ten from 0. After 20 more frames `a` is
    // silent and stops; `b` needs 70 more to reach 0.80.
    expect(playing()).toEqual(['a 0.20', 'b 0.10']);
    frames(90);
    expect(playing()).toEqual(['b 0.80']);
    expect(TimerMgr.getInstance().count).toBe(0);
  });

  it('goes back to a track that is still fading out, without ending it later', () => {
    sounds.playBg('a');
    frames(50);
    sounds.playBg('b');
    frames(10);
    // The player of `a` is fading out with `stop` as its callback. `play` drops that callback and
    // opens a new channel from 0, hence two channels named `a`.
    sounds.playBg('a');
    frames(100);
    expect(playing()).toEqual(['a 0.80']);
    expect(silentChannels.filter(c => c.name === 'a')).toHaveLength(2);
  });

  it('plays only what was asked for last, however late sounds arrive', async () => {
    sounds.playBg('slow');
    sounds.playBg('slower');
    // The player of `slow` forgot its track when `slower` took over, so `loadedPlay` finds another
    // name and returns.
    await arrive('slow');
    expect(playing()).toEqual([]);
    await arrive('slower');
    expect(playing()).toEqual(['slower 0.00']);
    sounds.playBg('never');
    sounds.stopBg();
    await arrive('never');
    expect(playing()).toEqual([]);
  });

  it('can be switched off; switched on, it plays the track asked for meanwhile', () => {
    sounds.playBg('a');
    frames(5);
    sounds.setBgOn(false);
    sounds.playBg('b');
    sounds.resumePlay();
    expect(playing()).toEqual([]);
    sounds.setBgOn(true);
    frames(100);
    // Finds the music playing and returns. A restart would put `b` back to 0.00.
    sounds.setBgOn(true);
    expect(playing()).toEqual(['b 0.80']);
  });

  it('begins anew, at full volume, after a pause in the middle of a fade', () => {
    sounds.playBg('a');
    frames(50);
    sounds.playBg('b');
    frames(10);
    sounds.stopBg();
    expect(TimerMgr.getInstance().count).toBe(0);
    // Passes no fade, so `b` starts at 0.80 at once.
    sounds.resumePlay();
    frames(50);
    expect(playing()).toEqual(['b 0.80']);
  });

  it('comes to rest when the scheduler loses its timers in the middle of a fade', () => {
    sounds.playBg('a');
    frames(50);
    sounds.playBg('b');
    frames(10);
    // Stops `a`, by now at 0.40, and lifts `b` from 0.10 to 0.80 without a timer.
    sounds.finishFades();
    TimerMgr.getInstance().clearAll();
    expect(playing()).toEqual(['b 0.80']);
  });

  it('waits for the first tap', () => {
    sounds.bGetFocus = false;
    sounds.playBg('a');
    sounds.playUIEffect('click');
    expect(silentChannels).toEqual([]);
    sounds.bGetFocus = true;
    sounds.resetDefaultBg();
    frames(1);
    expect([...coming.keys()]).toEqual(['1_1_mp3']);
  });
});

it('an effect starts at most once in 40 ms, whatever plays between', () => {
  const times: [number, string][] = [
    [0, 'click'],
    [0, 'click'],
    [20, 'click'],
    [0, 'award'],
    [10, 'click'],
    [10, 'click_mp3'],
  ];
  // The waits add up to 0, 0, 20, 20, 30 and 40 ms. The last click is exactly 40 ms after the
  // first and may start; the suffix makes `click` and `click_mp3` the same sound for the guard.
  for (const [wait, name] of times) {
    clock.step(wait);
    sounds.playUIEffect(name);
  }
  expect(silentChannels.map(c => c.name)).toEqual(['click_mp3', 'award_mp3', 'click_mp3']);
  expect(silentChannels[0]).toMatchObject({ volume: 0.5, loops: 1 });
  sounds.setEffectOn(false);
  clock.step(100);
  sounds.playUIEffect('click');
  expect(silentChannels).toHaveLength(3);
});

it('an effect that was still loading when another was asked for stays away', async () => {
  sounds.playUIEffect('slow');
  sounds.playUIEffect('click');
  await arrive('slow_mp3');
  expect(silentChannels.map(c => c.name)).toEqual(['click_mp3']);
});

it('releases what it loaded itself once nobody has asked for it for three minutes, but never the current track', async () => {
  const minutes = (count: number) => clock.step(count * 60_000);
  sounds.startDealSound();
  sounds.startDealSound();
  sounds.playBg('track');
  await arrive('track');
  sounds.playUIEffect('bell');
  await arrive('bell_mp3');
  sounds.playUIEffect('click');
  minutes(2);
  // Renews the time of `bell_mp3`: two minutes later its age is 120,000 ms of the 180,000, and one
  // more minute reaches the limit.
  sounds.playUIEffect('bell');
  for (let i = 0; i < 2; i++) minutes(1);
  expect(isLoaded('bell_mp3')).toBe(true);
  minutes(1);
  // `click_mp3` was loaded by `beforeEach` and not by a player, so the sweep doesn't know it.
  // `track` is old enough, but its player still names it.
  expect(['bell_mp3', 'click_mp3', 'track'].map(isLoaded)).toEqual([false, true, true]);
});

it('a sound that cannot be loaded starts nothing, and is asked for again', () => {
  let tries = 0;
  resources.readFile = () => {
    tries++;
    throw new Error('gone');
  };
  sounds.playBg('broken');
  const once = tries;
  sounds.playBg('broken');
  expect(tries).toBe(2 * once);
  expect(silentChannels).toEqual([]);
});
