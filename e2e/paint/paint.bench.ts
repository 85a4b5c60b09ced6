import type { Figure } from '#tools/bench';
import { launchBrowser, openPhone, serveSources } from '#tools/browser';
import type { measure } from './fullScreen.ts';

export async function figures(): Promise<Figure[]> {
  const site = await serveSources();
  const browser = await launchBrowser(['--enable-precise-memory-info', '--js-flags=--expose-gc']);
  try {
    const { page, check } = await openPhone(browser, `${site.url}e2e/paint/`);
    await page.waitForFunction('globalThis.kit');
    const seen = await page.evaluate<ReturnType<typeof measure>>(
      'import("/e2e/paint/fullScreen.ts").then(({ measure }) => measure())',
    );
    check();
    return [
      { name: 'draw calls of a full screen', value: seen.drawCalls, most: 60 },
      { name: 'objects and textures left after opening and closing it 20 times', value: seen.left, most: 0 },
      { name: 'bytes of garbage in a frame in which nothing changes', value: seen.resting.bytes, most: 16 },
      { name: 'microseconds of such a frame', value: seen.resting.ms * 1000 },
      { name: 'ms of a frame in which everything moves, without a graphics card', value: seen.moving },
    ];
  } finally {
    await browser.close();
    await site.close();
  }
}
