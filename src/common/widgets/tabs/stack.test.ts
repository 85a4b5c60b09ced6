import { beforeAll, beforeEach, expect, it } from 'vitest';
import { registerClasses } from '#core/classes';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, Group, type ItemsEvent, pass, stage } from '#engine';
import { startClient } from '#testing/client';
import { ViewStackEx } from './ViewStackEx.ts';

let log: string[];
class StackPage extends BaseUxComponent {
  size = 0;
  protected override initUI() {
    log.push(`${this.name} ui`);
  }
  override initData() {
    log.push(`${this.name} data`);
  }
  open(...args: unknown[]) {
    log.push(`${this.name} open ${args}`);
  }
  override close() {
    log.push(`${this.name} close`);
  }
}

let stack: ViewStackEx;
const built = () => [0, 1, 2, 3].filter(i => (stack as unknown as { elements: object[] }).elements[i] instanceof Group);
const took = () => log.splice(0).join(', ');

beforeAll(async () => {
  await startClient({ player: null });
  registerClasses({ StackPage });
});
beforeEach(() => {
  stage.removeChildren();
  log = [];
  stack = new ViewStackEx();
  stack.elementsContent = ['a', 'b', 'c', 'd'].map(name => ({ t: 'StackPage', name, size: '12' }));
});

it('builds a page when it is first opened, with its values, and sets it up at each return', () => {
  stage.addChild(stack);
  stack.open(1, 'x', 2);
  expect([built(), (stack.selectedChild as StackPage).size, took()]).toEqual([[1], 12, 'b data, b ui, b open x,2']);
  stack.open(0);
  expect([built(), stack.children.length, took()]).toEqual([[0, 1], 1, 'b close, a data, a ui, a open ']);
  stack.open(1);
  expect(took()).toBe('a close, b data, b ui, b open ');
  stack.open(1, 'again');
  expect(took()).toBe('b open again');
});

it('opens its first page three frames after its window', () => {
  const window = new Group();
  window.addChild(new Group());
  window.addChild(stack);
  window.addChild(new Group());
  stack.removeForDelay();
  stage.addChild(window);
  stack.open(2, 'later');
  stack.addBack();
  pass(32);
  expect([built(), took()]).toEqual([[], '']);
  pass(32);
  expect([window.children.indexOf(stack), built(), took()]).toEqual([1, [2], 'c data, c ui, c open later']);
  window.removeFromParent();
  expect(took()).toBe('c close');
});

it('is a collection of its pages for a tab bar, and keeps its page when others go', () => {
  stage.addChild(stack);
  stack.open(3);
  expect([stack.length, stack.getItemAt(2), stack.getItemAt(9), stack.getItemIndex('x')]).toEqual([4, 'c', '', -1]);
  const gone: unknown[] = [];
  stack.on(Ev.ITEMS, event => gone.push((event as ItemsEvent).item));
  stack.removeChildAt(0);
  expect([gone, stack.selectedIndex, stack.getItemAt(stack.selectedIndex)]).toEqual([['a'], 2, 'd']);
  stack.sortElements([2, 1, 0]);
  expect([0, 1, 2].map(i => stack.getItemAt(i))).toEqual(['d', 'c', 'b']);
});
