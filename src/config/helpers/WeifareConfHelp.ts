import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { PrivilegeCardConf } from '../rows/PrivilegeCardConf.ts';

export class WeifareConfHelp {
  static getPrivilegeCardConf(card: 1 | 2): PrivilegeCardConf | undefined {
    return table('PrivilegeCardConf')?.[card];
  }

  /** A bonus of the week card (1), the month card (2) or both (0), as far as they are running. */
  static getMonthCardBuff(_bonusId: number, _card: 0 | 1 | 2 = 0, _parameter = 0): number {
    return 0;
  }

  /** Of the privileges and of their cards. */
  static getShopAllRed(): boolean {
    return false;
  }

  /** Of the privilege cards. */
  static getPrivilegeCardAllRed(): boolean {
    return false;
  }

  /** Of the welfare window. */
  static getAllRed(): boolean {
    return false;
  }
}

registerClasses({ WeifareConfHelp });
