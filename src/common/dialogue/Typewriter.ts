import { TimerMgr } from '#core/time/TimerMgr';
import type { Label, TextRun } from '#engine';

/** Writes what somebody says into a label, character by character. */
export class Typewriter {
  /** Characters a second. */
  speed = 20;

  private written = 0;
  private length = 0;
  private isDone = true;

  /** Calls back when all is written, also for a text without a character. */
  constructor(
    private readonly label: Label,
    private readonly onWritten: () => void,
  ) {}

  get isWriting(): boolean {
    return !this.isDone;
  }

  write(text: TextRun[]): void {
    this.label.textFlow = text;
    this.label.shown = this.written = 0;
    // The label may get its width only now.
    this.label.validateNow();
    this.length = this.label.characters;
    this.isDone = false;
    this.resume();
  }

  pause(): void {
    TimerMgr.getInstance().remove(this.type, this);
  }

  resume(): void {
    this.pause();
    if (!this.isDone) TimerMgr.getInstance().doFrame(1, 0, this.type, this);
  }

  /** Writes the rest at once. */
  finish(): void {
    if (this.isDone) return;
    this.stop();
    this.label.shown = Number.POSITIVE_INFINITY;
    this.onWritten();
  }

  /** Nobody reads it any more. */
  stop(): void {
    this.pause();
    this.isDone = true;
  }

  /** By the time that has passed: some screens have twice as many frames. */
  private type(elapsed: number): void {
    this.written += (elapsed * this.speed) / 1000;
    if (this.written >= this.length) this.finish();
    else this.label.shown = Math.floor(this.written);
  }
}
