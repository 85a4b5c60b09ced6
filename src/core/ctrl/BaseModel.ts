import type { Callback } from '../CallFunc.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import type { BaseController } from './BaseController.ts';

interface Listener {
  callback: Callback;
  receiver: unknown;
}

/** The name of an event that is told with something. A plain text names one that is told alone. */
export type EventName<With extends unknown[]> = string & { readonly with?: With };

/** What the listeners of an event get. */
export type ToldWith<Name> = Name extends { readonly with?: infer With extends unknown[] } ? With : [];

/** Windows, panels and sprite views: told which models they listen to, they stop listening when they close. */
interface Bookkeeper {
  setEventModel?(model: BaseModel): void;
}

/** A feature's state on the client. Its listeners hear of changes, the newest first. */
export class BaseModel {
  // Lists are replaced, never changed, so that a dispatch under way keeps its own.
  private readonly listeners = new Map<string, readonly Listener[]>();

  constructor(protected readonly controller: BaseController) {
    controller.setModel(this);
  }

  initCompleted(): void {}

  /** Drops all listeners and the timers whose receiver is this model. */
  clear(): void {
    this.listeners.clear();
    TimerMgr.getInstance().removeAll(this);
  }

  /** With `callNow` the callback also runs at once, unless it is listening already. */
  addEventListen<Name extends string, Now extends boolean = false>(
    name: Name,
    callback: (...args: ToldWith<Name> | (Now extends true ? [] : never)) => unknown,
    receiver: object,
    callNow = false as Now,
  ): void {
    (receiver as Bookkeeper).setEventModel?.(this);
    const list = this.listeners.get(name) ?? [];
    if (list.some(l => l.callback === callback && l.receiver === receiver)) return;
    this.listeners.set(name, [...list, { callback, receiver }]);
    if (callNow) Reflect.apply(callback, receiver, []);
  }

  removeListener(name: string, callback: Callback, receiver: unknown): void {
    this.drop(name, l => l.callback === callback && l.receiver === receiver);
  }

  removeAll(receiver: unknown): void {
    for (const name of [...this.listeners.keys()]) this.drop(name, l => l.receiver === receiver);
  }

  /** One listener that throws doesn't keep the change from the others: the first error is thrown at the end. */
  dispatch<Name extends string>(name: Name, ...args: ToldWith<Name>): void {
    const list = this.listeners.get(name);
    if (!list) return;
    let failure: { error: unknown } | undefined;
    for (let i = list.length - 1; i >= 0; i--) {
      const listener = list[i]!;
      const now = this.listeners.get(name);
      if (now !== list && !now?.includes(listener)) continue;
      try {
        Reflect.apply(listener.callback, listener.receiver, args);
      } catch (error) {
        failure ??= { error };
      }
    }
    if (failure) throw failure.error;
  }

  private drop(name: string, matches: (listener: Listener) => boolean): void {
    const rest = this.listeners.get(name)?.filter(l => !matches(l));
    if (rest?.length) this.listeners.set(name, rest);
    else this.listeners.delete(name);
  }
}
