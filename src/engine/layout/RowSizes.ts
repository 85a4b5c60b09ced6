/**
 * Where each row of a line begins, also of those that were never made. A row's length is the one that the list's owner
 * gives, else the one that the row had when it was made, else that of a typical row.
 */
export class RowSizes {
  private readonly given: number[] = [];
  private readonly seen: number[] = [];
  /** `starts[i]` holds for every i up to `summed`. */
  private readonly starts: number[] = [0];
  private summed = 0;
  private typical = 0;
  private gap = 0;
  /** The owner has to be asked again. */
  stale = true;

  get count(): number {
    return this.seen.length;
  }

  /** Takes over what the rows have in common. */
  prepare(count: number, typical: number, gap: number): void {
    if (count !== this.count) {
      this.summed = Math.min(this.summed, count, this.count);
      while (this.count < count) this.insert(this.count);
      this.given.length = count;
      this.seen.length = count;
    }
    if (typical === this.typical && gap === this.gap) return;
    this.typical = typical;
    this.gap = gap;
    this.summed = 0;
  }

  insert(index: number): void {
    this.given.splice(index, 0, Number.NaN);
    this.seen.splice(index, 0, Number.NaN);
    this.summed = Math.min(this.summed, index);
  }

  remove(index: number): void {
    this.given.splice(index, 1);
    this.seen.splice(index, 1);
    this.summed = Math.min(this.summed, index);
  }

  /** Other rows stand there now. */
  clear(): void {
    this.given.length = 0;
    this.seen.length = 0;
    this.summed = 0;
  }

  get(index: number): number {
    const length = this.given[index]!;
    if (!Number.isNaN(length)) return length;
    const seen = this.seen[index]!;
    return Number.isNaN(seen) ? this.typical : seen;
  }

  /** The owner's word; NaN when it leaves the length to the row. */
  give(index: number, length: number): void {
    this.write(this.given, index, length);
  }

  /** What the row itself takes: `-gap` when it stands outside of the layout, so that its gap vanishes too. */
  see(index: number, length: number): void {
    this.write(this.seen, index, length);
  }

  /** The distance of the row's begin from the first one's; `count` gives that of a row after the last. */
  start(index: number): number {
    for (; this.summed < index; this.summed++) {
      this.starts[this.summed + 1] = this.starts[this.summed]! + this.get(this.summed) + this.gap;
    }
    return this.starts[index]!;
  }

  /** All rows with the gaps between them. */
  get total(): number {
    return this.count ? this.start(this.count) - this.gap : 0;
  }

  /** The first row that reaches beyond the position, `count` when none does. */
  indexAt(position: number): number {
    this.start(this.count);
    let low = 0;
    let high = this.count;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.starts[middle]! + this.get(middle) > position) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  private write(table: number[], index: number, length: number): void {
    const before = this.get(index);
    table[index] = length;
    if (this.get(index) !== before) this.summed = Math.min(this.summed, index);
  }
}
