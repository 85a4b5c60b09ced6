import type { AvatarDBData as Outfit } from '#avatar/AvatarDBData';
import type { CommonDBEffect } from '#avatar/CommonDBEffect';
import type { DBEffectData } from '#avatar/DBEffectData';
import type { LockFrameDBEffect } from '#avatar/LockFrameDBEffect';
import type { MovieClip } from '#avatar/MovieClip';
import type { DragonRes } from '#avatar/res/DragonRes';
import type { DisplayObject, Group } from '#engine';
import { App } from './App.ts';
import type { CallFunc } from './CallFunc.ts';
import { getClass } from './classes.ts';

/** A row of any table that has a name to show. */
export interface NamedRow {
  name: string;
}

interface Services {
  DeviceUtils: { isLocation: boolean };
  ResourceMgr: { init(): void };
  TipsCtrl: { popTip(text: string): void };
  /** Counts what the player waits for. */
  EasyUILoading?: { showLoading(): void; hideLoading(): void };
  /** The text table. */
  _T: { init(): void; find(key: string): string };
  /** The configuration tables. */
  _C: { init(): void; find(table: string): unknown; bInited(): boolean };
}

/** What the helpers ask of an avatar's outfit. */
export type AvatarDBData = Pick<Outfit, 'partDic' | 'takeOffDress' | 'takeOffAllPart' | 'setDressByArr'>;

interface Classes {
  GuoChangeEff: new () => Group & {
    showGuoChangeEff(closing: boolean, callback: CallFunc | null): void;
    closeGuoChangeEff(): void;
  };
  RedPoint: new () => DisplayObject & { redNum: number };
  ButtonShader: new () => {
    bindDisplayObj(object: DisplayObject): void;
    unbindDisplayObj(returnToPool?: boolean): void;
  };
  MovieClip: typeof MovieClip;
  DBEffectData: typeof DBEffectData;
  CommonDBEffect: typeof CommonDBEffect;
  AvatarDBData: typeof Outfit;
  LockFrameDBEffect: typeof LockFrameDBEffect;
  DragonRes: typeof DragonRes;
  ClosetConfHelp: {
    getMultiDragonConf(id: number): Record<string, string> | null | undefined;
    getClosetConf(id: number): NamedRow | undefined;
    getSuitConf(id: number): NamedRow | undefined;
  };
  FetterConfHelp: {
    getStoryRewardConf(id: number): NamedRow | undefined;
    getFetterChatConf(id: number): NamedRow | undefined;
    getManConf(id: number): NamedRow | undefined;
  };
  MusicConfHelp: { getMusicUrl(id: number, kind: number): string };
  CreateRoleConfHelp: { conf(): { script: number; defaultCloths: number[] } };
  RuleDesConfHelp: { getConf(id: number): { title: string; content: string } };
  ShopConfHelp: { getSpShopCount(position: number): number };
  HeadFrameConfHelp: { getConf(id: number): NamedRow | undefined };
}

/**
 * What the kernel's helpers ask of the rooms above, as services of `App` and as classes registered by name. Only the
 * members that they use are named here.
 */
export const neighbours = App as unknown as Readonly<Services>;

export function neighbourClass<K extends keyof Classes>(name: K): Classes[K] {
  const found = getClass(name) as unknown as Classes[K] | undefined;
  if (!found) throw new Error(`${name} is not registered`);
  return found;
}
