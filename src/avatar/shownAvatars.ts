import { type DisplayObject, Group } from '#engine';
import { AvatarDBEffect } from './AvatarDBEffect.ts';

/** All dressed avatars below the object that aren't hidden. */
export function* shownAvatars(object: DisplayObject): Generator<AvatarDBEffect> {
  if (!object.visible) return;
  if (object instanceof AvatarDBEffect) yield object;
  else if (object instanceof Group) for (const child of object.children) yield* shownAvatars(child);
}
