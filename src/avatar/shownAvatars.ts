import { findClass } from '#core/findClass';
import { type DisplayObject, Group } from '#engine';
import type { AvatarDBEffect } from './AvatarDBEffect.ts';

/** All dressed avatars below the object that aren't hidden. Before the login there is no such thing yet. */
export function* shownAvatars(object: DisplayObject): Generator<AvatarDBEffect> {
  if (!object.visible) return;
  const Avatar = findClass('AvatarDBEffect');
  if (Avatar && object instanceof Avatar) yield object;
  else if (object instanceof Group) for (const child of object.children) yield* shownAvatars(child);
}
