import type { Row, RowClass } from './DataGroup.ts';

/** A list's rows: in use, by the index of their item, and free for the next item. */
export class RowStock {
  private readonly used: (Row | undefined)[] = [];
  /** Freed by the present change or layout, which may want them back at once. */
  private freed: Row[] = [];
  private hidden: Row[] = [];

  get(index: number): Row | undefined {
    return this.used[index];
  }

  /** The rows in use, in order. */
  get inUse(): Row[] {
    return this.used.filter(row => row !== undefined);
  }

  use(row: Row, index: number): void {
    row.itemIndex = index;
    this.used[index] = row;
  }

  free(index: number): void {
    const row = this.used[index];
    if (row) this.freed.push(row);
    this.used[index] = undefined;
  }

  /** Items came or went: the rows behind them have other indexes. */
  insert(index: number): void {
    this.used.splice(index, 0, undefined);
    this.renumber(index + 1);
  }

  remove(index: number): void {
    this.free(index);
    this.used.splice(index, 1);
    this.renumber(index);
  }

  /** A free row of the class. */
  take(cls: RowClass): Row | undefined {
    const freed = taken(this.freed, cls);
    if (freed) return freed;
    const row = taken(this.hidden, cls);
    if (row) row.visible = true;
    return row;
  }

  /** Hides the free rows, and gives those beyond a number of them, which nobody needs. */
  putAside(most: number): Row[] {
    if (!this.freed.length) return this.freed;
    const rows = [...this.hidden, ...this.freed];
    this.hidden = rows.slice(0, most);
    this.freed = [];
    for (const row of this.hidden) {
      row.visible = false;
      row.itemIndex = -1;
    }
    return rows.slice(most);
  }

  /** Forgets all rows, and gives them. */
  clear(): Row[] {
    const rows = [...this.inUse, ...this.freed, ...this.hidden];
    this.used.length = 0;
    this.freed = [];
    this.hidden = [];
    return rows;
  }

  private renumber(from: number): void {
    for (let i = from; i < this.used.length; i++) {
      const row = this.used[i];
      if (row) row.itemIndex = i;
    }
  }
}

function taken(rows: Row[], cls: RowClass): Row | undefined {
  const at = rows.findLastIndex(row => row.constructor === cls);
  return at < 0 ? undefined : rows.splice(at, 1)[0];
}
