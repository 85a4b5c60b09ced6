import { eHandbook } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';

interface Book {
  type: eHandbook;
  typeId: number;
}

/** What the attributes are called, and what their pictures are named after. */
const attributeName = (attribute: number) => App._T.find(`ScheduleTips${attribute}`);
const SIGNS = ['ml', 'yy', 'hp'];
const GROUNDS = ['zsmeili', 'hsyy', 'lshp'];

export function titleOf({ type, typeId }: Book): string {
  return type === eHandbook.QUALITY ? `${typeId}星图鉴` : `${attributeName(typeId)}图鉴`;
}

export function buffOf({ type, typeId }: Book, percent: number): string {
  return type === eHandbook.QUALITY
    ? formatLang('{0}星服饰全属性+{1}%', typeId, percent)
    : formatLang('{0}属性服饰+{1}%', attributeName(typeId), percent);
}

/** The same where a level has just risen. */
export function formerBuffOf({ type, typeId }: Book, percent: number): string {
  return type === eHandbook.QUALITY
    ? formatLang(App._T.find('Illustrate2'), typeId, percent)
    : formatLang(App._T.find('Illustrate3'), attributeName(typeId), percent);
}

export function picturesOf({ type, typeId }: Book): { sign: string; ground: string } {
  const isQuality = type === eHandbook.QUALITY;
  return {
    sign: `assets/icon/tjIcon/js_${isQuality ? `${typeId}x` : SIGNS[typeId - 1]}tj.png`,
    ground: `assets/ui/book/bg_${isQuality ? 'zsbj' : GROUNDS[typeId - 1]}.png`,
  };
}
