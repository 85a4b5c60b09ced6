declare module '#config/ConfigUtil' {
  interface Tables {
    /** [character id] */
    ManConf: Record<number, ManConf>;
  }
}

/** Somebody whom the player can get to know. */
export interface ManConf {
  id: number;
  name: string;
  /** Who he is, in a sentence. */
  des: string;
  /** His pictures are named after it: "pic_name_", "bg_wb_", "npc_". */
  icon: string;
  /** What he stands before. */
  bgIcon: string;
  /** His skeleton, and how far its origin lies below the place where he hangs. */
  dbName: string;
  dbHeight: number;
  /** Not 0: he looks left. */
  flip: number;
  /** What he says when they meet, and the face that he makes. */
  newStr: string;
  newFace: string;
}
