import { rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build, preview } from 'vite';
import { type RunningServer, startServer } from '#server/index';
import { launchBrowser, openPhone, type Site } from '#tools/browser';
import { buildWorld } from '#tools/world/index';

const root = resolve(import.meta.dirname, '../..');

/** The whole game as players get it, but for the local test mode: the built client in a browser, and its server. */
export class GameInBrowser {
  static async start({ minify = false } = {}): Promise<GameInBrowser> {
    await buildWorld();
    const outDir = join(root, '.build/e2e', String(process.pid));
    const [server, browser] = await Promise.all([
      startServer(),
      launchBrowser(),
      build({ root, mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true, minify } }),
    ]);
    const site = await preview({ root, build: { outDir }, preview: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
    const close = async () => {
      await site.close();
      await rm(outDir, { recursive: true });
    };
    return new GameInBrowser(server, browser, { url: site.resolvedUrls!.local[0]!, close });
  }

  private constructor(
    readonly server: RunningServer,
    readonly browser: Browser,
    readonly site: Site,
  ) {}

  /**
   * Opens the page with launch parameters; the query may ask for the stand-in of the native shell. The browser draws with
   * the processor: a small page is a fast one.
   */
  async open({ vars = {}, query = '', width = 360, height = 640 } = {}): Promise<Tab> {
    const { web, reports } = this.server.ports;
    const local = {
      phpUrl: `http://127.0.0.1:${web}/`,
      loadurl: `http://127.0.0.1:${reports}/report?appv=1.0`,
      kamaUrl: `http://127.0.0.1:${web}/k2pilot/cdk/exchange`,
    };
    const globals = { AppVars: { ...local, ...vars } };
    const { page, check } = await openPhone(this.browser, this.site.url + query, {
      width,
      height,
      pixelRatio: 1,
      globals,
    });
    return new Tab(page, check);
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.site.close();
    await this.server.close();
  }
}

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

/** A player before her phone. */
export class Tab {
  /** What the console has said. */
  readonly log: string[] = [];

  constructor(
    readonly page: Page,
    /** Throws what the page has reported as errors. */
    readonly check: () => void,
  ) {
    page.on('console', message => this.log.push(message.text()));
    // A busy machine needs its time.
    page.setDefaultTimeout(100_000);
  }

  /** Waits until a window shows. */
  async sees(window: string): Promise<void> {
    await this.page.waitForFunction(
      key => 'App' in globalThis && App.ViewMgr.isShow(key) && App.ViewMgr.getView(key)?.isShow(),
      window,
    );
  }

  /** The main screen shows, and the loading screen has left it. */
  async comesHome(): Promise<void> {
    await this.sees('MainUIView');
    await this.page.waitForFunction(() => !App.ViewMgr.isShow('LoadingView') && !App.ViewMgr.isShow('CreateRoleView'));
  }

  /** Taps a part of a window, wherever it lies, as soon as it lies still and can be tapped. */
  async tap(window: string, part: string): Promise<void> {
    await this.sees(window);
    const place = await this.page.waitForFunction(
      ([key, name]) => {
        const { ViewMgr, StageUtils } = App;
        const object = ViewMgr.getView(key!)?.part(name!);
        if (!object?.stage?.touchChildren) return null;
        const { x, y } = object.localToStage(object.width / 2, object.height / 2);
        const before = document.title;
        document.title = `${x} ${y}`;
        if (before !== document.title || !StageUtils.getTarget(x, y).isWithin(object)) return null;
        const scale = innerWidth / StageUtils.getWidth();
        return { x: x * scale, y: y * scale };
      },
      [window, part],
      { polling: 100 },
    );
    const { x, y } = (await place.jsonValue()) as { x: number; y: number };
    await this.page.mouse.click(x, y);
  }

  async type(window: string, part: string, text: string): Promise<void> {
    await this.tap(window, part);
    await this.page.keyboard.type(text);
  }
}
