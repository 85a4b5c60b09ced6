declare module '#config/ConfigUtil' {
  interface Tables {
    /** [place, an `eClothesEffId`] */
    clothesEffSettingConf: Record<number, clothesEffSettingConf>;
  }
}

/** Whether clothes show their effects somewhere. */
export interface clothesEffSettingConf {
  /** 1 where effects are drawn. */
  state: number;
}
