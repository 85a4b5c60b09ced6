import { idOf } from './people.ts';
import { type Taste, tasteWorth } from './taste.ts';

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

/** What she wears for a theme on the ladder. */
export function tasteOf(id: number, theme: number): Taste {
  const place = CLIMBERS.indexOf(id);
  return tasteWorth((BEST - STEP * place) / 2, theme, place);
}
