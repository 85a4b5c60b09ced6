import type { DisplayObject, Group } from '#engine';
import { needClass } from '../findClass.ts';
import { ObjectPool } from '../ObjectPool.ts';

/** The badge: a plain dot, or one with a count. */
export type RedPoint = DisplayObject & { redNum: number };
type Marked = Group & { $redPoint?: RedPoint | null };

/** Notification dots on components. A component keeps its one dot, shown or hidden. */
export class RedPointUtils {
  static showRedPoint2(component: Marked, show: boolean, count = 0, scale = 1, top = -5, right = -5): void {
    component.$redPoint ??= component.addChild(ObjectPool.pop(needClass('RedPoint')));
    const dot = component.$redPoint;
    dot.redNum = count;
    dot.top = top;
    dot.right = right;
    dot.visible = show;
    // A mirrored component mirrors its dot back.
    dot.scaleX = scale;
    dot.scaleY = Math.abs(scale);
  }

  static showRedPoint(component: Marked, show: boolean, count = 0): void {
    if (show) RedPointUtils.showRedPoint2(component, true, count);
    else RedPointUtils.removeRedPointCom(component);
  }

  static getRedPoint({ $redPoint }: Marked): { visible: boolean; num?: number } {
    return $redPoint ? { visible: $redPoint.visible, num: $redPoint.redNum } : { visible: false };
  }

  static removeRedPointCom(component: Marked): void {
    const dot = component.$redPoint;
    if (!dot) return;
    dot.removeFromParent();
    dot.redNum = 0;
    dot.visible = false;
    ObjectPool.push(dot);
    component.$redPoint = null;
  }
}
