/** The free supplies of the special shop, by their rows. */
export enum eSpShopType {
  adExchangeGold = 1,
  adExchangeStarCoin,
  adExchangeDiamond,
  adExchangeTime,
  adExchangeDrinks,
}
