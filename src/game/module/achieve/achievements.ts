import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { TargetConfHelp } from '#config/helpers/TargetConfHelp';
import type { AchieveConf } from '#config/rows/achieve';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { TimeFormat } from '#core/time/dateTexts';
import { AchieveConst } from './AchieveConst.ts';

/** An achievement as the list shows it: what it asks for next. */
export interface Achievement {
  id: number;
  title: string;
  des: string;
  awards: Award[];
  count: number;
  targetCount: number;
  /** Null for one without stages. */
  stage: number | null;
  targetType: number;
  /** By which the list is sorted, upwards. */
  score: number;
}

/** In seconds, told in hours. */
const PLAY_TIME = 52;
const HOUR = 3600;

export function achievement(row: AchieveConf): Achievement {
  const record = App.getModel('AchieveModel').getAchieveById(row.id);
  const { id: targetType, num, awards, stage } = TargetConfHelp.parseTargetContent(row, record);
  const targetCount = Number(num);
  const { id, title, des } = row;
  const base = row.idx !== undefined && row.idx >= 0 ? row.idx : id;
  const entry = { id, title, des, awards, targetCount, stage, targetType };
  if (!record) return { ...entry, count: 0, score: base };
  const { process, awardedStage } = record;
  if (row.hasStage ? stage === awardedStage : awardedStage === 1) {
    return { ...entry, count: targetCount, score: AchieveConst.SCORE_MARK + base };
  }
  if (process >= targetCount) return { ...entry, count: targetCount, score: base - AchieveConst.SCORE_MARK };
  return { ...entry, count: process, score: base - process / targetCount };
}

/** First what can be claimed, last what has been claimed; of the others in one place those that are further. */
export function achievements(): Achievement[] {
  if (!App.getModel('AchieveModel').hasList) return [];
  return Object.values(AchieveConfHelp.getAchieveConfs())
    .map(achievement)
    .sort((a, b) => a.score - b.score);
}

export const isCompleted = ({ score }: Achievement) => score >= AchieveConst.SCORE_MARK;

/** What is asked for, in words: times in hours. */
export const inWords = (targetType: number, count: number) => (targetType === PLAY_TIME ? count / HOUR : count);

/** "3/5", or "1时20分05秒/2时". */
export function progressText(targetType: number, count: number, targetCount: number, slash = '/'): string {
  if (targetType !== PLAY_TIME) return `${Math.floor(count)}${slash}${targetCount}`;
  return `${App.DateUtils.getFormatBySecond(Math.floor(count), TimeFormat.UNITS)}${slash}${targetCount / HOUR}时`;
}
