declare module '#config/ConfigUtil' {
  interface Tables {
    /** [item id] */
    ItemGiftConf: Record<number, ItemGiftConf>;
  }
}

/** An item that can be given to a character. */
export interface ItemGiftConf {
  /** The character who likes it most; 0 for nobody in particular. */
  manId: number;
  /** The bond points that it gives. */
  fetter: number;
}
