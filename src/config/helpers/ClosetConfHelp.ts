import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { findClass } from '#core/findClass';
import { derived, table } from '../ConfigUtil.ts';
import { type GetWayEntry, wayEntries } from '../getWays.ts';
import { OutfitScore, themeValue } from '../outfits/OutfitScore.ts';
import type { ClosetConf, SuitConf } from '../rows/closet.ts';

/** A suit with its garments. */
export interface SuitEntry {
  id: number;
  suitConf: SuitConf;
  closetList: ClosetConf[];
  /** What the handbook says of it. */
  iSuit: { isAwarded: boolean | number } | undefined;
}

/** What orders need of clothes; records of owned ones have only their id. */
interface Garment {
  id: number;
  type?: number;
  quality?: number;
  mainAttr?: number;
}

/** What the player searches for. */
export interface ClothSearch {
  quality?: number[];
  theme?: number;
}

/** Everything about clothes and suits: rows and lists, what outfits are worth, suits, orders, and ways to get them. */
export class ClosetConfHelp extends OutfitScore {
  // ---- suits

  /** Null for suit 0. */
  static getSuitListByType(suitId: number): SuitEntry | null {
    const entry = suits().get(suitId);
    if (!entry) return null;
    entry.iSuit = App.getModel('IllustratedModel')?.getISuit(suitId);
    // Whoever had the list before may have sorted it otherwise.
    entry.closetList.sort((a, b) => a.type - b.type);
    return entry;
  }

  /** How many of the suit's garments the player owns that can be made. */
  static getMakeSuitNum(suitId: number): number {
    const crafts = findClass('ClothesMakeConfHelp');
    const pieces = ClosetConfHelp.getSuitListByType(suitId)?.closetList ?? [];
    return pieces.filter(row => crafts?.getMakeClothesConf(row.id) && ownedRecord(row)).length;
  }

  // ---- orders

  /** Owned ones first, then those new in the handbook, the finest, by main attribute, by id. */
  static sortCloset(a: Garment, b: Garment): number {
    const [ownedA, ownedB] = [ownedRecord(a), ownedRecord(b)];
    return Number(!ownedA) - Number(!ownedB) || (ownedB?.illuStatus ?? 0) - (ownedA?.illuStatus ?? 0) || byWorth(a, b);
  }

  /** As `sortCloset`, whatever is new in the handbook. */
  static sortCloset2(a: Garment, b: Garment): number {
    return Number(!ownedRecord(a)) - Number(!ownedRecord(b)) || byWorth(a, b);
  }

  /** Complete suits whose reward waits first, then the other complete ones, the finest, by main attribute, by id. */
  static sortSuitCloset(a: SuitConf | { suitConf: SuitConf }, b: SuitConf | { suitConf: SuitConf }): number {
    const [suitA, suitB] = [a, b].map(suit => ('suitConf' in suit ? suit.suitConf : suit)) as [SuitConf, SuitConf];
    return suitState(suitB.id) - suitState(suitA.id) || byWorth(suitA, suitB);
  }

  /** The clothes of the wanted qualities; with a theme, those worth most for it come first. Sorts the given list too. */
  static getClothSearchsList<T extends Garment>(clothes: T[] | null | undefined, search: ClothSearch = {}): T[] {
    if (!clothes) return [];
    clothes.sort(ClosetConfHelp.sortCloset);
    search.quality ??= [];
    const { quality, theme } = search;
    const rowOf = ({ id }: T) => ClosetConfHelp.getClosetConf(id);
    const found = clothes.filter(one => !quality.length || quality.includes(rowOf(one).quality));
    if (!theme) return found;
    return found.sort((a, b) => themeValue(rowOf(b), theme) - themeValue(rowOf(a), theme));
  }

  // ---- ways

  static createGetWayList(closetId: number): GetWayEntry[] {
    const groups = ClosetConfHelp.getClosetConf(closetId)?.getWay ?? [];
    return groups.flatMap(id => wayEntries(table('GetWayConf')[id]?.getway, true));
  }
}

const suits = derived(() => {
  const entries = new Map<number, SuitEntry>();
  for (const row of ClosetConfHelp.getClotheList()) {
    const suitConf = ClosetConfHelp.getSuitConf(row.suitId);
    if (!suitConf) continue;
    const entry = entries.get(row.suitId) ?? { id: row.suitId, suitConf, closetList: [], iSuit: undefined };
    entry.closetList.push(row);
    entries.set(row.suitId, entry);
  }
  return entries;
});

function ownedRecord({ id, type }: Garment): { illuStatus: number } | null {
  return (type !== undefined && App.getModel('ClosetModel')?.getClothesData(id, type)) || null;
}

function byWorth(a: Garment, b: Garment): number {
  return (b.quality ?? 0) - (a.quality ?? 0) || (a.mainAttr ?? 0) - (b.mainAttr ?? 0) || a.id - b.id;
}

/** 2 complete, 1 complete and rewarded, 0 incomplete. */
function suitState(id: number): number {
  const suit = ClosetConfHelp.getSuitListByType(id);
  if (!suit || (App.getModel('ClosetModel')?.getSuitNum(id) ?? 0) < suit.closetList.length) return 0;
  return suit.iSuit?.isAwarded ? 1 : 2;
}

registerClasses({ ClosetConfHelp });
