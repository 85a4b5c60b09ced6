import { GameWinManager } from '#common/unlock/GameWinManager';
import { UIOperationConfHelp } from '#config/helpers/UIOperationConfHelp';
import { eSystemName, SystemInfo } from '#config/SystemInfo';
import { RES_DIS_SYS_BTN, RES_DIS_SYS_OPEN, RES_DIS_WANFA_BTN } from '#core/res/directories';

/** What the notice of a new system shows. */
export interface Notice {
  /** A card with its name on it, in place of a sign over its name. */
  isLarge: boolean;
  icon: string;
  /** A picture of the name, and where on a card it lies. */
  nameImage: string;
  namePlace?: { y: number; horizontalCenter: number };
  /** The name as text, on a plate. */
  name: string;
}

const BUTTON = 1;
const MODE = 2;

/** The cards of the game modes: their pictures' names, and the places of the names on them. */
const CARDS: Partial<Record<SystemInfo, [code: string, y: number, horizontalCenter: number]>> = {
  [SystemInfo.ARENA]: ['sstt', 360, 77.5],
  [SystemInfo.BUSINESS_SCORE]: ['jypf', 232, 72.5],
  [SystemInfo.MATCH_TRIAL]: ['dpky', 333, 79],
  [SystemInfo.TOWER]: ['fgjj', 311, 87],
};

export function noticeOf(sysId: SystemInfo): Notice {
  const name = eSystemName[sysId] ?? '';
  const way = sysId === SystemInfo.CLOTHES_SHOP ? 0 : GameWinManager.getSysUnlockConfig(sysId)?.isShowTips;
  const card = way === MODE && CARDS[sysId];
  if (card) {
    const [code, y, horizontalCenter] = card;
    const icon = `${RES_DIS_WANFA_BTN}ui_wf_${code}.png`;
    const nameImage = `${RES_DIS_WANFA_BTN}wb_wf_${code}.png`;
    return { isLarge: true, icon, nameImage, namePlace: { y, horizontalCenter }, name: '' };
  }
  if (way !== BUTTON) {
    return { isLarge: false, icon: `${RES_DIS_SYS_OPEN}sysOpen_icon_${sysId}.png`, nameImage: '', name };
  }
  const button = UIOperationConfHelp.getMainuiConf(sysId) ?? UIOperationConfHelp.getClosetPanelUIConf(sysId);
  if (!button) console.error(`功能列表里面找不到sysid为${sysId}的配置`);
  const path = (prefix: string) => (button ? `${RES_DIS_SYS_BTN}${prefix}${button.showIcon}.png` : '');
  return { isLarge: false, icon: path(''), nameImage: path('wb_'), name };
}
