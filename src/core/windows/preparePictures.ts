import { type DisplayObject, Group, Image } from '#engine';
import { TimerMgr } from '../time/TimerMgr.ts';

/** On a slow line a window shows as far as it has come by then. */
const PATIENCE = 2000;

/** Calls back when the pictures are there that a window is about to show: its words don't come before their ground. */
export function preparePictures(window: Group, done: () => void): void {
  const waiting = {};
  let missing = 1;
  const end = () => {
    missing = 0;
    TimerMgr.getInstance().removeAll(waiting);
    done();
  };
  const arrived = () => {
    if (missing && !--missing) end();
  };
  for (const image of imagesIn(window.children)) {
    missing++;
    image.prepare(arrived);
  }
  arrived();
  if (missing) TimerMgr.getInstance().doTimer(PATIENCE, 1, end, waiting);
}

function* imagesIn(objects: readonly DisplayObject[]): Generator<Image> {
  for (const object of objects) {
    if (!object.visible) continue;
    if (object instanceof Image) yield object;
    else if (object instanceof Group) yield* imagesIn(object.children);
  }
}
