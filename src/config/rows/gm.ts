declare module '#config/ConfigUtil' {
  interface Tables {
    /** [tab id] */
    GmConf: Record<number, GmConf>;
    GmSubConf: Record<number, GmSubConf>;
  }
}

/** A tab of the testers' console. */
export interface GmConf {
  name: string;
}

/** One of its commands. */
export interface GmSubConf {
  /** The tab's position, from 0. */
  id: number;
  commondName: string;
  commond: string;
  desc: string;
}
