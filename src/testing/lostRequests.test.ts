import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { ProtoMap } from '#proto/ProtoMap';
import { Client } from '#server/testing/Client';
import { startClient, type TestClient } from './client.ts';
import { ServerLine } from './ServerLine.ts';

/** What the line can swallow. */
const LINES = {
  'the request': 'isDead',
  'the answer': 'isMute',
} as const;

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
afterEach(() => Object.assign(ServerLine, { isDead: false, isMute: false, delay: 0 }));

/** A token for wishes. */
const buys = (count = 1) => App.getCtrl('StoreCtrl').CBuyGoods(1, 1, count);
const diamonds = () => game.player.state('role').diamond;
const sees = () => App.getModel('RoleModel').attrValue(AttrEnum.diamond);
const priceOf = (act: () => void) => {
  const before = diamonds();
  act();
  return before - diamonds();
};

it('what is asked twice is done once, and can be done again when it is over', () => {
  ServerLine.delay = 300;
  const once = priceOf(() => {
    buys();
    game.pass(350);
    buys();
    game.pass(1000);
  });
  const again = priceOf(() => {
    buys();
    game.pass(1000);
  });
  expect([once > 0, again]).toEqual([true, once]);
});

it('but one may choose this, that, and this again', () => {
  const choose = (headFrame: number) => App.Session.request(ProtoMap.actorUpdateHeadFrame, { headFrame }, null, null);
  ServerLine.delay = 300;
  for (const id of [1, 2, 1]) choose(id);
  game.pass(1000);
  expect(game.player.state('role').headFrame).toBe(1);
});

it.each(Object.entries(LINES))('when the line swallows %s, it is done once, and she sees it', (_, line) => {
  const price = priceOf(() => {
    buys();
    game.pass(100);
  });
  const lost = priceOf(() => {
    ServerLine[line] = true;
    buys();
    game.pass(6000);
    ServerLine[line] = false;
    game.pass(12_000);
  });
  expect([lost, sees()]).toEqual([price, diamonds()]);
});

it('a trip that comes home while nobody hears leaves neither itself behind nor an old count', () => {
  const agrees = () => {
    const { left, queue } = game.player.state('schedule');
    const { remainCnt, taskList } = App.getModel('ScheduleModel').getScheduleData()!;
    expect([remainCnt, taskList.length]).toEqual([left, queue.length]);
  };
  ServerLine.isMute = true;
  App.getCtrl('ScheduleCtrl').CScheduleFinishTask(0);
  game.pass(1000);
  App.getCtrl('ScheduleCtrl').CExchangeTaskTimes();
  game.pass(6000);
  ServerLine.isMute = false;
  game.pass(12_000);
  agrees();
  App.getCtrl('ChatCtrl').CChat(0, '@trip');
  game.pass(2000);
  ServerLine.isDead = true;
  App.getCtrl('ScheduleCtrl').CScheduleFinishTask(1);
  game.pass(25_000);
  ServerLine.isDead = false;
  App.Session.reLogin();
  App.getCtrl('LoginCtrl').connectLoginServer();
  game.pass(5000);
  agrees();
});

it('what she asks for while the line is being made anew is done when it is there', () => {
  const price = priceOf(() => {
    ServerLine.isDead = true;
    game.pass(6000);
    buys();
    game.pass(1000);
    ServerLine.isDead = false;
    game.pass(6000);
  });
  expect([price, sees()]).toEqual([30, diamonds()]);
});

it('a server that would do it twice is not asked again; she is told, and questions are asked anew', () => {
  AppVars.knowsRepeats = undefined;
  const told = vi.spyOn(App.TipsCtrl, 'popTip');
  const heard: unknown[] = [];
  const price = priceOf(() => {
    ServerLine.isMute = true;
    buys();
    App.Session.request(ProtoMap.actorActorInfo, { actorId: game.player.actorId }, heard, ({ name }) =>
      heard.push(name),
    );
    game.pass(6000);
    ServerLine.isMute = false;
    game.pass(12_000);
  });
  expect([price, sees(), heard]).toEqual([30, diamonds(), [game.player.file.name]]);
  expect(told).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('可能没有送达'));
});

it('who has come in elsewhere stays there, also when this page has found back once', () => {
  ServerLine.isDead = true;
  game.pass(6000);
  ServerLine.isDead = false;
  game.pass(6000);
  const elsewhere = new Client(game.server);
  elsewhere.enter('test-played');
  game.pass(20_000);
  expect([elsewhere.closed, App.Session.isConnected]).toEqual([false, false]);
  expect(game.textOf(game.window('NetConnectTipsView')!)).toContain('服务器连接已断开');
});

it('somebody else who comes after her on the same page does not pay for it', async () => {
  ServerLine.isDead = true;
  buys();
  game.pass(3000);
  ServerLine.isDead = false;
  App.Session.reLogin();
  const { player } = await startClient({ player: 'new' });
  game.pass(3000);
  expect(player.state('role').diamond).toBe(100);
});
