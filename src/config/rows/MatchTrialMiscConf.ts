declare module '#config/ConfigUtil' {
  interface Tables {
    MatchTrialMiscConf: MatchTrialMiscConf;
  }
}

/** What all contests have in common that she dresses for. */
export interface MatchTrialMiscConf {
  /** The accessories that may be worn. */
  jewelryMax: number;
}
