import { beforeEach, describe, expect, it, vi } from 'vitest';
import { CallFunc } from '#core/CallFunc';
import { type DisplayObject, pass, type Shape, Sprite, stage } from '#engine';
import { skin } from '#engine/skin';
import { CountProgressBar } from './CountProgressBar.ts';
import { ImgProgressBar } from './ImgProgressBar.ts';
import { ProgressBarEx } from './ProgressBarEx.ts';

skin(
  'BarTestSkin',
  <skin width={300} height={20}>
    <rect id="thumb" left={0} top={0} right={0} bottom={0} />
    <label id="labelDisplay" visible={false} />
  </skin>,
);
const dressed = <T extends ProgressBarEx>(bar: T) => stage.addChild(Object.assign(bar, { skinName: 'BarTestSkin' }));
beforeEach(() => stage.removeChildren());

describe('a bar that goes round', () => {
  it.each([
    ['fills up and begins anew', 40, 1, [0, 50]],
    ['stands at its end already', 50, 1, [0, 50]],
    ['drains and comes down from the top', 10, -1, [0, 50]],
  ])('%s', (_, from, goUp) => {
    const bar = dressed(new ProgressBarEx());
    bar.slideDuration = 0;
    bar.change(0, from, 50);
    bar.slideDuration = 500;
    const seen: number[] = [];
    bar.change(goUp, 20, 100);
    for (let i = 0; i < 80; i++) {
      pass(16);
      seen.push(bar.shownValue / bar.maximum);
    }
    const jump = seen.findIndex((part, i) => Math.abs(part - (seen[i - 1] ?? part)) > 0.4);
    expect([bar.value, bar.maximum, bar.shownValue]).toEqual([20, 100, 20]);
    if (from !== 50) expect(jump).toBeGreaterThan(0);
  });

  it('cuts a short fill, and shortens a long one', () => {
    const bar = dressed(new ProgressBarEx());
    const { thumb } = bar as unknown as { thumb: DisplayObject };
    bar.slideDuration = 0;
    const lengths = [5, 10].map(value => {
      bar.change(0, value);
      pass(16);
      return [thumb.width, thumb.clip?.width];
    });
    expect(lengths).toEqual([
      [300, 15],
      [30, undefined],
    ]);
  });
});

describe('a bar that counts levels', () => {
  const run = (sweeps: number, end = 30) => {
    const bar = dressed(new CountProgressBar());
    const told: unknown[] = [];
    const swept = new CallFunc((left: number) => told.push(left), told);
    bar.changeEx(sweeps, end, 100, swept, new CallFunc(() => told.push('done'), told));
    return { bar, told };
  };

  it('sweeps once for each, then shows the rest and calls back once', () => {
    const { bar, told } = run(2);
    pass(1050);
    expect(told).toEqual([1, 0]);
    pass(1100);
    expect([bar.value, told]).toEqual([30, [1, 0, 'done']]);
    pass(2000);
    expect(told).toEqual([1, 0, 'done']);
  });

  it('goes on with levels that are gained during the last slide', () => {
    const { bar, told } = run(0);
    pass(300);
    const more = vi.fn();
    bar.changeEx(1, 60, 100, null, new CallFunc(more, bar));
    pass(2500);
    expect([bar.value, told, more.mock.calls.length]).toEqual([60, [], 1]);
  });

  it('is stopped at a value, also from the callback of a sweep, without a word', () => {
    const bar = dressed(new CountProgressBar());
    const done = vi.fn();
    bar.changeEx(3, 30, 100, new CallFunc(() => bar.stop(1, 4), bar), new CallFunc(done, bar));
    pass(4000);
    expect([bar.value, done.mock.calls.length]).toEqual([25, 0]);
  });
});

it('a picture shows its lower quarter', () => {
  const picture = stage.addChild(Object.assign(new Sprite(), { x: 10, y: 20, width: 80, height: 40 }));
  new ImgProgressBar(picture).valueH = 0.25;
  expect((picture.mask as Shape).parts[0]).toMatchObject({ x: 0, y: 30, width: 80 });
});
