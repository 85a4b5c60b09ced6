/*
 * Collects key codes through `KeyboardUtils` and clears them by a frame timer, so readers of
 * `keys` have to look before `forget` runs.
 */
import { SingtonClass } from '../SingtonClass.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { KeyboardUtils } from './KeyboardUtils.ts';

declare module '#core/App' {
  interface Services {
    RockerUtils: RockerUtils;
  }
}

/** The last two keys pressed since the previous tick, while it is watching. */
export class RockerUtils extends SingtonClass {
  readonly keys: [number, number] = [0, 0];
  checkKeying = false;

  startCheckKey(): void {
    if (this.checkKeying) return;
    this.checkKeying = true;
    KeyboardUtils.getInstance().addKeyDown(this.onKey, this);
    TimerMgr.getInstance().doFrame(1, 0, this.forget, this);
  }

  stopCheckKey(): void {
    this.forget();
    if (!this.checkKeying) return;
    TimerMgr.getInstance().remove(this.forget, this);
    this.checkKeying = false;
  }

  private onKey(keyCode: number): void {
    // `stopCheckKey` removes the timer but not the key handler, so presses still come in and are
    // ignored here.
    if (!this.checkKeying) return;
    // Newest first: 37 and then 38 give `[38, 37]`, and a third key pushes out 37.
    this.keys[1] = this.keys[0];
    this.keys[0] = keyCode;
  }

  private forget(): void {
    this.keys.fill(0);
  }
}
