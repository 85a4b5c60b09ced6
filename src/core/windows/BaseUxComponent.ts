import { Component, type Emitter, Ev, type Handler } from '#engine';
import { BaseListener, type IBaseListener } from '../ctrl/BaseListener.ts';
import type { BaseModel } from '../ctrl/BaseModel.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { releaseTree } from './releaseTree.ts';

/**
 * A part of a window with a class of its own. `close` ends what it has registered: an owner that hides it calls that, and
 * the window when it is gone.
 */
export class BaseUxComponent extends Component implements IBaseListener {
  protected readonly listener = ObjectPool.pop(BaseListener);

  constructor() {
    super();
    this.listener.bindDisplayObj(this);
    this.once(Ev.CREATED, () => this.initUI());
  }

  /** The component is on the stage for the first time. */
  protected initUI(): void {}

  /** For subclasses and owners to call. */
  initData(): void {}

  close(..._args: never[]): void {
    this.listener.removeEvents();
    this.listener.removeEventModels();
  }

  $onClose(): void {
    this.close();
    releaseTree(this);
  }

  setEventModel(model: BaseModel): void {
    this.listener.setEventModel(model);
  }

  addTouchEvent(target: Emitter, handler: Handler): void {
    this.listener.addTouchEvent(target, handler);
  }

  addEvent(type: string, target: Emitter, handler: Handler): void {
    this.listener.addEvent(type, target, handler);
  }

  removeEvent(type: string, target: Emitter, handler: Handler): void {
    this.listener.removeEvent(type, target, handler);
  }
}
