import type { Figure } from '#tools/bench';
import { GameInBrowser, type Tab } from './openGame.ts';

declare const App: typeof import('#core/App').App;

const FRAMES = 300;
const ALWAYS_NIGHT = 3;
/** By then there are cars all along the road. */
const FULL_TRAFFIC = 15_000;

/** Places at rest: the city, the player at home, who breathes, blinks and waits, and the station, where a train steams. */
export async function figures(): Promise<Figure[]> {
  const game = await GameInBrowser.start();
  try {
    const phone = await game.open();
    await phone.type('LoginView', 'inputAccount', 'played');
    await phone.tap('LoginView', 'btnGou');
    await phone.tap('LoginView', 'btnStart');
    await phone.comesHome();
    const city = await measure(phone, 'the city');
    await phone.page.evaluate(mode => App.DayOrNightMgr.setDayOrNightShowState(mode, true), ALWAYS_NIGHT);
    await phone.page.waitForTimeout(FULL_TRAFFIC);
    const night = await measure(phone, 'the city by night, with its traffic', 20);
    await phone.tap('MainUIView', 'btnChangeScene');
    const home = await measure(phone, 'home');
    await phone.page.evaluate(() => void App.ViewMgr.open(App.ViewConf.ScheduleView));
    const station = await measure(phone, 'the station, with a train on its way');
    phone.check();
    return [...city, ...night, ...home, ...station];
  } finally {
    await game.close();
  }
}

async function measure(phone: Tab, scene: string, draws = 60): Promise<Figure[]> {
  // What comes later has come.
  await phone.page.waitForTimeout(4000);
  const bytes = await allocated(phone, () => watch(phone, FRAMES));
  const { times, draws: seen } = await watch(phone, FRAMES);
  times.sort((a, b) => a - b);
  return [
    { name: `${scene}: draw calls of a frame`, value: Math.max(...seen), most: draws },
    { name: 'bytes allocated by a frame', value: bytes / FRAMES, most: 30_000 },
    { name: 'ms of script in it, the median', value: times[FRAMES / 2]! },
    { name: 'the slowest of a hundred', value: times[Math.floor(FRAMES * 0.99)]! },
  ];
}

/** How long the page's own work takes in each of the next frames, and how often it asks the graphics card to draw. */
function watch({ page }: Tab, frames: number): Promise<{ times: number[]; draws: number[] }> {
  return page.evaluate(
    count =>
      new Promise(done => {
        // Several ask for the same frame: its time is what tells them apart.
        const seen = new Map<number, { ms: number; draws: number }>();
        const card = WebGL2RenderingContext.prototype;
        const { drawElements } = card;
        const next = globalThis.requestAnimationFrame;
        let calls = 0;
        let isOver = false;
        card.drawElements = function (...args) {
          calls++;
          drawElements.apply(this, args);
        };
        globalThis.requestAnimationFrame = work =>
          next(now => {
            const began = performance.now();
            calls = 0;
            work(now);
            const before = seen.get(now) ?? { ms: 0, draws: 0 };
            seen.set(now, { ms: before.ms + performance.now() - began, draws: before.draws + calls });
            // One that was still under way must not end the next count.
            if (isOver || seen.size <= count) return;
            isOver = true;
            card.drawElements = drawElements;
            globalThis.requestAnimationFrame = next;
            const list = [...seen.values()].slice(0, count);
            done({ times: list.map(({ ms }) => ms), draws: list.map(({ draws }) => draws) });
          });
      }),
    frames,
  );
}

interface Node {
  selfSize: number;
  children: Node[];
}

/** The bytes that the page asks of memory meanwhile, whether it keeps them or not. */
async function allocated({ page }: Tab, work: () => Promise<unknown>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.startSampling', {
    samplingInterval: 1024,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  });
  await work();
  const { profile } = await session.send('HeapProfiler.stopSampling');
  const sizeOf = ({ selfSize, children }: Node): number =>
    children.reduce((sum, child) => sum + sizeOf(child), selfSize);
  return sizeOf(profile.head);
}
