import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import type { Man } from '#proto/gen/fetter';
import { derived, table } from '../ConfigUtil.ts';
import { eItemType } from '../itemTypes.ts';
import { isOpen } from '../openSystems.ts';
import type {
  BondLine,
  FetterChatConf,
  FetterCommConf,
  FetterConf,
  FetterLevelStageConf,
  FetterRectConf,
  ManConf,
  StoryRewardConf,
} from '../rows/fetter.ts';
import { isUnlocked, levelAt } from '../rules/bonds.ts';
import { eBonus } from '../rules/privilegeCards.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { WeifareConfHelp } from './WeifareConfHelp.ts';

/** The bonds with the men of the story: their levels, what they say, and who waits for the player. */
export class FetterConfHelp {
  /** Builds ahead what other windows look up. */
  static initMap(): void {
    levelsOfStories();
  }

  // ---- who

  static getManConf(manId: number): ManConf | undefined {
    return table('ManConf')?.[manId];
  }

  static getManConfs(): ManConf[] {
    return Object.values(table('ManConf') ?? {});
  }

  // ---- levels

  static getFetterConf(manId: number, level: number): FetterConf | undefined {
    return table('FetterConf')[manId]?.[level];
  }

  /** The level that a number of points has reached. */
  static getFetterConfInfo(manId: number, points = 0): FetterConf | undefined {
    const levels = table('FetterConf')[manId];
    return levels && levelAt(levels, points);
  }

  static getFetterLevelConfs(manId: number): FetterConf[] {
    return Object.values(table('FetterConf')[manId] ?? {});
  }

  static getFetterLevelStageConf(level: number): FetterLevelStageConf | undefined {
    return Object.values(table('FetterLevelStageConf')).find(({ levels: [from, to] }) => from <= level && level <= to);
  }

  /** The level that brings a story. */
  static getFetterStoryMap(storyId: number): FetterConf | undefined {
    return levelsOfStories().get(storyId);
  }

  /** The level that brings the drawing of a garment. */
  static getMakeClothesUnlockLevel(clothesId: number): FetterConf | undefined {
    return levelsOfDrawings().get(clothesId);
  }

  // ---- what they say

  static getFetterCommConf(): FetterCommConf {
    return table('FetterCommConf');
  }

  static getFetterRectList(manId: number): FetterRectConf[] {
    return Object.values(table('FetterRectConf')[manId] ?? {});
  }

  /** What he says at a level when he is touched there. */
  static getFetterChatStrConf(manId: number, level: number, rectId: number): BondLine[] {
    const stage = FetterConfHelp.getFetterLevelStageConf(level)?.stage ?? 0;
    return Object.values(table('FetterChatStrConf')[manId]?.[stage]?.[rectId] ?? {});
  }

  static getFetterUseItemChatStrConf(itemId: number, manId: number): BondLine[] {
    return Object.values(table('FetterUseItemChatStrConf')[itemId]?.[manId] ?? {});
  }

  // ---- what they tell

  static getStoryRewardConf(storyId: number): StoryRewardConf | undefined {
    return table('StoryRewardConf')?.[storyId];
  }

  static getStoryRewardList(manId: number): StoryRewardConf[] {
    return Object.values(table('StoryRewardConf')).filter(row => row.manId === manId);
  }

  static getFetterChatConf(talkId: number): FetterChatConf | undefined {
    return table('FetterChatConf')?.[talkId];
  }

  static getFetterChatList(manId: number): FetterChatConf[] {
    return Object.values(table('FetterChatConf')).filter(row => row.manId === manId);
  }

  static isTalkUnlocked({ id, limit }: FetterChatConf, man: Man): boolean {
    return isUnlocked(limit, levelOf(man), man.chatIds.includes(id));
  }

  static isStoryUnlocked({ plot, limit }: StoryRewardConf, man: Man): boolean {
    return isUnlocked(limit, levelOf(man), man.storyIds.includes(plot));
  }

  // ---- touches

  static getTouchMax(): number {
    return table('FetterCommConf').touchMax + WeifareConfHelp.getMonthCardBuff(eBonus.TOUCHES);
  }

  /** Today's touches that still bring points. */
  static getTouchLeft(): number {
    return FetterConfHelp.getTouchMax() - (App.getModel('FetterModel')?.getTouchCount() ?? 0);
  }

  // ---- who waits for the player

  static getAllRed(): boolean {
    return FetterConfHelp.getFetterRed() || FetterConfHelp.getFetterListAllRed();
  }

  /** Somebody can be touched. */
  static getFetterRed(): boolean {
    return (
      isOpen(SystemInfo.FETTER) &&
      FetterConfHelp.getManConfs().some(({ id }) => find(id)) &&
      FetterConfHelp.getTouchLeft() > 0
    );
  }

  static getFetterListAllRed(): boolean {
    return FetterConfHelp.getManConfs().some(({ id }) => FetterConfHelp.getFetterListRed(id));
  }

  static getFetterListRed(manId: number): boolean {
    if (!isOpen(SystemInfo.FETTER)) return false;
    return (
      FetterConfHelp.getIsReward(manId) || FetterConfHelp.getLdleTalkRed(manId) || FetterConfHelp.getStoryRed(manId)
    );
  }

  /** The reward of a level waits. */
  static getIsReward(manId: number): boolean {
    const man = find(manId);
    if (!man) return false;
    const level = levelOf(man);
    return FetterConfHelp.getFetterLevelConfs(manId).some(
      row => row.level <= level && !man.fetterRewarded.includes(row.level),
    );
  }

  /** A talk waits. */
  static getLdleTalkRed(manId: number): boolean {
    const man = isOpen(SystemInfo.FETTER) && find(manId);
    if (!man) return false;
    return FetterConfHelp.getFetterChatList(manId).some(
      row => FetterConfHelp.isTalkUnlocked(row, man) && !man.readChatIds.includes(row.id),
    );
  }

  /** A story waits. */
  static getStoryRed(manId: number): boolean {
    const man = isOpen(SystemInfo.FETTER) && find(manId);
    if (!man) return false;
    return FetterConfHelp.getStoryRewardList(manId).some(
      row => FetterConfHelp.isStoryUnlocked(row, man) && !man.storyRewarded.includes(row.id),
    );
  }
}

const find = (manId: number) => App.getModel('FetterModel')?.getFetterManData(manId);
const levelOf = ({ id, fetter }: Man) => FetterConfHelp.getFetterConfInfo(id, fetter)?.level ?? 0;

/** The levels by the ids of what they bring of a kind. */
const levelsByReward = (kind: eItemType) =>
  new Map(
    Object.values(table('FetterConf') ?? {})
      .flatMap(levels => Object.values(levels))
      .flatMap(row => row.rewards.filter(({ type }) => type === kind).map(({ id }) => [id, row] as const)),
  );
const levelsOfStories = derived(() => levelsByReward(eItemType.FETTER_STORY));
const levelsOfDrawings = derived(() => levelsByReward(eItemType.CLOTHES_DRAWING));

registerClasses({ FetterConfHelp });
