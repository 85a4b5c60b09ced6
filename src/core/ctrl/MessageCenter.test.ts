import { beforeEach, expect, it, vi } from 'vitest';
import { clock } from '#engine';
import { MessageCenter } from './MessageCenter.ts';

const bus = MessageCenter.getInstance();
const me = {};
let log: unknown[] = [];
const say = (text: string) => () => log.push(text);

beforeEach(() => {
  bus.clear();
  log = [];
});

it('delivers in the order of registration, each pair of callback and receiver once', () => {
  const tell = function (this: { name: string }, ...args: unknown[]) {
    log.push(this.name, ...args);
  };
  const a = { name: 'a' };
  const b = { name: 'b' };
  for (const receiver of [a, b, a]) bus.addListener('event', tell, receiver);
  bus.dispatch('event', 1, 'two');
  expect(log).toEqual(['a', 1, 'two', 'b', 1, 'two']);

  bus.addListener('other', tell, a);
  bus.removeAll(a);
  bus.dispatch('event');
  bus.dispatch('other');
  expect(log.slice(6)).toEqual(['b']);
});

it('calls every listener at most once, whatever they do to the list', () => {
  const late = say('late');
  const later = say('later');
  const first = () => {
    log.push('first');
    bus.removeListener('event', first, me);
    bus.addListener('event', first, me);
    bus.removeListener('event', later, me);
    bus.addListener('event', late, me);
  };
  bus.addListener('event', first, me);
  bus.addListener('event', say('second'), me);
  bus.addListener('event', later, me);
  bus.dispatch('event');
  expect(log).toEqual(['first', 'second', 'late']);
});

it('keeps an event from listeners that replace all the old ones meanwhile', () => {
  const restart = () => {
    bus.clear();
    bus.addListener('event', say('new'), {});
  };
  bus.addListener('event', restart, me);
  bus.addListener('event', say('old'), me);
  bus.dispatch('event');
  expect(log).toEqual([]);
  bus.dispatch('event');
  expect(log).toEqual(['new']);
});

it('reaches the others when a listener throws, and then hands the error on', () => {
  bus.addListener('event', () => expect.fail('broken'), me);
  bus.addListener('event', say('whole'), me);
  expect(() => bus.dispatch('event')).toThrow('broken');
  expect(log).toEqual(['whole']);
});

it('as a queue, delivers about 5 ms worth of events a tick, and everything when it has fallen behind', () => {
  const queue = new MessageCenter(0);
  let now = 0;
  const time = vi.spyOn(performance, 'now').mockImplementation(() => now);
  clock.step(16);
  queue.addListener('event', () => (now += 3), me);
  queue.addListener('event', say('event'), me);
  for (let i = 0; i < 6; i++) queue.dispatch('event');
  expect(log).toHaveLength(0);
  clock.step(16);
  expect(log).toHaveLength(2);
  clock.step(101);
  expect(log).toHaveLength(6);
  time.mockRestore();
});
