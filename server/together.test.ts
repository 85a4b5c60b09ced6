/*
 * Runs a Game with the real deeds and chat beside a few features made for these tests, and checks
 * how requests, new days and missing state reach players and features. A Phone plays one client:
 * it enters, sends requests and notes the text of what is pushed to it. The bell writes its state
 * into such texts, so their order shows what ran when. Every test gets a new game from beforeEach,
 * and a Phone connects to whichever one is current.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { TARGET } from '#content/ids/targets';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import type { PushEntry, RequestEntry } from '#proto/ProtoMapEntry';
import { did, total } from './deeds.ts';
import { type Feature, feature, on } from './feature.ts';
import { Game } from './Game.ts';
import chat from './game/chat.ts';
import deeds from './game/deeds.ts';
import type { Player } from './Player.ts';
import { Store } from './Store.ts';

declare module './feature.ts' {
  interface PlayerState {
    testBell: { rung: number; days: number; since: number };
  }
  interface WorldState {
    testTower: { days: number };
  }
}

const bell = feature({
  name: 'testBell',
  // The 100 marks a part that was made for a player who "has played"; the last test relies on it.
  create: start => ({ rung: start === 'played' ? 100 : 0, days: 0, since: 500_000_000 }),
  enter: player => player.push(ProtoMap.commTipmsg, { type: 1, msg: `${player.state('testBell').days}` }),
  newDay(player, days) {
    player.state('testBell').days += days;
    player.push(ProtoMap.commTipmsg, { type: 1, msg: 'day' });
  },
  age(part, seconds) {
    part.since -= seconds;
  },
  worldDay(game, days) {
    game.world('testTower', () => ({ days: 0 })).days += days;
  },
  requests: [
    // Rings at somebody else's door.
    on(ProtoMap.friendAddReq, (player, { actorId }) => {
      const other = player.game.anyone(actorId);
      if (!other) return;
      other.state('testBell').rung++;
      other.push(ProtoMap.commTipmsg, { type: 2, msg: player.file.name });
    }),
  ],
});
/**
 * Without enter, worldDay and age, and with an empty newDay, these add nothing to what a phone
 * hears or to the tower's days. Both take the same request: "a" gives no reply and stands before
 * "b", which does.
 */
const others: Feature[] = [
  { ...bell, name: 'a' as never, newDay() {}, requests: [on(ProtoMap.actorHeadImgSign, () => undefined)] },
  { ...bell, name: 'b' as never, newDay() {}, requests: [on(ProtoMap.actorHeadImgSign, () => ({ sign: 'b' }))] },
].map(({ enter: _, worldDay: __, age: ___, ...rest }) => rest as Feature);

const FEATURES = [bell, deeds, chat, ...others] as Feature[];
let game: Game;

class Phone {
  heard: string[] = [];
  private readonly visitor = game.connect(this);
  readonly player: Player;

  /**
   * A second Phone of the same name finds the file of the first, and so comes back as the same
   * player.
   */
  constructor(private readonly name: string) {
    // The way through the login is tested with the game itself.
    const file = [...game.store.all()].find(one => one.name === name) ?? game.create(name, name, 'new');
    this.player = game.enter(file, this);
    Object.assign(this.visitor, { player: this.player, account: name });
    game.welcome(this.player);
  }
  private serial = 0;
  push<P extends object>(_entry: PushEntry<P>, body: Fields<P>): void {
    this.heard.push((body as unknown as { msg: string }).msg);
  }
  close(): void {
    this.visitor.close();
  }
  /**
   * The body goes through its encoding and back, so a handler sees only what survives the wire,
   * not the test's own object.
   */
  ask<Q extends object>(entry: RequestEntry<Q>, body: Fields<Q>): object | undefined {
    return this.visitor.receive(entry, entry.request.decode(entry.request.encode(body), true), this.serial++);
  }
}

beforeEach(() => {
  // Only Date is faked; timers and promises run as usual. It is ten in the evening of 10 April,
  // seven hours before the next day begins.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 22) });
  game = new Game(new Store(), FEATURES, account => account === 'ann');
});

test('what one does reaches the other: at once when she is there, else when she comes', () => {
  const ann = new Phone('ann');
  const bob = new Phone('bob');
  const ring = () => ann.ask(ProtoMap.friendAddReq, { actorId: bob.player.actorId });
  ring();
  expect(bob.heard).toEqual(['0', 'ann']);
  bob.close();
  ring();
  expect(bob.heard).toHaveLength(2);
  const again = new Phone('bob');
  // "0" comes from enter, and the ring that bob missed follows it. Once told, it is no longer kept
  // in his file.
  expect(again.heard).toEqual(['0', 'ann']);
  expect(again.player.state('testBell').rung).toBe(2);
  expect(again.player.file.letters).toBeUndefined();
});

// Ann's second beat at five adds no other "day". Bob was last there on the 10th, so on the 13th he
// gets three days in one call, before enter reports them.
test('a day begins at five: for who plays, for who comes later, and once for the world', () => {
  const ann = new Phone('ann');
  new Phone('bob').close();
  vi.setSystemTime(new Date(2026, 3, 11, 4, 59));
  ann.ask(ProtoMap.actorBeatTime, {});
  expect(ann.heard).toEqual(['0']);
  vi.setSystemTime(new Date(2026, 3, 11, 5));
  ann.ask(ProtoMap.actorBeatTime, {});
  ann.ask(ProtoMap.actorBeatTime, {});
  expect(ann.heard).toEqual(['0', 'day']);
  vi.setSystemTime(new Date(2026, 3, 13, 12));
  // Nothing is said before she is told all.
  expect(new Phone('bob').heard).toEqual(['3']);
  // One day on the 11th and two more by the 13th, however many players come. The fallback of -1
  // would show if worldDay had never made the part.
  expect(game.world('testTower', () => ({ days: -1 })).days).toBe(3);
});

test('testers let a day pass; from others the command is only words', () => {
  const [ann, bob] = [new Phone('ann'), new Phone('bob')];
  for (const phone of [ann, bob]) phone.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday' });
  // Besides newDay, the command runs age with one day of 86,400 seconds, which moves stored
  // moments back.
  expect(ann.player.state('testBell')).toMatchObject({ days: 1, since: 500_000_000 - 86_400 });
  expect(bob.player.state('testBell').days).toBe(0);
});

// Without an amount a deed counts 1, so 10 + 1 = 11 in all but 10 under parameter 2. The login was
// counted as the phone came in.
test('deeds are counted once, in all and by their parameter', () => {
  const { player } = new Phone('ann');
  did(player, TARGET.wishes, 10, 2);
  did(player, TARGET.wishes);
  expect([total(player, TARGET.wishes), total(player, TARGET.wishes, 2), total(player, TARGET.login)]).toEqual([
    11, 10, 1,
  ]);
});

test('the first feature with a reply answers; one that was not sent can be told from 0', () => {
  expect(new Phone('ann').ask(ProtoMap.actorHeadImgSign, {})).toEqual({ sign: 'b' });
  const { request } = ProtoMap.friendAddReq;
  const sent = (fields: object) => request.has(request.decode(request.encode(fields), true), 'actorId');
  expect([sent({ actorId: 0 }), sent({})]).toEqual([true, false]);
});

test('a feature that came later suits the time that she has played', () => {
  const { actorId } = game.create('cleo', 'cleo', 'played');
  // Leaves the file as it would be if the bell had been added after cleo was created.
  delete (game.store.byId(actorId)!.state as { testBell?: object }).testBell;
  expect(game.anyone(actorId)!.state('testBell').rung).toBe(100);
});
