declare module '#config/ConfigUtil' {
  interface Tables {
    /** [skin id] */
    AirshipSkinConf: Record<number, AirshipSkinConf>;
    /** [skin id] */
    BannerSkinConf: Record<number, BannerSkinConf>;
  }
}

/** A look of the airship. */
export interface AirshipSkinConf {
  skinId: number;
  name: string;
  desc: string;
  /** Picture name below assets/icon/showIcon/. */
  source: string;
  /** A `GetWayConf` id. */
  gainWayId: number;
}

/** A look of the banner behind the airship. */
export type BannerSkinConf = AirshipSkinConf;
