declare module '#config/ConfigUtil' {
  interface Tables {
    FriendConf: FriendConf;
  }
}

export interface FriendConf {
  /** The most friends that a player may have. */
  friendMaxNum: number;
}
