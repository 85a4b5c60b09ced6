import { RES_DIR_MC } from '#core/res/directories';
import { UxUtils } from '#core/stage/UxUtils';
import { TimerMgr } from '#core/time/TimerMgr';
import { Emitter, type List, Scroller, type ScrollPolicy, TileLayout } from '#engine';
import type { BaseItemRender } from './BaseItemRender.ts';

const SPARKLE = `${RES_DIR_MC}eff_slot`;

/** Lets the rows of a reward list appear one after another, each with a clip. */
export class GiftBagEffect4List extends Emitter {
  static readonly EVENT_RUN_ACTION_END = 'runActionEnd';

  /** The rows are appearing. An owner that closes sets it to false. */
  running = false;
  /** At the end the list goes back to its first row. */
  backToTop = false;
  private lastData: readonly unknown[] = [];
  private offsetXY = { x: 0, y: -10 };
  private frameRate = 2;
  /** The row that is appearing. */
  private listenIndex = 0;
  private policies: { x: ScrollPolicy; y: ScrollPolicy } | null = null;
  private readonly played = new Set<BaseItemRender>();

  constructor(private readonly listItem: List) {
    super();
    UxUtils.setList(listItem, []);
  }

  /** Shows items. Those that come while others appear wait, and are there at the end. `speed` is that of the clip. */
  updateSource(items: readonly unknown[], offset = { x: 0, y: -10 }, speed = 2): void {
    this.lastData = [...items];
    if (this.running) return;
    this.listItem.visible = false;
    this.offsetXY = offset;
    this.frameRate = speed;
    this.listenIndex = 0;
    const timer = TimerMgr.getInstance();
    // Asked twice before the first row appears, it begins once, with the latest items.
    timer.remove(this.fill, this);
    timer.remove(this.start, this);
    timer.delayFrame(1, this.fill, this);
  }

  private fill(): void {
    UxUtils.setList(this.listItem, this.lastData);
    this.hideFollowing();
    TimerMgr.getInstance().delayFrame(2, this.start, this);
  }

  private start(): void {
    const { listItem } = this;
    const first = this.rowAt(0);
    if (!first) return;
    listItem.visible = true;
    listItem.touchChildren = false;
    this.running = true;
    const { scroller } = this;
    if (scroller) {
      this.policies = { x: scroller.scrollPolicyX, y: scroller.scrollPolicyY };
      scroller.scrollPolicyX = scroller.scrollPolicyY = 'off';
    }
    this.hideFollowing();
    this.play(first);
  }

  private next(): void {
    if (!this.running) return;
    const row = this.rowAt(++this.listenIndex);
    if (!row) {
      this.end();
      this.emit(GiftBagEffect4List.EVENT_RUN_ACTION_END);
      return;
    }
    this.play(row);
    const { listItem, scroller } = this;
    const { layout } = listItem;
    if (listItem.virtual || !scroller?.viewport || !(layout instanceof TileLayout)) return;
    if (this.listenIndex % layout.columnCount === 0) UxUtils.scrollToIndex(scroller, listItem, this.listenIndex + 1);
  }

  private play(row: BaseItemRender): void {
    this.played.add(row);
    row.runEffect(this.listenIndex, () => this.next(), SPARKLE, this.offsetXY, this.frameRate);
  }

  private end(): void {
    const { scroller, policies, listItem } = this;
    if (scroller && policies) {
      scroller.scrollPolicyX = policies.x;
      scroller.scrollPolicyY = policies.y;
    }
    this.policies = null;
    listItem.touchChildren = true;
    for (const row of this.played) row.reSetPos();
    this.played.clear();
    this.running = false;
    UxUtils.setList(listItem, this.lastData);
    if (this.backToTop) UxUtils.scrollToIndex(scroller, listItem, 0);
  }

  private hideFollowing(): void {
    for (const row of this.listItem.madeRows as BaseItemRender[]) {
      const content = row.itemIndex > this.listenIndex && row.getTweensContainer();
      if (content) content.alpha = 0;
    }
  }

  private rowAt(index: number): BaseItemRender | undefined {
    return this.listItem.madeRows.find(row => row.itemIndex === index) as BaseItemRender | undefined;
  }

  private get scroller(): Scroller | null {
    const { parent } = this.listItem;
    return parent instanceof Scroller ? parent : null;
  }
}
