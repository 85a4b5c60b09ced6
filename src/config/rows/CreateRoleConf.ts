declare module '#config/ConfigUtil' {
  interface Tables {
    CreateRoleConf: CreateRoleConf;
  }
}

/** How a new player meets the heroine. */
export interface CreateRoleConf {
  /** The story in which a role is created, and the clothes that she wears at its start. */
  script: number;
  defaultCloths: number[];
  /** Closet ids that she may choose from. */
  dressUpClothes: number[];
  /** Steps of the story: she chooses clothes, gets her name, sees the city, leaves it. */
  dressUpStep: number;
  createRoleStep: number;
  showGameScene: number;
  outOfGameScene: number;
}
