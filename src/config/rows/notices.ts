declare module '#config/ConfigUtil' {
  interface Tables {
    /** [notice id] */
    BroadcastConf: Record<number, BroadcastConf>;
  }
}

/** What the town hears about somebody. */
export interface BroadcastConf {
  /** Markup with places for the parameters. */
  content: string;
  /** How each parameter is written: names of formatters with "_" between them; an empty one leaves it as it is. */
  funcStr: string;
  showLink: number;
  /** What its look button does; empty for nothing. */
  gotoFunc: string;
}
