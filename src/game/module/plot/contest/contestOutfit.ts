import { isJewelry, type Worn, wornRows } from '#common/dressUp/contest/outfit';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { eClosetSlot as Slot } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import type { DressUpTempModel } from '../../dressUp/DressUpTempModel.ts';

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
  const { jewelryMax } = MatchTrialConfHelp.getMatchTrialMiscConf();
  const others = wornRows(tryOn.data).filter(row => isJewelry(row) && row.slot !== must.slot);
  if (isJewelry(must) && others.length >= jewelryMax) {
    const worth = (row: ClosetConf) => ClosetConfHelp.getBuffAttr(row, theme);
    tryOn.unselectCloset(others.reduce((a, b) => (worth(b) < worth(a) ? b : a)).id);
  }
  tryOn.selectCloset(must.id);
}
