declare module '#config/ConfigUtil' {
  interface Tables {
    /** [head-frame id] */
    HeadFrameConf: Record<number, HeadFrameConf>;
  }
}

/** A frame around the player's picture. */
export interface HeadFrameConf {
  id: number;
  name: string;
  des: string;
  /** Picture name below assets/ui/roleHeadFrame/. */
  icon: string;
  quality: number;
  /** How to get it, as the picker says it. */
  getWayDes: string;
  /** Seconds for which it is lent; 0 for good. */
  time: number;
}
