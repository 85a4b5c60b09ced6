/*
 * Ties a group's events and timers to its time on the stage. The constructor and `onAdded` take a
 * `BaseListener` from the pool; `onRemoved` drops the timers and gives the listener back through
 * `destroy`, so events have to be added anew at each entry, after `bindListener`. Without a
 * listener the event methods do nothing, as they go through `_listener?.`.
 */
import { type Emitter, Group, type Handler } from '#engine';
import { BaseListener, type IBaseListener } from '../ctrl/BaseListener.ts';
import type { BaseModel } from '../ctrl/BaseModel.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { DisplayUtils } from '../utils/DisplayUtils.ts';

/** A group that builds its content in `initUI` each time that it is put on the stage, and is emptied when it leaves. */
export class BaseSpriteView extends Group implements IBaseListener {
  private _listener: BaseListener | null = null;

  constructor() {
    super();
    this.bindListener();
  }

  /**
   * Returns early while a listener is held, so the constructor's call and the first `onAdded`
   * share one from the pool.
   */
  bindListener(): void {
    if (this._listener) return;
    this._listener = ObjectPool.pop(BaseListener);
    this._listener.bindDisplayObj(this);
  }

  protected initData(): void {}

  protected initUI(): void {}

  isShow(): boolean {
    return this.stage !== null && this.visible;
  }

  close(): void {
    this._listener?.removeEvents();
    this._listener?.removeEventModels();
  }

  destroy(): void {
    this._listener?.destroy();
    ObjectPool.push(this._listener);
    // Forgotten after the push, since the pool may hand the same listener to another view.
    this._listener = null;
    DisplayUtils.getInstance().cleanView(this);
  }

  protected override onAdded(): void {
    this.bindListener();
    this.initData();
    this.initUI();
  }

  protected override onRemoved(): void {
    TimerMgr.getInstance().removeAll(this);
    this.destroy();
  }

  setEventModel(model: BaseModel): void {
    this._listener?.setEventModel(model);
  }

  addTouchEvent(target: Emitter, handler: Handler): void {
    this._listener?.addTouchEvent(target, handler);
  }

  addEvent(type: string, target: Emitter, handler: Handler): void {
    this._listener?.addEvent(type, target, handler);
  }

  removeEvent(type: string, target: Emitter, handler: Handler): void {
    this._listener?.removeEvent(type, target, handler);
  }
}
