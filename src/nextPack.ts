/**
 * The second pack travels while the script begins to run: before, it would only hold up the script. So this is the first
 * thing that `main.ts` imports.
 */
const link = document.querySelector<HTMLLinkElement>('link[data-later]');
if (link) link.href = link.dataset.later!;
