import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { App } from '#core/App';
import { getClass } from '#core/classes';
import { clock, countObjects, frame, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { intervalsFollowClock } from '#engine/net/Interval';
import { initPlatform } from '#platform/platform';
import { loadFeatures } from '#server/features';
import { Game } from '#server/Game';
import { Store } from '#server/Store';
import { tables } from '#server/tables';
import { composeForTests } from './compose.ts';
import { logIn } from './logIn.ts';
import { ServerLine } from './ServerLine.ts';
import { worldTexts } from './texts.ts';

/** What there is of everything that a window might leave behind. */
export interface Traces {
  objects: number;
  listeners: number;
  ticks: number;
  timers: number;
  bytes: number;
}

const MINUTE = 60_000;
const samples: Record<string, () => unknown[]> = Object.assign(
  {},
  ...Object.values(import.meta.glob<{ default: object }>('../**/windowSamples.ts', { eager: true })).map(
    module => module.default,
  ),
);

/** Opens and closes windows at random for an hour by the client's clock. Gives what is there after 20 minutes and at the end. */
export async function playForAnHour(random: () => number, heapSize: () => Promise<number>) {
  globalThis.AppVars = { res: '' };
  resources.readFile = () => Promise.reject(new Error('no pictures'));
  await composeForTests();
  initPlatform();
  App._C.setTables(structuredClone(tables()) as object);
  App._T.setTexts(worldTexts());
  App.CtrlMgr.initControl();
  // Runs from the first skeleton on.
  App.DragonBonesFactory.start();
  for (const layer of Object.values(App.LayerManager)) {
    if (typeof layer === 'object') App.StageUtils.getUIStage().addChild(layer);
  }
  intervalsFollowClock();
  NewGuideMgr.getInstance().bOpenGuide = false;
  ServerLine.game = new Game(new Store(), await loadFeatures());
  Object.assign(globalThis, { WebSocket: ServerLine });
  logIn(ServerLine.game as Game, 'played');
  // Toasts have a layer of their own from the first one on.
  App.TipsCtrl.popTip('一小时，三千扇门');
  const entries = Object.values(App.ViewConf).filter(entry => getClass(entry.ClassName));
  const pick = () => entries[Math.floor(random() * entries.length)]!;
  let opened = 0;

  const playUntil = async (minutes: number): Promise<Traces> => {
    while (clock.now < minutes * MINUTE) {
      const entry = pick();
      if (App.ViewMgr.open(entry, samples[entry.key]?.())) opened++;
      for (let left = random() * 2000; left > 0; left -= 50) frame(50);
      App.ViewMgr.close(pick().key);
      if (random() < 0.1) App.ViewMgr.closeAll();
    }
    App.ViewMgr.closeAll();
    for (let i = 0; i < 100; i++) frame(50);
    return {
      objects: countObjects(),
      listeners: stage.listenerCount + resources.listenerCount,
      ticks: clock.listenerCount,
      timers: App.TimerMgr.count,
      bytes: await heapSize(),
    };
  };
  const before = await playUntil(20);
  return { before, after: await playUntil(60), opened, kinds: entries.length };
}
