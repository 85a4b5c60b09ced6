import type { GetWayEntry } from '#config/getWays';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { GameWinManager } from '../../unlock/GameWinManager.ts';
import { ViewConf, type ViewConfEntry } from '../../ViewConf.ts';

/** The tip from which the player leaves, and what it tells of. */
interface Departure {
  tip: BaseUxView;
  item: { id: number; type?: number };
}

/** A drink that brings more trips, and the place of the special shop that gives it for an advert. */
const DRINK = 1016;
const DRINK_PLACE = 5;

/** Whether a way leads anywhere now; else a toast says why not. */
export function isWayOpen(way: GetWayEntry): boolean {
  return GameWinManager.getIsTimeActiveOpen(way) && GameWinManager.getIsOpen(way.sysId);
}

/** Leads the player from a tip to a place. What was open before comes back when she closes that place again. */
export function followWay(way: GetWayEntry, { tip, item }: Departure): void {
  const { ViewMgr } = App;
  const entry = (ViewConf as Record<string, ViewConfEntry | undefined>)[way.view ?? ''];
  tip.closeCb?.free();
  tip.closeCb = null;
  tip.closeSelf();
  if (entry && ViewMgr.isShow(entry.key)) {
    ViewMgr.open(entry, way.param, ViewMgr.getView(entry.key)?.closeCb);
    return;
  }
  const before = ViewMgr.closeAllView();
  const back = new CallFunc(() => ViewMgr.openViewsByList(before), ViewMgr);
  if (way.sysId) {
    // A chat without an open channel refuses only now.
    if (!GameWinManager.setWinID(way.sysId, paramOf(way, item), back)) back.exe();
  } else if (way.view === 'DressUpView') {
    ViewMgr.getView<MainUIView>('MainUIView')?.gotoDress(back);
  } else {
    ViewMgr.open(entry, way.param, back);
  }
  if (entry) ViewMgr.getView(entry.key)?.validateNow();
}

function paramOf({ sysId, param = [] }: GetWayEntry, { id, type }: Departure['item']): unknown[] | null {
  const isAdverts = sysId === SystemInfo.WEIFARE_SP_SHOP && param[0] === 0 && param[1] === 1;
  if (!isAdverts) return param.length ? param : null;
  return type === eItemType.ITEM && id === DRINK ? [0, 1, DRINK_PLACE] : [0, 1];
}
