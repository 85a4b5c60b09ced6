/** The big clothes types: the tabs of the closet. */
export enum eClotheType {
  CL_SUIT = 0,
  CL_HAIR = 1,
  /** One piece that covers top and bottom. */
  CL_SKIRT = 2,
  CL_COAT = 3,
  CL_CLOTHES = 4,
  CL_PANTS = 5,
  CL_SOCKS = 6,
  CL_SHOE = 7,
  CL_MAKEUP = 8,
  /** The accessories of every slot. */
  CL_JEWELRY = 9,
  Cl_Effect = 99,
}

/** Hair and make-up are shown on a head. */
export const isOnHead = (type: eClotheType) => type === eClotheType.CL_HAIR || type === eClotheType.CL_MAKEUP;

/** The wearing slots: one garment is worn in each. Slots 1 to 8 have the numbers of their big types. */
export enum eClosetSlot {
  CLS_HAIR = 1,
  CLS_SKIRT = 2,
  CLS_COAT = 3,
  CLS_CLOTHES = 4,
  CLS_PANTS = 5,
  CLS_SOCKS = 6,
  CLS_SHOE = 7,
  CLS_MAKEUP = 8,
  CLS_JEWELRY_HEAD = 9,
  CLS_JEWELRY_EAR = 10,
  CLS_JEWELRY_NECK = 11,
  CLS_JEWELRY_HAND = 12,
  CLS_JEWELRY_HOLD = 13,
  CLS_JEWELRY_FACE = 14,
  CLS_JEWELRY_FAQIA = 15,
  CLS_JEWELRY_XIONGSHI = 16,
  CLS_JEWELRY_BG = 17,
  CLS_JEWELRY_WAIST = 18,
  CLS_JEWELRY_LEG = 19,
  CLS_JEWELRY_OTHER_BAIJIAN = 20,
  CLS_JEWELRY_SHOUTAO = 21,
  CLS_JEWELRY_OTHER_WEIBA = 22,
  CLS_JEWELRY_OTHER_QIANJING = 23,
  CLS_EFFECT = 99,
  /** In a worn outfit the pose of the hand; among the closet's tabs the one of `eOtherJewelrySlot`. */
  CLS_JEWELRY_OTHER = 777,
  /** The tab of all accessories. */
  CLS_JEWELRY_All = 778,
}

export const eClosetSlotName: Record<eClosetSlot, string> = {
  [eClosetSlot.CLS_HAIR]: '发型',
  [eClosetSlot.CLS_SKIRT]: '连衣裙',
  [eClosetSlot.CLS_COAT]: '外套',
  [eClosetSlot.CLS_CLOTHES]: '上衣',
  [eClosetSlot.CLS_PANTS]: '下装',
  [eClosetSlot.CLS_SOCKS]: '袜子',
  [eClosetSlot.CLS_SHOE]: '鞋子',
  [eClosetSlot.CLS_MAKEUP]: '妆容',
  [eClosetSlot.CLS_JEWELRY_HEAD]: '头饰',
  [eClosetSlot.CLS_JEWELRY_EAR]: '耳饰',
  [eClosetSlot.CLS_JEWELRY_NECK]: '颈饰',
  [eClosetSlot.CLS_JEWELRY_HAND]: '手饰',
  [eClosetSlot.CLS_JEWELRY_HOLD]: '手持物',
  [eClosetSlot.CLS_JEWELRY_FACE]: '面饰',
  [eClosetSlot.CLS_JEWELRY_FAQIA]: '发卡',
  [eClosetSlot.CLS_JEWELRY_XIONGSHI]: '胸饰',
  [eClosetSlot.CLS_JEWELRY_BG]: '背饰',
  [eClosetSlot.CLS_JEWELRY_WAIST]: '腰饰',
  [eClosetSlot.CLS_JEWELRY_LEG]: '腿饰',
  [eClosetSlot.CLS_JEWELRY_OTHER_BAIJIAN]: '摆件',
  [eClosetSlot.CLS_JEWELRY_SHOUTAO]: '手套',
  [eClosetSlot.CLS_JEWELRY_OTHER_WEIBA]: '尾巴',
  [eClosetSlot.CLS_JEWELRY_OTHER_QIANJING]: '前景',
  [eClosetSlot.CLS_EFFECT]: '特效',
  [eClosetSlot.CLS_JEWELRY_OTHER]: '其他',
  [eClosetSlot.CLS_JEWELRY_All]: '饰品',
};

/** The slots that fold into `CL_JEWELRY`, in the order in which the closet shows them. */
export const eJewelrySlot: readonly eClosetSlot[] = [9, 10, 11, 12, 13, 14, 17, 19, 20, 21, 22, 23, 15, 16, 18];

/** Tail, foreground and standing ornament, together on one tab. */
export const eOtherJewelrySlot: readonly eClosetSlot[] = [22, 23, 20];

export enum eClothsFilterType {
  SHOW_ALL = 0,
  /** The owned ones. */
  SHOW_ACT = 1,
  /** Those not owned. */
  SHOW_UN = 2,
  /** How many filters there are. */
  MAX = 3,
}

export const eClothsFilterName: Record<number, string> = { 0: '全部', 1: '已获得', 2: '未获得' };

export enum eClothsStatus {
  NORMAL = 0,
  /** Owned, but not looked at yet. */
  NEW = 1,
}

/**
 * The body is never shown without hair, make-up and either a dress or a top and a bottom: these parts fill the slots
 * that are empty. Their ids are the negated numbers of their skeletons.
 */
export const CL_HAIR = 10000;
export const CL_CLOTHES = 40000;
export const CL_PANTS = 50000;
export const CL_MAKEUP = 80000;

/** Slot to default part. */
export const DEFAULT_PART: Readonly<Record<number, number>> = {
  [eClosetSlot.CLS_HAIR]: -CL_HAIR,
  [eClosetSlot.CLS_CLOTHES]: -CL_CLOTHES,
  [eClosetSlot.CLS_PANTS]: -CL_PANTS,
  [eClosetSlot.CLS_MAKEUP]: -CL_MAKEUP,
};
export const DEFAULT_PART_IDS: readonly number[] = [-CL_HAIR, -CL_CLOTHES, -CL_PANTS, -CL_MAKEUP];

/** The hand pose of garments that change the hand, and the one that returns after them. */
export const HAND_1 = -1000000000;
export const DEFAULT_HAND = -2000000000;

/** What stands in for a garment's row, for the default parts and the hand poses. */
export interface DefaultPartConf {
  id: number;
  armatureName: string;
  slot: eClosetSlot;
}

export const DEFAULT_PART_CONF: Readonly<Record<number, DefaultPartConf>> = {
  [-CL_HAIR]: { id: -CL_HAIR, armatureName: '10000', slot: eClosetSlot.CLS_HAIR },
  [-CL_CLOTHES]: { id: -CL_CLOTHES, armatureName: '40000', slot: eClosetSlot.CLS_CLOTHES },
  [-CL_PANTS]: { id: -CL_PANTS, armatureName: '50000', slot: eClosetSlot.CLS_PANTS },
  [-CL_MAKEUP]: { id: -CL_MAKEUP, armatureName: '80000', slot: eClosetSlot.CLS_MAKEUP },
  [HAND_1]: { id: HAND_1, armatureName: 'body_hand', slot: eClosetSlot.CLS_JEWELRY_OTHER },
  [DEFAULT_HAND]: { id: DEFAULT_HAND, armatureName: 'body_hand_2', slot: eClosetSlot.CLS_JEWELRY_OTHER },
};

/** The clothes type of a wearing slot: accessories share one. */
export function bigTypeOf(slot: number): number {
  return eJewelrySlot.includes(slot) ? eClotheType.CL_JEWELRY : slot;
}
