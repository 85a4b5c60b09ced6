/** The coupon that replaces an advert, an item of the bag. */
export const AD_ITEM_ID = 1015;

/** What adverts are watched for. The adverts' service knows them by these numbers, too. */
export enum AdType {
  /** A garment that costs adverts; with its row in the clothes shop. */
  CLOTHES_SHOP = 5,
  /** A free row of the special shop; with the row. */
  SPECIAL_SHOP = 6,
  WISH = 7,
  GIFT_GAME_ENERGY_MAX = 9,
  GIFT_GAME_ENERGY = 10,
  GIFT_GAME_AGAIN = 11,
  /** Arena coins of past seasons; with the goods that they are for. */
  ARENA_SHOP = 12,
  /** To answer a guest's message once more, or choose again what to show; with the message. */
  GUEST_REPLY = 13,
  GUEST_ITEM = 14,
  SIGN_IN = 15,
  /** A missed gift of the day; with the gift. */
  DAILY_GIFT = 16,
  HOT_PRODUCTS = 17,
  TRIPS = 18,
  GUILD_DONATION = 19,
  /** With the goods. */
  COMMODITY_SHOP = 20,
}
