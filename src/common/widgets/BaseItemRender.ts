import { MovieClip } from '#avatar/MovieClip';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { type DataGroup, type DisplayObject, Ev, Group, type Handler, type StageTouch, Tween } from '#engine';
import { type Done, enter, eRunActionType, move, type Origin } from './rowMotions.ts';

export { eRunActionType } from './rowMotions.ts';

type Point = { x: number; y: number };
const HERE: Point = { x: 0, y: 0 };

/**
 * The row of a list: it shows a record, which it gets as `data`. A row is used for one record after another, so
 * `dataChanged` shows all of the record, also what it lacks.
 *
 * Its life: `initUI` when its skin's children are there, `initData` each time it comes onto the stage, `destroy` when its
 * window closes. What it registers with `addEvent`, `addTouchEvent` and at models ends then by itself.
 *
 * Skins may give it the part `container`, the group that moves when rows come and go; without it the only child moves.
 * It should have a size and no constraints. Clips of `playEffect` play in the part `effGroup`.
 */
export class BaseItemRender<T = unknown> extends BaseUxComponent {
  /** The row's place among the items, written by the list. */
  itemIndex = -1;
  /** A finger presses the row: its states begin with "down". */
  touchCaptured = false;
  protected _data: T | null = null;
  protected _selected = false;
  protected onClickEvent: Handler | null = null;
  /** The entrance that the latest record asked for. */
  protected _bHasEnterEff = eRunActionType.Null;
  /** It begins when the layout has given the row its place. */
  private waitsToEnter = false;
  private clicks: boolean | undefined;

  get data(): T | null {
    return this._data;
  }
  /** The list sets it again when something in the same record has changed. */
  set data(value: T | null) {
    const first = !this._data && value;
    const { runActionType } = (this.list ?? {}) as { runActionType?: eRunActionType };
    this._bHasEnterEff = (first && runActionType) || eRunActionType.Null;
    this._data = value;
    this.updateBindings('data');
    this.dataChanged();
    this.waitsToEnter = this._bHasEnterEff !== eRunActionType.Null;
    if (!this.waitsToEnter) return;
    this.placesDirty = true;
    this.markUpwards();
  }

  /** Shows the record, as far as the skin's bindings don't. */
  protected dataChanged(): void {}

  get selected(): boolean {
    return this._selected;
  }
  set selected(value: boolean) {
    if (this._selected === value) return;
    this._selected = value;
    this.invalidateState();
  }

  override getCurrentState(): string {
    const state = this.touchCaptured ? 'down' : 'up';
    if (!this._selected) return state;
    return this.hasState(`${state}AndSelected`) ? `${state}AndSelected` : 'down';
  }

  get list(): DataGroup | null {
    return this.parent as DataGroup | null;
  }

  /** Where the list's owner answers to taps, its rows sound like buttons, and so does a tab that isn't chosen yet. */
  get clickSound(): boolean | undefined {
    const { list } = this;
    const isTurned = !this._selected && [Ev.CHANGING, Ev.CHANGE].some(type => list?.hasListener(type));
    const answers = list?.hasListener(Ev.ITEM_TAP) || isTurned;
    return this.clicks ?? (answers || undefined);
  }
  set clickSound(on: boolean) {
    this.clicks = on;
  }

  /** On the stage and visible. */
  isShow(): boolean {
    return this.stage !== null && this.visible;
  }

  /** Called when the row is tapped, until it leaves the stage. */
  setClickEvent(callback: Handler | null): void {
    this.onClickEvent = callback;
  }

  protected onClick(event: StageTouch): void {
    this.onClickEvent?.(event);
  }

  protected override onAdded(): void {
    super.onAdded();
    this.addTouchEvent(this, this.onClick);
    this.initData();
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.onClickEvent = null;
    App.TimerMgr.removeAll(this);
  }

  /** Its window has closed: it lets go of everything, and is never used again. */
  destroy(): void {
    this.onClickEvent = null;
    App.TimerMgr.removeAll(this);
    this.listener.destroy();
    App.DisplayUtils.cleanView(this);
  }

  /** Writes every field "lab_<part>" of the record on that part, and shows or hides parts by "visible_<part>". */
  setAttrs(): void {
    for (const [key, value] of Object.entries(this._data ?? {})) {
      const [, kind, name] = /^(visible|lab)_(.+)$/.exec(key) ?? [];
      const part = name && this.part<DisplayObject & { text?: string }>(name);
      if (!part) continue;
      if (kind === 'lab') part.text = String(value);
      else part.visible = Boolean(value);
    }
  }

  // ---- movements

  startFlicker(target: DisplayObject, halfPeriod = 1000): void {
    this.stopFlicker(target);
    App.EffectUtils.startFlicker(target, halfPeriod);
  }

  stopFlicker(target: DisplayObject): void {
    App.EffectUtils.stopFlicker(target);
    target.alpha = 1;
  }

  /** What moves when the row comes or goes; nothing where several children lie side by side. */
  getTweensContainer(): DisplayObject | null {
    return this.part('container') ?? (this.children.length === 1 ? this.children[0]! : null);
  }

  /** Puts the content back after it has moved. */
  reSetPos(): void {
    const content = this.getTweensContainer();
    if (!content) return;
    Tween.removeTweens(content);
    Object.assign(content, { x: 0, y: 0, alpha: 1 });
  }

  /** Out to the side. */
  runHorizontal(done: Done, toRight = false, duration = 200): void {
    const width = this.list?.width ?? this.width;
    move(this.getTweensContainer(), done, tween => tween.to({ x: toRight ? width : -width }, duration).wait(50));
  }

  /** Up and in, the later the further the row is from the centre. */
  runMiddle(centerIndex: number, done?: Done): void {
    move(this.getTweensContainer(), done, (tween, content) => {
      content.alpha = 0;
      return tween.wait(50 * Math.abs(this.itemIndex - centerIndex)).to({ y: -this.height, alpha: 1 }, 200);
    });
  }

  /** Up into the room that removed rows above have left. */
  runUp(startIndex: number, done?: Done, removedIndexes: readonly number[] = []): void {
    const above = removedIndexes.includes(this.itemIndex) ? 0 : removedIndexes.filter(i => i < this.itemIndex).length;
    move(this.getTweensContainer(), done, tween =>
      tween.wait(50 * (this.itemIndex - startIndex)).to({ y: -this.height * above }, 200),
    );
  }

  /** Up and out. */
  runUp2(done?: Done): void {
    move(this.getTweensContainer(), done, tween => tween.to({ y: -this.height, alpha: 0 }, 500));
  }

  runDown2(done?: Done): void {
    move(this.getTweensContainer(), done, tween => tween.to({ alpha: 0 }, 500));
  }

  /** In from the left (1) or the right (2). */
  runMoveInActon(direction: number, done?: Done): void {
    const width = this.list?.width ?? this.width;
    move(this.getTweensContainer(), done, (tween, content) => {
      content.x = direction === 1 ? -width : width;
      return tween.wait(50 * this.itemIndex).to({ x: 0 }, 200);
    });
  }

  /** The rows of a reward list appear one after another, each with a clip. */
  runEffect(_index: number, done?: Done, effectFile: string | null = null, offset = HERE, speed?: number): void {
    const content = this.children.length === 1 ? this.children[0]! : null;
    move(content, done, (tween, shown) => {
      if (shown instanceof Group) this.playEffectInGrp(shown, effectFile, offset, speed);
      shown.alpha = 1;
      return tween.wait(120);
    });
  }

  playEffect(file: string, times = 1): void {
    const group = this.part<Group>('effGroup');
    if (!group) return;
    group.addChild(new MovieClip()).playFile(file, times);
  }

  /** Plays a clip once in the middle of a group. */
  playEffectInGrp(target: Group, file: string | null, offset = HERE, speed = 1): void {
    if (!file) return;
    const holder = new Group();
    holder.horizontalCenter = holder.verticalCenter = 0;
    holder.touchEnabled = holder.touchChildren = false;
    const clip = holder.addChild(new MovieClip());
    Object.assign(clip, { useHitTest: false, rate: speed, horizontalCenter: offset.x, verticalCenter: offset.y });
    target.addChild(holder);
    clip.playFile(file, 1, () => holder.removeFromParent());
  }

  protected override arrange(width: number, height: number): void {
    super.arrange(width, height);
    const content = this.waitsToEnter && this.getTweensContainer();
    this.waitsToEnter = false;
    if (content) enter(content, this._bHasEnterEff, this.itemIndex, this.list as Origin);
  }
}

registerClasses({ BaseItemRender });
