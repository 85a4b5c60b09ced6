import { clock } from '#engine';
import type { Callback } from '../CallFunc.ts';
import { Log } from '../Log.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { TimerMgr } from '../time/TimerMgr.ts';

declare module '#core/App' {
  interface Services {
    MessageCenter: MessageCenter;
    /** A second bus, apart from the first. */
    NotificationCenter: MessageCenter;
  }
}

interface Listener {
  callback: Callback;
  receiver: unknown;
  /** Removed while its list was being walked. */
  gone: boolean;
}

interface ListenerList {
  entries: Listener[];
  /** Deliveries under way: until the last has ended, nobody leaves the list. */
  walks: number;
}

export class MessageVo {
  type: string | null = null;
  param: readonly unknown[] | null = null;

  dispose(): void {
    this.type = this.param = null;
  }
}

/**
 * The event bus: events are named by text and reach their listeners in the order of registration. Mode 1 delivers at
 * once; mode 0 queues events and delivers them on the next ticks, about 5 ms worth of them each.
 */
export class MessageCenter extends SingtonClass {
  private readonly dict = new Map<string, ListenerList>();
  private readonly eVec: MessageVo[] = [];
  private lastRunTime = 0;

  constructor(readonly type = 1) {
    super();
    if (type === 0) TimerMgr.getInstance().doFrame(1, 0, this.run, this);
  }

  addListener(name: string, callback: Callback, receiver: unknown): void {
    const list = this.dict.get(name) ?? { entries: [], walks: 0 };
    this.dict.set(name, list);
    if (list.entries.some(l => !l.gone && l.callback === callback && l.receiver === receiver)) return;
    list.entries.push({ callback, receiver, gone: false });
  }

  removeListener(name: string, callback: Callback, receiver: unknown): void {
    this.drop(name, l => l.callback === callback && l.receiver === receiver);
  }

  removeAll(receiver: unknown): void {
    for (const name of [...this.dict.keys()]) this.drop(name, l => l.receiver === receiver);
  }

  dispatch(name: string, ...param: unknown[]): void {
    if (!this.dict.has(name)) return;
    const vo = ObjectPool.pop(MessageVo);
    vo.type = name;
    vo.param = param;
    if (this.type === 1) this.deliver(vo);
    else if (this.type === 0) this.eVec.push(vo);
    else Log.trace('MessageCenter未实现的类型');
  }

  clear(): void {
    for (const name of [...this.dict.keys()]) this.drop(name, () => true);
    this.eVec.length = 0;
  }

  private drop(name: string, matches: (listener: Listener) => boolean): void {
    const list = this.dict.get(name)!;
    if (!list) return;
    for (const listener of list.entries) if (matches(listener)) listener.gone = true;
    if (!list.walks) sweep(list);
    // A walk keeps its own list: whoever registers for this name from now on hears the next event.
    if (list.entries.every(l => l.gone)) this.dict.delete(name);
  }

  /** One listener that throws doesn't keep the event from the others: the first error is thrown at the end. */
  private deliver(vo: MessageVo): void {
    const list = this.dict.get(vo.type!);
    let failure: { error: unknown } | undefined;
    if (list) {
      const known = list.entries.length;
      list.walks++;
      for (let i = 0; i < list.entries.length; i++) {
        const listener = list.entries[i]!;
        if (listener.gone || (i >= known && cameBefore(list, i))) continue;
        try {
          Reflect.apply(listener.callback, listener.receiver, vo.param!);
        } catch (error) {
          failure ??= { error };
        }
      }
      list.walks--;
      if (!list.walks) sweep(list);
    }
    vo.dispose();
    ObjectPool.push(vo);
    if (failure) throw failure.error;
  }

  /** The pump of mode 0. One that has fallen behind drains the queue. */
  private run(): void {
    const late = clock.now - this.lastRunTime > 100;
    this.lastRunTime = clock.now;
    const began = performance.now();
    while (this.eVec.length) {
      this.deliver(this.eVec.shift()!);
      if (!late && performance.now() - began > 5) return;
    }
  }
}

function sweep(list: ListenerList): void {
  if (list.entries.some(l => l.gone)) list.entries = list.entries.filter(l => !l.gone);
}

/** Whether a listener added during the walk was in the list before: it has had its turn, or lost it. */
function cameBefore({ entries }: ListenerList, at: number): boolean {
  const { callback, receiver } = entries[at]!;
  return entries.findIndex(l => l.callback === callback && l.receiver === receiver) < at;
}
