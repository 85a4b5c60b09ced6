import { ClotheTypeName } from '#config/helpers/DressUpConfHelp';
import type { GuestSearch } from '#game/module/dressUp/DressUpModel';

/** The marks that clothes have, by their numbers. */
const COLORS = ['', '粉色', '红色', '黄色', '绿色', '蓝色', '紫色', '白色', '深色'];
const STYLES = ['', '日常', '通勤', '校园', '运动', '甜美', '国风', '晚宴', '奇幻'];
const MOTIFS = ['', '花朵', '蕾丝', '格纹', '星星', '针织', '条纹', '蝴蝶结', '自然'];

/** One of these is enough. */
export function marksOf({ color, category, element }: GuestSearch): string {
  return [COLORS[color], STYLES[category], MOTIFS[element]].filter(Boolean).join('或');
}

export function garmentOf({ type }: GuestSearch): string {
  return ClotheTypeName[type] ?? '';
}
