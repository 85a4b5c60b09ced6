import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import type { AirshipSkinConf, BannerSkinConf } from '../rows/airship.ts';

export class AirshipConfHelp {
  static getAirshipConf(id: number): AirshipSkinConf | undefined {
    return table('AirshipSkinConf')[id];
  }

  static getBannerConf(id: number): BannerSkinConf | undefined {
    return table('BannerSkinConf')[id];
  }

  /** The highest ids, at which a walk through the looks begins again. */
  static get maxAirshipId(): number {
    return lastAirship();
  }

  static get maxBannerId(): number {
    return lastBanner();
  }
}

const lastAirship = derived(() => lastOf(table('AirshipSkinConf')));
const lastBanner = derived(() => lastOf(table('BannerSkinConf')));

function lastOf(skins: Record<number, { skinId: number }>): number {
  return Math.max(0, ...Object.values(skins).map(skin => skin.skinId));
}

registerClasses({ AirshipConfHelp });
