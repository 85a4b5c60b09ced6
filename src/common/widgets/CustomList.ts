import { registerClasses } from '#core/classes';
import { UxUtils } from '#core/stage/UxUtils';
import { TimerMgr } from '#core/time/TimerMgr';
import { List, Scroller, type ScrollPolicy } from '#engine';
import type { BaseItemRender } from './BaseItemRender.ts';
import { eRunActionType } from './rowMotions.ts';

export enum CustomListMoveInType {
  Left = 1,
  Right = 2,
}

/** Between the removal of one row and the next, and from the last one to the rows that move up. */
const STAGGER = 250;
const BEFORE_MOVING_UP = 100;

/**
 * A list whose rows come in with a movement, and leave with one when what they showed is gone. While they move, the list
 * takes neither touches nor new items: the latest ones show when it rests.
 */
export class CustomList extends List {
  moveInType = CustomListMoveInType.Left;
  /** What rows do that get their first record. */
  runActionType = eRunActionType.EnterEff1;
  /** For `EnterEff2`: the row from which the others spread, and how far. */
  initIndex = 0;
  initHeight = 0;
  running = false;

  private lastData: readonly unknown[] = [];
  /** The row that leaves. */
  private listenIndex: number | undefined;
  private indexArr: readonly number[] = [];
  private readonly movedRows = new Set<BaseItemRender>();
  private policy: ScrollPolicy | null = null;

  /** Shows items in place of the present ones, which keep their rows as far as they can. */
  set source(items: readonly unknown[]) {
    this.lastData = items;
    UxUtils.setList(this, items);
  }

  /**
   * Shows new items. Rows that get their first record come in the given way. When the selected row shows another record
   * than before, its old content leaves to the side; `removedIndexes` names several rows that leave.
   */
  updateSource(
    items: readonly unknown[],
    actionType = eRunActionType.EnterEff1,
    initIndex = 0,
    initHeight = 0,
    removedIndexes: readonly number[] = [],
  ): void {
    this.runActionType = actionType;
    this.initIndex = initIndex;
    this.initHeight = initHeight;
    this.indexArr = removedIndexes;
    const before = this.lastData;
    this.lastData = [...items];
    if (this.running) return;
    if (actionType && removedIndexes.length) return this.removeRows(removedIndexes);
    this.listenIndex = this.selectedIndex;
    const old = before[this.listenIndex];
    if (actionType && old && old !== items[this.listenIndex]) return this.removeRow(this.listenIndex);
    this.source = this.lastData;
    TimerMgr.getInstance().remove(this.endEntrance, this);
    TimerMgr.getInstance().delayFrame(3, this.endEntrance, this);
  }

  private endEntrance(): void {
    this.runActionType = eRunActionType.Null;
  }

  /** All rows but one leave: those above it upwards. */
  runMoveOutActon1(index: number): void {
    for (const row of this.rows) {
      if (row.itemIndex < index) row.runUp2();
      if (row.itemIndex > index) row.runDown2();
    }
  }

  runMoveInActon(): void {
    if (this.running) return;
    this.lock();
    this.runActionType = eRunActionType.Null;
    this.moveRows(this.rows, (row, done) => row.runMoveInActon(this.moveInType, done));
  }

  private get rows(): BaseItemRender[] {
    return this.madeRows as BaseItemRender[];
  }

  private removeRow(index: number): void {
    const row = this.rows.find(r => r.itemIndex === index);
    if (!row) {
      this.source = this.lastData;
      return;
    }
    this.lock();
    this.movedRows.add(row);
    row.runHorizontal(() => this.moveUp(index));
  }

  private removeRows(indexes: readonly number[]): void {
    this.lock();
    const waiting = [...indexes];
    const removeNext = () => {
      const row = this.rows.find(r => r.itemIndex === waiting[0]);
      waiting.shift();
      if (row) this.movedRows.add(row);
      row?.runHorizontal(null);
      if (!waiting.length)
        TimerMgr.getInstance().doTimer(BEFORE_MOVING_UP, 1, () => this.moveUp(this.listenIndex), this);
    };
    removeNext();
    if (waiting.length) TimerMgr.getInstance().doTimer(STAGGER, waiting.length, removeNext, this);
  }

  /** The rows below take the room of those that have left. */
  private moveUp(start: number | undefined): void {
    const below = start === undefined ? [] : this.rows.filter(row => row.itemIndex > start);
    this.moveRows(below, (row, done) => row.runUp(start!, done, this.indexArr));
  }

  /** The list rests when the last row does: the last that exists, as rows out of view don't. */
  private moveRows(rows: readonly BaseItemRender[], run: (row: BaseItemRender, done?: () => void) => void): void {
    const last = rows.at(-1);
    if (!last) return this.finish();
    for (const row of rows) this.movedRows.add(row);
    for (const row of rows) run(row, row === last ? () => this.finish() : undefined);
  }

  private lock(): void {
    this.running = true;
    this.touchChildren = false;
    if (!(this.parent instanceof Scroller)) return;
    this.policy = this.parent.scrollPolicyY;
    this.parent.scrollPolicyY = 'off';
  }

  private finish(): void {
    if (this.policy && this.parent instanceof Scroller) this.parent.scrollPolicyY = this.policy;
    this.policy = null;
    for (const row of this.movedRows) row.reSetPos();
    this.movedRows.clear();
    this.running = false;
    this.source = this.lastData;
    this.touchChildren = true;
  }

  /** Nothing moves off the stage: what was under way is done when the list comes back. */
  protected override onRemoved(): void {
    super.onRemoved();
    TimerMgr.getInstance().removeAll(this);
    if (this.running) this.finish();
  }
}

registerClasses({ CustomList });
