import { beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { intervalsFollowClock } from '#engine/net/Interval';
import { readClientFrame, serverFrame } from '#proto/frames';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { loadSchemas } from '#tools/proto/generate';
import { pick, sample, seeded } from '#tools/proto/samples';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { pushEvent } from '../ctrl/busEvents.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { GameLogic } from '../time/GameLogic.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { Session } from './Session.ts';
import { Socket } from './Socket.ts';

/** The network, played by hand. */
class FakeSocket {
  static all: FakeSocket[] = [];
  static get last(): FakeSocket {
    return FakeSocket.all.at(-1)!;
  }
  readonly OPEN = 1;
  readyState = 0;
  sent: Uint8Array[] = [];
  onopen!: () => void;
  onclose!: (event: { code: number }) => void;
  onerror!: () => void;
  onmessage!: (event: { data: ArrayBuffer }) => void;

  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  send(data: Uint8Array): void {
    this.sent.push(data);
  }
  close(): void {
    this.readyState = 3;
  }
  open(): void {
    this.readyState = 1;
    this.onopen();
  }
  lose(): void {
    this.readyState = 3;
    this.onclose({ code: 1006 });
  }
  reply<E extends ProtoMapEntry>(entry: E, body: E extends { response?: infer T } ? Fields<Message<T>> : never): void {
    this.deliver(serverFrame(entry.id, entry.response!.encode(body as object)));
  }
  deliver(frame: Uint8Array<ArrayBuffer>): void {
    this.onmessage({ data: frame.buffer });
  }
  /** The ids of the requests, heartbeats apart. */
  get requests(): number[] {
    return this.sent.map(frame => readClientFrame(frame)!.id).filter(id => id !== ProtoMap.actorBeatTime.id);
  }
}
type Message<T> = T extends { decode(bytes: Uint8Array): infer M } ? M : never;

vi.stubGlobal('WebSocket', FakeSocket);
vi.stubGlobal('AppVars', { srvid: 1, user: 'lin', pwd: 'digest' });
const wakes: Record<string, () => void> = {};
vi.stubGlobal('addEventListener', (type: string, listener: () => void) => {
  wakes[type] = listener;
});
intervalsFollowClock();

let session: Session;
/** What the player sees of the connection, and the logins sent again. */
let seen: string[] = [];
let spinning = 0;
App.provide({
  DeviceUtils: () => ({ isLocation: true }),
  EasyShowLoading: () => ({ showLoading: () => spinning++, hideLoading: () => (spinning = Math.max(0, spinning - 1)) }),
  TipsCtrl: () => ({ popTip: (text: string) => seen.push(text) }),
  ViewConf: () => ({ NetConnectTipsView: {} }),
  ViewMgr: () => ({
    open: (_: object, [box]: [{ btnLabels: string[] }]) => seen.push(box.btnLabels[0]!),
    getView: () => undefined,
    close: () => {},
    closeAllView: () => {},
  }),
} as never);

beforeEach(() => {
  GameLogic.getInstance().updateServerTime(0);
  MessageCenter.getInstance().clear();
  TimerMgr.getInstance().clearAll();
  Socket.getInstance().close();
  Socket.getInstance().setIsNeedReconnect(false);
  App.ctrls.LoginCtrl = { CCheckPwd: () => seen.push('password check') } as never;
  session?.reset();
  session = new Session();
  Socket.getInstance().initServer('game.example', 9001, session);
  FakeSocket.all = [];
  seen = [];
  spinning = 0;
});

const connect = () => session.connect(new CallFunc((result: string) => seen.push(result), {}));
const online = () => {
  connect();
  FakeSocket.last.open();
  seen = [];
};
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 100) clock.step(Math.min(left, 100));
};

describe('opening', () => {
  test('tells its caller once, and refuses another attempt meanwhile', () => {
    connect();
    connect();
    FakeSocket.last.open();
    expect([FakeSocket.all.map(socket => socket.url), seen]).toEqual([['ws://game.example:9001'], ['SOCKET_CONNECT']]);
  });

  test('may fail, and be tried again', () => {
    connect();
    FakeSocket.last.onerror();
    connect();
    FakeSocket.last.open();
    expect(seen).toEqual(['SOCKET_NOCONNECT', 'SOCKET_CONNECT']);
  });

  test('over an open connection takes its place, and is told as an opening', () => {
    online();
    pass(5000);
    FakeSocket.last.open();
    const [old] = FakeSocket.all.slice(-1);
    connect();
    FakeSocket.last.open();
    expect([old!.readyState, seen]).toEqual([3, ['password check', 'SOCKET_CONNECT']]);
  });

  test('cut short by a re-login is never heard of again', () => {
    Socket.getInstance().setIsNeedReconnect(true);
    connect();
    session.reLogin();
    online();
    pass(5000);
    FakeSocket.last.open();
    expect(seen).toEqual([]);
  });

  test('is secure outside the local test mode, and wherever the native shell has its account kit', () => {
    AppVars.hasSDK = true;
    connect();
    expect(FakeSocket.last.url).toBe('wss://game.example:9001');
    AppVars.hasSDK = false;
  });
});

describe('requests', () => {
  test('become frames with running numbers', () => {
    online();
    session.request(ProtoMap.mailGetAtt, { type: 2 }, null, null);
    session.request(ProtoMap.mailGetAtt, null, null, null);
    // Behind each follows a heartbeat.
    const [first, , second] = FakeSocket.last.sent.map(frame => Buffer.from(frame).toString('hex'));
    expect(first).toBe('09030000 02000000 2100 2c00 00000000 9f00 0802'.replaceAll(' ', ''));
    expect(second).toBe('09030000 00000000 2100 2c00 02000000 9f00'.replaceAll(' ', ''));
  });

  test('get their replies, the newest first, each once', () => {
    online();
    const heard: unknown[] = [];
    for (const param of ['older', 'newer']) {
      session.request(ProtoMap.loginRandomName, null, heard, (...args) => heard.push(args), param);
    }
    session.request(ProtoMap.loginRandomName, null, heard, (...args) => heard.push(args));
    for (const name of ['a', 'b', 'c', 'd']) FakeSocket.last.reply(ProtoMap.loginRandomName, { name });
    expect(heard).toEqual([
      [{ ret: 0, name: 'a' }],
      [{ ret: 0, name: 'b' }, 'newer'],
      [{ ret: 0, name: 'c' }, 'older'],
    ]);
  });

  test.each([
    [4999, ProtoMap.loginRandomName, 1],
    [5000, ProtoMap.loginRandomName, 0],
    // Nobody would ask for this once more: she could neither play nor log in.
    [5000, ProtoMap.loginCheckPwd, 1],
  ])('that wait %i ms when the sweep comes are forgotten, but for the way into the game', (age, entry, survivors) => {
    online();
    clock.step(5000 - age);
    const heard: unknown[] = [];
    session.request<object, object, null>(entry, null, heard, reply => heard.push(reply));
    clock.step(age);
    FakeSocket.last.reply(entry, {});
    expect(heard).toHaveLength(survivors);
  });

  test('without a connection are dropped', () => {
    session.request(ProtoMap.loginRandomName, null, {}, () => {});
    online();
    expect(FakeSocket.last.sent).toEqual([]);
  });
});

describe('pushes of a frozen kind', () => {
  test.each([
    [false, false, [1, 2, 3]],
    [true, false, [3]],
    [false, true, []],
  ])('keepLast %s, discard %s', (keepLast, discard, expected) => {
    online();
    const heard: number[] = [];
    MessageCenter.getInstance().addListener(
      pushEvent(ProtoMap.commTimeaccelerate.id),
      ({ time }) => heard.push(time),
      heard,
    );
    session.freezeEvent(ProtoMap.commTimeaccelerate, keepLast);
    for (const time of [1, 2, 3]) FakeSocket.last.reply(ProtoMap.commTimeaccelerate, { time });
    expect(heard).toEqual([]);
    session.unfreezeEvent(ProtoMap.commTimeaccelerate, discard);
    FakeSocket.last.reply(ProtoMap.commTimeaccelerate, { time: 4 });
    expect(heard).toEqual([...expected, 4]);
  });
});

describe('the heartbeat', () => {
  test('sets the clock, and an answer now and then is enough', () => {
    online();
    for (let beat = 0; beat < 5; beat++) {
      pass(4000);
      FakeSocket.last.reply(ProtoMap.actorBeatTime, { sendTime: 86_400 * beat });
    }
    expect(FakeSocket.last.sent).toHaveLength(20);
    expect(new Date(GameLogic.getInstance().serverTime)).toEqual(new Date(2010, 0, 5));
    expect(spinning).toBe(0);
  });

  test('counts also when its answer waited for a page that stood still', () => {
    online();
    pass(1000);
    clock.step(6000);
    for (const _ of FakeSocket.last.sent) FakeSocket.last.reply(ProtoMap.actorBeatTime, {});
    session.request(ProtoMap.mailDelete, { type: 1 }, null, null);
    session.whenOver(() => seen.push('over'));
    FakeSocket.last.reply(ProtoMap.actorBeatTime, {});
    expect(seen).toEqual(['over']);
  });

  test('unanswered, starts a reconnect that logs in again', () => {
    online();
    const lost = FakeSocket.last;
    pass(4900);
    expect([lost.readyState, lost.sent.length]).toEqual([1, 4]);
    pass(100);
    expect([lost.readyState, FakeSocket.all.length, spinning]).toEqual([3, 2, 1]);
    FakeSocket.last.open();
    expect([seen, spinning]).toEqual([['password check'], 0]);
    for (let beat = 0; beat < 12; beat++) {
      pass(1000);
      FakeSocket.last.reply(ProtoMap.actorBeatTime, {});
    }
    expect(seen).toEqual(['password check']);
  });
});

describe('a lost connection', () => {
  const failReconnect = () => {
    FakeSocket.last.onerror();
    pass(3000);
    FakeSocket.last.onerror();
  };

  test('that the server closed is told at once', () => {
    online();
    FakeSocket.last.lose();
    expect([seen, FakeSocket.all.length]).toEqual([['重新登录'], 1]);
  });

  test('is given up after two attempts; the box can be tapped, and comes again after ten seconds', () => {
    online();
    pass(5000);
    failReconnect();
    expect([seen, spinning, FakeSocket.all.length]).toEqual([['重新登录'], 0, 3]);
    pass(7500);
    expect(seen).toEqual(['重新登录', '确定']);
  });

  test('is given up after ten seconds without an answer', () => {
    online();
    pass(5000 + 10_400);
    expect([seen, spinning]).toEqual([[], 0]);
    FakeSocket.last.open();
    pass(100);
    expect([seen, FakeSocket.last.sent]).toEqual([['确定'], []]);
  });

  test('after a first reconnect is made anew at once, but not without a pause when it is lost again and again', () => {
    online();
    pass(5000);
    FakeSocket.last.open();
    pass(4000);
    FakeSocket.last.reply(ProtoMap.actorBeatTime, {});
    pass(1000);
    FakeSocket.last.lose();
    expect([FakeSocket.all.length, spinning]).toEqual([3, 1]);
    FakeSocket.last.open();
    FakeSocket.last.lose();
    expect(FakeSocket.all).toHaveLength(3);
    pass(3000);
    FakeSocket.last.open();
    expect([FakeSocket.all.length, spinning]).toEqual([4, 0]);
    expect(seen).toEqual(['password check', 'password check', 'password check']);
  });

  test('is tried again with its full time when the page wakes up', () => {
    online();
    pass(5000);
    FakeSocket.last.onerror();
    wakes.online!();
    clock.step(60_000);
    expect([FakeSocket.all.length, seen, spinning]).toEqual([3, [], 1]);
    FakeSocket.last.open();
    expect(seen).toEqual(['password check']);
  });

  test.each([
    ['what she did is told to her', ProtoMap.mailDelete, 1],
    ['a question of the client’s own isn’t', ProtoMap.storeCInfo, 0],
  ])('that swallows the same thing again and again: %s', (_, entry, told) => {
    online();
    session.entered(1);
    session.request(entry as typeof ProtoMap.mailDelete, null, null, null);
    for (let loss = 0; loss < 3; loss++) {
      pass(5000);
      FakeSocket.last.open();
      session.entered(1);
    }
    expect(FakeSocket.last.requests).toEqual([]);
    expect(seen.filter(text => text.includes('没有送达'))).toHaveLength(told);
  });

  test('leaves nothing behind after a re-login', () => {
    online();
    pass(5000);
    session.reLogin();
    pass(20_000);
    expect([seen, spinning, TimerMgr.getInstance().count, FakeSocket.all.length]).toEqual([[], 0, 0, 2]);
  });
});

test('tracing follows one message, all, or none', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  online();
  const chatter = () => {
    session.request(ProtoMap.mailGetAtt, { mailIds: [5n] }, null, null);
    FakeSocket.last.reply(ProtoMap.mailSDelete, { mailIds: [5n] });
    FakeSocket.last.reply(ProtoMap.actorBeatTime, {});
    const lines = log.mock.calls.splice(0).map(([line]) => line);
    return lines.filter(line => !line.includes('BeatTime'));
  };
  const sent = '[socket]发送请求：[159 mail.CGetMailAtt  len: 21]';
  const pushed = '[socket]收到服务器主推数据：[158 mail.SDelMail  {"mailIds":["5"]} len: 17]';
  for (const [on, name, lines] of [
    [1, '', [sent, pushed]],
    [1, 'mailSDelete', [pushed]],
    [1, 'toString', []],
    [0, '', []],
  ] as const) {
    session.traceProto(on, name);
    expect(chatter(), name).toEqual(lines);
  }
  log.mockRestore();
});

test('whatever bytes arrive, the next good frame is handled', () => {
  online();
  const random = seeded(11);
  const schemas = loadSchemas();
  const pushes = Object.values(ProtoMap).filter(entry => entry.type === 2);
  const frames = pushes.map(({ id, response }) => {
    const { fields } = sample(schemas.lookupType(response.typeName), 'random', random);
    return serverFrame(id, response.encode(fields)).slice(0, 500);
  });
  for (let i = 0; i < 100_000; i++) {
    const whole = pick(frames, random);
    const frame = whole.slice(0, Math.floor(random() * (whole.length + 1)));
    for (let hits = random() * 5; hits > 1; hits--) {
      frame[Math.floor(12 + random() * frame.length)] = Math.floor(random() * 256);
    }
    FakeSocket.last.deliver(frame);
  }
  const heard: unknown[] = [];
  MessageCenter.getInstance().addListener(pushEvent(ProtoMap.chatSChat.id), push => heard.push(push), heard);
  FakeSocket.last.reply(ProtoMap.chatSChat, { msgList: [{ msg: '好' }] });
  expect(heard).toHaveLength(1);
});
