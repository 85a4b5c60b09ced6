import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';

/** Awards by the popup that shows them. */
export interface SortedAwards {
  ordinary: Award[];
  /** Those of clothes and suits, a list for each suit; the clothes without one first. */
  drawings: Award[][];
  /** Those of shop products. */
  wares: Award[];
}

export function sortAwards(awards: readonly Award[]): SortedAwards {
  const ordinary: Award[] = [];
  const wares: Award[] = [];
  const suits = new Map<number, Award[]>();
  for (const award of awards) {
    const { type, id } = award;
    // New characters have a popup of their own.
    if (type === eItemType.FETTER_MAN) continue;
    const row = new ItemData(award).itemConfig;
    if (!row) console.error(`道具异常:${id}`);
    else if (type === eItemType.SUIT_DRAWING) add(suits, id, award);
    else if (type === eItemType.CLOTHES_DRAWING) add(suits, ClosetConfHelp.getClosetConf(id).suitId ?? 0, award);
    else if (type === eItemType.ITEM && ItemConfHelp.getItemConf(id)?.isWaresDrawing) wares.push(award);
    else ordinary.push(award);
  }
  const drawings = [...suits].sort(([a], [b]) => a - b).map(([, list]) => list);
  return { ordinary, drawings, wares };
}

/** Adds awards to a list, those of the same thing to one entry. */
export function mergeAwards(into: Award[], awards: readonly Award[]): Award[] {
  for (const award of awards) {
    const same = into.find(a => a.type === award.type && a.id === award.id);
    if (same) same.count += award.count;
    else into.push({ ...award });
  }
  return into;
}

function add(suits: Map<number, Award[]>, suit: number, award: Award): void {
  suits.set(suit, [...(suits.get(suit) ?? []), award]);
}
