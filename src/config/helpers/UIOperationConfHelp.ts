import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { ViewMgr } from '#core/windows/ViewMgr';
import { table } from '../ConfigUtil.ts';
import { isShown } from '../openSystems.ts';
import type { EntryConf } from '../rows/mainUI.ts';

/** The column at the left of the main screen, whose buttons come and go. */
const SIDE_COLUMN = 2;

/** The buttons of the main screen and of the home, as far as the player sees them now. */
export class UIOperationConfHelp {
  static getMainuiConf(sysId: number): EntryConf | null {
    return Object.values(table('MainuiConf')).find(row => row.sysId === sysId) ?? null;
  }

  static getClosetPanelUIConf(sysId: number): EntryConf | null {
    return Object.values(table('ClosetPanelUIConf')).find(row => row.sysId === sysId) ?? null;
  }

  /** The lists by their number; one without buttons is missing. */
  static getMainuiConfs(): EntryConf[][] {
    const lists = shownLists(table('MainuiConf'));
    const gifts = App.getModel('TimeLimitGiftModel')?.getGifts();
    const hidden: unknown[] = [
      !gifts?.length && 'TimeLimitGiftTipsView',
      !App.getModel('AchieveModel')?.getIsVoucher() && 'VoucherTipsView',
    ];
    const side = lists[SIDE_COLUMN]?.filter(row => !hidden.includes(row.entrance[0]));
    if (side) lists[SIDE_COLUMN] = side.sort((a, b) => a.order - b.order);
    return lists;
  }

  static getClosetPanelUIConfs(): EntryConf[][] {
    return shownLists(table('ClosetPanelUIConf'));
  }

  /** Where a system's button stands in the side column on the screen. */
  static getMainuiIndex(sysId: number): number {
    const screen = ViewMgr.getInstance().getView('MainUIView') as unknown as MainScreen | null;
    return Math.max(0, screen?.eVidList.children.findLastIndex(button => button.dataInfo?.sysId === sysId) ?? 0);
  }
}

interface MainScreen {
  eVidList: { children: readonly { dataInfo?: { sysId: number } }[] };
}

/** Highest order first. */
function shownLists(rows: Record<number, EntryConf>): EntryConf[][] {
  const lists: EntryConf[][] = [];
  for (const row of Object.values(rows)) {
    if (!row.status || !isShown(row.sysId)) continue;
    lists[row.row] ??= [];
    lists[row.row]!.push(row);
  }
  for (const list of lists) list?.sort((a, b) => b.order - a.order);
  return lists;
}

registerClasses({ UIOperationConfHelp });
