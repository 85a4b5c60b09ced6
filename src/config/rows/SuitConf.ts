declare module '#config/ConfigUtil' {
  interface Tables {
    /** [suit id] */
    SuitConf: Record<number, SuitConf>;
  }
}

/** A named suit of garments: [suit id]. A guard-heart card bears the id of its suit. */
export interface SuitConf {
  id: number;
  name: string;
  /** Picture name below assets/icon/suitIcon/ and assets/icon/drawSuit/. */
  icon: string;
  /** Stars, 1 to 5. */
  quality: number;
  /** 1 charm, 2 grace, 3 lively. */
  mainAttr: number;
  /** The effect that goes with the suit, 0 for none. It is no piece of it. */
  effClosetId: number;
  /** For collecting all pieces. */
  awards: { type: number; id: number; count: number }[];
}
