import { DisplayObject, Tween, type TweenProps } from '#engine';
import type { CallFunc } from '../CallFunc.ts';
import { MathUtils, type Point } from '../numbers/MathUtils.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { delayFrame } from '../time/wrappers.ts';
import { bezierAbs } from './bezier.ts';

declare module '#core/App' {
  interface Services {
    EffectUtils: EffectUtils;
  }
}

/** Small movements that windows share. */
export class EffectUtils extends SingtonClass {
  /** Where objects that wobble stood before. */
  private readonly restX = new WeakMap<DisplayObject, number>();

  /** Fades out and in, `halfPeriod` milliseconds each, until it is stopped. */
  startFlicker(object: DisplayObject, halfPeriod: number): void {
    object.alpha = 1;
    Tween.get(object, { loop: true }).to({ alpha: 0 }, halfPeriod).to({ alpha: 1 }, halfPeriod);
  }

  stopFlicker(object: DisplayObject): void {
    Tween.removeTweens(object);
  }

  /** A quick swell. */
  blowUp(object: DisplayObject, callback: (() => void) | null = null, receiver: unknown = null): void {
    object.scaleX = object.scaleY = 1;
    Tween.get(object, { override: true })
      .to({ scaleX: 1.3, scaleY: 1.3 }, 80)
      .set({ scaleX: 1, scaleY: 1 })
      .call(() => callback?.call(receiver));
  }

  /** Lets objects burst out of a centre to the places where they stand. */
  @delayFrame(1)
  burstUp(
    centre: Point | DisplayObject,
    objects: readonly DisplayObject[],
    callback: CallFunc | null = null,
    duration = 200,
  ): void {
    const middle =
      centre instanceof DisplayObject
        ? { x: centre.x + centre.width / 2, y: centre.y + centre.height / 2 }
        : { x: centre.x, y: centre.y };
    let arrived = false;
    for (const object of objects) {
      const { x, y } = object;
      object.x = middle.x - object.width / 2;
      object.y = middle.y - object.height / 2;
      Tween.get(object)
        .to({ x, y }, duration)
        .wait(50)
        .call(() => {
          Tween.removeTweens(object);
          if (!arrived) callback?.exe();
          arrived = true;
        });
    }
  }

  /** A flight in a bow, to the left with side 1, to the right with -1. */
  waveBezierAbs<T extends DisplayObject>(
    object: T,
    end: Point,
    duration: number,
    amplitude = 100,
    side = 1,
    props: TweenProps<T> | null = null,
    onComplete: ((object: T) => void) | null = null,
  ): void {
    const maths = MathUtils.getInstance();
    const distance = maths.getDistance(object.x, object.y, end.x, end.y);
    const half = maths.getPByDistance(object, end, -distance / 2);
    const threeQuarters = maths.getPByDistance(object, end, -distance / 4);
    half.x -= amplitude * side;
    threeQuarters.x -= amplitude * side;
    bezierAbs(object, duration, half, threeQuarters, end, props, null, onComplete);
  }

  /** Wobbles: every cycle swings a little further to the sides. */
  shake(object: DisplayObject, cycles = 3, angle = 10, step = 50, callback: CallFunc | null = null): void {
    // Shaken again while it wobbles, it still comes to rest where it stood.
    const x = (Tween.hasTweens(object) ? this.restX.get(object) : undefined) ?? object.x;
    this.restX.set(object, x);
    object.rotation = 0;
    const tween = Tween.get(object, { override: true });
    for (let cycle = 0; cycle < cycles; cycle++) {
      const swing = (angle / 5) * cycle;
      tween
        .to({ rotation: angle, x: x - swing }, step)
        .to({ rotation: -angle, x: x + swing }, step)
        .to({ rotation: 0, x }, step);
    }
    tween.call(() => {
      this.restX.delete(object);
      callback?.exe();
    });
  }

  /** The source text of a tween that lets the named object bounce four times, ever lower. */
  macIconShake(name: string, baseY: number): string {
    const bounces = [20, 15, 10, 5].map(height => `.to({ y: ${baseY - height} }, 300).to({ y: ${baseY} }, 300)`);
    return `Tween.get(${name})${bounces.join('')}`;
  }
}
