import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AdType } from '#config/AdType';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();

const MONDAY = 13;
const at = (day: number, hour: number, minute = 0) => vi.setSystemTime(new Date(2026, 3, day, hour, minute));
let game: Game;
let ann: Client;
const player = () => game.anyone(game.store.ofAccount('ann')[0]!.actorId)!;
const command = (text: string) => ann.ask(ProtoMap.chatChat, { channel: 0, msg: `@${text}` });
const diamonds = () => player().state('role').diamond;
let films = 0;
const film = (kind: AdType, word = '') => command(`ad ${kind} ${++films * 5000}${word && ` ${word}`}`);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, MONDAY, 10) });
  game = new Game(new Store(), features, () => true);
  ann = Client.come(game, 'ann');
  command('plot 12');
});

describe('the calendar', () => {
  const sign = (type = 1) => ann.ask(ProtoMap.welfareSignIn, { type });
  const days = () => ann.last(ProtoMap.welfareSignInInfo)!;

  test('is signed once a day', () => {
    sign();
    sign();
    expect(days()).toEqual({ signInDays: 1, freeSignInCnt: 0, costSignInCnt: 0, isTodaySigned: true });
    command('newday');
    expect(days()).toMatchObject({ signInDays: 1, isTodaySigned: false });
  });

  test('is signed once a day, whenever the first beat of the day comes', () => {
    at(MONDAY + 1, 5);
    sign();
    ann.ask(ProtoMap.actorBeatTime, {});
    sign();
    expect(days().signInDays).toBe(1);
  });

  test('missed days can be made up after today’s, some for a film and some for diamonds', () => {
    for (let i = 0; i < 9; i++) command('newday');
    player().state('role').diamond = 1000;
    sign(2);
    expect(days().signInDays).toBe(0);
    sign();
    for (let i = 0; i < 3; i++) film(AdType.SIGN_IN);
    expect(days()).toMatchObject({ signInDays: 3, freeSignInCnt: 2 });
    const before = diamonds();
    for (let i = 0; i < 3; i++) sign(2);
    expect([days().costSignInCnt, diamonds()]).toEqual([2, before - 20 - 40]);

    // A card adds one, and next month all begins anew.
    command('recharge 9');
    sign(2);
    sign(2);
    expect(days()).toMatchObject({ signInDays: 6, costSignInCnt: 3 });
    vi.setSystemTime(new Date(2026, 4, 1, 5));
    ann.ask(ProtoMap.actorBeatTime, {});
    expect(days()).toMatchObject({ freeSignInCnt: 0, costSignInCnt: 0 });
  });

  test('nobody makes up days on which she wasn’t there yet', () => {
    sign();
    film(AdType.SIGN_IN);
    sign(2);
    expect(days().signInDays).toBe(1);
  });

  test('the right card doubles a day', () => {
    const signThird = () => {
      player().state('signIn').signInDays = 2;
      player().state('signIn').isTodaySigned = false;
      const before = diamonds();
      sign();
      return diamonds() - before;
    };
    expect(signThird()).toBe(30);
    command('recharge 10');
    expect(signThird()).toBe(30);
    command('recharge 9');
    expect(signThird()).toBe(60);
  });
});

describe('a gift at the window', () => {
  const claim = (type: number, dailyAwardId: number) => ann.ask(ProtoMap.welfareGetAward, { type, dailyAwardId });
  const state = () => ann.last(ProtoMap.welfareDailyAwardInfo)!;

  test('is taken while it lies there, and pleases her favourite', () => {
    const man = player().state('fetter').men[0]!;
    ann.ask(ProtoMap.fetterLike, { id: man.id });
    const before = man.fetter;
    claim(1, 2);
    claim(1, 1);
    claim(1, 1);
    expect([state().awardedIds, man.fetter - before]).toEqual([[1], 6]);
    at(MONDAY, 12);
    claim(1, 2);
    expect(state().awardedIds).toEqual([1, 2]);
    command('newday');
    expect(state().awardedIds).toEqual([]);
  });

  test('a missed one costs something until morning: half with the week card, nothing with the month card', () => {
    at(MONDAY + 1, 3);
    player().state('role').diamond = 1000;
    claim(1, 1);
    claim(2, 1);
    expect([state(), diamonds()]).toEqual([{ awardedIds: [1], freeAwardCnt: 0, costAwardCnt: 1 }, 980]);
    command('recharge 9');
    claim(2, 2);
    expect([state().costAwardCnt, diamonds()]).toEqual([2, 965]);
    claim(2, 3);
    expect(state().awardedIds).toEqual([1, 2]);
    command('recharge 10');
    claim(2, 3);
    expect([state(), diamonds()]).toEqual([{ awardedIds: [1, 2, 3], freeAwardCnt: 0, costAwardCnt: 2 }, 965]);
  });

  test('two missed ones come for films', () => {
    at(MONDAY, 23);
    for (const id of [3, 2, 1, 1]) film(AdType.DAILY_GIFT, `${id}`);
    expect(state()).toEqual({ awardedIds: [2, 1], freeAwardCnt: 2, costAwardCnt: 0 });
  });
});

test('who asks too late or too early is told why; who has it already hears nothing', () => {
  command('recharge 10');
  const why = (ask: () => void) => {
    const heardBefore = ann.heard.length;
    ask();
    const isTold = ann.heard.slice(heardBefore).some(({ id }) => id === ProtoMap.commTipmsg.id);
    return isTold ? ann.last(ProtoMap.commTipmsg)!.msg : '';
  };
  at(MONDAY, 12);
  ann.ask(ProtoMap.welfareSignIn, { type: 1 });
  expect([
    why(() => ann.ask(ProtoMap.welfareGetAward, { type: 1, dailyAwardId: 1 })),
    why(() => ann.ask(ProtoMap.welfareSignIn, { type: 1 })),
    why(() => ann.ask(ProtoMap.actorPrivilegeExAward, { month: 5 })),
    why(() => ann.ask(ProtoMap.actorVipAward, { level: 9 })),
  ]).toEqual(['时间过了，可以补领', '', '每个月只能领当月的赠礼', '还没到这一级']);
});

test('each morning somebody writes to her whom the story has let her meet', () => {
  const letters = () => player().state('mail').mails;
  const writers = () => letters().map(({ text }) => text.split('——').at(-1)!.slice(0, 3));
  const week = () => {
    for (let i = 0; i < 7; i++) command('newday');
  };
  week();
  expect(writers()).toEqual(expect.arrayContaining(['沈知言', '程野']));
  expect(writers()).not.toContain('苏晚');
  command('plot 18');
  week();
  expect(writers()).toContain('苏晚');
});
