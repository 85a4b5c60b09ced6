import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import type { Page } from 'playwright-core';
import { build, type Plugin, type Rolldown } from 'vite';
import type { LaunchParams } from '#core/AppVars';
import { projectRoot } from '../skins/parts.ts';

const WORLD = join(projectRoot, '.build/world');
const ADDRESS = 'http://look.test/';
const PAGE = `<!doctype html><meta charset="utf-8" />
<style>html, body, #game { margin: 0; width: 100%; height: 100%; overflow: hidden }</style>
<div id="game"></div><script type="module" src="/client.js"></script>`;

/** The client and all skins as one script: a second, where hundreds of files would take the browser many. */
export async function bundleClient(): Promise<string> {
  const result = await build({
    root: projectRoot,
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    build: {
      write: false,
      minify: false,
      target: 'esnext',
      rolldownOptions: {
        input: join(projectRoot, 'tools/look/page.ts'),
        output: { codeSplitting: false },
        shimMissingExports: true,
      },
    },
    plugins: [unfinished],
  });
  const { output } = result as Rolldown.RolldownOutput;
  return output[0].code;
}

/** Others are at work: what they have not written yet fails when it is used, not before. */
const unfinished: Plugin = {
  name: 'unfinished',
  enforce: 'post',
  async resolveId(id, importer) {
    if (!/^[.#]/.test(id) || !importer) return null;
    return (await this.resolve(id, importer, { skipSelf: true })) ?? `\0missing:${id}`;
  },
  load: id => (id.startsWith('\0missing:') ? 'export default undefined' : null),
};

/** Opens the client in a page, with the demo world as its files. */
export async function openClient(page: Page, script: string, vars: LaunchParams = { res: '' }): Promise<void> {
  await page.addInitScript(params => Object.assign(globalThis, { AppVars: params }), vars);
  await page.route(`${ADDRESS}**`, async route => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: PAGE });
    if (pathname === '/client.js') return route.fulfill({ contentType: 'text/javascript', body: script });
    const body = await readFile(join(WORLD, pathname)).catch(() => null);
    return body ? route.fulfill({ contentType: TYPES[extname(pathname)], body }) : route.fulfill({ status: 404 });
  });
  await page.goto(ADDRESS);
}

const TYPES: Record<string, string> = { '.json': 'application/json', '.png': 'image/png', '.jpg': 'image/jpeg' };
