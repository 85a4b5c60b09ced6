import { AttrEnum } from '../AttrEnum.ts';

/** The sprite of a player's attribute, a currency or a theme; the empty text for one without. */
export function getAttrIconPath(attribute: AttrEnum): string {
  return ATTRIBUTE_ICONS[attribute] ?? '';
}

/** The sprite of a clothes attribute: 1 charm, 2 grace, 3 lively. */
export function getClotheAttrIcon(theme: number): string {
  return THEME_ICONS[theme] ?? '';
}

export function getClotheAttrBigIcon(theme: number): string {
  return THEME_ICONS[theme] ? `${THEME_ICONS[theme]}_big` : '';
}

const ATTRIBUTE_ICONS: Record<number, string> = {
  [AttrEnum.diamond]: 'mainUI_json.main_icon_diamond',
  [AttrEnum.starCoin]: 'mainUI_json.main_icon_love',
  [AttrEnum.charm]: 'commom_json.arena_attr_type_1',
  [AttrEnum.grace]: 'commom_json.arena_attr_type_2',
  [AttrEnum.lively]: 'commom_json.arena_attr_type_3',
  [AttrEnum.goldCoin]: 'mainUI_json.main_icon_gold',
  [AttrEnum.redDiamond]: 'mainUI_json.main_icon_redDiamond',
};

const THEME_ICONS: Record<number, string> = {
  1: 'commom_json.ui_tab_ml',
  2: 'commom_json.ui_tab_yy',
  3: 'commom_json.ui_tab_hp',
};
