import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { GameInBrowser } from './game/openGame.ts';

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

let game: GameInBrowser;
beforeAll(async () => {
  game = await GameInBrowser.start();
});
afterEach(context => game.closeTabs(context));
afterAll(() => game?.close());

test('a new player skips her story and comes home', async () => {
  const phone = await game.open();
  await phone.type('LoginView', 'inputAccount', 'new');
  await phone.tap('LoginView', 'btnGou');
  await phone.tap('LoginView', 'btnStart');
  await phone.skipsStory();
  expect(game.server.game.store.ofAccount('new')).toHaveLength(1);
  phone.check();
});

test('whoever loses the script of the windows in a tunnel opens them behind it', async () => {
  const phone = await game.open();
  const script = /windows-mToZ/;
  await phone.page.route(script, request => request.abort());
  const lost = phone.page.waitForEvent('requestfailed', request => script.test(request.url()));
  await phone.type('LoginView', 'inputAccount', 'played');
  await phone.tap('LoginView', 'btnGou');
  await phone.tap('LoginView', 'btnStart');
  await phone.comesHome();
  await lost;
  await phone.page.unroute(script);
  await phone.page.evaluate(() => void App.ViewMgr.open(App.ViewConf.MailView));
  await phone.sees('MailView');
});

test('in the shell the account kit knows her', async () => {
  const phone = await game.open({ query: '?shell=played-in-shell' });
  await phone.tap('NoticeTipsView', 'btnClose');
  await phone.tap('UserAgreementView', 'btnOk');
  await phone.tap('LoginView', 'btnStart');
  await phone.comesHome();
  await phone.page.evaluate(() => onNativeShell('onSdkLogout', ''));
  await phone.sees('LoginView');
  phone.check();
});
