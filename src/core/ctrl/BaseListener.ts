import { type Emitter, Ev, type Handler } from '#engine';
import type { TouchMarks } from '../utils/touch.ts';
import type { BaseModel } from './BaseModel.ts';

/** What windows, panels and list rows offer: whatever is registered through them ends when they close. */
export interface IBaseListener {
  /** Models call it when the object starts to listen to them. */
  setEventModel(model: BaseModel): void;
  /**
   * For what is tapped like a button: it clicks. Grounds beside a dialog, the heroine and other silent things are listened
   * to with `addEvent(Ev.TAP, …)`.
   */
  addTouchEvent(target: Emitter, handler: Handler): void;
  addEvent(type: string, target: Emitter, handler: Handler): void;
  removeEvent(type: string, target: Emitter, handler: Handler): void;
}

interface Registration {
  type: string;
  target: Emitter;
  handler: Handler;
}

/** Remembers to what a display object listens, so that it can stop listening to everything at once. Pooled. */
export class BaseListener implements IBaseListener {
  /** The receiver of every handler. */
  private dis: object | null = null;
  private event: Registration[] = [];
  private readonly _eventModels = new Set<BaseModel>();

  bindDisplayObj(receiver: object): void {
    this.dis = receiver;
  }

  setEventModel(model: BaseModel): void {
    this._eventModels.add(model);
  }

  addTouchEvent(target: Emitter & TouchMarks, handler: Handler): void {
    // A window that listens to itself hears of all its parts.
    if (target !== this.dis) target.clickSound ??= true;
    this.addEvent(Ev.TAP, target, handler);
  }

  addEvent(type: string, target: Emitter, handler: Handler): void {
    // Also when it is recorded: it may have been removed since.
    target.on(type, handler, this.dis);
    const known = this.event.some(e => e.type === type && e.target === target && e.handler === handler);
    if (!known) this.event.push({ type, target, handler });
  }

  removeEvent(type: string, target: Emitter, handler: Handler): void {
    target.off(type, handler, this.dis);
  }

  /** The records stay, here as below: to remove a registration twice does no harm. */
  removeEvents(): void {
    for (const { type, target, handler } of this.event) target.off(type, handler, this.dis);
  }

  removeEventModels(): void {
    for (const model of this._eventModels) model.removeAll(this.dis);
  }

  destroy(): void {
    this.removeEvents();
    this.removeEventModels();
    this.event = [];
    this._eventModels.clear();
    this.dis = null;
  }
}
