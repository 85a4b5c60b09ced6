import type { Figure } from '#tools/bench';
import { GameInBrowser, type Tab } from './game/openGame.ts';
import { NOT_SOUND, Traffic } from './game/traffic.ts';

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

/** Milliseconds after which a place has asked for what it shows at first. */
const CALM = 500;
/** They belong to the start and to the first evening's story. */
const OF_THE_START = ['LoginView', 'LoadingView', 'ClientDressUpView'];
/** What comes one by one with what she owns and whom she knows, and music. */
const OF_SINGLE_THINGS = /\/(icon|heads|part|sound)\//;

/** What the player's phone downloads when she opens a place for the first time. The most by any of them counts. */
export async function figures(): Promise<Figure[]> {
  const game = await GameInBrowser.start({ published: true });
  try {
    const tab = await game.open();
    const traffic = await Traffic.of(tab.page);
    await tab.type('LoginView', 'inputAccount', 'played');
    await tab.tap('LoginView', 'btnGou');
    await tab.tap('LoginView', 'btnStart');
    await tab.comesHome();
    // The whole fonts and the other windows' script come while nobody waits.
    await tab.page.waitForTimeout(4000);
    await traffic.rests(60);
    const places: { key: string; kilobytes: number; requests: number }[] = [];
    for (const key of await placesOf(tab)) {
      traffic.reset();
      if (!(await open(tab, key, traffic))) continue;
      const own = traffic.requests.filter(url => !OF_SINGLE_THINGS.test(url));
      places.push({ key, kilobytes: traffic.kilobytes(NOT_SOUND), requests: own.length });
    }
    const figure = (name: string, value: 'kilobytes' | 'requests', budget: number): Figure => {
      const first = places.toSorted((a, b) => b[value] - a[value]).slice(0, 3);
      const named = first.map(place => `${place.key} ${Math.round(place[value])}`).join(', ');
      return { name: `${name} (${named})`, value: first[0]![value], most: budget };
    };
    return [
      { name: 'places opened', value: places.length },
      figure('the most KB that one downloads', 'kilobytes', 600),
      figure('the most requests, but for single things', 'requests', 6),
    ];
  } finally {
    await game.close();
  }
}

/** The windows that fill the screen. */
function placesOf({ page }: Tab): Promise<string[]> {
  return page.evaluate(others => {
    const entries = Object.values(App.ViewConf);
    return entries.filter(({ key, isFullScreen }) => isFullScreen && !others.includes(key)).map(({ key }) => key);
  }, OF_THE_START);
}

/** False for one that isn't there without being told more. */
async function open({ page }: Tab, key: string, traffic: Traffic): Promise<boolean> {
  const isOpen = await page.evaluate(wanted => {
    const entry = App.ViewConf[wanted as keyof typeof App.ViewConf];
    return App.ViewMgr.open(entry) !== null;
  }, key);
  if (!isOpen) return false;
  await page.waitForTimeout(CALM);
  await traffic.rests();
  await page.evaluate(wanted => App.ViewMgr.close(wanted), key);
  await page.waitForTimeout(300);
  return true;
}
