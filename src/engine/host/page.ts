/** The page around the game. Without one, as in tests, nothing happens. */

/** Holds everything up until the player has read it. */
export function showAlert(text: string): void {
  globalThis.alert?.(text);
}

export function reloadPage(): void {
  globalThis.location?.reload();
}

/** Leaves the game for another page. */
export function gotoPage(url: string): void {
  globalThis.location?.assign(url);
}

/** By way of a text field: the modern way is closed to pages without a certificate. False when the browser refuses. */
export function copyText(text: string): boolean {
  if (typeof document === 'undefined') return false;
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.style.position = 'fixed';
  field.style.opacity = '0';
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}

/** A function that the page offers by this name; null when it doesn't. */
export function pageHook<A extends unknown[]>(name: string): ((...args: A) => unknown) | null {
  const hook = (globalThis as unknown as Record<string, unknown>)[name];
  return typeof hook === 'function' ? (hook as (...args: A) => unknown) : null;
}

const log = console.log;

/** Ordinary lines on the console; warnings and errors always stay. */
export function switchConsoleLog(on: boolean): void {
  console.log = on ? log : () => {};
}
