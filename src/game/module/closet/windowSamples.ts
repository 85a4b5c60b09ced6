import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType } from '#config/itemTypes';

/** One that nearly everybody likes, and its suit. */
const DRESS = 20014;
const SUIT = 10014;
const row = () => ClosetConfHelp.getClosetConf(DRESS);

export default {
  ClotheTipsView: () => [{ closetConf: row(), bShowGetWay: true }, true],
  ClothesWayTipsView: () => [row()],
  ClothesGetNewTipsView: () => [{ id: DRESS, count: 1 }, 'scale'],
  ClothesAddSuitItemTipsView: () => [{ id: SUIT, count: 3 }],
  ClothesGetNewDrawingTips: () => [
    [
      { type: eItemType.SUIT_DRAWING, id: SUIT, count: 1 },
      { type: eItemType.CLOTHES_DRAWING, id: DRESS, count: 1 },
    ],
  ],
};
