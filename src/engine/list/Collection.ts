import { Emitter, EngineEvent } from '../display/Emitter.ts';
import { Ev } from '../display/events.ts';

/** What a list can show: a `Collection`, or anything else in order that tells of its changes by an `ItemsEvent`. */
export interface ItemSource<T = unknown> extends Emitter {
  readonly length: number;
  getItemAt(index: number): T | undefined;
  getItemIndex(item: T): number;
}

/** "update": the same item, but something in it has changed. "refresh": anything may be different. */
export type ItemsChange = 'add' | 'remove' | 'replace' | 'update' | 'refresh';

export class ItemsEvent extends EngineEvent {
  constructor(
    readonly change: ItemsChange,
    readonly index = -1,
    readonly item?: unknown,
  ) {
    super(Ev.ITEMS);
  }
}

/** The items of a list. Changed in place, it keeps the list's rows, its scroll position and its selection. */
export class Collection<T = unknown> extends Emitter implements ItemSource<T> {
  private items: T[];

  constructor(items: readonly T[] = []) {
    super();
    this.items = [...items];
  }

  get length(): number {
    return this.items.length;
  }

  getItemAt(index: number): T | undefined {
    return this.items[index];
  }

  getItemIndex(item: T): number {
    return this.items.indexOf(item);
  }

  add(item: T): void {
    this.addAt(item, this.items.length);
  }

  /** An index outside of the items stands for the end. */
  addAt(item: T, index: number): void {
    const at = index < 0 || index > this.items.length ? this.items.length : index;
    this.items.splice(at, 0, item);
    this.tell('add', at, item);
  }

  removeAt(index: number): T | undefined {
    if (!(index in this.items)) return undefined;
    const [item] = this.items.splice(index, 1);
    this.tell('remove', index, item);
    return item;
  }

  replaceAt(item: T, index: number): void {
    if (!(index in this.items)) return;
    this.items[index] = item;
    this.tell('replace', index, item);
  }

  /** Has the row of the index drawn again. */
  updateAt(index: number): void {
    if (index in this.items) this.tell('update', index, this.items[index]);
  }

  /** Other items, all at once. */
  reset(items: readonly T[] = []): void {
    this.items = [...items];
    this.refresh();
  }

  /** Has everything drawn again. */
  refresh(): void {
    this.tell('refresh');
  }

  toArray(): T[] {
    return [...this.items];
  }

  private tell(change: ItemsChange, index?: number, item?: T): void {
    this.emit(new ItemsEvent(change, index, item));
  }
}
