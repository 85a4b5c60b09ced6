/** Where things can be got: `GetWayConf` ids, for the tables whose rows name them. */
export const GET = {
  wish: 1,
  clothesShop: 2,
  /** Nothing is left of the plainest clothes: what they would leave comes from elsewhere. */
  threads: 3,
  salvage: 4,
  story: 5,
  trips: 6,
  dailyTasks: 7,
  /** What is sewn with. */
  cloth: 8,
  arena: 9,
  arenaShop: 10,
  guild: 11,
  guildShop: 12,
  season: 13,
  seasonShop: 14,
  /** Small presents; larger ones have their day in the calendar. */
  giftGame: 15,
  tokens: 16,
  recharge: 17,
  bonds: 18,
  diamonds: 19,
  tickets: 20,
  drinks: 21,
  accelerate: 22,
  shops: 23,
  signIn: 24,
  tower: 25,
  firstCharge: 26,
  yearCard: 27,
  /** The last reward of a memory's card. */
  memories: 28,
  /** The levels of those who pay. */
  privileges: 29,
  market: 30,
  /** A drawing for a shop; some are in the pedlar's bag too. */
  scores: 31,
  pedlar: 32,
} as const;

/** What things are good for: `UseWayConf` ids. */
export const USE = {
  wish: 1,
  makeClothes: 2,
  bonds: 3,
  adverts: 4,
  trips: 5,
  rename: 6,
  arenaShop: 7,
  seasonShop: 8,
  guildShop: 9,
  shops: 10,
  store: 11,
  accelerate: 12,
  hearts: 13,
  cards: 14,
  redDiamonds: 15,
} as const;
