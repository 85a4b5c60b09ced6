import { beforeAll, beforeEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { getClass } from '#core/classes';
import { startClient, type TestClient } from '#testing/client';
import { ViewConf } from './ViewConf.ts';

/** What windows are opened with, from the folders of those that need anything. */
const samples: Record<string, () => unknown[]> = Object.assign(
  {},
  ...Object.values(import.meta.glob<{ default: object }>('../**/windowSamples.ts', { eager: true })).map(
    m => m.default,
  ),
);

let game: TestClient;
beforeAll(async () => {
  game = await startClient();
});

// What one leaves behind must not keep the next from opening.
beforeEach(() => App.ViewMgr.clear());

it.each(Object.keys(ViewConf).filter(getClass) as (keyof typeof ViewConf)[])('%s opens, closes, and is gone', key => {
  const layer = ViewConf[key].Parent;
  if (!layer.stage) App.StageUtils.getUIStage().addChild(layer);
  const view = game.openWindow(key, samples[key]?.());
  game.pass(1000);
  expect([view.stage !== null, App.ViewMgr.isShow(key)]).toEqual([true, true]);
  App.ViewMgr.close(key);
  game.pass(1000);
  expect([view.stage, App.ViewMgr.getView(key), App.ViewMgr.isShow(key)]).toEqual([null, undefined, false]);
});
