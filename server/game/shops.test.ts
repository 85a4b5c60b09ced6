import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AdType } from '#config/AdType';
import { eItemType as K, eVirtualType as V } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '../belongings.ts';
import { total } from '../deeds.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import type { Player } from '../Player.ts';
import { Store } from '../Store.ts';
import { table } from '../tables.ts';
import { Client } from '../testing/Client.ts';
import { DAY, MINUTE, seconds } from '../time.ts';
import { adverts } from './comm.ts';

const features = await loadFeatures();
let game: Game;
let client: Client;
let player: Player;
beforeEach(() => {
  game = new Game(new Store(), features, () => true);
  client = Client.come(game, 'ann');
  player = game.player(game.store.ofAccount('ann')[0]!.actorId)!;
});

const has = (type: K, id: number) => keepers.get(type)!.count(player, id);
const give = (type: K, id: number, count: number) => keepers.get(type)!.change(player, id, count - has(type, id), true);

test('after a week in which she has built all that she could, there is more to build, and the boutique isn’t empty', () => {
  const { shops } = player.state('business');
  const street = Object.values(table('BusinessConf')).sort((a, b) => a.unlockOrder - b.unlockOrder);
  const goods = Object.values(table('BusinessProductConf'));
  const purse = () => player.state('role').goldCoin;
  let hearts = 0;
  for (let day = 1; day <= 7; day++) {
    for (let before = 0; before !== purse(); ) {
      before = purse();
      for (const { id: businessId } of street) {
        client.ask(ProtoMap.businessBusinessUnlock, { businessId });
        client.ask(ProtoMap.businessBusinessLevelUp, { businessId, upCount: 1 });
      }
    }
    for (const { productId } of goods) client.ask(ProtoMap.businessProductMake, { productId });
    for (const { businessId } of shops) client.ask(ProtoMap.businessDecorate, { businessId });
    client.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday' });
    client.ask(ProtoMap.actorBeatTime, {});
    hearts += 24 * player.state('role').starCoinSpeed;
    for (const { businessId } of shops) client.ask(ProtoMap.businessBusinessStateFinish, { businessId });
    for (const { productId } of goods) client.ask(ProtoMap.businessProductStateFinish, { productId });
  }
  const lastLevel = Object.keys(table('BusinessLevelConf')[1]!).length;
  expect(Math.max(...shops.map(({ level }) => level))).toBeLessThan(lastLevel / 2);
  const boutique = Object.values(table('ClothesShopConf')).reduce((sum, { cost }) => sum + cost[0]!.count, 0);
  expect(hearts).toBeLessThan(boutique / 2);
});

test('while she is here, the till rings for the tasks of the day also when her purse is full', () => {
  give(K.VIRTUAL_MONEY, V.goldCoin, 1e9);
  const rung = () => {
    const before = total(player, TARGET.earnGold);
    client.ask(ProtoMap.actorBeatTime, {});
    return total(player, TARGET.earnGold) - before;
  };
  client.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday' });
  expect(rung()).toBe(0);
  player.state('business').paidAt -= MINUTE;
  expect([rung(), has(K.VIRTUAL_MONEY, V.goldCoin)]).toEqual([player.state('role').goldCoinSpeed / 60, 1e9]);
});

describe('several purchases at once', () => {
  const TOKEN = 1010;
  const order = (red: number, tokens: number) =>
    client.ask(ProtoMap.storeCBatchBuyGoods, {
      buy: [
        { type: 7, id: 1, count: red, hideAward: true },
        { type: 1, id: 1, count: tokens },
      ],
    });

  test.each([
    ['the first pays for the second', 25, 1, [0, 0, 1]],
    ['when the second can’t be paid, the first isn’t made either', 20, 1, [25, 5, 0]],
    ['nor when the first can’t', 26, 1, [25, 5, 0]],
  ])('%s', (_, red, tokens, left) => {
    give(K.VIRTUAL_MONEY, V.redDiamond, 25);
    give(K.VIRTUAL_MONEY, V.diamond, 5);
    give(K.ITEM, TOKEN, 0);
    order(red, tokens);
    expect([has(K.VIRTUAL_MONEY, V.redDiamond), has(K.VIRTUAL_MONEY, V.diamond), has(K.ITEM, TOKEN)]).toEqual(left);
  });

  test('together they keep to a limit', () => {
    give(K.VIRTUAL_MONEY, V.diamond, 1000);
    const drinks = { type: 7, id: 5, count: 2 };
    client.ask(ProtoMap.storeCBatchBuyGoods, { buy: [drinks, drinks] });
    expect(has(K.VIRTUAL_MONEY, V.diamond)).toBe(1000);
  });

  test('nobody keeps the others waiting with a list without an end', () => {
    give(K.VIRTUAL_MONEY, V.diamond, 1000);
    client.ask(ProtoMap.storeCBatchBuyGoods, { buy: Array(11).fill({ type: 1, id: 1, count: 1 }) });
    expect(has(K.VIRTUAL_MONEY, V.diamond)).toBe(1000);
  });
});

describe('one purchase', () => {
  const buy = (type: number, id: number) => client.ask(ProtoMap.storeBuy, { type, id, count: 1 });

  test('the pedlar’s drawings can’t be bought', () => {
    const heard = client.heard.length;
    buy(6, 1);
    expect(client.heard).toHaveLength(heard);
  });

  test('a drink for guild coins a day', () => {
    give(K.GUILD_COIN, 0, 1000);
    const before = has(K.ITEM, 1016);
    for (let i = 0; i < 2; i++) buy(5, 4);
    expect(has(K.ITEM, 1016) - before).toBe(1);
    client.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday' });
    buy(5, 4);
    expect(has(K.ITEM, 1016) - before).toBe(2);
  });

  test('a frame that is hers for good isn’t sold again, one for some days lasts longer', () => {
    const { ARENA, GUILD } = eStoreType;
    const order = (type: number, frame: number) => {
      const goods = Object.values(table('ShopGoodsConf')[type]!);
      buy(type, goods.find(({ goods: [one] }) => one!.type === K.HEAD_FRAME && one!.id === frame)!.id);
      client.ask(ProtoMap.chatChat, { channel: 0, msg: '@newday 7' });
    };
    give(K.GUILD_COIN, 0, 5000);
    give(K.ARENA_COIN, 0, 9000);
    for (let i = 0; i < 2; i++) order(GUILD, 10);
    expect([has(K.GUILD_COIN, 0), client.last(ProtoMap.commTipmsg)!.msg]).toEqual([3000, '已拥有']);
    for (let i = 0; i < 2; i++) order(ARENA, 7);
    const { endTime } = player.state('profile').frames.find(({ headFrame }) => headFrame === 7)!;
    expect(Math.round((endTime - seconds()) / DAY)).toBe(60 - 14);
  });

  test('what was sold out is there again for a page that has slept over the night', () => {
    give(K.GUILD_COIN, 0, 1000);
    buy(5, 4);
    const countTold = () => client.last(ProtoMap.storeSInfo)!.goodsList.find(({ id }) => id === 4)!.buyCount;
    expect(countTold()).toBe(1);
    client.close();
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + DAY * 1000 });
    client = Client.come(game, 'ann');
    expect(countTold()).toBe(0);
    vi.useRealTimers();
  });

  test('a privilege card makes some packs of tokens a week cheaper, also when red diamonds help to pay', () => {
    client.ask(ProtoMap.chatChat, { channel: 0, msg: '@recharge 9' });
    const { p } = table('PrivilegeCardConf')[1]!.bonuses.find(({ id }) => id === 7)!;
    const [packs, tenths] = p as [number, number];
    const paid: number[] = [];
    for (let i = 0; i <= packs; i++) {
      give(K.VIRTUAL_MONEY, V.diamond, 290);
      give(K.VIRTUAL_MONEY, V.redDiamond, 10);
      const buy = [{ type: 7, id: 1, count: 10, hideAward: true }, { type: 1, id: 2, count: 1 }]; // biome-ignore format: a row
      client.ask(ProtoMap.storeCBatchBuyGoods, { buy });
      paid.push(300 - has(K.VIRTUAL_MONEY, V.diamond));
    }
    expect(paid).toEqual([...Array(packs).fill(30 * tenths), 300]);
    expect(client.last(ProtoMap.storeSDiscountInfo)).toEqual({ weekCardUseCnt: packs, monthCardUseCnt: 0 });
  });
});

describe('adverts', () => {
  test.each([
    ['@ad 7 5000', AdType.WISH, [], 5000],
    ['@ad 6 5000 2', AdType.SPECIAL_SHOP, ['2'], 5000],
    // As testers send them.
    ['@ad 7', AdType.WISH, [], undefined],
    ['@ad 6 2', AdType.SPECIAL_SHOP, ['2'], undefined],
  ])('%s', (msg, kind, params, at) => {
    const paid: unknown[] = [];
    const before = adverts.get(kind);
    adverts.set(kind, (_, ...rest) => !!paid.push(rest));
    client.ask(ProtoMap.chatChat, { channel: 0, msg });
    if (before) adverts.set(kind, before);
    else adverts.delete(kind);
    expect(paid).toEqual([[params, at]]);
  });

  test('one that her client can’t have shown pays nothing', () => {
    const paid: unknown[] = [];
    const before = adverts.get(AdType.WISH);
    adverts.set(AdType.WISH, (_, __, at) => !!paid.push(at));
    // The last is from a page that was started anew.
    for (const at of [5000, 7999, 8000, 100]) client.ask(ProtoMap.chatChat, { channel: 0, msg: `@ad 7 ${at}` });
    if (before) adverts.set(AdType.WISH, before);
    else adverts.delete(AdType.WISH);
    expect(paid).toEqual([5000, 8000, 100]);
  });
});
