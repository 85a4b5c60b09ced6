import type { DisplayObject } from '../display/DisplayObject.ts';
import { Ev } from '../display/events.ts';
import { Group } from '../display/Group.ts';
import { VerticalLayout } from '../layout/LineLayout.ts';
import { RowSizes } from '../layout/RowSizes.ts';
import { placesRows, type RowHost, type RowLayout } from '../layout/rows.ts';
import { classByName, registerElement } from '../skin/elements.ts';
import { Collection, type ItemSource, type ItemsEvent } from './Collection.ts';
import { ItemRender } from './ItemRender.ts';
import { Scroller } from './Scroller.ts';

/** What a list puts up for an item. It stands in the list before it gets its item, so its parent is the list. */
export interface Row extends DisplayObject {
  data: unknown;
  selected?: boolean;
  itemIndex: number;
  skinName?: string;
}
export type RowClass = new () => Row;

/** Shows a row for every item of a collection; in a scroller only for those in view, which it uses again and again. */
export class DataGroup extends Group implements RowHost {
  /** Also by the name under which the class is registered. */
  private _itemRenderer: RowClass | string = ItemRender;
  private _itemRendererSkinName = '';
  /** Chooses a class, or its name, for each item; what it leaves open is up to `itemRenderer`. */
  itemRendererFunction: ((item: unknown, index: number) => RowClass | string | undefined) | null = null;

  private _collection: ItemSource | null = null;
  private _virtual = true;
  private _firstOnTop = false;

  /** By index; those out of view have none. */
  private readonly rows: (Row | undefined)[] = [];
  /** Rows without an item: freed in the present layout, and kept hidden for the next one. */
  private freed: Row[] = [];
  private idle: Row[] = [];
  /** The rows are being made and placed by a layout, which needs no telling of it. */
  private layingOut = false;

  readonly rowSizes = new RowSizes();
  private typical: { width: number; height: number } | null = null;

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

  get itemRenderer(): RowClass | string {
    return this._itemRenderer;
  }
  set itemRenderer(value: RowClass | string) {
    if (this._itemRenderer === value) return;
    this._itemRenderer = value;
    this.dropRows();
  }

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
    for (const row of this.rows) if (row) this.putInOrder(row);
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
    return (this.rows[index] ?? this.makeRow(index)) as T;
  }

  /** The rows that exist. */
  get madeRows(): Row[] {
    return this.rows.filter(row => row !== undefined);
  }

  // ---- what layouts ask for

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
    for (const row of this.madeRows) {
      if (row.itemIndex >= first && row.itemIndex < end) continue;
      this.rows[row.itemIndex] = undefined;
      this.freed.push(row);
    }
  }

  override childChanged(): void {
    if (this.layingOut) return this.markUpwards();
    this.rowSizes.stale = true;
    super.childChanged();
  }

  protected override scrolled(): void {
    if (this.rowLayout) {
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
    // The next scrolled pixel may bring a line more into view.
    this.quietly(() => this.putAside(layout ? layout.perLine + 1 : 0));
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

  /** Outside of a scroller everything is in view. */
  private get rowLayout(): RowLayout | null {
    return this._virtual && this.parent instanceof Scroller && placesRows(this.layout) ? this.layout : null;
  }

  // ---- rows

  /** Overridden: gives the row what it shows. */
  protected bindRow(row: Row, index: number): void {
    row.itemIndex = index;
    row.data = this.getItem(index);
  }

  private makeRow(index: number): Row {
    const cls = this.rowClass(index);
    const row = take(this.freed, cls) ?? this.wake(take(this.idle, cls)) ?? new cls();
    if (this._itemRendererSkinName) row.skinName = this._itemRendererSkinName;
    row.itemIndex = index;
    this.rows[index] = row;
    this.putInOrder(row);
    this.bindRow(row, index);
    return row;
  }

  private rowClass(index: number): RowClass {
    const chosen = this.itemRendererFunction?.(this.getItem(index), index) ?? this._itemRenderer;
    return typeof chosen === 'string' ? (classByName<Row>(chosen) as RowClass) : chosen;
  }

  private wake(row: Row | undefined): Row | undefined {
    if (row) row.visible = true;
    return row;
  }

  /** Hides the rows that nobody took, and parts with those beyond a few. */
  private putAside(most: number): void {
    for (const row of this.freed) {
      row.itemIndex = -1;
      if (this.idle.length < most) {
        row.visible = false;
        this.idle.push(row);
      } else this.removeChild(row);
    }
    this.freed.length = 0;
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
    if (other === row || this.rows[index] !== other) return false;
    return this._firstOnTop ? index > row.itemIndex : index < row.itemIndex;
  }

  private dropRows(): void {
    for (const row of [...this.madeRows, ...this.freed, ...this.idle]) this.removeChild(row);
    this.rows.length = 0;
    this.freed.length = 0;
    this.idle.length = 0;
    this.typical = null;
    this.rowSizes.clear();
    this.childChanged();
  }

  /** The first row's size: measured anew as long as it exists, remembered once it is out of view. */
  private findTypical(): { width: number; height: number } {
    const row = this.rows[0] ?? (this.typical ? null : this.getRow(0));
    if (row) {
      this.typical = {
        width: row.preferredWidth * Math.abs(row.scaleX),
        height: row.preferredHeight * Math.abs(row.scaleY),
      };
    }
    return this.typical ?? { width: 0, height: 0 };
  }

  // ---- changes of the collection

  protected collectionReplaced(_before: ItemSource | null): void {
    this.refreshRows();
  }

  protected itemsChanged({ change, index }: ItemsEvent): void {
    if (change === 'refresh') return this.refreshRows();
    if (change === 'add') {
      this.rows.splice(index, 0, undefined);
      this.rowSizes.insert(index);
      this.renumber(index + 1);
    } else if (change === 'remove') {
      const [row] = this.rows.splice(index, 1);
      if (row) this.freed.push(row);
      this.rowSizes.remove(index);
      this.renumber(index);
    } else this.rebind(index);
    this.childChanged();
  }

  private refreshRows(): void {
    this.typical = null;
    this.rowSizes.clear();
    this.keepRows(0, this.rowCount);
    this.rows.length = this.rowCount;
    for (const row of this.madeRows) this.rebind(row.itemIndex);
    this.childChanged();
  }

  /** The item of a row has changed, or another one has taken its place. */
  private rebind(index: number): void {
    const row = this.rows[index];
    if (!row) this.rowSizes.see(index, Number.NaN);
    else if (row.constructor === this.rowClass(index)) this.bindRow(row, index);
    else {
      this.rows[index] = undefined;
      this.freed.push(row);
    }
  }

  private renumber(from: number): void {
    for (let i = from; i < this.rows.length; i++) {
      const row = this.rows[i];
      if (row) row.itemIndex = i;
    }
  }
}

function take(rows: Row[], cls: RowClass): Row | undefined {
  const at = rows.findLastIndex(row => row.constructor === cls);
  return at < 0 ? undefined : rows.splice(at, 1)[0];
}

declare module '../skin/elements.ts' {
  interface Elements {
    datagroup: DataGroup;
  }
}
registerElement('datagroup', DataGroup);
