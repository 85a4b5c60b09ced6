/** The channels. */
export enum eChat {
  /** Nobody talks there: it is for commands. */
  Commands = 0,
  /** Between two. */
  Friend = 1,
  World = 2,
  Guild = 3,
}

export enum eMsgType {
  Chat = 0,
  /** News of the town, made from a row of `BroadcastConf`. */
  Broadcast = 1,
}
