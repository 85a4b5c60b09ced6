import type { ItemRow } from '#config/neighbours';
import { App, type Models as Features } from '#core/App';
import { getClass } from '#core/classes';
import type { NewGuideMgr } from './guide/NewGuideMgr.ts';

/** What the features know, as far as the shared windows and rules ask for it. Those not built yet are described here. */
interface Models extends Pick<Features, 'RoleModel' | 'SysPreviewModel'> {
  MatchTrialModel: { getMatchTrialInfo(): object | null | undefined };
  PassCheckModel: { getPassInfo(): { passId: number } | null | undefined; getPassCoin(): number };
  ArenaModel: { getArenaCoin(past?: boolean): number };
  GuildModel: { getGuildCoin(): number };
  ScheduleModel: { getScheduleData(): { remainCnt: number } | null | undefined };
  AchieveModel: {
    getIsVoucher(): boolean;
    /** The incomes that the player's stores are measured by. */
    getMaxPt(): { goldMaxPT: number; starMaxPT: number } | null | undefined;
  };
  WeifareModel: {
    getPrivilegeCardInfo(): { weekCardDays: number; monthCardDays: number } | null | undefined;
    getVipInfo(): { level: number } | null | undefined;
  };
  FirstChargeModel: { getFirstState(): number | undefined };
  BeginnerTaskModel: { getInfoData(): { isOpening: boolean | number } | null | undefined };
}

/** The features' helpers for their tables, and the like. */
interface Helpers {
  NewGuideMgr: typeof NewGuideMgr;
  PassCheckConfHelp: { getPassConf(passId: number): { startTime: string; endTime: string } | undefined };
  CommodityShopConfHelp: { getIsShow(): boolean };
  BeginnerLoginConfHelp: { getIsShow(): boolean };
  BeginnerTaskConfHelp: { getTaskTime(): number };
  ScheduleConfHelp: { getScheduleMiscConf(): { taskNumMax: number } };
  WeifareConfHelp: {
    /** Of the week card (1), the month card (2) or both (0), as far as they are running. */
    getMonthCardBuff(bonusId: number, card?: 0 | 1 | 2, parameter?: number): number;
    getPrivilegeCardConf(card: 1 | 2): { bonuses: { id: number; p: number[] }[] } | undefined;
  };
  FetterConfHelp: { getManConf(id: number): ItemRow | undefined };
}

/** A feature's model, or a part of one that isn't there yet. */
export function model<K extends keyof Models>(name: K): Partial<Models[K]> {
  return (App.models[name] as Partial<Models[K]> | undefined) ?? {};
}

/** A feature's helper, or a part of one that isn't there yet. */
export function helper<K extends keyof Helpers>(name: K): Partial<Helpers[K]> {
  return (getClass(name) as unknown as Partial<Helpers[K]> | undefined) ?? {};
}
