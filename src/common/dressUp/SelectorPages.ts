import { ClosetConfHelp, type ClothSearch } from '#config/helpers/ClosetConfHelp';
import { type ClosetTab, DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { bigTypeOf, eClosetSlot, eClotheType } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { catchSecondTap } from '#core/stage/doubleTap';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { fadeIn, showSoftly } from '#core/windows/fadeOut';
import type { Group, List, Parts, TileLayout } from '#engine';
import type { SClothe } from '#proto/gen/closet';
import { isInTab, redrawPieces, scrollTo } from './pieceLists.ts';
import { DressUpSelectorState as Page, DressUpSortState as Sort } from './selectorStates.ts';
import { clotheDataSortDefaultTheme, sortPieces } from './sortPieces.ts';
import { rowsOf, type SuitEntry, suitEntries } from './suitPage.ts';
import { activeTheme } from './wishes.ts';

/** A list of tabs. */
export type TabList = List & {
  /** Off: all of them open, whatever she owns. */
  bCheckLock?: boolean;
  /** Tabs where something waits for her, besides those with new clothes. */
  isMarked?: (tab: number) => boolean;
};

/** The pieces of an outfit that somebody has put together have this key. */
const GIVEN = '00';
/** The room that the button for the best outfit takes below drawers and pieces. */
const MODE_ROOM = 80;
const PAGE_FADE = 160;
const MENU_FADE = 120;

export interface SelectorPages extends Parts<'DressUpItemSelectorSkin'> {}

/** The pages of the item selector: which one shows, and what is on it. */
export class SelectorPages extends BaseUxComponent {
  /** Where the way back from the pieces leads: to the tabs, or to the places of accessories. */
  oldSelectState = Page.LIST_TYPE;
  /** The open tab: a closet type, a wearing slot, or 777 for the other accessories. 0 for none. */
  curTypeId = 0;
  sortState = Sort.DEFAULT;

  /** How far the pieces were scrolled, by tab. */
  protected scrollVs: Record<number, number> = {};
  protected curSelectSuitData: SuitEntry | null = null;
  /** A piece that has to be worn: it always comes first. */
  protected targetClothe = 0;
  /** What the list of pieces shows: the tab and the order, and the theme that it was sorted for. */
  private listItemCurShowType = '';
  private sortedTheme = 0;
  private onekeyList: readonly ClosetConf[] = [];
  private modePreset: boolean | null = null;
  /** The distance from the bottom that the editor's skin has given. */
  private ownBottom = Number.NaN;

  constructor() {
    super();
    this.skinName = 'DressUpItemSelectorSkin';
  }

  get dressUpModel() {
    return App.getModel('DressUpModel');
  }

  get closetModel() {
    return App.getModel('ClosetModel');
  }

  /** The page that shows. Tiles ask the model for it. */
  get selectState(): Page {
    return this.dressUpModel.selectState;
  }
  set selectState(page: Page) {
    this.dressUpModel.selectState = page;
  }

  /** What the player looks for. */
  get searchs(): ClothSearch {
    return this.dressUpModel.searchs;
  }
  set searchs(search: ClothSearch | null) {
    this.dressUpModel.searchs = search;
    this.listItemCurShowType = '';
  }

  protected override initUI(): void {
    this.ownBottom = this.bottom;
  }

  /** Shows or hides the button for the best outfit from now on, whatever the page. */
  preSetSelectorMode(shown: boolean): void {
    this.modePreset = shown;
    this.showMode(shown);
  }

  // ---- what subclasses may change

  /** Whether effects can be worn here. */
  protected showClotheEff(): boolean {
    return false;
  }

  protected getTypeConfs(): readonly ClosetTab[] {
    return DressUpConfHelp.getTypeConfs().filter(({ id }) => id !== eClotheType.Cl_Effect || this.showClotheEff());
  }

  protected getClothesDatasByType(slot: number): readonly SClothe[] | undefined {
    return this.closetModel.getClothesDatasByType(slot);
  }

  get bCheckLock(): boolean {
    return (this.listType as TabList).bCheckLock ?? true;
  }

  // ---- what the pages show

  /** Shows everything anew: the outfit, the clothes or the search have changed. */
  updateUI(): void {
    this.openSorting(false);
    this.updateListType();
    switch (this.selectState) {
      case Page.LIST_SUB_TYPE:
        return this.updateListSubType();
      case Page.LIST_ITEM:
        return this.updateListItem();
      case Page.LIST_SUIT:
        return this.updateListSuit();
      case Page.LIST_SUIT_ITEM:
        return this.updateListSuitItem(true);
      case Page.LIST_INIT:
      case Page.LIST_ONEKEY:
        return this.updateListOnekey();
    }
  }

  /** The tabs are drawers as long as none is open, then a row above the open one. */
  protected updateListType(): void {
    const { selectState } = this;
    const isClosed = selectState === Page.LIST_TYPE;
    const tabs = this.getTypeConfs();
    const list = isClosed ? this.listType : this.listTab;
    UxUtils.setList(list, tabs);
    list.selectedIndex = tabs.findIndex(({ id }) => id === this.openTab);
    this.showMode(this.dressUpModel.theme > 0 && (isClosed || selectState === Page.LIST_INIT));
  }

  /** The closet tab that the page belongs to; -1 for none. */
  protected get openTab(): number {
    const { selectState, curTypeId } = this;
    if (selectState === Page.LIST_SUIT || selectState === Page.LIST_SUIT_ITEM) return eClotheType.CL_SUIT;
    if (selectState !== Page.LIST_ITEM && selectState !== Page.LIST_SUB_TYPE) return -1;
    return curTypeId === eClosetSlot.CLS_JEWELRY_OTHER ? eClotheType.CL_JEWELRY : bigTypeOf(curTypeId);
  }

  /** The drawers share the room on the sheet. */
  protected fitDrawers(): void {
    const layout = this.listType.layout as TileLayout;
    const { width, height } = this.listType;
    layout.requestedColumnCount = Math.floor(
      (width + layout.horizontalGap) / (layout.columnWidth + layout.horizontalGap),
    );
    const rows = Math.ceil(this.getTypeConfs().length / layout.requestedColumnCount);
    layout.rowHeight = Math.floor((height + layout.verticalGap) / rows) - layout.verticalGap;
  }

  protected updateListSubType(): void {
    UxUtils.setList(this.listSubType, DressUpConfHelp.getSubTypeConfs(eClotheType.CL_JEWELRY));
  }

  /** As long as the tab holds the same pieces, their order and place stay, whatever is worn. */
  protected updateListItem(): void {
    const { curTypeId, sortState, searchs, listItem } = this;
    const theme = activeTheme();
    const key = `${curTypeId}${sortState}`;
    const owned = (this.getClothesDatasByType(curTypeId) ?? []).filter(({ id }) => isInTab(id, curTypeId));
    const wanted = ClosetConfHelp.getClothSearchsList(owned, { quality: searchs.quality });
    const isSame = key === this.listItemCurShowType && theme === this.sortedTheme;
    if (isSame && redrawPieces(listItem, wanted)) {
      this.labEmpty.visible = !wanted.length;
      return;
    }
    const pieces = sortPieces(ClosetConfHelp.getClothSearchsList(wanted, searchs), sortState, theme);
    const target = pieces.findIndex(({ id }) => id === this.targetClothe);
    if (target > 0) pieces.unshift(...pieces.splice(target, 1));
    this.listItemCurShowType = key;
    this.sortedTheme = theme;
    this.fill(listItem, pieces);
    scrollTo(listItem, this.scrollVs[curTypeId] ?? 0);
  }

  /** The pieces of an outfit, as far as she owns them; without one, of the latest. */
  protected updateListOnekey(rows = this.onekeyList): void {
    this.onekeyList = rows;
    this.listItemCurShowType = GIVEN;
    this.fill(this.listItem, this.ownedOf(rows).sort(clotheDataSortDefaultTheme(activeTheme())));
  }

  protected updateListSuit(): void {
    UxUtils.setList(this.listSuit, suitEntries(activeTheme()));
  }

  protected updateListSuitItem(keepScroll = false): void {
    if (!this.curSelectSuitData) return;
    const theme = activeTheme();
    const pieces = ClosetConfHelp.getClothSearchsList(
      this.ownedOf(this.wearable(this.curSelectSuitData)),
      this.searchs,
    );
    if (!theme) pieces.sort((a, b) => a.id - b.id);
    if (this.sortState !== Sort.DEFAULT) sortPieces(pieces, this.sortState, theme);
    this.fill(this.listSuitItem, pieces);
    if (!keepScroll) scrollTo(this.listSuitItem, 0);
  }

  private fill(list: List, pieces: readonly SClothe[]): void {
    UxUtils.setList(list, pieces);
    this.labEmpty.visible = !pieces.length;
  }

  private ownedOf(rows: readonly ClosetConf[]): SClothe[] {
    return rows.map(({ id, type }) => this.closetModel.getClothesData(id, type)).filter(piece => piece !== null);
  }

  /** A saved outfit may hold an effect that can't be worn here. */
  protected wearable(entry: SuitEntry): readonly ClosetConf[] {
    const rows = rowsOf(entry);
    return entry.isCustom && !this.showClotheEff() ? rows.filter(({ slot }) => slot !== eClosetSlot.CLS_EFFECT) : rows;
  }

  // ---- from page to page

  showListType(): void {
    this.oldSelectState = Page.LIST_TYPE;
    this.showPage(Page.LIST_TYPE, this.grpType);
  }

  showListSubType(): void {
    this.oldSelectState = Page.LIST_SUB_TYPE;
    this.showPage(Page.LIST_SUB_TYPE, this.grpSubType);
    this.updateListSubType();
  }

  hideListSubType(): void {
    this.curTypeId = 0;
    this.showListType();
  }

  showListItem(): void {
    this.showPage(Page.LIST_ITEM, this.grpItem);
    this.updateListItem();
  }

  hideListItem(): void {
    this.listItemCurShowType = '';
    this.hideListSubType();
  }

  /** Shows an outfit whose pieces can be taken off again. */
  showListOnekey(rows: readonly ClosetConf[]): void {
    this.showGiven(Page.LIST_ONEKEY, rows);
  }

  /** Shows an outfit to look at. */
  showListInit(rows: readonly ClosetConf[]): void {
    this.showGiven(Page.LIST_INIT, rows);
  }

  private showGiven(page: Page, rows: readonly ClosetConf[]): void {
    this.showPage(page, this.grpItem);
    this.updateListOnekey(rows);
    scrollTo(this.listItem, 0);
  }

  showListSuit(): void {
    this.showPage(Page.LIST_SUIT, this.grpSuit);
    this.updateListSuit();
  }

  showListSuitItem(): void {
    this.showPage(Page.LIST_SUIT_ITEM, this.grpSuitItem);
    this.updateListSuitItem();
  }

  hideListSuitItem(): void {
    this.curSelectSuitData = null;
    this.showListSuit();
  }

  private showPage(page: Page, shown: Group): void {
    if (this.stage && !shown.visible) {
      catchSecondTap();
      fadeIn(shown, PAGE_FADE);
    }
    if (this.stage && !this.grpTab.visible) fadeIn(this.grpTab, PAGE_FADE);
    this.selectState = page;
    for (const group of [this.grpType, this.grpSubType, this.grpItem, this.grpSuit, this.grpSuitItem]) {
      group.visible = group === shown;
    }
    this.grpTab.visible = page !== Page.LIST_TYPE;
    this.btnSort.visible = page === Page.LIST_ITEM || page === Page.LIST_SUIT_ITEM;
    this.labEmpty.visible = false;
    this.openSorting(false);
    this.updateListType();
    this.showOpenTab();
  }

  /** Brings the open tab to the middle of the row. */
  private showOpenTab(): void {
    const { listTab, scrTab } = this;
    this.validateNow();
    const tab = listTab.getRow(listTab.selectedIndex);
    if (tab) scrTab.scrollTo({ x: tab.x - (scrTab.width - tab.width) / 2 }, 250);
  }

  /** The ways to sort, below the button that shows the present one. */
  protected openSorting(open: boolean): void {
    showSoftly(this.grpSort, open, MENU_FADE);
    this.imgArrow.rotation = open ? 180 : 90;
  }

  private showMode(wanted: boolean): void {
    const shown = this.modePreset ?? wanted;
    this.btnSelectorMode.visible = shown;
    this.grpType.bottom = this.grpItem.bottom = shown ? MODE_ROOM : 0;
    if (!Number.isNaN(this.ownBottom)) this.bottom = shown ? this.ownBottom : 0;
  }
}
