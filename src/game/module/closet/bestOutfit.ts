import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { bigTypeOf, eClosetSlot, eClotheType } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';

/** Accessories of an outfit that counts. */
const JEWELRY_LIMIT = 3;

/**
 * The outfit of these clothes that is worth most for a theme, around one piece that has to be in it. Where two are worth
 * the same, the one further ahead in the list wins.
 */
export function bestOutfit(
  clothes: readonly ClosetConf[],
  theme: number,
  required: ClosetConf | null,
  withEffect: boolean,
): ClosetConf[] {
  const best = new Map<number, Candidate>();
  for (const row of clothes) {
    if (row.slot === eClosetSlot.CLS_EFFECT && !withEffect) continue;
    const candidate = { row, value: row.id === required?.id ? Number.POSITIVE_INFINITY : buffed(row, theme) };
    const other = best.get(row.slot);
    if (!other || candidate.value > other.value) best.set(row.slot, candidate);
  }
  const bySlot = [...best.values()].sort((a, b) => a.row.slot - b.row.slot);
  const isJewelry = ({ row }: Candidate) => bigTypeOf(row.slot) === eClotheType.CL_JEWELRY;
  const jewelry = bySlot.filter(isJewelry).sort((a, b) => b.value - a.value);
  // One that has to be worn, but isn't owned, keeps its place.
  const isMissing = required?.type === eClotheType.CL_JEWELRY && jewelry[0]?.row.id !== required.id;
  const garments = bySlot.filter(
    one => !isJewelry(one) && (bigTypeOf(one.row.slot) !== required?.type || one.row.id === required.id),
  );
  const isEffect = ({ row }: Candidate) => row.slot === eClosetSlot.CLS_EFFECT;
  const chosen = [
    ...garments.filter(one => !isEffect(one)),
    ...jewelry.slice(0, isMissing ? JEWELRY_LIMIT - 1 : JEWELRY_LIMIT),
    ...garments.filter(isEffect),
  ];
  return ClosetConfHelp.getMaxPreId(
    chosen.map(({ row }) => row),
    theme,
    required,
  );
}

interface Candidate {
  row: ClosetConf;
  value: number;
}

const buffed = ClosetConfHelp.getBuffAttr;
