import { existsSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type InlineConfig } from 'vite';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The browser's program: the setting CHROMIUM, or the first on PATH. */
export function findChromium(): string {
  const set = process.env.CHROMIUM;
  if (set) {
    if (existsSync(set)) return set;
    throw new Error(`The setting CHROMIUM names no file: ${set}`);
  }
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) if (existsSync(join(folder, name))) return join(folder, name);
  }
  throw new Error('No Chromium found: install it (Debian: apt-get install chromium) or set CHROMIUM to its path');
}

/** Starts a browser that draws WebGL with the processor: slow, but the same everywhere. */
export function launchBrowser(args: string[] = []): Promise<Browser> {
  return chromium.launch({
    executablePath: findChromium(),
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--mute-audio', ...args],
  });
}

export interface Site {
  /** Ends in "/". */
  url: string;
  close(): Promise<void>;
}

/** Serves the project's sources on a free port. */
export async function serveSources(config: InlineConfig = {}): Promise<Site> {
  const server = await createServer({
    root: resolve(import.meta.dirname, '..'),
    logLevel: 'warn',
    // Nothing reloads a page that is being tested.
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    ...config,
  });
  await server.listen();
  const address = server.httpServer!.address();
  if (!address || typeof address === 'string') throw new Error('The server has no port');
  return { url: `http://127.0.0.1:${address.port}/`, close: () => server.close() };
}

/** A phone's page, which finds the `globals` when it begins. Its errors are thrown by `check`, so that no test passes over them. */
export async function openPhone(
  browser: Browser,
  url: string,
  { width = 360, height = 640, pixelRatio = 2, globals = {} } = {},
): Promise<{ page: Page; check(): void }> {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: pixelRatio, hasTouch: true });
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.stack ?? error.message));
  page.on('console', message => message.type() === 'error' && errors.push(message.text()));
  await page.addInitScript(values => Object.assign(window, values), globals);
  await page.goto(url);
  return {
    page,
    check() {
      if (errors.length > 0) throw new Error(`The page reported:\n${errors.join('\n')}`);
    },
  };
}
