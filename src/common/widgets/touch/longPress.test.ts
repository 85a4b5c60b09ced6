import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Box, Ev, Group, pass, stage } from '#engine';
import { startClient } from '#testing/client';
import { NewGuideMgr } from '../../guide/NewGuideMgr.ts';
import { LongPressComponent } from './LongPressComponent.ts';

beforeAll(() => startClient({ player: null }));
beforeEach(() => stage.removeChildren());

describe('a long press', () => {
  const began = () => {
    const [long, short] = [vi.fn(), vi.fn()];
    const target = stage.addChild(Object.assign(new Group(), { touchEnabled: true }));
    // The finger is on one of its pictures, and close to the other.
    for (const x of [0, 51]) target.addChild(Object.assign(new Box({ fill: 0 }), { x, width: 51, height: 100 }));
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
    pass(1050);
    expect(calls()).toEqual([0, 1]);
    calls = began();
    stage.touchMove(61, 50);
    pass(1050);
    stage.touchEnd(50, 50);
    expect(calls()).toEqual([0, 0]);
  });

  it('keeps its finger until it counts; then that rests', () => {
    const calls = began();
    const other = vi.fn();
    stage.addChild(Object.assign(new Box({ fill: 0 }), { x: 300, width: 50, height: 50 })).on(Ev.TAP, other);
    const tapOther = () => {
      stage.touchBegin(310, 10, 1);
      stage.touchEnd(310, 10, 1);
      return other.mock.calls.length;
    };
    pass(700);
    const during = tapOther();
    pass(400);
    expect([during, calls(), tapOther()]).toEqual([0, [1, 0], 1]);
  });

  it('is a short one while the tutorial waits for a tap', () => {
    vi.spyOn(NewGuideMgr.getInstance(), 'getCurrOperationType', 'get').mockReturnValue(1);
    const calls = began();
    pass(1500);
    stage.touchEnd(50, 50);
    expect(calls()).toEqual([0, 1]);
  });
});
