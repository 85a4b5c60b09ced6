import { type DisplayObject, Tween, type TweenProps } from '#engine';
import type { Point } from '../numbers/MathUtils.ts';

/** What a curve carries while it runs: how much of the way lies behind it, from 0 to 1. */
type Moving<T> = T & { $factor: number };

export function calculateBezierPointForCubic2(t: number, p0: Point, p1: Point, p2: Point): Point {
  const u = 1 - t;
  const at = (axis: keyof Point) => u * u * p0[axis] + 2 * t * u * p1[axis] + t * t * p2[axis];
  return { x: at('x'), y: at('y') };
}

export function calculateBezierPointForCubic3(t: number, p0: Point, p1: Point, p2: Point, p3: Point): Point {
  const u = 1 - t;
  const at = (axis: keyof Point) =>
    u * u * u * p0[axis] + 3 * t * u * u * p1[axis] + 3 * t * t * u * p2[axis] + t * t * t * p3[axis];
  return { x: at('x'), y: at('y') };
}

/**
 * Moves an object along a curve to its last point, which is `c3` or, without it, `c2`. Further fields may change on
 * the way. The curve always starts where the object is at that moment, which makes for a quick start.
 */
export function bezierAbs<T extends DisplayObject>(
  target: T,
  duration: number,
  c1: Point,
  c2: Point,
  c3: Point | null = null,
  props: TweenProps<T> | null = null,
  onUpdate: ((target: T) => void) | null = null,
  onComplete: ((target: T) => void) | null = null,
): Tween<Moving<T>> {
  const moving = target as Moving<T>;
  const onChange = () => {
    const t = moving.$factor;
    if (t === 0) return;
    const { x, y } = c3
      ? calculateBezierPointForCubic3(t, target, c1, c2, c3)
      : calculateBezierPointForCubic2(t, target, c1, c2);
    target.x = x;
    target.y = y;
    onUpdate?.(target);
  };
  moving.$factor = 0;
  const ends = Object.assign(props ?? {}, { $factor: 1 }) as TweenProps<Moving<T>>;
  const tween = Tween.get(moving, { override: true, onChange }).to(ends, duration);
  return onComplete ? tween.call(() => onComplete(target)) : tween;
}

/** The same with one control point; both points are offsets from where the object stands, and are moved by that. */
export function bezier<T extends DisplayObject>(
  target: T,
  control: Point,
  end: Point,
  duration: number,
  props: TweenProps<T> | null = null,
): Tween<Moving<T>> {
  for (const point of [control, end]) {
    point.x += target.x;
    point.y += target.y;
  }
  return bezierAbs(target, duration, control, end, null, props);
}
