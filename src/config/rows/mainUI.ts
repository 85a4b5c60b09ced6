declare module '#config/ConfigUtil' {
  interface Tables {
    /** [row id] The buttons at home, in two lists. */
    ClosetPanelUIConf: Record<number, EntryConf>;
    /** [row id] Lists: 1 the city, 2 the column at the left. */
    MainuiConf: Record<number, EntryConf>;
    /** [system, a `SystemInfo`] One without a row is always open. */
    SysUnlockConfig: Record<number, SysUnlockConfig>;
  }
}

/** A button of the main screen. */
export interface EntryConf {
  id: number;
  /** The system that it opens and whose lock it shows; 0 for one that only opens its window. */
  sysId: number;
  /** The list that it stands in. */
  row: number;
  order: number;
  /** 0 takes it out of the game. */
  status: number;
  /** The window, a key of `ViewConf`. */
  entrance: [view: string, ...rest: unknown[]];
  /** Picture name below assets/ui/sysBtn/; that of its name begins with "wb_". */
  showIcon: string;
  /** Frame animations in place of the icon and of the name; empty for none. */
  showeff: [icon: string, name: string];
}

/** What a system waits for. */
export enum eUnlock {
  /** A personal goal, claimed. */
  GOAL = 1,
  /** Days since she began. */
  DAYS = 2,
  /** A section of the story, passed. */
  STORY = 3,
  SHOPS = 4,
  /** Cards that she has woken. */
  CARDS = 5,
  /** A shop, with its level. */
  SHOP_LEVEL = 6,
}

/** When a system opens. The server decides; this is what the player is told. */
export interface SysUnlockConfig {
  /** In place of the text that the first unmet condition makes: on tapping the lock, and on the lock. */
  des?: string;
  tips?: string;
  unlockCond: {
    type: eUnlock;
    param: number[];
  }[];
  /** Whether its opening is announced: 0 not at all, else in one of three ways. */
  isShowTips: 0 | 1 | 2 | 3;
}
