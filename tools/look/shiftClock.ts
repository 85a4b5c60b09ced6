/** Makes it so many milliseconds later. It runs in the page too, so it stands alone. */
export function shiftClock(ms: number): void {
  const Now = Date;
  globalThis.Date = class extends Now {
    constructor(...parts: unknown[]) {
      super(...((parts.length ? parts : [Now.now() + ms]) as [number]));
    }
    static override now(): number {
      return Now.now() + ms;
    }
  } as DateConstructor;
}
