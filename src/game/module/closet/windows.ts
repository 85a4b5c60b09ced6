import { ClotheItemRender } from './ClotheItemRender.ts';
import { ClothesAddSuitItemTipsView } from './ClothesAddSuitItemTipsView.ts';
import { ClothesGetNewDrawingTips } from './ClothesGetNewDrawingTips.ts';
import { ClothesGetNewTipsView } from './ClothesGetNewTipsView.ts';
import { ClothesView } from './ClothesView.ts';
import { ClothesWayList } from './ClothesWayList.ts';
import { ClothesWayTipsView } from './ClothesWayTipsView.ts';
import { ClotheTipsView } from './ClotheTipsView.ts';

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
