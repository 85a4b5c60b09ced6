declare module '#config/ConfigUtil' {
  interface Tables {
    ActorCommConf: ActorCommConf;
  }
}

/** Settings of the player's profile. */
export interface ActorCommConf {
  /** The item that a change of name costs. */
  renameItemId: number;
}
