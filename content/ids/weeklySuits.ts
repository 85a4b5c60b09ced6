/** The suits that the weekly wishing pool is about: two guests at a time, who meet again three weeks later. */
export const PAIRS: readonly (readonly number[])[] = [
  [10022, 10023],
  [10021, 10018],
  [10054, 10020],
];

/** What one sees through the bubble behind each of them: a picture, without its ending. */
export const BACKGROUND: Record<number, string> = {
  10022: 'wish_roses',
  10023: 'wish_deep',
  10021: 'wish_midnight',
  10018: 'wish_lights',
  10054: 'wish_moon',
  10020: 'wish_tea',
};
