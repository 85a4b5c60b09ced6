import { BusinessEvents } from '#common/events/BusinessEvents';

declare module '#core/App' {
  interface Models {
    BusinessModel: BusinessModel;
  }
}

/** The player's shops in the city. */
export class BusinessModel extends BusinessEvents {
  /** Something new lies in the shop of products. */
  getIsCommodityShopRed(): boolean {
    return false;
  }
}
