declare module '#config/ConfigUtil' {
  interface Tables {
    /** [supply id] From 1, without gaps. */
    SpShopConf: Record<number, SpShopConf>;
    SpShopMiscConf: object;
  }
}

/** A free supply of the special shop. */
export interface SpShopConf {
  id: number;
  /** How often a day. */
  max: number;
  /** It is had for an advert. */
  isAD: number;
  tips: string;
  /** Picture names below assets/ui/shop/. Once coupons have replaced the adverts, the icon of such a one ends in "_1". */
  bg: string;
  icon: string;
  /** 2 doubles the income of the shops. */
  type: number;
}
