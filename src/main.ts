import './firstPacks.ts';
import theme from 'virtual:skins';
import { stage } from '#engine';
import { pageHook } from '#engine/host/page';
import { startEngine } from '#engine/paint/start';
import { hookErrors } from '#platform/errorHook';
import { logUrls } from '#platform/logUrls';
import { DESIGN, Main } from '#platform/Main';
import { compose } from './compose.ts';
import { App } from './core/App.ts';
import { ViewMgr } from './core/windows/ViewMgr.ts';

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
  // The page shows something of its own until the client does.
  App.ViewMgr.addEventListener(ViewMgr.Event.VIEW_OPEN, () => pageHook('onGameShown')?.(), start);
  stage.addChild(new Main(theme));
}

start().catch(error => {
  console.error(error);
  pageHook('onStartFailed')?.();
});
