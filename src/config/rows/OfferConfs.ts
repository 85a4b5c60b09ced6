import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [the `confId` that the server tells] */
    FirstChargeConf: Record<number, FirstChargeConf>;
    /** [gift id] */
    TimeLimitGiftConf: Record<number, TimeLimitGiftConf>;
  }
}

/** An outfit for the first purchase of all: ten pieces, in the order of the window's places. */
export interface FirstChargeConf {
  awards: Award[];
}

/** Something that is offered to a player once. */
export interface TimeLimitGiftConf {
  id: number;
  chargeId: number;
  /** What it cost before, in yuan. */
  money: number;
  /** The picture with its name, and what it says below. */
  icon: string;
  des: string;
  awards: Award[];
  /** On which day after she can first buy anything, from 0, and for how many seconds; 0 for good. */
  day: number;
  lasts: number;
}

/** What the player's settings keep of gifts that have come since she last looked: the newest one, and the latest end. */
export interface UnseenGift {
  id?: number;
  /** 0 for good. */
  endTime?: number;
}
