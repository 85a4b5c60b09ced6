import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it, vi } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';
import type { Done } from './repeats.ts';

const folder = mkdtempSync(join(tmpdir(), 'repeats-'));
afterAll(() => rmSync(folder, { recursive: true }));

const TOKEN = { type: 1, id: 1, count: 1 };

const comesTo = (game: Game, serial: number) => {
  const client = new Client(game);
  client.serial = serial;
  client.enter('ann');
  return client;
};

it('a request that was done before the server stopped is not done again after it', async () => {
  const features = await loadFeatures();
  let game = new Game(new Store(folder), features);
  const comes = (serial: number) => comesTo(game, serial);
  const diamonds = () => game.store.ofAccount('ann')[0]!.state.role!.diamond;

  const before = comes(0);
  const serial = before.serial;
  before.ask(ProtoMap.storeBuy, TOKEN);
  const [left, told] = [diamonds(), before.last(ProtoMap.commAwardList)];
  expect(left).toBe(70);

  game = new Game(new Store(folder), features);
  const after = comes(serial + 1);
  const next = after.serial;
  after.serial = serial;
  after.ask(ProtoMap.storeBuy, TOKEN);
  expect([diamonds(), after.last(ProtoMap.commAwardList)]).toEqual([left, told]);
  after.serial = next;
  after.ask(ProtoMap.storeBuy, TOKEN);
  expect(diamonds()).toBe(40);

  // A page that was started anew counts from the beginning.
  const anew = comes(0);
  anew.ask(ProtoMap.storeBuy, TOKEN);
  expect(diamonds()).toBe(10);
});

/** Beats have numbers too: a page that has been open for longer counts further. */
it.each([
  ['fewer', 10],
  ['a few more', 52],
])('on two phones by turns she pays once on each: the other one has counted %s', async (_, beats) => {
  const game = new Game(new Store(), await loadFeatures());
  const state = () => game.store.ofAccount('ann')[0]!.state;
  const beat = (client: Client) => client.ask(ProtoMap.actorBeatTime, { sendTime: 0 });
  const one = comesTo(game, 0);
  for (let i = 0; i < 50; i++) beat(one);
  const lost = one.serial;
  one.ask(ProtoMap.storeBuy, TOKEN);

  const other = comesTo(game, 0);
  other.ask(ProtoMap.storeBuy, TOKEN);
  for (let i = 0; i < beats; i++) beat(other);
  expect(state().role!.diamond).toBe(40);

  const again = comesTo(game, lost + 5);
  again.serial = lost;
  again.ask(ProtoMap.storeBuy, TOKEN);
  beat(again);
  expect(state().role!.diamond).toBe(40);
  beat(again);
  // Not what she had when it was done.
  const bags = [ProtoMap.bagList.id, ProtoMap.bagAddItem.id, ProtoMap.bagChangeItem.id];
  const { count } = state().bag!.entries[0]!;
  expect(again.heard.findLast(({ id }) => bags.includes(id))).toMatchObject({ body: { items: [{ count }, {}] } });

  // This one has never arrived.
  again.serial = lost + 1;
  again.ask(ProtoMap.storeBuy, TOKEN);
  expect(state().role!.diamond).toBe(10);
});

it('what a page of yesterday has done doesn’t count for one of today', async () => {
  const game = new Game(new Store(), await loadFeatures());
  const diamonds = () => game.store.ofAccount('ann')[0]!.state.role!.diamond;
  const yesterday = comesTo(game, 0);
  const lost = yesterday.serial;
  yesterday.ask(ProtoMap.storeBuy, TOKEN);
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 24 * 3_600_000 });
  const today = comesTo(game, lost + 1);
  today.serial = lost;
  today.ask(ProtoMap.storeBuy, TOKEN);
  vi.useRealTimers();
  expect(diamonds()).toBe(40);
});

it('what stands in a file from before she could have several pages counts', async () => {
  const game = new Game(new Store(), await loadFeatures());
  const before = comesTo(game, 0);
  const serial = before.serial;
  before.ask(ProtoMap.storeBuy, TOKEN);
  const [file] = game.store.ofAccount('ann');
  const [{ pushes }] = file!.done as [Done];
  Object.assign(file!, { asked: { last: serial, told: { [serial]: { pushes } } }, done: undefined });
  const again = comesTo(game, serial + 1);
  again.serial = serial;
  again.ask(ProtoMap.storeBuy, TOKEN);
  expect(file!.state.role!.diamond).toBe(70);
});
