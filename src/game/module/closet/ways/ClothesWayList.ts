import { isWayOpen } from '#common/tips/ways/followWay';
import { GameWinManager } from '#common/unlock/GameWinManager';
import type { ViewConfEntry } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GetWayEntry } from '#config/getWays';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { Parts } from '#engine';

/** A way to get a piece, and how many copies of it the player needs. */
export interface ClothesWay extends GetWayEntry {
  closeId: number;
  count: number;
}

/** So many grounds take turns. */
const GROUNDS = 5;
/** The popups from which the player leaves. They have done their service. */
const TIPS = ['ClothesWayTipsView', 'ClotheTipsView', 'FettrtUpgradeTipsView', 'PopupView'];
/** Windows of several pages: the way says which. */
const WITH_PAGES = ['WeifareView', 'ExchangeSysView'];
/** They would take the piece for a page or a chapter. */
const WITHOUT_PIECES = ['FetterView', 'PlotView'];

export interface ClothesWayList extends Parts<'ClothesWayListSkin'> {}

/** A way to get a piece. A tap leads there, and closing that place leads back. */
export class ClothesWayList extends BaseItemRender<ClothesWay> {
  constructor() {
    super();
    this.skinName = 'ClothesWayListSkin';
  }

  protected override dataChanged(): void {
    this.name = `way_${this.itemIndex}`;
    this.btnOk.visible = this.clickSound = Boolean(this._data?.sysId || this._data?.view);
    this.imgBg.source = `bg_qw_${(this.itemIndex % GROUNDS) + 1}_png`;
  }

  /** The whole row takes the tap, not only its button. */
  protected override onClick(): void {
    const way = this._data;
    if (!(way?.sysId || way?.view) || !isWayOpen(way)) return;
    const { id, type, haveNoJump } = ClosetConfHelp.getClosetConf(way.closeId);
    if (haveNoJump && App.getModel('ClosetModel').getClothesData(id, type)) {
      return App.TipsCtrl.popTip('无法重复获得');
    }
    const { ViewMgr } = App;
    for (const key of TIPS) ViewMgr.close(key);
    const before = ViewMgr.closeAllView();
    go(way, new CallFunc(() => ViewMgr.openViewsByList(before), ViewMgr));
  }
}

function go({ sysId, view = '', param = [], closeId, count }: ClothesWay, back: CallFunc): void {
  const params = WITH_PAGES.includes(view) ? [param[0], param[1], closeId, count] : [closeId, count];
  const entry = (App.ViewConf as Record<string, ViewConfEntry | undefined>)[view];
  if (view === 'ScheduleView') App.ViewMgr.open(entry, [0], back);
  else if (!sysId) App.ViewMgr.open(entry, params, back);
  // A chat without an open channel refuses only now.
  else if (!GameWinManager.setWinID(sysId, WITHOUT_PIECES.includes(view) ? null : params, back)) back.exe();
}
