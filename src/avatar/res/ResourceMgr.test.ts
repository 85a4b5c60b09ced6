/*
 * Runs skeleton loading, archive decoding and the unpacking queue against files made in memory,
 * with frames passed by hand. The helper `load` requests a skeleton and enters in `heard` who was
 * called back or told of a failure, while `asked` gathers the addresses requested, so that tests
 * can compare callbacks with downloads. Downloads and unpacking proceed only while a test awaits
 * `passFrames`. `DragonRes` outlives a test, so `openWardrobe` deals new garment numbers before
 * each one, and the tests of loose skeletons use different names.
 */
import { zipSync } from 'fflate';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { SCRAMBLE } from '#engine/skeleton/partArchive';
import { AvatarPartLoading } from '../AvatarPartLoading.ts';
import { DragonBonesFactory } from '../DragonBonesFactory.ts';
import { fileAt, garment, openWardrobe, passFrames } from '../testing/wardrobe.ts';
import { DragonSrcDecoder } from './DragonSrcDecoder.ts';
import type { ResourceMgr } from './ResourceMgr.ts';

/**
 * The manager takes kind 2 from one archive; 6 is neither of its packed kinds, so it means three
 * loose files.
 */
const PART = 2;
const EFFECT = 6;
const PARTS = 'assets/dragon/entity/part/';

let manager: ResourceMgr;
let asked: string[];
/** Files that are not what they should be: an Error for one that is not there. */
let wrong: Map<string, Bytes | Error>;
/** Who was called back, and who was told that nothing comes. */
let heard: string[];

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  asked = [];
  heard = [];
  wrong = new Map();
  // `wrong` is consulted at each request, so a test can repair a file by deleting its entry and
  // loading again.
  openWardrobe(async url => {
    asked.push(url);
    const file = wrong.get(url) ?? fileAt(url);
    if (file instanceof Error) throw file;
    return file;
  });
  manager = App.ResourceMgr;
});

const callbacks = new Map<string, () => void>();
function load(name: string, who = name, kind = PART): void {
  // Kept by name because `removeFromLoading` finds a waiter by the identity of its callback and
  // receiver.
  callbacks.set(who, () => heard.push(who));
  const directory = kind === PART ? PARTS : 'assets/dragon/effect/';
  manager.loadDragonBone(directory, name, kind, callbacks.get(who)!, heard, () => heard.push(`no ${who}`));
}

describe('archives of avatar parts', () => {
  it('are fetched once for all who wait, and never again', async () => {
    const tail = `${garment(22, 1)}`;
    load(tail, 'one');
    load(tail, 'other');
    // The name is cut at "_gd_", so this skeleton comes from the same archive as the two before
    // it, yet waits in a group of its own.
    load(`${tail}_gd_tail`);
    await passFrames(10);
    load(tail, 'late');
    expect(heard).toEqual(['one', 'other', `${tail}_gd_tail`, 'late']);
    expect(asked).toEqual([`${PARTS}${tail}.bin`]);
  });

  it('that the start-up has loaded are not fetched', async () => {
    const name = `${garment(7, 1)}`;
    // The resource must be called "<archive>_bin", the name under which `loadArchive` looks before
    // it fetches.
    resources.createResource({ name: `${name}_bin`, type: 'bin', url: `${PARTS}${name}.bin` });
    resources.load(`${name}_bin`, () => {});
    await passFrames(5);
    load(name, 'one');
    load(name, 'other');
    await passFrames(10);
    expect([heard, asked.length]).toEqual([['one', 'other'], 1]);
  });

  const bytes = (text: string) => new TextEncoder().encode(text);
  // The two leading zeros are an empty range table, so the ZIP data after them is read as it
  // stands.
  const packed = (files: Record<string, Uint8Array>) => new Uint8Array([0, 0, ...zipSync(files)]);
  it.each<[string, (name: string) => Bytes | Error]>([
    ['missing', () => new Error('404')],
    ['empty', () => bytes('')],
    ['foreign', () => bytes('<html>Not found</html>')],
    ['cut off', name => fileAt(name).slice(0, 500)],
    ['without a skeleton', () => packed({ 'readme.txt': bytes('hello') })],
    ['with broken data', name => packed({ [`${name}_ske.json`]: bytes('{') })],
    ['with a broken picture', name => packed({ [`${name}_tex.png`]: bytes('GIF89a and so on') })],
  ])('%s are given up, and hold up no others', async (_, make) => {
    const [bad, good] = [`${garment(6, 1)}`, `${garment(6, 2)}`];
    const url = `${PARTS}${bad}.bin`;
    wrong.set(url, make(`${bad}.bin`));
    // Entered as unfinished, so that the check below shows that even a failed archive is reported
    // as arrived.
    AvatarPartLoading.getInstance().setCompleted(1, garment(6, 1), false, bad);
    load(bad);
    load(good);
    await passFrames(12);
    expect(heard.toSorted()).toEqual([good, `no ${bad}`].toSorted());
    expect(AvatarPartLoading.getInstance().checkCompleted(1)).toBe(true);
    // A new attempt is possible at once because the failure took the archive off the list of those
    // on their way; otherwise the request would just wait for the old one.
    wrong.delete(url);
    load(bad, 'again');
    await passFrames(12);
    expect(heard.at(-1)).toBe('again');
  });

  it('are unpacked an entry a frame, and slow frames are left alone', async () => {
    const unpacked = async (ms: number, number: number) => {
      const name = `${garment(3, number)}`;
      load(name);
      let frames = 0;
      for (; !heard.includes(name); frames++) await passFrames(1, ms);
      return frames;
    };
    // Three entries start in frames 1, 2 and 3, and the last is ready before frame 4. At 60 ms
    // four frames are skipped before each entry, so they start in frames 5, 10 and 15, and the
    // count is 16.
    expect([await unpacked(16, 1), await unpacked(60, 2)]).toEqual([4, 16]);
  });

  it('are readable again where their table says so: the last of two ranges with one start, and not twice', () => {
    // Start 1 keeps only its later length, 2, so bytes 1 and 2 are changed, then bytes 2 to 4.
    // Byte 2 is changed by both and returns to 0.
    const table = [
      [1, 4],
      [1, 2],
      [2, 3],
    ];
    const archive = new Uint8Array(2 + table.length * 8 + 6);
    const view = new DataView(archive.buffer);
    view.setUint16(0, table.length * 8, true);
    for (const [i, value] of table.flat().entries()) view.setUint32(2 + i * 4, value, true);
    const seen = DragonSrcDecoder.getInstance().bufferDecrypt(archive);
    expect([...seen]).toEqual([0, SCRAMBLE, 0, SCRAMBLE, SCRAMBLE, 0]);
  });
});

describe('a skeleton', () => {
  // The wardrobe puts a sprite "blank" into every texture file, so it is missing only when the
  // skeleton isn't parsed.
  const isParsed = (name: string) => DragonBonesFactory.getInstance().getDragonTextureData(name, 'blank') !== null;
  const build = (name: string) => DragonBonesFactory.getInstance().makeArmature(name)!;

  it('is freed when the last of its users lets go', async () => {
    load('ribbon', 'one', EFFECT);
    load('ribbon', 'other', EFFECT);
    await passFrames(2);
    // The two loads hold two references. Destroying the armature gives back one, and the release
    // below the other.
    build('ribbon').destroy();
    expect([heard, isParsed('ribbon')]).toEqual([['one', 'other'], true]);
    manager.release('ribbon');
    expect([isParsed('ribbon'), resources.get('ribbon_tex_png')]).toEqual([false, null]);
    // With no reference left this changes nothing; the count doesn't go below zero, so the next
    // load starts at one and fetches three files again.
    manager.release('ribbon');
    load('ribbon', 'next', EFFECT);
    await passFrames(2);
    expect([heard.at(-1), asked.length]).toEqual(['next', 6]);
  });

  it('of which nobody is left when it arrives does not stay', async () => {
    load('petal', 'petal', EFFECT);
    // The files are still on their way, so they can be freed only on arrival, when neither a
    // waiter nor a reference is found.
    manager.removeFromLoading(callbacks.get('petal')!, heard, 'petal');
    await passFrames(3);
    expect([heard, resources.get('petal_tex_png')]).toEqual([[], null]);
  });

  it('that fails to load is asked for again', async () => {
    // Without retries the missing picture fails the group within the few frames passed here.
    resources.queue.retries = 0;
    const url = 'assets/dragon/effect/spark_tex.png';
    wrong.set(url, new Error('404'));
    load('spark', 'one', EFFECT);
    await passFrames(3);
    wrong.delete(url);
    load('spark', 'other', EFFECT);
    await passFrames(3);
    expect(heard).toEqual(['no one', 'other']);
  });

  it('of a new start is not freed by armatures from before', async () => {
    load('leaf', 'leaf', EFFECT);
    await passFrames(3);
    const old = build('leaf');
    manager.init();
    load('leaf', 'new', EFFECT);
    // The new load holds the only reference. If one from before `init` counted, it would drop to
    // zero and free the files in use.
    old.destroy();
    expect(isParsed('leaf')).toBe(true);
  });
});

it('a group calls back at once while its resources are there, and loads again what was released', async () => {
  const items = [{ name: 'lines_json', type: 'json' as const, url: 'assets/lines_ske.json' }];
  const loadGroup = () => manager.loadResGroup('gifts', items, name => heard.push(name), heard);
  loadGroup();
  loadGroup();
  await passFrames(2);
  loadGroup();
  // The first two calls share one download, and the third is answered at once.
  expect([heard.length, asked.length]).toEqual([3, 1]);
  resources.release('lines_json');
  loadGroup();
  expect(heard.length).toBe(3);
  await passFrames(2);
  expect([heard.length, asked.length]).toEqual([4, 2]);
});

it.each([
  ['all', ['a_tex.png', 'b_tex.png'], []],
  ['those that cannot be had', ['c_tex.png', 'd_tex.png'], ['d_tex.png']],
  ['none', [], []],
])('a list of pictures is done after %s', async (_, urls, missing) => {
  resources.queue.retries = 0;
  for (const url of missing) wrong.set(url, new Error('404'));
  // A picture that fails counts down like one that loads, and an empty list completes immediately.
  manager.preLoaderRes(urls, new CallFunc(() => heard.push('done'), heard));
  await passFrames(3);
  expect(heard).toEqual(['done']);
});
