import type { DisplayObject, EngineEvent, Group } from '#engine';
import { App } from './App.ts';
import type { CallFunc } from './CallFunc.ts';
import { getClass } from './classes.ts';

/** An entry of the window table. */
export interface ViewEntry {
  key: string;
}

/** A row of any table that has a name to show. */
export interface NamedRow {
  name: string;
}

interface Services {
  ViewMgr: {
    open(entry: ViewEntry, params?: unknown[] | null, closeCb?: CallFunc | null): DisplayObject | null | undefined;
    closeView(view: DisplayObject): void;
    getView(key: string): DisplayObject | null | undefined;
    isShow(key: string): boolean;
    hide(entry: ViewEntry): void;
    addEventListener(type: string, handler: (event: EngineEvent) => void, receiver: unknown): void;
  };
  ViewConf: Record<'DiamondNotEnoughView' | 'DiamondPanelEx' | 'GmView' | 'RuleTipsView' | 'ShopBJXPView', ViewEntry>;
  StageUtils: { getUIStage(): Group };
  LayerManager: { UI_TIPS: Group; GM: Group };
  TipsCtrl: { popTip(text: string): void };
  /** The text table. */
  _T: { init(): void; find(key: string): string };
  /** The configuration tables. */
  _C: { init(): void; find(table: string): unknown };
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
  ClosetConfHelp: {
    getClosetConf(id: number): NamedRow | undefined;
    getSuitConf(id: number): NamedRow | undefined;
  };
  FetterConfHelp: {
    getStoryRewardConf(id: number): NamedRow | undefined;
    getFetterChatConf(id: number): NamedRow | undefined;
    getManConf(id: number): NamedRow | undefined;
  };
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
