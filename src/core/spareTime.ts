import { clock } from '#engine';
import { App } from './App.ts';

type Job = () => unknown;

/** What is needed only later travels while nobody waits: one after the other, and nothing while a loading screen shows. */
class SpareTime {
  private readonly jobs: Job[] = [];
  private isBusy = false;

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

  private look(): void {
    if (this.isBusy || App.ViewMgr.isShow('LoadingView')) return;
    this.isBusy = true;
    const end = () => {
      this.isBusy = false;
      if (this.isDone) clock.offTick(this.look, this);
    };
    Promise.resolve(this.jobs.shift()!()).then(end, end);
  }

  get isDone(): boolean {
    return !this.isBusy && !this.jobs.length;
  }
}

export const spareTime = new SpareTime();
