import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import { ANY_CARD, bonusOfCards, type eCard } from '../privilegeCards.ts';
import type { PrivilegeCardConf } from '../rows/PrivilegeCardConf.ts';

export class WeifareConfHelp {
  static getPrivilegeCardConf(card: eCard): PrivilegeCardConf | undefined {
    return table('PrivilegeCardConf')?.[card];
  }

  /** A bonus of the week card (1), the month card (2) or both (0), as far as they are running. */
  static getMonthCardBuff(bonusId: number, card: eCard | typeof ANY_CARD = ANY_CARD, parameter = 0): number {
    return bonusOfCards(table, App.getModel('WeifareModel')?.getPrivilegeCardInfo(), bonusId, card, parameter);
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
