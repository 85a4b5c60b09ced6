import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { zipSync } from 'fflate';
import type { Groups, Lines, Skeleton } from '#content/types';
import type { Bytes, Later } from '#engine/assets/files';
import type { ResourceList } from '#engine/assets/sheetFormat';
import { exportTheme, hasSkin } from '#engine/skin/theme';
import { tables } from '#server/tables';
import { encodeArchive } from '#tools/world/archives/cfg';
import { encodePartArchive } from '#tools/world/archives/partArchive';
import { worldTexts } from './texts.ts';

const groups = import.meta.glob<{ default: Groups }>('../../content/groups/*.ts', { eager: true });
const lines = import.meta.glob<{ default: Lines }>('../../content/lines/*.ts', { eager: true });
/** Those that come as loose files, by their folders: the interface's, and effects. */
const skeletons = import.meta.glob<{ default: Skeleton[] }>('../../content/skeletons/{ui,effect}/*.ts', {
  eager: true,
});
const FILES = join(import.meta.dirname, '../../content/files');

/**
 * The demo world as the client loads it, made from its sources in memory. Pictures are only as large as they must be:
 * nobody looks at them.
 */
export class WorldFiles {
  private readonly files = new Map<string, Bytes>();

  constructor() {
    const list: ResourceList = {
      resources: [],
      groups: Object.assign({}, ...Object.values(groups).map(g => g.default)),
    };
    const add = (url: string, content: string | object, type: ResourceList['resources'][number]['type']) => {
      this.files.set(url, toBytes(content));
      list.resources.push({ name: url.split('/').pop()!.replace('.', '_'), type, url });
    };
    add('assets/config/config.cfg', encodeArchive(tables()), 'bin');
    add('config/i18n_cn.json', JSON.stringify(worldTexts()), 'json');
    for (const file of readdirSync(FILES, { recursive: true, encoding: 'utf8' })) {
      if (/\.(json|txt)$/.test(file))
        add(file, readFileSync(join(FILES, file)), file.endsWith('txt') ? 'text' : 'json');
    }
    for (const [path, said] of Object.values(lines).flatMap(file => Object.entries(file.default)))
      this.files.set(`assets/config/${path}.json`, toBytes(JSON.stringify(said)));
    for (const [file, { default: list }] of Object.entries(skeletons)) {
      for (const { data, sprites } of list) {
        const base = `assets/dragon/${file.split('/').at(-2)}/${data.name}`;
        const SubTexture = Object.keys(sprites).map(name => ({ name, x: 0, y: 0, width: 1, height: 1 }));
        add(`${base}_ske.json`, data, 'json');
        add(
          `${base}_tex.json`,
          { name: data.name, imagePath: `${data.name}_tex.png`, width: 1, height: 1, SubTexture },
          'json',
        );
        add(`${base}_tex.png`, EMPTY, 'image');
      }
    }
    const known = new Set(list.resources.map(resource => resource.name));
    for (const name of new Set(Object.values(list.groups).flat())) {
      if (known.has(name)) continue;
      if (name.endsWith('_bin'))
        list.resources.push({ name, type: 'bin', url: `assets/dragon/entity/${name.replace('_bin', '.bin')}` });
      else if (name.endsWith('_json'))
        add(`sheet/${name.slice(0, -5)}.json`, '{"file":"empty.png","sprites":{}}', 'sheet');
      else add(`picture/${name.replace(/_(?=[^_]*$)/, '.')}`, EMPTY, 'image');
    }
    hasSkin('');
    for (const at of ['', 'first/']) this.files.set(`${at}gameUx.cfg`, encodeArchive(exportTheme()) as Bytes);
    this.files.set('default.res.json', toBytes(JSON.stringify(list)));
    for (const group of ['res_ux_loading', 'res_game_core'])
      this.files.set(`load_group/${group}.json`, toBytes('{"resources":[],"groups":{}}'));
    for (const other of [
      'sheet/empty.png',
      ...['', 'first/'].flatMap(at => [`font/${at}syht.ttf`, `font/${at}title.ttf`]),
    ])
      this.files.set(other, EMPTY);
    this.files.set('packs/start.pack', zipSync({}) as Bytes);
  }

  /** Other contents than the world's for some files: broken ones, or ones that arrive later. Null: the file is gone. */
  readonly instead: Record<string, Later<Bytes> | null> = {};

  readonly read = (url: string): Later<Bytes> => {
    const own = ON_THE_MAP.find(([name]) => name.test(url))?.[1] ?? this.files.get(url);
    const file = url in this.instead ? this.instead[url] : (own ?? avatarPart(url));
    if (!file) throw new Error(`404: ${url}`);
    return file;
  };
}

/** The avatar and all her clothes are skeletons without anything to see. */
function avatarPart(url: string): Bytes | undefined {
  const name = /^assets\/dragon\/entity\/(?:part\/)?(\w+)\.bin$/.exec(url)?.[1];
  if (!name) return undefined;
  const armature = { name, bone: [{ name: 'ground' }], slot: [], skin: [{ slot: [] }], animation: [{ name: 'idle' }] };
  return encodePartArchive({
    [`${name}_ske.json`]: toBytes({ name, armature: [armature] }),
    [`${name}_tex.json`]: toBytes({ name, imagePath: '', width: 1, height: 1, SubTexture: [] }),
    [`${name}_tex.png`]: EMPTY,
  }) as Bytes;
}

function toBytes(content: string | object): Bytes {
  if (content instanceof Uint8Array) return content as Bytes;
  return new TextEncoder().encode(typeof content === 'string' ? content : JSON.stringify(content));
}

/** As much of a PNG picture as says how large it is. */
function picture(width: number, height: number): Bytes {
  const bytes = new Uint8Array(24);
  bytes.set([0x89, 0x50, 0x4e, 0x47]);
  const view = new DataView(bytes.buffer);
  view.setUint32(16, width);
  view.setUint32(20, height);
  return bytes;
}
const EMPTY = picture(1, 1);
/** What is tapped there is as large as its picture. */
const ON_THE_MAP: readonly [name: RegExp, picture: Bytes][] = [
  [/\/build_\w+\.png$/, picture(300, 400)],
  [/\/airShip\.png$/, picture(376, 140)],
];
