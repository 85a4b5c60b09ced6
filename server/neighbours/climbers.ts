import { eClotheType } from '#config/outfits/closetTypes';
import { themeValue } from '#config/outfits/garmentScore';
import type { ClosetConf } from '#config/rows/closet';
import { table } from '../tables.ts';
import { idOf } from './people.ts';

/** Who stands where on the ladder when the world begins, from the top. */
const ORDER = [
  '在逃裙摆',
  '奶奶让我早睡',
  '月光便利店',
  '全勤奖得主',
  '今天周几',
  '省略号小姐',
  '七号试衣间',
  '第八家分店',
  '猫不是我的',
  '许愿池捞硬币',
  '袜子只剩左脚',
  '南瓜马车',
  '三分糖去冰',
  '白衬衫克星',
  '一米五九点五',
  '缝纫机冒烟了',
  '下雨不收衣服',
  'Kiki77',
  '芋泥波波',
  '穿反了别说',
  '豆腐脑咸党',
  '别催在改了',
  '柚子',
  '今日打烊',
];
export const CLIMBERS: readonly number[] = ORDER.map(idOf);

/** What the first one's two outfits are worth together; each next one has so much less. */
const [BEST, STEP] = [5100, 180];
const ACCESSORIES = 3;

/** Somebody's outfit, and what her taste makes of each piece. */
export interface Taste {
  clothes: readonly ClosetConf[];
  factor: number;
}

/** What she wears for a theme on the ladder. */
export function tasteOf(id: number, theme: number): Taste {
  const place = CLIMBERS.indexOf(id);
  return tasteWorth((BEST - STEP * place) / 2, theme, place);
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
  return [...rows.filter(row => !isJewelry(row)), ...jewelry.slice(0, ACCESSORIES)];
}
