declare module '#config/ConfigUtil' {
  interface Tables {
    /** [row id] Lists: 1 the city, 2 the column at the left. */
    MainuiConf: Record<number, EntryConf>;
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
