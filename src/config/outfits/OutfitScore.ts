import { App } from '#core/App';
import { findClass } from '#core/findClass';
import type { ClosetConf } from '../rows/closet.ts';
import { ClosetCatalogue } from './ClosetCatalogue.ts';
import { bigTypeOf, eClosetSlot, eClotheType } from './closetTypes.ts';
import { garmentScore, themeValue } from './garmentScore.ts';

export { themeValue } from './garmentScore.ts';

/** Accessories that count in a score. */
const JEWELRY_LIMIT = 3;

/**
 * What clothes are worth for a theme. Each formula's order of operations is part of its definition: 13 % on 100 are 113
 * as a garment's value, but 112 within a score.
 */
export class OutfitScore extends ClosetCatalogue {
  /** The percents by which trips and the handbook raise a garment. */
  static getAllBuff(row: ClosetConf, theme: number): number {
    const trips = App.getModel('ScheduleModel')?.getClothesBuff(theme) ?? 0;
    const handbook = App.getModel('IllustratedModel');
    const levels = findClass('IllustratedConfHelp');
    const quality = handbook?.getLevelData(1, row.quality);
    const byQuality = quality && levels?.getQualityIllustrationConf(row.quality, quality.level);
    const attribute = theme === row.mainAttr ? handbook?.getLevelData(2, theme) : null;
    const byAttribute = attribute && levels?.getAttrIllustrationConf(theme, attribute.level);
    return trips + (byQuality?.buff ?? 0) + (byAttribute?.buff ?? 0);
  }

  /** A garment's raised value: by it clothes are ranked. */
  static getBuffAttr(row: ClosetConf, theme: number): number {
    return Math.floor((themeValue(row, theme) * (OutfitScore.getAllBuff(row, theme) + 100)) / 100);
  }

  /** One garment a slot, the last one named, with no more than the three best accessories. */
  static getJewelryLimit(rows: readonly ClosetConf[], theme: number): ClosetConf[] {
    const worn = [...new Map(rows.map(row => [row.slot, row])).values()].sort((a, b) => a.slot - b.slot);
    const isJewelry = (row: ClosetConf) => bigTypeOf(row.slot) === eClotheType.CL_JEWELRY;
    const jewelry = worn.filter(isJewelry).map(row => ({ row, value: OutfitScore.getBuffAttr(row, theme) }));
    jewelry.sort((a, b) => b.value - a.value);
    return [...worn.filter(row => !isJewelry(row)), ...jewelry.slice(0, JEWELRY_LIMIT).map(({ row }) => row)];
  }

  /** What a suit's garments are worth together, with its fraction. */
  static getSuitAttr(rows: readonly ClosetConf[], theme: number): number {
    let sum = 0;
    for (const row of OutfitScore.getJewelryLimit(rows, theme)) {
      sum += ((OutfitScore.getAllBuff(row, theme) + 100) * themeValue(row, theme)) / 100;
    }
    return sum;
  }

  /**
   * The score of an outfit: the player's own attribute, the carried cards' values, and each garment with what the cards'
   * skills add to it. Every given garment counts: `getJewelryLimit` comes before.
   */
  static getSuitAllAttr(ids: readonly number[], cards: readonly { cardId: number }[], theme: number): number {
    const own = Number(App.getModel('RoleModel')?.attrValue(theme + 3) ?? 0);
    const carried = cards.reduce((sum, { cardId }) => sum + cardValue(cardId, theme), 0);
    return OutfitScore.getGarmentScores(ids, cards, theme).reduce((sum, score) => sum + score, own + carried);
  }

  /** What each of the garments adds to that, in their order. */
  static getGarmentScores(ids: readonly number[], cards: readonly { cardId: number }[], theme: number): number[] {
    const skills = new Map<number, number[]>();
    for (const { cardId } of cards) addSkills(cardId, skills);
    return ids.map(id => {
      const row = ClosetCatalogue.getClosetConf(id);
      return garmentScore(row, theme, OutfitScore.getAllBuff(row, theme), skills.get(row.type));
    });
  }

  /**
   * Of clothes that exclude each other keeps the better ones: dresses, or tops and bottoms. A garment that has to be worn
   * decides.
   */
  static getMaxPreId(rows: readonly ClosetConf[], theme: number, target?: ClosetConf | null): ClosetConf[] {
    const inSlot = (slot: eClosetSlot) => rows.filter(row => row.slot === slot);
    const dresses = inSlot(eClosetSlot.CLS_SKIRT);
    const tops = inSlot(eClosetSlot.CLS_CLOTHES);
    const bottoms = inSlot(eClosetSlot.CLS_PANTS);
    const others = rows.filter(row => ![...dresses, ...tops, ...bottoms].includes(row));
    const pair = tops.length && bottoms.length ? [...tops, ...bottoms] : [];
    const worth = (list: ClosetConf[]) => list.reduce((sum, row) => sum + OutfitScore.getBuffAttr(row, theme), 0);

    if (target?.type === eClotheType.CL_SKIRT) return [...others, ...dresses];
    if (target?.type === eClotheType.CL_CLOTHES || target?.type === eClotheType.CL_PANTS) return [...others, ...pair];
    const isDress = !pair.length || (dresses.length > 0 && worth(dresses) >= worth(pair));
    return [...others, ...(isDress ? dresses : pair)];
  }
}

function cardValue(cardId: number, theme: number): number {
  const card = cardId ? App.getModel('GuardHeartModel')?.getCardData(cardId) : undefined;
  const level = card && findClass('GuardHeartConfHelp')?.getGuardHeartLevelConf(cardId, card.level);
  return level ? themeValue(level, theme) : 0;
}

/** Notes the percents of a carried card's skills by clothes type. */
function addSkills(cardId: number, skills: Map<number, number[]>): void {
  const card = cardId ? App.getModel('GuardHeartModel')?.getCardData(cardId) : undefined;
  const cards = findClass('GuardHeartConfHelp');
  if (!card || !cards?.getGuardHeartLevelConf(cardId, card.level)) return;
  cards.getGuardHeartConf(cardId)?.skills.forEach((skillId, position) => {
    const skill = card.skills.find(({ index }) => index === position + 1);
    const buffs = skill && cards.getCardSkillBuff(skillId, skill.skillLevel);
    for (const [type, percent] of Object.entries(buffs ?? {})) {
      skills.set(Number(type), [...(skills.get(Number(type)) ?? []), percent]);
    }
  });
}
