import type { DisplayObject } from './DisplayObject.ts';
import type { Group } from './Group.ts';

/** Measures a group and places its children; `includeInLayout` false leaves a child alone. */
export interface Layout {
  /** A group's size changes when a child moves. */
  readonly followsPlaces?: boolean;
  /** The group that it was given to, which a changed setting lays out again. */
  group?: Group | null;
  measure(group: Group): { width: number; height: number };
  /** Also writes the group's `contentWidth` and `contentHeight`. */
  arrange(group: Group, width: number, height: number): void;
}

/** Every child stands where its x and y or its constraints say. */
export class BasicLayout implements Layout {
  readonly followsPlaces = true;

  measure(group: Group): { width: number; height: number } {
    let width = 0;
    let height = 0;
    for (const child of group.children) {
      if (!child.includeInLayout) continue;
      const w = child.preferredWidth * Math.abs(child.scaleX);
      const h = child.preferredHeight * Math.abs(child.scaleY);
      width = Math.max(width, room(child.left, child.right, child.horizontalCenter, w, leftOf(child)));
      height = Math.max(height, room(child.top, child.bottom, child.verticalCenter, h, topOf(child)));
    }
    return { width: Math.ceil(width), height: Math.ceil(height) };
  }

  arrange(group: Group, width: number, height: number): void {
    let right = 0;
    let bottom = 0;
    for (const child of group.children) {
      if (!child.includeInLayout) continue;
      child.setLayoutSize(
        length(child.left, child.right, child.percentWidth, width, Math.abs(child.scaleX)),
        length(child.top, child.bottom, child.percentHeight, height, Math.abs(child.scaleY)),
      );
      const w = child.width * Math.abs(child.scaleX);
      const h = child.height * Math.abs(child.scaleY);
      child.setLayoutPosition(
        place(child.left, child.right, child.horizontalCenter, width, w),
        place(child.top, child.bottom, child.verticalCenter, height, h),
      );
      right = Math.max(right, leftOf(child) + w);
      bottom = Math.max(bottom, topOf(child) + h);
    }
    group.contentWidth = Math.ceil(right);
    group.contentHeight = Math.ceil(bottom);
  }
}

function leftOf(child: DisplayObject): number {
  return child.x - child.boxOffsetX;
}

function topOf(child: DisplayObject): number {
  return child.y - child.boxOffsetY;
}

/** The length that the group needs to hold the child with its distances kept. */
function room(near: number, far: number, middle: number, size: number, at: number): number {
  if (!Number.isNaN(near) || !Number.isNaN(far)) return (near || 0) + size + (far || 0);
  return Number.isNaN(middle) ? at + size : size + 2 * Math.abs(middle);
}

/** The length that the constraints fix, NaN when they leave it to the child. */
function length(near: number, far: number, percent: number, whole: number, scale: number): number {
  if (!Number.isNaN(near) && !Number.isNaN(far)) return Math.max(0, whole - near - far) / (scale || 1);
  return Number.isNaN(percent) ? Number.NaN : Math.round((whole * percent) / 100) / (scale || 1);
}

/** Where the constraints put the child, NaN when they leave it where it is. */
function place(near: number, far: number, middle: number, whole: number, size: number): number {
  if (!Number.isNaN(middle)) return Math.round((whole - size) / 2 + middle);
  return Number.isNaN(near) ? whole - size - far : near;
}
