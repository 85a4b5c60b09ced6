/** What the app around the page offers it as the global `NativeShell`. */
export interface ShellTransport {
  call(name: string, argument: string): void;
}

declare global {
  var NativeShell: ShellTransport | undefined;
  /** The app calls it to answer. */
  var onNativeShell: typeof nativeShell.receive;
}

const callbacks = new Map<string, (argument: string) => void>();

/** The channel to the app that shows the page: named calls out, named callbacks in, each with one text. */
export const nativeShell = {
  get isPresent(): boolean {
    return globalThis.NativeShell !== undefined;
  },

  call(name: string, argument = ''): void {
    globalThis.NativeShell?.call(name, argument);
  },

  /** One callback a name: the latest holds. */
  setCallback(name: string, callback: (argument: string) => void): void {
    callbacks.set(name, callback);
  },

  receive(name: string, argument: string): void {
    callbacks.get(name)?.(argument);
  },
};

globalThis.onNativeShell = nativeShell.receive;
