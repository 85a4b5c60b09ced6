import type { DisplayObject } from '#engine';

/** Puts a popup's content somewhere else than in the middle; without a number it stays where it is. */
export function moveTo(content: DisplayObject, x?: number, y?: number): void {
  if (x) Object.assign(content, { horizontalCenter: Number.NaN, x });
  if (y) Object.assign(content, { verticalCenter: Number.NaN, y });
}
