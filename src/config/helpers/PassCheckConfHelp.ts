import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import type { Quest } from '#proto/gen/pass';
import { derived, table } from '../ConfigUtil.ts';
import { eItemType } from '../itemTypes.ts';
import { isOpen } from '../openSystems.ts';
import {
  eHomework,
  type PassConf,
  type PassLevelConf,
  type PassMiscConf,
  type PassQuestConf,
  type PassQuestStageConf,
} from '../rows/passCheck.ts';
import { isOver, levelsOf } from '../rules/season.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

/** The season: its levels, its homework, and what of them waits for the player. */
export class PassCheckConfHelp {
  static getPassConf(passId: number): PassConf | undefined {
    return table('PassConf')?.[passId];
  }

  static getPassLevelConf(level: number): PassLevelConf | undefined {
    return table('PassLevelConf')?.[level];
  }

  static getPassQuestConf(questId: number): PassQuestConf | undefined {
    return table('PassQuestConf')?.[questId];
  }

  /** Stages count from 1. */
  static getPassQuestStageConf(questId: number, stage: number): PassQuestStageConf | undefined {
    return table('PassQuestStageConf')?.[questId]?.[stage];
  }

  static getPassQuestStageMaxLen(questId: number): number {
    return Object.keys(table('PassQuestStageConf')?.[questId] ?? {}).length;
  }

  static getPassMiscConf(): PassMiscConf {
    return table('PassMiscConf');
  }

  static getPassLevelList(): PassLevelConf[] {
    return levels();
  }

  static getPassQuestList(type: number): PassQuestConf[] {
    return Object.values(table('PassQuestConf') ?? {}).filter(row => row.type === type);
  }

  /** The suits of which the levels give pieces. */
  static getSuitIds(): number[] {
    return suits();
  }

  /** Whether the player's season has ended; without one there is nothing that could. */
  static isSeasonOver(): boolean {
    const season = PassCheckConfHelp.getPassConf(info()?.passId ?? 0);
    return Boolean(season && isOver(season, App.GameLogic.serverTime));
  }

  // ---- what waits

  static getDailyTaskAllRed(): boolean {
    return isHomeworkReady(eHomework.TODAY);
  }

  static getWeeklyTaskAllRed(): boolean {
    return isHomeworkReady(eHomework.THIS_WEEK);
  }

  static getTaskAllRed(): boolean {
    return isHomeworkReady(eHomework.TODAY) || isHomeworkReady(eHomework.THIS_WEEK);
  }

  static getRewardAllRed(): boolean {
    const course = running();
    if (!course) return false;
    const { level: reached, isPaid, baseAwarded, extraAwarded } = course;
    return levels().some(({ level, baseAwards, extraAwards }) => {
      const waits = baseAwards.length > 0 && !baseAwarded.includes(level);
      const alsoWaits = isPaid && extraAwards.length > 0 && !extraAwarded.includes(level);
      return level <= reached && (waits || alsoWaits);
    });
  }

  static getPassAllRed(): boolean {
    return PassCheckConfHelp.getTaskAllRed() || PassCheckConfHelp.getRewardAllRed();
  }
}

const info = () => App.getModel('PassCheckModel').getPassInfo();

/** The player's record while her season runs and its doors are open to her. */
function running() {
  const course = isOpen(SystemInfo.WEIFARE_PASS_CHECK) ? info() : undefined;
  const season = course && PassCheckConfHelp.getPassConf(course.passId);
  return season && !isOver(season, App.GameLogic.serverTime) ? course : undefined;
}

function isHomeworkReady(type: number): boolean {
  const course = running();
  return Boolean(course?.questList?.some(quest => isReady(quest, type, course.isPaid)));
}

function isReady({ id, process, awardedStage }: Quest, type: number, isPaid: boolean): boolean {
  const row = PassCheckConfHelp.getPassQuestConf(id);
  const next = PassCheckConfHelp.getPassQuestStageConf(id, awardedStage + 1);
  if (row?.type !== type || !next) return false;
  return (!row.isExtra || isPaid) && process >= next.targetCount;
}

const levels = derived(() => levelsOf(table).sort((a, b) => a.level - b.level));

const suits = derived(() => {
  const clothes = levels()
    .flatMap(({ baseAwards, extraAwards }) => [...baseAwards, ...extraAwards])
    .filter(({ type }) => type === eItemType.CLOTHES);
  const ids = clothes.map(({ id }) => ClosetConfHelp.getClosetConf(id)?.suitId ?? 0);
  return [...new Set(ids)].filter(Boolean).sort((a, b) => a - b);
});

registerClasses({ PassCheckConfHelp });
