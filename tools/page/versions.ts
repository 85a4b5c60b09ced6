import { mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Plugin } from 'vite';
import { versionsIn } from '../world/output.ts';

/**
 * Gives the files of the built world addresses that change with their content, "<version>/<path>": browsers keep them for
 * good, and a second visit asks for nothing but the page. The page knows the versions of the packs that it asks for
 * itself; those of all other files are in the first of these packs.
 */
export function versions(world: string): Plugin {
  /** What nobody fetches by itself, since it is in a pack, has none. */
  const known = (): Record<string, number> => {
    const [all, start] = [versionsIn(world), 'packs/start.pack'];
    return { ...JSON.parse(readFileSync(join(world, 'versions.json'), 'utf8')), [start]: all[start] };
  };
  return {
    name: 'versions',
    apply: 'build',
    transformIndexHtml: html => {
      const all = known();
      const own: Record<string, number> = {};
      const numbered = html.replace(/"(packs\/[^"]+)"/g, (_, path: string) => {
        own[path] = all[path]!;
        return `"${all[path]}/${path}"`;
      });
      return numbered
        .replace('window.verData || {}', `window.verData || ${JSON.stringify(own)}`)
        .replace("window.AppVars = { res: '',", "window.AppVars = { res: '', v: 1,");
    },
    writeBundle({ dir }) {
      const all = known();
      const shell: Record<string, { size: number; version: number }> = {};
      for (const path of Object.keys(versionsIn(world))) {
        const version = all[path] ?? 0;
        const to = join(dir!, String(version), path);
        mkdirSync(dirname(to), { recursive: true });
        renameSync(join(dir!, path), to);
        shell[path] = { size: statSync(to).size, version };
      }
      // For the native shell, which fetches and keeps files by itself.
      const manifest = { baseVersion: 1, defaultPriority: 0, locales: [], versions: shell };
      writeFileSync(join(dir!, 'v.json'), JSON.stringify(manifest));
    },
  };
}
