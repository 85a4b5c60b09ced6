import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { cardBonus } from '../cardBonus.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();
let game: Game;
let ann: Client;
const come = (account: string) => Client.come(game, account);
const player = (account = 'ann') => game.anyone(game.store.ofAccount(account)[0]!.actorId)!;
const command = (text: string, client = ann) => client.ask(ProtoMap.chatChat, { channel: 0, msg: `@${text}` });
const newDays = (count: number) => {
  for (let i = 0; i < count; i++) command('newday');
};
/** The ids of what she is told meanwhile. */
function told(act: () => void, client = ann): number[] {
  const before = client.heard.length;
  act();
  return client.heard.slice(before).map(({ id }) => id);
}
const stones = (account?: string) => player(account).state('role').redDiamond;
const cards = () => ann.last(ProtoMap.actorPrivilegeCard)!;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  game = new Game(new Store(), features, () => true);
  ann = come('ann');
});

test('the first purchase brings as many stones again, a level and an outfit, told in that order', () => {
  const order = told(() => command('recharge 1'));
  const ids = [ProtoMap.commAwardList, ProtoMap.actorRechargeState, ProtoMap.actorVipInfo, ProtoMap.actorSFirstRecharge, ProtoMap.loginFcmInfo].map(({ id }) => id); // biome-ignore format: a row
  expect(order.filter(id => ids.includes(id))).toEqual(ids);
  expect([stones(), ann.last(ProtoMap.actorVipInfo)!.level]).toEqual([120, 1]);

  expect(told(() => command('recharge 1'))).not.toContain(ProtoMap.actorSFirstRecharge.id);
  expect(stones()).toBe(180);
  expect(ann.last(ProtoMap.actorVipInfo)).toMatchObject({ level: 1, exp: 120, chargeTotal: 12, awardedLevels: [] });
});

test('the outfit of the first purchase is given once', () => {
  const claim = () => ann.ask(ProtoMap.actorCFirstRechargeAward, {});
  const clothes = () => player().state('closet').pieces.length;
  const before = clothes();
  claim();
  expect(clothes()).toBe(before);
  command('recharge 1');
  claim();
  claim();
  expect([clothes() - before, ann.last(ProtoMap.actorSFirstRecharge)!.state]).toEqual([10, 3]);
});

test('a level gives once, and again each week', () => {
  const take = (level: number) => ann.ask(ProtoMap.actorVipAward, { level });
  const takeWeekly = (level: number) => ann.ask(ProtoMap.actorVipWeekAward, { level });
  const diamonds = () => player().state('role').diamond;
  command('recharge 2');
  const start = diamonds();
  take(3);
  takeWeekly(3);
  expect(diamonds()).toBe(start);
  take(2);
  take(2);
  takeWeekly(2);
  takeWeekly(2);
  expect(diamonds()).toBe(start + 200 + 40);
  expect(ann.last(ProtoMap.actorVipInfo)).toMatchObject({ awardedLevels: [2], weekAwardableLevels: [1] });

  vi.setSystemTime(new Date(2026, 3, 13, 5));
  ann.ask(ProtoMap.actorBeatTime, {});
  expect(ann.last(ProtoMap.actorVipInfo)!.weekAwardableLevels).toEqual([1, 2]);
  takeWeekly(2);
  command('newday 7');
  expect(ann.last(ProtoMap.actorVipInfo)!.weekAwardableLevels).toEqual([1, 2]);
});

describe('minors', () => {
  const pay = (client: Client, ...ids: number[]) => {
    for (const id of ids) command(`recharge ${id}`, client);
  };

  test('pay fifty yuan at once and two hundred a month at most, and then nothing is sold', () => {
    const eve = come('limit5');
    pay(eve, 3, 10);
    expect(stones('limit5')).toBe(0);
    pay(eve, 2, 2, 2, 2, 2, 2, 2);
    expect(eve.last(ProtoMap.loginFcmInfo)).toEqual({ isOpen: true, age: 14, monthRecharge: 180 });
    vi.setSystemTime(new Date(2026, 4, 1, 5));
    eve.ask(ProtoMap.actorBeatTime, {});
    expect(eve.last(ProtoMap.loginFcmInfo)!.monthRecharge).toBe(0);
  });

  test('a guest pays as soon as she has registered as an adult', () => {
    const guest = come('guest');
    pay(guest, 1);
    expect(stones('guest')).toBe(0);
    // The example of the standard for these numbers.
    guest.ask(ProtoMap.loginCheckIdentity, { name: '林小满', id: '11010519491231002X' });
    expect(guest.last(ProtoMap.loginFcmInfo)).toMatchObject({ isOpen: false });
    pay(guest, 7);
    expect(stones('guest')).toBe(12_960);
  });
});

describe('a privilege card', () => {
  test('runs for its days, with a gift on each, a frame, an outfit and its bonuses', () => {
    command('recharge 9');
    expect([cards(), stones(), cardBonus(player(), 15)]).toMatchObject([{ weekCardDays: 7 }, 300, 2]);
    const claim = () => ann.ask(ProtoMap.actorPrivilegeCardAward, { type: 1 });
    const given = () => told(claim).includes(ProtoMap.commAwardList.id);
    expect([given(), given()]).toEqual([true, false]);
    ann.ask(ProtoMap.closetUseSuit, { id: 102 });
    expect(player().state('closet').worn).toBe(1);
    ann.ask(ProtoMap.closetUseSuit, { id: 101 });
    ann.ask(ProtoMap.actorUpdateHeadFrame, { headFrame: 8 });
    expect([player().state('closet').worn, player().state('role').headFrame]).toEqual([101, 8]);

    newDays(6);
    expect([cards().weekCardDays, given()]).toEqual([1, true]);
    newDays(1);
    expect([cards().weekCardDays, given(), cardBonus(player(), 15)]).toEqual([0, false, 0]);
    expect([player().state('closet').worn, player().state('role').headFrame]).toEqual([1, 1]);
    expect(ann.last(ProtoMap.closetDressUpInfo)!.suitId).toBe(1);
    expect(ann.last(ProtoMap.actorHeadFrameList)!.list.map(({ headFrame }) => headFrame)).not.toContain(8);
  });

  test('brings what it adds to each day on the first one, too, once', () => {
    const left = () => [player().state('trial').left, player().state('schedule').left];
    const [challenges, trips] = left() as [number, number];
    for (let i = 0; i < 2; i++) command('recharge 10');
    expect(left()).toEqual([challenges + 2, trips + 1]);
  });

  test('is sold until enough days are left', () => {
    for (let i = 0; i < 4; i++) command('recharge 10');
    expect([cards().monthCardDays, stones()]).toEqual([60, 1960]);
  });

  test('brings one piece more in each month, in that month alone', () => {
    const ask = (month: number) =>
      told(() => ann.ask(ProtoMap.actorPrivilegeExAward, { month })).includes(ProtoMap.commAwardList.id);
    expect(ask(4)).toBe(false);
    command('recharge 10');
    // The month begins at five.
    vi.setSystemTime(new Date(2026, 4, 1, 4, 59));
    expect([ask(5), ask(4), ask(4)]).toEqual([false, true, false]);
    vi.setSystemTime(new Date(2026, 4, 1, 5));
    expect([ask(4), ask(5)]).toEqual([false, true]);
    expect(cards().exAwardedMonths).toEqual([4, 5]);
  });
});

test('nobody buys what doesn’t exist', () => {
  expect(told(() => command('recharge 999'))).toEqual([ProtoMap.commTipmsg.id]);
});
