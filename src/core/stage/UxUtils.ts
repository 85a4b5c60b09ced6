import {
  Collection,
  type DataGroup,
  type DisplayObject,
  HorizontalLayout,
  List,
  type Scroller,
  TileLayout,
  Tween,
  VerticalLayout,
} from '#engine';
import { ScrollBarType } from './ScrollBarType.ts';

const { VScrollBar, HScrollBar } = ScrollBarType;

type Maybe<T> = T | null | undefined;
type Callback<A extends unknown[] = []> = Maybe<(...args: A) => void>;

/** Fills lists and moves scrollers. */
export class UxUtils {
  // ---- items

  /**
   * Shows exactly these items. The list's collection is changed in place, so that rows, scroll position and selection
   * survive, and a staggered fill under way ends.
   */
  static setList<T>(list: Maybe<DataGroup>, items: Maybe<readonly T[]>): void {
    if (!list || !items) return;
    Tween.removeTweens(list);
    list.collection ??= new Collection();
    UxUtils.replaceAC(list.collection as Collection<T>, items);
  }

  /** Makes the collection hold these items; with `refresh` the rows of the same items are drawn again. */
  static replaceAC<T>(collection?: Collection<T> | null, items?: readonly T[] | null, refresh = true): Collection<T> {
    const target = collection ?? new Collection<T>();
    const next = items ?? [];
    while (target.length > next.length) target.removeAt(next.length);
    for (const [i, item] of next.entries()) UxUtils.updateItem(target, item, i, refresh);
    return target;
  }

  static updateItem<T>(collection: Collection<T>, item: T, index: number, refresh = true): Collection<T> {
    if (index >= collection.length) collection.add(item);
    else if (collection.getItemAt(index) !== item) collection.replaceAt(item, index);
    else if (refresh) collection.updateAt(index);
    return collection;
  }

  /** Adds one item every 100 ms, each row fading in. `onIndex` is called when the item of `index` has been added. */
  static delaySetList<T>(
    list: Maybe<DataGroup>,
    items: readonly T[] | null = [],
    done?: Callback,
    doneThis?: unknown,
    index?: number,
    onIndex?: Callback,
    onIndexThis?: unknown,
  ): void {
    if (!list || !items) return;
    const collection = new Collection<T>();
    list.collection = collection;
    Tween.removeTweens(list);
    const steps = Tween.get(list);
    items.forEach((item, i) => {
      steps.wait(100).call(() => {
        collection.add(item);
        list.validateNow();
        const row = list.madeRows.find(r => r.itemIndex === i);
        if (row) fadeIn(row);
        if (i === index && onIndexThis) onIndex?.call(onIndexThis);
      });
    });
    if (done) steps.call(done, doneThis);
  }

  // ---- scrolling

  static getScrollDisplayArea(scroller: Maybe<Scroller>, axis = HScrollBar): number {
    return (axis === HScrollBar ? scroller?.width : axis === VScrollBar ? scroller?.height : 0) ?? 0;
  }

  static getScrollPosition(scroller: Maybe<Scroller>, axis = HScrollBar): number {
    return (axis === HScrollBar ? scroller?.viewport?.scrollX : scroller?.viewport?.scrollY) ?? 0;
  }

  /** The position at which the content's end shows. */
  static getScrollBottomPosition(scroller: Maybe<Scroller>, axis = VScrollBar): number {
    // Items set just now count.
    scroller?.validateNow();
    return (axis === HScrollBar ? scroller?.maxScrollX : axis === VScrollBar ? scroller?.maxScrollY : 0) ?? 0;
  }

  static scrollIsBottom(scroller: Maybe<Scroller>, axis = VScrollBar): boolean {
    if (!scroller) return false;
    return UxUtils.getScrollPosition(scroller, axis) >= UxUtils.getScrollBottomPosition(scroller, axis);
  }

  static scrollToBottom(scroller: Maybe<Scroller>, axis = VScrollBar): void {
    if (scroller) jump(scroller, UxUtils.getScrollBottomPosition(scroller, axis), axis);
  }

  /** Where the row of the index begins; all rows are taken to be as large as the first. */
  static getScrollPos2Index(
    scroller: Maybe<Scroller>,
    list: Maybe<DataGroup>,
    index: number,
    axis = VScrollBar,
  ): { pos: number; maxPosition: number } | undefined {
    if (!scroller || !list) return undefined;
    const at = Math.max(0, Math.min(index, list.rowCount - 1));
    const maxPosition = UxUtils.getScrollBottomPosition(scroller, axis);
    const first = list.getRow(0);
    if (!first) return undefined;
    scroller.stop();
    const [line, gap] = lineOf(list, at, axis);
    return { pos: ((axis === HScrollBar ? first.width : first.height) + gap) * line, maxPosition };
  }

  static scrollToIndex(
    scroller: Maybe<Scroller>,
    list: Maybe<DataGroup>,
    index: number,
    select = false,
    axis = VScrollBar,
    animate = false,
  ): void {
    const found = UxUtils.getScrollPos2Index(scroller, list, index, axis);
    if (!found) return;
    const target = Math.min(found.pos, found.maxPosition);
    const viewport = scroller!.viewport;
    if (!animate || !viewport) jump(scroller!, target, axis);
    else
      Tween.get(viewport)
        .wait(50)
        .to(axis === HScrollBar ? { scrollX: target } : { scrollY: target }, 200);
    if (select && list instanceof List) list.selectedIndex = index;
  }

  // ---- pages, each as long as what the scroller shows

  static getScrollPage(scroller: Maybe<Scroller>, axis = HScrollBar): number {
    return pagesIn(UxUtils.getScrollPosition(scroller, axis), scroller, axis);
  }

  /** The number of the last page. */
  static getScrollTotalPage(scroller: Maybe<Scroller>, axis = HScrollBar): number {
    return pagesIn(UxUtils.getScrollBottomPosition(scroller, axis), scroller, axis);
  }

  static scrollToPage(scroller: Maybe<Scroller>, page: number, axis = HScrollBar): void {
    if (!scroller || page < 0) return;
    const last = UxUtils.getScrollTotalPage(scroller, axis);
    jump(scroller, UxUtils.getScrollDisplayArea(scroller, axis) * Math.min(page, last), axis);
  }

  static scrollTurnPage(scroller: Maybe<Scroller>, backwards = false, axis = HScrollBar): void {
    UxUtils.scrollToPage(scroller, UxUtils.getScrollPage(scroller, axis) + (backwards ? -1 : 1), axis);
  }

  // ---- rows

  /** Every row is drawn above the rows that follow it. */
  static changeDataGroupCellHierarchy(list: Maybe<DataGroup>): void {
    if (!list) return;
    list.virtual = false;
    list.firstOnTop = true;
  }

  /** Shows the objects in view, widened by the margins, and hides the others; `onVisible` gets each index in view, in a list. */
  static updateItemsInViewport(
    scroller: Maybe<Scroller>,
    items: readonly Maybe<DisplayObject>[],
    before = 0,
    after = 0,
    onVisible?: Callback<[index: [number]]>,
    receiver?: unknown,
  ): void {
    const viewport = scroller?.viewport;
    if (!viewport) return;
    const { scrollX, scrollY, width, height } = viewport;
    items.forEach((item, i) => {
      if (!item) return;
      const beside = item.x < scrollX - before || item.x >= scrollX + width + after;
      const aboveOrBelow = item.y + item.height < scrollY - before || item.y > scrollY + height + after;
      item.visible = !beside && !aboveOrBelow;
      if (item.visible) onVisible?.call(receiver, [i]);
    });
  }

  /** Rows of their own sizes, which the list needs to know before it makes them. */
  static setListOfUnequalElementSize<T>(list: Maybe<DataGroup>, sizeOf: (index: number, item: T) => number): void {
    const layout = list?.virtual && list.layout;
    if (!(layout instanceof VerticalLayout || layout instanceof HorizontalLayout)) return;
    layout.elementSize = (index, item) => sizeOf(index, item as T);
  }

  // ---- a list's parent, as large as few items need

  static adjustTileLayoutListWidthHeight(
    list: Maybe<DataGroup>,
    items: readonly unknown[],
    size: { width: number; height?: number },
  ): void {
    const layout = list?.layout;
    if (!list?.parent || !(layout instanceof TileLayout) || items.length >= layout.columnCount) return;
    const gaps = Math.max(0, items.length - 1) * layout.horizontalGap;
    list.parent.width = size.width * items.length + gaps + layout.paddingLeft + layout.paddingRight;
    if (size.height) list.parent.height = size.height + layout.paddingTop + layout.paddingBottom;
  }

  /** A fractional `maxCount` shows a part of the last item. */
  static adjustLineLayoutListWidthHeight(
    list: Maybe<DataGroup>,
    items: readonly unknown[],
    { width, height, maxCount, type }: { width: number; height: number; maxCount: number; type: ScrollBarType },
  ): void {
    const layout = list?.layout;
    if (!list?.parent || !(layout instanceof VerticalLayout || layout instanceof HorizontalLayout)) return;
    const count = Math.min(items.length, maxCount);
    const gaps = Math.max(0, Math.ceil(count) - 1) * layout.gap;
    if (type === HScrollBar) list.parent.width = width * count + gaps;
    else list.parent.height = height * count + gaps;
  }
}

function fadeIn(row: DisplayObject): void {
  row.alpha = 0;
  Tween.get(row, { override: true }).to({ alpha: 1 }, 400);
}

function jump(scroller: Scroller, position: number, axis: ScrollBarType): void {
  scroller.stop();
  if (!scroller.viewport) return;
  if (axis === HScrollBar) scroller.viewport.scrollX = position;
  else scroller.viewport.scrollY = position;
}

function pagesIn(length: number, scroller: Maybe<Scroller>, axis: ScrollBarType): number {
  const page = UxUtils.getScrollDisplayArea(scroller, axis);
  return page > 0 ? Math.trunc(length / page) : 0;
}

/** The row's number in the direction of scrolling, and the gap between two of them. */
function lineOf(list: DataGroup, index: number, axis: ScrollBarType): [line: number, gap: number] {
  const { layout } = list;
  if (!(layout instanceof TileLayout)) return [index, (layout as VerticalLayout).gap ?? 0];
  if (axis === HScrollBar) return [Math.floor(index / Math.max(1, layout.rowCount)), layout.horizontalGap];
  if (!layout.requestedColumnCount) console.warn('TileLayout未设置列数');
  return [Math.floor(index / Math.max(1, layout.columnCount)), layout.verticalGap];
}
