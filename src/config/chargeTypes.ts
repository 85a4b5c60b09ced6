/** The kinds of what costs real money: the `type` of `ChargeConf`. */
export enum eCharge {
  /** Red diamonds, on the recharge page. */
  DIAMONDS = 1,
  CARD = 2,
  SEASON = 3,
  /** A drawing for one of the shops, with what helps to make it. */
  BUNDLE = 4,
  LIMITED_GIFT = 5,
  DAILY_PACK = 6,
}

/** The outfit for the first purchase of all. */
export enum eFirstCharge {
  NOT_YET = 1,
  /** She has bought something, and can claim it. */
  EARNED = 2,
  CLAIMED = 3,
}
