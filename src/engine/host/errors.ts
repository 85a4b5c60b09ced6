export interface TopLevelError {
  message: string;
  /** Missing where something else than an error was thrown. */
  stack?: string;
  source: string;
  line: number;
  column: number;
}

/** Hears of every error that nobody caught, in promises too. */
export function onTopLevelError(handler: (error: TopLevelError) => void): void {
  globalThis.addEventListener?.('error', ({ message, error, filename, lineno, colno }) =>
    handler({ message, stack: error?.stack, source: filename, line: lineno, column: colno }),
  );
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) =>
    handler({ message: String(reason?.message ?? reason), stack: reason?.stack, source: '', line: 0, column: 0 }),
  );
}
