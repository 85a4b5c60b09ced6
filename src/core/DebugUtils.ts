import { findClass } from './findClass.ts';
import { SingtonClass } from './SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    DebugUtils: DebugUtils;
  }
}

/** The debug flag, and stop-watches for developers, which rest while the flag is off. */
export class DebugUtils extends SingtonClass {
  private _isOpen = false;
  private _threshold = 3;
  private readonly _startTimes = new Map<string, number>();
  private readonly _thresholdDic = new Map<string, number>();
  private readonly _marks = new Map<string, Map<string, number>>();

  isOpen(flag: boolean): void {
    this._isOpen = flag;
  }

  get isDebug(): boolean {
    return this._isOpen;
  }

  setThreshold(ms: number): void {
    this._threshold = ms;
  }

  // The engine's clock stands still within a tick, so these read the platform's.

  start(name: string, threshold?: number): void {
    if (!this._isOpen) return;
    this._startTimes.set(name, performance.now());
    if (threshold !== undefined) this._thresholdDic.set(name, threshold);
  }

  /** The milliseconds since `start` of that name; a long time is told to the performance panel. */
  stop(name: string): number {
    const since = this._startTimes.get(name);
    if (!this._isOpen || since === undefined) return 0;
    const passed = performance.now() - since;
    if (passed > (this._thresholdDic.get(name) ?? this._threshold)) showOnPanel(`${name}: ${passed}`);
    return passed;
  }

  /** Adds to the sum that `stopMark` prints for this mark of the name. */
  addMark(name: string, mark: string, ms: number): void {
    if (!this._isOpen) return;
    const sums = this._marks.get(name) ?? new Map<string, number>();
    sums.set(mark, (sums.get(mark) ?? 0) + ms);
    this._marks.set(name, sums);
  }

  stopMark(name: string): void {
    const sums = this._marks.get(name);
    if (!this._isOpen || !sums) return;
    console.log([...sums].map(([mark, total]) => `${mark}:=>${total}   ||`).join(''));
    this._marks.delete(name);
  }
}

/** The panel belongs to the GM console, which may not be there. */
function showOnPanel(text: string): void {
  findClass('GameCmd')?.trace(text);
}
