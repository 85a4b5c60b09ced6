import type { WayLineConfs } from '#config/rows/ways';
import { type Group, Tween } from '#engine';
import { SceneObject } from './SceneObject.ts';

/** Lines that don't lie above each other in the order of their numbers. */
const DEPTHS: Record<number, number> = { 6: 7, 7: 6, 8: 9 };
const depthOf = (line: number) => DEPTHS[line] ?? line;

/** Before the end of its way an object fades. */
const END = { distance: 50, fade: 0.03 };

/** A way through the city, and what is on it. */
export class SceneObjWayLine {
  /** The objects that are on it now. */
  carNum = 0;

  constructor(
    private readonly layer: Group,
    private readonly data: Pick<WayLineConfs, 'line' | 'pointList'>,
  ) {}

  get lineNum(): number {
    return this.data.line;
  }

  addObj(object: SceneObject): void {
    const { children } = this.layer;
    const above = children.findIndex(
      other => other instanceof SceneObject && depthOf(other.line) > depthOf(object.line),
    );
    this.layer.addChildAt(object, above < 0 ? children.length : above);
    this.carNum++;
    this.run(object, 0);
  }

  /** From this point to the next one. */
  private run(object: SceneObject, from: number): void {
    Tween.removeTweens(object);
    const [start, next] = this.data.pointList.slice(from, from + 2);
    if (!start || !next) return this.leave(object);
    const { x, y, waitTime = 0 } = next;
    object.x = start.x;
    object.y = start.y;
    const ms = (Math.hypot(x - start.x, y - start.y) / object.speed) * 1000;
    const isLast = from + 2 === this.data.pointList.length;
    const onChange = isLast ? () => this.fade(object, x, y) : undefined;
    Tween.get(object, onChange && { onChange })
      .to({ x, y }, ms)
      .wait(waitTime)
      .call(() => this.run(object, from + 1));
  }

  private fade(object: SceneObject, x: number, y: number): void {
    if (object.alpha <= 0) this.leave(object);
    else if (Math.hypot(x - object.x, y - object.y) <= END.distance) object.alpha -= END.fade;
  }

  private leave(object: SceneObject): void {
    if (!object.parent) return;
    Tween.removeTweens(object);
    this.carNum--;
    object.removeFromParent();
    object.reset();
  }
}
