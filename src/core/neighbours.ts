import type { DisplayObject, Group } from '#engine';
import { App } from './App.ts';
import type { Callback, CallFunc } from './CallFunc.ts';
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

/** The description of a skeleton to show. */
interface DBEffectData {
  dbName: string;
  dbType: number;
  autoClean: boolean;
  loopTime: number;
  onceCB: Callback | null;
  onceTar: object | null;
  loadCompleteCallFunc: Callback | null;
  funcObj: object | null;
}

/** What an avatar wears, by slot; default parts and poses have negative ids. */
export interface AvatarDBData {
  partDic: Readonly<Record<number, number>>;
  initData(fields: object): void;
  takeOffDress(ids: number[]): void;
  takeOffAllPart(): void;
  setDressByArr(ids: readonly number[]): void;
}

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
  MovieClip: new () => DisplayObject & {
    useHitTest: boolean;
    playFile(source: string, times: number, onComplete: CallFunc | null, removeWhenDone: boolean): void;
  };
  DBEffectData: new () => DBEffectData;
  CommonDBEffect: new (
    data: DBEffectData,
    loadNow?: boolean,
  ) => Group & { bRecommend: boolean; onLoadCompleted(skeleton: string): void };
  AvatarDBData: new () => AvatarDBData;
  /** An avatar that stands still. */
  LockFrameDBEffect: new (
    data: AvatarDBData,
  ) => Group & { avatarDBData: AvatarDBData };
  /** The unpacked skeletons of bodies and their parts. */
  DragonRes: { getRes(key: string): unknown };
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
