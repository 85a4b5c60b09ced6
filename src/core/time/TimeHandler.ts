/** Called with the milliseconds since its previous run. */
export type TimerCallback = (passed: number) => void;

/** One scheduled callback of `TimerMgr`. Times are milliseconds, or ticks for a frame handler. */
export class TimeHandler {
  userFrame = false;
  delay = 0;
  repeat = false;
  /** The runs still allowed, the current one included. */
  repeatCount = 0;
  exeTime = 0;
  dealTime = 0;
  method: TimerCallback | null = null;
  methodObj: unknown = null;
  complateMethod: (() => void) | null = null;
  complateMethodObj: unknown = null;
  /** Dropped when it falls due while its receiver is off the stage. */
  stage = true;

  clear(): void {
    this.method = this.methodObj = this.complateMethod = this.complateMethodObj = null;
    this.delay = this.repeatCount = this.exeTime = this.dealTime = 0;
  }
}
