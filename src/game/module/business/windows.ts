import { NewBusinessRecommendItem } from './hot/NewBusinessRecommendItem.ts';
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
  NewBusinessItemGetTipsView,
  NewBusinessItemGetList,
  BusinessEditPanel,
  NewBusinessCapacityTipsList,
  NewBusinessCapacityTipsView,
  NewBusinessNewExteriorTipsView,
  NewBusinessStyle,
  NewBusinessItemTipsView,
  NewBusinessItemTipsBtnPanel,
  NewBusinessItemPanel,
  NewBusinessItemDesList,
  NewBusinessCityList,
  NewBusinessItemList,
  NewBusinessRecommendItem,
  NewBusinessUpgradeBtnPanel,
  NewBusinessUpgradeList,
  NewBusinessUpgradeView,
  WorkTimer,
};
