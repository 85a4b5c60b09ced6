import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';

/** The places that show her, as far as her clothes' effects are concerned. */
export enum eClothesEffId {
  home = 1,
  dress = 2,
  illustrated = 3,
  friendDressView = 4,
  plotDialogue = 5,
  fetterDialogue = 6,
  plotDressView = 7,
  MatchTrialDressView = 8,
  arenaDressView = 9,
  businessScore = 10,
  battleEffectView = 11,
  rank = 12,
}

export class ClothesEffSettingConfHelp {
  static isShowClothesEffect(place: eClothesEffId): boolean {
    return !!table('clothesEffSettingConf')[place]?.state;
  }
}

registerClasses({ ClothesEffSettingConfHelp });
