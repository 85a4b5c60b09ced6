/**
 * The platform's own timer, for what must go on while the engine's clock rests, as it does in a page out of sight.
 * Gives a handle above 0.
 */
export function startInterval(tick: () => void, ms: number): number {
  return Number(setInterval(tick, ms));
}

export function stopInterval(handle: number): void {
  clearInterval(handle);
}
