/**
 * What the first screens show travels while the script begins to run: before, it would only hold up the script. So this is
 * the first thing that `main.ts` imports.
 */
for (const link of document.querySelectorAll<HTMLLinkElement>('link[data-later]')) {
  link.href = link.dataset.later!;
  link.rel = 'preload';
}
