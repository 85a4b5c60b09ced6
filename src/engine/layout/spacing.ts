import type { DisplayObject } from '../display/DisplayObject.ts';
import type { Group } from '../display/Group.ts';

export type HorizontalAlign = 'left' | 'center' | 'right' | 'justify';
export type VerticalAlign = 'top' | 'middle' | 'bottom' | 'justify';

/** The fields of a layout that its constructor takes. */
export type Settings<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]?: T[K] };

/** Marks a field of a layout: a change lays the layout's group out again. */
export function setting(layout: { group: Group | null }, key: string): void {
  const store = Symbol(key);
  Object.defineProperty(layout, key, {
    enumerable: true,
    get(this: Record<symbol, unknown>) {
      return this[store];
    },
    set(this: Record<symbol, unknown> & { group: Group | null }, value: unknown) {
      if (Object.is(this[store], value)) return;
      this[store] = value;
      this.group?.childChanged();
    },
  });
}

/** What line and tile layouts share: the room kept free at the group's edges, and where children stand in theirs. */
export abstract class SpacedLayout {
  group: Group | null = null;

  @setting paddingLeft = 0;
  @setting paddingRight = 0;
  @setting paddingTop = 0;
  @setting paddingBottom = 0;

  @setting horizontalAlign: HorizontalAlign = 'left';
  @setting verticalAlign: VerticalAlign = 'top';
}

/** The scroll positions between which a list shows the same rows. */
export interface Span {
  after: number;
  before: number;
}

/** Up to whole pixels, but a fraction that is only rounding makes no pixel more: a list must not scroll for it. */
export function wholePixels(length: number): number {
  return Math.ceil(length - 0.01);
}

/** How much of the free room stands before the object. */
export function shareBefore(align: HorizontalAlign | VerticalAlign): number {
  if (align === 'center' || align === 'middle') return 0.5;
  return align === 'right' || align === 'bottom' ? 1 : 0;
}

/** The room that an object takes in its parent: its own size, scaled. */
export function takenWidth(object: DisplayObject): number {
  return object.width * Math.abs(object.scaleX);
}

export function takenHeight(object: DisplayObject): number {
  return object.height * Math.abs(object.scaleY);
}

/** Gives the object room in its parent; NaN leaves a length to the object. */
export function giveRoom(object: DisplayObject, width: number, height: number): void {
  object.setLayoutSize(width / (Math.abs(object.scaleX) || 1), height / (Math.abs(object.scaleY) || 1));
}
