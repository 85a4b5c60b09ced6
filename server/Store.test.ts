import { mkdirSync, mkdtempSync, renameSync, rmdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from './features.ts';
import { Game } from './Game.ts';
import { Store } from './Store.ts';
import { Client } from './testing/Client.ts';

let folder: string;
const failure = vi.spyOn(console, 'error').mockImplementation(() => {});
const recovery = vi.spyOn(console, 'log').mockImplementation(() => {});
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'store-'));
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
  rmSync(folder, { recursive: true });
});

const said = () => [failure.mock.calls.length, recovery.mock.calls.length];

test('while nothing can be written everybody is answered, and all is kept as soon as it can', async () => {
  const game = new Game(new Store(folder), await loadFeatures());
  const clients = ['ann', 'bob'].map(account => Client.come(game, account));
  const [players, elsewhere] = [join(folder, 'players'), join(folder, 'elsewhere')];
  renameSync(players, elsewhere);
  for (const client of clients) {
    client.ask(ProtoMap.storeBuy, { type: 1, id: 1, count: 1 });
    client.close();
  }
  vi.advanceTimersByTime(60_000);
  expect(said()).toEqual([1, 0]);

  renameSync(elsewhere, players);
  vi.advanceTimersByTime(60_000);
  expect(said()).toEqual([1, 1]);
  const kept = new Store(folder);
  expect(['ann', 'bob'].map(account => kept.ofAccount(account)[0]!.state.role!.diamond)).toEqual([70, 70]);
});

test('logins outlive a server that could not write as it started', () => {
  const obstacle = join(folder, 'secret.new');
  mkdirSync(obstacle);
  const { secret } = new Store(folder);
  expect(said()).toEqual([1, 0]);
  rmdirSync(obstacle);
  vi.advanceTimersByTime(60_000);
  expect(new Store(folder).secret).toBe(secret);
});

test('a damaged file is named', () => {
  new Store(folder);
  const file = join(folder, 'players', '10001.json');
  writeFileSync(file, '{ "account": "an');
  expect(() => new Store(folder)).toThrow(file);
});
