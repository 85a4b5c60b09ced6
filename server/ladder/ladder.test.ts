import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AdType } from '#config/AdType';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { SInfo } from '#proto/gen/arena';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '../belongings.ts';
import { commands } from '../commands.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { copies } from '../game/closet.ts';
import { adverts } from '../game/comm.ts';
import { idOf } from '../neighbours/people.ts';
import { suitFor } from '../neighbours/taste.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';
import { ladder } from './weeks.ts';

const features = await loadFeatures();

let game: Game;
let ann: Client;
function come(account: string): Client {
  const client = new Client(game);
  game.create(account, `${account}号`, 'played');
  client.enter(account);
  return client;
}
const playerOf = (account: string) => game.anyone(game.store.ofAccount(account)[0]!.actorId)!;
const arenaOf = (account: string) => playerOf(account).state('arena');
const info = (client = ann): SInfo => client.ask(ProtoMap.arenaInfo, {});
const wear = (client: Client, index: number, suit: number, cards: { slotId: number; cardId: number }[] = []) => {
  const clothesList = suitFor(suit, index).map(({ id }) => ({ id }));
  return client.ask(ProtoMap.arenaSuit, { suit: { index, clothesList, cardSlots: cards } });
};
/** Better than the ones next to her. */
function dressUp(client = ann): void {
  wear(client, 1, 10021);
  wear(client, 2, 10023);
}
const fight = (index: number, client = ann) => client.ask(ProtoMap.arenaChallenge, { index });

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  game = new Game(new Store(), features);
  ann = come('ann');
});

describe('fights', () => {
  test('who wins takes the place of somebody higher, and both remember it', () => {
    const { rank, enemy, suitList, base } = info();
    expect([rank, enemy.map(({ name }) => name)]).toMatchObject([
      { dan: 2, rank: 2 },
      ['许愿池捞硬币', '袜子只剩左脚', '南瓜马车'],
    ]);
    expect(suitList.map(({ index }) => index)).toEqual([1, 2]);
    dressUp();
    ann.heard.length = 0;
    const { result, rank: now, totalChallengeCount, self } = fight(1);
    expect([result, now, totalChallengeCount]).toMatchObject([true, { dan: 3, rank: 5 }, 10]);
    expect(self!.suitList).toHaveLength(2);
    expect(ann.last(ProtoMap.arenaSUpdateSurplusChallenge)).toEqual({
      surplusChallenge: base!.surplusChallenge - 1,
    });
    // New opponents come after the reply, and are those around her new place.
    expect(ann.last(ProtoMap.arenaSUpdateEnemy)!.enemy.map(({ name }) => name)).toContain('猫不是我的');
    const [latest] = ann.ask(ProtoMap.arenaChallengeLog, {}).log;
    expect(latest).toMatchObject({
      result: true,
      dan: 3,
      rank: 5,
      rankStatus: 3,
      flag: 1,
      enemy: { name: '许愿池捞硬币' },
    });
    expect(latest!.enemy!.rankInfo).toMatchObject({ dan: 2, rank: 2 });
  });

  test('the coins of ten fights a day, and a dan only once', () => {
    info();
    dressUp();
    fight(1);
    const coins = arenaOf('ann').coins;
    const diamonds = () => keepers.get(eItemType.VIRTUAL_MONEY)!.count(playerOf('ann'), eVirtualType.diamond);
    const before = diamonds();
    expect(ann.ask(ProtoMap.arenaGetChallengeAward, {})).toEqual({ isDanAward: true });
    expect(ann.last(ProtoMap.commAwardList)!.list).toEqual([{ type: eItemType.ARENA_COIN, id: 0, count: 30 }]);
    expect([arenaOf('ann').coins, diamonds()]).toEqual([coins + 30, before + 80]);
    expect(ann.ask(ProtoMap.arenaGetChallengeAward, {})).toEqual({ isDanAward: false });
    expect([arenaOf('ann').coins, arenaOf('ann').paid]).toEqual([coins + 30, 1]);
    arenaOf('ann').paid = 10;
    fight(1);
    ann.ask(ProtoMap.arenaGetChallengeAward, {});
    expect(arenaOf('ann').coins).toBe(coins + 30);
  });

  test('what a broken-off show has left comes when she returns to the ladder', () => {
    info();
    ann.ask(ProtoMap.arenaCGetAward, {});
    dressUp();
    fight(1);
    ann.close();
    // Meanwhile others have taken her place: she still hears of the dan that she is paid for.
    const { places } = ladder(game);
    places.push(...places.splice(places.indexOf(playerOf('ann').actorId), 1));
    ann = Client.come(game, 'ann');
    ann.ask(ProtoMap.arenaCGetAward, {});
    expect(ann.last(ProtoMap.commAwardList)!.list).toMatchObject([{ count: 30 }]);
    expect(ann.last(ProtoMap.arenaSGetAward)).toEqual({ type: 3, dan: 3, rank: 5 });
  });

  test('a place that has changed costs nothing', () => {
    const bob = come('bob');
    info();
    dressUp(bob);
    info(bob);
    // Ann stands right behind her, and has been told of 南瓜马车 above.
    expect(fight(3, bob).result).toBe(true);
    const { challenges } = arenaOf('ann');
    expect(fight(3)).toEqual({});
    expect(arenaOf('ann').challenges).toBe(challenges);
    expect(fight(3)).toMatchObject({ enemy: {} });
  });

  test('the loser finds it in her log', () => {
    const bob = come('bob');
    dressUp();
    const place = info().enemy.findIndex(({ name }) => name === 'bob号');
    expect(fight(place + 1).result).toBe(true);
    expect(bob.ask(ProtoMap.arenaChallengeLog, {}).log[0]).toMatchObject({
      result: false,
      flag: 2,
      enemy: { name: 'ann号' },
    });
  });
});

describe('what is refused changes nothing', () => {
  test.each<[string, () => unknown]>([
    ['somebody who is not there', () => fight(99)],
    ['a challenge more than there is room for', () => ann.ask(ProtoMap.arenaCBuyChallengeCount, {})],
    ['a piece for a higher dan', () => ann.ask(ProtoMap.arenaShopBuy, { id: 201 })],
    ['clothes of others', () => ann.ask(ProtoMap.arenaSuit, { suit: { index: 1, clothesList: [{ id: 20022 }] } })],
    [
      'four accessories',
      () => {
        const clothesList = [20023, 90023, 110023, 130023, 100023].map(id => ({ id }));
        return ann.ask(ProtoMap.arenaSuit, { suit: { index: 1, clothesList } });
      },
    ],
    ['a third outfit', () => wear(ann, 3, 10023)],
    ['a card that sleeps', () => wear(ann, 1, 10023, [{ slotId: 1, cardId: 10022 }])],
  ])('%s', (_, ask) => {
    info();
    const before = structuredClone(arenaOf('ann'));
    expect(ask()).toBeUndefined();
    expect(arenaOf('ann')).toEqual(before);
  });
});

test('free looks at others, then paid ones; five challenges a day can be bought', () => {
  const names = () => ann.last(ProtoMap.arenaSUpdateEnemy)!.enemy.map(({ name }) => name);
  const seen = new Set<string>();
  for (let i = 0; i < 4; i++) {
    ann.ask(ProtoMap.arenaCRefresh, {});
    for (const name of names()) seen.add(name);
  }
  expect(seen.size).toBeGreaterThan(9);
  expect(ann.last(ProtoMap.arenaSUpdateRefreshCount)).toEqual({ refreshCount: 4 });
  arenaOf('ann').challenges = 0;
  for (let i = 0; i < 7; i++) ann.ask(ProtoMap.arenaCBuyChallengeCount, {});
  expect(arenaOf('ann')).toMatchObject({ challenges: 5, bought: 5 });
});

test('on Sunday the ladder closes for ten minutes, then everybody gets one settlement and new themes', () => {
  const at = (day: number, hour: number, minute: number) => {
    vi.setSystemTime(new Date(2026, 3, day, hour, minute));
    ann.ask(ProtoMap.actorBeatTime, {});
  };
  come('bob').close();
  arenaOf('bob').settlements = [];
  ann.ask(ProtoMap.arenaCGetAward, {});
  ann.ask(ProtoMap.arenaCWeekConfirm, {});
  expect(info().base).toMatchObject({ theme: [1, 2], isTipsConfirmed: 3 });
  at(12, 11, 49);
  ann.heard.length = 0;
  at(12, 11, 50);
  expect(ann.last(ProtoMap.arenaSUpdateSeason)).toEqual({ seasonId: 2, isEnd: false, weekEnding: true });
  expect(fight(1)).toBeUndefined();
  at(12, 12, 0);
  expect(ann.last(ProtoMap.arenaSUpdateSeason)).toEqual({ seasonId: 2, isEnd: false, weekEnding: false });
  expect(info().base).toMatchObject({ theme: [2, 3], isTipsConfirmed: 2 });
  // Three weeks without anybody are one.
  at(30, 10, 0);
  expect(info().base!.theme).toEqual([3, 1]);
  ann.heard.length = 0;
  ann.ask(ProtoMap.arenaCGetAward, {});
  expect(ann.heard.filter(({ id }) => id === ProtoMap.arenaSGetAward.id)).toHaveLength(2);
  // Who hasn't been here since the first Sunday hears of that one alone.
  expect(arenaOf('bob').settlements).toHaveLength(1);
  expect(ann.ask(ProtoMap.arenaRankList, { type: 3 })).toMatchObject({ theme: [2, 3], self: { name: 'ann号' } });
});

test('a new season makes past coins of the present ones, and an advert lets these help', () => {
  arenaOf('ann').coins = 500;
  commands.get('arena')!(playerOf('ann'), ['season']);
  expect(ann.last(ProtoMap.arenaShopInfo)).toMatchObject({ arenaCoin: 0, oldArenaCoin: 560 });
  expect(info().base).toMatchObject({ seasonId: 3, isTipsConfirmed: 0, isEnd: false });
  Object.assign(arenaOf('ann'), { coins: 300, pastCoins: 60 });
  const { clothesId, cost } = { clothesId: 40027, cost: 200 };
  playerOf('ann').state('closet').pieces = playerOf('ann')
    .state('closet')
    .pieces.filter(({ id }) => id !== clothesId);
  ann.ask(ProtoMap.arenaShopBuy, { id: 208 });
  expect(copies(playerOf('ann'), clothesId)).toBe(0);
  expect(adverts.get(AdType.ARENA_SHOP)!(playerOf('ann'), ['208'])).toBe(true);
  expect([copies(playerOf('ann'), clothesId), arenaOf('ann').pastCoins, arenaOf('ann').coins]).toEqual([
    1,
    0,
    300 - (cost - 60),
  ]);
});

test('somebody new has a place with both outfits, whichever she saves first: the last', () => {
  const eve = Client.come(game, 'eve');
  commands.get('plot')!(playerOf('eve'), ['15']);
  expect(info(eve)).toMatchObject({ rank: { dan: 0, rank: 268_435_455 }, suitList: [] });
  const clothesList = [10052, 40052, 50052, 70052].map(id => ({ id }));
  eve.ask(ProtoMap.arenaSuit, { suit: { index: 2, clothesList } });
  expect(info(eve).suitList).toMatchObject([{ index: 2 }]);
  expect(fight(1, eve)).toBeUndefined();
  eve.ask(ProtoMap.arenaSuit, { suit: { index: 1, clothesList } });
  expect(info(eve).rank).toMatchObject({ dan: 1, rank: 7 });
  expect(info(eve).enemy.map(({ name }) => name)).toContain('今日打烊');
});

test('who looks at a ranking has nobody else’s file written', () => {
  come('bob').close();
  const save = vi.spyOn(game.store, 'save');
  expect(ann.ask(ProtoMap.arenaRankList, { type: 1 }).list).toContainEqual(expect.objectContaining({ name: 'bob号' }));
  ann.ask(ProtoMap.towerCRankList, { attrType: 1, isFirst: false });
  expect(ann.last(ProtoMap.towerSRankList)!.list).toContainEqual(expect.objectContaining({ name: 'bob号' }));
  expect(new Set(save.mock.calls.map(([{ name }]) => name))).toEqual(new Set(['ann号']));
});

test('neighbours are worth what their place tells', () => {
  const { list, theme } = ann.ask(ProtoMap.arenaRankList, { type: 1 });
  const power = (name: string) => list.find(actor => actor.name === name)!.rankInfo!.power;
  expect(theme).toEqual([1, 2]);
  expect([list[0]!.name, list.length]).toEqual(['在逃裙摆', 25]);
  expect(Math.abs(power('在逃裙摆') - 5100)).toBeLessThan(20);
  expect(Math.abs(power('今日打烊') - 960)).toBeLessThan(20);
  expect(power('ann号')).toBeGreaterThan(power('三分糖去冰'));
  expect(idOf('在逃裙摆')).toBe(list[0]!.actorId);
});
