import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { WebSocketServer } from 'ws';
import './node.ts';
import { clock } from '../time/Clock.ts';
import { HttpClient } from './HttpClient.ts';
import { clockTimers, Interval } from './Interval.ts';
import { SocketEvent, WebSocketClient } from './WebSocketClient.ts';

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

function heard(client: WebSocketClient, type: string): Promise<unknown> {
  return new Promise(done => client.once(type, event => done(event.data)));
}

describe('a socket', () => {
  test('carries whole binary messages and tells the code of its close', async () => {
    const client = new WebSocketClient();
    client.connect('127.0.0.1', port);
    expect(client.send(new Uint8Array([0]))).toBe(false);
    await heard(client, SocketEvent.OPEN);
    client.send(new Uint8Array([1, 2, 3]));
    expect(await heard(client, SocketEvent.MESSAGE)).toEqual(new Uint8Array([3, 2, 1]));
    client.send(new Uint8Array());
    expect(await heard(client, SocketEvent.CLOSE)).toBe(4001);
  });

  test.each(['ws://127.0.0.1:1', 'no address at all'])('reports a failed attempt: %s', async url => {
    const client = new WebSocketClient();
    client.connectByUrl(url);
    const [, code] = await Promise.all([heard(client, SocketEvent.ERROR), heard(client, SocketEvent.CLOSE)]);
    expect(code).toBe(1006);
  });

  test('is silent after its own close', async () => {
    const client = new WebSocketClient();
    const events: string[] = [];
    for (const type of Object.values(SocketEvent)) client.on(type, () => events.push(type));
    client.connect('127.0.0.1', port);
    client.close();
    const second = new WebSocketClient();
    second.connect('127.0.0.1', port);
    await heard(second, SocketEvent.OPEN);
    second.close();
    expect(events).toEqual([]);
  });
});

describe('requests', () => {
  test('carry their variables in the address or in the body', async () => {
    const url = `http://127.0.0.1:${port}/api`;
    expect(await HttpClient.get(url, 'a=x%20y&t=5')).toBe('GET /api?a=x%20y&t=5');
    expect(await HttpClient.get(`${url}?v=1`, 'a=1')).toBe('GET /api?v=1&a=1');
    expect(await HttpClient.post(url, 'a=1')).toBe('POST /api application/x-www-form-urlencoded a=1');
    expect(new TextDecoder().decode(await HttpClient.getBytes(url))).toBe('GET /api');
  });

  test('fail by their status too', async () => {
    await expect(HttpClient.get(`http://127.0.0.1:${port}/missing`)).rejects.toThrow('404');
    await expect(HttpClient.getBytes('http://127.0.0.1:1/')).rejects.toThrow();
  });
});

test('intervals can follow the clock of a test, and end from inside their own run', () => {
  Interval.use(clockTimers);
  let runs = 0;
  const handle = Interval.start(() => {
    if (++runs === 2) Interval.clear(handle);
  }, 1000);
  Interval.use(null);
  for (let i = 0; i < 50; i++) clock.step(100);
  Interval.clear(handle);
  expect([runs, handle > 0]).toEqual([2, true]);
});
