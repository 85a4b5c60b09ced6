export interface Load {
  readonly priority: number;
  /** Starts the load. It calls back once, be it at once or later. Where nobody has answered, the next try has time. */
  run(done: (succeeded: boolean, isUnanswered?: boolean) => void): void;
  /** It has succeeded, or failed for the last time. */
  end(): void;
}

/** Tries without a pause would all be spent in the same tunnel. */
const PAUSE = 1000;

interface Entry {
  load: Load;
  tries: number;
}

/** Runs a few loads at a time, the most urgent first, and tries again what fails. */
export class LoadQueue {
  /** Loads at a time. */
  width = 4;
  /** Tries after the first one. */
  retries = 3;

  private readonly waiting: Entry[] = [];
  private running = 0;
  private isStarting = false;

  add(load: Load): void {
    this.enter({ load, tries: 0 });
  }

  private enter(entry: Entry): void {
    this.waiting.push(entry);
    this.start();
  }

  /** A loop, not a recursion: loads that end at once may come in hundreds. */
  private start(): void {
    if (this.isStarting) return;
    this.isStarting = true;
    while (this.waiting.length && this.running < this.width) this.runNext();
    this.isStarting = false;
  }

  private runNext(): void {
    let next = 0;
    for (let i = 1; i < this.waiting.length; i++) {
      if (this.waiting[i]!.load.priority > this.waiting[next]!.load.priority) next = i;
    }
    const entry = this.waiting.splice(next, 1)[0]!;
    this.running++;
    entry.load.run((succeeded, isUnanswered = false) => {
      this.running--;
      if (succeeded || entry.tries++ >= this.retries) entry.load.end();
      else if (isUnanswered) setTimeout(() => this.enter(entry), PAUSE);
      else this.waiting.push(entry);
      this.start();
    });
  }
}
