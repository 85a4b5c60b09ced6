import { BusinessEvents } from '#common/events/BusinessEvents';
import { BusinessConfHelp, type PromotePlace } from '#config/helpers/BusinessConfHelp';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { Business, type Product, type PromotePos } from '#proto/gen/business';

/** A shop that another one waits for. */
export interface ShopBefore {
  /** The shop that waits. */
  id: number;
  data: Business;
}

/** A place for a promoted product, and what the server has said of it. */
export interface PromoteEntry extends PromotePlace {
  /** The product on it is of the type that the public likes. */
  isRecommend?: boolean;
  data?: PromotePos;
}

/** How the shops look in the story that a new player is told: [shop id, level, decoration]. */
const SHOWCASE: readonly [number, number, number][] = [
  [1, 335, 104],
  [2, 335, 204],
  [3, 335, 304],
  [4, 335, 404],
  [5, 330, 504],
  [6, 320, 604],
  [7, 310, 704],
];

/**
 * The player's shops, and what follows from them. One that she hasn't begun to build has no record; a built one has a
 * level.
 */
export class ShopRecords extends BusinessEvents {
  /** Nothing before the server's first list. */
  protected businessMap: Map<number, Business> | null = null;

  getBusinessData(businessId: number): Business | undefined {
    return this.businessMap?.get(businessId);
  }

  getProductData(businessId: number, productId: number): Product | undefined {
    return this.getBusinessData(businessId)?.productList.find(product => product.productId === productId);
  }

  /** Those with a record, by their ids. */
  getBusinessDataList(): Business[] {
    return [...(this.businessMap?.values() ?? [])].sort((a, b) => a.businessId - b.businessId);
  }

  // ---- along the street

  /** All shops in the order in which they open, with a bare record for those that have none. */
  getBusinessList(): Business[] {
    if (!this.businessMap) return [];
    return BusinessConfHelp.getBusinessConfs().map(
      ({ id }) => this.getBusinessData(id) ?? Business.create({ businessId: id }),
    );
  }

  /** Those that she has built, and the next one. */
  getActivatedBusinessList(): Business[] {
    const shops = this.getBusinessList();
    const next = shops.findIndex(shop => !shop.level);
    return next < 0 ? shops : shops.slice(0, next + 1);
  }

  /** The built ones before this shop. */
  getLockBusinessList(businessId: number): ShopBefore[] {
    const shops = this.getBusinessList();
    const end = shops.findIndex(shop => !shop.level || shop.businessId === businessId);
    return shops.slice(0, end < 0 ? shops.length : end).map(data => ({ id: businessId, data }));
  }

  getAllMaxBusinessList(): Business[] {
    return SHOWCASE.map(([businessId, level, activeDecoration]) =>
      Business.create({ businessId, level, activeDecoration }),
    );
  }

  /** Those whose products are sold in the shop of products. */
  getCommodityShopList(): Business[] {
    return this.getBusinessList().filter(({ businessId, level }) => {
      const from = BusinessConfHelp.getBusinessConf(businessId)!.CommodityShopUnlockLv;
      return level > 0 && level >= from && CommodityShopConfHelp.getIsShowBtn(businessId);
    });
  }

  getCurrCanBuildedBuildingId(): number | undefined {
    return this.getBusinessList().find(shop => !shop.level)?.businessId;
  }

  /** Whether the shop can be entered: it is built, or it is the next one to build. */
  checkIsCanBuilded(businessId: number): boolean {
    return Boolean(this.getBusinessData(businessId)?.level) || this.getCurrCanBuildedBuildingId() === businessId;
  }

  /** The tab of the built shop with the lowest level. */
  getBusinessMinLevelIndex(): number {
    const built = this.getBusinessList().filter(shop => shop.level);
    if (!built.length) return 0;
    const least = built.reduce((a, b) => (b.level < a.level ? b : a));
    return BusinessConfHelp.getBuildTabIndex(least.businessId);
  }

  /** The tab of the first shop with something to do about its products; else of the one with the lowest level. */
  getBusinessItemRedIndex(): number {
    const index = this.getBusinessList().findIndex(shop => BusinessConfHelp.getBusinessItemRed(shop.businessId));
    return index < 0 ? this.getBusinessMinLevelIndex() : index;
  }

  // ---- promoted products

  getProPosOpen(businessId: number): boolean {
    const shop = this.getBusinessData(businessId);
    return shop !== undefined && shop.level >= BusinessConfHelp.getBusinessConf(businessId)!.proPosOpenLevel;
  }

  getpromotePosList(businessId: number): PromoteEntry[] {
    const places: PromoteEntry[] = BusinessConfHelp.getBusinessProPosList(businessId);
    const { promotePosList = [], hotProductType } = this.getBusinessData(businessId) ?? {};
    for (const data of promotePosList) {
      // A place that was cleared stays in the list, with product 0.
      const product = BusinessConfHelp.getBusinessProductConf(data.productId);
      const isRecommend = product !== undefined && product.typeId === hotProductType;
      places[data.id - 1] = { id: data.id, businessId, isRecommend, data };
    }
    return places;
  }
}
