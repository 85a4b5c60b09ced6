import { beforeEach, describe, expect, test } from 'vitest';
import {
  Component,
  Ev,
  frame,
  type ItemsEvent,
  type Label,
  ProgressBar,
  pass,
  Slider,
  Stepper,
  stage,
  TabBar,
  ViewStack,
} from '#engine';
import { skin } from '#engine/skin';

skin(
  'BarTestSkin',
  <skin width={310} height={40}>
    <rect id="thumb" left={5} right={5} top={10} bottom={10} />
    <label id="labelDisplay" />
  </skin>,
);
skin(
  'SliderTestSkin',
  <skin width={240} height={40}>
    <rect id="thumb" width={40} height={40} />
  </skin>,
);
skin(
  'StepperTestSkin',
  <skin>
    <button id="btnReduce" width={40} height={40} />
    <label id="labelDisplay" x={40} />
    <button id="btnAdd" x={100} width={40} height={40} />
  </skin>,
);

beforeEach(() => stage.removeChildren());

describe('a progress bar', () => {
  let bar: ProgressBar;
  beforeEach(() => {
    bar = new ProgressBar();
    bar.skinName = 'BarTestSkin';
  });
  /** What shows of the fill: x, y, width, height. */
  const fill = () => {
    stage.validate();
    const { x, y, width, height, clip } = bar.part('thumb')!;
    return [x + (clip?.x ?? 0), y + (clip?.y ?? 0), clip?.width ?? width, clip?.height ?? height];
  };

  test.each<[ProgressBar['direction'], number, number[]]>([
    ['right', 10, [5, 10, 30, 20]],
    ['left', 10, [275, 10, 30, 20]],
    ['left', 5, [290, 10, 15, 20]],
    ['down', 50, [5, 10, 300, 10]],
    ['up', 25, [5, 25, 300, 5]],
    ['right', 0, [5, 10, 0, 20]],
    ['right', 120, [5, 10, 300, 20]],
  ])('to the %s, %i %%', (direction, value, expected) => {
    Object.assign(bar, { direction, value });
    stage.addChild(bar);
    expect(fill()).toEqual(expected);
    // A short fill is cut off, a longer one keeps its borders.
    expect(bar.part('thumb')!.clip !== null).toBe(Math.min(...expected.slice(2)) < 20);
    bar.value = 100;
    pass(600);
    expect(fill()).toEqual([5, 10, 300, 20]);
  });

  test('slides to a value set on the stage, tells when it is there, and loses no time to refreshes', () => {
    let ends = 0;
    bar.on(Ev.END, () => ends++);
    bar.maximum = 200;
    bar.value = 50;
    stage.addChild(bar);
    expect([fill()[2], bar.part<Label>('labelDisplay')!.text]).toEqual([75, '50/200']);
    bar.value = 200;
    pass(256);
    bar.value = 200;
    expect(fill()[2]).toBeGreaterThan(180);
    expect(fill()[2]).toBeLessThan(300);
    pass(256);
    expect([fill()[2], bar.part<Label>('labelDisplay')!.text, ends]).toEqual([300, '200/200', 1]);
    bar.slideDuration = 0;
    bar.value = 0;
    expect([bar.shownValue, bar.part<Label>('labelDisplay')!.text]).toEqual([0, '0/200']);
  });

  test('a range without length is empty', () => {
    bar.maximum = 0;
    stage.addChild(bar);
    expect(fill()[2]).toBe(0);
  });
});

test('a slider follows the finger, in steps, within its range', () => {
  const slider = stage.addChild(new Slider());
  slider.skinName = 'SliderTestSkin';
  slider.maximum = 4;
  slider.step = 1;
  const told: number[] = [];
  slider.on(Ev.CHANGE, () => told.push(slider.value));
  stage.touchBegin(20, 20);
  for (const x of [60, 80, 130, 900]) stage.touchMove(x, 300);
  stage.touchEnd(900, 300);
  stage.touchMove(0, 0);
  stage.validate();
  expect([told, slider.part('thumb')!.x]).toEqual([[1, 2, 4], 200]);
});

test('a slider that is held still keeps its finger', () => {
  const slider = Object.assign(stage.addChild(new Slider()), { width: 300, height: 40, maximum: 300 });
  stage.touchBegin(20, 20, 1);
  pass(1000);
  stage.touchBegin(200, 500, 2);
  stage.touchEnd(200, 500, 2);
  stage.touchMove(60, 20, 1);
  stage.touchEnd(60, 20, 1);
  expect(slider.value).toBe(60);
});

test('a stepper steps and stops at the ends of its range', () => {
  const stepper = stage.addChild(new Stepper());
  Object.assign(stepper, { skinName: 'StepperTestSkin', maximum: 5, step: 3, value: 1 });
  const told: number[] = [];
  stepper.on(Ev.CHANGE, () => told.push(stepper.value));
  for (const x of [110, 110, 110, 10]) stage.tap(x, 10);
  expect([told, stepper.part<Label>('labelDisplay')!.text]).toEqual([[4, 5, 2], '2']);
});

describe('a view stack', () => {
  let stack: ViewStack;
  let pages: Component[];
  beforeEach(() => {
    stack = new ViewStack();
    pages = ['a', 'b', 'c', 'd'].map((name, i) =>
      stack.addChild(Object.assign(new Component(), { name, width: i + 1 })),
    );
    stage.addChild(stack);
    frame(16);
  });

  test('shows one page, the first until another is chosen; the others are off the display list', () => {
    expect([stack.children, stack.width]).toEqual([[pages[0]], 1]);
    stack.selectedIndex = 2;
    expect(stack.selectedChild).toBe(pages[2]);
    frame(16);
    expect([stack.children, stack.width, pages[0]!.stage]).toEqual([[pages[2]], 3, null]);
    stack.selectedIndex = 9;
    frame(16);
    expect([stack.children, stack.selectedIndex]).toEqual([[], -1]);
  });

  test('a stack chosen from off the stage shows its page when it comes there', () => {
    stack.removeFromParent();
    stack.selectedIndex = 1;
    stack.validateNow();
    expect(pages[1]!.parent).toBeNull();
    stage.addChild(stack);
    frame(16);
    expect(stack.children).toEqual([pages[1]]);
  });

  test.each<[string, () => void, number, string]>([
    ['the selected page removed', () => stack.removeChild(pages[2]!), 0, 'abd'],
    ['one before it removed', () => stack.removeChildAt(0), 1, 'bcd'],
    ['one put before it', () => stack.addChildAt(Object.assign(new Component(), { name: 'x' }), 1), 3, 'axbcd'],
    ['itself moved', () => stack.setChildIndex(pages[2]!, 0), 0, 'cabd'],
    ['another moved over it', () => stack.setChildIndex(pages[0]!, 99), 1, 'bcda'],
  ])('the selection follows its page: %s', (_, act, index, names) => {
    stack.selectedIndex = 2;
    const tabs = new TabBar();
    tabs.collection = stack;
    const told: ItemsEvent[] = [];
    stack.on('items', e => told.push(e));
    act();
    frame(16);
    expect([stack.selectedIndex, tabs.items.join('')]).toEqual([index, names]);
    expect(told).toHaveLength(1);
    expect(stack.children).toEqual([stack.selectedChild]);
  });
});
