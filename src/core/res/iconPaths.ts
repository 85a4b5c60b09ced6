/** The sprite of a player's attribute, a currency or a theme; the empty text for one without. */
export function getAttrIconPath(attribute: number): string {
  return ATTRIBUTE_ICONS[attribute] ?? '';
}

/** The sprite of a clothes attribute: 1 charm, 2 grace, 3 lively. */
export function getClotheAttrIcon(theme: number): string {
  return THEME_ICONS[theme] ?? '';
}

export function getClotheAttrBigIcon(theme: number): string {
  return THEME_ICONS[theme] ? `${THEME_ICONS[theme]}_big` : '';
}

/** By the numbers of `AttrEnum`. */
const ATTRIBUTE_ICONS: Record<number, string> = {
  1: 'mainUI_json.main_icon_diamond',
  2: 'mainUI_json.main_icon_love',
  4: 'commom_json.arena_attr_type_1',
  5: 'commom_json.arena_attr_type_2',
  6: 'commom_json.arena_attr_type_3',
  7: 'mainUI_json.main_icon_gold',
  11: 'mainUI_json.main_icon_redDiamond',
};

const THEME_ICONS: Record<number, string> = {
  1: 'commom_json.ui_tab_ml',
  2: 'commom_json.ui_tab_yy',
  3: 'commom_json.ui_tab_hp',
};
