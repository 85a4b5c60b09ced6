/** What a shop is doing, as the server tells it. */
export enum eShopState {
  none,
  open,
  building,
  painting,
}

/** What can be done about a shop. One that waits for the shops before it is `LOCKED`. */
export enum eBusinessState {
  CanBuild,
  upgrade,
  Building,
  painting,
  /** It has to be renovated before it can grow on. */
  canPainting,
  /** The time of a build or a renovation is over. */
  completed,
  fullLv,
}
export const LOCKED = -1;

/** What a product is doing, as the server tells it. */
export enum eMakeState {
  none,
  made,
  making,
  upgrading,
}

/** What can be done about a product. */
export enum eProductState {
  /** It waits for the shop's next renovation. */
  capped = 1,
  making,
  upgrading,
  locked,
  canMake,
  /** The time of its making or upgrade is over. */
  completed,
  fullLv,
  canUpgrade,
}
