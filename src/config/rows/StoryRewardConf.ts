declare module '#config/ConfigUtil' {
  interface Tables {
    /** [story id] */
    StoryRewardConf: Record<number, StoryRewardConf>;
  }
}

/** A story that somebody tells only a friend. */
export interface StoryRewardConf {
  id: number;
  manId: number;
  name: string;
  /** Its picture as a reward. */
  icon: string;
  /** The dialogue. */
  plot: number;
  /** The level that opens it; 0 when it is given. */
  limit: number;
  /** The points for the first time. */
  reward: number;
}
