/*
 * Dresses avatars from a made-up wardrobe whose files the tests can delay, break or withhold, and
 * compares what is drawn with what the outfit data asks for. Each test changes the outfit through
 * `avatarDBData`, then lets frames pass by hand, since loading and drawing advance with the clock.
 * `beforeEach` opens a wardrobe that obeys `files`; tests that need other timing open their own
 * over it. `dressed` carries an avatar to the end of a change, and `expectDrawn` then judges the
 * result.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { TimerMgr } from '#core/time/TimerMgr';
import { releaseTree } from '#core/windows/releaseTree';
import { clock, countObjects, Group, Sprite, stage } from '#engine';
import { AvatarDBEffect } from './AvatarDBEffect.ts';
import { LockFrameDBEffect } from './entities/LockFrameDBEffect.ts';
import { ClothesAhead } from './res/ClothesAhead.ts';
import {
  drawnOn,
  fileAt,
  garment,
  garments,
  newAvatar,
  openWardrobe,
  passFrames,
  picturesOf,
} from './testing/wardrobe.ts';

const {
  EVENT_LOADING_DRESS_START: START,
  EVENT_DRESS_PROGRESS: PROGRESS,
  EVENT_DRESS_COMPLETED: DONE,
} = AvatarDBEffect;
const [HAIR, DRESS, TOP, BOTTOM, SHOES, MAKEUP, RING, BAG, GLOVE, TAIL, EFFECT] = [
  1, 2, 4, 5, 7, 8, 12, 13, 21, 22, 99,
];

/**
 * Keyed by file name without folder or ending; a name that is not listed loads normally. It is
 * looked up at each request, so deleting an entry lets a later attempt succeed.
 */
let files: Map<string, 'never' | 'broken'>;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The test with animations switched off installs a `SettingModel` on the shared `App.models`;
  // left there, it would freeze avatars in the tests after it.
  Reflect.deleteProperty(App.models, 'SettingModel');
  files = new Map();
  openWardrobe(url => {
    const fate = files.get(nameOf(url));
    if (fate === 'broken') throw new Error('404');
    return fate ? new Promise(() => {}) : fileAt(url);
  });
});

const nameOf = (url: string) => url.split('/').at(-1)!.replace('.bin', '');

async function dressed(avatar: AvatarDBEffect): Promise<AvatarDBEffect> {
  // Both conditions are needed: right after `setDress`, `bDressCompleted` is still true from the
  // change before, and `bChange` alone shows that there is work left. The limit turns an endless
  // wait into a clear error.
  for (let i = 0; !avatar.bDressCompleted || avatar.avatarDBData.bChange; i++) {
    if (i === 3000) throw new Error('She never gets dressed');
    await passFrames(1);
  }
  return avatar;
}

/** The avatar shows her outfit, but for what cannot be had. */
function expectDrawn(avatar: AvatarDBEffect, without?: string[]): void {
  expect(drawnOn(avatar)).toEqual(picturesOf(avatar.avatarDBData, without));
}

/** Once an avatar has worn it, a garment is at hand for all others. */
const know = async (...ids: number[]) => (await dressed(newAvatar(ids))).removeFromParent();

describe('a new avatar', () => {
  it('is seen in default parts while her own are on their way', async () => {
    const isDress = (url: string) => nameOf(url) === `${garment(DRESS, 1)}`;
    // The promise runs its executor at once, so `arrive` is the real resolver before the first
    // frame passes.
    let arrive = () => {};
    const travel = new Promise<void>(resolve => {
      arrive = resolve;
    });
    openWardrobe(url => (isDress(url) ? travel.then(() => fileAt(url)) : fileAt(url)));
    const avatar = newAvatar([garment(DRESS, 1)]);
    const own = newAvatar([garment(DRESS, 1)]);
    // Still in time, because an entity starts loading in a microtask, after this synchronous code.
    own.bShowAfterDressAll = true;
    const looks = new Map<AvatarDBEffect, string[]>();
    for (let frames = 0; !own.bDressCompleted; frames++) {
      await passFrames(1);
      if (frames === 30) arrive();
      // Keeps the first visible look of each avatar, not the final one: the dress file is held
      // back until frame 30, so the two differ here.
      for (const one of [avatar, own]) if (one.dbAni?.visible && !looks.has(one)) looks.set(one, drawnOn(one));
    }
    const kinds = (one: AvatarDBEffect) => looks.get(one)!.flatMap(name => /kind\d+/.exec(name) ?? []);
    // Without the flag she appears early, with a separate kind 4 and kind 5. With it she stays
    // hidden until the dress, kind 2, stands in for both.
    expect(kinds(avatar)).toEqual(['kind1', 'kind4', 'kind5', 'kind8']);
    expect(kinds(own)).toEqual(['kind1', 'kind2', 'kind8']);
    for (const one of [avatar, own]) expectDrawn(one);
  });

  it('stands within a second of her files being there', async () => {
    const outfit = [HAIR, TOP, BOTTOM, 6, SHOES, MAKEUP, 9, BAG].map(slot => garment(slot, 1));
    const avatar = newAvatar(outfit);
    let frames = 0;
    for (; !avatar.bDressCompleted; frames++) await passFrames(1);
    expect(frames).toBeLessThan(60);
  });
});

describe('a change', () => {
  // `updateFrame` runs on every second frame only. Waiting 0 or 1 frames first tries both phases,
  // so the change has to be picked up by `onFrame` itself and not by a lucky beat.
  it.each([0, 1])('to parts at hand is drawn on the next frame, and told from start to end (%i)', async wait => {
    await know(garment(TOP, 1), garment(SHOES, 1));
    const avatar = await dressed(newAvatar());
    await passFrames(wait);
    const heard: unknown[] = [];
    for (const event of [START, PROGRESS, DONE]) avatar.on(event, e => heard.push(e.data?.progress ?? e.type));
    avatar.avatarDBData.setDressByArr([garment(TOP, 1), garment(SHOES, 1)]);
    await passFrames(1);
    // Steps of 20 mean five parts in the queue: the two new ones and three that she keeps. All of
    // them are at hand, so one frame runs through the whole series, in this order.
    expect(heard).toEqual([START, 20, 40, 60, 80, 100, DONE]);
    expectDrawn(avatar);
  });

  it.each([
    ['a top by another', [TOP], [TOP]],
    ['top and bottom by a dress', [TOP, BOTTOM], [DRESS]],
    ['a dress by top and bottom', [DRESS], [TOP, BOTTOM]],
    ['everything', [HAIR, DRESS, SHOES, MAKEUP], [HAIR, TOP, BOTTOM, SHOES, MAKEUP]],
  ])('never shows her half dressed: %s', async (_, before, after) => {
    const avatar = await dressed(newAvatar(before.map(slot => garment(slot, 1))));
    const worn = (slots: number[], number: number) =>
      slots.filter(slot => slot !== SHOES).map(slot => `${garment(slot, number)}`);
    // A picture's name goes on after the garment's id, as in `:kind7` or `_closed:kind12`, hence
    // the comparison by beginning.
    const isWorn = (names: string[]) => names.every(name => drawnOn(avatar).some(picture => picture.startsWith(name)));
    // No frame passes between the two calls, so she sees a single change and never the empty
    // outfit between them.
    avatar.avatarDBData.takeOffAllPart();
    avatar.avatarDBData.setDressByArr(after.map(slot => garment(slot, 2)));
    const clothes = (slots: number[]) => slots.filter(slot => [DRESS, TOP, BOTTOM].includes(slot));
    while (!avatar.bDressCompleted || avatar.avatarDBData.bChange) {
      // Either the whole old set or the whole new one must be there. For top and bottom giving way
      // to a dress, a lone top without the dress fails.
      expect(isWorn(worn(clothes(before), 1)) || isWorn(worn(clothes(after), 2))).toBe(true);
      await passFrames(1);
    }
    expectDrawn(avatar);
  });

  it('leaves her animation as it is', async () => {
    const avatar = await dressed(newAvatar([garment(MAKEUP, 1)]));
    avatar.play('happy');
    await passFrames(5);
    const state = avatar.dbAni!.getAnimation().lastState!;
    const time = state.elapsed;
    avatar.avatarDBData.setDress(garment(TOP, 1));
    await dressed(avatar);
    // The very same state object, not just the same name: a restarted animation would have made
    // the comparison by name pass.
    expect(avatar.dbAni!.getAnimation().lastState).toBe(state);
    expect(state.elapsed).toBeGreaterThan(time);
  });

  it('made while another is being drawn is not lost', async () => {
    const avatar = await dressed(newAvatar([garment(SHOES, 1)]));
    avatar.avatarDBData.setDress(garment(TOP, 1));
    // The event is sent in the middle of dressing. `renderThread` then finds `bChange` set and
    // puts off completion, so the shoes come off before she counts as dressed.
    avatar.once(PROGRESS, () => avatar.avatarDBData.takeOffDress([garment(SHOES, 1)]));
    await dressed(avatar);
    expectDrawn(avatar);
  });
});

describe('parts', () => {
  it('on the hand take their other shape when it closes, and back', async () => {
    const avatar = await dressed(newAvatar([garment(RING, 1), garment(GLOVE, 1)]));
    avatar.avatarDBData.setDress(garment(BAG, 1));
    await dressed(avatar);
    expect(drawnOn(avatar)).toContain(`${garment(RING, 1)}_closed:kind12`);
    expectDrawn(avatar);
    avatar.avatarDBData.takeOffDress([garment(BAG, 1)]);
    await dressed(avatar);
    expectDrawn(avatar);
  });

  it('that move by themselves follow her frames, in the body and around it', async () => {
    const avatar = await dressed(newAvatar([garment(TAIL, 1), garment(EFFECT, 1)]));
    // Order is depth: the effect's back half lies at index 0, the body in the middle, the front
    // half on top. The body's layer has no `dbName` at that place, hence `undefined`.
    expect(
      avatar.children.map(child => 'children' in child && (child.children as { dbName?: string }[])[0]?.dbName),
    ).toEqual([`${garment(EFFECT, 1)}_gd_2`, undefined, `${garment(EFFECT, 1)}_gd_1`]);
    await passFrames(7);
    const slot = avatar.dbAni!.getArmature().getSlot('gd_tail')!;
    const tail = slot.display as NonNullable<typeof avatar.dbAni>;
    // Times 24 turns the tail's seconds into frames, the unit of `getCurFrameNum`.
    expect(tail.getAnimation().lastState!.currentTime * 24).toBeCloseTo(avatar.getCurFrameNum());
    avatar.avatarDBData.setDressByArr([garment(TAIL, 2), garment(EFFECT, 2)]);
    await dressed(avatar);
    expectDrawn(avatar);
  });

  it('of the face wait until it is at rest', async () => {
    const avatar = await dressed(newAvatar());
    avatar.play('happy');
    avatar.avatarDBData.setDress(garment(MAKEUP, 1));
    await dressed(avatar);
    expect(drawnOn(avatar)).not.toContain(`${garment(MAKEUP, 1)}:kind8`);
    // No frame is needed after this: `play` shows the waiting make-up itself when the animation is
    // `idle`.
    avatar.play('idle');
    expectDrawn(avatar);
  });

  it('are all there again when she is shown after her window has closed', async () => {
    const avatar = await dressed(newAvatar([garment(TAIL, 1), garment(TOP, 1)]));
    const window = stage.addChild(new Group());
    window.addChild(avatar);
    releaseTree(window);
    window.removeFromParent();
    stage.addChild(avatar);
    await passFrames(1);
    expectDrawn(avatar);
    const { slots } = avatar.dbAni!.getArmature();
    // A sprite that lost its texture would still fill its slot but draw nothing.
    expect(slots.filter(({ display }) => display instanceof Sprite && !display.texture)).toEqual([]);
  });
});

describe('a part that cannot be had', () => {
  it.each(['broken', 'never'] as const)('(%s) is left out, and drawn when it comes after all', async fate => {
    const top = garment(TOP, 1);
    files.set(`${top}`, fate);
    const avatar = newAvatar([top, garment(SHOES, 1)]);
    const done = vi.fn();
    avatar.on(DONE, done);
    await dressed(avatar);
    expectDrawn(avatar, [`${top}`]);
    files.delete(`${top}`);
    // A part given up earlier is fetched again by the idle branch of `dress`, through
    // `queue.recover`, which needs time to pass.
    await passFrames(3000);
    expectDrawn(avatar);
    // The late part is drawn without a new change, so completion is not announced a second time.
    expect(done).toHaveBeenCalledTimes(1);
  });

  it('does not hold up what is at hand', async () => {
    await know(garment(SHOES, 1));
    const avatar = await dressed(newAvatar());
    files.set(`${garment(TOP, 1)}`, 'never');
    avatar.avatarDBData.setDress(garment(TOP, 1));
    await passFrames(3);
    // `dressed` would not do here: the top is still being waited for, and the shoes must show
    // regardless.
    avatar.avatarDBData.setDress(garment(SHOES, 1));
    await passFrames(1);
    expect(drawnOn(avatar)).toContain(`${garment(SHOES, 1)}:kind7`);
  });
});

it('an avatar whose animations the player has switched off stands still', async () => {
  const listeners: [string, () => void, unknown][] = [];
  let setting = '0';
  App.models.SettingModel = {
    getSetting: () => setting,
    addEventListen: (...listener: (typeof listeners)[0]) => listeners.push(listener),
    removeListener: vi.fn(),
  } as never;
  const avatar = await dressed(newAvatar());
  // Standing still is not immediate: `gotoAndStopByFrame` starts the animation and stops it by a
  // timer.
  await passFrames(10);
  const { lastState } = avatar.dbAni!.getAnimation();
  expect([avatar.dbAni!.isPlaying, lastState!.name]).toEqual([false, 'idle']);
  setting = '1';
  // Plays the part of the settings model telling its listeners; `call` is needed because the
  // method relies on `this`.
  for (const [, listener, receiver] of listeners) listener.call(receiver);
  await passFrames(10);
  expect(avatar.dbAni!.isPlaying).toBe(true);
});

it('a still avatar stays on its first frame until it is let go', async () => {
  const avatar = (await dressed(newAvatar([garment(TAIL, 1)], LockFrameDBEffect))) as LockFrameDBEffect;
  const time = () => avatar.dbAni!.getAnimation().lastState!.currentTime;
  await passFrames(10);
  expect(time()).toBe(0);
  avatar.rePlay();
  await passFrames(10);
  expect(time()).toBeGreaterThan(0);
});

describe.each([15, 30, 60])('at %i frames a second', rate => {
  // At 15, 30 and 60 frames a second, two frames take about 133, 67 and 33 milliseconds. The first
  // two exceed `SLOW_TICK`, so `updateFrame` skips dressing up to four times in a row; the last
  // does not.
  const frames = (count: number) => passFrames(count, 1000 / rate);

  it('what the player sees in a list is worn on the next frame', async () => {
    const avatar = await dressed(newAvatar());
    const seen = [garment(TOP, 1), garment(BAG, 1)];
    for (const id of seen) ClothesAhead.getInstance().offer(id);
    await frames(5);
    for (const id of seen) {
      avatar.avatarDBData.setDress(id);
      await frames(1);
      expect(avatar.bDressCompleted).toBe(true);
      expectDrawn(avatar);
    }
  });

  it('a whole outfit that nobody has seen yet is worn within a second', async () => {
    const avatar = newAvatar([HAIR, TOP, BOTTOM, SHOES, MAKEUP, RING, TAIL].map(slot => garment(slot, 1)));
    await frames(rate);
    expect(avatar.bDressCompleted).toBe(true);
    expectDrawn(avatar);
  });
});

/** Numbers that look random, the same in every run. */
function dice(seed: number) {
  let state = seed;
  return (sides: number) => {
    // The product may pass the range of exact integers and get rounded, but equally in every run.
    // Seed 1 gives state 1103527590, about 0.514 of the modulus, so a first `roll(10)` is 5.
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return Math.floor((state / 2_147_483_648) * sides);
  };
}

it.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'a hundred quick taps, with files late, broken or missing, end in the outfit worn, told once (%i)',
  async seed => {
    const roll = dice(seed);
    const fates = new Map<string, number>();
    // Bounds on a roll from 0 to 9: 0 to 3 arrive at once, 4 to 7 late, 8 late and cut short, 9
    // not at all.
    const [LATE, BROKEN, NEVER] = [4, 8, 9];
    openWardrobe(url => {
      const name = nameOf(url);
      const isGarment = /^\d/.test(name) && !name.endsWith('0000');
      // Drawn once per name, so that asking again meets the same fate and the final check knows
      // what must be absent.
      if (!fates.has(name)) fates.set(name, isGarment ? roll(10) : 0);
      const fate = fates.get(name)!;
      if (fate < LATE) return fileAt(url);
      if (fate === NEVER) return new Promise(() => {});
      const due = clock.now + roll(2000);
      return new Promise(resolve => {
        const look = () => {
          if (clock.now < due) return;
          // Waiting goes by the game's clock, not real time; the listener has to leave it once its
          // file is due.
          clock.offTick(look);
          resolve(fate === BROKEN ? fileAt(url).slice(0, 600) : fileAt(url));
        };
        clock.onTick(look);
      });
    });
    const all = garments();
    const avatar = newAvatar();
    const data = avatar.avatarDBData;
    for (let i = 0; i < 100; i++) {
      const worn = Object.values(data.partDic);
      if (roll(4) === 0) data.takeOffDress([worn[roll(worn.length)]!]);
      else data.setDress(all[roll(all.length)]!);
      if (roll(15) === 0) {
        avatar.removeFromParent();
        avatar.recoverDbs();
        // Coming back to the stage runs `startFrame`, which forces a new render and so dresses her
        // again after `recoverDbs`.
        stage.addChild(avatar);
      }
      // In about a third of the turns no frame passes, so several taps pile up into one change.
      if (roll(3)) await passFrames(roll(8));
    }
    const done = vi.fn();
    avatar.on(DONE, done);
    // Picks the shoes she is not wearing, 2 if 1 is on and otherwise 1, so that the last tap is a
    // real change and completion is due.
    data.setDress(garment(SHOES, data.partDic[SHOES] === garment(SHOES, 1) ? 2 : 1));
    await dressed(avatar);
    await passFrames(30);
    expect(done).toHaveBeenCalledTimes(1);
    expectDrawn(
      avatar,
      [...fates].filter(([, fate]) => fate >= BROKEN).map(([name]) => name),
    );
  },
);

it('five hundred changes leave nothing behind', async () => {
  const avatar = await dressed(newAvatar());
  const all = garments();
  const level = () => [countObjects(), clock.listenerCount, TimerMgr.getInstance().count];
  const change = async (i: number) => {
    // Steps of 7 mix the order: with ten garments it goes 0, 7, 4, 1. They reach every garment as
    // long as 7 does not divide the length.
    avatar.avatarDBData.setDress(all[(i * 7) % all.length]!);
    await dressed(avatar);
  };
  const goRound = async () => {
    avatar.avatarDBData.takeOffAllPart();
    await dressed(avatar);
    return level();
  };
  // What is loaded once stays for reuse, so the baseline is taken after a first round; `goRound`
  // undresses her so that both counts compare the same outfit.
  for (let i = 0; i < all.length; i++) await change(i);
  const before = await goRound();
  for (let i = 0; i < 500; i++) await change(i);
  expect(await goRound()).toEqual(before);
});
