declare module '#config/ConfigUtil' {
  interface Tables {
    /** [rule id] That of its section. */
    PlotMatchRuleConf: Record<number, PlotMatchRuleConf>;
  }
}

/** The rule of a contest in the story. */
export interface PlotMatchRuleConf {
  id: number;
  /** 1 charm, 2 grace, 3 lively; 0 for none. */
  theme: number;
  /** The score that is asked for. */
  power: number;
  /** A garment that must be worn; 0 for none. */
  clothes: number;
  /** A dialogue before the outfit is chosen; 0 for none. */
  story: number;
}
