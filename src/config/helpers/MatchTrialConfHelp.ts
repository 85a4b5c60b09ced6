import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { MatchTrialConf, MatchTrialMiscConf } from '../rows/matchTrial.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

export class MatchTrialConfHelp {
  static getMatchTrialConf(theme: number, level: number): MatchTrialConf | undefined {
    return table('MatchTrialConf')[theme]?.[level];
  }

  static getMatchTrialMaxNum(theme: number): number {
    return Object.keys(table('MatchTrialConf')[theme] ?? {}).length;
  }

  static getMatchTrialMiscConf(): MatchTrialMiscConf {
    return table('MatchTrialMiscConf');
  }

  /** What each garment brings in a contest, by its slot less 1; empty slots are holes. */
  static getClothesAllAttrArr(
    clothes: readonly { id: number }[],
    cards: readonly { cardId: number }[],
    theme: number,
  ): number[] {
    const ids = clothes.map(({ id }) => id);
    const scores: number[] = [];
    ClosetConfHelp.getGarmentScores(ids, cards, theme).forEach((score, i) => {
      scores[ClosetConfHelp.getClosetConf(ids[i]!).slot - 1] = score;
    });
    return scores;
  }
}

registerClasses({ MatchTrialConfHelp });
