import { beforeEach, expect, test, vi } from 'vitest';
import { AdType } from '#config/AdType';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();
const luck = vi.spyOn(Math, 'random');
const [BOMB, GIFT] = [0, 0.999];
const MINUTE = 60_000;
/** Of the testers only `ann` is one. */
let game: Game;
let ann: Client;

const come = (account: string) => Client.come(game, account);
const player = (account = 'ann') => game.anyone(game.store.ofAccount(account)[0]!.actorId)!;
const state = (account?: string) => player(account).state('giftGame');
const say = (msg: string, client = ann) => client.ask(ProtoMap.chatChat, { channel: 0, msg });
const begin = (client = ann) => client.ask(ProtoMap.giftGameEnter, {});
const choose = (pos: number, finds = GIFT, client = ann) => {
  luck.mockReturnValue(finds);
  const reply = client.ask(ProtoMap.giftGameGetGift, { pos });
  luck.mockReturnValue(GIFT);
  return reply;
};
const info = () => ann.last(ProtoMap.giftGameInfo)!;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  luck.mockReturnValue(GIFT);
  game = new Game(new Store(), features, account => account === 'ann');
  ann = come('ann');
  say('@plot 13');
});

test('a run costs five points, once, and they come back while she is away', () => {
  begin();
  begin();
  expect(state().energy).toBe(5);
  ann.ask(ProtoMap.giftGameCExit, {});
  state().energy = 4;
  begin();
  expect([state().run, state().energy]).toEqual([null, 4]);
  vi.setSystemTime(Date.now() + 2 * MINUTE);
  ann = come('ann');
  expect([info().energy, info().energyMax]).toEqual([8, 10]);
  vi.setSystemTime(Date.now() + 100 * MINUTE);
  ann = come('ann');
  expect(info().energy).toBe(10);
});

test('who plays on elsewhere hears once when it is full, and a run isn’t disturbed', () => {
  const told = () => ann.heard.filter(({ id }) => id === ProtoMap.giftGameInfo.id).length;
  const pass = (minutes: number) => {
    vi.setSystemTime(Date.now() + minutes * MINUTE);
    ann.ask(ProtoMap.actorBeatTime, {});
  };
  begin();
  const before = told();
  pass(100);
  expect([told(), state().energy]).toEqual([before, 5]);
  ann.ask(ProtoMap.giftGameCExit, {});
  begin();
  ann.ask(ProtoMap.giftGameCExit, {});
  const after = told();
  pass(1);
  expect(told()).toBe(after);
  pass(100);
  pass(1);
  expect([told(), info().energy]).toEqual([after + 1, 10]);
});

test('nobody opens what isn’t there', () => {
  choose(1);
  begin();
  for (const pos of [7, -1, 4]) choose(pos);
  expect([state().run!.floor, state().run!.gifts]).toEqual([1, []]);
  ann.ask(ProtoMap.giftGameCExit, {});
  ann.ask(ProtoMap.giftGameCExit, {});
  expect(state().run).toBeNull();
});

test('a bomb lies in one box of four, later in two, and none is where one was found', () => {
  const bombs = (floor: number, opened: number[]) => {
    let count = 0;
    for (let i = 0; i < 100; i++) {
      state().run = { floor, gifts: [], opened: [...opened], isPending: false, retries: 0 };
      choose(3, (i + 0.5) / 100);
      count += Number(state().run!.isPending);
    }
    return count;
  };
  expect([bombs(2, []), bombs(3, []), bombs(3, [1]), bombs(9, []), bombs(9, [1])]).toEqual([0, 25, 0, 50, 33]);
});

test('a pending bomb: nothing can be opened, and nothing is taken home', () => {
  say('@giftgame 8');
  const entries = JSON.stringify(player().state('bag').entries);
  choose(0, BOMB);
  choose(1);
  expect([state().run!.gifts.length, state().bombs]).toEqual([7, 1]);
  ann.ask(ProtoMap.giftGameCExit, {});
  expect([state().run, JSON.stringify(player().state('bag').entries)]).toEqual([null, entries]);
});

test('a film is believed when the shell names it, once', () => {
  const eve = come('eve');
  const pending = () => (state('eve').run = { floor: 5, gifts: [], opened: [1], isPending: true, retries: 0 });
  const finish = (time: number) =>
    eve.ask(ProtoMap.actorADFinish, { adType: AdType.GIFT_GAME_AGAIN, params: [`${time}`] });
  const run = pending();
  finish(5000);
  say('@ad 11', eve);
  expect(run.isPending).toBe(true);
  say('@ad 11 9000', eve);
  finish(5000);
  expect(run.isPending).toBe(true);
  finish(9000);
  expect([run.isPending, run.retries]).toEqual([false, 1]);
  run.isPending = true;
  finish(9000);
  say('@ad 11 20000', eve);
  finish(20_000);
  expect(run.isPending).toBe(true);
});

test('adverts raise the cap four times, and bring energy three times a day', () => {
  const film = (kind: AdType, i: number) => say(`@ad ${kind} ${(i + 1) * 10_000}`);
  for (let i = 0; i < 5; i++) film(AdType.GIFT_GAME_ENERGY_MAX, i);
  expect([info().energyMax, info().energyMaxIncrCnt, info().energy]).toEqual([30, 4, 10]);
  for (let i = 5; i < 10; i++) film(AdType.GIFT_GAME_ENERGY, i);
  expect([info().energy, info().energyAddCnt]).toEqual([25, 3]);
  say('@newday');
  expect(info().energyAddCnt).toBe(0);
});
