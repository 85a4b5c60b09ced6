declare module '#config/ConfigUtil' {
  interface Tables {
    ClothesShopMiscConf: ClothesShopMiscConf;
  }
}

/** Settings of the clothes shop. */
export interface ClothesShopMiscConf {
  /** The points of the story, chapter and section, past which the shop and its limited page open. */
  unLock: [chapter: number, section: number];
  limitUnLock: [chapter: number, section: number];
  /** Purchases a day from the limited groups. */
  groupCntLimit: number;
}
