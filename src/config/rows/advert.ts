declare module '#config/ConfigUtil' {
  interface Tables {
    /** [advert kind][index, from 0] */
    AdPosIdConf: Record<number, Record<number, AdPosIdConf>>;
  }
}

/** The place under which the advert service knows an advert. */
export interface AdPosIdConf {
  adPosId: number;
}
