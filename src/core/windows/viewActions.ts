import { Button, type DisplayObject, Ease, Group, Tween } from '#engine';
import { getClass } from '../classes.ts';
import { StageUtils } from '../stage/StageUtils.ts';
import { anchorInMiddle, restoreAnchor } from '../utils/middle.ts';

/** How a window comes and goes: the values of `showStyle` in the window table. */
export const VIEW_ACTION_LEFT = 1;
export const VIEW_ACTION_RIGHT = 2;
export const VIEW_ACTION_SCALE = 3;
export const VIEW_ACTION_BOTTOM = 4;

const SLIDE = 450;
const RISE = 500;

/** Calls back at the end; at once for a style without movement. */
export function playOpening(target: DisplayObject, style: number, done: () => void): void {
  const end = () => {
    Tween.removeTweens(target);
    done();
  };
  if (style === VIEW_ACTION_RIGHT) {
    const { x } = target;
    target.x = StageUtils.getInstance().getWidth();
    Tween.get(target).to({ x }, SLIDE, Ease.quadOut).call(end);
  } else if (style === VIEW_ACTION_SCALE) {
    anchorInMiddle(target);
    // A layout would have a window fill its layer at every size, and push its content out.
    if (!Number.isNaN(target.percentWidth)) target.includeInLayout = false;
    target.scaleX = target.scaleY = 0.3;
    Tween.get(target)
      .to({ scaleX: 1.1, scaleY: 1.1 }, 200, Ease.quadOut)
      .wait(50)
      .to({ scaleX: 1, scaleY: 1 }, 100)
      .call(() => {
        target.includeInLayout = true;
        restoreAnchor(target);
      })
      .call(end);
  } else if (style === VIEW_ACTION_BOTTOM) {
    target.validateNow();
    const y = ((target.parent?.height ?? 0) - target.height) / 2;
    target.alpha = 0;
    target.y = y + target.height;
    Tween.get(target).to({ y, alpha: 1 }, RISE).call(end);
  } else {
    done();
  }
}

export function playClosing(target: DisplayObject, style: number, done: () => void): void {
  const end = () => {
    Tween.removeTweens(target);
    done();
  };
  if (style === VIEW_ACTION_RIGHT) {
    Tween.get(target).to({ x: StageUtils.getInstance().getWidth() }, SLIDE, Ease.quadIn).call(end);
  } else if (style === VIEW_ACTION_SCALE) {
    Tween.get(target).wait(50).call(end);
  } else if (style === VIEW_ACTION_BOTTOM) {
    Tween.get(target).to({ y: target.height, alpha: 0 }, RISE).call(end);
  } else {
    done();
  }
}

/** All buttons below pop up a moment after their window. Those that close it stay calm. */
export function popButtons(group: Group): void {
  const CloseBtn = getClass('CloseBtn');
  for (const child of group.children) {
    if (child instanceof Button) {
      if (child.skinName !== 'CloseBtnSkin') popUp(child);
    } else if (child instanceof Group && !(CloseBtn && child instanceof CloseBtn)) {
      popButtons(child);
    }
  }
}

export function popUp(object: DisplayObject): void {
  Tween.removeTweens(object);
  anchorInMiddle(object);
  object.scaleX = object.scaleY = 0.7;
  Tween.get(object)
    .wait(100)
    .to({ scaleX: 1, scaleY: 1 }, 150, Ease.quadOut)
    .call(() => restoreAnchor(object));
}
