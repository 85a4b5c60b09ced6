import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { GameInBrowser } from './game/openGame.ts';

/** The client's registry. */
declare const App: typeof import('#core/App').App;

/** The jeweller's floor, where stones are sold for money. */
const STONES = 2;

let game: GameInBrowser;
beforeAll(async () => {
  game = await GameInBrowser.start({ published: true });
});
afterEach(context => game.closeTabs(context));
afterAll(() => game?.close());

test('in the published game somebody agrees, picks her server and comes home; a double tap on a price orders once', async () => {
  const phone = await game.open();
  await phone.type('LoginView', 'inputAccount', 'played');
  await phone.tap('LoginView', 'btnServer');
  await phone.tap('LoginServerTipsView', 'listRecent');
  await phone.tap('LoginView', 'btnStart');
  await phone.tap('UserAgreementView', 'btnOk');
  await phone.comesHome();

  const orders: string[] = [];
  phone.page.on('request', request => request.url().includes('/payment/createOrder') && orders.push(request.url()));
  await phone.page.evaluate(floor => void App.ViewMgr.open(App.ViewConf.ExchangeSysView, [floor]), STONES);
  await phone.tapTwice('ExchangeSysView', 'btnBuy', /createOrder/);
  await phone.page.waitForTimeout(1000);
  expect(orders).toHaveLength(1);
  phone.check();
});
