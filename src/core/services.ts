/*
 * Maps service names to functions that yield the services, so that loading this module creates
 * none of them through the table. Classes with `getInstance` give their shared instance,
 * `NotificationCenter` gives an instance kept in this module, and the last entries hand out a
 * layer and the start-up's exports.
 */
import type { Group } from '#engine';
import { App } from './App.ts';
import { CtrlMgr } from './ctrl/CtrlMgr.ts';
import { MessageCenter } from './ctrl/MessageCenter.ts';
import { DebugUtils } from './DebugUtils.ts';
import { EffectUtils } from './effects/EffectUtils.ts';
import { IconFlyUtils } from './effects/IconFlyUtils.ts';
import { ShockUtils } from './effects/ShockUtils.ts';
import { HeadTextureMgr } from './HeadTextureMgr.ts';
import { MathUtils } from './numbers/MathUtils.ts';
import { RandomUtils } from './numbers/RandomUtils.ts';
import { SceneMgr } from './scenes/SceneMgr.ts';
import { SoundMgr } from './sound/SoundMgr.ts';
import { KeyboardUtils } from './stage/KeyboardUtils.ts';
import { RockerUtils } from './stage/RockerUtils.ts';
import { StageUtils } from './stage/StageUtils.ts';
import * as entry from './start/appEntry.ts';
import { NameUtil } from './texts/NameUtil.ts';
import { StringUtils } from './texts/StringUtils.ts';
import { TextFlowMaker } from './texts/TextFlowMaker.ts';
import { WordFilter } from './texts/WordFilter.ts';
import { DateUtils } from './time/DateUtils.ts';
import { GameLogic } from './time/GameLogic.ts';
import { TimerMgr } from './time/TimerMgr.ts';
import { ArrayUtils } from './utils/ArrayUtils.ts';
import { CommonUtils } from './utils/CommonUtils.ts';
import { DelayOptManager } from './utils/DelayOptManager.ts';
import { DisplayUtils, PlumeExpandUtils } from './utils/DisplayUtils.ts';
import { RenderTextureManager } from './utils/RenderTextureManager.ts';
import { ViewMgr } from './windows/ViewMgr.ts';

/**
 * Only the type is declared here; the value comes from `uiTopBar` in `coreServices`. The layer has
 * no service class of its own beside which this could stand, as `SceneMgr` and `SoundMgr` have.
 */
declare module './App.ts' {
  interface Services {
    /** The layer of the GM console. */
    uiTopBar: Group;
  }
}

/**
 * Kept outside the table so that repeated calls of `NotificationCenter` find the same object.
 */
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
  // A second `MessageCenter` beside the singleton above: `??=` makes it at the first call, and
  // later calls return it.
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
  // Looked up at each call, so `App.LayerManager` isn't touched while the modules are still
  // loading.
  uiTopBar: () => App.LayerManager.GM,

  // From here on the functions yield the export and don't run it: `coreServices.Init()` returns
  // `entry.Init`, which the receiver still has to call. Reading through `entry` this late also
  // works when the modules import each other in a circle.
  Init: () => entry.Init,
  test: () => entry.test,
  showRuleTips: () => entry.showRuleTips,
  showRuleTipsById: () => entry.showRuleTipsById,
  spShopExchange: () => entry.spShopExchange,
};
