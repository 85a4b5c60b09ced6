import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Collection, frame, Group, pass, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { NewGuideMgr } from '../guide/NewGuideMgr.ts';
import { InputNumCom } from './InputNumCom.ts';
import { LongPressComponent } from './LongPressComponent.ts';
import { RunNumberLab } from './RunNumberLab.ts';
import { ScrollTabBar } from './tabs/ScrollTabBar.ts';

let game: TestClient;
beforeAll(async () => {
  game = await startClient({ player: null });
});
beforeEach(() => stage.removeChildren());

describe('a number to choose', () => {
  const make = (fields: object) => {
    const input = stage.addChild(Object.assign(new InputNumCom(), { x: 100, y: 100 }));
    frame(16);
    Object.assign(input, fields);
    const changed = vi.fn();
    input.on(InputNumCom.NUMBER_CHANGE_EVENT, changed);
    return { input, changed };
  };

  it.each([
    ['25', 10, '10'],
    ['007', 7, '7'],
    ['abc', 0, '0'],
    ['-3', 10, '10'],
  ])('typed as "%s" becomes %i', (text, num, shown) => {
    const { input } = make({ maxNum: 10, num: 4 });
    input.editNum.restrict = '';
    input.editNum.enter(text);
    expect([input.num, input.editNum.text]).toEqual([num, shown]);
  });

  it('is stepped within its limits, and only told when it changes', () => {
    const { input, changed } = make({ maxNum: 10, num: 9 });
    game.tap(input.btnAdd);
    game.tap(input.btnAdd);
    expect([input.num, changed.mock.calls.length]).toEqual([10, 1]);
    input.maxNum = 5;
    input.add_num = 3;
    for (let i = 0; i < 3; i++) game.tap(input.btnReduce);
    expect([input.num, input.editNum.touchEnabled, changed.mock.calls.length]).toEqual([2, false, 3]);
  });
});

describe('a long press', () => {
  const began = () => {
    const [long, short] = [vi.fn(), vi.fn()];
    const target = stage.addChild(Object.assign(new Group(), { width: 100, height: 100, touchEnabled: true }));
    new LongPressComponent(target, target, long, short);
    stage.touchBegin(50, 50);
    return () => [long.mock.calls.length, short.mock.calls.length];
  };

  it('counts while the finger is down, a short one when it leaves, none when it strays', () => {
    let calls = began();
    pass(1050);
    stage.touchEnd(50, 50);
    expect(calls()).toEqual([1, 0]);
    calls = began();
    pass(500);
    stage.touchEnd(52, 50);
    expect(calls()).toEqual([0, 1]);
    calls = began();
    stage.touchMove(61, 50);
    pass(1050);
    stage.touchEnd(50, 50);
    expect(calls()).toEqual([0, 0]);
  });

  it('is a short one while the tutorial waits for a tap', () => {
    vi.spyOn(NewGuideMgr.getInstance(), 'getCurrOperationType', 'get').mockReturnValue(1);
    const calls = began();
    pass(1500);
    stage.touchEnd(50, 50);
    expect(calls()).toEqual([0, 1]);
  });
});

describe('tabs that scroll', () => {
  const make = () => {
    const bar = stage.addChild(Object.assign(new ScrollTabBar(), { width: 600, height: 96 }));
    bar.data = new Collection([...'一二三四五六七八'].map(label => ({ label })));
    frame(16);
    return bar;
  };

  it('show a tab that is chosen beyond the first four, and rest at a tab’s edge', () => {
    const bar = make();
    for (const [index, position] of [
      [3, 0],
      [5, 600],
      [4, 600],
    ]) {
      // biome-ignore format: a table
      bar.selectedIndex = index!;
      pass(200);
      expect(bar.getTabBar().scrollX).toBe(position);
    }
    expect([bar.flingTarget('x', 200, 0), bar.flingTarget('x', 300, 0), bar.flingTarget('x', 400, 600)]).toEqual([
      300, 450, 300,
    ]);
  });

  it('close the gap of a hidden tab', () => {
    const bar = make();
    bar.setItemShow(1, false);
    frame(16);
    expect([bar.getItemAt(2)!.x, bar.getTabBar().contentWidth]).toEqual([150, 1050]);
    bar.setItemShow(1, true);
    frame(16);
    expect([bar.getItemAt(2)!.x, game.textOf(bar.getItemAt(1)!)]).toEqual([300, '二']);
  });

  it('ask their owner, who may refuse', () => {
    const bar = make();
    const asked: number[] = [];
    bar.setCallback(event => {
      asked.push(bar.selectedIndex);
      if (bar.selectedIndex === 2) event.preventDefault();
    }, null);
    game.tap(bar.getItemAt(2)!);
    game.tap(bar.getItemAt(1)!);
    expect([asked, bar.selectedIndex]).toEqual([[2, 1], 1]);
  });
});

it('a number rolls upwards to a larger one, character by character, and then stands', () => {
  const number = stage.addChild(new RunNumberLab());
  frame(16);
  number.text = '98';
  expect(number.dgCur.children).toEqual([]);
  number.text = '102';
  frame(16);
  expect([number.labText.visible, number.dgNext.children.map(c => c.y > 0)]).toEqual([false, [true, true, true]]);
  pass(1000);
  expect([number.labText.visible, number.labText.text, number.dgNext.children]).toEqual([true, '102', []]);
  number.text = '5';
  frame(16);
  expect(number.dgNext.children[0]!.y).toBeLessThan(0);
});
