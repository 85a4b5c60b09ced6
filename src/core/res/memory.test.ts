import { strToU8 } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { Image, Label, pass, Sprite, setAssetAdapter, stage, type Texture } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { AssetAdapter } from './AssetAdapter.ts';
import { GPUDisplay } from './GPUDisplay.ts';
import { resCleaner } from './ResCleaner.ts';

/** A picture that only has a size, which its address tells: "ui/512x512.png". */
function png(url: string): Bytes {
  const [width, height] = url.match(/\d+/g)!.map(Number);
  const view = new DataView(new ArrayBuffer(24));
  view.setUint32(0, 0x89504e47);
  view.setUint32(16, width!);
  view.setUint32(20, height!);
  return new Uint8Array(view.buffer);
}
resources.readFile = url =>
  url.endsWith('.json')
    ? (strToU8('{"file":"8x8.png","sprites":{"dot":{"x":0,"y":0,"width":1,"height":1}}}') as Bytes)
    : png(url);

const MIB = 1024 * 1024;
const load = (url: string) => {
  let content: Texture | undefined;
  resources.load(url, loaded => {
    content = loaded;
  });
  return content!;
};
const isLoaded = (...urls: string[]) => urls.map(url => resources.get(url) !== null);

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  stage.removeChildren();
  resCleaner.filterPaths.length = 0;
  resCleaner.gc(0);
  expect(resCleaner.getGPUMemory()).toBe(0);
});

test('loaded pictures are counted once, with all their pixels, for as long as they are held', () => {
  resources.createResource({ name: 'fine', type: 'image', url: 'ui/512x512.png', density: 2 });
  resources.createResource({ name: 'twin', type: 'image', url: 'ui/512x512.png' });
  load('fine');
  load('twin');
  expect(resCleaner.getGPUMemory()).toBe(MIB);
  resources.release('ui/512x512.png');
  expect(resCleaner.getGPUMemory()).toBe(0);
  resources.release('twin');
});

test('everything unused goes at once, but what shows, belongs to a sheet or the start', () => {
  resCleaner.filterPaths.push('login/');
  const urls = ['ui/1x1.png', 'ui/2x2.png', 'login/3x3.png', 'assets/dragon/ui/4x4.png'];
  const [shown] = urls.map(load);
  resources.createResource({ name: 'kit_json', type: 'sheet', url: 'pictures/kit.json' });
  load('kit_json');
  const sprite = new Sprite();
  sprite.texture = shown!;
  stage.addChild(sprite);

  resCleaner.gc();
  expect(isLoaded(...urls, 'kit_json.dot')).toEqual([true, true, true, true, true]);
  resCleaner.gc(0);
  expect(isLoaded(...urls, 'kit_json.dot')).toEqual([true, false, true, false, true]);
  expect(console.log).toHaveBeenLastCalledWith('gc -0.078 K');
  resources.release('kit_json');
});

test('later, only what is unused twice in a row, and only once much is held', () => {
  const urls = ['ui/1000x1000.png', 'ui/1001x1000.png', 'assets/dragon/ui/1000x1000.png'];
  const [, returning] = urls.map(load);
  resCleaner.keepClean(5000, 13 * MIB);
  pass(11_000);
  expect(isLoaded(...urls)).toEqual([true, true, true]);
  expect(console.log).toHaveBeenCalledWith('当前内存:12M');

  load('ui/1002x1000.png');
  pass(5000);
  const sprite = new Sprite();
  sprite.texture = returning!;
  stage.addChild(sprite);
  expect(isLoaded(...urls)).toEqual([true, true, true]);
  pass(5000);
  expect(isLoaded(...urls, 'ui/1002x1000.png')).toEqual([false, true, true, false]);
});

test('the host may ask for it every three seconds', () => {
  vi.useFakeTimers({ now: 1e6 });
  for (const [wait, left] of [
    [0, false],
    [1000, true],
    [2000, false],
  ] as const) {
    // biome-ignore format: a table
    load('ui/5x5.png');
    vi.advanceTimersByTime(wait);
    globalThis.__gc!();
    expect(isLoaded('ui/5x5.png')).toEqual([left]);
  }
  vi.useRealTimers();
});

test('an image shows its picture again after it was given up', () => {
  setAssetAdapter(new AssetAdapter());
  const image = new Image('ui/6x6.png');
  stage.addChild(image);
  stage.removeChild(image);
  resCleaner.gc(0);
  expect(image.texture!.source.released).toBe(true);
  image.source = 'ui/6x6.png';
  stage.addChild(image);
  expect(image.texture!.source.released).toBe(false);
});

test('the display on the stage follows the memory', () => {
  const display = new GPUDisplay();
  stage.addChild(display);
  const texts = () => display.children.filter(child => child instanceof Label).map(label => label.text);
  load('ui/1024x3072.png');
  display.trace('一行');
  pass(1008);
  expect(texts()).toEqual(['GPU 12.00M +12288K', '一行']);
  expect(display.getTextFlow(1536, 3072)[1]).toMatchObject({ text: '-1K', style: { textColor: 0x18fefe } });
  stage.removeChild(display);
  resources.release('ui/1024x3072.png');
  pass(2000);
  expect(texts()[0]).toContain('12.00M');
});
