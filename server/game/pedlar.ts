import { AdType } from '#config/AdType';
import { eCharge } from '#config/chargeTypes';
import { eStoreType } from '#config/rows/shop';
import { SystemInfo } from '#config/SystemInfo';
import { award, keepers } from '../belongings.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { products } from './charges.ts';
import { adverts } from './comm.ts';

built.add(SystemInfo.COMMODITY_SHOP);

/** An advert brings one drawing. */
adverts.set(AdType.COMMODITY_SHOP, (player, [id]) => {
  const goods = table('ShopGoodsConf')[eStoreType.COMMODITY_SHOP]?.[Number(id)]?.goods;
  if (!goods || !isWanted(player, goods[0]!.id)) return false;
  award(player, goods);
  return true;
});

/** Of a bundle the first thing is a drawing: nobody pays for a second one. */
products.set(eCharge.BUNDLE, {
  isGone: (player, { awards = [] }) => !isWanted(player, awards[0]!.id),
});

/** The shop that makes something from the drawing has come far enough, and has neither got it nor used it. */
function isWanted(player: Player, drawingId: number): boolean {
  const product = Object.values(table('BusinessProductConf')).find(({ makeCost }) => makeCost?.[0]?.id === drawingId);
  const shop = player.state('business').shops.find(({ businessId }) => businessId === product?.businessId);
  if (!product || !shop || !isOpen(player, SystemInfo.COMMODITY_SHOP)) return false;
  if (shop.level < table('BusinessConf')[shop.businessId]!.CommodityShopUnlockLv) return false;
  const [drawing] = product.makeCost!;
  const isHeld = keepers.get(drawing!.type)!.count(player, drawingId) >= drawing!.count;
  return !isHeld && !shop.productList.some(({ productId }) => productId === product.productId);
}
