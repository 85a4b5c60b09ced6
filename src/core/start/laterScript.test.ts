import { beforeEach, expect, it, vi } from 'vitest';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import { ViewConf } from '#common/ViewConf';
import { Box, type DisplayObject, Ev, Group, Image, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { getClass, registerClasses } from '../classes.ts';
import { touchBegan } from '../stage/doubleTap.ts';
import { BaseUxView } from '../windows/BaseUxView.ts';
import { laterScript, retryable } from './laterScript.ts';

const toast = vi.spyOn(App.TipsCtrl, 'popTip');
let game: TestClient;
/** Ends the journey of a part of the script, well or not. */
let arrive: (fails?: boolean) => Promise<void>;
let series = 0;

beforeEach(async () => {
  game = await startClient();
  toast.mockClear();
  series++;
  const classes = { [`Late${series}`]: getClass('SettingView')! };
  const travel = new Promise<void>((resolve, reject) => {
    arrive = async fails => {
      if (fails) reject(new Error('404'));
      else resolve();
      await new Promise(setImmediate);
      game.pass(600);
    };
  });
  laterScript.add('late', () => travel.then(() => registerClasses(classes)));
});

/** A window whose class no part of the script has brought yet. */
function open(closeCb?: CallFunc): string {
  const key = `Late${series}`;
  const entry = { ...ViewConf.SettingView, key, ClassName: key };
  Object.assign(ViewConf, { [key]: entry });
  expect(App.ViewMgr.open(entry, null, closeCb)).toBe(null);
  return key;
}

it('a window opens before its script has come, once', async () => {
  const key = open();
  open();
  await arrive();
  expect([App.ViewMgr.openViews(), toast.mock.calls]).toEqual([[key], []]);
});

it('a reel turns where she has tapped, until the window comes: also while its pictures are later than its script', async () => {
  let show = () => {};
  vi.spyOn(BaseUxView.prototype, 'loadResource').mockImplementationOnce(onLoaded => {
    show = onLoaded;
  });
  const button = stage.addChild(Object.assign(new Box({ fill: 0 }), { width: 100, height: 100 }));
  button.on(Ev.TAP, () => void open());
  stage.onFinger = touchBegan;
  stage.tap(50, 50);
  stage.onFinger = null;
  const isReel = (part: DisplayObject) => part instanceof Image && String(part.source).includes('reel');
  const isTurning = () => stage.children.some(sign => sign instanceof Group && sign.children.some(isReel));
  const seen = [isTurning()];
  game.pass(1000);
  seen.push(isTurning());
  await arrive();
  seen.push(isTurning());
  show();
  game.pass(50);
  expect([...seen, isTurning()]).toEqual([false, true, true, false]);
  button.removeFromParent();
});

it('one that was closed meanwhile stays closed', async () => {
  App.ViewMgr.close(open());
  await arrive();
  expect(App.ViewMgr.openViews()).toEqual([]);
});

it('whoever waits for a window that can’t be had goes on, and the next try may succeed', async () => {
  const closed = vi.fn();
  open(new CallFunc(closed, game));
  await arrive(true);
  expect([toast.mock.calls, closed.mock.calls.length]).toEqual([[['资源加载失败，请检查网络后重试']], 1]);
  laterScript.add('late', async () => {});
});

it('whoever can’t have it a second time may load the page anew', async () => {
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  open();
  await arrive(true);
  open();
  await arrive(true);
  expect([toast.mock.calls.length, reload.mock.calls.length]).toEqual([1, 0]);
  game.tap(game.window<CommonTipsView>('CommonTipsView')!.eOneBtn);
  expect(reload).toHaveBeenCalledOnce();
  laterScript.add('late', async () => {});
});

it.each([
  ['Chrome', 'Failed to fetch dynamically imported module: '],
  ['Firefox', 'error loading dynamically imported module: '],
])('%s gets a lost script from another address, and runs it once', async (browser, error) => {
  const address = `data:text/javascript,export%20const%20runs=(globalThis.${browser}=(globalThis.${browser}|0)+1)//`;
  const load = retryable<{ runs: number }>(() => Promise.reject(new TypeError(error + address)));
  await expect(load()).rejects.toThrow(address);
  expect([(await load()).runs, (await load()).runs]).toEqual([1, 1]);
});
