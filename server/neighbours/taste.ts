import { eClotheType } from '#config/outfits/closetTypes';
import { themeValue } from '#config/outfits/garmentScore';
import type { ClosetConf } from '#config/rows/closet';
import { table } from '../tables.ts';

/** Somebody's outfit, and what her taste makes of each piece. */
export interface Taste {
  clothes: readonly ClosetConf[];
  factor: number;
}

/** A suit made for the theme: of those that are worth about as much as she is, each takes another one. */
export function tasteWorth(target: number, theme: number, turn: number): Taste {
  const near = suitsFor(theme)
    .map(clothes => ({ clothes, worth: clothes.reduce((sum, row) => sum + themeValue(row, theme), 0) }))
    .sort((a, b) => Math.abs(a.worth - target) - Math.abs(b.worth - target));
  const { clothes, worth } = near[turn % Math.min(3, near.length)]!;
  return { clothes, factor: target / worth };
}

const suits = new Map<number, ClosetConf[][]>();
function suitsFor(theme: number): ClosetConf[][] {
  const known = suits.get(theme);
  if (known) return known;
  const ids = Object.values(table('SuitConf')).filter(({ mainAttr }) => mainAttr === theme);
  const found = ids.map(({ id }) => suitFor(id, theme));
  suits.set(theme, found);
  return found;
}

/** A suit as contests allow it: with the accessories that are worth most there. */
export function suitFor(suitId: number, theme: number): ClosetConf[] {
  const rows = Object.values(table('ClosetConf')).filter(row => row.suitId === suitId);
  const isJewelry = ({ type }: ClosetConf) => type === eClotheType.CL_JEWELRY;
  const jewelry = rows.filter(isJewelry).sort((a, b) => themeValue(b, theme) - themeValue(a, theme));
  return [...rows.filter(row => !isJewelry(row)), ...jewelry.slice(0, table('MatchTrialMiscConf').jewelryMax)];
}
