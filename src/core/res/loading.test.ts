import { strToU8 } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, hasSkin, Image, setAssetAdapter, stage, type Texture } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { encodePng } from '#engine/display/png';
import { httpBytes } from '#engine/net/HttpClient';
import { encodeArchive } from '#tools/world/archives/cfg';
import { AssetAdapter } from './AssetAdapter.ts';
import { getResLoadPriority } from './getResLoadPriority.ts';
import { ResourceUtils } from './ResourceUtils.ts';
import { ResVer, ResVerNative } from './ResVer.ts';
import { ThemeAdapter } from './ThemeAdapter.ts';

const files: Record<string, Uint8Array> = {};
const asked: string[] = [];
resources.readFile = url => {
  asked.push(url);
  if (!files[url]) throw new Error('404');
  return files[url] as Bytes;
};
beforeEach(() => {
  asked.length = 0;
});

test.each([
  ['res/', undefined, 'a/b.json', 'res/a/b.json'],
  [undefined, 117, 'a/b.json', '0/a/b.json'],
  ['res/', '117', 'a/known.json', 'res/12/a/known.json'],
])('in a page, with %o and version %o, %s lies at %s', (res, v, url, address) => {
  globalThis.AppVars = { res, v };
  globalThis.verData = { 'a/known.json': 12 };
  const versions = new ResVer();
  versions.init();
  expect(versions.getVirtualUrl(url)).toBe(address);
});

test('in the shell, packed files have no version, and nothing has one while debugging', () => {
  const versions = new ResVerNative();
  const addresses = () => ['packed.cfg', 'known.png', 'new.png'].map(url => versions.getVirtualUrl(url));
  globalThis.versionInfo = { locales: ['packed.cfg'], versions: { 'known.png': 12, 'packed.cfg': 3 } };
  versions.init();
  expect(addresses()).toEqual(['packed.cfg', '12/known.png', '0/new.png']);
  globalThis.versionInfo.debug = true;
  expect(addresses()).toEqual(['packed.cfg', 'known.png', 'new.png']);
});

test('skeletons are loaded first, sounds last', () => {
  const urls = [
    'assets/dragon/entity/body.bin',
    'assets/sheet/commom.json',
    'assets/ui/login/com_load_reel.png',
    'font/syht.ttf',
    'assets/mc/click.json',
    'assets/sound/click_ty.mp3',
  ];
  expect(urls.map(url => getResLoadPriority({ url }))).toEqual([4, 3, 2, 1, 0, Number.NEGATIVE_INFINITY]);
});

test('what stays on the screen gets its picture behind a tunnel', () => {
  const wakes: Record<string, () => void> = {};
  vi.stubGlobal('addEventListener', (type: string, wake: () => void) => Object.assign(wakes, { [type]: wake }));
  setAssetAdapter(new AssetAdapter());
  vi.unstubAllGlobals();
  const room = stage.addChild(new Image('room.png'));
  expect(room.texture).toBeNull();
  files['room.png'] = encodePng(new Uint8ClampedArray(8), 2, 1);
  wakes.online!();
  expect(room.width).toBe(2);
  room.removeFromParent();
  setAssetAdapter(null);
});

test('nor does it need a word that the server is back; a picture that there isn’t is asked for no more', async () => {
  vi.useFakeTimers();
  setAssetAdapter(new AssetAdapter());
  const back = Date.now() + 30_000;
  const questions: string[] = [];
  vi.stubGlobal('fetch', async ({ url }: Request) => {
    questions.push(url);
    if (Date.now() < back) throw new TypeError('Failed to fetch');
    return url.endsWith('shop.png')
      ? new Response(encodePng(new Uint8ClampedArray(8), 2, 1) as Bytes)
      : new Response('', { status: 404 });
  });
  const { readFile } = resources;
  resources.readFile = httpBytes;
  const [shop, gone] = ['shop', 'gone'].map(name => stage.addChild(new Image(`http://town.test/${name}.png`)));
  await vi.advanceTimersByTimeAsync(60_000);
  expect([shop!.width, gone!.texture]).toEqual([2, null]);
  questions.length = 0;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(questions).toEqual([]);
  Object.assign(resources, { readFile });
  for (const image of [shop!, gone!]) image.removeFromParent();
  setAssetAdapter(null);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('pictures are found in sheets, and else loaded by their address, whatever its ending', () => {
  const picture = encodePng(new Uint8ClampedArray(8), 2, 1);
  files['kit.json'] = strToU8(
    JSON.stringify({ file: 'kit.png', sprites: { dot: { x: 0, y: 0, width: 1, height: 1 } } }),
  );
  files['kit.png'] = files['http://cdn/head?id=7'] = picture;
  resources.createResource({ name: 'kit_json', type: 'sheet', url: 'kit.json' });
  const adapter = new AssetAdapter();
  const found: unknown[] = [];
  for (const source of ['kit_json.dot', 'http://cdn/head?id=7', 'nowhere.png'])
    adapter.getAsset(source, (content, name) => found.push([content && (content as Texture).width, name]), null);
  expect(found).toEqual([[1, 'kit_json.dot'], [2, 'http://cdn/head?id=7'], [null, 'nowhere.png']]); // biome-ignore format: a table
});

test('the theme comes from its archive, and a broken one may be asked for again', async () => {
  const errors: Error[] = [];
  const ask = () =>
    new Promise<void>(resolve =>
      new ThemeAdapter().getTheme(
        'gameUx.cfg',
        () => resolve(),
        error => {
          errors.push(error);
          resolve();
        },
        null,
      ),
    );
  const step = setInterval(() => clock.step(16));
  vi.stubGlobal('showLoadProgress', vi.fn());
  await ask();
  files['gameUx.cfg'] = strToU8('<html>');
  await ask();
  files['gameUx.cfg'] = encodeArchive({ LateViewSkin: { children: [{ tag: 'label', id: 'labTitle' }] } });
  await ask();
  clearInterval(step);
  expect([errors.length, hasSkin('LateViewSkin')]).toEqual([2, true]);
  expect(showLoadProgress).toHaveBeenCalledWith(36, '(加载游戏主题文件)');
});
declare const showLoadProgress: () => void;

test('groups are loaded together, and everyone who waits is told', () => {
  const utils = ResourceUtils.getInstance();
  for (const name of ['a', 'b', 'c']) {
    files[`${name}.txt`] = strToU8(name);
    utils.createResource(name, 'text', `${name}.txt`);
  }
  utils.createGroup('ab', ['a', 'b']);
  const steps: unknown[] = [];
  const note = function (this: string, ...values: unknown[]) {
    steps.push([String(this), ...values]);
  };
  const name = utils.loadResource(['ab', 'c'], ['ab'], note, note, note, 'all');
  expect(steps).toEqual([['all', 1, 3], ['all', 2, 3], ['all', 3, 3], ['all', name]]); // biome-ignore format: a table

  steps.length = 0;
  utils.createResource('lost', 'text', 'lost.txt');
  utils.createGroup('broken', ['a', 'lost']);
  utils.loadGroup('broken', note, null, note, 'first');
  expect(steps).toEqual([['first', 'broken']]);
  // The first try and three more.
  expect(asked.filter(url => url === 'lost.txt')).toHaveLength(4);

  steps.length = 0;
  files['lost.txt'] = strToU8('found');
  utils.loadGroups('again', ['broken'], note, null, null, 'second');
  expect(steps).toEqual([['second', 'again']]);
});
