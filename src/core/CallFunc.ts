import { ObjectPool } from './ObjectPool.ts';

/** Any function that may be kept and called back. */
export type Callback = (...args: never[]) => unknown;

/**
 * A callback bound to its receiver and, where wanted, to its arguments. `exe` and `exep` spend it, `exen` and `exepn`
 * leave it usable. Without a callback or a receiver nothing is ever called.
 */
export class CallFunc {
  cbFunc: Callback | null;
  cbObj: object | null;
  params: readonly unknown[] | null = null;

  constructor();
  constructor(callback: Callback, receiver: object);
  constructor(callback: Callback | null = null, receiver: object | null = null) {
    this.cbFunc = callback;
    this.cbObj = receiver;
  }

  reinit(callback: Callback | null = null, receiver: object | null = null): void {
    this.init(callback, receiver);
  }

  init(callback: Callback | null, receiver: object | null, params: readonly unknown[] | null = null): void {
    this.cbFunc = callback;
    this.cbObj = receiver;
    this.params = params;
  }

  exe(): void {
    this.exep(this.params ?? []);
  }

  exep(params: readonly unknown[]): void {
    const { cbFunc, cbObj } = this;
    if (!cbFunc || !cbObj) return;
    // Spent before the call: a callback that comes back here, as a closing window does, doesn't run twice.
    this.free();
    try {
      Reflect.apply(cbFunc, cbObj, params);
    } finally {
      ObjectPool.push(this);
    }
  }

  exen(): void {
    this.exepn(this.params ?? []);
  }

  exepn(params: readonly unknown[]): void {
    if (this.cbFunc && this.cbObj) Reflect.apply(this.cbFunc, this.cbObj, params);
  }

  free(): void {
    this.init(null, null);
  }
}
