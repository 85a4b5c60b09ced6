import { DataGroup, type DisplayObject, Group, Sprite, Tween } from '#engine';
import { getClass } from '../classes.ts';
import type { TouchMarks } from '../utils/touch.ts';

/** How some objects let go of what they hold. */
interface Releasing extends TouchMarks {
  $onClose?(): void;
  /** List rows. */
  destroy?(): void;
  /** Dressed avatars. */
  stopFrame?(): void;
  recoverDbs?(): void;
}

/** Ends everything that goes on below a closed window, and lets go of skeletons, pictures and data. */
export function releaseTree(group: Group): void {
  for (const child of [...group.children].reverse()) release(child);
}

function release(object: DisplayObject & Releasing): void {
  object.buttonShader?.unbindDisplayObj();
  object.buttonShader = null;
  Tween.removeTweens(object);
  if (object.recoverDbs) {
    // She may be shown again elsewhere: her pictures stay.
    object.stopFrame?.();
    object.recoverDbs();
    return;
  }
  const list = object instanceof DataGroup ? object : null;
  if (list) list.collection = null;
  const Row = getClass('BaseItemRender');
  if (Row && object instanceof Row) object.destroy?.();
  else if (object.$onClose) object.$onClose();
  else if (object instanceof Group) releaseTree(object);
  else if (object instanceof Sprite) object.texture = null;
}
