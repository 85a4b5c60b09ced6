/*
 * Sets the closet's defaults, says for every place whether clothes show their effects there, and
 * lists the types of clothes that belong to each numbered slot group.
 */
import type { Tables } from '#config/ConfigUtil';
import { eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { eClotheType as T } from '#config/outfits/closetTypes';
import { tableOf } from '../rows.ts';

/** Effects cost time to draw: where many people stand side by side there are none. */
const PLACES_WITH_EFFECTS = [
  eClothesEffId.home,
  eClothesEffId.dress,
  eClothesEffId.illustrated,
  eClothesEffId.friendDressView,
  eClothesEffId.plotDialogue,
  eClothesEffId.fetterDialogue,
  eClothesEffId.plotDressView,
];
/**
 * Object.values of a numeric enum gives the names as well as the numbers. Without the filter the
 * names would become keys of the table too.
 */
const places = Object.values(eClothesEffId).filter(place => typeof place === 'number');

/**
 * Places not listed above get a row with state 0 rather than no row, so a place added to the enum
 * has its effects off until it is listed.
 */
export default {
  ClosetMiscConf: {
    defaultSuit: [10052, 40052, 50052, 70052],
    decomposeNum: 10,
    decomposeIds: [2001, 2002, 2003, 2004, 2005],
  },
  clothesEffSettingConf: tableOf(places.map(place => [place, { state: PLACES_WITH_EFFECTS.includes(place) ? 1 : 0 }])),
  /** Each type by itself, then the groups that cards like. */
  ClothesSlotConf: {
    1: { pos: [T.CL_HAIR] },
    2: { pos: [T.CL_SKIRT] },
    3: { pos: [T.CL_COAT] },
    4: { pos: [T.CL_CLOTHES] },
    5: { pos: [T.CL_PANTS] },
    6: { pos: [T.CL_SOCKS] },
    7: { pos: [T.CL_SHOE] },
    8: { pos: [T.CL_MAKEUP] },
    9: { pos: [T.CL_JEWELRY] },
    10: { pos: [T.CL_SKIRT, [T.CL_CLOTHES, T.CL_PANTS]] },
    11: { pos: [T.CL_SOCKS, T.CL_SHOE] },
    12: { pos: [T.CL_HAIR, T.CL_MAKEUP] },
  },
} satisfies Partial<Tables>;
