import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import { eCharge } from '../chargeTypes.ts';
import type { BusinessProductConf } from '../rows/business.ts';
import { eStoreType, type ShopGoodsConf } from '../rows/shop.ts';
import type { ChargeConf } from '../rows/welfare.ts';
import { BusinessConfHelp } from './BusinessConfHelp.ts';
import { ShopGoodsConfHelp } from './ShopGoodsConfHelp.ts';
import { WeifareConfHelp } from './WeifareConfHelp.ts';

/** The pedlar's cart: drawings from which the shops of the street make new products. */
export class CommodityShopConfHelp {
  static getBusinessProductConfMap(businessId: number): readonly BusinessProductConf[] {
    return BusinessConfHelp.getBusinessProducts(businessId);
  }

  /** The drawings for a shop: one that two of its products are made from lies there twice. */
  static getCityShopList(businessId: number): ShopGoodsConf[] {
    const drawings = drawingsOf(businessId);
    return ShopGoodsConfHelp.getShopGoodsConfByItemType(eStoreType.COMMODITY_SHOP).flatMap(row =>
      drawings.filter(id => id === row.goods[0]?.id).map(() => row),
    );
  }

  /** What is sold for money with one of the shop's drawings. */
  static getChargeList(businessId: number): ChargeConf | undefined {
    const drawings = drawingsOf(businessId);
    return WeifareConfHelp.getChargeList(eCharge.BUNDLE).find(({ awards }) => drawings.includes(awards?.[0]?.id));
  }

  /** She holds the drawing, or the shop has already used it. */
  static getIsHave(businessId: number, itemId: number): boolean {
    return CommodityShopConfHelp.getBusinessProductConfMap(businessId).some(({ productId, makeCost }) => {
      const [drawing] = makeCost ?? [];
      if (drawing?.id !== itemId) return false;
      const isHeld = App.getModel('BagModel').getItemNum(itemId) >= drawing.count;
      return isHeld || App.getModel('BusinessModel').getProductData(businessId, productId) !== undefined;
    });
  }

  /** What is made from a drawing. */
  static getProduct(itemId: number): BusinessProductConf | undefined {
    return BusinessConfHelp.getBusinessConfs()
      .flatMap(({ id }) => CommodityShopConfHelp.getBusinessProductConfMap(id))
      .find(({ makeCost }) => makeCost?.[0]?.id === itemId);
  }

  /** There is still something on the cart for this shop. */
  static getIsShowBtn(businessId: number): boolean {
    const { getChargeList, getCityShopList, getIsHave } = CommodityShopConfHelp;
    const level = App.getModel('BusinessModel').getBusinessData(businessId)?.level ?? 0;
    if (!level || level < table('BusinessConf')[businessId]!.CommodityShopUnlockLv) return false;
    if (getCityShopList(businessId).some(({ goods }) => !getIsHave(businessId, goods[0]!.id))) return true;
    return !getChargeList(businessId)?.awards?.some(({ id }) => getIsHave(businessId, id));
  }

  /** And for any shop. */
  static getIsShow(): boolean {
    return App.getModel('BusinessModel').getCommodityShopList().length > 0;
  }
}

function drawingsOf(businessId: number): (number | undefined)[] {
  const products = CommodityShopConfHelp.getBusinessProductConfMap(businessId);
  return products.flatMap(({ makeCost }) => (makeCost?.[0] ? [makeCost[0].id] : []));
}

registerClasses({ CommodityShopConfHelp });
