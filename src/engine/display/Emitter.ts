/** What a listener is told. Events of display objects that `bubbles` climb to the stage. */
export class EngineEvent {
  /** Where it happened; `currentTarget` is where the listener hangs. */
  target!: Emitter;
  currentTarget!: Emitter;
  stopped = false;
  prevented = false;

  constructor(
    readonly type: string,
    readonly data?: unknown,
    readonly bubbles = false,
  ) {}

  /** Ends the climb after the listeners of the current object. */
  stopPropagation(): void {
    this.stopped = true;
  }

  /** Refuses what the event announces, where its sender asks. */
  preventDefault(): void {
    this.prevented = true;
  }
}

// Listeners name the event they expect; the sender's type is the contract.
// biome-ignore lint/suspicious/noExplicitAny: a handler may take any kind of event
export type Handler = (event: any) => void;

interface Listener {
  handler: Handler;
  receiver: unknown;
}

/** Keeps listeners and calls them in the order of registration. */
export class Emitter {
  private listeners?: Map<string, Listener[]>;

  /** The same type, handler and receiver are registered once. */
  on(type: string, handler: Handler, receiver?: unknown): void {
    this.listeners ??= new Map();
    const list = this.listeners.get(type);
    if (list?.some(l => l.handler === handler && l.receiver === receiver)) return;
    // Lists are replaced, never changed, so that an emission under way keeps its own.
    this.listeners.set(type, list ? [...list, { handler, receiver }] : [{ handler, receiver }]);
  }

  once(type: string, handler: Handler, receiver?: unknown): void {
    const first: Handler = event => {
      this.off(type, first, receiver);
      handler.call(receiver, event);
    };
    this.on(type, first, receiver);
  }

  off(type: string, handler: Handler, receiver?: unknown): void {
    const rest = this.listeners?.get(type)?.filter(l => l.handler !== handler || l.receiver !== receiver);
    if (rest?.length) this.listeners!.set(type, rest);
    else this.listeners?.delete(type);
  }

  /** Gives a function that ends whatever is registered from now on. */
  markListeners(): () => void {
    const marked = new Map(this.listeners);
    return () => {
      this.listeners = new Map(marked);
    };
  }

  hasListener(type: string): boolean {
    return this.listeners?.has(type) ?? false;
  }

  get listenerCount(): number {
    let count = 0;
    for (const list of this.listeners?.values() ?? []) count += list.length;
    return count;
  }

  /** Tells the listeners of the event's type; gives false when one of them refused. */
  emit(event: EngineEvent | string, data?: unknown): boolean {
    const e = typeof event === 'string' ? new EngineEvent(event, data) : event;
    e.target ??= this;
    this.deliver(e);
    return !e.prevented;
  }

  protected deliver(event: EngineEvent): void {
    const list = this.listeners?.get(event.type);
    if (!list) return;
    event.currentTarget = this;
    for (const listener of list) {
      // One that an earlier listener has just removed is no longer called.
      if (list !== this.listeners!.get(event.type) && !this.listeners!.get(event.type)?.includes(listener)) continue;
      listener.handler.call(listener.receiver, event);
    }
  }
}
