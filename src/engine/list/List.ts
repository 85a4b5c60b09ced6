import type { DisplayObject } from '../display/DisplayObject.ts';
import { EngineEvent } from '../display/Emitter.ts';
import { Ev, type StageTouch } from '../display/events.ts';
import { registerElement } from '../skin/elements.ts';
import type { ItemSource, ItemsEvent } from './Collection.ts';
import { DataGroup, type Row } from './DataGroup.ts';

/** A row was tapped, selected already or not. */
export class ItemTap<T = unknown> extends EngineEvent {
  constructor(
    readonly item: T,
    readonly itemIndex: number,
    readonly row: Row,
  ) {
    super(Ev.ITEM_TAP);
  }
}

/**
 * A data group of which the player selects an item by tapping its row.
 *
 * `Ev.CHANGING` asks first: `selectedIndex` already gives the new item then, and a listener refuses it with
 * `preventDefault()`. `Ev.CHANGE` and `Ev.ITEM_TAP` follow. A selection made by the program tells nobody.
 */
export class List extends DataGroup {
  private _selectedIndex = -1;
  private _requireSelection = false;
  /** The selected item, to be found again after a refresh. */
  private chosen: unknown;

  constructor() {
    super();
    // Heard when the rows' own listeners have let the tap pass.
    this.on(Ev.TAP, this.tapped, this);
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(value: number) {
    if (value < 0 && this._requireSelection && this.rowCount) return;
    this.select(Math.max(-1, value));
  }

  get selectedItem(): unknown {
    return this.getItem(this._selectedIndex);
  }
  set selectedItem(value: unknown) {
    this.selectedIndex = this.collection?.getItemIndex(value) ?? -1;
  }

  /** As long as there are items, one of them is selected. */
  get requireSelection(): boolean {
    return this._requireSelection;
  }
  set requireSelection(value: boolean) {
    this._requireSelection = value;
    this.selectNeeded();
  }

  /** The rows take touches, the room between them belongs to what lies beneath. */
  protected override touchedByDefault(): boolean {
    return false;
  }

  protected override bindRow(row: Row, index: number): void {
    row.selected = index === this._selectedIndex;
    super.bindRow(row, index);
  }

  protected override collectionReplaced(before: ItemSource | null): void {
    // A selection made before there were any items waits for them.
    if (before) this._selectedIndex = -1;
    this.selectNeeded();
    super.collectionReplaced(before);
  }

  protected override itemsChanged(event: ItemsEvent): void {
    const { change, index } = event;
    const selected = this._selectedIndex;
    if (change === 'add' && index <= selected && selected < this.rowCount - 1) this._selectedIndex++;
    if (change === 'remove' && index < selected) this._selectedIndex--;
    if (change === 'remove' && index === selected) this._selectedIndex = -1;
    if (change === 'refresh') this._selectedIndex = this.findAgain();
    else this.chosen = this.selectedItem;
    super.itemsChanged(event);
    this.selectNeeded();
  }

  /** After a refresh: where the selected item stands now, or what took its place. */
  private findAgain(): number {
    const found = this.chosen === undefined ? -1 : this.collection!.getItemIndex(this.chosen);
    if (found >= 0) return found;
    return this._selectedIndex < this.rowCount ? this._selectedIndex : -1;
  }

  private selectNeeded(): void {
    if (this._requireSelection && this._selectedIndex < 0 && this.rowCount) this.select(0);
  }

  private select(index: number): void {
    this._selectedIndex = index;
    this.chosen = this.selectedItem;
    for (const row of this.madeRows) row.selected = row.itemIndex === index;
  }

  private tapped(event: StageTouch): void {
    let row: DisplayObject | null = event.target;
    while (row && row.parent !== this) row = row.parent;
    const index = (row as Row | null)?.itemIndex ?? -1;
    if (!row || index < 0) return;
    const item = this.getItem(index);
    this.choose(index);
    this.emit(new ItemTap(item, index, row as Row));
  }

  private choose(index: number): void {
    const before = this._selectedIndex;
    if (index === before) return;
    this._selectedIndex = index;
    const allowed = this.emit(Ev.CHANGING);
    // A listener may also have made another choice itself.
    if (this._selectedIndex !== index) return;
    this.select(allowed ? index : before);
    if (allowed) this.emit(Ev.CHANGE);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    list: List;
  }
}
registerElement('list', List);
