import './firstPacks.ts';
import theme from 'virtual:skins';
import { clock, stage } from '#engine';
import { pageHook } from '#engine/host/page';
import { startEngine } from '#engine/paint/start';
import { hookErrors } from '#platform/errorHook';
import { logUrls } from '#platform/logUrls';
import { DESIGN, Main } from '#platform/Main';
import { compose } from './compose.ts';
import { App } from './core/App.ts';

compose();
hookErrors();
Object.assign(globalThis, { logUrls, shareSuccess() {} });
// For the browser's console, and for tests that play in one.
const isTest = import.meta.env.MODE !== 'production';
if (isTest) Object.assign(globalThis, { App });

async function start(): Promise<void> {
  if (isTest) {
    // "?shell" or "?shell=account": the game as in the app for phones.
    const account = new URLSearchParams(location.search).get('shell');
    if (account !== null) (await import('#testing/pageShell')).installPageShell(account || 'played');
  }
  await startEngine(document.getElementById('game')!, { designWidth: DESIGN.width, designHeight: DESIGN.height });
  // The page shows something of its own until the client does, whose first window waits for its pictures.
  const look = () => {
    if (!App.ViewMgr.getStageTopView()) return;
    clock.offTick(look);
    pageHook('onGameShown')?.();
  };
  clock.onTick(look);
  stage.addChild(new Main(theme));
}

start().catch(error => {
  console.error(error);
  pageHook('onStartFailed')?.();
});
