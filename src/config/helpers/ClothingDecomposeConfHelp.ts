import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { SettingKey } from '#core/SettingKey';
import { isNewDaySince } from '#core/time/newDay';
import type { clothe as Clothe } from '#proto/gen/closet';
import { table } from '../ConfigUtil.ts';
import { type ItemData, ItemDataFactory } from '../ItemData.ts';
import { eItemType } from '../itemTypes.ts';
import { isOpen } from '../openSystems.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

/** How many copies of a piece the player can do without. */
export interface SpareClothes {
  id: number;
  count: number;
  quality: number;
}

/** The plainest clothes are not worth the trouble: the first tab shows those of two stars. */
export const FIRST_QUALITY = 2;
const TABS = 6;

/** The copies to spare, those of them that the player has chosen, and what she would get for them. */
export class ClothingDecomposeConfHelp {
  /** By quality, in the order in which they came. */
  private static readonly spare = new Map<number, SpareClothes[]>();
  private static chosen: Clothe[] = [];

  static initMap(): void {
    ClothingDecomposeConfHelp.spare.clear();
    ClothingDecomposeConfHelp.chosen = [];
  }

  // ---- what there is to spare

  /** The player has more or fewer copies of a piece. */
  static updataClosetDecompose(clothesId: number): void {
    const { decomposable, quality, type } = ClosetConfHelp.getClosetConf(clothesId);
    const owned = App.getModel('ClosetModel').getClothesData(clothesId, type);
    if (!owned || !decomposable) return;
    const count = owned.count - 1;
    const { spare } = ClothingDecomposeConfHelp;
    const known = spare.get(quality)?.find(({ id }) => id === clothesId);
    if (count > 0 && known) known.count = count;
    else if (count > 0) spare.set(quality, [...(spare.get(quality) ?? []), { id: clothesId, count, quality }]);
    else if (known)
      spare.set(
        quality,
        spare.get(quality)!.filter(one => one !== known),
      );
  }

  static getDecomposeTypeList(quality: number): readonly SpareClothes[] {
    return ClothingDecomposeConfHelp.spare.get(quality) ?? [];
  }

  static getDecomposeAllNumber(quality: number): number {
    return sum(ClothingDecomposeConfHelp.getDecomposeTypeList(quality));
  }

  /** So many that the player should know. */
  static isPlenty(quality: number): boolean {
    return ClothingDecomposeConfHelp.getDecomposeAllNumber(quality) >= table('ClosetMiscConf').decomposeNum;
  }

  // ---- what is chosen

  static getDecomposeArr(): readonly Clothe[] {
    return ClothingDecomposeConfHelp.chosen;
  }

  static getDecomposeItem(clothesId: number): Clothe | undefined {
    return ClothingDecomposeConfHelp.chosen.find(({ id }) => id === clothesId);
  }

  static getDecomposeNumber(): number {
    return sum(ClothingDecomposeConfHelp.chosen);
  }

  /** One copy more (1) or less (-1) of a piece; 0 for none of any. */
  static updataDecomposeArr(step: -1 | 0 | 1 = 0, piece: SpareClothes | null = null): void {
    const entry = piece && ClothingDecomposeConfHelp.getDecomposeItem(piece.id);
    if (!step) ClothingDecomposeConfHelp.chosen = [];
    else if (!piece || (entry ? entry.count + step > piece.count : step < 0)) return;
    else if (entry) entry.count += step;
    else ClothingDecomposeConfHelp.chosen.push({ id: piece.id, count: step });
    ClothingDecomposeConfHelp.chosen = ClothingDecomposeConfHelp.chosen.filter(({ count }) => count > 0);
    App.getModel('ClothingDecomposeModel').updateDecompose(0);
  }

  /** All that there is of a quality (1), or nothing (0). */
  static updataAllDecompose(flag: 0 | 1, quality: number): void {
    const all = ClothingDecomposeConfHelp.getDecomposeTypeList(quality);
    ClothingDecomposeConfHelp.chosen = flag ? all.map(({ id, count }) => ({ id, count })) : [];
    App.getModel('ClothingDecomposeModel').updateDecompose(0);
  }

  /** What the chosen ones give; while there are none, the quality's scraps with the amount 0. */
  static getDecomposeAllReward(quality: number): ItemData[] {
    const { chosen } = ClothingDecomposeConfHelp;
    if (!chosen.length) {
      const { decomposeIds } = table('ClosetMiscConf');
      return [ItemDataFactory.getItemData(decomposeIds[quality - 1] || decomposeIds[1]!, eItemType.ITEM, 0)];
    }
    const rewards: ItemData[] = [];
    for (const { id: piece, count: copies } of chosen) {
      for (const { type, id, count } of ClosetConfHelp.getClosetConf(piece).decomposeGet ?? []) {
        const same = rewards.find(reward => reward.type === type && reward.id === id);
        if (same) same.count! += count * copies;
        else rewards.push(ItemDataFactory.getItemData(id, type, count * copies));
      }
    }
    return rewards.sort((a, b) => b.type! - a.type! || b.id - a.id);
  }

  // ---- dots

  /** There is plenty in the tab, and the player hasn't looked at it since five in the morning. */
  static getIdxRed(tab: number): boolean {
    return ClothingDecomposeConfHelp.isPlenty(tab + FIRST_QUALITY) && isNewDaySince(visits()[tab] ?? 0);
  }

  /** The player has looked at the tab. */
  static setVisit(tab: number): void {
    App.getModel('SettingModel').setClothingDecomposeReds({ ...visits(), [tab]: App.GameLogic.serverTime });
  }

  /** Enough clothes can be taken apart. */
  static getAllRed(): boolean {
    if (!isOpen(SystemInfo.CLOTHES_DECOMPOSE)) return false;
    return Array.from({ length: TABS }, (_, tab) => tab).some(ClothingDecomposeConfHelp.getIdxRed);
  }
}

const sum = (list: readonly { count: number }[]) => list.reduce((all, { count }) => all + count, 0);

/** When the player last looked at each tab. */
function visits(): Record<number, number> {
  return JSON.parse(App.getModel('SettingModel').getSetting(SettingKey.CLOTHING_DECOMPOSE_REDS) || '{}');
}

registerClasses({ ClothingDecomposeConfHelp });
