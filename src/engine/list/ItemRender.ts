import { registerElement } from '../skin/elements.ts';
import { Component } from '../ui/Component.ts';
import type { DataGroup } from './DataGroup.ts';

/** The plain row of a list: a skin whose parts are bound to `data`, with the states "up" and "down" (selected). */
export class ItemRender<T = unknown> extends Component {
  /** The row's place among the items; -1 outside of a list. */
  itemIndex = -1;
  private _data: T | null = null;
  private _selected = false;

  get data(): T | null {
    return this._data;
  }
  /** Comes again when something in the same item has changed. */
  set data(value: T | null) {
    this._data = value;
    this.updateBindings('data');
    this.dataChanged();
  }

  get selected(): boolean {
    return this._selected;
  }
  set selected(value: boolean) {
    if (this._selected === value) return;
    this._selected = value;
    this.invalidateState();
  }

  get list(): DataGroup | null {
    return this.parent as DataGroup | null;
  }

  override getCurrentState(): string {
    return this._selected ? 'down' : 'up';
  }

  /** Overridden: shows what bindings can't. */
  protected dataChanged(): void {}
}

declare module '../skin/elements.ts' {
  interface Elements {
    row: ItemRender;
  }
}
registerElement('row', ItemRender);
