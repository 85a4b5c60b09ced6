import type { Browser, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll } from 'vitest';
import { launchBrowser, openPhone, type Site, serveSources } from '#tools/browser';
import type {} from './page.ts';

/**
 * Opens a phone's page with the engine on it for the tests of a file, and fails those after which it has reported an
 * error. Further scripts are named by their folders in e2e.
 */
export function openKit(opened: (page: Page) => void, ...scripts: string[]): void {
  let site: Site;
  let browser: Browser;
  let check: () => void;
  beforeAll(async () => {
    [site, browser] = await Promise.all([serveSources(), launchBrowser()]);
    const phone = await openPhone(browser, `${site.url}e2e/paint/`);
    check = phone.check;
    await phone.page.waitForFunction(() => 'kit' in globalThis);
    for (const folder of scripts) {
      await phone.page.addScriptTag({ type: 'module', url: `${site.url}e2e/${folder}/page.ts` });
    }
    opened(phone.page);
  });
  afterEach(() => check());
  afterAll(async () => {
    await browser?.close();
    await site?.close();
  });
}
