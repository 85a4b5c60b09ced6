declare module '#config/ConfigUtil' {
  interface Tables {
    /** [item id] */
    ItemConf: Record<number, ItemConf>;
    /** [item id] */
    ItemGiftConf: Record<number, ItemGiftConf>;
    /** [item kind, an `eItemType`][id] */
    VirtualDataConf: Record<number, Record<number, VirtualDataConf>>;
  }
}

/** A plain item of the bag. */
export interface ItemConf {
  id: number;
  name: string;
  des: string;
  /** Picture name below assets/icon/item/. */
  icon: string;
  /** Shown in item slots in place of the icon. */
  showIcon?: string;
  /** Stars, 1 to 5. */
  quality: number;
  /** Sub-kind, for those who look for items of one kind in the bag. */
  type: number;
  /** Can be used from the bag. */
  use?: number;
  /** A `UseWayConf` id. */
  useWayId?: number;
  /** A `GetWayConf` id. */
  getWayId?: number;
  /** Can be had once: no way leads to it for whoever owns it. */
  haveNoJump?: number;
  /** The drawing of a shop's product. */
  isWaresDrawing?: number;
  /** The character that it is about. */
  manId?: number;
}

/** An item that can be given to a character. */
export interface ItemGiftConf {
  /** The character who likes it most; 0 for nobody in particular. */
  manId: number;
  /** The bond points that it gives. */
  fetter: number;
}

/** What every row has that stands for an item. */
export interface ItemRow {
  id: number;
  name: string;
  icon: string;
  des?: string;
  showIcon?: string;
  quality?: number;
  haveNoJump?: number;
  manId?: number;
}

/** A currency or another thing that is no item of the bag. */
export interface VirtualDataConf {
  id: number;
  type: number;
  name: string;
  /** "{0}" stands for the amount of an income, "{1}" for what it is worth now, "{2}" for the name. */
  des: string;
  /** Picture name below assets/icon/item/. */
  icon: string;
  /** Shown in item slots in place of the icon. */
  showIcon?: string;
  quality: number;
  /** A `GetWayConf` id. */
  getWayId?: number;
  /** A `UseWayConf` id. */
  useWayId?: number;
}
