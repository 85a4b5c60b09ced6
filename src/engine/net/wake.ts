/** Calls back whenever the page comes into sight again or the network returns: connections may have died meanwhile. */
export function onWake(wake: () => void): void {
  globalThis.addEventListener?.('online', wake);
  globalThis.document?.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') wake();
  });
}
