declare module '#config/ConfigUtil' {
  interface Tables {
    /** [rule id] */
    RuleDesConf: Record<number, RuleDesConf>;
  }
}

/** The rules of a system, as its "?" button shows them. */
export interface RuleDesConf {
  title: string;
  content: string;
}
