import { CommodityShopCityList } from './CommodityShopCityList.ts';
import { CommodityShopList } from './CommodityShopList.ts';
import { CommodityShopList1 } from './CommodityShopList1.ts';
import { CommodityShopPanel } from './CommodityShopPanel.ts';
import { CommodityShopSPXP } from './CommodityShopSPXP.ts';
import { CommodityShopView } from './CommodityShopView.ts';

export default {
  CommodityShopCityList,
  CommodityShopList,
  CommodityShopList1,
  CommodityShopPanel,
  CommodityShopSPXP,
  CommodityShopView,
};
