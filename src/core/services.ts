import type { Group } from '#engine';
import { App } from './App.ts';
import * as entry from './appEntry.ts';
import { CtrlMgr } from './CtrlMgr.ts';
import { DateUtils } from './DateUtils.ts';
import { DebugUtils } from './DebugUtils.ts';
import { GameLogic } from './GameLogic.ts';
import { HeadTextureMgr } from './HeadTextureMgr.ts';
import { KeyboardUtils } from './KeyboardUtils.ts';
import { MessageCenter } from './MessageCenter.ts';
import { RockerUtils } from './RockerUtils.ts';
import { SceneMgr } from './SceneMgr.ts';
import { StageUtils } from './StageUtils.ts';
import { SoundMgr } from './sound/SoundMgr.ts';
import { TimerMgr } from './TimerMgr.ts';
import { ArrayUtils } from './utils/ArrayUtils.ts';
import { CommonUtils } from './utils/CommonUtils.ts';
import { DelayOptManager } from './utils/DelayOptManager.ts';
import { DisplayUtils, PlumeExpandUtils } from './utils/DisplayUtils.ts';
import { EffectUtils } from './utils/EffectUtils.ts';
import { IconFlyUtils } from './utils/IconFlyUtils.ts';
import { MathUtils } from './utils/MathUtils.ts';
import { NameUtil } from './utils/NameUtil.ts';
import { RandomUtils } from './utils/RandomUtils.ts';
import { RenderTextureManager } from './utils/RenderTextureManager.ts';
import { ShockUtils } from './utils/ShockUtils.ts';
import { StringUtils } from './utils/StringUtils.ts';
import { TextFlowMaker } from './utils/TextFlowMaker.ts';
import { WordFilter } from './utils/WordFilter.ts';
import { ViewMgr } from './ViewMgr.ts';

declare module './App.ts' {
  interface Services {
    /** The layer of the GM console. */
    uiTopBar: Group;
  }
}

let notifications: MessageCenter | undefined;

/** The kernel's own services and the start-up's entry points, for `App.provide`. */
export const coreServices = {
  ArrayUtils: () => ArrayUtils.getInstance(),
  CommonUtils: () => CommonUtils.getInstance(),
  CtrlMgr: () => CtrlMgr.getInstance(),
  DateUtils: () => DateUtils.getInstance(),
  DebugUtils: () => DebugUtils.getInstance(),
  DelayOptManager: () => DelayOptManager.getInstance(),
  DisplayUtils: () => DisplayUtils.getInstance(),
  EffectUtils: () => EffectUtils.getInstance(),
  GameLogic: () => GameLogic.getInstance(),
  HeadTextureMgr: () => HeadTextureMgr.getInstance(),
  IconFlyUtils: () => IconFlyUtils.getInstance(),
  KeyboardUtils: () => KeyboardUtils.getInstance(),
  MathUtils: () => MathUtils.getInstance(),
  MessageCenter: () => MessageCenter.getInstance(),
  NameUtil: () => NameUtil.getInstance(),
  NotificationCenter: () => (notifications ??= new MessageCenter()),
  PlumeExpandUtils: () => PlumeExpandUtils.getInstance(),
  RandomUtils: () => RandomUtils.getInstance(),
  RenderTextureManager: () => RenderTextureManager.getInstance(),
  RockerUtils: () => RockerUtils.getInstance(),
  SceneMgr: () => SceneMgr.getInstance(),
  ShockUtils: () => ShockUtils.getInstance(),
  SoundMgr: () => SoundMgr.getInstance(),
  StageUtils: () => StageUtils.getInstance(),
  StringUtils: () => StringUtils.getInstance(),
  TextFlowMaker: () => TextFlowMaker.getInstance(),
  TimerMgr: () => TimerMgr.getInstance(),
  ViewMgr: () => ViewMgr.getInstance(),
  WordFilter: () => WordFilter.getInstance(),
  uiTopBar: () => App.LayerManager.GM,

  Init: () => entry.Init,
  test: () => entry.test,
  showRuleTips: () => entry.showRuleTips,
  showRuleTipsById: () => entry.showRuleTipsById,
  spShopExchange: () => entry.spShopExchange,
};
