import { GameWinManager } from '#common/unlock/GameWinManager';
import type { MenuButton } from '#common/widgets/menus/menuButtons';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { eSystemName, SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';

/** A place in the story. */
type Point = readonly [chapter: number, section: number];

/** The kind of condition that asks for a section of the story. */
const STORY = 3;

/** The system is announced, or the story hasn't come to its shop yet. */
export function isClosed({ sysId }: MenuButton): boolean {
  return Boolean(sysId) && (GameWinManager.getWinIsPreview(sysId!) || isShopAhead(sysId));
}

/** What hangs on the door of a closed system. */
export function lockWords(sysId: SystemInfo): string {
  const row = GameWinManager.getSysUnlockConfig(sysId);
  const point = row?.tips ? null : storyPoint(sysId);
  return point ? formatLang('通关故事{0}-{1}后可解锁', ...point) : GameWinManager.getTipsStr(sysId);
}

/** The clothes shop opens with the story, whatever the server says; then a toast tells so. */
export function refuseShop(sysId: SystemInfo | undefined): boolean {
  if (!sysId || !isShopAhead(sysId)) return false;
  const [chapter, section] = storyPoint(sysId) ?? shopPoint();
  App.TipsCtrl.popTip(formatLang('故事{0}-{1}后可解锁{2}系统', chapter, section, eSystemName[sysId]));
  return true;
}

function isShopAhead(sysId: SystemInfo | undefined): boolean {
  if (sysId !== SystemInfo.CLOTHES_SHOP) return false;
  const here = App.getModel('PlotModel').getPlotSectionConf() ?? PlotConfHelp.getMaxPlotSectionConf();
  return !ShopConfHelp.isPastClothesShop(here);
}

/** Where in the story the system opens, if that is what it waits for. */
function storyPoint(sysId: SystemInfo): Point | null {
  const { unlockCond = [] } = GameWinManager.getSysUnlockConfig(sysId) ?? {};
  const unmet = App.getModel('SysPreviewModel').getSysPreview(sysId)?.unsatisfiedCondIndex || 1;
  const condition = unlockCond[unmet - 1];
  const section = condition?.type === STORY && PlotConfHelp.getPlotSectionConf(condition.param[0]!);
  if (!section) return null;
  const isShop = sysId === SystemInfo.CLOTHES_SHOP && !ShopConfHelp.isPastClothesShop(section);
  return isShop ? shopPoint() : [section.chapterId, section.section];
}

const shopPoint = (): Point => ShopConfHelp.getClothesShopMiscConf().unLock;
