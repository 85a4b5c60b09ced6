declare module '#config/ConfigUtil' {
  interface Tables {
    /** [expansion id] */
    BusinessExpandConf: Record<number, BusinessExpandConf>;
    /** [shop id][target id] */
    BusinessTargetConf: Record<number, Record<number, BusinessTargetConf>>;
    BusinessLinkConf: Record<number, { id: number }>;
    /** [theme][id] */
    BusinessThemeConf: Record<number, Record<number, object>>;
    BusinessProductAnalyseAnimConf: Record<number, object>;
  }
}

/** An expansion of a shop. */
export interface BusinessExpandConf {
  id: number;
  businessId: number;
  buff: [kind: number, value: number];
}

/** Something that a shop can achieve. */
export interface BusinessTargetConf {
  targetId: number;
  buffReward: [kind: number, value: number][];
}
