import { ShopCtrl } from './ShopCtrl.ts';
import { ShopModel } from './ShopModel.ts';

export default { ShopCtrl, ShopModel };
