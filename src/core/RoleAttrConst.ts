import { AttrEnum } from './AttrEnum.ts';
import type { EventName } from './ctrl/BaseModel.ts';

/** Attributes by what others know them as: names, events, currencies. */
export class RoleAttrConst {
  static readonly AttrName: Readonly<Record<number, string>> = AttrEnum;

  /** What `RoleModel` tells, with the new value, when the attribute changes. */
  static getAttrEvent(attribute: AttrEnum): EventName<[value: string | number | undefined]> {
    return `${AttrEnum[attribute]}_attr_change_event`;
  }

  /** The attribute that holds a currency, an `eVirtualType`. */
  static getVirtualTypeKey(currency: number): AttrEnum {
    return CURRENCIES[currency] ?? currency;
  }
}

const CURRENCIES: Record<number, AttrEnum> = {
  1: AttrEnum.diamond,
  2: AttrEnum.starCoin,
  3: AttrEnum.goldCoin,
  4: AttrEnum.redDiamond,
};
