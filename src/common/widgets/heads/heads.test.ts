import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { CommonUtils } from '#core/utils/CommonUtils';
import { clock, ImageSource, pass, stage, Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { startClient } from '#testing/client';
import { DarkImage } from './DarkImage.ts';
import { HeadImageLoader } from './HeadImageLoader.ts';
import { RoleHeadCom } from './RoleHeadCom.ts';

/** Downloads under way, by their address. */
const downloads = new Map<string, { arrive(): void; fail(): void }>();
const PNG = new Uint8Array(24);
new DataView(PNG.buffer).setUint32(0, 0x89504e47);
new DataView(PNG.buffer).setUint32(16, 100);
new DataView(PNG.buffer).setUint32(20, 100);
const settle = () => new Promise(done => setImmediate(done));

beforeAll(async () => {
  await startClient({ player: null });
  AppVars.headTextureSevPath = 'heads/';
  resources.readFile = url =>
    new Promise((resolve, reject) => downloads.set(url, { arrive: () => resolve(PNG), fail: () => reject(url) }));
  vi.spyOn(console, 'log').mockReturnValue();
});
beforeEach(() => {
  downloads.clear();
  stage.removeChildren();
});

const load = (actor: number, version: number) => {
  const got = vi.fn();
  HeadImageLoader.getInstance().startLoad(actor, version, new CallFunc(got, {}));
  return got;
};

it('a head picture is loaded once for all who ask, is good for an hour, and can be asked for again when it failed', async () => {
  const both = [load(77, 3), load(77, 3)];
  expect([...downloads.keys()]).toEqual(['heads/77_3.png']);
  downloads.get('heads/77_3.png')!.fail();
  await settle();
  const third = load(77, 3);
  downloads.get('heads/77_3.png')!.arrive();
  await settle();
  expect([...both, third].map(got => got.mock.calls.length)).toEqual([0, 0, 1]);
  downloads.clear();
  clock.step(59 * 60_000);
  expect([load(77, 3).mock.calls.length, downloads.size]).toEqual([1, 0]);
  clock.step(2 * 60_000);
  expect([load(77, 3).mock.calls.length, downloads.size]).toEqual([0, 1]);
});

it('a reused row does not show the picture of the player before', async () => {
  const head = stage.addChild(new RoleHeadCom());
  head.data = { actorId: 1, head: 1 };
  head.data = { actorId: 2, head: 1 };
  downloads.get('heads/2_1.png')!.arrive();
  await settle();
  const second = head.imgHead.source;
  downloads.get('heads/1_1.png')!.arrive();
  await settle();
  expect([second, head.imgHead.source]).toEqual([expect.any(Texture), second]);
});

it.each([
  [1, true, '周卡激活'],
  [2, true, '月卡激活'],
  [0, false, ''],
])('a frame of card %i is locked: %s', (privilegeCard, locked, text) => {
  const head = stage.addChild(new RoleHeadCom());
  const tables = (App._C as unknown as { tables: object }).tables;
  App._C.setTables({ ...tables, HeadConf: { 5: { privilegeCard } } } as never);
  head.data = { headFrame: 5 };
  expect([head.labLock.visible, head.labLock.text]).toEqual([locked, text]);
});

it('a curtain that has no skeleton lets the player go on', async () => {
  const done = vi.fn();
  CommonUtils.guoChangEff(true, new CallFunc(done, {}));
  expect(stage.touchChildren).toBe(false);
  for (let i = 0; i < 20; i++) {
    for (const download of downloads.values()) download.fail();
    await settle();
    pass(200);
  }
  expect([stage.touchChildren, done.mock.calls.length]).toEqual([true, 1]);
  CommonUtils.removeGuoChangeEff();
});

it('a character shows the latest picture that was asked for, in the shade where it has to be', () => {
  const person = stage.addChild(new DarkImage());
  const [first, second] = [1, 2].map(size => new Texture(new ImageSource(size * 10, 20)));
  const arrive = (person as unknown as { arrived(texture: Texture | null, source: string): void }).arrived.bind(person);
  person.source = 'a_png';
  person.source = 'b_png';
  person.setMask(true);
  arrive(second!, 'b_png');
  arrive(first!, 'a_png');
  expect([person.children.length, person.anchorX, person.anchorY, person.width]).toEqual([2, 10, 20, 20]);
  person.setMask(false);
  expect(person.children.length).toBe(1);
  // Whose picture can't be had isn't taken for the one before.
  person.source = 'c_png';
  arrive(null, 'c_png');
  expect(person.children.length).toBe(0);
  person.removeFromParent();
  expect([person.source, person.children.length]).toEqual(['', 0]);
});
