declare module '#config/ConfigUtil' {
  interface Tables {
    MatchTrialMiscConf: MatchTrialMiscConf;
  }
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
