import { get } from 'node:http';
import type { AddressInfo } from 'node:net';
import { beforeEach, describe, expect, test } from 'vitest';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from './features.ts';
import { Game } from './Game.ts';
import { Store } from './Store.ts';
import { Client } from './testing/Client.ts';
import { headAt } from './web/heads.ts';
import { webPages, webServer } from './web/pages.ts';

const features = await loadFeatures();
let game: Game;
beforeEach(() => {
  game = new Game(new Store(), features, () => true);
});

describe('coming in', () => {
  test('nothing is told to a stranger, nor to one with a wrong token', () => {
    const client = new Client(game);
    expect(client.ask(ProtoMap.loginActorList, {})).toBeUndefined();
    expect(client.ask(ProtoMap.loginCheckPwd, { account: 'ann', pwd: 'guess' }).errorCode).not.toBe(0);
    expect(client.ask(ProtoMap.loginActorList, {})).toBeUndefined();
  });

  test('nobody enters as another account’s player', () => {
    Client.come(game, 'ann');
    const thief = new Client(game);
    thief.login('bob');
    const ann = game.store.ofAccount('ann')[0]!;
    expect(thief.ask(ProtoMap.loginEnterGame, { actorId: ann.actorId }).ret).not.toBe(0);
  });

  test.each([
    ['林', -16],
    ['一二三四五六七八', -17],
    ['<b>小满', -12],
    ['ann号', -6],
  ])('the name %s is refused', (name, errorCode) => {
    Client.come(game, 'ann');
    const client = new Client(game);
    client.login('bob');
    expect(client.ask(ProtoMap.loginCreateActor, { name })).toMatchObject({ actorId: 0, errorCode });
  });

  test('an account may have any name', () => {
    const client = new Client(game);
    client.login('constructor');
    expect(client.ask(ProtoMap.loginActorList, {}).list).toEqual([]);
  });

  test('the outfits come last, after the clothes they are made of', () => {
    const client = Client.come(game, 'ann');
    const ids = client.heard.map(push => push.id);
    expect(ids.at(-1)).toBe(ProtoMap.closetDressUpInfo.id);
    expect(ids).toContain(ProtoMap.closetInitList.id);
  });

  test('a second connection ends the first', () => {
    const first = Client.come(game, 'ann');
    const second = Client.come(game, 'ann');
    expect([first.closed, second.closed]).toEqual([true, false]);
  });
});

describe('outfits', () => {
  let client: Client;
  const save = (clotheIds: number[], suitName?: string) =>
    client.ask(ProtoMap.closetUpdateSuit, { id: 2, clotheIds, ...(suitName && { suitName }) });
  const plan = () => client.last(ProtoMap.closetDressUpInfo)!.suitList[0];
  beforeEach(() => {
    client = Client.come(game, 'ann');
  });

  test('a saved one comes back with its stored name, and a new name and new pieces each get a push', () => {
    save([40052, 50052], '春游');
    expect(client.heard.slice(-2).map(push => push.id)).toEqual([25, 25]);
    save([40052, 50052, 70052]);
    expect(plan()).toEqual({ id: 2, suitName: '春游', clotheIds: [40052, 50052, 70052] });
  });

  test.each([
    ['a piece that isn’t owned', [40052, 50052, 999_999]],
    ['half dressed', [40052]],
    ['two pieces in one slot', [40052, 40052, 50052]],
  ])('%s is refused', (_, ids) => {
    const before = client.heard.length;
    save(ids);
    expect(client.heard.slice(before).map(({ id }) => id)).toEqual([ProtoMap.commTipmsg.id]);
  });
});

test('a picture of her head is taken only in her own clothes, as she has had it signed, and everybody sees it', async () => {
  const client = Client.come(game, 'ann');
  const { actorId } = game.store.ofAccount('ann')[0]!;
  const clothesIds = [-80000, 10052, 40052];
  const picture = async () => Buffer.from((await headAt(new URL(`http://web/heads/${actorId}_1.png`), game))!);
  const before = await picture();
  const signFor = (clothes: number[]) =>
    client.ask(ProtoMap.actorHeadImgSign, { token: `${actorId}`, clothesIds: clothes }).sign;
  const sign = signFor(clothesIds);
  expect(signFor([10020])).toBe('');
  const pages = webPages(game, { web: 0, reports: 0, socket: 0 });
  const upload = async (token: number, job: number[]) => {
    const query = new URLSearchParams({ token: `${token}`, job: JSON.stringify(job), sign, serverId: '1' });
    return JSON.parse((await pages(new URL(`http://web/k2pilot/head/addJob?${query}`)))!);
  };
  expect(await upload(actorId, clothesIds)).toEqual({ code: 200 });
  const after = await picture();
  expect(after.subarray(8, 12).toString()).toBe('WEBP');
  expect(after).not.toEqual(before);
  for (const [token, job] of [
    [actorId, [40052]],
    [actorId + 1, clothesIds],
  ] as const) {
    expect((await upload(token, [...job])).code).not.toBe(200);
  }
  expect(await picture()).toEqual(after);
});

test('a gift code brings its present once', async () => {
  const client = Client.come(game, 'ann');
  const { actorId } = game.store.ofAccount('ann')[0]!;
  const pages = webPages(game, { web: 0, reports: 0, socket: 0 });
  const exchange = async (code: string) =>
    JSON.parse((await pages(new URL(`http://web/k2pilot/cdk/exchange?actorid=${actorId}&cdkey=${code}`)))!).code;
  expect(await exchange('nonsense')).not.toBe(0);
  expect(await exchange('spring')).toBe(0);
  expect(await exchange('spring')).not.toBe(0);
  // The first list has the letters that were there before.
  expect(client.heard.filter(push => push.id === ProtoMap.mailList.id)).toHaveLength(2);
});

test('what isn’t an address is refused, and the next one is answered', async () => {
  const server = webServer(game, { web: 0, reports: 0, socket: 0 });
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  const ask = (path: string) =>
    new Promise(done => get({ port, path, agent: false }, reply => done(reply.resume().statusCode)));
  expect([await ask('//'), await ask('/k2pilot/api')]).toEqual([500, 200]);
  server.close();
});

test('a client that beats faster than the clock has not been here longer', () => {
  const client = Client.come(game, 'ann');
  for (let i = 0; i < 100; i++) client.ask(ProtoMap.actorBeatTime, {});
  const { totals } = game.store.ofAccount('ann')[0]!.state.deeds!;
  expect(totals[TARGET.playTime]).toBeLessThan(5);
});
