import { CtrlMgr } from './CtrlMgr.ts';
import { DateUtils } from './DateUtils.ts';
import { DebugUtils } from './DebugUtils.ts';
import { GameLogic } from './GameLogic.ts';
import { KeyboardUtils } from './KeyboardUtils.ts';
import { MessageCenter } from './MessageCenter.ts';
import { RockerUtils } from './RockerUtils.ts';
import { TimerMgr } from './TimerMgr.ts';
import { ArrayUtils } from './utils/ArrayUtils.ts';

let notifications: MessageCenter | undefined;

/** The kernel's own services, for `App.provide`. */
export const coreServices = {
  ArrayUtils: () => ArrayUtils.getInstance(),
  CtrlMgr: () => CtrlMgr.getInstance(),
  DateUtils: () => DateUtils.getInstance(),
  DebugUtils: () => DebugUtils.getInstance(),
  GameLogic: () => GameLogic.getInstance(),
  KeyboardUtils: () => KeyboardUtils.getInstance(),
  MessageCenter: () => MessageCenter.getInstance(),
  NotificationCenter: () => (notifications ??= new MessageCenter()),
  RockerUtils: () => RockerUtils.getInstance(),
  TimerMgr: () => TimerMgr.getInstance(),
};
