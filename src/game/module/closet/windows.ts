import { ClotheItemRender } from './ClotheItemRender.ts';
import { ClothesView } from './ClothesView.ts';
import { ClotheTipsView } from './ClotheTipsView.ts';
import { ClothesAddSuitItemTipsView } from './gained/ClothesAddSuitItemTipsView.ts';
import { ClothesGetNewDrawingTips } from './gained/ClothesGetNewDrawingTips.ts';
import { ClothesGetNewTipsView } from './gained/ClothesGetNewTipsView.ts';
import { ClothesWayList } from './ways/ClothesWayList.ts';
import { ClothesWayTipsView } from './ways/ClothesWayTipsView.ts';

export default {
  ClotheItemRender,
  ClothesAddSuitItemTipsView,
  ClothesGetNewDrawingTips,
  ClothesGetNewTipsView,
  ClothesView,
  ClothesWayList,
  ClothesWayTipsView,
  ClotheTipsView,
};
