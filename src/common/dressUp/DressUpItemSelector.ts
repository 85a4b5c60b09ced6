import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { type ClosetSubTab, type ClosetTab, DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { eClosetSlot, eClotheType, eOtherJewelrySlot } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { Ev, type ItemTap, type StageTouch } from '#engine';
import { ClosetEvents } from '../events/ClosetEvents.ts';
import { DressUpEvents } from '../events/DressUpEvents.ts';
import { ViewConf } from '../ViewConf.ts';
import { clearNewMark } from './newPieces.ts';
import { SelectorPages } from './SelectorPages.ts';
import { DressUpSelectorState as Page, DressUpSortState as Sort } from './selectorStates.ts';
import type { SuitEntry } from './suitPage.ts';
import { isTypeWished } from './wishes.ts';

/** An editor that can change to another saved outfit. */
export interface OutfitEditor {
  curSuitId: number;
}

const SORT_WORDS = {
  [Sort.DEFAULT]: 'btn_tjpx',
  [Sort.QUALITY_CONTRARY]: 'btn_gpz',
  [Sort.QUALITY_JUST]: 'btn_dpz',
  [Sort.LATEST]: 'btn_zjhd',
};

/**
 * The sheet of clothes in every outfit editor. The player looks through what she owns, by tabs, saved outfits and suits,
 * and tries on what she taps. An editor calls `updateUI` after every change of the outfit, passes taps beside the sheet to
 * `onTap`, and calls `destroy` when it closes.
 */
export class DressUpItemSelector extends SelectorPages {
  /** Is told which saved outfit the player has taken. */
  editor: OutfitEditor | null = null;
  /** The saved outfit that the editor shows. */
  curSuitId = 0;

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.listType, this.onListTypeItemTap);
    this.addEvent(Ev.ITEM_TAP, this.listTab, this.onListTypeItemTap);
    this.addEvent(Ev.ITEM_TAP, this.listSubType, this.onListSubTypeItemTap);
    this.addEvent(Ev.ITEM_TAP, this.listSuit, this.onListSuitItemTap);
    this.addEvent(Ev.RESIZE, this.listType, this.fitDrawers);
    this.addEvent(Ev.END, this.scrTab, this.onScrollerChange);
    this.addTouchEvent(this.btnSort, () => this.openSorting(!this.grpSort.visible));
    this.addTouchEvent(this.grpSort, this.onSortEvent);
    this.addTouchEvent(this.btnSelectorMode, this.onCollocationClick);
    this.addEventListeners();
    this.showListType();
    this.showSortWord();
  }

  protected addEventListeners(): void {
    const { dressUpModel, closetModel } = this;
    dressUpModel.addEventListen(DressUpEvents.SUIT_ID_CHANGED, this.updateUI, this);
    dressUpModel.addEventListen(DressUpEvents.SUIT_DATA_CHANGED, this.updateUI, this);
    closetModel.addEventListen(ClosetEvents.ADD_CLOTHE, this.updateUI, this);
    closetModel.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.updateUI, this);
  }

  protected removeEventListeners(): void {
    this.dressUpModel.removeAll(this);
    this.closetModel.removeAll(this);
  }

  /** The editor closes. */
  destroy(): void {
    this.scrollVs = {};
    this.searchs = { quality: [] };
    this.removeEventListeners();
  }

  setTargetClothe(id: number): void {
    this.targetClothe = id;
  }

  /** The middle of a tab on the stage, for the tutorial; null when there is none. */
  getClosetSlotPos(type: number): { x: number; y: number } | null {
    const index = this.getTypeConfs().findIndex(({ id }) => id === type);
    const tile = this.listType.madeRows[index];
    if (!tile?.stage || (index > 0 && tile.x === 0 && tile.y === 0)) return null;
    return tile.localToStage(tile.width / 2, tile.height / 2);
  }

  // ---- taps

  protected onListTypeItemTap({ item: { id } }: ItemTap<ClosetTab>): void {
    App.SoundMgr.playUIClick();
    this.rememberScroll();
    if (id === eClotheType.CL_SUIT) {
      if (this.selectState === Page.LIST_SUIT) this.showListType();
      else this.showListSuit();
    } else if (this.bCheckLock && !this.closetModel.getClothesDatasByType(id)?.length) {
      this.refuse(id === eClotheType.Cl_Effect ? '可通过提升记忆刻印获得' : '暂未获得此类衣服');
    } else if (isTypeWished(id)) {
      this.curTypeId = id;
      this.oldSelectState = Page.LIST_TYPE;
      if (DressUpConfHelp.getSubTypeConfs(id)) this.showListSubType();
      else this.showListItem();
    } else this.updateListType();
  }

  protected onListSubTypeItemTap({ item: { id } }: ItemTap<ClosetSubTab>): void {
    App.SoundMgr.playUIClick();
    const slots = id === eClosetSlot.CLS_JEWELRY_OTHER ? eOtherJewelrySlot : [id];
    const isOwned = slots.some(slot => this.closetModel.getClothesDatasBySubType(slot)?.length);
    if (this.bCheckLock && !isOwned) return this.refuse('暂未获得此类衣服');
    this.curTypeId = id;
    this.showListItem();
  }

  /** The tab stays closed: the list marks the open one again. */
  private refuse(reason: string): void {
    App.TipsCtrl.popTip(reason);
    this.updateListType();
  }

  /** Wears a saved outfit or a suit, and shows its pieces. */
  protected onListSuitItemTap({ item: entry }: ItemTap<SuitEntry>): void {
    App.SoundMgr.playUIClick();
    const { tempModel, theme } = this.dressUpModel;
    const rows = this.wearable(entry);
    this.curSelectSuitData = entry;
    if (entry.isCustom) {
      if (this.editor) this.editor.curSuitId = entry.suitId;
      const owned = rows.filter(({ id, type }) => this.closetModel.getClothesData(id, type));
      tempModel.selectMaxClosets(owned, true);
    } else {
      tempModel.selectSuit(entry.suitId);
      for (const { id, type } of theme ? ClosetConfHelp.getJewelryLimit(rows, theme) : rows) {
        const piece = this.closetModel.getClothesData(id, type);
        if (piece) clearNewMark(piece);
      }
    }
    this.showListSuitItem();
  }

  /** Puts on what she owns that is worth most for the editor's theme. */
  protected onCollocationClick(): void {
    const { theme, tempModel } = this.dressUpModel;
    if (!theme) return;
    const target = this.targetClothe ? ClosetConfHelp.getClosetConf(this.targetClothe) : null;
    const best = this.closetModel.getClotheMaxList(theme, target, this.showClotheEff());
    tempModel.selectMaxClosets(best);
    this.showListOnekey(best);
  }

  /** The editor's background was tapped: one page back. */
  onTap({ target, stageX, stageY }: StageTouch): void {
    const { selectState: page } = this;
    const search = App.ViewMgr.getView(ViewConf.DressUpSearchTips.key);
    if (page === Page.LIST_INIT || !target.stage || target.isWithin(this)) return;
    if (search?.hitTestPoint(stageX, stageY)) return;
    if (page === Page.LIST_ITEM || page === Page.LIST_ONEKEY) {
      this.rememberScroll();
      if (this.oldSelectState !== Page.LIST_SUB_TYPE) return this.hideListItem();
      this.curTypeId = eClotheType.CL_JEWELRY;
      this.showListSubType();
    } else if (page === Page.LIST_SUB_TYPE) this.hideListSubType();
    else if (page === Page.LIST_SUIT_ITEM) this.hideListSuitItem();
    else if (page === Page.LIST_SUIT) this.showListType();
  }

  private rememberScroll(): void {
    if (this.selectState === Page.LIST_ITEM) this.scrollVs[this.curTypeId] = this.listItem.scrollY;
  }

  /** The row of tabs has been scrolled. */
  protected onScrollerChange(): void {}

  // ---- sorting

  protected onSortEvent({ target }: StageTouch): void {
    const modes = new Map<unknown, Sort>([
      [this.labSort1, Sort.QUALITY_CONTRARY],
      [this.labSort2, Sort.QUALITY_JUST],
      [this.labSort3, Sort.LATEST],
      [this.labSort4, Sort.DEFAULT],
    ]);
    this.openSorting(false);
    const mode = modes.get(target);
    if (mode === undefined) return;
    App.SoundMgr.playUIClick();
    if (mode !== this.sortState) this.scrollVs = {};
    this.sortState = mode;
    this.showSortWord();
    this.updateUI();
  }

  private showSortWord(): void {
    this.imgSort.source = `dressUpView_json.${SORT_WORDS[this.sortState]}`;
  }
}

/** With effects, for the editor of the player's own outfits. */
export class DressUpItemSelectorExEffect extends DressUpItemSelector {
  protected override showClotheEff(): boolean {
    return true;
  }
}

/** For an editor that asks before it puts on the best outfit. */
export class DressUpItemSelectorEx extends DressUpItemSelector {
  protected override onCollocationClick(): void {}

  doCollocationClick(): void {
    super.onCollocationClick();
  }
}

registerClasses({ DressUpItemSelector, DressUpItemSelectorExEffect, DressUpItemSelectorEx });
