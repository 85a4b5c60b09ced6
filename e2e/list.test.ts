import type { CDPSession, Page } from 'playwright-core';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import type {} from './list/page.ts';
import { openKit } from './paint/openKit.ts';

let page: Page;
let device: CDPSession;
openKit(opened => {
  page = opened;
}, 'list');
beforeAll(async () => {
  device = await page.context().newCDPSession(page);
});
beforeEach(() =>
  page.evaluate(() => {
    sample.window = sample.open();
    kit.frame(16);
  }),
);

/** A finger on the glass, in the page's own pixels: half of the stage's. */
async function swipe(x: number, from: number, to: number): Promise<void> {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x, y: from });
  for (let step = 1; step <= 10; step++) await touch('touchMove', { x, y: from + ((to - from) * step) / 10 });
  await touch('touchEnd');
}

test('a real finger scrolls 1,000 rows and taps one; only those in view exist, and they are seen', async () => {
  await swipe(150, 500, 200);
  const scrolled = await page.evaluate(() => {
    const { list, scroller } = sample.window!;
    const { scrollY } = list;
    scroller.stop();
    list.scrollY = 14_000;
    kit.frame(16);
    return [scrollY, sample.rowsOf(list)];
  });
  expect(scrolled[0]).toBeGreaterThan(500);
  expect(scrolled[1]).toBeLessThanOrEqual(11);
  await page.touchscreen.tap(150, 200);
  const [selected, ...colors] = await page.evaluate(() => [
    sample.window!.list.selectedIndex,
    // The tapped row, its neighbour, the room between rows, and the page beside the list.
    ...kit.colors([400, 400], [400, 540], [400, 394], [10, 400]),
  ]);
  expect(selected).toBe(102);
  expect(colors).toEqual(['#fdecea', '#ffffff', '#fdf8f0', '#fdf8f0']);
});

test('a frame of a scrolling list stays within 60 draw calls', async () => {
  const calls = await page.evaluate(() => {
    const { list } = sample.window!;
    return [1, 2, 3, 4, 5].map(i =>
      kit.drawCalls(() => {
        list.scrollY = i * 60;
        kit.frame(16);
      }),
    );
  });
  expect(Math.max(...calls)).toBeLessThanOrEqual(60);
  expect(Math.min(...calls)).toBeGreaterThan(0);
});
