import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { CallFunc } from '../CallFunc.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { Http } from './Http.ts';
import { HttpSender } from './HttpSender.ts';

/** What the web back end was asked, and the way to let it answer the oldest question. */
let asked: string[] = [];
const waiting: ((response: Response | Error) => void)[] = [];
vi.stubGlobal('fetch', (url: string, init: RequestInit) => {
  asked.push(`${url}${init.method === 'POST' ? ` ${init.body}` : ''}`);
  return new Promise((answer, fail) => waiting.push(r => (r instanceof Error ? fail(r) : answer(r))));
});
const answer = async (reply: string | Error) => {
  waiting.shift()!(reply instanceof Error ? reply : new Response(reply));
  await new Promise(setImmediate);
};

let http: HttpSender;
let heard: unknown[] = [];
const tell = (name: string) =>
  new CallFunc((reply: { n: number; param: unknown }) => heard.push([name, reply.n, reply.param]), {});
const log = vi.spyOn(console, 'log').mockImplementation(() => {});
const error = vi.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
  MessageCenter.getInstance().clear();
  clock.step(5000 - clock.now);
  http = new HttpSender();
  http.initServer('https://web.example/');
  asked = [];
  heard = [];
});
afterEach(() => {
  log.mockClear();
  error.mockClear();
});

test('requests wait for their turn, and a failed one lets the next go on', async () => {
  for (const name of ['a', 'b', 'c', 'd']) http.sendHttpMsg(`pf/${name}`, { q: 'x y' }, tell(name), name, name === 'd');
  expect(asked).toEqual(['https://web.example/pf/a?q=x%20y&t=5000']);
  await answer(new Error('no network'));
  await answer('no JSON');
  await answer('{"n":3}');
  await answer('{"n":4}');
  expect(asked.slice(1)).toEqual([
    'https://web.example/pf/b?q=x%20y&t=5000',
    'https://web.example/pf/c?q=x%20y&t=5000',
    'https://web.example/pf/d q=x%20y&t=5000',
  ]);
  expect(heard).toEqual([
    ['c', 3, 'c'],
    ['d', 4, 'd'],
  ]);
});

test('each callback hears the reply to its own request, the bus hears every good reply', async () => {
  http.addServerHttpUpdateMsg('pay', reply => heard.push(['bus', reply.n]), heard);
  for (const name of ['lost', 'first', 'second']) http.sendHttpMsg('pay', null, tell(name));
  await answer(new Error('no network'));
  await answer('{"n":1}');
  await answer('{"n":2}');
  expect(heard).toEqual([
    ['bus', 1],
    ['first', 1, null],
    ['bus', 2],
    ['second', 2, null],
  ]);
});

test('a listener that throws does not stop the queue', async () => {
  const uncaught = vi.fn();
  process.once('uncaughtException', uncaught);
  http.addServerHttpUpdateMsg(
    'a',
    () => {
      throw new Error('listener');
    },
    heard,
  );
  http.sendHttpMsg('a', null, tell('a'));
  http.sendHttpMsg('b', null, tell('b'));
  await answer('{"n":1}');
  await answer('{"n":2}');
  expect([heard.length, uncaught.mock.calls.length]).toEqual([2, 1]);
});

test.each([
  ['{"s":0,"n":1}', true],
  ['{"s":"0","n":1}', true],
  ['{"s":3,"n":1}', false],
  ['null', false],
])('the reply %s is good: %s', async (reply, good) => {
  http.sendHttpMsg('a', null, tell('a'));
  await answer(reply);
  expect(heard).toHaveLength(good ? 1 : 0);
  if (reply.includes('3')) expect(error).toHaveBeenCalledWith('Http错误:3');
});

test('neither parameters nor replies reach the log', async () => {
  http.sendHttpMsg('login', { sign: 'secret' }, null);
  await answer('{"spverify":"secret"}');
  expect(log.mock.calls.flat()).toEqual(['http get:https://web.example/login', 'http loaderCompleted:login']);
});

describe('query texts', () => {
  test.each([
    [null, ''],
    [{ b: "~*'()!", 1: '茶 &', a: 1e21 }, "1=%E8%8C%B6%20%26&b=~*'()!&a=1e%2B21"],
    [{ name: 'cut \ud83d' }, 'name=cut%20%EF%BF%BD'],
  ])('%j', (params, text) => expect(Http.Obj2Str(params)).toBe(text));
});
