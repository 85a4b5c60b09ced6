import type { DisplayObject } from '#engine';

/** The anchors that objects had before they began to grow. */
const before = new WeakMap<DisplayObject, { x: number; y: number }>();

/** Lets an object grow and turn about its middle, without moving it, until `restoreAnchor`. */
export function anchorInMiddle(object: DisplayObject): void {
  if (before.has(object)) return;
  // A window that has just been opened has no size yet.
  object.validateNow();
  before.set(object, { x: object.anchorX, y: object.anchorY });
  moveAnchor(object, object.width / 2, object.height / 2);
}

export function restoreAnchor(object: DisplayObject): void {
  const anchor = before.get(object);
  if (!anchor) return;
  before.delete(object);
  moveAnchor(object, anchor.x, anchor.y);
  // A layout may have found the object at another size meanwhile.
  object.parent?.childChanged();
}

function moveAnchor(object: DisplayObject, x: number, y: number): void {
  object.x += (x - object.anchorX) * object.scaleX;
  object.y += (y - object.anchorY) * object.scaleY;
  object.anchorX = x;
  object.anchorY = y;
}
