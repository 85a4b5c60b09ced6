import type { DisplayObject } from '../display/DisplayObject.ts';
import type { Group } from '../display/Group.ts';
import { registerLayout } from '../skin/elements.ts';
import type { RowSizes } from './RowSizes.ts';
import type { RowHost, RowLayout } from './rows.ts';
import {
  giveRoom,
  type Settings,
  SpacedLayout,
  type Span,
  setting,
  shareBefore,
  takenHeight,
  takenWidth,
  wholePixels,
} from './spacing.ts';

/**
 * One child after the other. Along the line, percentages share what the other children leave; "justify" makes all
 * children share the line. Across it, percentages count of the whole breadth and "justify" fills it.
 */
abstract class LineLayout extends SpacedLayout implements RowLayout {
  @setting gap = 0;

  /** Knows the length of a list's row before the row is made; NaN leaves it to the row. */
  @setting elementSize: ((index: number, item: unknown) => number) | null = null;

  protected abstract readonly vertical: boolean;
  readonly perLine = 1;
  private span: Span = { after: 0, before: 0 };

  measure(group: Group): { width: number; height: number } {
    let length = -this.gap;
    let breadth = 0;
    for (const child of group.inOrder) {
      if (!child.includeInLayout) continue;
      const width = child.preferredWidth * Math.abs(child.scaleX);
      const height = child.preferredHeight * Math.abs(child.scaleY);
      length += this.gap + (this.vertical ? height : width);
      breadth = Math.max(breadth, this.vertical ? width : height);
    }
    return this.sized(Math.max(0, length), breadth);
  }

  arrange(group: Group, width: number, height: number): void {
    const room = this.room(width, height);
    const breadth = this.breadth(width, height);
    const stretched = this.alignAlong === 'justify';
    const children = group.inOrder.filter(child => child.includeInLayout);

    let left = room - Math.max(0, children.length - 1) * this.gap;
    let percents = 0;
    for (const child of children) {
      const percent = stretched ? 100 : this.percentAlong(child);
      if (Number.isNaN(percent)) {
        this.give(child, Number.NaN, this.lengthAcross(child, breadth));
        left -= this.lengthOf(child);
      } else percents += percent;
    }

    const share = Math.max(0, left) / Math.max(100, percents);
    let at = percents ? 0 : Math.round(Math.max(0, left) * shareBefore(this.alignAlong));
    let widest = 0;
    for (const child of children) {
      const percent = stretched ? 100 : this.percentAlong(child);
      const end = at + percent * share;
      if (!Number.isNaN(percent)) {
        this.give(child, Math.round(end) - Math.round(at), this.lengthAcross(child, breadth));
      }
      this.put(child, Math.round(at), breadth);
      // Whole pixels, without letting what was rounded off add up.
      at = (Number.isNaN(percent) ? at + this.lengthOf(child) : end) + this.gap;
      widest = Math.max(widest, this.breadthOf(child));
    }
    this.tell(group, Math.max(0, at - this.gap), widest);
  }

  stillShows(list: RowHost): boolean {
    const from = (this.vertical ? list.scrollY : list.scrollX) - this.near;
    return from > this.span.after && from < this.span.before;
  }

  measureRows(list: RowHost): { width: number; height: number } {
    const sizes = this.knownSizes(list);
    return this.sized(sizes.total, this.vertical ? list.typicalWidth : list.typicalHeight);
  }

  arrangeRows(list: RowHost, width: number, height: number): void {
    const sizes = this.knownSizes(list);
    const breadth = this.breadth(width, height);
    const from = (this.vertical ? list.scrollY : list.scrollX) - this.near;
    const length = this.vertical ? height : width;
    const to = from + length;

    const first = sizes.indexAt(from);
    let index = first;
    let widest = 0;
    list.keepRows(first, sizes.indexAt(to) + 1);
    // Rows may turn out longer or shorter than they were taken for.
    for (; index < sizes.count && sizes.start(index) < to; index++) {
      const row = list.getRow(index);
      if (!row) continue;
      this.give(row, Number.NaN, this.lengthAcross(row, breadth));
      sizes.see(index, row.includeInLayout ? this.lengthOf(row) : -this.gap);
      this.put(row, sizes.start(index), breadth);
      widest = Math.max(widest, this.breadthOf(row));
    }
    list.keepRows(first, index);
    this.span = spanOf(sizes, first, index, length, this.gap);
    this.tell(list, sizes.total, widest);
  }

  private knownSizes(list: RowHost): RowSizes {
    const sizes = list.rowSizes;
    sizes.prepare(list.rowCount, this.vertical ? list.typicalHeight : list.typicalWidth, this.gap);
    if (sizes.stale) {
      sizes.stale = false;
      for (let i = 0; i < sizes.count; i++) sizes.give(i, this.elementSize?.(i, list.getItem(i)) ?? Number.NaN);
    }
    return sizes;
  }

  // ---- along and across, in either direction

  private get near(): number {
    return this.vertical ? this.paddingTop : this.paddingLeft;
  }

  private get alignAlong() {
    return this.vertical ? this.verticalAlign : this.horizontalAlign;
  }

  private get alignAcross() {
    return this.vertical ? this.horizontalAlign : this.verticalAlign;
  }

  private room(width: number, height: number): number {
    return this.vertical ? height - this.paddingTop - this.paddingBottom : width - this.paddingLeft - this.paddingRight;
  }

  private breadth(width: number, height: number): number {
    return this.vertical ? width - this.paddingLeft - this.paddingRight : height - this.paddingTop - this.paddingBottom;
  }

  private percentAlong(child: DisplayObject): number {
    return this.vertical ? child.percentHeight : child.percentWidth;
  }

  private lengthAcross(child: DisplayObject, breadth: number): number {
    if (this.alignAcross === 'justify') return breadth;
    return Math.round((breadth * (this.vertical ? child.percentWidth : child.percentHeight)) / 100);
  }

  private lengthOf(child: DisplayObject): number {
    return this.vertical ? takenHeight(child) : takenWidth(child);
  }

  private breadthOf(child: DisplayObject): number {
    return this.vertical ? takenWidth(child) : takenHeight(child);
  }

  private give(child: DisplayObject, length: number, breadth: number): void {
    if (this.vertical) giveRoom(child, breadth, length);
    else giveRoom(child, length, breadth);
  }

  private put(child: DisplayObject, at: number, breadth: number): void {
    const aside = Math.round((breadth - this.breadthOf(child)) * shareBefore(this.alignAcross));
    if (this.vertical) child.setLayoutPosition(this.paddingLeft + aside, this.paddingTop + at);
    else child.setLayoutPosition(this.paddingLeft + at, this.paddingTop + aside);
  }

  private sized(length: number, breadth: number): { width: number; height: number } {
    return {
      width: wholePixels((this.vertical ? breadth : length) + this.paddingLeft + this.paddingRight),
      height: wholePixels((this.vertical ? length : breadth) + this.paddingTop + this.paddingBottom),
    };
  }

  private tell(group: Group, length: number, breadth: number): void {
    const size = this.sized(length, breadth);
    group.contentWidth = size.width;
    group.contentHeight = size.height;
  }
}

/** Until a row comes back before the first one or the last one leaves; until the first one leaves or the next comes. */
function spanOf(sizes: RowSizes, first: number, end: number, length: number, gap: number): Span {
  if (end <= first) return { after: 0, before: 0 };
  const back = first > 0 ? sizes.start(first) - gap : Number.NEGATIVE_INFINITY;
  const next = end < sizes.count ? sizes.start(end) - length : Number.POSITIVE_INFINITY;
  return {
    after: Math.max(back, sizes.start(end - 1) - length),
    before: Math.min(sizes.start(first + 1) - gap, next),
  };
}

export class HorizontalLayout extends LineLayout {
  protected get vertical() {
    return false;
  }

  constructor(settings?: Settings<HorizontalLayout>) {
    super();
    Object.assign(this, settings);
  }
}

export class VerticalLayout extends LineLayout {
  protected get vertical() {
    return true;
  }

  constructor(settings?: Settings<VerticalLayout>) {
    super();
    Object.assign(this, settings);
  }
}

declare module '../skin/elements.ts' {
  interface Layouts {
    horizontal: HorizontalLayout;
    vertical: VerticalLayout;
  }
}
registerLayout('horizontal', HorizontalLayout);
registerLayout('vertical', VerticalLayout);
