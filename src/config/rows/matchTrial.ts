import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** By theme and level. */
    MatchTrialConf: Record<number, Record<number, MatchTrialConf>>;
    MatchTrialMiscConf: MatchTrialMiscConf;
  }
}

/** A level of the trial: a scent, and somebody who judges. */
export interface MatchTrialConf {
  name: string;
  /** The power that passes it. */
  passPower: number;
  /** The examiner's picture. */
  npcIcon: string;
  awards: Award[];
}

export interface MatchTrialMiscConf {
  /** The accessories that may be worn, in every contest that she dresses for. */
  jewelryMax: number;
  /** Challenges a day, without her cards; and how many come back each morning. */
  challengeMaxCnt: number;
  challengeRecCnt: number;
  /** From so many challenges on she may skip the show. */
  openJumbChallengeCnt: number;
}
