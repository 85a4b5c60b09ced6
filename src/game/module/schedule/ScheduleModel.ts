import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { ScheduleConfHelp, THEMES } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleEventConf } from '#config/rows/schedule';
import type { PreFinishCntList, SAddTask, SInfo, SUnlockInfo, Task } from '#proto/gen/schedule';

declare module '#core/App' {
  interface Models {
    ScheduleModel: ScheduleModel;
  }
}

/** How far her trips for a theme have brought her. */
export interface TripLevel {
  level: number;
  exp: number;
}

const SLOTS = [0, 1, 2];
const TITLES: Record<number, string> = { 1: '迷人奇遇事件', 2: '涵养奇遇事件', 3: '活力奇遇事件' };

/** The player's trips, and what they have taught her. */
export class ScheduleModel extends ScheduleEvents {
  /** For each trip how often those before it have been made; nothing for an open one. */
  cntLists: PreFinishCntList[] | undefined;
  scheduleData: SInfo | undefined;
  scheduleDataMap: Record<number, TripLevel> = {};

  // ---- what the server tells

  onScheduleInfoChange(state: SInfo): void {
    this.take(state);
    this.dispatch(ScheduleEvents.SCHEDULE_INFO_CHANGE, state);
  }

  onScheduleFinishTaskChange(state: SInfo): void {
    this.take(state);
    this.dispatch(ScheduleEvents.SCHEDULE_FINISH_CHANGE, state);
  }

  onScheduleTaskUpdateChange(trip: Task): void {
    const data = this.scheduleData;
    if (data) data.taskList = data.taskList.map(old => (old.uniqueId === trip.uniqueId ? trip : old));
    this.dispatch(ScheduleEvents.SCHEDULE_TASK_UPDATA_CHANGE, trip);
  }

  /** After a broken line the state may have it already. */
  onScheduleAddTaskChange(reply: SAddTask): void {
    const { scheduleData: data } = this;
    const { task, remainCnt } = reply;
    if (data) data.remainCnt = remainCnt;
    if (data && task) data.taskList = [...data.taskList.filter(({ uniqueId }) => uniqueId !== task.uniqueId), task];
    this.dispatch(ScheduleEvents.SCHEDULE_ADDTASK_CHANGE, reply);
  }

  /** Of the state that comes with it only the queue counts. */
  onScheduleCancelTaskChange(state: SInfo): void {
    const { taskList, remainCnt } = state;
    if (this.scheduleData) Object.assign(this.scheduleData, { taskList, remainCnt });
    this.dispatch(ScheduleEvents.SCHEDULE_CANCELTASK_CHANGE, state);
  }

  onScheduleTaskAccChange(trip: Task): void {
    const held = this.scheduleData?.taskList.find(({ id }) => id === trip.id);
    if (held) held.endTime = trip.endTime;
    this.dispatch(ScheduleEvents.SCHEDULE_TASKACC_CHANGE, trip);
  }

  onScheduleUnlockInfoChange(push: SUnlockInfo): void {
    this.cntLists = push.cntLists;
    this.dispatch(ScheduleEvents.SCHEDULE_UNLOCKINFO_CHANGE, push);
  }

  private take(state: SInfo): void {
    this.showTips(state);
    this.scheduleData = state;
    this.scheduleDataMap = levelsOf(state);
  }

  /** Contests ask for levels: they hear of a new one before it holds. */
  private showTips(state: SInfo): void {
    const risen = risesOf(this.scheduleData, state).map(([theme]) => theme);
    if (risen.length) this.dispatch(ScheduleEvents.SCHEDULE_THEME_LVUP, risen);
  }

  // ---- trips

  getScheduleData(): SInfo | undefined {
    return this.scheduleData;
  }

  /** By their slots; an empty record where there is none. */
  getTaskList(): Partial<Task>[] {
    return SLOTS.map(slot => this.scheduleData?.taskList.find(({ uniqueId }) => uniqueId === slot) ?? {});
  }

  isOneTask(): boolean {
    return this.scheduleData?.taskList.length === 1;
  }

  getCntLists(): PreFinishCntList[] | undefined {
    return this.cntLists;
  }

  /** Whatever its name says: true for a trip that is open. */
  getIsLock(tripId: number): boolean {
    return this.cntLists?.some(({ taskId, cntList }) => taskId === tripId && !cntList.length) ?? false;
  }

  /** How often a closed trip has seen another one made that it waits for. */
  getFinished(tripId: number, before: number): number {
    const counter = this.cntLists?.find(({ taskId }) => taskId === tripId);
    return counter?.cntList.find(({ taskId }) => taskId === before)?.cnt ?? 0;
  }

  /** All that can happen on a trip, once it is open. */
  getUnlockEvents(tripId: number): ScheduleEventConf[] {
    return (this.getIsLock(tripId) && ScheduleConfHelp.getEventConfs(tripId)) || [];
  }

  // ---- themes

  getScheduleLevel(theme: number): TripLevel | undefined {
    return this.scheduleDataMap[theme];
  }

  getScheduleTaskTitle(theme: number): string {
    return TITLES[theme] ?? '';
  }

  /** The percent by which trips raise clothes for a theme. */
  getClothesBuff(theme: number): number {
    const level = this.scheduleDataMap[theme]?.level;
    return level === undefined ? 0 : buffAt(theme, level);
  }
}

/** The percent by which a level raises clothes for its theme. */
export function buffAt(theme: number, level: number): number {
  const { clothesBuff = 0, extraBuff = 0 } = ScheduleConfHelp.getScheduleLevelConf(theme, level) ?? {};
  return clothesBuff + extraBuff;
}

function levelsOf(state: SInfo): Record<number, TripLevel> {
  return {
    1: { level: state.charmLevel, exp: state.charmExp },
    2: { level: state.culturedLevel, exp: state.culturedExp },
    3: { level: state.energyLevel, exp: state.energyExp },
  };
}

/** The themes in which one state is ahead of another, with both levels. What she has when she comes is no news. */
export function risesOf(old: SInfo | undefined, now: SInfo): [theme: number, was: number, is: number][] {
  if (!old) return [];
  const [before, after] = [levelsOf(old), levelsOf(now)];
  return THEMES.map((theme): [number, number, number] => [theme, before[theme]!.level, after[theme]!.level]).filter(
    ([, was, is]) => is > was,
  );
}
