import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { getClass } from '#core/classes';
import { SettingKey } from '#core/SettingKey';
import { usableRect } from '#core/stage/screen';
import { listenToTaps } from '#core/stage/stageTap';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Button, Component, type DisplayObject, Ev, Label, Scroller, stage, TextInput } from '#engine';
import { fitToScreen } from '#platform/fitToScreen';
import { startClient, type TestClient } from '#testing/client';
import { placeOf, takers } from '#testing/reach';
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

type Key = keyof typeof ViewConf;
const keys = Object.keys(ViewConf).filter(getClass) as Key[];

function open(key: Key): BaseUxView {
  const layer = ViewConf[key].Parent;
  if (!layer.stage) App.StageUtils.getUIStage().addChild(layer);
  const view = game.openWindow(key, samples[key]?.());
  game.pass(1000);
  return view;
}

it.each(keys)('%s opens, closes, and is gone', key => {
  const view = open(key);
  expect([view.stage !== null, App.ViewMgr.isShow(key)]).toEqual([true, true]);
  App.ViewMgr.close(key);
  game.pass(1000);
  expect([view.stage, App.ViewMgr.getView(key), App.ViewMgr.isShow(key)]).toEqual([null, undefined, false]);
});

it('what lies beneath shows until the next window has its pictures', () => {
  const below = open('ArenaView');
  let come = () => {};
  vi.spyOn(BaseUxView.prototype, 'loadResource').mockImplementationOnce(onLoaded => {
    come = onLoaded;
  });
  App.ViewMgr.open(ViewConf.ArenaRankView);
  game.pass(500);
  const before = below.isShow();
  come();
  game.pass(500);
  expect([before, below.isShow()]).toEqual([true, false]);
});

/** Testers know where to tap. */
const HIDDEN = ['SettingView.grpTitle', 'SettingView.imgOrnament', 'ItemTips.grpClick'];

/** No button of the kit, but a group or a picture that is tapped like one. Texts have links, grounds are wide. */
function isLikeButton(part: DisplayObject): boolean {
  const isOther = [Component, Label, TextInput].some(kind => part instanceof kind);
  return part.hasListener(Ev.TAP) && !isOther && part.width < stage.width / 2 && !HIDDEN.includes(placeOf(part));
}

it('what is tapped like a button clicks like one, in all windows', () => {
  const click = vi.spyOn(App.SoundMgr, 'playUIClick');
  listenToTaps();
  const silent: string[] = [];
  const nth = (key: Key, i: number) => {
    App.ViewMgr.clear();
    return takers(open(key)).filter(isLikeButton)[i];
  };
  for (const key of keys) {
    for (let i = 0, part = nth(key, 0); part; part = nth(key, ++i)) {
      const place = placeOf(part);
      click.mockClear();
      if (!game.tryTap(part) && !click.mock.calls.length) silent.push(place);
    }
  }
  expect(silent).toEqual([]);
});

function setScreen(width: number, height: number, margins: string): void {
  stage.resize(width, height);
  App.getModel('SettingModel').setSetting(SettingKey.AUTOFIT_SCREEN, margins);
  fitToScreen();
}

/** Outside of what the player can use. Grounds, which take taps beside everything, may go on there. */
function isBeyond(object: DisplayObject): boolean {
  const { x, y, width, height } = usableRect();
  const start = object.localToStage(0, 0);
  const end = object.localToStage(object.width, object.height);
  const over = [x - start.x, y - start.y, end.x - x - width, end.y - y - height].map(Math.round);
  return over.some(by => by > 0) && over.some(by => by < 0);
}

/** Something else of its window takes the tap in its middle. */
function isCovered(object: DisplayObject, view: BaseUxView): boolean {
  const { x, y } = object.localToStage(object.width / 2, object.height / 2);
  const taken = stage.objectAt(x, y);
  return taken.isWithin(view) && !taken.isWithin(object) && !object.isWithin(taken);
}

const scrolls = (object: DisplayObject) => {
  for (let up = object.parent; up; up = up.parent) if (up instanceof Scroller) return true;
  return false;
};

afterEach(() => setScreen(720, 1280, '0,0'));

it.each([
  ['a low phone with a notch and a bar', 720, 1280, '55,55'],
  ['the tallest phone', 720, 1560, '0,0'],
  ['a tablet with a notch', 960, 1280, '55,0'],
])('on %s everything that takes taps is in reach, in all windows', (_, width, height, margins) => {
  const lost = keys.flatMap(key => {
    App.ViewMgr.clear();
    setScreen(width, height, margins);
    const view = open(key);
    const parts = takers(view).filter(object => !scrolls(object));
    return parts
      .filter(part => isBeyond(part) || (part instanceof Button && part.enabled && isCovered(part, view)))
      .map(placeOf);
  });
  expect(lost).toEqual([]);
});
