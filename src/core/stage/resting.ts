import { clock, type DisplayObject, stage } from '#engine';
import { App } from '../App.ts';

/** In milliseconds. */
const REST = 1000;

const resting = new WeakSet<DisplayObject>();

/** It has just sold something: a tap too many must not cost more. */
export const isResting = (button: DisplayObject) => resting.has(button);

/**
 * A button that sells something each time it is tapped rests for a while, counted from when the server has answered and a
 * finger can reach it again: what she gets may lie on it.
 */
export function letRest(button: DisplayObject): void {
  let since = clock.now;
  let isAsking = true;
  App.Session.whenOver(() => (isAsking = false));
  const look = () => {
    if (button.stage && (isAsking || isCovered(button))) since = clock.now;
    if (button.stage && clock.now - since < REST) return;
    clock.offTick(look);
    resting.delete(button);
  };
  resting.add(button);
  clock.onTick(look);
}

function isCovered(button: DisplayObject): boolean {
  const { x, y } = button.localToStage(button.width / 2, button.height / 2);
  const taker = stage.objectAt(x, y);
  return taker === stage || !(button.isWithin(taker) || taker.isWithin(button));
}
