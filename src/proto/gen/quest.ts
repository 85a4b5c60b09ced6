// Made from quest.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * Value is a double while target is an int32, so value may hold a fraction or exceed 2147483647.
 * Compare with >= rather than ===: 10.5 against a target of 10 would miss an equality test.
 */
export interface Progress {
  index: number;
  value: number;
  target: number;
}
export const Progress: MessageType<Progress> = message('quest.Progress', [
  [1, 'index', 'int32'],
  [2, 'value', 'double'],
  [3, 'target', 'int32'],
]);

/**
 * A quest can have several progress entries, and each one carries its own index. Look entries up
 * by that member instead of assuming it equals the array position.
 */
export interface SQuest {
  id: number;
  progressList: Progress[];
}
export const SQuest: MessageType<SQuest> = message('quest.SQuest', [
  [1, 'id', 'int32'],
  [2, 'progressList', [() => Progress]],
]);

export interface CFinish {
  id: number;
}
export const CFinish: MessageType<CFinish> = message('quest.CFinish', [
  [1, 'id', 'int32'],
]);

export interface SFinish {
  id: number;
}
export const SFinish: MessageType<SFinish> = message('quest.SFinish', [
  [1, 'id', 'int32'],
]);

export interface SInfo {
  questList: SQuest[];
}
export const SInfo: MessageType<SInfo> = message('quest.SInfo', [
  [1, 'questList', [() => SQuest]],
]);

export interface SAbandon {
  id: number;
}
export const SAbandon: MessageType<SAbandon> = message('quest.SAbandon', [
  [1, 'id', 'int32'],
]);

/**
 * Finished quests and awarded stages are separate lists of numbers, so one can grow without the
 * other.
 */
export interface SDailyQuestInfo {
  finishQidList: number[];
  activityExp: number;
  awardedStages: number[];
}
export const SDailyQuestInfo: MessageType<SDailyQuestInfo> = message('quest.SDailyQuestInfo', [
  [1, 'finishQidList', ['int32']],
  [2, 'activityExp', 'int32'],
  [3, 'awardedStages', ['int32']],
]);

export interface CDailyQuestStageAward {
  stage: number;
}
export const CDailyQuestStageAward: MessageType<CDailyQuestStageAward> = message('quest.CDailyQuestStageAward', [
  [1, 'stage', 'int32'],
]);

export type CDailyQuestFinishAll = Record<never, never>;
export const CDailyQuestFinishAll: MessageType<CDailyQuestFinishAll> = message('quest.CDailyQuestFinishAll');

/**
 * The request has no fields, so this list of ids is where a reader learns which quests were
 * affected. It may be empty.
 */
export interface SDailyQuestFinishAll {
  ids: number[];
}
export const SDailyQuestFinishAll: MessageType<SDailyQuestFinishAll> = message('quest.SDailyQuestFinishAll', [
  [1, 'ids', ['int32']],
]);

export interface SBeginnerQuestInfo {
  isOpening: boolean;
  openTime: number;
  finishQidList: number[];
  activityExp: number;
  awardedStages: number[];
}
/**
 * The last three fields match SDailyQuestInfo by name but are numbered 3 to 5 instead of 1 to 3.
 * Objects of this type fit code written for the daily shape, yet encoded bytes need their own
 * descriptor.
 */
export const SBeginnerQuestInfo: MessageType<SBeginnerQuestInfo> = message('quest.SBeginnerQuestInfo', [
  [1, 'isOpening', 'bool'],
  [2, 'openTime', 'int32'],
  [3, 'finishQidList', ['int32']],
  [4, 'activityExp', 'int32'],
  [5, 'awardedStages', ['int32']],
]);

/**
 * Same shape as CDailyQuestStageAward, so the choice of descriptor alone decides which quest group
 * the stage refers to.
 */
export interface CBeginnerQuestStageAward {
  stage: number;
}
export const CBeginnerQuestStageAward: MessageType<CBeginnerQuestStageAward> = message('quest.CBeginnerQuestStageAward', [
  [1, 'stage', 'int32'],
]);
