import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** By theme and level. */
    MatchTrialConf: Record<number, Record<number, MatchTrialConf>>;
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
