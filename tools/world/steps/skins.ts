import { relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { ResourceData } from '#engine/assets/sheetFormat';
import { exportTheme, type Theme } from '#engine/skin/theme';
import { encodeArchive } from '../archives/cfg.ts';
import type { Build } from '../compile.ts';
import { filesIn } from '../sources.ts';
import { firstSkins } from './first.ts';

/** The client's skins to the theme archive, and those that are needed before the login to one of their own. */
export async function buildTheme(build: Build) {
  const theme = await build.theme();
  await build.output.file('skins', 'gameUx.cfg', encodeArchive(theme), { type: 'bin' });
  await build.output.file('skins', 'first/gameUx.cfg', encodeArchive(firstSkins(theme)));
}

/**
 * Every *.skin.tsx registers its skins when it is imported. They come by name, not as they were loaded: unchanged skins make
 * an unchanged file, which nobody downloads again.
 */
export async function loadSkins(build: Build): Promise<Theme> {
  const files = await filesIn(build.src, name => name.endsWith('.skin.tsx'));
  await build.each(
    files,
    file => `src/${relative(build.src, file)}`,
    file => import(pathToFileURL(file).href),
  );
  return Object.fromEntries(Object.entries(exportTheme()).sort(([a], [b]) => (a < b ? -1 : 1)));
}

/** For each skin "MailViewSkin" the group "res_ux_MailView": the sheets and pictures that it and its parts name. */
export function groupsOfSkins(theme: Theme, resources: ResourceData[]): Record<string, string[]> {
  const names = new Set(resources.map(resource => resource.name));
  const byUrl = new Map(resources.map(resource => [resource.url, resource.name]));
  const visit = (value: unknown, found: Set<string>, seen: Set<string>) => {
    if (typeof value === 'string') {
      const name = byUrl.get(value) ?? value.split('.')[0]!;
      if (names.has(name)) found.add(name);
    } else if (value && typeof value === 'object') {
      const { class: part } = value as { class?: unknown };
      const skin = `${part}Skin`;
      if (part && theme[skin] && !seen.has(skin)) visit(theme[skin], found, seen.add(skin));
      for (const member of Object.values(value)) visit(member, found, seen);
    }
  };
  const groups: Record<string, string[]> = {};
  for (const [skin, data] of Object.entries(theme)) {
    const found = new Set<string>();
    visit(data, found, new Set([skin]));
    if (found.size) groups[`res_ux_${skin.replace(/Skin$/, '')}`] = [...found].sort();
  }
  return groups;
}
