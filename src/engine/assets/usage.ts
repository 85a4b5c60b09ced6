import type { DisplayObject } from '../display/DisplayObject.ts';
import { Sprite } from '../display/Sprite.ts';
import type { ImageSource } from '../display/Texture.ts';
import { stage } from '../main.ts';
import { Armature } from '../skeleton/Armature.ts';

/**
 * The pictures that something on the stage shows, slots of skeletons included. The tree is asked when somebody wants
 * to know, which is rare; to keep a register would cost every picture that changes.
 */
export function picturesInUse(root: DisplayObject = stage, found = new Set<ImageSource>()): Set<ImageSource> {
  if (root instanceof Sprite && root.texture) found.add(root.texture.source);
  if (root instanceof Armature) {
    // It needs its pictures also while none of them shows, as before an effect begins.
    for (const { texture } of root.rig.slots.flatMap(slot => slot.displays)) if (texture) found.add(texture.source);
  }
  if ('children' in root) for (const child of root.children as DisplayObject[]) picturesInUse(child, found);
  return found;
}
