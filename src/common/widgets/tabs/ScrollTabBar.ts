import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import {
  Collection,
  type EngineEvent,
  Ev,
  HorizontalLayout,
  type ItemSource,
  type Row,
  type RowClass,
  type RowName,
  Scroller,
  TabBar,
} from '#engine';

/** A tab with its red dot. */
type Tab = Row & { eRedImage?: { visible: boolean } };

/** How long the way to a tab takes. */
const WAY = 100;

/** The tabs themselves, each in the condition that its owner has set. */
class Tabs extends TabBar {
  readonly hidden = new Set<number>();
  readonly gray = new Set<number>();
  readonly red = new Set<number>();

  protected override bindRow(row: Row, index: number): void {
    super.bindRow(row, index);
    this.show(row, index);
  }

  /** Writes the condition on the tab, as far as there is one. */
  update(index: number): void {
    const row = this.madeRows.find(r => r.itemIndex === index);
    if (row) this.show(row, index);
  }

  private show(row: Tab, index: number): void {
    row.visible = row.includeInLayout = !this.hidden.has(index);
    ShaderUtil.setGray(row, this.gray.has(index), ShaderUtil.GRAY_FILTERS1);
    if (row.eRedImage) row.eRedImage.visible = this.red.has(index);
  }
}

/** Tabs that scroll sideways when there is no room for all of them. A throw ends at a tab's edge. */
export class ScrollTabBar extends Scroller {
  itemWidth = 150;
  maxScroll = 0;
  /** The tabs from the first to before the second are seen without scrolling. */
  indexLeft = 0;
  indexRight = 4;

  private readonly tabs = new Tabs();
  private readonly line = new HorizontalLayout({ verticalAlign: 'middle' });
  private _itemMargin = 0;
  private callback: ((event: EngineEvent) => void) | null = null;
  private selectionChanged = false;

  constructor() {
    super();
    this.scrollPolicyY = 'off';
    this.tabs.layout = this.line;
    this.tabs.itemRenderer = 'MainUIBtn';
    this.tabs.on(Ev.CHANGING, this.changing, this);
    this.viewport = this.tabs;
    this.updateSizes();
  }

  /** Free before the first tab and after the last one, and twice as much between two. */
  get itemMargin(): number {
    return this._itemMargin;
  }
  set itemMargin(value: number) {
    this._itemMargin = value;
    this.line.gap = 2 * value;
    this.line.paddingLeft = this.line.paddingRight = value;
    this.updateSizes();
  }

  set itemSkin(value: string) {
    this.tabs.itemRendererSkinName = value;
  }

  set itemRenderer(value: RowClass | RowName) {
    this.tabs.itemRenderer = value;
  }

  /** Names with "|" between them, or a collection. */
  set data(value: string | ItemSource) {
    this.tabs.collection = typeof value === 'string' ? new Collection(value.split('|')) : value;
  }

  getTabBar(): TabBar {
    return this.tabs;
  }

  /** The tab, which is made if it is out of view. */
  getItemAt<T extends Row = Row>(index: number): T | null {
    return this.tabs.getRow<T>(index);
  }

  get length(): number {
    return this.tabs.rowCount;
  }

  get selectedItem(): unknown {
    return this.tabs.selectedItem;
  }

  get selectedIndex(): number {
    return this.tabs.selectedIndex;
  }
  set selectedIndex(value: number) {
    if (this.tabs.selectedIndex === value) return;
    this.tabs.selectedIndex = value;
    this.selectionChanged = true;
    this.markUpwards();
  }

  /** Called when the player chooses a tab: `selectedIndex` is that tab then, and `preventDefault` refuses it. */
  setCallback(callback: (event: EngineEvent) => void, receiver: unknown): void {
    this.callback = event => callback.call(receiver, event);
  }

  private changing(event: EngineEvent): void {
    if (!this.callback) return;
    App.SoundMgr.playUIClick();
    this.callback(event);
  }

  // ---- single tabs

  /** A hidden tab leaves no gap. */
  setItemShow(index: number, shown: boolean): void {
    if (!this.tabs.hidden.has(index) === shown) return;
    this.setItemShowData(index, shown);
    this.tabs.update(index);
    this.updateSizes();
  }

  /** For tabs that are still to come. */
  setItemShowData(index: number, shown: boolean): void {
    mark(this.tabs.hidden, index, !shown);
  }

  setItemGray(index: number, gray: boolean): void {
    mark(this.tabs.gray, index, gray);
    this.tabs.update(index);
  }

  setItemRed(index: number, red: boolean): void {
    mark(this.tabs.red, index, red);
    this.tabs.update(index);
  }

  /** The layout asks for sizes only when it is given someone to ask. */
  private updateSizes(): void {
    this.line.elementSize = index => (this.tabs.hidden.has(index) ? -2 * this._itemMargin : Number.NaN);
  }

  // ---- scrolling

  override scrollTo(to: number | { x?: number; y?: number }, ms = WAY): void {
    if (typeof to !== 'number') return super.scrollTo(to, ms);
    const x = Math.max(0, Math.min(to, this.maxScroll));
    if (x !== this.tabs.scrollX) super.scrollTo({ x }, ms);
  }

  scrollIndex(index: number): void {
    this.scrollTo(index * this.itemWidth);
  }

  override flingTarget(axis: 'x' | 'y', target: number, from: number): number {
    if (axis === 'y' || target <= 0 || target >= this.maxScroll || target === from) return target;
    const tab = Math.floor(target / this.itemWidth) + (target > from ? 1 : 0);
    return Math.min(tab * this.itemWidth, this.maxScroll);
  }

  override layoutPass(): void {
    super.layoutPass();
    if (!this.selectionChanged || !this.stage) return;
    this.selectionChanged = false;
    if (this.isOutside(this.selectedIndex)) this.scrollIndex(this.selectedIndex);
  }

  protected override contentChanged(): void {
    super.contentChanged();
    this.itemWidth = this.tabs.typicalWidth + 2 * this._itemMargin || this.itemWidth;
    this.maxScroll = this.maxScrollX;
    this.stop();
    const { scrollX } = this.tabs;
    if (this.maxScroll <= 0 || this.maxScroll < scrollX) return;
    const tab = this.isOutside(this.selectedIndex) ? this.selectedIndex : Math.round(scrollX / this.itemWidth);
    this.tabs.scrollX = Math.min(tab * this.itemWidth, this.maxScroll);
  }

  private isOutside(index: number): boolean {
    return index >= 0 && (index < this.indexLeft || index >= this.indexRight);
  }
}

function mark(marks: Set<number>, index: number, on: boolean): void {
  if (on) marks.add(index);
  else marks.delete(index);
}

registerClasses({ ScrollTabBar });
