declare module '#config/ConfigUtil' {
  interface Tables {
    /** [picture id] */
    RecollectionPicConf: Record<number, RecollectionPicConf>;
  }
}

/** A picture that the player remembers. */
export interface RecollectionPicConf {
  picId: number;
  picName: string;
}
