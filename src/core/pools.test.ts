import { expect, it } from 'vitest';
import { Group } from '#engine';
import { CallFunc } from './CallFunc.ts';
import { ObjectPool } from './ObjectPool.ts';

const receiver = { heard: [] as unknown[] };
function hear(this: typeof receiver, ...args: unknown[]) {
  this.heard.push(args);
}

it('a callback object is spent by exe and exep, and left usable by exen and exepn', () => {
  const call = new CallFunc();
  call.init(hear, receiver, ['a', 'b']);
  call.exen();
  call.exepn(['c']);
  call.exe();
  call.exe();
  expect(receiver.heard.splice(0)).toEqual([['a', 'b'], ['c'], ['a', 'b']]);
  call.init(hear, receiver, ['a']);
  call.exep(['d']);
  expect(receiver.heard.splice(0)).toEqual([['d']]);
  new CallFunc(hear).exe();
  expect(receiver.heard).toEqual([]);
});

it('a callback that leads back to its own callback object runs once', () => {
  let runs = 0;
  const call = new CallFunc(() => {
    runs++;
    call.exe();
  }, receiver);
  call.exe();
  expect(runs).toBe(1);
});

it('a pool gives back the same object, as good as new', () => {
  const call = ObjectPool.pop(CallFunc, hear, receiver);
  call.exe();
  expect(ObjectPool.push(call)).toBe(false);
  const again = ObjectPool.pop(CallFunc, hear, receiver);
  expect(again).toBe(call);
  expect(again.cbFunc).toBe(hear);
  expect(ObjectPool.pop(CallFunc)).not.toBe(call);
  expect(ObjectPool.push(new CallFunc())).toBe(false);
});

it('a display object leaves its parent and forgets its place when it goes into its pool', () => {
  const parent = new Group();
  const child = ObjectPool.pop(Group);
  parent.addChild(child);
  Object.assign(child, { x: 5, y: 6, alpha: 0.5, scaleX: 2, scaleY: 3 });
  expect(ObjectPool.push(child, 0)).toBe(false);
  expect(child.parent).toBe(parent);
  expect(ObjectPool.push(child, 1)).toBe(true);
  expect(child).toMatchObject({ parent: null, x: 0, y: 0, alpha: 1, scaleX: 1, scaleY: 1 });
});
