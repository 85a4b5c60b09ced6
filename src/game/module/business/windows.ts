import { NewBusinessRecommendAnimTipsView } from './hot/NewBusinessRecommendAnimTipsView.ts';
import { NewBusinessRecommendItem } from './hot/NewBusinessRecommendItem.ts';
import { NewBusinessRecommendItem2 } from './hot/NewBusinessRecommendItem2.ts';
import {
  NewBusinessRecommendAccessTipsView,
  NewBusinessRecommendItemTipsView,
} from './hot/NewBusinessRecommendItemTipsView.ts';
import { NewBusinessRecommendList } from './hot/NewBusinessRecommendList.ts';
import { NewBusinessRecommendTipsView } from './hot/NewBusinessRecommendTipsView.ts';
import { BusinessEditPanel } from './income/BusinessEditPanel.ts';
import { NewBusinessCapacityTipsList } from './income/NewBusinessCapacityTipsList.ts';
import { NewBusinessCapacityTipsView } from './income/NewBusinessCapacityTipsView.ts';
import { NewBusinessNewExteriorTipsView } from './looks/NewBusinessNewExteriorTipsView.ts';
import { NewBusinessStyle } from './looks/NewBusinessStyle.ts';
import { NewBusinessItemDesList } from './products/NewBusinessItemDesList.ts';
import { NewBusinessItemGetList } from './products/NewBusinessItemGetList.ts';
import { NewBusinessItemGetTipsView } from './products/NewBusinessItemGetTipsView.ts';
import { NewBusinessItemList } from './products/NewBusinessItemList.ts';
import { NewBusinessItemPanel } from './products/NewBusinessItemPanel.ts';
import { NewBusinessItemTipsBtnPanel } from './products/NewBusinessItemTipsBtnPanel.ts';
import { NewBusinessItemTipsView } from './products/NewBusinessItemTipsView.ts';
import { NewBusinessCityList } from './shop/NewBusinessCityList.ts';
import { NewBusinessUpgradeBtnPanel } from './shop/NewBusinessUpgradeBtnPanel.ts';
import { NewBusinessUpgradeList } from './shop/NewBusinessUpgradeList.ts';
import { NewBusinessUpgradeView } from './shop/NewBusinessUpgradeView.ts';
import { WorkTimer } from './WorkTimer.ts';

export default {
  BusinessEditPanel,
  NewBusinessCapacityTipsList,
  NewBusinessCapacityTipsView,
  NewBusinessCityList,
  NewBusinessItemDesList,
  NewBusinessItemGetList,
  NewBusinessItemGetTipsView,
  NewBusinessItemList,
  NewBusinessItemPanel,
  NewBusinessItemTipsBtnPanel,
  NewBusinessItemTipsView,
  NewBusinessNewExteriorTipsView,
  NewBusinessRecommendAccessTipsView,
  NewBusinessRecommendAnimTipsView,
  NewBusinessRecommendItem,
  NewBusinessRecommendItem2,
  NewBusinessRecommendItemTipsView,
  NewBusinessRecommendList,
  NewBusinessRecommendTipsView,
  NewBusinessStyle,
  NewBusinessUpgradeBtnPanel,
  NewBusinessUpgradeList,
  NewBusinessUpgradeView,
  WorkTimer,
};
