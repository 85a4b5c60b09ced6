import { join } from 'node:path';
import { expect, test } from 'vitest';
import { launchBrowser, openPhone, serveSources } from '#tools/browser';
import { buildWorld } from '#tools/world/index';
import type {} from './avatar/page.ts';

test('every garment of the wardrobe fits the heroine', async () => {
  await buildWorld({ only: ['tables', 'skeletons'] });
  const publicDir = join(import.meta.dirname, '../.build/world');
  const [site, browser] = await Promise.all([serveSources({ publicDir }), launchBrowser()]);
  try {
    const { page, check } = await openPhone(browser, `${site.url}e2e/avatar/`);
    const warnings: string[] = [];
    page.on('console', message => message.type() === 'warning' && warnings.push(message.text()));
    await page.waitForFunction(() => 'heroine' in globalThis, null, { polling: 50, timeout: 60_000 });
    const count = await page.evaluate(async () => {
      const garments = heroine.garments();
      for (const id of garments) await heroine.wear(id);
      return garments.length;
    });
    expect(count).toBeGreaterThan(120);
    // What is missing, or has no place on her, is told on the console.
    expect(warnings.filter(text => text.includes('not drawn'))).toEqual([]);
    check();
    const [face, beside] = await page.evaluate(() => [heroine.colorAt(360, 352), heroine.colorAt(40, 40)]);
    expect([Math.min(...face!) > 180, beside]).toEqual([true, [0, 0, 0]]);
  } finally {
    await browser.close();
    await site.close();
  }
});
