/*
 * Plays the guild feature from outside: clients send requests to a real Game over a new Store, and
 * the tests look both at the last message that a client got and at the guild itself. Cleo presides
 * over the club when a test begins, while Ann starts without a guild and mostly gets in through
 * join. Only the clock is faked, so time stands still until pass, beginDay or a test moves it. The
 * helpers read game, ann, cleo and club when they are called, which lets a test put a new game or
 * client in their place.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { eGuildRank } from '#config/guildRanks';
import { eItemType } from '#config/itemTypes';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { keepers } from '../belongings.ts';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { idOf } from '../neighbours/people.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';
import { allGuilds, type Guild, guildOf, strike } from './guilds.ts';

/**
 * Loaded once and shared by each Game, also by the one that a test starts again over the same
 * store.
 */
const features = await loadFeatures();
let game: Game;
/** The president of a club that she has led for weeks. */
let cleo: Client;
let ann: Client;
/**
 * The living object from the game's list, no copy: tests read results from it and set its funds or
 * applicants directly.
 */
let club: Guild;
/**
 * The account needs an actor already, so this works only after create or come.
 */
const id = (account: string) => game.store.ofAccount(account)[0]!.actorId;
const come = (account: string) => Client.comeFar(game, account);
/** As a client sends it: what isn't named isn't there. */
const send = <Q extends object, R extends object>(client: Client, entry: RequestEntry<Q, R>, body: Fields<Q>) =>
  client.ask(entry, entry.request.decode(entry.request.encode(body), true) as Fields<Q>);
/**
 * Goes second by second instead of jumping, so that whatever falls due on the way meets a beat at
 * its own time. Clients that aren't named send no beat, though the clock moves for them too.
 */
function pass(seconds: number, ...clients: Client[]): void {
  for (let i = 0; i < seconds; i++) {
    vi.setSystemTime(Date.now() + 1000);
    for (const client of clients) client.ask(ProtoMap.actorBeatTime, {});
  }
}
/**
 * Needs Cleo as a leader. Where the guild refuses, nothing is thrown and Ann simply stays outside;
 * the dismissal test relies on that.
 */
const join = () => {
  ann.ask(ProtoMap.guildCJoinGuild, { guildId: club.id });
  send(cleo, ProtoMap.guildCJoin, { isAgree: true, actorId: id('ann') });
};
/** One in April, with those who play on that day. */
const beginDay = (date: number, ...clients: Client[]) => {
  // Months count from 0, so 3 is April. The clock jumps straight to six o'clock: days that are
  // left out between two calls get no beat at all.
  vi.setSystemTime(new Date(2026, 3, date, 6));
  pass(1, ...clients);
};
/**
 * Gives undefined for whoever isn't in the club, which differs from the rank of a plain member.
 */
const posOf = (actorId: number) => club.members.find(member => member.id === actorId)?.pos;
/**
 * What she was last told, not what is true now: null once the message came without a guild.
 */
const told = (client: Client) => client.last(ProtoMap.guildMyGuild)!.guild;

beforeEach(() => {
  // Faking Date alone leaves real timers running, so nothing that waits on one hangs.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  game = new Game(new Store(), features);
  game.create('cleo', '克莱奥', 'played');
  cleo = come('cleo');
  ann = come('ann');
  club = guildOf(game, id('cleo'))!;
});

describe('members', () => {
  // Ann's own answer fails in ledBy, which finds no guild for her. Cleo's makes her the ninth
  // member and clears her application, hence the empty list at the end.
  test('whoever applies is let in by a leader, and both hear of it', () => {
    expect([club.name, club.members.length, club.applicants.length]).toEqual(['纽扣俱乐部', 8, 2]);
    ann.ask(ProtoMap.guildCJoinGuild, { guildId: club.id });
    expect(cleo.last(ProtoMap.guildSUpdateGuildJoinList)!.joinList[0]!.actorName).toBe('ann号');
    // She cannot let herself in.
    send(ann, ProtoMap.guildCJoin, { isAgree: true, actorId: id('ann') });
    expect(told(ann)).toBeNull();
    send(cleo, ProtoMap.guildCJoin, { isAgree: true, actorId: id('ann') });
    expect(told(ann)!.members).toHaveLength(9);
    expect(cleo.last(ProtoMap.guildSMemberList)!.members[0]!.actorId).toBe(id('ann'));
    expect(ann.last(ProtoMap.guildSMyJoinList)!.joinList).toEqual([]);
  });

  test('a guild without approval takes her at once, a full one never', () => {
    const guild = (name: string) => allGuilds(game).find(one => one.name === name)!;
    ann.ask(ProtoMap.guildCJoinGuild, { guildId: guild('第二颗扣子').id });
    expect(guildOf(game, id('ann'))).toBeUndefined();
    ann.ask(ProtoMap.guildCJoinGuild, { guildId: guild('不穿高跟鞋').id });
    expect(guildOf(game, id('ann'))!.name).toBe('不穿高跟鞋');
    // Too early: quitCD counts from joinedAt, which was set a moment ago. After the sixty seconds
    // below the same request goes through.
    ann.ask(ProtoMap.guildCQuit, {});
    expect(guildOf(game, id('ann'))).toBeDefined();
    pass(60, ann);
    ann.ask(ProtoMap.guildCQuit, {});
    expect([guildOf(game, id('ann')), told(ann)]).toEqual([undefined, null]);
    // Leaving has set quitAt, and joinCD counts from there, so even a guild that lets anybody in
    // refuses her now.
    ann.ask(ProtoMap.guildCJoinGuild, { guildId: guild('不穿高跟鞋').id });
    expect(guildOf(game, id('ann'))).toBeUndefined();
  });

  test('a plain member has no say; a president leaves only when somebody else takes over', () => {
    join();
    const neighbour = idOf('柚子');
    for (const actorId of [id('cleo'), idOf('白衬衫克星')]) {
      ann.ask(ProtoMap.guildCRemoveMember, { actorId });
      ann.ask(ProtoMap.guildCSetPos, { actorId, pos: 0 });
    }
    ann.ask(ProtoMap.guildCDissolution, {});
    expect(send(ann, ProtoMap.guildChangeGuildInfo, { notice: '我的' })).toEqual({ res: false });
    expect([club.members.length, club.dismissAt, posOf(neighbour)]).toEqual([9, 0, undefined]);
    // A president's request to quit is dropped without a word.
    cleo.ask(ProtoMap.guildCQuit, {});
    expect(posOf(id('cleo'))).toBe(eGuildRank.President);
    // Handing over swaps both ranks in one step, so the guild has one president before and after.
    // Only as a plain member can Cleo then be removed, since removeMember spares every other rank.
    cleo.ask(ProtoMap.guildCSetPos, { actorId: id('ann'), pos: eGuildRank.President });
    expect([posOf(id('cleo')), posOf(id('ann'))]).toEqual([eGuildRank.Member, eGuildRank.President]);
    ann.ask(ProtoMap.guildCRemoveMember, { actorId: id('cleo') });
    expect([told(cleo), cleo.last(ProtoMap.guildSActorGuildInfo)!.quitTime > 0]).toEqual([null, true]);
  });

  // The requests are wrapped in functions because ann exists only once beforeEach has run, long
  // after this table is built.
  test.each<[string, () => unknown]>([
    ['changes the notice', () => send(ann, ProtoMap.guildChangeGuildInfo, { notice: '我的' })],
    ['answers who wants to join', () => send(ann, ProtoMap.guildCJoin, { isAgree: true })],
    ['removes somebody', () => ann.ask(ProtoMap.guildCRemoveMember, { actorId: idOf('白衬衫克星') })],
    ['names a deputy', () => ann.ask(ProtoMap.guildCSetPos, { actorId: idOf('白衬衫克星'), pos: eGuildRank.Vice })],
    ['ends the guild', () => ann.ask(ProtoMap.guildCDissolution, {})],
  ])('who is no deputy any more and %s is told why nothing happens', (_, ask) => {
    join();
    // Up and down again: she has led, but ledBy looks at her present rank on each request.
    for (const pos of [eGuildRank.Vice, eGuildRank.Member])
      cleo.ask(ProtoMap.guildCSetPos, { actorId: id('ann'), pos });
    ask();
    expect(ann.last(ProtoMap.commTipmsg)!.msg).toBe('当前账号无管理员权限');
  });

  test('whoever is removed is told, at once or by a letter', () => {
    join();
    cleo.ask(ProtoMap.guildCRemoveMember, { actorId: id('ann') });
    expect(ann.last(ProtoMap.commTipmsg)!.msg).toBe('已被踢出联盟');
    // Takes the wait for joining again out of the way; it would otherwise count from the removal
    // just now.
    game.player(id('ann'))!.state('guild').quitAt = 0;
    join();
    // Once she is offline the tip can't reach her, and removeMember writes a letter instead.
    ann.close();
    cleo.ask(ProtoMap.guildCRemoveMember, { actorId: id('ann') });
    expect(
      come('ann')
        .last(ProtoMap.mailList)!
        .list.map(({ title }) => title),
    ).toContain('联盟少了一把椅子');
  });

  test('two vice-presidents at most', () => {
    const [a, b] = [idOf('月光便利店'), idOf('七号试衣间')];
    for (const actorId of [a, b]) cleo.ask(ProtoMap.guildCSetPos, { actorId, pos: eGuildRank.Vice });
    // The first takes the last free place. For the second, appoint counts the deputies, finds the
    // limit reached and leaves her rank alone.
    expect([posOf(a), posOf(b)]).toEqual([eGuildRank.Vice, eGuildRank.Member]);
  });

  test('a dismissal can be taken back for five minutes, then nobody has a guild any more', () => {
    cleo.ask(ProtoMap.guildCDissolution, {});
    // The same request begins a dismissal and takes it back, so after two of them dismissAt is 0
    // and the 300 seconds end nothing.
    cleo.ask(ProtoMap.guildCDissolution, {});
    pass(300, cleo);
    expect(told(cleo)).not.toBeNull();
    cleo.ask(ProtoMap.guildCDissolution, {});
    // Ann may still apply, but decide lets nobody in while dismissAt is set.
    join();
    expect(guildOf(game, id('ann'))).toBeUndefined();
    pass(300, cleo);
    expect([told(cleo), allGuilds(game).includes(club)]).toEqual([null, false]);
  });

  test('what is said reaches the members, and counts from when she came', () => {
    ann.ask(ProtoMap.chatChat, { channel: 3, msg: '有人吗' });
    pass(1, cleo);
    cleo.ask(ProtoMap.chatChat, { channel: 3, msg: '早' });
    // Puts a second between the two lines. Without it the greeting below would bear the same time
    // as the line before, and count as read.
    pass(1, cleo);
    join();
    const read = () => ann.last(ProtoMap.guildSChatRead)!.lastReadTime;
    const newest = () => ann.last(ProtoMap.chatSChat)!.msgList.at(-1)!;
    expect([newest().msg, newest().sendTime <= read()]).toEqual(['早', true]);
    cleo.ask(ProtoMap.chatChat, { channel: 3, msg: '欢迎' });
    expect(newest().sendTime <= read()).toBe(false);
    ann.ask(ProtoMap.guildSetChatRead, {});
    expect(newest().sendTime <= read()).toBe(true);
    // Allies may write to each other, but nobody to herself.
    for (const account of ['ann', 'cleo'])
      ann.ask(ProtoMap.chatChat, { channel: 1, msg: '悄悄话', actorId: id(account) });
    // toMatchObject compares the length of arrays too, so one entry means that the line to herself
    // was dropped.
    expect(game.player(id('ann'))!.state('chat').lines).toMatchObject([{ to: id('cleo') }]);
  });
});

describe('the neighbours', () => {
  const names = () => allGuilds(game).map(({ name }) => name);

  test('they keep up a club whose president gives nothing', () => {
    // Nineteen days on which Cleo comes but never donates.
    for (let date = 11; date < 30; date++) beginDay(date, cleo);
    expect(told(cleo)!.members).toHaveLength(8);
  });

  test('their clubs live on without anybody, and one that is missing opens again', () => {
    const before = names();
    for (let date = 11; date < 25; date++) beginDay(date, ann);
    expect(names()).toEqual(before);
    strike(game, allGuilds(game)[1]!);
    beginDay(25, ann);
    // Sorted on both sides, since found puts a guild at the end of the list and a reopened one
    // needn't be in its old place.
    expect(names().sort()).toEqual(before.sort());
  });

  test('one who presides lets in who asks, after a moment', () => {
    const { id: guildId } = allGuilds(game).find(({ name }) => name === '夜猫缝纫社')!;
    ann.ask(ProtoMap.guildCJoinGuild, { guildId });
    expect(guildOf(game, id('ann'))).toBeUndefined();
    // The application waits until a neighbour's turn comes; five beats are enough for it.
    pass(5, ann);
    expect(told(ann)!.members).toHaveLength(3);
  });

  test('none of them follows a president, nor takes her place', () => {
    // Refused by appoint, as isPlayer is false for a neighbour. Ann is then the only one who can
    // follow.
    cleo.ask(ProtoMap.guildCSetPos, { actorId: idOf('全勤奖得主'), pos: eGuildRank.President });
    expect(posOf(id('cleo'))).toBe(eGuildRank.President);
    join();
    // Enough to keep the club going through the days below, so that only Cleo's absence matters.
    club.funds = 20_000;
    cleo.close();
    for (let date = 11; date < 19; date++) beginDay(date, ann);
    expect([posOf(id('ann')), posOf(id('cleo'))]).toEqual([eGuildRank.President, eGuildRank.Member]);
  });

  test('a president who plays each day is known to do so, though the server stops without a farewell', () => {
    join();
    club.funds = 20_000;
    for (let date = 11; date < 20; date++) beginDay(date, cleo);
    // Cleo's client is never closed, so the new game has only what the store holds to tell when
    // she was last there.
    game = new Game(game.store, features);
    ann = come('ann');
    beginDay(20, ann);
    expect(posOf(id('cleo'))).toBe(eGuildRank.President);
  });
});

describe('funds', () => {
  const coins = () => keepers.get(eItemType.GUILD_COIN)!.count(game.player(id('cleo'))!, 0);

  test('donations are counted by their kind; the first one for stars is free', () => {
    const [before, had] = [club.funds, coins()];
    for (let i = 0; i < 6; i++) cleo.ask(ProtoMap.guildCDonate, { type: 2 });
    // Six requests, four of them counted: the free one, which has its own flag, and three in
    // starCnt. Each brings 80 to the funds and 30 coins to the giver.
    expect(cleo.last(ProtoMap.guildSDonate)).toEqual({ adCnt: 0, starCnt: 3, diamondCnt: 0, freeStarDonated: true });
    expect([club.funds - before, coins() - had]).toEqual([4 * 80, 4 * 30]);
    // An advert stands for the first kind, not a request.
    cleo.ask(ProtoMap.guildCDonate, { type: 1 });
    expect(club.funds - before).toBe(4 * 80);
    cleo.ask(ProtoMap.chatChat, { channel: 0, msg: '@ad 19 1234' });
    expect(club.funds - before).toBe(4 * 80 + 50);
  });

  test('leaders spend them; the third level brings everybody a frame by mail', () => {
    join();
    ann.ask(ProtoMap.guildUpgrade, {});
    expect(club.level).toBe(2);
    cleo.ask(ProtoMap.guildUpgrade, {});
    // Ann's request changed nothing. Cleo's takes 1500 from the funds: 1650 - 1500 = 150.
    expect([club.level, club.funds]).toEqual([3, 150]);
    expect(ann.last(ProtoMap.mailList)!.list[0]!.attachmentList).toMatchObject([
      { type: eItemType.HEAD_FRAME, id: 10 },
    ]);
  });

  test('a gift is bought once for all, and collected once by each, but not on her first day', () => {
    join();
    const gifts = (client: Client) => client.last(ProtoMap.guildWelfare)!.boughtGiftList.map(gift => gift.isGotten);
    cleo.ask(ProtoMap.guildBuyGift, { type: 4 });
    cleo.ask(ProtoMap.guildBuyGift, { type: 1 });
    // The free gift comes first, then a single bought one, though two were asked for.
    expect(gifts(ann)).toEqual([false, false]);
    // Cleo collects twice, but the second time finds her in collected, hence one award below.
    for (const client of [ann, cleo, cleo]) send(client, ProtoMap.guildCGetGift, {});
    expect([gifts(ann), gifts(cleo)]).toEqual([[false, false], [true, true]]); // biome-ignore format: short
    expect(cleo.heard.filter(push => push.id === ProtoMap.commAwardList.id)).toHaveLength(1);
    vi.setSystemTime(new Date(2026, 3, 11, 5));
    pass(1, ann, cleo);
    // A new day opens the free gift again, while the bought one remembers that Cleo has had it.
    expect([gifts(ann), gifts(cleo)]).toEqual([[false, false], [false, true]]); // biome-ignore format: short
    send(ann, ProtoMap.guildCGetGift, {});
    expect(gifts(ann)).toEqual([true, true]);
  });

  test('a guild that cannot pay its upkeep is warned, waits while nobody comes, and ends', () => {
    Object.assign(club, { funds: 1400, members: club.members.slice(0, 1) });
    beginDay(11, cleo);
    // The day costs 1100: 1400 - 1100 = 300. The next day 300 is too little, so nothing is taken
    // and failedDays rises instead.
    expect([club.funds, club.failedDays]).toEqual([300, 0]);
    beginDay(12, cleo);
    expect([club.funds, club.failedDays]).toEqual([300, 1]);
    cleo.close();
    beginDay(20, ann);
    // Eight days went by without a member, yet they add one failed day, not eight.
    expect(club.failedDays).toBe(2);
    cleo = come('cleo');
    for (const date of [21, 22, 23]) beginDay(date, cleo);
    expect([told(cleo), cleo.last(ProtoMap.mailList)!.list[0]!.title]).toEqual([null, '联盟散了']);
  });

  test('a call for members is paid once while it is heard, and somebody comes', () => {
    // Emptied so that whoever applies below can only have followed the call.
    club.applicants = [];
    for (const _ of [1, 2]) cleo.ask(ProtoMap.guildRecruit, {});
    // The second call costs nothing, it is only told how long the first still lasts.
    expect([club.funds, cleo.last(ProtoMap.commTipmsg)!.msg]).toEqual([1650 - 200, '01:00:00后才可再次招募']);
    pass(11, cleo);
    expect(club.applicants).toEqual([idOf('南瓜马车')]);
  });

  test('only what was sent changes', () => {
    // A 0 that was sent counts as a change, while the notice, which wasn't sent, stays as it was.
    expect(send(cleo, ProtoMap.guildChangeGuildInfo, { joinMode: 0 })).toEqual({ res: true });
    expect([club.isClosed, club.notice]).toEqual([false, '掉了扣子的来，多了扣子的也来。']);
    expect(send(cleo, ProtoMap.guildChangeGuildInfo, { notice: '' })).toEqual({ res: true });
    expect(send(cleo, ProtoMap.guildChangeGuildInfo, { guildName: '第二颗扣子' })).toEqual({ res: false });
    // An emblem that nobody has drawn keeps the new name away too.
    expect(send(cleo, ProtoMap.guildChangeGuildInfo, { guildName: '一颗扣子', guildHead: 999 })).toEqual({
      res: false,
    });
    expect([club.notice, club.name, club.funds]).toEqual(['', '纽扣俱乐部', 1650]);
  });
});
