import { DebugUtils } from './DebugUtils.ts';

/** Tagged lines on the console, most of them only while debugging. */
export class Log {
  static isForTest = false;

  static init(): void {
    Log.isForTest = false;
  }

  static trace(...values: unknown[]): void {
    if (DebugUtils.getInstance().isDebug) write('DebugLog', values);
  }

  static trace_f(...values: unknown[]): void {
    if (Log.isForTest) write('FightDebug', values);
  }

  static traceEx(tag: string, ...values: unknown[]): void {
    write(tag, values);
  }

  static print(_value: unknown): void {}
}

function write(tag: string, [first, ...rest]: unknown[]): void {
  console.log(`[${tag}]${first}`, ...rest);
}
