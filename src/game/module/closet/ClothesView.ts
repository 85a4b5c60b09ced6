import { ClosetEvents } from '#common/events/ClosetEvents';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { eClotheType, eClothsFilterType } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { ScrollBarType } from '#core/stage/ScrollBarType';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import type { SClothe } from '#proto/gen/closet';

/** The tab behind those of the nine types. */
const EFFECTS = 10;

export interface ClothesView extends Parts<'ClothesViewSkin'> {}

/** All clothes that there are, by type: what the player owns, and what she can still get. */
export class ClothesView extends BaseUxView {
  /** The types that have been shown: their tiles have made their entrance. */
  private readonly preOpenIdx = new Set<number>();
  private rows: readonly ClosetConf[] = [];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.eProgressBar.slideDuration = 0;
    this.eProgressBar.value = 0;
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addEvent(Ev.ITEM_TAP, this.listClothes, this.onTileTap);
    this.addEvent(Ev.CHANGE, this.tabBar, this.showTab);
  }

  protected override addModelEvents(): void {
    const closet = App.getModel('ClosetModel');
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.updatePiece, this);
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.updatePiece, this);
  }

  override open(tab = 0): void {
    super.open();
    this.tabBar.selectedIndex = tab;
    // The tabs have their places by then.
    if (tab) App.TimerMgr.delayFrame(3, this.scrollToTab, this);
    this.showTab();
  }

  private scrollToTab(): void {
    UxUtils.scrollToIndex(this.tabScroller, this.tabBar, this.tabBar.selectedIndex, false, ScrollBarType.HScrollBar);
  }

  private showTab(): void {
    App.SoundMgr.playUIClick();
    const { listClothes, type } = this;
    this.rows = this.find(eClothsFilterType.SHOW_ALL);
    listClothes.selectedIndex = -1;
    listClothes.source = [];
    listClothes.updateSource(this.rows, this.preOpenIdx.has(type) ? eRunActionType.Null : eRunActionType.EnterEff4);
    this.preOpenIdx.add(type);
    this.scroller.stop();
    listClothes.scrollY = 0;
    this.keepTab();
    this.setProgress();
  }

  /** The closet type of the tab; 0 for all. */
  private get type(): number {
    const { selectedIndex } = this.tabBar;
    return selectedIndex === EFFECTS ? eClotheType.Cl_Effect : selectedIndex;
  }

  private find(filter: eClothsFilterType): ClosetConf[] {
    const closet = App.getModel('ClosetModel');
    return this.type ? closet.getClotheByType(this.type, filter) : closet.getClotheAllList(filter);
  }

  /** After a way that has led elsewhere, the window comes back with this tab. */
  private keepTab(): void {
    App.ViewMgr.setViewParam(this.viewKey, [this.tabBar.selectedIndex]);
  }

  @delayFrame(1)
  private setProgress(): void {
    const total = this.rows.length;
    const owned = this.find(eClothsFilterType.SHOW_ACT).length;
    this.eProgressBar.visible = this.labCollect.visible = total > 0;
    if (!total) return;
    this.eProgressBar.maximum = total;
    this.eProgressBar.value = owned;
    const percent = Math.floor((1000 * owned) / total) / 10;
    this.labCollect.text = formatLang('收集度：{0}%（{1}/{2}）', percent, owned, total);
  }

  private updatePiece({ id }: Pick<SClothe, 'id'>): void {
    this.setProgress();
    const index = this.rows.findIndex(row => row.id === id);
    if (index >= 0) UxUtils.updateItem(this.listClothes.collection as never, this.rows[index], index);
  }

  private onTileTap({ item: row }: ItemTap<ClosetConf>): void {
    const closet = App.getModel('ClosetModel');
    if (closet.getClothesData(row.id, row.type)) {
      App.getCtrl('IllustratedCtrl').CIllustrationCheckClothe(row.id);
      closet.setClothesDataState(row.id);
      this.updatePiece(row);
      App.ViewMgr.open(App.ViewConf.ClotheTipsView, [{ closetConf: row, bShowGetWay: true }, true]);
    } else {
      App.ViewMgr.open(App.ViewConf.ClothesWayTipsView, [row]);
    }
    this.keepTab();
  }
}
