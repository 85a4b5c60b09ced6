import type { eCharge } from '../chargeTypes.ts';
import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [charge id] */
    ChargeConf: Record<number, ChargeConf>;
    ChargeMiscConf: ChargeMiscConf;
  }
}

/** Something that costs real money. */
export interface ChargeConf {
  id: number;
  type: eCharge;
  /** In yuan. */
  money: number;
  /** Red diamonds, and those that the first purchase brings besides. */
  diamond?: number;
  firstDiamond?: number;
  /** What it brings besides. */
  awards?: Award[];
  name?: string;
  /** Daily packs: their place in the list, and how many can be bought a day. */
  idx?: number;
  countLimit?: number;
}

export interface ChargeMiscConf {
  /** The experience that each yuan brings. */
  moneyToVipExp: number;
}
