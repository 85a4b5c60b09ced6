import { BusinessEvents } from '#common/events/BusinessEvents';
import { BusinessConfHelp } from '#config/BusinessConfHelp';
import { Business } from '#proto/gen/business';

declare module '#core/App' {
  interface Models {
    BusinessModel: BusinessModel;
  }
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

/** The player's shops. One that she hasn't begun to build has no record; a built one has a level. */
export class BusinessModel extends BusinessEvents {
  /** Nothing before the server's first list. */
  private businessMap: Map<number, Business> | null = null;

  /** Shops that the list leaves out stay as they are. */
  onBusinessListChange(list: readonly Business[]): void {
    this.businessMap ??= new Map();
    for (const shop of list) this.businessMap.set(shop.businessId, shop);
    this.dispatch(BusinessModel.BUSINESS_LIST_CHANGE, list);
  }

  getBusinessData(businessId: number): Business | undefined {
    return this.businessMap?.get(businessId);
  }

  /** All shops in the order in which they open, with a bare record for those that have none. */
  getBusinessList(): Business[] {
    if (!this.businessMap) return [];
    return BusinessConfHelp.getBusinessConfs().map(
      ({ id }) => this.getBusinessData(id) ?? Business.create({ businessId: id }),
    );
  }

  getAllMaxBusinessList(): Business[] {
    return SHOWCASE.map(([businessId, level, activeDecoration]) =>
      Business.create({ businessId, level, activeDecoration }),
    );
  }

  /** Whether the shop can be entered: it is built, or it is the next one to build. */
  checkIsCanBuilded(businessId: number): boolean {
    if (this.getBusinessData(businessId)?.level) return true;
    return this.getBusinessList().find(shop => !shop.level)?.businessId === businessId;
  }

  /** Something new lies in the shop of products. */
  getIsCommodityShopRed(): boolean {
    return false;
  }
}
