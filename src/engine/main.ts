import type { DisplayObject } from './display/DisplayObject.ts';
import type { Rect } from './display/Matrix.ts';
import { Stage } from './display/Stage.ts';
import { ImageSource } from './display/Texture.ts';
import { clock } from './time/Clock.ts';

/** Draws a stage. Without a screen nobody looks, and the reports are only cleared away. */
export interface Painter {
  paint(stage: Stage): void;
  /**
   * Draws a part of the object's own space into a picture: into `old` when that has the right size. The resolution is
   * that of the screen when it is missing.
   */
  capture(object: DisplayObject, area: Rect, resolution?: number, old?: ImageSource): ImageSource;
  /** The colours of a captured picture, four bytes a pixel, from its left upper corner. */
  readPixels(source: ImageSource): Uint8ClampedArray<ArrayBuffer>;
}

const blind: Painter = {
  paint(stage) {
    for (const object of stage.repaint) object.dirty = 0;
    stage.repaint.length = 0;
    stage.released.length = 0;
  },
  capture: (_object, { width, height }, resolution = 1, old) =>
    old && old.width === width && old.height === height && old.resolution === resolution
      ? old
      : new ImageSource(width, height, null, resolution),
  readPixels: ({ width, height, resolution }) => new Uint8ClampedArray(width * height * resolution * resolution * 4),
};

/** The stage that the player sees. */
export const stage = new Stage();

export let painter: Painter = blind;

export function setPainter(value: Painter | null): void {
  painter = value ?? blind;
}

/** One frame: time passes, what changed is laid out, then painted. The page calls it, or a test by hand. */
export function frame(elapsed: number): void {
  try {
    clock.step(elapsed);
  } finally {
    stage.validate();
    painter.paint(stage);
  }
}

/** Lets a longer time pass in frames of 16 ms, or of a slow phone. */
export function pass(ms: number, step = 16): void {
  for (let left = ms; left > 0; left -= step) frame(Math.min(step, left));
}

export function countObjects(root: DisplayObject = stage): number {
  const children = 'children' in root ? (root.children as DisplayObject[]) : [];
  return children.reduce((sum, child) => sum + countObjects(child), 1);
}
