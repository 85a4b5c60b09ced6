import { strToU8, zipSync } from 'fflate';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Group, Sprite, type Texture } from '#engine';
import { httpBytes } from '../net/HttpClient.ts';
import type { Bytes } from './files.ts';
import { decodePicture } from './picture.ts';
import { ResourceEvent, ResourceLoader } from './ResourceLoader.ts';
import { picturesInUse } from './usage.ts';
import { ZipReader } from './ZipReader.ts';

function png(width: number, height: number): Bytes {
  const view = new DataView(new ArrayBuffer(24));
  view.setUint32(0, 0x89504e47);
  view.setUint32(16, width);
  view.setUint32(20, height);
  return new Uint8Array(view.buffer);
}
const bytes = (value: unknown): Bytes => strToU8(typeof value === 'string' ? value : JSON.stringify(value)) as Bytes;

const files: Record<string, Bytes> = {
  'config/a.json': bytes({ a: 1 }),
  'b.txt': bytes(''),
  'ui/c.png': png(30, 20),
  'sheet/kit.json': bytes({ file: 'kit.png', sprites: { ok: { x: 2, y: 0, width: 5, height: 5 } }, rest: 'more_json' }),
  'sheet/more.json': bytes({ file: 'kit.png', sprites: { later: { x: 0, y: 0, width: 7, height: 7 } } }),
  'sheet/kit.png': png(64, 64),
  'sound/click.mp3': bytes('?'),
};
const list = {
  resources: [
    { name: 'a_json', type: 'json', url: 'config/a.json' },
    { name: 'b_txt', type: 'text', url: 'b.txt' },
    { name: 'c_png', type: 'image', url: 'ui/c.png', scale9: [1, 2, 3, 4] },
    { name: 'kit_json', type: 'sheet', url: 'sheet/kit.json' },
    { name: 'more_json', type: 'sheet', url: 'sheet/more.json' },
    { name: 'click_mp3', type: 'sound', url: 'sound/click.mp3' },
    { name: 'gone_png', type: 'image', url: 'gone.png' },
  ],
  groups: { all: ['a_json', 'b_txt', 'c_png', 'kit_json', 'click_mp3'], bad: ['a_json', 'gone_png'], ui: ['c_png'] },
} satisfies Parameters<ResourceLoader['addList']>[0];

let loader: ResourceLoader;
let read: string[];
let heard: unknown[];
beforeEach(() => {
  read = [];
  heard = [];
  loader = new ResourceLoader();
  loader.addList(list);
  loader.readFile = url => {
    read.push(url);
    if (!files[url]) throw new Error(`no ${url}`);
    return files[url];
  };
});
const hear = (content: unknown, source: string) => heard.push([source, content]);
const hearGroups = () => {
  for (const type of [ResourceEvent.GROUP_PROGRESS, ResourceEvent.GROUP_COMPLETE, ResourceEvent.GROUP_ERROR]) {
    loader.on(type, ({ data }) => heard.push(`${type} ${data.group} ${data.loaded}/${data.total}`));
  }
};

test.each([
  ['a_json', { a: 1 }],
  ['config/a.json', { a: 1 }],
  ['b_txt', ''],
  ['c_png', { width: 30, height: 20, scale9: [1, 2, 3, 4] }],
  ['kit_json.ok', { width: 5, frame: { x: 2 }, source: { width: 64 } }],
  ['kit_json.later', { width: 7 }],
  ['kit_json.none', null],
  ['click_mp3', { name: 'click_mp3' }],
  ['sheet/kit.png', { width: 64 }],
  ['nowhere.png', null],
])('a resource is loaded by its name, sprite or URL: %s', (source, content) => {
  expect(loader.get(source)).toBe(null);
  loader.load(source, hear);
  const [[name, loaded]] = heard as [[string, unknown]];
  expect(name).toBe(source);
  if (content && typeof content === 'object') expect(loaded).toMatchObject(content);
  else expect(loaded).toBe(content);
  expect(loader.get(source)).toBe(loaded);
});

describe('files that travel together', () => {
  const pack = zipSync({ 'b.txt': bytes('hello'), 'ui/c.png': files['ui/c.png']! }) as Bytes;

  test('are fetched once, and again after a failure', async () => {
    loader.addList({ resources: [], groups: {}, packs: { 'some.pack': ['b.txt', 'ui/c.png'] } });
    loader.queue.retries = 0;
    loader.load('c_png', hear);
    expect(heard.splice(0)).toEqual([['c_png', null]]);
    files['some.pack'] = pack;
    loader.load('c_png', hear);
    loader.load('b_txt', hear);
    expect([heard, read]).toEqual([
      [
        ['c_png', expect.objectContaining({ width: 30 })],
        ['b_txt', 'hello'],
      ],
      ['some.pack', 'some.pack'],
    ]);
  });

  test('need no list once their pack is open', async () => {
    files['start.pack'] = pack;
    await loader.openPack('start.pack');
    expect(new TextDecoder().decode(await loader.readBytes('b.txt'))).toBe('hello');
    expect(read).toEqual(['start.pack']);
  });
});

describe('loads', () => {
  test.each([
    ['outlast a tunnel', 2500, 0, { loaded: 6, failed: 0 }],
    ['outlast a server that starts behind its gateway', 2500, 503, { loaded: 6, failed: 0 }],
    ['give up after three seconds, however many there are', 60_000, 0, { loaded: 0, failed: 6 }],
  ])('%s', async (_, tunnel, status, expected) => {
    vi.useFakeTimers();
    const end = Date.now() + tunnel;
    vi.stubGlobal('fetch', async () => {
      if (Date.now() >= end) return new Response('hello');
      if (status) return new Response('', { status });
      throw new TypeError('Failed to fetch');
    });
    loader.readFile = httpBytes;
    const count = { loaded: 0, failed: 0 };
    for (let i = 0; i < 6; i++) {
      loader.load(`http://town.test/${i}.txt`, content => count[content === null ? 'failed' : 'loaded']++);
    }
    await vi.advanceTimersByTimeAsync(3100);
    vi.unstubAllGlobals();
    vi.useRealTimers();
    expect(count).toEqual(expected);
  });

  test('are shared, limited, and started by priority; those that fail are tried again and then reported', async () => {
    const pending: { url: string; end: (bytes: Bytes) => void; fail: () => void }[] = [];
    loader.readFile = url => new Promise((end, fail) => pending.push({ url, end, fail: () => fail(new Error()) }));
    loader.priority = item => (item.url.startsWith('ui/') ? 1 : Number.NEGATIVE_INFINITY);
    loader.queue.width = 1;
    for (const name of ['a_json', 'b_txt', 'c_png', 'a_json'])
      loader.load(name, content => heard.push([name, content !== null]));
    const settle = async (end: boolean) => {
      const { url, end: succeed, fail } = pending.pop()!;
      expect(pending).toEqual([]);
      if (end) succeed(files[url]!);
      else fail();
      await new Promise(resolve => setTimeout(resolve));
      return url;
    };
    const order = [
      await settle(true),
      await settle(true),
      await settle(false),
      await settle(false),
      await settle(false),
      await settle(false),
    ];
    expect(order).toEqual(['config/a.json', 'ui/c.png', 'b.txt', 'b.txt', 'b.txt', 'b.txt']);
    expect(heard).toEqual([
      ['a_json', true],
      ['a_json', true],
      ['c_png', true],
      ['b_txt', false],
    ]);
  });

  test('of sheets need no more room than others', () => {
    loader.queue.width = 1;
    loader.load('kit_json.ok', hear);
    expect(heard).toHaveLength(1);
  });
});

describe('a group', () => {
  beforeEach(hearGroups);

  test('loads its resources, and is complete at once the next time', () => {
    loader.loadGroup('all');
    expect(heard).toEqual([...[1, 2, 3, 4, 5].map(n => `groupProgress all ${n}/5`), 'groupComplete all 5/5']);
    const before = read.length;
    loader.loadGroup('all');
    expect([heard.at(-1), read.length]).toEqual(['groupComplete all 5/5', before]);
  });

  test('reports what failed after all was tried', () => {
    loader.loadGroup('bad');
    loader.loadGroup('unknown');
    expect(heard).toEqual([
      'groupProgress bad 1/2',
      'groupProgress bad 2/2',
      'groupError bad 2/2',
      'groupError unknown 0/0',
    ]);
    expect(read.filter(url => url === 'gone.png')).toHaveLength(4);
  });

  test('gives back only what no other group needs, and loads it again when asked', () => {
    loader.loadGroup('all');
    loader.loadGroup('ui');
    const { source } = loader.get<Texture>('c_png')!;
    loader.releaseGroup('all');
    expect(['a_json', 'kit_json', 'sheet/kit.png', 'c_png'].map(name => loader.get(name) !== null)).toEqual([
      false,
      false,
      false,
      true,
    ]);
    loader.releaseGroup('ui');
    expect([loader.get('c_png'), source.released]).toEqual([null, true]);
    loader.loadGroup('ui');
    expect(loader.get<Texture>('c_png')!.source.released).toBe(false);
  });
});

test('the store tells what comes and goes, sheets with their pictures', () => {
  for (const type of [ResourceEvent.STORED, ResourceEvent.REMOVED]) {
    loader.on(type, ({ data }) => heard.push(`${type} ${data.url} ${loader.get(data.url) !== null}`));
  }
  loader.load('kit_json', () => {});
  loader.release('kit_json');
  expect(heard).toEqual([
    'stored sheet/kit.png true',
    'stored sheet/kit.json true',
    'removed sheet/kit.json true',
    'removed sheet/kit.png true',
  ]);
});

test('every path gets its version, other addresses none', async () => {
  loader.useVersions({ init: () => heard.push('init'), getVirtualUrl: url => `7/${url}` });
  loader.load('kit_json', hear);
  loader.load('https://faces.example/1.png', hear);
  await loader.readBytes('x.bin').catch(() => {});
  expect([heard[0], ...new Set(read)]).toEqual(['init', '7/sheet/kit.json', 'https://faces.example/1.png', '7/x.bin']);
});

test('pictures tell their size where nothing can draw them', () => {
  const jpeg = [0xffd8, 0xffe0, 4, 0, 0xffc0, 17, 0x0800, 0x3000, 0x4003].flatMap(word => [word >> 8, word & 255]);
  expect(decodePicture(png(3, 4))).toMatchObject({ width: 3, height: 4 });
  expect(decodePicture(new Uint8Array(jpeg))).toMatchObject({ width: 64, height: 48 });
  const webp = [...'RIFF....WEBPVP8X........'].map(c => c.charCodeAt(0)).concat([99, 1, 0, 49, 0, 0]);
  expect(decodePicture(new Uint8Array(webp), 2)).toMatchObject({ width: 178, height: 25, resolution: 2 });
  const opaque = [...'RIFF....WEBPVP8 ..........'].map(c => c.charCodeAt(0)).concat([0x80, 2, 0x70, 0x43]);
  expect(decodePicture(new Uint8Array(opaque))).toMatchObject({ width: 640, height: 880 });
});

test('a picture is in use while something below shows it', () => {
  loader.loadGroup('all');
  const [picture, sheet] = ['c_png', 'kit_json.ok'].map(name => loader.get<Texture>(name)!);
  const root = new Group();
  root.addChild(new Group()).addChild(new Sprite(picture));
  expect([picture, sheet].map(texture => picturesInUse(root).has(texture!.source))).toEqual([true, false]);
});

test('an archive is unpacked file by file', async () => {
  const zip = new ZipReader(zipSync({ '1': strToU8('eins'), 'b.txt': strToU8('zwei') }) as Bytes);
  expect([zip.names, await zip.readText('b.txt')]).toEqual([['1', 'b.txt'], 'zwei']);
  await expect(zip.read('c')).rejects.toThrow('no c');
  expect(() => new ZipReader(bytes('no zip'))).toThrow();
});
