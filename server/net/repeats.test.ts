import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';
import type { Page } from './repeats.ts';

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

it('who plays on two phones by turns pays once on each, and is told what she has now', async () => {
  const game = new Game(new Store(), await loadFeatures());
  const state = () => game.store.ofAccount('ann')[0]!.state;
  const one = comesTo(game, 0);
  // Beats have numbers too: this page has been open for longer than the other one will be.
  for (let i = 0; i < 50; i++) one.ask(ProtoMap.actorBeatTime, { sendTime: 0 });
  const lost = one.serial;
  one.ask(ProtoMap.storeBuy, TOKEN);

  const other = comesTo(game, 0);
  for (let i = 0; i < 10; i++) other.ask(ProtoMap.storeBuy, { ...TOKEN, count: 0 });
  other.ask(ProtoMap.storeBuy, TOKEN);
  expect(state().role!.diamond).toBe(40);

  const again = comesTo(game, one.serial + 5);
  again.serial = lost;
  again.ask(ProtoMap.storeBuy, TOKEN);
  again.ask(ProtoMap.actorBeatTime, { sendTime: 0 });
  expect(state().role!.diamond).toBe(40);
  const bags = [ProtoMap.bagList.id, ProtoMap.bagAddItem.id, ProtoMap.bagChangeItem.id];
  const { count } = state().bag!.entries[0]!;
  expect(again.heard.findLast(({ id }) => bags.includes(id))).toMatchObject({ body: { items: [{ count }, {}] } });
});

it('what stands in a file from before she could have several pages counts', async () => {
  const game = new Game(new Store(), await loadFeatures());
  const before = comesTo(game, 0);
  const serial = before.serial;
  before.ask(ProtoMap.storeBuy, TOKEN);
  const [file] = game.store.ofAccount('ann');
  const [{ last, told }] = file!.pages as [Page];
  Object.assign(file!, { asked: { last, told }, pages: undefined });
  const again = comesTo(game, serial + 1);
  again.serial = serial;
  again.ask(ProtoMap.storeBuy, TOKEN);
  expect(file!.state.role!.diamond).toBe(70);
});
