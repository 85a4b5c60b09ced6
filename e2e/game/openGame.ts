import { join, resolve } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build, preview } from 'vite';
import { type RunningServer, startServer } from '#server/index';
import { launchBrowser, openPhone, type Site } from '#tools/browser';
import { buildWorld } from '#tools/world/index';

const root = resolve(import.meta.dirname, '../..');

/**
 * The whole game as players get it, but for the local test mode: the built client in a browser, and its server. Stage
 * and page have the same measure, so that a place in a picture of the page is a place on the stage.
 */
export class GameInBrowser {
  static async start(): Promise<GameInBrowser> {
    await buildWorld();
    const outDir = join(root, '.build/e2e', String(process.pid));
    const [server, browser] = await Promise.all([
      startServer(),
      launchBrowser(),
      build({ root, mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true, minify: false } }),
    ]);
    const site = await preview({ root, build: { outDir }, preview: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
    return new GameInBrowser(server, browser, { url: site.resolvedUrls!.local[0]!, close: () => site.close() });
  }

  private constructor(
    readonly server: RunningServer,
    readonly browser: Browser,
    readonly site: Site,
  ) {}

  /** Opens the page with launch parameters; the query may ask for the stand-in of the native shell. */
  async open({ vars = {}, query = '', width = 720, height = 1280 } = {}): Promise<{ page: Page; check(): void }> {
    const { web, reports } = this.server.ports;
    const local = {
      phpUrl: `http://127.0.0.1:${web}/`,
      loadurl: `http://127.0.0.1:${reports}/report?appv=1.0`,
      kamaUrl: `http://127.0.0.1:${web}/k2pilot/cdk/exchange`,
    };
    return openPhone(this.browser, this.site.url + query, {
      width,
      height,
      pixelRatio: 1,
      globals: { AppVars: { ...local, ...vars } },
    });
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.site.close();
    await this.server.close();
  }
}
