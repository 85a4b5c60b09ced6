import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetConf, SuitConf } from '#config/rows/closet';
import { App } from '#core/App';

/** A saved outfit or a suit of the catalogue, as the item selector lists them. */
export interface SuitEntry {
  /** A saved outfit: `suitId` is the number of its plan. */
  isCustom: boolean;
  suitId: number;
}

/** The saved outfits in order, then the complete suits, those first that are worth most. */
export function suitEntries(theme: number): SuitEntry[] {
  const model = App.getModel('DressUpModel');
  const plans = Object.values(model.data?.suitMap ?? {}).filter(
    ({ id, clotheMap }) => id !== 0 && Object.keys(clotheMap).length > 0,
  );
  const suits = model.getHasSuitClothesList().map(id => {
    const worth = theme ? ClosetConfHelp.getSuitAttr(rowsOf({ isCustom: false, suitId: id }), theme) : 0;
    return { row: ClosetConfHelp.getSuitConf(id)!, worth };
  });
  suits.sort((a, b) => b.worth - a.worth || byQuality(a.row, b.row));
  return [
    ...plans.map(({ id }) => ({ isCustom: true, suitId: id })),
    ...suits.map(({ row }) => ({ isCustom: false, suitId: row.id })),
  ];
}

/** The pieces of an entry: those of a plan in the order of their slots. */
export function rowsOf({ isCustom, suitId }: SuitEntry): readonly ClosetConf[] {
  if (!isCustom) return ClosetConfHelp.getConfListBySuitId(suitId) ?? [];
  return App.getModel('DressUpModel')
    .getSuitClothes(suitId)
    .map(id => ClosetConfHelp.getClosetConf(id));
}

function byQuality(a: SuitConf, b: SuitConf): number {
  return b.quality - a.quality || b.id - a.id;
}
