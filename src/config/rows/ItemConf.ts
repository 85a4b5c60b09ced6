declare module '#config/ConfigUtil' {
  interface Tables {
    /** [item id] */
    ItemConf: Record<number, ItemConf>;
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
