import { ClosetEvents } from '#common/events/ClosetEvents';
import { RoomView } from '#common/RoomView';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import type { TabItem } from '#common/widgets/tabs/TabItem';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothesMakeConfHelp, ClothesMakeItemState } from '#config/helpers/ClothesMakeConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { ScrollBarType } from '#core/stage/ScrollBarType';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ev, type Group, type Parts } from '#engine';
import { ClothesMakeModel } from './ClothesMakeModel.ts';

/** The kinds of drawings in the order of their tabs: those of the story, of bonds, and those that come and go. */
const [STORY, BONDS, FOR_A_WHILE] = [1, 3, 2];
const TABS = [STORY, BONDS, FOR_A_WHILE];

export interface ClothesMakeView extends Parts<'ClothesMakeViewSkin'> {}

/** The sewing room: the drawings of all suits that can be made. */
export class ClothesMakeView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesMakeViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addEvent(Ev.CHANGE, this.tabBar, this.onTabClick);
  }

  protected override addModelEvents(): void {
    const closet = App.getModel('ClosetModel');
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.updateList, this);
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.updateList, this);
    const drawings = App.getModel('ClothesMakeModel');
    drawings.addEventListen(ClothesMakeModel.MAKE_CLOTHESMAKE_SUCCESS, this.updateList, this);
    drawings.addEventListen(ClothesMakeModel.MAKE_DRAWINGSE_UPDATA, this.updateList, this);
  }

  /** With a piece that the player wants, at its drawing; ways lead here with a count after it, which is no tab. */
  override open(clothesId?: number | null, tab = 0): void {
    super.open();
    const suitId = clothesId && ClosetConfHelp.getClosetConf(clothesId).suitId;
    const cfg = suitId ? ClothesMakeConfHelp.getSuitDrawingConf(suitId) : undefined;
    const isWanted = cfg && cfg.type !== FOR_A_WHILE;
    this.tabBar.selectedIndex = isWanted ? TABS.indexOf(cfg.type) : clothesId ? 0 : tab;
    this.initList();
    if (!isWanted) return;
    if (App.getModel('ClothesMakeModel').getIsDrawings(cfg.suitId)) {
      const detail = { cfg, state: ClothesMakeItemState.NORMAL, closetId: clothesId! };
      App.ViewMgr.open(App.ViewConf.ClothesMakeDetail, [detail]);
    }
    App.TimerMgr.delayFrame(3, () => this.scrollToSuit(cfg.suitId), this);
  }

  private get drawings() {
    return ClothesMakeConfHelp.getSuitDrawingByType(TABS[this.tabBar.selectedIndex]!);
  }

  private initList(): void {
    this.list.source = [];
    this.list.updateSource(this.drawings, eRunActionType.EnterEff4);
    this.updataRed();
  }

  private updateList(): void {
    this.list.updateSource(this.drawings, eRunActionType.Null);
    this.updataRed();
  }

  private updataRed(): void {
    for (const [tab, type] of TABS.entries()) {
      const row = type !== FOR_A_WHILE && this.tabBar.getRow<TabItem>(tab);
      if (row) RedPointUtils.showRedPoint2(row, ClothesMakeConfHelp.getSuitMakeTabRed(type), 0, 1, 0, 8);
    }
  }

  /** After a way that has led elsewhere, the window comes back with this tab. */
  private onTabClick(): void {
    App.SoundMgr.playUIClick();
    this.initList();
    this.scroller.stop();
    this.list.scrollY = 0;
    App.ViewMgr.setViewParam(this.viewKey, [null, this.tabBar.selectedIndex]);
  }

  private scrollToSuit(suitId: number): void {
    const place = this.drawings.findIndex(({ cfg }) => cfg.suitId === suitId);
    UxUtils.scrollToIndex(this.scroller, this.list, place, false, ScrollBarType.VScrollBar);
  }
}
