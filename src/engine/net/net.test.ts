import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { WebSocketServer } from 'ws';
import './node.ts';
import { clock } from '../time/Clock.ts';
import { httpBytes, httpLoad } from './HttpClient.ts';
import { intervalsFollowClock, startInterval, stopInterval } from './Interval.ts';
import { WebSocketClient } from './WebSocketClient.ts';

const server = createServer((request, reply) => {
  let body = '';
  request.on('data', part => {
    body += part;
  });
  request.on('end', () => {
    if (request.url!.startsWith('/missing')) reply.statusCode = 404;
    reply.end(`${request.method} ${request.url} ${request.headers['content-type'] ?? ''} ${body}`.trim());
  });
});
const sockets = new WebSocketServer({ server });
let port = 0;

beforeAll(async () => {
  await new Promise<void>(listening => server.listen(0, '127.0.0.1', listening));
  port = (server.address() as AddressInfo).port;
  sockets.on('connection', socket => {
    socket.on('message', (data: Buffer) =>
      data.length ? socket.send(Buffer.from(data).reverse()) : socket.close(4001),
    );
  });
});
afterAll(() => {
  sockets.close();
  server.close();
});

/** Opens a connection and notes what happens on it. */
function connect(url = `ws://127.0.0.1:${port}`) {
  const events: unknown[] = [];
  let wake = () => {};
  const note = (event: unknown) => {
    events.push(event);
    wake();
  };
  const client = new WebSocketClient(url, {
    onOpen: () => note('open'),
    onMessage: data => note([...data]),
    onError: () => note('error'),
    onClose: code => note(code),
  });
  const heard = async (count: number) => {
    while (events.length < count) await new Promise<void>(next => (wake = next));
    return events;
  };
  return { client, events, heard };
}

describe('a socket', () => {
  test('carries whole binary messages and tells the code of its close', async () => {
    const { client, heard } = connect();
    client.send(new Uint8Array([0]));
    await heard(1);
    client.send(new Uint8Array([1, 2, 3]));
    await heard(2);
    client.send(new Uint8Array());
    expect(await heard(3)).toEqual(['open', [3, 2, 1], 4001]);
  });

  test.each(['ws://127.0.0.1:1', 'no address at all'])('reports a failed attempt once: %s', async url => {
    const { heard } = connect(url);
    await heard(1);
    const { heard: later } = connect();
    await later(1);
    expect(await heard(1)).toEqual(['error']);
  });

  test('is silent after its own close', async () => {
    const { client, events } = connect();
    client.close();
    await connect().heard(1);
    expect(events).toEqual([]);
  });
});

describe('requests', () => {
  const load = (url: string, form: string | null) =>
    new Promise(done => httpLoad(url, form, { onText: done, onError: () => done('error') }));

  test('get or post, as text or bytes', async () => {
    const url = `http://127.0.0.1:${port}/api`;
    expect(await load(`${url}?a=x%20y&t=5`, null)).toBe('GET /api?a=x%20y&t=5');
    expect(await load(url, 'a=1')).toBe('POST /api application/x-www-form-urlencoded a=1');
    expect(new TextDecoder().decode(await httpBytes(url))).toBe('GET /api');
  });

  test('fail by their status too', async () => {
    const url = `http://127.0.0.1:${port}/missing`;
    expect(await load(url, null)).toBe('error');
    await expect(httpBytes(url)).rejects.toThrow('404');
    expect(await load('http://127.0.0.1:1/', null)).toBe('error');
  });
});

test('intervals can follow the clock of a test, and end from inside their own run', () => {
  intervalsFollowClock();
  let runs = 0;
  const handle = startInterval(() => {
    if (++runs === 2) stopInterval(handle);
  }, 1000);
  for (let i = 0; i < 50; i++) clock.step(100);
  stopInterval(handle);
  expect([runs, handle > 0]).toEqual([2, true]);
});
