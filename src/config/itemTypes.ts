/** The kinds of things that are owned, given and paid. */
export enum eItemType {
  /** A currency, an `eVirtualType`. */
  VIRTUAL_MONEY = 1,
  /** An item of the bag. */
  ITEM = 2,
  GOLD = 3,
  GOLD_PT = 4,
  /** The income of some time, in gold or star coins. */
  MONEY_PT = 5,
  CLOTHES = 6,
  SUIT_DRAWING = 7,
  CLOTHES_DRAWING = 8,
  /** In seconds. */
  ACCELERATE_TIME = 9,
  ARENA_COIN = 10,
  PASS_COIN = 11,
  PASS_EXP = 12,
  FETTER_STORY = 13,
  FETTER_CHAT = 14,
  FETTER_MAN = 15,
  HEAD_FRAME = 16,
  GUILD_COIN = 17,
  Guild_FUND = 18,
  /** Arena coins of past seasons. */
  ARENA_PRE_COIN = 19,
}

export enum eVirtualType {
  diamond = 1,
  starCoin = 2,
  goldCoin = 3,
  redDiamond = 4,
}

export enum eBagType {
  /** Every bag together. */
  all = 0,
  ipBag = 1,
}

/** The kinds of things that wishes bring. */
export class GoodsType {
  static readonly Money = 1;
  static readonly Item = 2;
  static readonly Gold = 3;
  static readonly GoldPT = 4;
  static readonly MoneyPT = 5;
  static readonly Clothes = 6;
}
