/** The suits that have a memory card, and the clothes that it raises: a `GuardHeartSkillConf` id. */
export const CARDS = [
  { id: 10009, skill: 1 },
  { id: 10012, skill: 3 },
  { id: 10014, skill: 5 },
  { id: 10018, skill: 6 },
  { id: 10020, skill: 1 },
  { id: 10021, skill: 4 },
  { id: 10022, skill: 1 },
  { id: 10023, skill: 6 },
  { id: 10054, skill: 2 },
] as const;

/** What cards are raised with. */
export const CARD_ITEMS = { negative: 2061, developer: 2062, goldLeaf: 2063, keepsake: 2064 } as const;
