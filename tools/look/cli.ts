import { existsSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { launchBrowser } from '../browser.ts';
import { projectRoot } from '../skins/parts.ts';
import { buildWorld } from '../world/index.ts';
import { bundleClient, serveClient } from './client.ts';
import { contactSheets, type Shot } from './contactSheet.ts';
import { takeFilm } from './filmSheet.ts';
import { readOrder } from './order.ts';
import type { Look, Wish } from './page.ts';
import { startPlayer } from './player.ts';
import { shiftClock } from './shiftClock.ts';

/** npm run look -- SettingView: a picture of it, in .shots/. `--help` tells more. */
declare const look: Look;

const SHOTS = join(projectRoot, '.shots');
const { names, all, args, state, film, notch, shift, player: start, width, height } = readOrder();
if (shift) shiftClock(shift);
/** Any changed skin may ask for new fonts, which take long: those of an earlier build will do. */
const fonts = existsSync(join(projectRoot, '.build/world/font/title.ttf')) ? [] : (['fonts'] as const);

const [{ script, inSources }, browser, player, { problems }] = await Promise.all([
  bundleClient(),
  launchBrowser(),
  startPlayer(start).catch(error => console.error(`Nobody plays: ${error}`)),
  // What neither shows nor sounds may wait.
  buildWorld({ only: ['sheets', 'pictures', 'clips', 'skeletons', 'sounds', 'videos', ...fonts], announce: true }),
  mkdir(SHOTS, { recursive: true }),
]);
const page = await browser.newPage({ viewport: { width, height } });
page.on('pageerror', error => problems.push(error.stack ?? error.message));
page.on('response', answer => answer.status() === 404 && problems.push(`${answer.url()} is missing`));
page.on('console', message => {
  const text = message.text();
  if ((message.type() === 'error' && !text.includes('404')) || text.includes('is left out')) problems.push(text);
});
if (shift) await page.addInitScript(shiftClock, shift);
await page.addInitScript(vars => Object.assign(globalThis, { AppVars: vars }), player?.vars ?? { res: '' });
await page.goto(await serveClient(script));

const { windows, scenes } = await page.evaluate(() => look.names());
if (!all && !names.length)
  console.log(`Windows:\n${columns(windows)}\nScenes:\n${columns(scenes)}\n--help tells more.`);
const shots: Shot[] = [];
// Scenes may leave the player behind, those of the shared rooms most of all: they come last.
const inOrder = [...windows, ...scenes.toReversed()];
const wanted = all ? inOrder : names.toSorted((a, b) => inOrder.indexOf(a) - inOrder.indexOf(b));
for (const name of wanted) {
  const shot = await take(page, { name, state, args });
  shots.push(shot);
  if (shot.path && !all) console.log(shot.path);
  for (const problem of new Set(shot.problems))
    console.error(inSources(problem.startsWith(name) ? problem : `${name}: ${problem}`));
  if (shot.problems.length) process.exitCode = 1;
}
if (all) for (const path of await contactSheets(shots)) console.log(path);
await Promise.all([browser.close(), player?.leave()]);

async function take(page: Page, wish: Wish): Promise<Shot> {
  const { name, state } = wish;
  const words = [name, state, ...(film ? ['film', ...film.taps] : [])];
  let path: string | undefined = join(SHOTS, `${words.filter(Boolean).join('-')}.png`);
  try {
    // Some scenes begin with settings of their own.
    if (notch) await page.evaluate(() => look.addNotch());
    if (film) return { name, path: await takeFilm(page, wish, film, path), problems: problems.splice(0) };
    const shown = await page.evaluate(order => look.show(order), wish);
    await page.screenshot({ path, clip: { x: 0, y: 0, width, height: Math.min(shown * (width / 720), height) } });
  } catch (error) {
    problems.push(reasonOf(error));
    path = undefined;
  }
  return { name, path, problems: problems.splice(0) };
}

/** What the page itself complains of is a sentence; a fault of the game's needs its place in the code. */
function reasonOf(error: unknown): string {
  const text = String(error).replace(/^.*?page\.evaluate: /, '');
  return text.startsWith('Error: ') ? text.split('\n')[0]!.slice('Error: '.length) : text;
}

function columns(words: string[]): string {
  const width = Math.max(...words.map(word => word.length)) + 2;
  const lines = words.toSorted().map((word, i) => word.padEnd(width) + (i % 4 === 3 ? '\n' : ''));
  return `  ${lines.join('').replaceAll('\n', '\n  ')}`.trimEnd().concat('\n');
}
