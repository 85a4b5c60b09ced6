declare module '#config/ConfigUtil' {
  interface Tables {
    /** [item kind, an `eItemType`][id] */
    VirtualDataConf: Record<number, Record<number, VirtualDataConf>>;
  }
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
