import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';

export class AdPosIdConfigHelp {
  /** Where the advert service shows an advert of this kind; 0 when nobody says. */
  static getAdPostId(type: number, index = 0): number {
    const places = table('AdPosIdConf')[type];
    if (!places) console.error('广告位配置错误:', type, index);
    return (places?.[index] ?? places?.[0])?.adPosId ?? 0;
  }
}

registerClasses({ AdPosIdConfigHelp });
