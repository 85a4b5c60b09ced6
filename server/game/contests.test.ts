import { beforeEach, expect, it, vi } from 'vitest';
import { eItemType } from '#config/itemTypes';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '../belongings.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import type { Player } from '../Player.ts';
import { Store } from '../Store.ts';
import { table } from '../tables.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();
let ann: Client;
let player: Player;

function come(account: string): void {
  const game = new Game(new Store(), features, () => true);
  ann = Client.come(game, account);
  player = game.everybody()[0]!;
}
beforeEach(() => {
  // Only `Date` is faked, so real timers still run. Months count from 0: this is 10 April 2026,
  // ten in the morning, local time.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  come('played');
});

/**
 * Cards are given as pairs: `[[1, 10020]]` becomes `[{ slotId: 1, cardId: 10020 }]`.
 */
const suit = (clothes: number[], cards: [slotId: number, cardId: number][] = []) => ({
  clothesList: clothes.map(id => ({ id })),
  cardSlots: cards.map(([slotId, cardId]) => ({ slotId, cardId })),
});
/**
 * An outfit that the trial accepts by itself, so in the card cases below the refusal can only come
 * from the card.
 */
const DRESSED = [20020, 70020];

it.each([
  ['clothes that she doesn’t own', suit([20022])],
  ['nothing but shoes', suit([70020])],
  ['a fourth accessory', suit([...DRESSED, 90020, 120020, 130020, 110010])],
  ['a card that sleeps', suit(DRESSED, [[1, 10009]])],
  ['a card in a place that isn’t there', suit(DRESSED, [[9, 10020]])],
  ['a card twice', suit(DRESSED, [[1, 10020], [1, 10020]])],
  ['no outfit at all', null],
])('%s can’t be kept for the trial', (_, outfit) => {
  // A copy, because the state may be changed in place, and the live object would always equal
  // itself.
  const before = structuredClone(player.state('trial'));
  player.state('cards').find(({ id }) => id === 10009)!.state = 0;
  // Emptied so that the last check sees exactly one message, the tip, and nothing that came on
  // entering.
  ann.heard.length = 0;
  ann.ask(ProtoMap.matchTrialSaveSuit, { suit: outfit });
  expect(player.state('trial')).toEqual(before);
  expect(ann.heard.map(({ id }) => id)).toEqual([ProtoMap.commTipmsg.id]);
}); // biome-ignore format: a table

it.each([0, -1, 7, 9])('level %i can’t be fought for', num => {
  expect(ann.ask(ProtoMap.matchTrialChallenge, { num, times: 1 })).toBeUndefined();
  // A refused level must not use up one of the six fights.
  expect(player.state('trial').left).toBe(6);
});

it('six fights a day, lost ones too; each morning they are back, and the next theme is asked for', () => {
  ann.ask(ProtoMap.matchTrialSaveSuit, { suit: suit(DRESSED) });
  const fight = () => ann.ask(ProtoMap.matchTrialChallenge, { num: 4, times: 1 });
  // Seven tries for six fights: the last has no result, which shows that lost fights were counted.
  const results = Array.from({ length: 7 }, () => fight()?.result);
  expect(results).toEqual([false, false, false, false, false, false, undefined]);
  ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday' });
  expect(ann.last(ProtoMap.matchTrialSInfo)).toMatchObject({ theme: 2, surplusChallenge: 6, passNum: 2 });
});

it('whoever has played for weeks finds a level in each theme that she can just win', () => {
  for (let day = 0; day < 3; day++) {
    const { theme, power, passNum } = ann.last(ProtoMap.matchTrialSInfo)!;
    const asked = (level: number) => table('MatchTrialConf')[theme]![level]!.passPower;
    // The next level is within her power and the one after it is not. The theme stands in the list
    // only so that a failure names it.
    expect([theme, asked(passNum + 1) <= power, asked(passNum + 2) <= power]).toEqual([theme, true, false]);
    ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday' });
  }
});

it('nobody fights before the trial is open', () => {
  // Takes the place of the game that was begun before the test; `ann` and `player` now belong to
  // the new account.
  come('ann');
  expect(ann.last(ProtoMap.matchTrialSInfo)).toMatchObject({ theme: 1, power: 0, passNum: 0 });
  ann.ask(ProtoMap.matchTrialSaveSuit, { suit: suit([40052, 50052]) });
  expect(player.state('trial').outfit.clothesList).toEqual([]);
});

// ---- the towers

const climb = (tower: number) => player.state('tower')[tower]!;
const challenge = (attrType: number) => ann.ask(ProtoMap.towerChallenge, { attrType });

it('a tower that is done, one without an outfit and one that isn’t there can’t be climbed', () => {
  ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@tower 3 20' });
  // `map` also passes the index, which `challenge` ignores.
  expect([3, 2, 4].map(challenge)).toEqual([undefined, undefined, undefined]);
  expect([climb(3).won, climb(2).level]).toEqual([[], 0]);
});

it('what she has won before a cut is paid when she comes back, once', () => {
  const own = () => [player.state('role').diamond, keepers.get(eItemType.ITEM)!.count(player, 2041)];
  const [diamonds, threads] = own() as [number, number];
  // Both fights are won, but the client doesn't ask for the news that would follow, as if the line
  // had been cut here.
  ann.ask(ProtoMap.matchTrialChallenge, { num: 1, times: 1 });
  challenge(1);
  expect(own()).toEqual([diamonds, threads]);
  // The first round pays for both contests together, 20 diamonds and 2 threads; the second must
  // leave the same totals.
  for (let i = 0; i < 2; i++) {
    ann.ask(ProtoMap.matchTrialCInfo, {});
    ann.ask(ProtoMap.towerCRankList, { isFirst: true });
    expect(own()).toEqual([diamonds + 20, threads + 2]);
  }
});

it('whoever climbs higher stands higher; of two on one floor the faster one', () => {
  // Gives the first two names, her own rank and the length of the list. Rank 0 means that she
  // isn't on it: tower 2 lists 18 without her, tower 1 lists 19 with her.
  const names = (tower: number) => {
    ann.ask(ProtoMap.towerCRankList, { attrType: tower });
    const { list, self } = ann.last(ProtoMap.towerSRankList)!;
    return [list.slice(0, 2).map(({ name }) => name), self!.rank, list.length];
  };
  const own = player.file.name;
  expect(names(1)).toEqual([['在逃裙摆', '猫不是我的'], 13, 19]);
  expect(names(2)).toEqual([['省略号小姐', '南瓜马车'], 0, 18]);
  ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@tower 1 18' });
  expect(names(1)).toEqual([['在逃裙摆', own], 2, 19]);
  ann.ask(ProtoMap.chatChat, { channel: 0, msg: '@tower 1 19' });
  expect(names(1)).toEqual([[own, '在逃裙摆'], 1, 19]);
});
