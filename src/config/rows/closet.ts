declare module '#config/ConfigUtil' {
  interface Tables {
    /** [closet id] */
    ClosetConf: Record<number, ClosetConf>;
    ClosetMiscConf: ClosetMiscConf;
    /** [slot id, as the skills name it] */
    ClothesSlotConf: Record<number, ClothesSlotConf>;
    /** [suit id] */
    SuitConf: Record<number, SuitConf>;
    /** [place, an `eClothesEffId`] */
    clothesEffSettingConf: Record<number, clothesEffSettingConf>;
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

/** Settings of the closet. */
export interface ClosetMiscConf {
  /** Closet ids of the starting outfit: worn where an outfit is empty, never announced as new. */
  defaultSuit: number[];
  /** So many copies to spare of one quality call for salvaging. */
  decomposeNum: number;
  /** The items that salvaging shows while nothing is chosen, by quality - 1. */
  decomposeIds: number[];
}

/** The clothes that a card's skill raises. */
export interface ClothesSlotConf {
  /** Clothes types, or lists of them. */
  pos: (number | number[])[];
}

/** A named suit of garments: [suit id]. A guard-heart card bears the id of its suit. */
export interface SuitConf {
  id: number;
  name: string;
  /** Picture name below assets/icon/suitIcon/ and assets/icon/drawSuit/. */
  icon: string;
  /** Stars, 1 to 5. */
  quality: number;
  /** 1 charm, 2 grace, 3 lively. */
  mainAttr: number;
  /** The effect that goes with the suit, 0 for none. It is no piece of it. */
  effClosetId: number;
  /** For collecting all pieces. */
  awards: { type: number; id: number; count: number }[];
}

/** Whether clothes show their effects somewhere. */
export interface clothesEffSettingConf {
  /** 1 where effects are drawn. */
  state: number;
}
