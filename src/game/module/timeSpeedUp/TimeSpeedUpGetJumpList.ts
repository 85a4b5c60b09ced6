import { isWayOpen } from '#common/tips/ways/followWay';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf, type ViewConfEntry } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GetWayEntry } from '#config/getWays';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { Parts } from '#engine';

/** Lists may say besides what is missing there, and how much of it. */
export interface JumpEntry extends GetWayEntry {
  closeId?: number;
  count?: number;
}

const GROUNDS = 5;
/** They open on a page. */
const PAGED = ['WeifareView', 'ExchangeSysView'];

export interface TimeSpeedUpGetJumpList extends Parts<'TimeSpeedUpGetJumpListSkin'> {}

/** One of the places, with the way there. */
export class TimeSpeedUpGetJumpList extends BaseItemRender<JumpEntry> {
  constructor() {
    super();
    this.skinName = 'TimeSpeedUpGetJumpListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnGo, this.jump);
  }

  protected override dataChanged(): void {
    this.imgBg.source = `bg_qw_${(this.itemIndex % GROUNDS) + 1}_png`;
    this.btnGo.visible = Boolean(this.data?.sysId || this.data?.view);
  }

  /** All windows make way, and come back afterwards. */
  private jump(): void {
    const way = this.data;
    if (!way || !(way.sysId || way.view) || !isWayOpen(way)) return;
    const { ViewMgr } = App;
    const before = ViewMgr.closeAllView();
    const back = new CallFunc(() => ViewMgr.openViewsByList(before), ViewMgr);
    if (!way.sysId) ViewMgr.open((ViewConf as Record<string, ViewConfEntry>)[way.view!], paramsOf(way), back);
    else if (!GameWinManager.setWinID(way.sysId, paramsOf(way), back)) back.exe();
  }
}

function paramsOf({ view = '', param = [], closeId, count = 0 }: JumpEntry): unknown[] {
  return [...(PAGED.includes(view) ? [param[0], param[1]] : []), closeId, count];
}
