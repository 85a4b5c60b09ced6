import { beforeEach, expect, it, vi } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import type { Player } from '../Player.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';
import { seconds } from '../time.ts';

const features = await loadFeatures();
let game: Game;
let ann: Client;
let player: Player;

function come(account: string): void {
  ann = Client.come(game, account);
  player = game.everybody()[0]!;
}
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  game = new Game(new Store(), features, () => true);
  come('played');
});

const sleep = (s: number) => vi.setSystemTime(Date.now() + s * 1000);
const say = (msg: string) => ann.ask(ProtoMap.chatChat, { channel: 0, msg });
const add = (id: number, uniqueId: number, time = 60) => ann.ask(ProtoMap.scheduleAddTask, { id, uniqueId, time });
const finish = (uniqueId: number) => ann.ask(ProtoMap.scheduleFinishTask, { uniqueId });
const trips = () => player.state('schedule');
const isOpen = (id: number) =>
  !ann.last(ProtoMap.scheduleUnlockInfo)!.cntLists.find(({ taskId }) => taskId === id)!.cntList.length;

it.each([
  ['a trip that is closed', ProtoMap.scheduleAddTask, { id: 10, uniqueId: 2, time: 60 }],
  ['a trip that isn’t there', ProtoMap.scheduleAddTask, { id: 99, uniqueId: 2, time: 60 }],
  ['a length that isn’t offered', ProtoMap.scheduleAddTask, { id: 1, uniqueId: 2, time: 999 }],
  ['a length for which too few trips are open', ProtoMap.scheduleAddTask, { id: 1, uniqueId: 2, time: 1800 }],
  ['a taken track', ProtoMap.scheduleAddTask, { id: 1, uniqueId: 1, time: 60 }],
  ['a fourth track', ProtoMap.scheduleAddTask, { id: 1, uniqueId: 3, time: 60 }],
  ['two trains for one trip', ProtoMap.scheduleAddTask, { id: 4, uniqueId: 2, time: 60 }],
  ['coming home before the end', ProtoMap.scheduleFinishTask, { uniqueId: 1 }],
  ['staying at home after the train has left', ProtoMap.scheduleCancelTask, { uniqueId: 1 }],
])('refused: %s', (_, entry, body) => {
  const before = structuredClone(trips());
  ann.heard.length = 0;
  expect(ann.ask(entry as typeof ProtoMap.scheduleAddTask, body as never)).toBeUndefined();
  expect([trips(), ann.heard.map(({ id }) => id)]).toEqual([before, [ProtoMap.commTipmsg.id]]);
});

it('without the system nothing is to be had', () => {
  come('ann');
  player = game.everybody().at(-1)!;
  const before = structuredClone(trips());
  expect(add(1, 0)).toBeUndefined();
  ann.ask(ProtoMap.scheduleExchangeTaskTimes, {});
  ann.ask(ProtoMap.commCUseADCouponItem, { adType: 18 });
  expect([trips(), player.state('role').diamond]).toEqual([before, 100]);
});

it('who has read as far sets out, and is home after a minute', () => {
  come('ann');
  player = game.everybody().at(-1)!;
  say('@plot 5');
  expect([1, 2, 3, 4].map(isOpen)).toEqual([true, true, true, false]);
  add(1, 0);
  sleep(60);
  expect(finish(0)).toMatchObject({ eventId: 0, info: { charmLevel: 1, charmExp: 10, remainCnt: 9 } });
});

it('one trip follows the other, also while she is away, and on time', () => {
  finish(0);
  say('@trip');
  finish(1);
  const begin = seconds();
  expect([1, 2, 3].map((id, slot) => add(id, slot).task!.endTime)).toEqual([begin + 60, 0, 0]);
  ann.close();
  sleep(180);
  come('played');
  const { taskList } = ann.last(ProtoMap.scheduleInfo)!;
  expect(taskList.map(({ endTime, canFinish }) => [endTime - begin, canFinish])).toEqual([[60, true], [120, true], [180, true]]); // biome-ignore format: a table
  expect([0, 1, 2].map(slot => finish(slot).info!.taskList.length)).toEqual([2, 1, 0]);
});

it('a trip brings experience, and every second time a story whose award is hers once', () => {
  const shells = () => player.state('bag').entries.find(({ id }) => id === 2048)?.count ?? 0;
  const reply = finish(0);
  expect(reply).toMatchObject({ eventId: 1101, info: { culturedLevel: 5, culturedExp: 25, taskList: [{ id: 4 }] } });
  const before = shells();
  ann.ask(ProtoMap.scheduleEventAward, {});
  ann.ask(ProtoMap.scheduleEventAward, {});
  expect([shells() - before, finish(0)]).toEqual([1, undefined]);
  say('@trip');
  // The fourth time she hears music; the second story that there is of it.
  expect(finish(1).eventId).toBe(402);
});

it('what she hasn’t asked for comes with her next trip', () => {
  const pearls = () => player.state('bag').entries.find(({ id }) => id === 2049)?.count ?? 0;
  const before = pearls();
  trips().owed = 102;
  say('@trip');
  finish(1);
  expect(pearls() - before).toBe(1);
});

it('a trip opens when those before it have been made often enough', () => {
  expect([isOpen(7), isOpen(10)]).toEqual([true, false]);
  for (const _ of [1, 2, 3]) {
    finish(0);
    expect(isOpen(10)).toBe(false);
    add(7, 0);
    say('@trip');
    say('@trip');
  }
  finish(0);
  expect(isOpen(10)).toBe(true);
});

it('a train that is hurried arrives now, and the next one sets off; one that waits can be sent back', () => {
  add(1, 2, 300);
  const time = player.state('speedUp').seconds;
  expect(ann.ask(ProtoMap.scheduleTaskAcc, { uniqueId: 1 }).task).toMatchObject({ endTime: seconds(), costTime: 900 });
  expect(time - player.state('speedUp').seconds).toBe(12 * 60 + 8);
  ann.ask(ProtoMap.actorBeatTime, {});
  expect(ann.last(ProtoMap.scheduleTaskUpdate)!.task).toMatchObject({ id: 1, endTime: seconds() + 300 });
  finish(0);
  add(2, 0);
  const { info } = ann.ask(ProtoMap.scheduleCancelTask, { uniqueId: 0 });
  expect([info!.remainCnt, info!.taskList.map(({ id }) => id)]).toEqual([6, [4, 1]]);
});

it('more trips cost diamonds three times a day, or a film twice, or a drink; the morning brings the rest', () => {
  const diamonds = player.state('role').diamond;
  for (const _ of [1, 2, 3, 4]) ann.ask(ProtoMap.scheduleExchangeTaskTimes, {});
  expect([trips().left, diamonds - player.state('role').diamond]).toEqual([16, 60]);
  for (const _ of [1, 2, 3]) ann.ask(ProtoMap.commCUseADCouponItem, { adType: 18 });
  expect([trips().left, player.state('bag').entries.find(({ id }) => id === 1015)!.count]).toEqual([22, 1]);
  const { series } = player.state('bag').entries.find(({ id }) => id === 1016)!;
  ann.ask(ProtoMap.bagUseItem, { series: BigInt(series), count: 2 });
  expect(trips().left).toBe(24);
  trips().left = 1;
  say('@newday');
  expect(ann.last(ProtoMap.scheduleInfo)).toMatchObject({ remainCnt: 10, freeExchangeCnt: 0, costExchangeCnt: 0 });
});
