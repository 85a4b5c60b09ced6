import { clock } from '#engine';
import { type Later, whenThere } from '#engine/assets/files';
import { App } from '../App.ts';

type Job = () => Later<unknown>;

/** Milliseconds after a tap for which the player may be waiting for what it leads to. */
const PAUSE = 1000;

/** What is needed only later travels while nobody waits: one after the other, and nothing while a loading screen shows. */
class SpareTime {
  private readonly jobs: Job[] = [];
  private isBusy = false;
  private tappedAt = Number.NEGATIVE_INFINITY;

  /** A job may give a promise: the next one begins when it has settled. */
  add(...jobs: Job[]): void {
    this.jobs.push(...jobs);
    clock.onTick(this.look, this);
  }

  /** Before all that waits already. */
  addFirst(...jobs: Job[]): void {
    this.jobs.unshift(...jobs);
    clock.onTick(this.look, this);
  }

  tapped(): void {
    this.tappedAt = clock.now;
  }

  get isDone(): boolean {
    return !this.isBusy && !this.jobs.length;
  }

  private look(): void {
    const isWaiting = clock.now - this.tappedAt < PAUSE || App.ViewMgr?.isShow('LoadingView');
    if (this.isBusy || isWaiting || !this.jobs.length) return;
    this.isBusy = true;
    const end = () => {
      this.isBusy = false;
      if (!this.jobs.length) clock.offTick(this.look, this);
    };
    whenThere(this.jobs.shift()!, end, end);
  }
}

export const spareTime = new SpareTime();
