declare module '#config/ConfigUtil' {
  interface Tables {
    /** [closet id] */
    ClosetConf: Record<number, ClosetConf>;
  }
}

/** A garment, an accessory, a hairstyle, make-up or an effect: [closet id]. */
export interface ClosetConf {
  id: number;
  name: string;
  des: string;
  /** Name of the suit, as the information popup shows it. */
  suitName: string;
  /** Picture names below assets/icon/closetIcon/ and assets/icon/showIcon/. */
  icon: string;
  showIcon: string;
  /** Closet tab, an `eClotheType`: 9 for every accessory. */
  type: number;
  /** Where it is worn, an `eClosetSlot`. */
  slot: number;
  /** 0 for none. */
  suitId: number;
  /** Stars, 1 to 5. */
  quality: number;
  /** 1 charm, 2 grace, 3 lively. */
  mainAttr: number;
  charm: number;
  grace: number;
  lively: number;
  /** Its skeleton; the empty text for one that draws nothing. */
  armatureName: string;
  /** Drawn in its place while the hand pose is changed. */
  specialArmatureName?: string;
  /** Further skeletons, each named by the id, "_" and the body slot that it hangs in. */
  subDragonList?: string[];
  /** The body slot that takes the whole skeleton. */
  tarSlot?: string;
  /** Held in the hand, which closes round it. */
  bChangeHand?: number;
  /** Tags that a guest may ask for. */
  color: number;
  category: number;
  element: number;
  /** `GetWayConf` ids. */
  getWay: number[];
  /** Can be had once: no way leads to it for whoever owns it. */
  haveNoJump?: number;
  /** Copies beyond the first may be salvaged, each for these things. */
  decomposable?: number;
  decomposeGet?: { type: number; id: number; count: number }[];
}
