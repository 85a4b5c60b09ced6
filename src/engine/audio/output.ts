let context: AudioContext | null | undefined;

/** Where sounds go; null without a browser, where they are silent. */
export function soundOutput(): AudioContext | null {
  if (context !== undefined) return context;
  if (typeof AudioContext === 'undefined') {
    context = null;
    return context;
  }
  context = new AudioContext();
  // Browsers keep a page silent until the player does something, and phones silence it again after a call.
  for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
    addEventListener(type, wake, { capture: true, passive: true });
  }
  return context;
}

function wake(): void {
  if (context && context.state !== 'running') context.resume().catch(() => {});
}
