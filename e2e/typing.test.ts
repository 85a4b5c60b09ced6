import type { Page } from 'playwright-core';
import { beforeEach, expect, test } from 'vitest';
import { openKit } from './paint/openKit.ts';

let page: Page;
openKit(opened => {
  page = opened;
});
beforeEach(() =>
  page.evaluate(() => {
    kit.stage.removeChildren();
    const input = kit.put(new kit.TextInput(), { x: 100, y: 200, width: 300, height: 60, size: 32, maxChars: 4 });
    input.name = 'input';
    input.textColor = 0;
  }),
);

const state = () =>
  page.evaluate(() => {
    const input = kit.stage.getChildByName('input') as InstanceType<typeof kit.TextInput>;
    return [input.text, input.focused, document.querySelectorAll('input').length];
  });

test.each(['finger', 'mouse'])('a tap with the %s opens a field exactly over the input', async hand => {
  if (hand === 'finger') await page.touchscreen.tap(60, 115);
  else await page.mouse.click(60, 115);
  expect(await page.locator('input').boundingBox()).toEqual({ x: 50, y: 100, width: 150, height: 30 });
  await page.keyboard.type('abcdef');
  expect(await state()).toEqual(['abcd', true, 1]);
  expect(await page.inputValue('input')).toBe('abcd');
  if (hand === 'finger') await page.touchscreen.tap(300, 500);
  else await page.keyboard.press('Enter');
  expect(await state()).toEqual(['abcd', false, 0]);
});

test('a Chinese word counts when it has been chosen, not letter by letter', async () => {
  const device = await page.context().newCDPSession(page);
  await page.touchscreen.tap(60, 115);
  await device.send('Input.imeSetComposition', { text: 'nihao', selectionStart: 5, selectionEnd: 5 });
  expect(await state()).toEqual(['', true, 1]);
  await device.send('Input.insertText', { text: '你好' });
  expect(await state()).toEqual(['你好', true, 1]);
  // So Safari tells of the Enter key that has chosen a word; the next one ends the line.
  const enter = (keyCode: number) => page.locator('input').dispatchEvent('keydown', { key: 'Enter', keyCode });
  await enter(229);
  expect(await state()).toEqual(['你好', true, 1]);
  await enter(13);
  expect(await state()).toEqual(['你好', false, 0]);
});

test('a page that the keyboard has pushed up comes back', async () => {
  await page.touchscreen.tap(60, 115);
  await page.evaluate(() => {
    document.documentElement.style.paddingBottom = '300px';
    window.scrollTo(0, 200);
  });
  expect(await page.evaluate(() => scrollY)).toBe(200);
  await page.keyboard.press('Enter');
  await page.waitForFunction(() => scrollY === 0);
});
