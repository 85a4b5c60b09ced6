/** The channels. On 0 nobody talks: it is for commands. */
export enum eChat {
  Friend = 1,
  World = 2,
  Guild = 3,
}

export enum eMsgType {
  Chat = 0,
  /** News of the town, made from a row of `BroadcastConf`. */
  Broadcast = 1,
}
