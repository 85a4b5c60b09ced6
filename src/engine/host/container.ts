/**
 * Keeps the page's element "container" upright and centred when a phone lies on its side. Pages without that element
 * place the game themselves.
 */
export function alignContainer(): void {
  const container = globalThis.document?.getElementById('container');
  if (!container) return;
  container.style.transform = window.orientation ? 'rotate(-90deg)' : 'rotate(0deg)';
  const room = document.body.clientWidth || screen.width;
  container.style.left = `${(room - container.clientWidth) / 2}px`;
}
