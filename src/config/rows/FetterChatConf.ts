declare module '#config/ConfigUtil' {
  interface Tables {
    /** [talk id] */
    FetterChatConf: Record<number, FetterChatConf>;
  }
}

/** A short talk with a character. */
export interface FetterChatConf {
  id: number;
  manId: number;
  name: string;
  /** Its picture as a reward. */
  icon: string;
  /** The dialogue. */
  plotId: number;
  /** The level that opens it; 0 when a section of the story gives it. */
  limit: number;
  /** The points for the first time. */
  firstGet: number;
}
