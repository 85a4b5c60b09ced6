import type { Callback } from '../CallFunc.ts';
import { ObjectUtils } from '../ObjectUtils.ts';
import { TimerMgr } from './TimerMgr.ts';

/**
 * Wrappers for methods that a burst of calls should run only once. The call is dropped when its receiver is a display
 * object off the stage by then, unless `ignoreStage` is set.
 */
type Wrap = (target: object, key: string, method: TypedPropertyDescriptor<Method>) => void;
// A wrapped method's arguments are its own business.
// biome-ignore lint/suspicious/noExplicitAny: any method may be wrapped
type Method = (...args: any[]) => void;

/** Runs the method once, `ticks` after the first call of a burst, with the last call's arguments. */
export function delayFrame(ticks = 3, ignoreStage = false): Wrap {
  return wrap((method, receiver, args) => {
    TimerMgr.getInstance().setDelayFrame(ticks, method, receiver, args, ignoreStage);
  });
}

/** Runs the method once, `ticks` after the last call of a burst, with that call's arguments. */
export function callLater(ticks: number, ignoreStage = false): Wrap {
  return wrap((method, receiver, args) => {
    TimerMgr.getInstance().removeDelayFrame(method, receiver);
    TimerMgr.getInstance().setDelayFrame(ticks, method, receiver, args, ignoreStage);
  });
}

/** Runs the method at once and writes how long it took, where that is at least `threshold` milliseconds. */
export function logUseTime(label: string, threshold = 0): Wrap {
  return wrap((method, receiver, args) => {
    const began = performance.now();
    Reflect.apply(method, receiver, args);
    const passed = performance.now() - began;
    if (passed >= threshold) console.log(`[${ObjectUtils.getClassName(receiver)}]${label} 耗时: \n${passed}`);
  });
}

function wrap(call: (method: Callback, receiver: object, args: readonly unknown[]) => void): Wrap {
  return (_target, _key, descriptor) => {
    const method = descriptor.value!;
    descriptor.value = function (this: object, ...args: unknown[]) {
      call(method, this, args);
    };
  };
}
