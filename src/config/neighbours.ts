import { App, type Models as Features } from '#core/App';
import { getClass } from '#core/classes';

/** What a player owns, as far as the tables' helpers ask for it. Features not built yet are described here. */
interface Models extends Pick<Features, 'RoleModel' | 'ClosetModel' | 'SettingModel'> {
  IllustratedModel: {
    getISuit(suitId: number): { isAwarded: boolean | number } | undefined;
    /** By quality (1) or by attribute (2). */
    getLevelData(kind: 1 | 2, key: number): { level: number } | null | undefined;
  };
  ScheduleModel: { getClothesBuff(theme: number): number };
  GuardHeartModel: {
    getCardData(id: number): { level: number; skills: { index: number; skillLevel: number }[] } | undefined;
  };
  AchieveModel: {
    getAchieveList(): readonly { id: number; process: number; awardedStage: number }[] | undefined;
    getIsVoucher(): boolean;
  };
  TimeLimitGiftModel: { getGifts(): readonly unknown[] | undefined };
  WishModel: { getInfo(): { freeUsed?: number; adFreeUsed: number } };
  GiftOpenMiniGameModel: { gameInfo: { energy: number; energyMax: number } | null };
}

type Attributes = { charm: number; grace: number; lively: number };

/** The features' own helpers. */
interface Helpers {
  GameWinManager: { getIsOpen(sysId: number, showTip: boolean): boolean; getIsShow(sysId: number): boolean };
  ClothesMakeConfHelp: { getMakeClothesConf(closetId: number): object | undefined };
  IllustratedConfHelp: {
    getQualityIllustrationConf(quality: number, level: number): { buff: number } | null | undefined;
    getAttrIllustrationConf(attribute: number, level: number): { buff: number } | null | undefined;
  };
  GuardHeartConfHelp: {
    getGuardHeartConf(cardId: number): { skills: number[] };
    getGuardHeartLevelConf(cardId: number, level: number): Attributes;
    /** Percents by clothes type. */
    getCardSkillBuff(skillId: number, level: number): Record<number, number> | undefined;
  };
  FetterConfHelp: {
    getStoryRewardConf(id: number): ItemRow | undefined;
    getFetterChatConf(id: number): ItemRow | undefined;
    getManConf(id: number): ItemRow | undefined;
  };
  WeifareConfHelp: { getMonthCardBuff(bonusId: number): number };
}

/** What every row has that stands for an item. */
export interface ItemRow {
  id: number;
  name: string;
  icon: string;
  des?: string;
  showIcon?: string;
  quality?: number;
  haveNoJump?: number;
  manId?: number;
}

/**
 * A feature's model. Tools and tests work without the features, and before the start-up has made them there are none
 * either: whoever isn't there owns nothing.
 */
export function model<K extends keyof Models>(name: K): Partial<Models[K]> {
  return (App.models[name] as Partial<Models[K]> | undefined) ?? {};
}

/** A feature's helper for its tables, or a part of one that isn't there. */
export function helper<K extends keyof Helpers>(name: K): Partial<Helpers[K]> {
  return (getClass(name) as unknown as Partial<Helpers[K]> | undefined) ?? {};
}

/** Whether a system is open; the player hears nothing of it. */
export function isOpen(sysId: number): boolean {
  return helper('GameWinManager').getIsOpen?.(sysId, false) ?? true;
}

/** Whether a system has its button. */
export function isShown(sysId: number): boolean {
  return helper('GameWinManager').getIsShow?.(sysId) ?? true;
}
