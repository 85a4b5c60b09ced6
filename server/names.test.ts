/*
 * Checks through login requests which names a newcomer may take. The tests share one game in which
 * mia already bears 林小满, and ann asks without having a character yet.
 */
import { expect, test, vi } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from './features.ts';
import { Game } from './Game.ts';
import { Store } from './Store.ts';
import { Client } from './testing/Client.ts';

const game = new Game(new Store(), await loadFeatures());
game.create('mia', '林小满', 'new');
const knock = (account: string) => {
  const client = new Client(game);
  client.login(account);
  return client;
};

test.each([
  ['as it stands', '林小满', -6],
  ['with the character of a radical', '林⼩满', -6],
  ['with a letter that nobody sees', '林小满\u3164', -12],
  ['of nothing to see', '\u3164\u115f', -12],
  ['of somebody in the story', '林知夏', -6],
])('a name that looks like another one is refused: %s', (_, name, errorCode) => {
  expect(knock('ann').ask(ProtoMap.loginCreateActor, { name }).errorCode).toBe(errorCode);
});

test('the dice offers no name that would be refused', () => {
  const offered = Array.from({ length: 160 }, (_, i) => {
    // Sweeps the draw evenly from 0 to 159/160 instead of leaving it to chance.
    vi.spyOn(Math, 'random').mockReturnValue(i / 160);
    return knock('ann').ask(ProtoMap.loginRandomName, {}).name;
  });
  // Shows that the sweep does reach names with 林; without it the next check could pass for
  // nothing.
  expect(offered).toContain('林初晴');
  expect(offered).not.toContain('林知夏');
});
