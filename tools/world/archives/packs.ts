import { readFile, stat } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type Zippable, zipSync } from 'fflate';
import type { Packs } from '../../../content/types.ts';
import { hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import { versionOf } from '../output.ts';
import { ZIP_OPTIONS } from './cfg.ts';

/** Bytes. A larger file of a folder comes on its own: it may not be needed. Of several scenes only one is shown. */
const SMALL = 64_000;
const SMALL_SCENE = 35_000;
/** The small files of an interface's folder travel together as long as they are no more than this. */
const LIGHT = 300_000;
/** What has the number of a single thing in its name is needed with that thing. */
const OF_ONE_THING = /\d{4,}[^/]*$/;
/** Asked for before any list has been read. */
const START = 'start';
const PACKED = /\.(png|jpg|webp|mp3|ttf|bin|cfg)$/;

/** The packs by their URL, each with its files. Groups are those of the resource lists; some files are still `to come`. */
export async function planPacks(
  build: Build,
  groups: Record<string, string[]>,
  toCome: string[],
): Promise<Map<string, string[]>> {
  const source = join(build.content, 'packs.ts');
  if (!(await stat(source).catch(() => null))) return new Map();
  const { packs, folders } = ((await import(pathToFileURL(source).href)) as { default: Packs }).default;
  const urls = [...new Set([...toCome, ...build.output.urls()])];
  const byName = new Map(build.output.resources().map(({ name, url }) => [name, url]));
  const filesOf = (name: string) => [
    ...(groups[name] ?? []).flatMap(member => withPicture(byName.get(member)!)),
    ...urls.filter(url => url === name || dirname(url) === name),
  ];

  const taken = new Set<string>();
  const plan = new Map<string, string[]>();
  const add = (name: string, files: string[]) => {
    const own = [...new Set(files)].filter(url => !taken.has(url));
    for (const url of own) taken.add(url);
    if (own.length > 1) plan.set(urlOf(name), own);
  };
  for (const [name, members] of Object.entries(packs)) add(name, members.flatMap(filesOf));
  for (const folder of new Set(urls.map(dirname))) {
    const isNamed = folders.includes(folder);
    if (!isNamed && !folder.startsWith('assets/ui/')) continue;
    const files = filesOf(folder).filter(url => !taken.has(url) && (isNamed || !OF_ONE_THING.test(url)));
    const sizes = await Promise.all(files.map(async url => [url, await sizeOf(build, url)] as const));
    const small = sizes.filter(([url, size]) => size < (url.endsWith('.jpg') ? SMALL_SCENE : SMALL));
    const total = small.reduce((sum, [, size]) => sum + size, 0);
    if (isNamed || total <= LIGHT)
      add(
        folder.replaceAll('/', '_'),
        small.map(([url]) => url),
      );
  }
  // A skeleton, a clip or a sheet is of no use without its picture.
  const baseOf = (url: string) => url.replace(/(_(ske|tex))?\.\w+$/, '');
  for (const base of new Set(urls.filter(isPart).map(baseOf))) {
    const files = urls.filter(url => isPart(url) && baseOf(url) === base);
    add(base.replace('assets/', '').replaceAll('/', '_'), files);
  }
  return plan;
}

const isPart = (url: string) => /^assets\/(mc|sheet|dragon\/(ui|npc|effect|scene_building))\//.test(url);

/** Writes the packs whose files have changed. */
export async function buildPacks(build: Build, plan: Map<string, string[]>): Promise<void> {
  await build.output.keepOnly('packs', new Set(plan.keys()));
  await build.each(
    [...plan],
    ([pack]) => pack,
    async ([pack, urls]) => {
      await build.output.files('packs', keyOf(build, urls), { [pack]: {} }, async () => {
        const entries: Zippable = {};
        for (const url of urls) {
          const content = await readFile(join(build.output.folder, url));
          entries[url] = [content, { level: PACKED.test(url) ? 0 : 9 }];
        }
        return { [pack]: zipSync(entries, ZIP_OPTIONS) };
      });
    },
  );
}

/** Of all files that are fetched by themselves, as the client puts them into addresses; it needs the first pack before. */
export function versionsOf(build: Build, plan: Map<string, string[]>): Record<string, number> {
  const packed = new Set([...plan.values()].flat());
  const single = build.output.urls().filter(url => !packed.has(url) && !url.startsWith('packs/'));
  const others = Object.entries(toldPacks(plan)).map(([pack, urls]) => [pack, keyOf(build, urls)] as const);
  const keys = [...single.map(url => [url, build.output.keyOf(url)] as const), ...others];
  return Object.fromEntries(keys.map(([url, key]) => [url, versionOf(key)]));
}

const keyOf = (build: Build, urls: string[]) => hash(...urls.flatMap(url => [url, build.output.keyOf(url)]));

const urlOf = (name: string) => `packs/${name}.pack`;

/** The first one tells of the others, not of itself. */
export const toldPacks = (plan: Map<string, string[]>) =>
  Object.fromEntries([...plan].filter(([url]) => url !== urlOf(START)));

/** A sheet's picture lies beside it, and no list names it. */
const withPicture = (url: string) => (url.startsWith('assets/sheet/') ? [url, url.replace(/\.json$/, '.webp')] : [url]);

const sizeOf = async (build: Build, url: string) => (await stat(join(build.output.folder, url))).size;
