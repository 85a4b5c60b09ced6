import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eClosetSlot, eOtherJewelrySlot } from '#config/outfits/closetTypes';
import { UxUtils } from '#core/stage/UxUtils';
import type { Collection, List, Scroller } from '#engine';
import type { SClothe } from '#proto/gen/closet';

/** Three slots share the last place of accessories. */
export function isInTab(id: number, tab: number): boolean {
  const { slot } = ClosetConfHelp.getClosetConf(id);
  return tab === eClosetSlot.CLS_JEWELRY_OTHER ? eOtherJewelrySlot.includes(slot) : slot === tab;
}

/** Draws the pieces in view once more, in the order shown; false when the list shows others. */
export function redrawPieces(list: List, pieces: readonly SClothe[]): boolean {
  const collection = list.collection as Collection<SClothe> | null;
  if (collection?.length !== pieces.length) return false;
  const latest = new Map(pieces.map(piece => [piece.id, piece]));
  const shown = collection.toArray().map(({ id }) => latest.get(id));
  if (shown.includes(undefined)) return false;
  UxUtils.replaceAC(collection, shown as SClothe[], false);
  for (const { itemIndex } of list.madeRows) collection.updateAt(itemIndex);
  return true;
}

export function scrollTo(list: List, position: number): void {
  (list.parent as Scroller).stop();
  list.scrollY = position;
}
