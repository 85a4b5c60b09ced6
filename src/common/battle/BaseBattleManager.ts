import type { CallFunc } from '#core/CallFunc';
import { SingtonClass } from '#core/SingtonClass';
import type { Group } from '#engine';

/**
 * A show is a chain of steps: whatever has moved reports the next one, and whoever waits for that goes on. Each wait is
 * for one time; a callback may wait for the same step again.
 */
export class BaseBattleManager extends SingtonClass {
  private readonly waiting = new Map<number, CallFunc>();

  /** A new show: nobody waits any more. */
  createBattle(_container: Group, _callback: CallFunc | null = null): void {
    this.exit();
  }

  /** The show has come to this step. */
  curState(step: number, args: readonly unknown[] = []): void {
    const callback = this.waiting.get(step);
    this.waiting.delete(step);
    callback?.exep(args);
  }

  addEventStepChange(step: number, callback: CallFunc): void {
    this.waiting.get(step)?.free();
    this.waiting.set(step, callback);
  }

  exit(): void {
    for (const callback of this.waiting.values()) callback.free();
    this.waiting.clear();
  }
}
