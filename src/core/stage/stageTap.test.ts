import { expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { Button, Ev, type StageTouch, stage } from '#engine';
import { startClient } from '#testing/client';
import { listenToTaps } from './stageTap.ts';

it('a button that keeps the tap from what it lies in clicks like any other, and shows where the finger was', async () => {
  const game = await startClient({ player: null });
  listenToTaps();
  const click = vi.spyOn(App.SoundMgr, 'playUIClick');
  const button = stage.addChild(Object.assign(new Button(), { width: 100, height: 100 }));
  button.on(Ev.TAP, (touch: StageTouch) => touch.stopPropagation());
  const before = stage.children.length;
  game.tap(button);
  expect([click.mock.calls.length, stage.children.length - before]).toEqual([1, 1]);
  button.removeFromParent();
});
