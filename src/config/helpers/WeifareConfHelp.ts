import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { MS_PER_HOUR } from '#core/time/localTime';
import { table } from '../ConfigUtil.ts';
import type { eCharge } from '../chargeTypes.ts';
import { isOpen } from '../openSystems.ts';
import type {
  ChargeConf,
  ChargeMiscConf,
  DailyAwardConf,
  DailyStrConf,
  PrivilegeBonusTypeConf,
  PrivilegeCardConf,
  PrivilegeExAwardConf,
  SignInConf,
  SignInReplenishConf,
  VipConf,
  WelfareMiscConf,
} from '../rows/welfare.ts';
import { eGiftState, giftStateAt, weekdayOf } from '../rules/dailyGifts.ts';
import { ANY_CARD, bonusOfCards, eBonus, type eCard } from '../rules/privilegeCards.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { BeginnerTaskConfHelp } from './BeginnerTaskConfHelp.ts';
import { PassCheckConfHelp } from './PassCheckConfHelp.ts';

/** What is sold for money, what the player gets for coming, and what of it waits for her. */
export class WeifareConfHelp {
  // ---- what costs money

  static getChargeConf(chargeId: number): ChargeConf | undefined {
    return table('ChargeConf')?.[chargeId];
  }

  static getChargeMiscConf(): ChargeMiscConf {
    return table('ChargeMiscConf');
  }

  static getChargeList(type: eCharge): ChargeConf[] {
    return Object.values(table('ChargeConf') ?? {}).filter(row => row.type === type);
  }

  // ---- privilege cards

  static getPrivilegeCardConf(card: eCard): PrivilegeCardConf | undefined {
    return table('PrivilegeCardConf')?.[card];
  }

  static getPrivilegeBonusTypeConf(bonusId: number): PrivilegeBonusTypeConf | undefined {
    return table('PrivilegeBonusTypeConf')?.[bonusId];
  }

  static getPrivilegeExAwardConf(month: number): PrivilegeExAwardConf | undefined {
    return table('PrivilegeExAwardConf')?.[month];
  }

  static getPrivilegeExAwardConfs(): PrivilegeExAwardConf[] {
    return Object.values(table('PrivilegeExAwardConf') ?? {}).sort((a, b) => a.idx - b.idx);
  }

  /** A bonus of the week card (1), the month card (2) or both (0), as far as they are running. */
  static getMonthCardBuff(bonusId: eBonus, card: eCard | typeof ANY_CARD = ANY_CARD, parameter = 0): number {
    return bonusOfCards(table, cards(), bonusId, card, parameter);
  }

  /** The month whose extra award the month card brings now, 1 to 12: it begins at five. */
  static getExAwardMonth(): number {
    return new Date(App.GameLogic.serverTime - 5 * MS_PER_HOUR).getMonth() + 1;
  }

  // ---- levels of those who pay

  static getVipConf(level: number): VipConf | undefined {
    return table('VipConf')?.[level];
  }

  static getVipMiscConf(): object {
    return table('VipMiscConf');
  }

  static getMaxVipLevel(): number {
    return Object.values(table('VipConf') ?? {}).at(-1)?.level ?? 0;
  }

  /** The first level that brings an item; 1 when none does. */
  static getVipLvByAwardId(itemId: number): number {
    const rows = Object.entries(table('VipConf') ?? {});
    const found = rows.find(([, { awards }]) => awards.some(({ id }) => id === itemId));
    return Number(found?.[0] ?? 1);
  }

  // ---- the calendar

  static getSignInConf(day: number): SignInConf | undefined {
    return table('SignInConf')?.[day];
  }

  static getSignInList(month: number): SignInConf[] {
    return Object.values(table('SignInConf') ?? {}).filter(row => row.month === month);
  }

  static getSignInReplenishConf(which: number): SignInReplenishConf | undefined {
    return table('SignInReplenishConf')?.[which];
  }

  /** How many missed days can be paid for. Here a card counts unless it has exactly no days left. */
  static getSignInReplenishAllCount(): number {
    const { weekCardDays = 0, monthCardDays = 0 } = cards() ?? {};
    const days = { weekCardDays: Math.abs(weekCardDays), monthCardDays: Math.abs(monthCardDays) };
    return WeifareConfHelp.getWelfareMiscConf().costSignInCnt + bonusOfCards(table, days, eBonus.MAKE_UP_DAYS);
  }

  static getWelfareMiscConf(): WelfareMiscConf {
    return table('WelfareMiscConf');
  }

  // ---- the daily gifts

  /** The weekday by the device's clock, Monday 1 to Sunday 7. */
  static getDat(): number {
    return weekdayOf(new Date());
  }

  static getDailyAwardConf(giftId: number): DailyAwardConf | undefined {
    return today()[giftId];
  }

  static getDailyAwardList(): DailyAwardConf[] {
    return Object.values(today());
  }

  static getDailyGiftState(giftId: number): eGiftState {
    const gift = WeifareConfHelp.getDailyAwardConf(giftId);
    return gift ? giftStateAt(App.GameLogic.serverTime, gift) : eGiftState.OVER;
  }

  /** What somebody says at this hour; 0 is nobody in particular. */
  static getDailyStrConf(manId: number): DailyStrConf | undefined {
    const open = [1, 2].find(id => WeifareConfHelp.getDailyGiftState(id) === eGiftState.OPEN) ?? 0;
    return table('DailyStrConf')?.[WeifareConfHelp.getDat()]?.[manId]?.[open];
  }

  // ---- red points

  static getDailyListRed(giftId: number): boolean {
    const claimed = isOpen(SystemInfo.WEIFARE_DAILY_GIFT) && model()?.getDailyAwardData()?.awardedIds;
    if (!claimed || claimed.includes(giftId)) return false;
    return WeifareConfHelp.getDailyGiftState(giftId) === eGiftState.OPEN;
  }

  static getDailyAllRed(): boolean {
    const { getDailyAwardList, getDailyListRed } = WeifareConfHelp;
    return getDailyAwardList().some(({ dailyAwardId }) => getDailyListRed(dailyAwardId));
  }

  static getPrivilegeWeekRed(): boolean {
    return model()?.getVipInfo()?.weekAwardableLevels.some(Boolean) ?? false;
  }

  static getPrivilegeVipLevelRed(level: number): boolean {
    const vip = model()?.getVipInfo();
    return vip !== undefined && !vip.awardedLevels.includes(level);
  }

  static getPrivilegeVipRed(): boolean {
    const levels = Array.from({ length: model()?.getVipInfo()?.level ?? 0 }, (_, i) => i + 1);
    return levels.some(WeifareConfHelp.getPrivilegeVipLevelRed);
  }

  /** Of the recharge page, and the button there that leads to the levels' gifts. */
  static getPrivilegeAllRed(): boolean {
    const { getPrivilegeWeekRed, getPrivilegeVipRed } = WeifareConfHelp;
    return isOpen(SystemInfo.WEIFARE_RECHARGE) && (getPrivilegeWeekRed() || getPrivilegeVipRed());
  }

  /** Of the privilege cards: also for a month that has nothing to give. */
  static getPrivilegeCardAllRed(): boolean {
    const now = isOpen(SystemInfo.WEIFARE_MONTH_CARD) && cards();
    if (!now) return false;
    if (now.weekCardDays > 0 && !now.isWeekCardAwarded) return true;
    if (now.monthCardDays <= 0) return false;
    return !now.isMonthCardAwarded || !now.exAwardedMonths.includes(WeifareConfHelp.getExAwardMonth());
  }

  static getShopAllRed(): boolean {
    return WeifareConfHelp.getPrivilegeAllRed() || WeifareConfHelp.getPrivilegeCardAllRed();
  }

  /** Today's day waits to be signed. */
  static getSignInRed(): boolean {
    const signed = model()?.getSignInData();
    if (!signed || signed.isTodaySigned) return false;
    return WeifareConfHelp.getSignInConf(signed.signInDays + 1) !== undefined;
  }

  /** Of the welfare window. */
  static getAllRed(): boolean {
    const { getDailyAllRed, getSignInRed } = WeifareConfHelp;
    return (
      BeginnerTaskConfHelp.getQuestAllRed() || getDailyAllRed() || getSignInRed() || PassCheckConfHelp.getPassAllRed()
    );
  }
}

const model = () => App.getModel('WeifareModel');
const cards = () => model()?.getPrivilegeCardInfo();
const today = () => table('DailyAwardConf')?.[WeifareConfHelp.getDat()] ?? {};

registerClasses({ WeifareConfHelp });
