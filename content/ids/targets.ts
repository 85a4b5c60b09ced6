/** What goals, tasks and achievements count: the first number of their targets. The client itself knows 22, 29 and 52. */
export const TARGET = {
  login: 1,
  /** Save an outfit. */
  saveOutfit: 2,
  /** Own so many clothes; of the quality in the parameter, where there is one. */
  ownClothes: 3,
  ownSuits: 4,
  /** Raise the shop in the parameter to a level. */
  shopLevel: 5,
  openShops: 6,
  developProducts: 7,
  finishTrips: 8,
  wishes: 9,
  makeClothes: 10,
  salvageClothes: 11,
  arenaFights: 12,
  giftGameLevel: 13,
  answerCustomers: 14,
  giveGifts: 15,
  bondLevel: 16,
  albumCards: 17,
  earnGold: 18,
  friends: 19,
  guildDonations: 20,
  watchAdverts: 21,
  /** Pass the section of the story in the parameter. */
  story: 22,
  battles: 23,
  earnHeartCoins: 24,
  /** Recommend a product in a shop. */
  promoteProduct: 29,
  /** Seconds in the game. */
  playTime: 52,
} as const;
