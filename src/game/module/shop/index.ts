import { ShopModel } from './ShopModel.ts';

export default { ShopModel };
