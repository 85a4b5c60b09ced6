import { type DisplayObject, Ev } from '#engine';

interface Fractions {
  x: number;
  y: number;
}

const anchored = new WeakMap<DisplayObject, Fractions>();

/** Anchors at a fraction of an object's size, 0.5 being its centre, whatever size it comes to have. */
export class AnchorUtil {
  /** Display objects have anchors of their own: there is nothing to switch on. */
  static init(): void {}

  static setAnchor(object: DisplayObject, fraction: number): void {
    anchor(object, { x: fraction, y: fraction });
  }

  static setAnchorX(object: DisplayObject, fraction: number): void {
    anchor(object, { x: fraction, y: anchored.get(object)?.y ?? 0 });
  }

  static setAnchorY(object: DisplayObject, fraction: number): void {
    anchor(object, { x: anchored.get(object)?.x ?? 0, y: fraction });
  }
}

function anchor(object: DisplayObject, fractions: Fractions): void {
  anchored.set(object, fractions);
  follow.call(object);
  if (fractions.x || fractions.y) object.on(Ev.RESIZE, follow, object);
  else object.off(Ev.RESIZE, follow, object);
}

function follow(this: DisplayObject): void {
  const { x, y } = anchored.get(this)!;
  this.anchorX = x * this.width;
  this.anchorY = y * this.height;
}
