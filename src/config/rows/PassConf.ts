declare module '#config/ConfigUtil' {
  interface Tables {
    /** [season id] */
    PassConf: Record<number, PassConf>;
  }
}

/** A season. */
export interface PassConf {
  /** "year-month-day hours:minutes:seconds" in the player's own time. */
  startTime: string;
  endTime: string;
}
