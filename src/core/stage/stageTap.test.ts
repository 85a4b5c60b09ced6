import { beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Button, Ev, Group, Image, type StageTouch, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { listenToTaps } from './stageTap.ts';

let game: TestClient;
beforeEach(async () => {
  game = await startClient({ player: null });
  listenToTaps();
});

/** How often a tap on it clicks, and how many marks it leaves on the stage. */
function tap(object: Group): [clicks: number, marks: number] {
  const click = vi.spyOn(App.SoundMgr, 'playUIClick').mockClear();
  stage.addChild(Object.assign(object, { width: 100, height: 100 }));
  const before = stage.children.length;
  game.tap(object);
  const marks = stage.children.length - before;
  object.removeFromParent();
  return [click.mock.calls.length, marks];
}

it('a button that keeps the tap from what it lies in clicks like any other, and shows where the finger was', () => {
  const button = new Button();
  button.on(Ev.TAP, (touch: StageTouch) => touch.stopPropagation());
  expect(tap(button)).toEqual([1, 1]);
});

it('what a window listens to clicks like a button; the ground beside it doesn’t, nor the window itself', () => {
  const [part, ground] = [new Group(), new Group()].map(group => Object.assign(group, { touchEnabled: true }));
  const view = Object.assign(new BaseUxComponent(), { touchEnabled: true });
  view.addTouchEvent(part!, () => {});
  view.addEvent(Ev.TAP, ground!, () => {});
  view.addTouchEvent(view, () => {});
  expect([part!, ground!, view].map(object => tap(object)[0])).toEqual([1, 0, 0]);
});

it('a row clicks also when the tap takes it apart, as it does with the rows of a window that closes', () => {
  const row = Object.assign(new Group(), { touchEnabled: true });
  row.addChild(Object.assign(new Image(), { width: 100, height: 100 }));
  addButtonClickSound(row);
  row.on(Ev.TAP, () => row.removeChildren());
  expect(tap(row)).toEqual([1, 1]);
});
