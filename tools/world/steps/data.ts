/*
 * Turns the content folder into the data files of the client: tables, texts, spoken lines, plain
 * files, and at last the lists and packs that tell of them. The first builders share one path:
 * `loadFolder` reads the sources, `merge` joins their records, and the result goes to
 * `build.output`. `buildLists` reads back what the output has gathered as resources, so it has to
 * run after the steps whose files it should name.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, relative, sep } from 'node:path';
import type { ResourceData, ResourceList } from '#engine/assets/sheetFormat';
import type { Groups, Lines, Tables, Texts } from '../../../content/types.ts';
import { encodeArchive } from '../archives/cfg.ts';
import { buildPacks, planPacks, toldPacks, versionsOf } from '../archives/packs.ts';
import type { Build } from '../compile.ts';
import { filesIn, loadFolder, merge } from '../sources.ts';
import { groupsOfSkins } from './skins.ts';

/** content/tables/*.ts to the configuration archive. */
export async function buildTables(build: Build) {
  // Of two sources with the same table name the first in file order stays, and the second is noted
  // as a problem.
  const tables = merge(await loadFolder<Tables>(build.content, 'tables', build.problems), build.problems);
  const root = Object.fromEntries([...tables].map(([name, { value }]) => [name, value]));
  await build.output.file('tables', 'assets/config/config.cfg', encodeArchive(root), { type: 'bin' });
}

/** content/texts/*.ts to the text table. */
export async function buildTexts(build: Build) {
  const texts = merge(await loadFolder<Texts>(build.content, 'texts', build.problems), build.problems);
  const table = Object.fromEntries([...texts].map(([key, { value }]) => [key, value]));
  await build.output.file('texts', 'config/i18n_cn.json', JSON.stringify(table), { type: 'json' });
}

/** content/lines/*.ts to a file each. Whoever lets them speak knows where they are, so no list names them. */
export async function buildLines(build: Build) {
  // The names become parts of paths here; as `merge` keeps one entry a name, no file is written
  // twice.
  const lines = merge(await loadFolder<Lines>(build.content, 'lines', build.problems), build.problems);
  for (const [path, { value }] of lines)
    await build.output.file('lines', `assets/config/${path}.json`, JSON.stringify(value));
}

/**
 * Looked up by the exact extension, lower case included: whatever is not here goes out as `bin`.
 */
const TYPES: Record<string, ResourceData['type']> = {
  '.json': 'json',
  '.txt': 'text',
  '.png': 'image',
  '.jpg': 'image',
  '.mp3': 'sound',
};

/** content/files/** as it is. */
export async function buildFiles(build: Build) {
  const folder = join(build.content, 'files');
  await build.each(
    await filesIn(folder),
    path => path,
    async path => {
      // Forward slashes on Windows too, since this is a URL and no longer a path.
      const url = relative(folder, path).split(sep).join('/');
      await build.output.file('files', url, await readFile(path), { type: TYPES[extname(url)] ?? 'bin' });
    },
  );
}

/** The lists that the client loads first. Two groups, which it needs before all others, have lists of their own. */
export async function buildLists(build: Build) {
  // Taken before this step writes anything, so its own lists are not among the names.
  const resources = build.output.resources();
  const names = new Set(resources.map(resource => resource.name));
  const groups: ResourceList['groups'] = groupsOfSkins(await build.theme(), resources);
  for (const { file, value } of await loadFolder<Groups>(build.content, 'groups', build.problems))
    for (const [group, members] of Object.entries(value)) {
      // Names without a resource are left out of the group in any case, but count as a problem
      // only in a complete build.
      const missing = members.filter(name => !names.has(name));
      if (missing.length && build.complete)
        build.problems.add(`content/${file}`, `group "${group}" names ${missing.join(', ')}, which the world lacks`);
      const known = members.filter(name => names.has(name));
      // Adds to a group that the skins may have begun, without repeats: `a, b` joined by `b, c`
      // gives `a, b, c`.
      groups[group] = [...new Set([...(groups[group] ?? []), ...known])];
    }
  const own = ['res_ux_loading', 'res_game_core'];
  const others = Object.fromEntries(Object.entries(groups).filter(([name]) => !own.includes(name)));
  const write = (url: string, list: ResourceList) => build.output.file('lists', url, JSON.stringify(list));
  // Written even when nothing filled the group, then with an empty member list, so the file is
  // there either way.
  for (const group of own) {
    await write(`load_group/${group}.json`, { resources: [], groups: { [group]: groups[group] ?? [] } });
  }
  // The list is in a pack itself, and names the others. So are the versions.
  const [list, versions] = ['default.res.json', 'versions.json'];
  // The order matters: the list tells of the packs, so they are planned before it is written, with
  // both file names passed in ahead. The packs are built last, when the list and the versions they
  // hold exist.
  const packs = await planPacks(build, groups, [list, versions]);
  await write(list, { resources, groups: others, packs: toldPacks(packs) });
  await build.output.file('lists', versions, JSON.stringify(versionsOf(build, packs)));
  await buildPacks(build, packs);
}
