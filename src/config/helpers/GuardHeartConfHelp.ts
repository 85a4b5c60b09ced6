import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import type {
  GuardHeartConf,
  GuardHeartItemConf,
  GuardHeartLevelAwardConf,
  GuardHeartLevelConf,
  GuardHeartPosConf,
  GuardHeartSkillConf,
  GuardHeartSkillLevelConf,
} from '../rows/guardHeart.ts';
import { capOfCards, type Progress, type UpLimit } from '../rules/cards.ts';
import { SystemInfo } from '../SystemInfo.ts';

/** Percents by clothes type. */
export type SkillBuff = Record<number, number>;

/** So many pieces of an item that raises cards. */
export interface UsedItem {
  id: number;
  count: number;
}

/** A lock that asks for so many cards; others are always open. */
const BY_CARDS = 1;

/** What cards are worth, what they cost, and what they bring. */
export class GuardHeartConfHelp {
  static getGuardHeartConf(cardId: number): GuardHeartConf | undefined {
    return table('GuardHeartConf')?.[cardId];
  }

  static getGuardHeartLevelConf(cardId: number, level: number): GuardHeartLevelConf | undefined {
    return table('GuardHeartLevelConf')?.[cardId]?.[level];
  }

  static getGuardHeartMaxLevel(cardId: number): number {
    return Object.keys(table('GuardHeartLevelConf')[cardId] ?? {}).length;
  }

  // ---- skills

  static getGuardHeartSkillConf(skillId: number): GuardHeartSkillConf | undefined {
    return table('GuardHeartSkillConf')?.[skillId];
  }

  static getGuardHeartSkillList(): GuardHeartSkillConf[] {
    return Object.values(table('GuardHeartSkillConf') ?? {});
  }

  static getGuardHeartSkillLevelConf(skillId: number, level: number): GuardHeartSkillLevelConf | undefined {
    return table('GuardHeartSkillLevelConf')?.[skillId]?.[level];
  }

  static getGuardHeartSkillMaxLevel(skillId: number): number {
    return Object.keys(table('GuardHeartSkillLevelConf')?.[skillId] ?? {}).length;
  }

  /** The highest level that a skill can have. */
  static getGuardHeartAllSkillMaxLevel(): number {
    const levels = GuardHeartConfHelp.getGuardHeartSkillList().map(({ id }) => GuardHeartConfHelp.getGuardHeartSkillMaxLevel(id)); // biome-ignore format: one rule
    return Math.max(0, ...levels);
  }

  /** The percents by which a skill raises clothes, by their type. Scores ask for them again and again. */
  static getCardSkillBuff(skillId: number, level: number): SkillBuff | undefined {
    return skillBuffs().get(skillId)?.[level];
  }

  /** How many of a card's stars its skill lights, in halves. */
  static getSkillStars(cardId: number, skillLevel: number): number {
    const { quality, skills } = GuardHeartConfHelp.getGuardHeartConf(cardId)!;
    const most = GuardHeartConfHelp.getGuardHeartSkillMaxLevel(skills[0]!);
    return most ? Math.floor(((skillLevel * quality) / most) * 2) / 2 : 0;
  }

  // ---- levels

  static getGuardHeartItemConf(itemId: number): GuardHeartItemConf | undefined {
    return table('GuardHeartItemConf')?.[itemId];
  }

  static getGuardHeartItemList(): GuardHeartItemConf[] {
    return Object.values(table('GuardHeartItemConf') ?? {});
  }

  /** What the card still needs for so many levels. */
  static getAllExp(cardId: number, levels: number): number {
    const card = App.getModel('GuardHeartModel').getCardData(cardId);
    if (!card || !levels) return 0;
    let exp = -card.exp;
    for (let i = 0; i < levels; i++) exp += GuardHeartConfHelp.getGuardHeartLevelConf(cardId, card.level + i)?.exp ?? 0;
    return exp;
  }

  /** The highest level to which the items in the bag can raise the card. */
  static getAllUpLevel(cardId: number): number {
    const card = App.getModel('GuardHeartModel').getCardData(cardId);
    if (!card) return 0;
    const bag = App.getModel('BagModel');
    const exp = GuardHeartConfHelp.getGuardHeartItemList().reduce((sum, item) => sum + item.exp * (bag.getItemNum(item.id) || 0), card.exp); // biome-ignore format: a sum
    const most = GuardHeartConfHelp.getGuardHeartMaxLevel(cardId);
    let { level } = card;
    let needed = 0;
    while (level < most) {
      needed += GuardHeartConfHelp.getGuardHeartLevelConf(cardId, level)!.exp;
      if (needed > exp) break;
      level++;
    }
    return Math.min(level, GuardHeartConfHelp.getGuardHeartUpMaxLevel() ?? most);
  }

  /** The items that give so much, the smallest first. */
  static getItemCountList(exp: number): UsedItem[] {
    let left = exp;
    return GuardHeartConfHelp.getGuardHeartItemList().map(item => {
      const owned = App.getModel('BagModel').getItemNum(item.id) || 0;
      const count = Math.max(0, Math.min(Math.ceil(left / item.exp), owned));
      left -= count * item.exp;
      return { id: item.id, count };
    });
  }

  static getGuardHeartUpLimit(level: number): UpLimit {
    return table('GuardHeartUpLimitConf')?.[level]?.breakCond ?? [0, 0];
  }

  /** Beyond this level no card rises yet. */
  static getGuardHeartUpMaxLevel(): number | undefined {
    return capOfCards(table, progress());
  }

  // ---- what levels bring

  static getGuardHeartLevelAwardConf(quality: number, level: number): GuardHeartLevelAwardConf | undefined {
    return table('GuardHeartLevelAwardConf')?.[quality]?.[level];
  }

  static getGuardHeartLevelAwardList(quality: number): GuardHeartLevelAwardConf[] {
    return Object.values(table('GuardHeartLevelAwardConf')?.[quality] ?? {});
  }

  /** All that the card brings, in the order of levels. The last one is its own; some are still to come. */
  static getAwards(cardId: number): GuardHeartLevelAwardConf[] {
    const { quality, extraAward, extrLevel } = GuardHeartConfHelp.getGuardHeartConf(cardId)!;
    const own = { level: extrLevel, awards: extraAward ? [extraAward] : [] };
    return [...GuardHeartConfHelp.getGuardHeartLevelAwardList(quality), own];
  }

  /** Nobody can claim it yet, whatever her level. */
  static isToCome({ awards }: GuardHeartLevelAwardConf): boolean {
    return !awards[0]?.type;
  }

  static getGuardHeartSuitAwardConf(suitId: number): object | undefined {
    return table('GuardHeartSuitAwardConf')?.[suitId];
  }

  // ---- places in outfits

  static getGuardHeartPosConf(position: number): GuardHeartPosConf | undefined {
    return table('GuardHeartPosConf')?.[position];
  }

  /** Those that are open. */
  static getGuardHeartPosList(): GuardHeartPosConf[] {
    return Object.values(table('GuardHeartPosConf') ?? {}).filter(({ lock }) => GuardHeartConfHelp.getPosLock(lock));
  }

  /** Whether the player has all that the lock asks for. */
  static getPosLock(lock: GuardHeartPosConf['lock']): boolean {
    const cards = App.getModel('GuardHeartModel').getAllCardList().length;
    return lock.every(({ type, count }) => type !== BY_CARDS || cards >= count);
  }

  // ---- dots

  /** The card waits to be woken. */
  static getIsCardRed(cardId: number): boolean {
    return App.getModel('GuardHeartModel').getCardData(cardId)?.state === 0;
  }

  /** A reward of the card can be claimed. */
  static getIsCardRewardRed(cardId: number): boolean {
    const card = App.getModel('GuardHeartModel').getCardData(cardId);
    if (!card) return false;
    return claimable(cardId).some(({ level }) => level <= card.level && !card.levelAwarded.includes(level));
  }

  /** There is nothing left to claim. */
  static getIsCardAllReward(cardId: number): boolean {
    const card = App.getModel('GuardHeartModel').getCardData(cardId);
    return Boolean(card) && claimable(cardId).every(({ level }) => card!.levelAwarded.includes(level));
  }

  /** A card can be woken, or a reward waits. */
  static getisAllRed(): boolean {
    if (!isOpen(SystemInfo.GUARD_HEART)) return false;
    const cards = Object.keys(table('GuardHeartConf') ?? {}).map(Number);
    return cards.some(id => GuardHeartConfHelp.getIsCardRed(id) || GuardHeartConfHelp.getIsCardRewardRed(id));
  }
}

const claimable = (cardId: number) => GuardHeartConfHelp.getAwards(cardId).filter(row => !GuardHeartConfHelp.isToCome(row)); // biome-ignore format: one rule

/** How far the player has come. */
export const progress = (): Progress => ({
  hasReached: goal => App.getModel('QuestModel').checkQuestCompleted(goal),
  section: App.getModel('PlotModel').getSectionId(),
});

const skillBuffs = derived(() => {
  const buffs = new Map<number, Record<number, SkillBuff>>();
  for (const { id, slotIds } of GuardHeartConfHelp.getGuardHeartSkillList()) {
    const types = slotIds.flatMap(slot => table('ClothesSlotConf')[slot]?.pos.flat() ?? []);
    const levels = Object.entries(table('GuardHeartSkillLevelConf')[id] ?? {});
    buffs.set(id, Object.fromEntries(levels.map(([level, { buffValue }]) => [level, Object.fromEntries(types.map(type => [type, buffValue]))]))); // biome-ignore format: one map
  }
  return buffs;
});

registerClasses({ GuardHeartConfHelp });
