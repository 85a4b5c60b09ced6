import type { AvatarDBData } from '#avatar/AvatarDBData';
import type { CommonDBEffect } from '#avatar/CommonDBEffect';
import type { DBEffectData } from '#avatar/DBEffectData';
import type { LockFrameDBEffect } from '#avatar/LockFrameDBEffect';
import type { MovieClip } from '#avatar/MovieClip';
import type { DragonRes } from '#avatar/res/DragonRes';
import type { NewGuideMgr } from '#common/guide/NewGuideMgr';
import type { ButtonShader } from '#common/widgets/ButtonShader';
import type { GuoChangeEff } from '#common/widgets/GuoChangeEff';
import type { RedPoint } from '#common/widgets/RedPoint';
import type { ClosetConfHelp } from '#config/ClosetConfHelp';
import type { CreateRoleConfHelp } from '#config/CreateRoleConfHelp';
import type { HeadFrameConfHelp } from '#config/HeadFrameConfHelp';
import type { MusicConfHelp } from '#config/MusicConfHelp';
import type { RuleDesConfHelp } from '#config/RuleDesConfHelp';
import { getClass } from './classes.ts';
import type { GameEntrace } from './GameEntrace.ts';

/** A row of any table that has a name to show. */
export interface NamedRow {
  name: string;
}

/** Classes of the rooms above that the kernel uses. It finds them by name, and knows nothing but their types. */
interface Classes {
  AvatarDBData: typeof AvatarDBData;
  ButtonShader: typeof ButtonShader;
  ClosetConfHelp: typeof ClosetConfHelp;
  CommonDBEffect: typeof CommonDBEffect;
  CreateRoleConfHelp: typeof CreateRoleConfHelp;
  DBEffectData: typeof DBEffectData;
  DragonRes: typeof DragonRes;
  GameEntrace: typeof GameEntrace;
  GuoChangeEff: typeof GuoChangeEff;
  HeadFrameConfHelp: typeof HeadFrameConfHelp;
  LockFrameDBEffect: typeof LockFrameDBEffect;
  MovieClip: typeof MovieClip;
  MusicConfHelp: typeof MusicConfHelp;
  NewGuideMgr: typeof NewGuideMgr;
  RedPoint: typeof RedPoint;
  RuleDesConfHelp: typeof RuleDesConfHelp;

  // Not there yet, or not with these members.
  FetterConfHelp: {
    getStoryRewardConf(id: number): NamedRow | undefined;
    getFetterChatConf(id: number): NamedRow | undefined;
    getManConf(id: number): NamedRow | undefined;
  };
  GameCmd: { trace(text: string): void };
  GameSceneView: { bChangeGameSceneState: boolean; gameSceneStateObjArr: object[] };
  ShopConfHelp: { getSpShopCount(position: number): number };
}

/** For what goes on without the class, as in a test or a tool. */
export function findClass<K extends keyof Classes>(name: K): Classes[K] | undefined {
  return getClass(name) as unknown as Classes[K] | undefined;
}

export function neighbourClass<K extends keyof Classes>(name: K): Classes[K] {
  const found = findClass(name);
  if (!found) throw new Error(`${name} is not registered`);
  return found;
}
