/**
 * A value that is there, or will be. Files in Node are read at once, so that a test of the whole game waits for nothing;
 * in a page they arrive later.
 */
export type Later<T> = T | Promise<T>;

export type Bytes = Uint8Array<ArrayBuffer>;

/** Gets a file by its final address. */
export type ReadFile = (url: string) => Later<Bytes>;

/** Calls on with the value, or with the reason why there is none. An error of the caller's own is no such reason. */
export function whenThere<T>(make: () => Later<T>, use: (value: T) => void, fail: (reason: unknown) => void): void {
  let value: Later<T>;
  try {
    value = make();
  } catch (reason) {
    fail(reason);
    return;
  }
  if (value instanceof Promise) value.then(use, fail);
  else use(value);
}

export function toText(bytes: Uint8Array): string {
  return new TextDecoder().decode(bytes);
}

/** Calls somebody who waits. What fails there is reported as an error of its own, and holds up nobody else. */
export function tell(call: () => void): void {
  try {
    call();
  } catch (error) {
    queueMicrotask(() => {
      throw error;
    });
  }
}
