import { anchorInMiddle } from '#core/utils/middle';
import { type DisplayObject, Tween } from '#engine';

const MS = 1000;

/** A button that waits for her breathes. */
export function pulse(button: DisplayObject): void {
  anchorInMiddle(button);
  Tween.get(button, { override: true, loop: true })
    .to({ scaleX: 1.1, scaleY: 1.1 }, MS)
    .to({ scaleX: 1, scaleY: 1 }, MS);
}
