import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { DateUtils } from '#core/time/DateUtils';
import type { BoughtGift } from '#proto/gen/guild';
import { table } from '../ConfigUtil.ts';
import type * as rows from '../rows/guild.ts';

/** The free gift of the day. */
export const FREE_GIFT = -1;

/** The guild's tables, and the rules that several of its windows share. */
export class GuildConfHelp {
  static getGuildHeadConf(id: number): rows.GuildHeadConf | undefined {
    return table('GuildHeadConf')[id];
  }

  static getGuildHeadList(): rows.GuildHeadConf[] {
    return Object.values(table('GuildHeadConf'));
  }

  static getGuildLevelConf(level: number): rows.GuildLevelConf | undefined {
    return table('GuildLevelConf')[level];
  }

  static getGuildLevelList(): rows.GuildLevelConf[] {
    return Object.values(table('GuildLevelConf'));
  }

  static isHighestLevel(level: number): boolean {
    return level >= GuildConfHelp.getGuildLevelList().length;
  }

  static getGuildCommConf(): rows.GuildCommConf {
    return table('GuildCommConf');
  }

  static getGuildDonateConf(kind: number): rows.GuildDonateConf {
    return table('GuildDonateConf')[kind]!;
  }

  static getGuildWelfareConf(type: number): rows.GuildWelfareConf | undefined {
    return table('GuildWelfareConf')[type];
  }

  static getGuildWelfareList(): rows.GuildWelfareConf[] {
    return Object.values(table('GuildWelfareConf')).sort((a, b) => a.type - b.type);
  }

  // ---- the end of a guild

  /** So many milliseconds until a dismissal takes effect, never less than none. */
  static getDismissLeft(): number {
    const { dismissTime = 0 } = guild().getMyGuild() ?? {};
    const end = DateUtils.formatClientTime(dismissTime) + GuildConfHelp.getGuildCommConf().destroyTime * 1000;
    return Math.max(0, DateUtils.getLeftTime(end));
  }

  /** A dismissal is announced, unless the lack of upkeep ends the guild before it does. */
  static getIsShowPublicity(): boolean {
    const { dismissTime = 0, deductFailDay = 0 } = guild().getMyGuild() ?? {};
    if (!(dismissTime > 0)) return false;
    const { maintainDissDays, maintainTipsDays } = GuildConfHelp.getGuildCommConf();
    const daysLeft = maintainDissDays - deductFailDay;
    const upkeepEnd = nextFive(now()) + (daysLeft - 1) * DateUtils.MS_PER_DAY;
    return (
      deductFailDay === 0 || upkeepEnd - now() > GuildConfHelp.getDismissLeft() || deductFailDay < maintainTipsDays
    );
  }

  // ---- red points

  /** Somebody wants to join, or something can be given or taken. */
  static getAllRed(): boolean {
    return GuildConfHelp.getApprovalRed() || GuildConfHelp.getDonateRed() || GuildConfHelp.getWelfareRed();
  }

  static getApprovalRed(): boolean {
    return guild().getJoinList().length > 0 && (guild().getMyPos() ?? 0) > 0;
  }

  static getDonateRed(): boolean {
    return guild().getMyGuild() !== null && !guild().getDonate()?.freeStarDonated;
  }

  static getWelfareRed(): boolean {
    if (!guild().getMyGuild() || GuildConfHelp.getIsJoinOneDay()) return false;
    return guild().getWelfare()?.boughtGiftList.some(GuildConfHelp.canCollect) ?? false;
  }

  static canCollect({ type, isGotten, expirationTime }: BoughtGift): boolean {
    return !isGotten && (type === FREE_GIFT || DateUtils.formatClientTime(expirationTime) > now());
  }

  /** On the day on which somebody joins there are no gifts for her yet. */
  static getIsJoinOneDay(): boolean {
    const joined = guild().getMyJoinTime();
    return joined !== undefined && now() < nextFive(DateUtils.formatClientTime(joined));
  }
}

const guild = () => App.getModel('GuildModel');
const now = () => App.GameLogic.serverTime;

/** The next beginning of a day after that moment. */
export function nextFive(moment: number): number {
  const five = new Date(moment).setHours(5, 0, 0, 0);
  return moment > five ? five + DateUtils.MS_PER_DAY : five;
}

registerClasses({ GuildConfHelp });
