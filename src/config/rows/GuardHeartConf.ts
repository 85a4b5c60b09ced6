declare module '#config/ConfigUtil' {
  interface Tables {
    /** [card id] */
    GuardHeartConf: Record<number, GuardHeartConf>;
    /** [card id][level] */
    GuardHeartLevelConf: Record<number, Record<number, GuardHeartLevelConf>>;
  }
}

/** A card, which has the id of its suit. */
export interface GuardHeartConf {
  id: number;
  quality: number;
  mainAttr: number;
  skills: number[];
}

/** What a carried card adds to an outfit. */
export interface GuardHeartLevelConf {
  level: number;
  exp: number;
  charm: number;
  grace: number;
  lively: number;
}
