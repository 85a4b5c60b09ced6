type Tick = (elapsed: number, now: number) => void;

interface Listener {
  tick: Tick;
  receiver: unknown;
  gone: boolean;
}

/**
 * The one clock of the client, in milliseconds since the start.
 *
 * Its time moves only with `step`, so everything that happens within a tick sees the same `now`. The page steps it on
 * every animation frame, a test by hand.
 */
export class Clock {
  now = 0;
  /**
   * Milliseconds since the last step. A page out of sight gets no frames, but still hears from its server: the next step
   * takes in all that time.
   */
  sinceStep: () => number = () => 0;
  private listeners: Listener[] = [];
  private stepping = false;

  /** Calls back on every tick, in the order of registration. The same pair is registered once. */
  onTick(tick: Tick, receiver?: unknown): void {
    if (!this.listeners.some(l => !l.gone && l.tick === tick && l.receiver === receiver)) {
      this.listeners.push({ tick, receiver, gone: false });
    }
  }

  offTick(tick: Tick, receiver?: unknown): void {
    const listener = this.listeners.find(l => !l.gone && l.tick === tick && l.receiver === receiver);
    if (!listener) return;
    listener.gone = true;
    if (!this.stepping) this.sweep();
  }

  /** Lets time pass. A listener that throws doesn't keep the others from their turn: its error is thrown at the end. */
  step(elapsed: number): void {
    this.now += elapsed;
    this.stepping = true;
    let failure: { error: unknown } | undefined;
    const count = this.listeners.length;
    for (let i = 0; i < count; i++) {
      const listener = this.listeners[i]!;
      if (listener.gone) continue;
      try {
        listener.tick.call(listener.receiver, elapsed, this.now);
      } catch (error) {
        failure ??= { error };
      }
    }
    this.stepping = false;
    this.sweep();
    if (failure) throw failure.error;
  }

  get listenerCount(): number {
    return this.listeners.length;
  }

  private sweep(): void {
    if (this.listeners.some(l => l.gone)) this.listeners = this.listeners.filter(l => !l.gone);
  }
}

export const clock = new Clock();
