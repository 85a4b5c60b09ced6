import type { Award } from '../rows/award.ts';
import type { ShopGoodsConf } from '../rows/shop.ts';

/** What the table asks for goods: of several prices the first. */
export function goodsPrice({ price }: Pick<ShopGoodsConf, 'price'>): Award {
  return 'type' in price ? price : Object.values(price)[0]!;
}
