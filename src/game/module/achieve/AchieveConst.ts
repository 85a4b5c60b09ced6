export const AchieveConst = {
  /** What can be claimed stands so far before the others in the list, what has been claimed so far behind them. */
  SCORE_MARK: 100_000,
} as const;
