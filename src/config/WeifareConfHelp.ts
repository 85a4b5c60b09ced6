import { registerClasses } from '#core/classes';

export class WeifareConfHelp {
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
