import { readFileSync } from 'node:fs';
import type { Browser, Page, Route } from 'playwright-core';
import { transformWithOxc } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type RunningServer, startServer } from '#server/index';
import { launchBrowser, openPhone, type Site, serveSources } from '#tools/browser';
import { buildWorld } from '#tools/world/index';

let server: RunningServer;
let site: Site;
let browser: Browser;
beforeAll(async () => {
  await buildWorld();
  [server, site, browser] = await Promise.all([startServer(), serveSources(), launchBrowser()]);
});
afterAll(() => Promise.all([server.close(), site.close(), browser.close()]));

test('the page starts the client, which takes the place of its cover', async () => {
  const phone = await openPhone(browser, site.url);
  await phone.page.waitForFunction(() => !document.getElementById('cover'), null, { timeout: 100_000 });
  await phone.page.waitForTimeout(1000);
  phone.check();
  expect(await phone.page.evaluate(() => AppVars.pf)).toBe('k2pilot');
});

/** A file travels until the function is called; that is how its journey ends. */
async function holdBack(page: Page, file: string, end: (route: Route) => Promise<void>): Promise<() => void> {
  let go = () => {};
  const journey = new Promise<void>(resolve => {
    go = resolve;
  });
  await page.route(file, async route => {
    await journey;
    await end(route);
  });
  return go;
}

test('on a slow line the cover stays until the first screen has its pictures', async () => {
  const page = await browser.newPage();
  const arrive = await holdBack(page, '**/login.pack*', route => route.continue());
  await page.goto(site.url);
  await page.waitForFunction('globalThis.App?.ViewMgr.openViews().length', null, { timeout: 100_000 });
  await page.waitForTimeout(600);
  expect(await page.evaluate('cover()?.style.opacity')).toBe('');
  arrive();
  await page.waitForFunction(() => !document.getElementById('cover'));
  await page.close();
});

test('another try is offered when nothing has arrived for half a minute, not while parts of the game still come', async () => {
  const page = await browser.newPage();
  await page.clock.install();
  await page.route('**/main.ts', () => {});
  await page.goto(site.url, { waitUntil: 'commit' });
  await page.getByText('花序小城').waitFor();
  const isOffered = async () => {
    await page.clock.runFor(20_000);
    return page.getByRole('button').isVisible();
  };
  const offers = [await isOffered()];
  await page.evaluate(async () => {
    const arrival = new Promise(resolve => new PerformanceObserver(resolve).observe({ entryTypes: ['resource'] }));
    await fetch(location.href);
    await arrival;
  });
  offers.push(await isOffered(), await isOffered());
  expect(offers).toEqual([false, false, true]);
  await page.close();
});

test('another try is offered at once when the game’s script is lost, not when one of the host’s is', async () => {
  const page = await browser.newPage();
  const lose = await holdBack(page, '**/main.ts', script => script.abort());
  await page.route('**/statistics.js', script => script.abort());
  await page.goto(site.url, { waitUntil: 'commit' });
  await page.getByText('花序小城').waitFor();
  await page.evaluate(async () => {
    const script = Object.assign(document.createElement('script'), { src: 'statistics.js' });
    const lost = new Promise(resolve => script.addEventListener('error', resolve));
    document.head.append(script);
    await lost;
  });
  expect(await page.getByRole('button').isVisible()).toBe(false);
  lose();
  await page.getByRole('button').waitFor({ timeout: 20_000 });
  await page.close();
});

test('a browser without WebGL, or too old for the script, says that it draws no town, and offers no other try', async () => {
  const blind = await launchBrowser(['--disable-3d-apis']);
  const old = await browser.newPage();
  await old.addInitScript(() => void Reflect.deleteProperty(AbortSignal, 'timeout'));
  // On a slow line the script is long in coming.
  await old.route('**/main.ts', () => {});
  for (const page of [await blind.newPage(), old]) {
    await page.goto(site.url, { waitUntil: 'commit' });
    // Before the page loses its patience with the network.
    await page.getByText('画不出').waitFor({ timeout: 25_000 });
    expect(await page.getByRole('button').count()).toBe(0);
  }
  // Some of them begin the game, but log nobody in.
  expect(await old.evaluate('onGameShown(), cover().style.opacity')).toBe('');
  await blind.close();
});

test('browsers too old for the game can read the page’s own script', async () => {
  const [, script] = /<script>(.*?)<\/script>/s.exec(readFileSync('index.html', 'utf8'))!;
  const [old, today] = await Promise.all(
    ['es2018', 'esnext'].map(target => transformWithOxc(script!, 'page.js', { target })),
  );
  expect(old!.code).toBe(today!.code);
});
