import { expect, it, vi } from 'vitest';
import { Ev, Group, pass, Tween } from '#engine';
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
  call.init(hear, null);
  call.exe();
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

it('a display object leaves its parent and its whole former life when it goes into its pool', () => {
  const parent = new Group();
  const child = ObjectPool.pop(Badge);
  parent.addChild(child);
  const place = { x: 5, y: 6, width: 70, right: 4, rotation: 90, scaleX: 2, anchorX: 3 };
  const look = { alpha: 0.5, visible: false, filters: [[]], clip: { x: 0, y: 0, width: 1, height: 1 } };
  Object.assign(child, place, look, { mask: new Group(), name: 'btnOk', touchEnabled: true });
  const tapped = vi.fn();
  child.on(Ev.TAP, tapped);
  Tween.get(child).to({ x: 100 }, 500);
  expect(ObjectPool.push(child, 0)).toBe(false);
  expect(child.parent).toBe(parent);
  expect(ObjectPool.push(child, 1)).toBe(true);
  expect(ObjectPool.pop(Badge)).toBe(child);
  pass(600);
  child.emit(Ev.TAP);
  child.emit('own');
  const fresh = new Badge();
  const traits = (badge: Badge) =>
    [...Object.keys({ ...place, ...look }), 'mask', 'name', 'touchEnabled'].map(key => Reflect.get(badge, key));
  expect([traits(child), child.parent, tapped.mock.calls.length, child.heard]).toEqual([traits(fresh), null, 0, 1]);
});

class Badge extends Group {
  heard = 0;

  constructor() {
    super();
    this.width = 20;
    this.touchEnabled = false;
    this.on('own', () => this.heard++);
  }
}
