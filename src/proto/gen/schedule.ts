// Made from schedule.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface Task {
  id: number;
  endTime: number;
  uniqueId: number;
  canFinish: boolean;
  costTime: number;
}
export const Task: MessageType<Task> = message('schedule.Task', [
  [1, 'id', 'int32'],
  [2, 'endTime', 'int32'],
  [3, 'uniqueId', 'int32'],
  [4, 'canFinish', 'bool'],
  [5, 'costTime', 'int32'],
]);

export interface SInfo {
  charmLevel: number;
  charmExp: number;
  culturedLevel: number;
  culturedExp: number;
  energyLevel: number;
  energyExp: number;
  remainCnt: number;
  taskList: Task[];
  eventIds: number[];
  freeExchangeCnt: number;
  costExchangeCnt: number;
}
export const SInfo: MessageType<SInfo> = message('schedule.SInfo', [
  [1, 'charmLevel', 'int32'],
  [2, 'charmExp', 'int32'],
  [3, 'culturedLevel', 'int32'],
  [4, 'culturedExp', 'int32'],
  [5, 'energyLevel', 'int32'],
  [6, 'energyExp', 'int32'],
  [7, 'remainCnt', 'int32'],
  [8, 'taskList', [() => Task]],
  [9, 'eventIds', ['int32']],
  [10, 'freeExchangeCnt', 'int32'],
  [11, 'costExchangeCnt', 'int32'],
]);

export interface CAddTask {
  id: number;
  uniqueId: number;
  time: number;
}
export const CAddTask: MessageType<CAddTask> = message('schedule.CAddTask', [
  [1, 'id', 'int32'],
  [2, 'uniqueId', 'int32'],
  [3, 'time', 'int32'],
]);

export interface SAddTask {
  remainCnt: number;
  task: Task | null;
}
export const SAddTask: MessageType<SAddTask> = message('schedule.SAddTask', [
  [1, 'remainCnt', 'int32'],
  [2, 'task', () => Task],
]);

export interface CFinishTask {
  uniqueId: number;
}
export const CFinishTask: MessageType<CFinishTask> = message('schedule.CFinishTask', [
  [1, 'uniqueId', 'int32'],
]);

export interface SFinishTask {
  info: SInfo | null;
  eventId: number;
}
export const SFinishTask: MessageType<SFinishTask> = message('schedule.SFinishTask', [
  [1, 'info', () => SInfo],
  [2, 'eventId', 'int32'],
]);

export interface CCancelTask {
  uniqueId: number;
}
export const CCancelTask: MessageType<CCancelTask> = message('schedule.CCancelTask', [
  [1, 'uniqueId', 'int32'],
]);

export interface SCancelTask {
  info: SInfo | null;
}
export const SCancelTask: MessageType<SCancelTask> = message('schedule.SCancelTask', [
  [1, 'info', () => SInfo],
]);

export interface CTaskAcc {
  uniqueId: number;
}
export const CTaskAcc: MessageType<CTaskAcc> = message('schedule.CTaskAcc', [
  [1, 'uniqueId', 'int32'],
]);

export interface STaskAcc {
  task: Task | null;
}
export const STaskAcc: MessageType<STaskAcc> = message('schedule.STaskAcc', [
  [1, 'task', () => Task],
]);

export interface STaskUpdate {
  task: Task | null;
}
export const STaskUpdate: MessageType<STaskUpdate> = message('schedule.STaskUpdate', [
  [1, 'task', () => Task],
]);

export type CExchangeTaskTimes = Record<never, never>;
export const CExchangeTaskTimes: MessageType<CExchangeTaskTimes> = message('schedule.CExchangeTaskTimes');

export type CEventAward = Record<never, never>;
export const CEventAward: MessageType<CEventAward> = message('schedule.CEventAward');

export interface FinishCnt {
  taskId: number;
  cnt: number;
}
export const FinishCnt: MessageType<FinishCnt> = message('schedule.FinishCnt', [
  [1, 'taskId', 'int32'],
  [2, 'cnt', 'int32'],
]);

export interface PreFinishCntList {
  cntList: FinishCnt[];
  taskId: number;
}
export const PreFinishCntList: MessageType<PreFinishCntList> = message('schedule.PreFinishCntList', [
  [1, 'cntList', [() => FinishCnt]],
  [2, 'taskId', 'int32'],
]);

export interface SUnlockInfo {
  cntLists: PreFinishCntList[];
}
export const SUnlockInfo: MessageType<SUnlockInfo> = message('schedule.SUnlockInfo', [
  [1, 'cntLists', [() => PreFinishCntList]],
]);
