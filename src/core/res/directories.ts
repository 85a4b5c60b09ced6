/** Where the files of each kind lie. */
export const RES_DIR_UI = 'assets/ui/';
export const RES_DIR_MC = 'assets/mc/';
export const RES_DIR_DB = 'assets/dragon/';
export const RES_DIR_CONF = 'assets/config/';
export const RES_DIR_SOUND = 'assets/sound/';
export const RES_DIR_ICON = 'assets/icon/';
export const RES_DIR_SHEET = 'sheet/';
export const RES_DIR_FONT = 'font/';
export const RES_DIR_EFFECT = 'effect/';

export const RES_DIR_DIALOGUE = `${RES_DIR_UI}dialogue/`;
export const RES_DIR_HEAD_FRAME = `${RES_DIR_UI}roleHeadFrame/`;
export const RES_DIR_DRESS_UP = `${RES_DIR_UI}clothes/dressType/`;
export const RES_DIR_SUIT_IMAGE = `${RES_DIR_UI}clothes/suitImage/`;
export const RES_DIR_DRESS_GUILDICON = `${RES_DIR_UI}guild/guildIcon/`;
export const RES_DIS_FUN_BTN = `${RES_DIR_UI}funBtn/`;
export const RES_DIS_SYS_BTN = `${RES_DIR_UI}sysBtn/`;
export const RES_DIS_WANFA_BTN = `${RES_DIR_UI}wanfa/`;
export const RES_DIS_SYS_OPEN = `${RES_DIR_UI}sysOpen/`;
export const RES_DIS_SCENE = `${RES_DIR_UI}scene/`;
export const RES_DIR_SHOP_UI = `${RES_DIR_UI}shop/`;
export const RES_BATTLE_SCREEN = `${RES_DIR_UI}battleScreen/`;
export const RES_DIR_TOWER_UI = `${RES_DIR_UI}tower/`;
export const RES_DIR_TOWER_BG = `${RES_DIR_TOWER_UI}towerBg/`;

export const RES_DIR_DIALOGUE_BG = `${RES_DIR_DIALOGUE}background/`;
export const RES_DIR_DIALOGUE_EFFECT = `${RES_DIR_DIALOGUE}effect/`;
export const RES_DIR_DIALOGUE_ILLUSTRATION = `${RES_DIR_DIALOGUE}illustration/`;
export const RES_DIR_DIALOGUE_ROLE = `${RES_DIR_DIALOGUE}role/`;

export const RES_DIS_SCENE_CLOUD = `${RES_DIS_SCENE}cloudObj/`;
export const RES_DIS_SCENE_OBJ = `${RES_DIS_SCENE}sceneObj/`;

export const RES_DIR_DB_ENTITY = `${RES_DIR_DB}entity/`;
export const RES_DIR_DB_EFFECT = `${RES_DIR_DB}effect/`;
export const RES_DIR_DB_UI = `${RES_DIR_DB}ui/`;
export const RES_DIR_DB_NPC = `${RES_DIR_DB}npc/`;
export const RES_DIR_DB_BUILDING = `${RES_DIR_DB}scene_building/`;
export const RES_DIR_DB_PART = `${RES_DIR_DB_ENTITY}part/`;

export const RES_DIR_ITEM = `${RES_DIR_ICON}item/`;
export const RES_DIR_SHOW_ICON = `${RES_DIR_ICON}showIcon/`;
export const RES_DIR_CLOSET_ICON = `${RES_DIR_ICON}closetIcon/`;
export const RES_DIR_CLOSET_TYPE_ICON = `${RES_DIR_ICON}closeTypeIcon/`;
export const RES_DIR_SUIT_ICON = `${RES_DIR_ICON}suitIcon/`;
export const RES_SPECIFIC_DRESS_UP_ICON = `${RES_DIR_ICON}specificDressUpIcon/`;
export const RES_DIR_CARD_ICON = `${RES_DIR_ICON}cardIcon/`;
export const RES_DIR_CHECKNPC_ICON = `${RES_DIR_ICON}checkNpcIcon/`;
export const RES_DIR_PLOTBG_ICON = `${RES_DIR_ICON}plotBgIcon/`;
export const RES_DIR_BUTTONLIST_ICON = `${RES_DIR_ICON}buttonListIcon/`;
export const RES_DIR_MAN_ICON = `${RES_DIR_ICON}manIcon/`;
export const RES_DIR_EXCHANGE_ICON = `${RES_DIR_ICON}exchangeIcon/`;
export const RES_DIR_TJ_ICON = `${RES_DIR_ICON}tjIcon/`;
export const RES_DIR_JYPF_ICON = `${RES_DIR_ICON}businessScore/`;
export const RES_DIR_ILLUSTRATED_SUIT_ICON = `${RES_DIR_ICON}illustratedSuit/`;
export const RES_DIR_DRAW_SUIT_ICON = `${RES_DIR_ICON}drawSuit/`;
export const RES_DIR_SHOP_WISH_ICON = `${RES_DIR_ICON}shopWish/`;
export const RES_DIR_SHOP_REDDIAMOND_ICON = `${RES_DIR_ICON}shopRedDiamond/`;

export const RES_DIR_AIR_SHIP = `${RES_DIR_MC}airShip/ship/`;
export const RES_DIR_AIR_SHIP_BANNER = `${RES_DIR_MC}airShip/banner/`;

export const RES_DIR_GIFT_GAME_LINES = `${RES_DIR_CONF}giftGame/`;

/** The directory of skeletons by their kind, a `dbType`; the empty text for a kind that doesn't exist. */
export function getDragonPath(dbType: number): string {
  return DRAGON_DIRS[dbType] ?? '';
}

const DRAGON_DIRS: Record<number, string> = {
  1: RES_DIR_DB_ENTITY,
  2: RES_DIR_DB_PART,
  3: RES_DIR_DB_UI,
  4: RES_DIR_DB_NPC,
  5: RES_DIR_DB_BUILDING,
  6: RES_DIR_DB_EFFECT,
};
