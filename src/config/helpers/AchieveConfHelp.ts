import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import type { AchieveConf, AchieveStageConf } from '../rows/achieve.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { TargetConfHelp } from './TargetConfHelp.ts';

/** How far the player has come with an achievement. */
export interface AchieveRecord {
  id: number;
  process: number;
  /** The last stage whose reward was taken; 1 for a taken one without stages. */
  awardedStage: number;
}

export class AchieveConfHelp {
  static getAchieveConfs(): Record<number, AchieveConf> {
    return table('AchieveConf');
  }

  static getAchieveStageConfs(id: number, stage: number): AchieveStageConf | undefined {
    return table('AchieveStageConf')[id]?.[stage];
  }

  static getAchieveMaxStage(id: number): number {
    return Object.keys(table('AchieveStageConf')[id] ?? {}).length;
  }

  /** The stage that this progress has reached; the first one when it has reached none. */
  static getAchieveStage(id: number, process: number): AchieveStageConf | undefined {
    const stages = Object.values(table('AchieveStageConf')[id] ?? {});
    return stages.findLast(stage => stage.targetCounts[0]! <= process) ?? stages[0];
  }

  /** Whether a reward can be taken now. */
  static getIsSucces(id: number, record: AchieveRecord | null | undefined): boolean {
    const row = table('AchieveConf')[id];
    if (!row || !record) return false;
    const { stage, num } = TargetConfHelp.parseTargetContent(row, record);
    const isTaken = row.hasStage ? stage === record.awardedStage : record.awardedStage === 1;
    return !isTaken && record.process >= Number.parseInt(num, 10);
  }

  static getAchieveRed(): boolean {
    if (!isOpen(SystemInfo.ACHIEVE)) return false;
    const records = new Map(
      App.getModel('AchieveModel')
        ?.getAchieveList()
        .map(record => [record.id, record]),
    );
    return Object.values(table('AchieveConf')).some(({ id }) => AchieveConfHelp.getIsSucces(id, records.get(id)));
  }
}

registerClasses({ AchieveConfHelp });
