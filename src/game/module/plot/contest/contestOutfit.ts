import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { bigTypeOf, eClotheType, eClosetSlot as Slot } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/ClosetConf';
import type { DressUpTempModel } from '../../dressUp/DressUpTempModel.ts';

export interface Worn {
  clotheMap: Record<number, number>;
}

export const jewelryMax = () => MatchTrialConfHelp.getMatchTrialMiscConf().jewelryMax;
export const isJewelry = ({ slot }: ClosetConf) => bigTypeOf(slot) === eClotheType.CL_JEWELRY;

export const wornRows = ({ clotheMap }: Worn): ClosetConf[] =>
  Object.values(clotheMap)
    .filter(Boolean)
    .map(id => ClosetConfHelp.getClosetConf(id));

/** In a dress, or in a top and a bottom. */
export const isDecent = ({ clotheMap: worn }: Worn) =>
  Boolean(worn[Slot.CLS_SKIRT] || (worn[Slot.CLS_CLOTHES] && worn[Slot.CLS_PANTS]));

/** Whether she has changed hair, top, bottom and shoes. A dress is both, top and bottom. */
export const changedParts = ({ clotheMap: worn }: Worn): boolean[] =>
  [
    worn[Slot.CLS_HAIR],
    worn[Slot.CLS_CLOTHES] || worn[Slot.CLS_SKIRT],
    worn[Slot.CLS_PANTS] || worn[Slot.CLS_SKIRT],
    worn[Slot.CLS_SHOE],
  ].map(Boolean);

/** Puts on what the contest asks for, as a tap on it would. Where it is one accessory too many, the weakest goes. */
export function putOnMust(tryOn: DressUpTempModel, must: ClosetConf, theme: number): void {
  const others = wornRows(tryOn.data).filter(row => isJewelry(row) && row.slot !== must.slot);
  if (isJewelry(must) && others.length >= jewelryMax()) {
    const worth = (row: ClosetConf) => ClosetConfHelp.getBuffAttr(row, theme);
    tryOn.unselectCloset(others.reduce((a, b) => (worth(b) < worth(a) ? b : a)).id);
  }
  tryOn.selectCloset(must.id);
}
