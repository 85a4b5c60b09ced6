declare module '#config/ConfigUtil' {
  interface Tables {
    /** [1 music, 2 effects][id] */
    MusicConf: Record<number, Record<number, MusicConf>>;
  }
}

export interface MusicConf {
  /** The sound's resource. */
  resName: string;
}
