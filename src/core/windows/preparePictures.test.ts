import { afterEach, beforeEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { setAssetAdapter } from '#engine';
import { startClient, type TestClient } from '#testing/client';

let game: TestClient;
let arrivals: (() => void)[];
const arrive = () => {
  for (const come of arrivals.splice(0)) come();
};
const isSeen = () => App.ViewMgr.getView('SettingView')?.isShow() ?? false;

beforeEach(async () => {
  game = await startClient();
  arrivals = [];
  setAssetAdapter({
    getAsset: (source, callback, receiver) => arrivals.push(() => callback.call(receiver, null, source)),
  });
  App.ViewMgr.open(App.ViewConf.SettingView);
});
afterEach(() => setAssetAdapter(null));

it('a popup comes together with its pictures', () => {
  game.pass(1000);
  expect([arrivals.length > 0, isSeen()]).toEqual([true, false]);
  arrive();
  expect(isSeen()).toBe(true);
});

it('on a very slow line it shows without them, once', () => {
  game.pass(2100);
  const popup = App.ViewMgr.getView('SettingView')!;
  expect(isSeen()).toBe(true);
  App.ViewMgr.closeView(popup);
  arrive();
  expect(isSeen()).toBe(false);
});

it('one that is closed before they come stays closed', () => {
  App.ViewMgr.close('SettingView');
  arrive();
  game.pass(2100);
  expect(isSeen()).toBe(false);
});
