import { CommodityShopCtrl, CommodityShopModel } from './CommodityShopCtrl.ts';

export default { CommodityShopCtrl, CommodityShopModel };
