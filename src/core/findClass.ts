/*
 * Looks classes up by name in the registry of `classes.ts` and gives them back with their proper
 * types. The imports of the listed classes are type-only and vanish when compiled, so this module
 * does not load any of them. `findClass` leaves a missing class to its caller, and `needClass`
 * builds on it and throws instead. Either works only after the class has been registered.
 */
import type { AvatarDBData } from '#avatar/AvatarDBData';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import type { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import type { DBEffectData } from '#avatar/entities/DBEffectData';
import type { LockFrameDBEffect } from '#avatar/entities/LockFrameDBEffect';
import type { MovieClip } from '#avatar/MovieClip';
import type { DragonRes } from '#avatar/res/DragonRes';
import type { NewGuideMgr } from '#common/guide/NewGuideMgr';
import type { Reporter } from '#common/report/Reporter';
import type { GameWinManager } from '#common/unlock/GameWinManager';
import type { GuoChangeEff } from '#common/widgets/covers/GuoChangeEff';
import type { RedPoint } from '#common/widgets/RedPoint';
import type { ButtonShader } from '#common/widgets/touch/ButtonShader';
import type { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import type { CreateRoleConfHelp } from '#config/helpers/CreateRoleConfHelp';
import type { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import type { HeadFrameConfHelp } from '#config/helpers/HeadFrameConfHelp';
import type { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import type { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import type { RuleDesConfHelp } from '#config/helpers/RuleDesConfHelp';
import type { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import type { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { AutoDressMgr } from '#game/module/dressUp/plans/AutoDressMgr';
import type { GameCmd } from '#game/module/gm/GameCmd';
import type { AirShipObj } from '#game/module/scene/AirShipObj';
import { getClass } from './classes.ts';
import type { GameEntrace } from './start/GameEntrace.ts';

/**
 * Classes that are found by name, since an import would run the wrong way or in a circle: those of the rooms above, and
 * helpers that ask each other. Only their types are known here.
 */
interface Classes {
  /**
   * Each key has to be the exact name under which the class is registered, because the key itself
   * is what gets looked up. `typeof` stands for the class, with its constructor and static
   * members, not for an instance. A new entry needs its type import above and, separately, a
   * registration at run time, which the compiler cannot check from here.
   */
  AirShipObj: typeof AirShipObj;
  AutoDressMgr: typeof AutoDressMgr;
  AvatarDBData: typeof AvatarDBData;
  AvatarDBEffect: typeof AvatarDBEffect;
  ButtonShader: typeof ButtonShader;
  ClosetConfHelp: typeof ClosetConfHelp;
  ClothesMakeConfHelp: typeof ClothesMakeConfHelp;
  CommonDBEffect: typeof CommonDBEffect;
  CreateRoleConfHelp: typeof CreateRoleConfHelp;
  DBEffectData: typeof DBEffectData;
  DragonRes: typeof DragonRes;
  FetterConfHelp: typeof FetterConfHelp;
  GameCmd: typeof GameCmd;
  GameEntrace: typeof GameEntrace;
  GameWinManager: typeof GameWinManager;
  GuardHeartConfHelp: typeof GuardHeartConfHelp;
  GuoChangeEff: typeof GuoChangeEff;
  HeadFrameConfHelp: typeof HeadFrameConfHelp;
  IllustratedConfHelp: typeof IllustratedConfHelp;
  LockFrameDBEffect: typeof LockFrameDBEffect;
  MovieClip: typeof MovieClip;
  MusicConfHelp: typeof MusicConfHelp;
  NewGuideMgr: typeof NewGuideMgr;
  RedPoint: typeof RedPoint;
  Reporter: typeof Reporter;
  RuleDesConfHelp: typeof RuleDesConfHelp;
  ShopConfHelp: typeof ShopConfHelp;
  WeifareConfHelp: typeof WeifareConfHelp;
}

/** Tools and some tests do without the class. */
export function findClass<K extends keyof Classes>(name: K): Classes[K] | undefined {
  // The cast is a promise to the compiler, not a check: whatever is registered under the name
  // passes as that class. Nothing is kept here, so a class registered later is found by the next
  // call.
  return getClass(name) as unknown as Classes[K] | undefined;
}

/**
 * For callers that cannot go on without the class. `needClass('RedPoint')` yields the class
 * itself, without `undefined` in its type, or throws "RedPoint is not registered". Called while
 * modules are still loading, it may run before the registration and throw.
 */
export function needClass<K extends keyof Classes>(name: K): Classes[K] {
  const found = findClass(name);
  if (!found) throw new Error(`${name} is not registered`);
  return found;
}
