import type { DisplayObject } from '../display/DisplayObject.ts';
import { Ev } from '../display/events.ts';
import { Group } from '../display/Group.ts';
import { VerticalLayout } from '../layout/LineLayout.ts';
import { RowSizes } from '../layout/RowSizes.ts';
import { placesRows, type RowHost, type RowLayout } from '../layout/rows.ts';
import { type Classes, classByName, registerElement } from '../skin/elements.ts';
import { Collection, type ItemSource, type ItemsEvent } from './Collection.ts';
import { ItemRender } from './ItemRender.ts';
import { RowStock } from './RowStock.ts';
import { Scroller } from './Scroller.ts';

/** What a list puts up for an item. It stands in the list before it gets its item, so `parent` is the list by then. */
export interface Row extends DisplayObject {
  /** Set again when something in the same item has changed. */
  data: unknown;
  selected?: boolean;
  itemIndex: number;
  skinName?: string;
}
export type RowClass = new () => Row;
/** Rows of the game are named, as their classes come later. */
export type RowName = keyof Classes;

/** Shows a row for every item of a collection; in a scroller only for those in view, which it uses again and again. */
export class DataGroup extends Group implements RowHost {
  private _collection: ItemSource | null = null;
  private _itemRenderer: RowClass | RowName = ItemRender;
  private _itemRendererSkinName = '';
  private _virtual = true;
  private _firstOnTop = false;

  private readonly stock = new RowStock();
  /** A layout is making and placing rows, and needs no telling of it. */
  private layingOut = false;
  readonly rowSizes = new RowSizes();
  private typical: { width: number; height: number } | null = null;

  /** Chooses a row class, or its name, for each item; `itemRenderer` stands in where it gives none. */
  itemRendererFunction: ((item: unknown, index: number) => RowClass | RowName | undefined) | null = null;

  constructor() {
    super();
    this.layout = new VerticalLayout({ horizontalAlign: 'justify' });
  }

  get collection(): ItemSource | null {
    return this._collection;
  }
  set collection(value: ItemSource | null) {
    if (this._collection === value) return;
    const before = this._collection;
    before?.off(Ev.ITEMS, this.itemsChanged, this);
    this._collection = value;
    value?.on(Ev.ITEMS, this.itemsChanged, this);
    this.collectionReplaced(before);
  }

  /** Shows these items in a collection of their own. */
  get items(): readonly unknown[] {
    return Array.from({ length: this.rowCount }, (_, i) => this.getItem(i));
  }
  set items(value: readonly unknown[]) {
    this.collection = new Collection(value);
  }

  /** The rows' class, or the name under which it is registered. */
  get itemRenderer(): RowClass | RowName {
    return this._itemRenderer;
  }
  set itemRenderer(value: RowClass | RowName) {
    if (this._itemRenderer === value) return;
    this._itemRenderer = value;
    this.dropRows();
  }

  /** The skin of all rows; without it they wear their own. */
  get itemRendererSkinName(): string {
    return this._itemRendererSkinName;
  }
  set itemRendererSkinName(value: string) {
    if (this._itemRendererSkinName === value) return;
    this._itemRendererSkinName = value;
    this.dropRows();
  }

  /** Off: every item has its row, in view or not. */
  get virtual(): boolean {
    return this._virtual;
  }
  set virtual(value: boolean) {
    this._virtual = value;
    this.childChanged();
  }

  /** Draws each row above the rows that follow it. */
  get firstOnTop(): boolean {
    return this._firstOnTop;
  }
  set firstOnTop(value: boolean) {
    if (this._firstOnTop === value) return;
    this._firstOnTop = value;
    for (const row of this.madeRows) this.putInOrder(row);
  }

  get rowCount(): number {
    return this._collection?.length ?? 0;
  }

  getItem(index: number): unknown {
    return this._collection?.getItemAt(index);
  }

  /** The row of an item. One out of view is made for the asker, and lasts until the next layout. */
  getRow<T extends Row = Row>(index: number): T | null {
    if (!(index >= 0 && index < this.rowCount)) return null;
    return (this.stock.get(index) ?? this.makeRow(index)) as T;
  }

  /** The rows that exist, in order. */
  get madeRows(): Row[] {
    return this.stock.inUse;
  }

  // ---- layout

  /** Outside of a scroller everything is in view. */
  private get rowLayout(): RowLayout | null {
    return this._virtual && this.parent instanceof Scroller && placesRows(this.layout) ? this.layout : null;
  }

  override get inOrder(): readonly DisplayObject[] {
    return this.quietly(() => Array.from({ length: this.rowCount }, (_, i) => this.getRow(i)!));
  }

  get typicalWidth(): number {
    return this.findTypical().width;
  }
  get typicalHeight(): number {
    return this.findTypical().height;
  }

  keepRows(first: number, end: number): void {
    for (const { itemIndex } of this.madeRows) if (itemIndex < first || itemIndex >= end) this.stock.free(itemIndex);
  }

  override childChanged(): void {
    if (this.layingOut) return this.markUpwards();
    this.rowSizes.stale = true;
    super.childChanged();
  }

  protected override scrolled(): void {
    const layout = this.rowLayout;
    if (layout && !layout.stillShows(this)) {
      this.placesDirty = true;
      this.markUpwards();
    }
    super.scrolled();
  }

  protected override measure(): void {
    const layout = this.rowLayout;
    if (!layout) return super.measure();
    const size = this.quietly(() => layout.measureRows(this));
    this.measuredWidth = size.width;
    this.measuredHeight = size.height;
  }

  protected override arrange(width: number, height: number): void {
    const layout = this.rowLayout;
    if (layout) this.quietly(() => layout.arrangeRows(this, width, height));
    else super.arrange(width, height);
    this.quietly(() => {
      // The next scrolled pixel may bring a line more into view.
      for (const row of this.stock.putAside(layout ? layout.perLine + 1 : 0)) this.removeChild(row);
    });
  }

  private quietly<T>(work: () => T): T {
    const outer = this.layingOut;
    this.layingOut = true;
    try {
      return work();
    } finally {
      this.layingOut = outer;
    }
  }

  /** The first row's size: measured as long as the row exists, remembered once it is out of view. */
  private findTypical(): { width: number; height: number } {
    const row = this.stock.get(0) ?? (this.typical ? null : this.getRow(0));
    if (row) {
      this.typical = {
        width: row.preferredWidth * Math.abs(row.scaleX),
        height: row.preferredHeight * Math.abs(row.scaleY),
      };
    }
    return this.typical ?? { width: 0, height: 0 };
  }

  // ---- rows

  /** Overridden: gives the row what it shows. */
  protected bindRow(row: Row, index: number): void {
    row.data = this.getItem(index);
  }

  private makeRow(index: number): Row {
    const cls = this.rowClass(index);
    const row = this.stock.take(cls) ?? new cls();
    if (this._itemRendererSkinName) row.skinName = this._itemRendererSkinName;
    this.stock.use(row, index);
    this.putInOrder(row);
    this.bindRow(row, index);
    return row;
  }

  private rowClass(index: number): RowClass {
    const chosen = this.itemRendererFunction?.(this.getItem(index), index) ?? this._itemRenderer;
    return typeof chosen === 'string' ? (classByName<Row>(chosen) as RowClass) : chosen;
  }

  private putInOrder(row: Row): void {
    let at = this.children.length;
    while (at > 0 && !this.isBelow(this.children[at - 1]!, row)) at--;
    // Its own place beneath is about to become free.
    if (row.parent === this && this.children.indexOf(row) < at) at--;
    this.addChildAt(row, at);
  }

  private isBelow(other: DisplayObject, row: Row): boolean {
    const index = (other as Row).itemIndex;
    if (other === row || this.stock.get(index) !== other) return false;
    return this._firstOnTop ? index > row.itemIndex : index < row.itemIndex;
  }

  private dropRows(): void {
    for (const row of this.stock.clear()) this.removeChild(row);
    this.typical = null;
    this.rowSizes.clear();
    this.childChanged();
  }

  // ---- changes of the collection

  protected collectionReplaced(_before: ItemSource | null): void {
    this.refreshRows();
  }

  protected itemsChanged({ change, index }: ItemsEvent): void {
    if (change === 'refresh') return this.refreshRows();
    if (change === 'add') {
      this.stock.insert(index);
      this.rowSizes.insert(index);
    } else if (change === 'remove') {
      this.stock.remove(index);
      this.rowSizes.remove(index);
    } else this.bindAgain(index);
    this.childChanged();
  }

  private refreshRows(): void {
    this.typical = null;
    this.rowSizes.clear();
    this.keepRows(0, this.rowCount);
    for (const row of this.madeRows) this.bindAgain(row.itemIndex);
    this.childChanged();
  }

  private bindAgain(index: number): void {
    const row = this.stock.get(index);
    if (!row) return;
    if (row.constructor === this.rowClass(index)) this.bindRow(row, index);
    else this.stock.free(index);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    datagroup: DataGroup;
  }
}
registerElement('datagroup', DataGroup);
