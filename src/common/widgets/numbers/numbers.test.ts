import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { frame, pass, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { InputNumCom } from './InputNumCom.ts';
import { RunNumberLab } from './RunNumberLab.ts';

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
