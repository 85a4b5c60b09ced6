import { expect, it } from 'vitest';
import { Label, pass } from '#engine';
import { Typewriter } from './Typewriter.ts';

it('writes as fast on every screen, waits while it is held, and ends once', () => {
  const label = new Label();
  let ends = 0;
  const writer = new Typewriter(label, () => ends++);
  const after = (ms: number, frame: number) => {
    for (let t = 0; t < ms; t += frame) pass(frame);
    return [label.shown, ends];
  };
  writer.write([{ text: '先别回头。后背借我一下。' }]);
  expect(after(200, 10)).toEqual([4, 0]);
  expect(after(200, 20)).toEqual([8, 0]);
  writer.pause();
  expect(after(1000, 20)).toEqual([8, 0]);
  writer.resume();
  expect(after(300, 20)).toEqual([Number.POSITIVE_INFINITY, 1]);
  writer.write([{ text: '' }]);
  expect(after(20, 20)[1]).toBe(2);
});
