import '#engine/net/node';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { pushEvent } from '#core/ctrl/busEvents';
import { MessageCenter } from '#core/ctrl/MessageCenter';
import { Session } from '#core/net/Session';
import { Socket } from '#core/net/Socket';
import { intervalsFollowClock } from '#engine/net/Interval';
import { clientFrame } from '#proto/frames';
import { ProtoMap } from '#proto/ProtoMap';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { loadSchemas } from '#tools/proto/generate';
import { type Filling, type Sample, sample, seeded } from '#tools/proto/samples';
import { Conversation } from './Conversation.ts';
import { GameSocket, type SocketLink, type Visitor } from './GameSocket.ts';

const schemas = loadSchemas();
const session = Session.getInstance();
let server: GameSocket;
let link: SocketLink;
let received: object[] = [];
let asked: ProtoMapEntry;
let answer: object | undefined;
const visitor: Visitor = {
  receive(entry, body) {
    if (entry === ProtoMap.actorBeatTime && entry !== asked) return { sendTime: 0 };
    received.push(body);
    return answer;
  },
  replied() {},
  close() {},
};

beforeAll(async () => {
  // The clock stands still, and so does the heartbeat.
  intervalsFollowClock();
  server = await GameSocket.listen({
    connect(made) {
      link = made;
      return visitor;
    },
  });
  App.provide({ DeviceUtils: () => ({ isLocation: true }) } as never);
  Socket.getInstance().initServer('127.0.0.1', server.port, session);
  await new Promise(connected => session.connect(new CallFunc(connected, {})));
});
afterAll(async () => {
  session.close();
  session.reset();
  await server.close();
});

test.each<Filling>(['unset', 'defaults', 'extremes'])('every message of the catalogue arrives, %s', async filling => {
  const random = seeded(3);
  const of = (type: { typeName: string }): Sample => sample(schemas.lookupType(type.typeName), filling, random);
  for (const [name, entry] of Object.entries(ProtoMap)) {
    if (entry.type === 2) {
      const { fields, message } = of(entry.response);
      const heard = new Promise(done => MessageCenter.getInstance().addListener(pushEvent(entry.id), done, entry));
      link.push(entry, fields);
      expect(await heard, name).toStrictEqual(message);
      MessageCenter.getInstance().removeAll(entry);
      continue;
    }
    const request = of(entry.request);
    const reply = entry.response && of(entry.response);
    asked = entry;
    answer = reply?.fields;
    received = [];
    const replied = new Promise(done => session.request(entry, request.fields, {}, done));
    if (reply) expect(await replied, name).toStrictEqual(reply.message);
    else await vi.waitFor(() => expect(received).toHaveLength(1), { interval: 1 });
    expect(received, name).toStrictEqual([request.message]);
  }
});

test.each([
  ['no frame', new Uint8Array(5)],
  ['an id of no request', clientFrame(0, ProtoMap.mailList.id, new Uint8Array())],
  ['a broken body', clientFrame(0, ProtoMap.mailGetAtt.id, Uint8Array.of(0x12, 9))],
])('who sends %s is shown out', async (_, data) => {
  const stranger = new WebSocket(`ws://127.0.0.1:${server.port}`);
  stranger.on('open', () => stranger.send(data));
  expect(await new Promise(closed => stranger.on('close', closed))).toBe(1002);
});

test('an error as somebody leaves is reported, and ends nobody’s game', () => {
  const report = vi.fn();
  const error = new Error('no space left');
  const close = () => {
    throw error;
  };
  new Conversation({ connect: () => ({ ...visitor, close }) }, { send() {}, close() {} }, report).end();
  expect(report).toHaveBeenCalledWith(error);
});
