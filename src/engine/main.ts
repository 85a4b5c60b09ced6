import type { DisplayObject } from './display/DisplayObject.ts';
import { Stage } from './display/Stage.ts';
import { clock } from './time/Clock.ts';

/** Draws a stage. Without a screen nobody looks, and the reports are only cleared away. */
export interface Painter {
  paint(stage: Stage): void;
}

const blind: Painter = {
  paint(stage) {
    for (const object of stage.repaint) object.dirty = 0;
    stage.repaint.length = 0;
    stage.released.length = 0;
  },
};

/** The stage that the player sees. */
export const stage = new Stage();

let painter = blind;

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

/** Lets a longer time pass in frames of 16 ms. */
export function pass(ms: number): void {
  for (let left = ms; left > 0; left -= 16) frame(Math.min(16, left));
}

export function countObjects(root: DisplayObject = stage): number {
  const children = 'children' in root ? (root.children as DisplayObject[]) : [];
  return children.reduce((sum, child) => sum + countObjects(child), 1);
}
