import type { ItemRow } from '#config/neighbours';
import { App } from '#core/App';
import { getClass } from '#core/classes';

/** What the features know, as far as the shared windows and rules ask for it. */
interface Models {
  RoleModel: { attrValue(attribute: number): number };
  SysPreviewModel: { getSysPreview(sysId: number): { unsatisfiedCondIndex?: number } | null | undefined };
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

interface PlotSection {
  chapterId: number;
  section: number;
}

/** The features' helpers for their tables, and the like. */
interface Helpers {
  /** What the tutorial's present step wants: a tap (1), a long press (2), a scroll (3); 0 when no step runs. */
  NewGuideMgr: { getCurrOperationType: number };
  PassCheckConfHelp: { getPassConf(passId: number): { startTime: string; endTime: string } | undefined };
  CommodityShopConfHelp: { getIsShow(): boolean };
  BeginnerLoginConfHelp: { getIsShow(): boolean };
  BeginnerTaskConfHelp: { getTaskTime(): number };
  PlotConfHelp: {
    getPlotSectionConf(id: number): PlotSection | undefined;
    getMaxPlotSectionConf(): PlotSection;
  };
  BusinessConfHelp: { getBusinessConf(id: number): { name: string } | undefined };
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
