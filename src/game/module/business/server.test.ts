/*
 * Runs the business client against a server started for the test and checks the rules that server
 * keeps. Requests go through the controllers, ask lets a little time pass so that the answer can
 * arrive, and most results are read back from the client's models. unchanged proves a refusal by
 * comparing a shop before and after. beforeEach starts a client for each test, and two tests
 * replace it with a new player's.
 */
import { beforeEach, expect, it } from 'vitest';
import { eMakeState, eShopState } from '#config/shops/businessStates';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Business } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { BusinessCtrl } from './BusinessCtrl.ts';

const { goldCoin, goldCoinSpeed, starCoin, starCoinSpeed } = AttrEnum;
let game: TestClient;
/** Asks the server, and lets it answer. */
const ask = (request: (ctrl: BusinessCtrl) => void) => {
  request(App.getCtrl('BusinessCtrl'));
  // pass counts in milliseconds, while paidAt and comeBackAfter further down count in seconds.
  game.pass(50);
};
const shop = (id: number) => App.getModel('BusinessModel').getBusinessData(id)!;
const has = (attribute: AttrEnum) => Number(App.getModel('RoleModel').attrValue(attribute));
const productState = (shopId: number, productId: number) =>
  App.getModel('BusinessModel').getProductData(shopId, productId);
/** As a cheat would: whatever the windows allow. */
const unchanged = (shopId: number, attempt: () => void) => {
  // A deep copy, because a mere reference would change along with the shop and the comparison
  // would hold whatever happened.
  const before = structuredClone(shop(shopId));
  attempt();
  expect(shop(shopId)).toEqual(before);
};

beforeEach(async () => {
  game = await startClient();
});

it('renovates a shop that has come to the end of its stage, and no other', () => {
  unchanged(1, () => ask(ctrl => ctrl.CDecorate(1)));
  unchanged(3, () => ask(ctrl => ctrl.CBusinessLevelUp(3, 1)));
  const gold = has(goldCoinSpeed);
  ask(ctrl => ctrl.CDecorate(3));
  unchanged(3, () => ask(ctrl => ctrl.CBusinessStateFinish(3)));
  expect(shop(3).state).toBe(eShopState.painting);
  ask(ctrl => ctrl.CBusinessStateAcc(3));
  ask(ctrl => ctrl.CBusinessStateFinish(3));
  expect(shop(3)).toMatchObject({ state: eShopState.open, level: 160, decoration: 303, activeDecoration: 303 });
  // Speeding up is paid from a store of seconds, and this renovation took 180 of 9000, which
  // leaves 8820.
  expect(game.player.state('speedUp').seconds).toBe(9000 - 180);
  expect(has(goldCoinSpeed) - gold).toBe(800);
  ask(ctrl => ctrl.CChangeDecoration(3, 301));
  expect([shop(3).decoration, shop(3).activeDecoration]).toEqual([303, 301]);
  for (const look of [304, 101]) unchanged(3, () => ask(ctrl => ctrl.CChangeDecoration(3, look)));
});

it('makes and improves products as far as the shop has come, with a drawing where it takes one', () => {
  const [free, drawn, late] = [10_107, 10_106, 10_112];
  unchanged(1, () => ask(ctrl => ctrl.CProductMake(late)));
  ask(ctrl => ctrl.CProductMake(drawn));
  // The drawing carries the same id as its product, so the bag holds none of it once the making
  // has started.
  expect([productState(1, drawn)!.state, App.getModel('BagModel').getItemNum(drawn)]).toEqual([eMakeState.making, 0]);
  unchanged(1, () => ask(ctrl => ctrl.CProductStateFinish(drawn)));
  game.pass(120_000);
  const hearts = has(starCoinSpeed);
  ask(ctrl => ctrl.CProductStateFinish(drawn));
  expect(productState(1, drawn)).toMatchObject({ level: 1, state: eMakeState.made });
  expect(has(starCoinSpeed) - hearts).toBeCloseTo(8);
  ask(ctrl => ctrl.CProductUpgrade(free));
  expect(productState(1, free)!.state).toBe(eMakeState.upgrading);
  // The shop has to be renovated first.
  unchanged(3, () => ask(ctrl => ctrl.CProductUpgrade(10_301)));
});

it('promotes a made product in one place at a time, and finds out what the public likes for a try of seven', () => {
  const places = () => shop(1).promotePosList.map(({ productId }) => productId);
  const [first, ...others] = places();
  ask(ctrl => ctrl.CBusinessSetPromotePos(1, { id: 4, productId: first! }));
  // The product moves rather than being doubled: its old place holds 0, and it turns up at the end
  // of the list.
  expect(places()).toEqual([0, ...others, first]);
  // Refused in turn: a place numbered 9, the product that this shop could not make in the test
  // above, and one from another shop's range of ids.
  for (const place of [
    { id: 9, productId: 10_101 },
    { id: 1, productId: 10_112 },
    { id: 1, productId: 10_201 },
  ]) {
    unchanged(1, () => ask(ctrl => ctrl.CBusinessSetPromotePos(1, place)));
  }
  unchanged(5, () => ask(ctrl => ctrl.CBusinessSetPromotePos(5, { id: 1, productId: 10_501 })));
  ask(ctrl => ctrl.CBusinessAnalyseHotProduct(1));
  // The second request for the same shop costs nothing, so 6 tries remain of 7.
  ask(ctrl => ctrl.CBusinessAnalyseHotProduct(1));
  const quota = () => App.getModel('BusinessModel').getBusinessInfo()!.analyseQuota;
  expect([shop(1).analyseStatus, quota()]).toEqual([1, 6]);
  // Emptied on the server's side, so that shop 2, not analysed so far in this test, is refused for
  // want of tries. The coupon then brings the quota back to 7.
  game.player.state('business').analyseQuota = 0;
  unchanged(2, () => ask(ctrl => ctrl.CBusinessAnalyseHotProduct(2)));
  App.getCtrl('CommCtrl').sendRequest(ProtoMap.commCUseADCouponItem, { adType: 17, params: [] });
  game.pass(50);
  expect(quota()).toBe(7);
});

it('gives what a shop’s score has reached, once', () => {
  const passed = (id: number) => App.getModel('BusinessScoreModel').getProcessesData(id)?.process;
  const claim = (id: number) => {
    App.getCtrl('BusinessScoreCtrl').CBusinessScoreGetAward(id);
    game.pass(50);
  };
  const drawings = () => App.getModel('BagModel').getItemNum(10_118);
  claim(1);
  expect([passed(1), drawings()]).toEqual([4, 1]);
  // Claiming 1 again adds no second drawing, 2 advances on its own, and 6 stays without a record
  // because its claim is refused.
  for (const id of [1, 2, 6]) claim(id);
  expect([passed(1), passed(2), passed(6), drawings()]).toEqual([4, 3, undefined, 1]);
});

it('builds the next shop when those before it have come far enough, and pays for it', async () => {
  game = await startClient({ player: 'new' });
  const list = () => App.getModel('BusinessModel').getBusinessDataList();
  ask(ctrl => ctrl.CBusinessUnlock(2));
  expect(list()).toHaveLength(1);
  ask(ctrl => ctrl.CBusinessLevelUp(1, 99));
  const { level } = shop(1);
  // Until the gold is spent.
  expect([level > 4, has(goldCoin) < App._C.find('BusinessLevelConf')[1]![level]!.nextCost]).toEqual([true, true]);
  game.player.state('role').goldCoin = 20_000;
  // The difference brings shop 1 to level 8, wherever the first gold left it, and shop 2 can then
  // be built. Shop 3 is asked for first to show that it cannot be had out of turn.
  ask(ctrl => ctrl.CBusinessLevelUp(1, 8 - level));
  ask(ctrl => ctrl.CBusinessUnlock(3));
  ask(ctrl => ctrl.CBusinessUnlock(2));
  expect(shop(2)).toMatchObject({ level: 0, state: eShopState.building } satisfies Partial<Business>);
  game.pass(30_000);
  ask(ctrl => ctrl.CBusinessStateFinish(2));
  expect(shop(2)).toMatchObject({ level: 1, decoration: 201, activeDecoration: 201 } satisfies Partial<Business>);
  expect([has(goldCoinSpeed), list().length]).toEqual([
    20 * App._C.find('BusinessLevelConf')[1]![shop(1).level]!.gold + 3400,
    2,
  ]);
});

it('earns while she plays and while she is away, as much as there is room for', async () => {
  game = await startClient({ player: 'new' });
  const coins = () => [goldCoin, starCoin].map(has);
  const comeBackAfter = (seconds: number) => {
    // Moves the last payment back and greets the player again, so that an absence of hours needs
    // no waiting.
    game.player.state('business').paidAt -= seconds;
    game.server.welcome(game.player);
    game.pass(50);
  };
  const [gold, hearts] = coins() as [number, number];
  game.pass(600_000);
  // One gold a second and one heart a minute: 600 seconds give 600 and 10.
  expect(coins()).toEqual([gold + 600, hearts + 10]);
  comeBackAfter(3600);
  expect(coins()).toEqual([gold + 600 + 3600, hearts + 10 + 60]);
  comeBackAfter(99 * 3600);
  // The room is for 72 hours' worth in total, not per absence: coins held before count towards the
  // 259200 gold and 4320 hearts.
  expect(coins()).toEqual([72 * 3600, 72 * 60]);
});

it('tells her the next morning what has come in the night', () => {
  const { file, link } = game.player;
  game.server.leave(game.player);
  const { goldCoinSpeed: speed } = file.state.role!;
  file.state.business!.paidAt -= 8 * 3600;
  // The saved day goes back by one as well, so that the return falls on a later day than the
  // leaving.
  file.day!--;
  game.server.welcome(game.server.enter(file, link));
  game.pass(50);
  expect(App.getModel('OfflineIncomModel').data).toMatchObject({ duration: 8 * 3600, gold: 8 * speed });
});
