declare module '#config/ConfigUtil' {
  interface Tables {
    /** [system, a `SystemInfo`] One without a row is always open. */
    SysUnlockConfig: Record<number, SysUnlockConfig>;
  }
}

/** When a system opens. The server decides; this is what the player is told. */
export interface SysUnlockConfig {
  /** In place of the text that the first unmet condition makes: on tapping the lock, and on the lock. */
  des?: string;
  tips?: string;
  unlockCond: {
    /** 1 a task, 2 days since the start, 3 a story section, 4 companies, 5 pictures in the album, 6 a shop's level. */
    type: 1 | 2 | 3 | 4 | 5 | 6;
    param: number[];
  }[];
  /** Whether its opening is announced: 0 not at all, else in one of three ways. */
  isShowTips: 0 | 1 | 2 | 3;
}
