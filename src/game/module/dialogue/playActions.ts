import type { DialogueAction, DialogueMove } from '#config/rows/dialogue';
import { type DisplayObject, Tween } from '#engine';

/**
 * Runs an effect on an object, in place of what moves it now. Gives its steps, to which others may be added, and how
 * many milliseconds they take. All that is set at once is set now, whatever step it belongs to.
 */
export function playActions<T extends DisplayObject>(
  object: T,
  actions: readonly DialogueAction[] = [],
): { steps: Tween<T>; duration: number } {
  Tween.removeTweens(object);
  const { x, y } = object;
  for (const { preSet } of actions) if (preSet) Object.assign(object, placed(preSet, x, y));
  if (actions.length) object.visible = true;
  const steps = Tween.get(object);
  let duration = 0;
  for (const { action, time = 0, wait = 0 } of actions) {
    if (action) steps.to(placed(action, x, y), time);
    if (wait) steps.wait(wait);
    duration += (action ? time : 0) + wait;
  }
  return { steps, duration };
}

function placed({ offsetX, offsetY, ...fixed }: DialogueMove, x: number, y: number): object {
  return {
    ...fixed,
    ...(offsetX !== undefined && { x: x + offsetX }),
    ...(offsetY !== undefined && { y: y + offsetY }),
  };
}
