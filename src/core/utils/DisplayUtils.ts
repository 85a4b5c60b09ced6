import { type DisplayObject, Group, Tween } from '#engine';
import { SingtonClass } from '../SingtonClass.ts';
import { AnchorUtil } from './AnchorUtil.ts';

declare module '#core/App' {
  interface Services {
    DisplayUtils: DisplayUtils;
    PlumeExpandUtils: PlumeExpandUtils;
  }
}

export class DisplayUtils extends SingtonClass {
  removeFromParent(object: DisplayObject | null | undefined): void {
    object?.removeFromParent();
  }

  /** Drops the layout constraints, so that x and y hold. */
  removeLayout(object: DisplayObject): void {
    object.removeConstraints();
  }

  /** A hidden object leaves no gap. */
  setVisibleAndLayout(object: DisplayObject, visible: boolean): void {
    object.visible = object.includeInLayout = visible;
  }

  /** Takes out all that a closed view holds, and stops what moves in it. */
  cleanView(view: Group): void {
    stopTweens(view);
    view.removeChildren();
  }
}

function stopTweens(object: DisplayObject): void {
  Tween.removeTweens(object);
  if (object instanceof Group) object.children.forEach(stopTweens);
}

export class PlumeExpandUtils extends SingtonClass {
  init(): void {
    AnchorUtil.init();
  }
}
