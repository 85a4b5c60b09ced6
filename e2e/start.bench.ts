import type { Bench, Figure } from '#tools/bench';
import { GameInBrowser, type Tab } from './game/openGame.ts';
import { NOT_SOUND, Traffic } from './game/traffic.ts';

/** Any file: the page itself comes when somebody looks at what it loads. */
const ELSEWHERE = 'v.json';

/** How long, and how much, until the player can log in, and from there until she is in the town. */
export const figures: Bench['figures'] = async () => {
  const game = await GameInBrowser.start({ published: true });
  try {
    return [...(await firstVisit(game)), ...(await onSlowPhone(game))];
  } finally {
    await game.close();
  }
};

async function firstVisit(game: GameInBrowser): Promise<Figure[]> {
  const tab = await game.open({ query: ELSEWHERE });
  const traffic = await Traffic.of(tab.page);
  const time = await comeToLogin(game, tab);
  const script = traffic.kilobytes(/\.js$/);
  const login = { requests: traffic.requests.length, kilobytes: traffic.kilobytes() };
  // She types, and what can be done ahead is done.
  await tab.page.waitForTimeout(5000);
  await traffic.rests(60);
  const town = traffic.kilobytes(/town\.js$/);
  const windows = traffic.kilobytes(/windows-\w+\.js$/);
  await comeHome(tab, () => traffic.reset());
  const shown = traffic.requests.filter(url => NOT_SOUND.test(url));
  const home = { requests: shown.length, kilobytes: traffic.kilobytes(NOT_SOUND) };
  await tab.page.goto(game.site.url + ELSEWHERE);
  traffic.reset();
  await comeToLogin(game, tab);
  return [
    { name: 'from the page to the login screen, ms', value: time },
    { name: 'downloaded until then, KB', value: login.kilobytes, most: 1000 },
    { name: 'in so many requests', value: login.requests, most: 8 },
    { name: 'of it the client’s script, KB', value: script, most: 250 },
    { name: 'what the features and their windows share, later, KB', value: town, most: 150 },
    { name: 'the script of all windows, later, KB', value: windows, most: 350 },
    { name: 'from the start button to the first screen, KB', value: home.kilobytes, most: 750 },
    { name: 'in so many requests', value: home.requests, most: 20 },
    { name: 'requests of a second visit, until the login', value: traffic.requests.length, most: 1 },
  ];
}

/** A processor four times slower, and a mobile network. */
async function onSlowPhone(game: GameInBrowser): Promise<Figure[]> {
  const tab = await game.open({ query: ELSEWHERE });
  const traffic = await Traffic.of(tab.page);
  await traffic.slowDown();
  const login = await comeToLogin(game, tab);
  await tab.page.waitForTimeout(5000);
  const home = await comeHome(tab);
  return [
    { name: 'on a slow phone, from the page to the login screen, ms (3,000)', value: login },
    { name: 'there, from the start button to the first screen, ms (3,500)', value: home },
  ];
}

async function comeToLogin(game: GameInBrowser, tab: Tab): Promise<number> {
  const began = performance.now();
  // From another site, as players come: the browser would clear the page before away in the middle of the start.
  await tab.page.goto(game.site.url.replace('127.0.0.1', 'localhost'));
  await tab.sees('LoginView');
  return performance.now() - began;
}

async function comeHome(tab: Tab, starts = () => {}): Promise<number> {
  await tab.type('LoginView', 'inputAccount', 'played');
  await tab.tap('LoginView', 'btnGou');
  starts();
  await tab.tap('LoginView', 'btnStart');
  const began = performance.now();
  await tab.comesHome();
  return performance.now() - began;
}
