import { join } from 'node:path';
import { normalizePath, type Plugin, type ViteDevServer } from 'vite';
import type { Theme } from '#engine/skin/theme';
import { collectSkins } from './collect.ts';
import { projectRoot, writeParts } from './parts.ts';

const NAME = 'virtual:skins';
const RESOLVED = `\0${NAME}`;

/**
 * `import theme from 'virtual:skins'` gives all skins straight from their sources while developing, and null in the
 * built client, which loads them with the theme archive.
 *
 * A changed skin is registered in the running page, which then gets the event "skinschange" with the skins' names.
 * Whoever can open the windows anew prevents its default: a reload of the page.
 */
export function skins(): Plugin {
  let server: ViteDevServer | undefined;
  let theme: Theme = {};

  async function evaluate(): Promise<Theme> {
    const before = theme;
    // Vite itself reports the broken ones, which stay as they were before.
    theme = (await collectSkins(projectRoot, file => server!.ssrLoadModule(file))).theme;
    writeParts(theme);
    return Object.fromEntries(
      Object.entries(theme).filter(([name, skin]) => JSON.stringify(skin) !== JSON.stringify(before[name])),
    );
  }

  return {
    name: 'skins',
    configureServer(started) {
      server = started;
      let pause: NodeJS.Timeout | undefined;
      server.watcher.on('all', (_, file) => {
        // Only skins and what they are made of are loaded on this side.
        const known = started.environments.ssr.moduleGraph.getModulesByFile(normalizePath(file))?.size;
        if (!known && !file.endsWith('.skin.tsx')) return;
        clearTimeout(pause);
        pause = setTimeout(async () => {
          const changed = await evaluate();
          if (!Object.keys(changed).length) return;
          const { moduleGraph, hot } = started.environments.client;
          // A page that is loaded later must not get the former theme.
          const module = moduleGraph.getModuleById(RESOLVED);
          if (module) moduleGraph.invalidateModule(module);
          hot.send('skins:changed', changed);
        }, 20);
      });
    },
    // Vite would speak of a page to reload.
    hotUpdate() {
      if (this.environment.name === 'ssr') return [];
    },
    resolveId: id => (id === NAME ? RESOLVED : undefined),
    async load(id) {
      if (id !== RESOLVED) return;
      if (!server) return 'export default null;';
      await evaluate();
      const page = join(projectRoot, 'tools/skins/page.ts');
      return `import ${JSON.stringify(page)};\nexport default ${JSON.stringify(theme)};`;
    },
  };
}
