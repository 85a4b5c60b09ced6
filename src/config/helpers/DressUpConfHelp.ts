import { registerClasses } from '#core/classes';
import { I18NUtil } from '../I18NUtil.ts';
import { type eClosetSlot, eClosetSlotName, eClotheType } from '../outfits/closetTypes.ts';

export interface ClosetTab {
  id: number;
  name: string;
}

/** The sub-tabs of a closet tab. */
export interface ClosetSubTab extends ClosetTab {
  /** The tab that it belongs to. */
  type: eClotheType;
}

const GARMENT_TABS: ClosetTab[] = [
  ...[1, 2, 3, 4, 5, 6, 7, 8].map(id => ({ id, name: eClosetSlotName[id as eClosetSlot] })),
  { id: eClotheType.CL_JEWELRY, name: '饰品' },
  { id: eClotheType.Cl_Effect, name: '特效' },
];

/** The closet's tabs, in their order. */
export const ClosetTypeConfs: readonly ClosetTab[] = [...GARMENT_TABS, { id: eClotheType.CL_SUIT, name: '套装' }];

export const ClotheTypeName: Readonly<Record<number, string>> = Object.fromEntries(
  GARMENT_TABS.map(({ id, name }) => [id, name]),
);

/** By tab; only accessories have them. */
export const ClosetSubTypeConfs: Readonly<Record<number, readonly ClosetSubTab[]>> = {
  [eClotheType.CL_JEWELRY]: [9, 15, 10, 14, 11, 16, 12, 21, 13, 17, 18, 19, 777].map(id => ({
    id,
    type: eClotheType.CL_JEWELRY,
    name: eClosetSlotName[id as eClosetSlot],
  })),
};

/** Outfit plans. Those of the week card and of the month card come last. */
const WEEK_CARD_PLAN = 101;
const MONTH_CARD_PLAN = 102;

export class DressUpConfHelp {
  static readonly maxSuitIds: readonly number[] = [1, 2, 3, 4, WEEK_CARD_PLAN, MONTH_CARD_PLAN];

  static getTypeConfs(): readonly ClosetTab[] {
    return ClosetTypeConfs;
  }

  static getSubTypeConfs(type: number): readonly ClosetSubTab[] | undefined {
    return ClosetSubTypeConfs[type];
  }

  /** What a plan is called until the player names it. */
  static getPlanName(id: number): string {
    const { isAd } = globalThis.AppVars ?? {};
    if (id === WEEK_CARD_PLAN) return isAd ? '搭配5' : '星光卡专属';
    if (id === MONTH_CARD_PLAN) return isAd ? '搭配6' : '星耀卡专属';
    return `${I18NUtil.getInstance().find('DRESS_UP_MATCH')}${id}`;
  }
}

registerClasses({ DressUpConfHelp });
