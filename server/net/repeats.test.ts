import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';

const folder = mkdtempSync(join(tmpdir(), 'repeats-'));
afterAll(() => rmSync(folder, { recursive: true }));

const TOKEN = { type: 1, id: 1, count: 1 };

it('a request that was done before the server stopped is not done again after it', async () => {
  const features = await loadFeatures();
  let game = new Game(new Store(folder), features);
  const comes = (serial: number) => {
    const client = new Client(game);
    client.serial = serial;
    client.enter('ann');
    return client;
  };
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
