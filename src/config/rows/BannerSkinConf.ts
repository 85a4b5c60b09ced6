import type { AirshipSkinConf } from './AirshipSkinConf.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [skin id] */
    BannerSkinConf: Record<number, BannerSkinConf>;
  }
}

/** A look of the banner behind the airship. */
export type BannerSkinConf = AirshipSkinConf;
