declare module '#config/ConfigUtil' {
  interface Tables {
    /** [character id][stage of the bond][touched area] */
    FetterChatStrConf: Record<number, Record<number, Record<number, BondLine[]>>>;
    /** [gift][character id] */
    FetterUseItemChatStrConf: Record<number, Record<number, BondLine[]>>;
  }
}

/** What somebody says when he is touched or given something, and the face that he makes. */
export interface BondLine {
  str: string;
  face: string;
}
