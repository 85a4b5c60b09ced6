declare module '#config/ConfigUtil' {
  interface Tables {
    ActorCommConf: ActorCommConf;
    /** [head-frame id] */
    HeadConf: Record<number, HeadConf>;
    /** [head-frame id] */
    HeadFrameConf: Record<number, HeadFrameConf>;
    FcmConf: FcmConf;
    CreateRoleConf: CreateRoleConf;
  }
}

/** Settings of the player's profile. */
export interface ActorCommConf {
  /** The item that a change of name costs. */
  renameItemId: number;
}

/** A head frame that only holders of a card may wear. */
export interface HeadConf {
  /** 1 the week card, 2 the month card. */
  privilegeCard: number;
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

/** The limits for minors. */
export interface FcmConf {
  /** From when to when, on the next day, minors may not play. */
  forbiddenTime: [from: { hour: number; min: number }, to: { hour: number; min: number }];
  /** Seconds that somebody unregistered may play within so many days. */
  visitTime: number;
  visitTimeResetDays: number;
  /** Seconds that a minor may play on an ordinary day and on a holiday. */
  notHolidayTime: number;
  holidayTime: number;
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
