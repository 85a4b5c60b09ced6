import { clock, DisplayObject } from '#engine';
import type { Callback } from '../CallFunc.ts';
import { idOf } from '../idOf.ts';
import { ObjectPool } from '../ObjectPool.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { binSearch } from '../utils/sorted.ts';
import { TimeHandler, type TimerCallback } from './TimeHandler.ts';

declare module '#core/App' {
  interface Services {
    TimerMgr: TimerMgr;
  }
}

interface DelayedCall {
  /** The tick at which it is due. */
  frame: number;
  method: Callback;
  thisArg: object;
  args: readonly unknown[];
  stage: boolean;
}

/**
 * The client's one scheduler, driven by the engine's tick: first delayed method calls, then frame handlers, then time
 * handlers. A pair of callback and receiver names a handler. One whose receiver is a display object off the stage is
 * dropped when it falls due, unless it was created with `ignoreStage`.
 */
export class TimerMgr extends SingtonClass {
  // Sorted from the latest to the earliest, so that the one due first is the last.
  private timeList: TimeHandler[] = [];
  private frameList: TimeHandler[] = [];
  private readonly delayedCalls = new Map<string, DelayedCall>();
  private currTime = clock.now;
  private currFrame = 0;
  private running: TimeHandler | null = null;
  private failure: { error: unknown } | null = null;

  constructor() {
    super();
    clock.onTick(this.onTick, this);
  }

  /** Runs a callback every `delay` milliseconds, `repeatCount` times in all; 0 means until it is removed. */
  doTimer(
    delay: number,
    repeatCount: number,
    method: TimerCallback,
    methodObj: unknown,
    complateMethod: (() => void) | null = null,
    complateMethodObj: unknown = null,
    ignoreStage = false,
  ): void {
    this.create(false, delay, repeatCount, method, methodObj, complateMethod, complateMethodObj, ignoreStage);
  }

  /** As `doTimer`, with the delay in ticks. */
  doFrame(
    delay: number,
    repeatCount: number,
    method: TimerCallback,
    methodObj: unknown,
    complateMethod: (() => void) | null = null,
    complateMethodObj: unknown = null,
    ignoreStage = false,
  ): void {
    this.create(true, delay, repeatCount, method, methodObj, complateMethod, complateMethodObj, ignoreStage);
  }

  /** One run after that many ticks. */
  delayFrame(ticks: number, method: TimerCallback, methodObj: unknown, ignoreStage = false): void {
    this.create(true, ticks, 1, method, methodObj, null, null, ignoreStage);
  }

  /** Ends the handler of this pair. From inside its own callback, its completion callback still runs. */
  remove(method: TimerCallback, methodObj: unknown): void {
    if (this.running?.method === method && this.running.methodObj === methodObj) this.finishRunning();
    for (const list of [this.timeList, this.frameList]) {
      const at = list.findLastIndex(h => h.method === method && h.methodObj === methodObj);
      if (at >= 0) release(list.splice(at, 1)[0]!);
    }
  }

  /** Ends every handler of this receiver, without their completion callbacks. */
  removeAll(methodObj: unknown): void {
    if (this.running?.methodObj === methodObj) this.dropRunning();
    this.timeList = without(this.timeList, methodObj);
    this.frameList = without(this.frameList, methodObj);
  }

  /** Ends every time and frame handler; delayed method calls stay. */
  clearAll(): void {
    this.dropRunning();
    const handlers = [...this.timeList, ...this.frameList];
    this.timeList = [];
    this.frameList = [];
    handlers.forEach(release);
  }

  checkHasCreate(userFrame: boolean, method: TimerCallback, methodObj: unknown): boolean {
    const list = userFrame ? this.frameList : this.timeList;
    return list.some(h => h.method === method && h.methodObj === methodObj);
  }

  isExists(method: TimerCallback, methodObj: unknown): boolean {
    return this.checkHasCreate(false, method, methodObj);
  }

  get count(): number {
    return this.timeList.length;
  }

  /**
   * Calls a method once, `ticks` after the first of a burst of calls, with the arguments of the last. Fewer than one
   * tick deletes the waiting call. For the method wrappers `delayFrame` and `callLater`.
   */
  setDelayFrame(ticks: number, method: Callback, thisArg: object, args: readonly unknown[], ignoreStage = false): void {
    if (!(ticks >= 1)) return this.removeDelayFrame(method, thisArg);
    const key = callKey(method, thisArg);
    const frame = this.delayedCalls.get(key)?.frame ?? this.currFrame + ticks;
    this.delayedCalls.set(key, { frame, method, thisArg, args, stage: !ignoreStage });
  }

  removeDelayFrame(method: Callback, thisArg: object): void {
    this.delayedCalls.delete(callKey(method, thisArg));
  }

  private create(
    userFrame: boolean,
    delay: number,
    repeatCount: number,
    method: TimerCallback | null,
    methodObj: unknown,
    complateMethod: (() => void) | null,
    complateMethodObj: unknown,
    ignoreStage: boolean,
  ): void {
    if (delay < 0 || repeatCount < 0 || !method) return;
    if (!(delay >= 0)) return console.warn(`传入了一个错误的时间参数${method}`);
    if (this.checkHasCreate(userFrame, method, methodObj)) return console.warn(`已经存在当前计时器:${method}`);
    const handler = ObjectPool.pop(TimeHandler);
    handler.userFrame = userFrame;
    handler.repeat = repeatCount === 0;
    handler.repeatCount = repeatCount;
    // An endless handler without a delay would never let its pass end.
    handler.delay = handler.repeat ? Math.max(delay, 1) : delay;
    handler.exeTime = (userFrame ? this.currFrame : this.currTime) + handler.delay;
    handler.dealTime = this.currTime;
    handler.method = method;
    handler.methodObj = methodObj;
    handler.complateMethod = complateMethod;
    handler.complateMethodObj = complateMethodObj;
    handler.stage = !ignoreStage;
    this.insert(handler);
  }

  private insert(handler: TimeHandler): void {
    const list = handler.userFrame ? this.frameList : this.timeList;
    list.splice(binSearch(list, handler, latestFirst), 0, handler);
  }

  private onTick(): void {
    this.currFrame++;
    this.currTime = clock.now;
    this.runDelayedCalls();
    this.runDue(true, this.currFrame);
    this.runDue(false, this.currTime);
    const { failure } = this;
    this.failure = null;
    if (failure) throw failure.error;
  }

  private runDelayedCalls(): void {
    if (!this.delayedCalls.size) return;
    for (const [key, call] of this.delayedCalls) {
      if (call.frame > this.currFrame) continue;
      // Deleted before it runs: a method that throws is not tried again, one that calls itself waits anew.
      this.delayedCalls.delete(key);
      if (call.stage && isOffStage(call.thisArg)) continue;
      try {
        Reflect.apply(call.method, call.thisArg, call.args);
      } catch (error) {
        this.fail(error);
      }
    }
  }

  private runDue(userFrame: boolean, now: number): void {
    for (;;) {
      // Asked for anew each time: callbacks may replace the list.
      const list = userFrame ? this.frameList : this.timeList;
      const handler = list.at(-1);
      if (!handler || handler.exeTime > now) return;
      list.pop();
      if (handler.stage && isOffStage(handler.methodObj)) release(handler);
      else this.run(handler, now);
    }
  }

  private run(handler: TimeHandler, now: number): void {
    this.running = handler;
    try {
      handler.method!.call(handler.methodObj, this.currTime - handler.dealTime);
    } catch (error) {
      this.fail(error);
    }
    handler.exeTime = now + handler.delay;
    handler.dealTime = this.currTime;
    this.running = null;
    if (handler.repeat || handler.repeatCount > 1) {
      if (!handler.repeat) handler.repeatCount--;
      this.insert(handler);
      return;
    }
    try {
      handler.complateMethod?.call(handler.complateMethodObj);
    } catch (error) {
      this.fail(error);
    }
    release(handler);
  }

  /** One that throws doesn't keep the others from their turn: the first error is thrown at the end of the tick. */
  private fail(error: unknown): void {
    this.failure ??= { error };
  }

  private finishRunning(): void {
    this.running!.repeat = false;
    this.running!.repeatCount = 0;
  }

  private dropRunning(): void {
    if (!this.running) return;
    this.finishRunning();
    this.running.complateMethod = null;
  }
}

function latestFirst(a: TimeHandler, b: TimeHandler): number {
  return b.exeTime - a.exeTime;
}

function callKey(method: Callback, thisArg: object): string {
  return `${idOf(thisArg)}-${idOf(method)}`;
}

function isOffStage(receiver: unknown): boolean {
  return receiver instanceof DisplayObject && !receiver.stage;
}

function release(handler: TimeHandler): void {
  handler.clear();
  ObjectPool.push(handler);
}

function without(list: TimeHandler[], methodObj: unknown): TimeHandler[] {
  const gone = list.filter(h => h.methodObj === methodObj);
  if (!gone.length) return list;
  const rest = list.filter(h => h.methodObj !== methodObj);
  gone.forEach(release);
  return rest;
}
