import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { AchieveConf } from '../rows/achieve.ts';
import type { Award } from '../rows/award.ts';

/** What an achievement asks for next. */
export interface AchieveTarget {
  id: number;
  relatedItem: number;
  num: string;
  des: string;
  awards: Award[];
  /** Null for an achievement without stages. */
  stage: number | null;
}

export class TargetConfHelp {
  /** The stage after the last one taken, or that one when there are no more. */
  static parseTargetContent(row: AchieveConf, record?: { awardedStage: number } | null): AchieveTarget {
    const [id, relatedItem, count] = row.targets[0]!;
    const stages = table('AchieveStageConf')[row.id];
    const taken = record?.awardedStage ?? 0;
    const stage = row.hasStage ? (stages?.[taken + 1] ?? stages?.[taken]) : undefined;
    return {
      id,
      relatedItem,
      num: String(stage?.targetCounts[0] ?? count),
      des: row.des,
      awards: stage?.awards ?? row.awards,
      stage: stage?.stage ?? null,
    };
  }
}

registerClasses({ TargetConfHelp });
