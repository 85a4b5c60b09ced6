import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import type { Start } from '#server/feature';
import { launchBrowser } from '../browser.ts';
import { projectRoot } from '../skins/parts.ts';
import { buildWorld } from '../world/index.ts';
import { bundleClient, serveClient } from './client.ts';
import { contactSheets, type Shot } from './contactSheet.ts';
import type { Look, Wish } from './page.ts';
import { startPlayer } from './player.ts';

/**
 * Pictures of what the client shows, in .shots/:
 *
 *   npm run look -- MailView --args '[2]'       a window, opened for a demo player
 *   npm run look -- MailItemSkin --state down   a skin
 *   npm run look -- slots buttons               scenes of the files *.look.tsx
 *   npm run look -- --all                       every window and scene, small
 *
 *   --player new       somebody who has just begun; else one who has played for weeks
 *   --size 720x1560    another screen
 */
declare const look: Look;

const SHOTS = join(projectRoot, '.shots');
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    all: { type: 'boolean' },
    args: { type: 'string' },
    player: { type: 'string', default: 'played' },
    size: { type: 'string', default: '720x1280' },
    state: { type: 'string' },
  },
});
const [width = 720, height = 1280] = values.size.split('x').map(Number);

const [script, browser, player, { problems }] = await Promise.all([
  bundleClient(),
  launchBrowser(),
  startPlayer(values.player as Start).catch(error => console.error(`Nobody plays: ${error}`)),
  // What nobody sees may wait.
  buildWorld({ only: ['sheets', 'pictures', 'skeletons', 'videos'] }),
  mkdir(SHOTS, { recursive: true }),
]);
const page = await browser.newPage({ viewport: { width, height } });
page.on('pageerror', error => problems.push(error.stack ?? error.message));
page.on('response', answer => answer.status() === 404 && problems.push(`${answer.url()} is missing`));
page.on('console', message => {
  const text = message.text();
  if ((message.type() === 'error' && !text.includes('404')) || text.includes('is left out')) problems.push(text);
});
await page.addInitScript(vars => Object.assign(globalThis, { AppVars: vars }), player?.vars ?? { res: '' });
await page.goto(await serveClient(script));

const names = values.all ? await page.evaluate(() => look.names()) : positionals;
if (!names.length) console.log(`Name a skin or one of: ${(await page.evaluate(() => look.names())).join(' ')}`);
const shots: Shot[] = [];
for (const name of names) {
  const shot = await take(page, { name, state: values.state, args: values.args && JSON.parse(values.args) });
  shots.push(shot);
  if (shot.path && !values.all) console.log(shot.path);
  for (const problem of shot.problems) console.error(`${name}: ${problem}`);
  if (shot.problems.length) process.exitCode = 1;
}
if (values.all) for (const path of await contactSheets(shots)) console.log(path);
await Promise.all([browser.close(), player?.leave()]);

async function take(page: Page, wish: Wish): Promise<Shot> {
  const { name, state } = wish;
  let path: string | undefined = join(SHOTS, `${[name, state].filter(Boolean).join('-')}.png`);
  try {
    const shown = await page.evaluate(order => look.show(order), wish);
    await page.screenshot({ path, clip: { x: 0, y: 0, width, height: Math.min(shown * (width / 720), height) } });
  } catch (error) {
    problems.push(error instanceof Error ? error.message : String(error));
    path = undefined;
  }
  return { name, path, problems: problems.splice(0) };
}
