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
