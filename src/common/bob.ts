import { type DisplayObject, Tween } from '#engine';

const STEP = 10;
const MS = 1000;

/** An arrow swings to where it points, and back: 1 for the right, -1 for the left. */
export function bob(arrow: DisplayObject, direction: 1 | -1): void {
  const { x } = arrow;
  Tween.get(arrow, { loop: true })
    .to({ x: x + STEP * direction }, MS)
    .to({ x }, MS);
}
