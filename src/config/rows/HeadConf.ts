declare module '#config/ConfigUtil' {
  interface Tables {
    /** [head-frame id] */
    HeadConf: Record<number, HeadConf>;
  }
}

/** A head frame that only holders of a card may wear. */
export interface HeadConf {
  /** 1 the week card, 2 the month card. */
  privilegeCard: number;
}
