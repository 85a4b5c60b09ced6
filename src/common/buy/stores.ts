/** The stores with prices. */
export enum eStoreType {
  /** Wish tokens: one by one, and ten in a pack, which the privilege cards make cheaper. */
  QI_YUAN = 1,
  ROLE_INFO_PANEL = 2,
  PASS_CHECK = 3,
  ARENA = 4,
  GUILD = 5,
  COMMODITY_SHOP = 6,
  /** Single items, bought on the spot. */
  FAST_SHOP = 7,
  REDDIAMOND_SHOP = 8,
}
