import { eClothsStatus } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import type { SClothe } from '#proto/gen/closet';

/** Records whose mark is on its way: the answer brings another record. */
const asked = new WeakSet<SClothe>();

/** A piece has been tried on or looked at: the server takes its "new" mark away. */
export function clearNewMark(piece: SClothe): void {
  if (piece.dressUpStatus !== eClothsStatus.NEW || asked.has(piece)) return;
  asked.add(piece);
  App.getCtrl('DressUpCtrl').CDressUpUpdateClothe(piece.id);
}
