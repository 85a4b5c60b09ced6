import { createCanvas, loadImage } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { capture, fromDataUrl, Group, toDataUrl } from '#engine';
import { encodePng } from './png.ts';

test('other readers find the colours in our PNG files', async () => {
  const pixels = new Uint8ClampedArray([
    255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 0, 0, 0, 0, 9, 9, 9, 255, 1, 2, 3, 255,
  ]);
  const pen = createCanvas(2, 3).getContext('2d');
  pen.drawImage(await loadImage(Buffer.from(encodePng(pixels, 2, 3))), 0, 0);
  expect([...pen.getImageData(0, 0, 2, 3).data]).toEqual([...pixels]);
});

test('without a screen a captured texture keeps its size on the way through a file', async () => {
  const head = capture(new Group(), { x: -60, y: -480, width: 120, height: 100 });
  const back = await fromDataUrl(toDataUrl(head));
  expect([back.width, back.height]).toEqual([120, 100]);
  await expect(fromDataUrl('data:image/png;base64,AAAAAAAA')).rejects.toThrow();
});
