/*
 * Maps service names to functions that fetch the shared instances, so listing a service here
 * doesn't yet ask for its instance.
 */
import { AvatarPartLoading } from './AvatarPartLoading.ts';
import { DragonBonesFactory } from './DragonBonesFactory.ts';
import { ResourceMgr } from './res/ResourceMgr.ts';

/** Skeletons and what dresses them, for `App.provide`. */
export const avatarServices = {
  AvatarPartLoading: () => AvatarPartLoading.getInstance(),
  DragonBonesFactory: () => DragonBonesFactory.getInstance(),
  ResourceMgr: () => ResourceMgr.getInstance(),
};
