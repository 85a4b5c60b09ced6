/*
 * Drives a whole game through test clients and checks friend requests, chat lines and the
 * neighbours that the server plays itself. Each test starts with a fresh game and an empty store,
 * while the loaded features are shared. Tests act through ask, then look either at what a client
 * was told (last, heard) or straight at the player's state on the server. The clock is frozen and
 * moves only in pass, so whatever is due after some seconds needs a call of it.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ProtoMap } from '#proto/ProtoMap';
import { loadFeatures } from '../features.ts';
import { Game } from '../Game.ts';
import { idOf } from '../neighbours/people.ts';
import { Store } from '../Store.ts';
import { Client } from '../testing/Client.ts';

const features = await loadFeatures();
let game: Game;
let ann: Client;
let bob: Client;
/**
 * Friends and world chat are open to whoever comes this way; Client.come makes a newcomer to whom
 * they are closed, as the test with eve shows.
 */
const come = (account: string) => Client.comeFar(game, account);
/**
 * The account must have a player already, or the first entry is undefined and this throws.
 */
const id = (account: string) => game.store.ofAccount(account)[0]!.actorId;
const friends = (account: string) => game.anyone(id(account))!.state('friend').friends;
/** Seconds in which everybody who is there plays on. */
function pass(seconds: number, ...clients: Client[]): void {
  // The clock moves once per step and then each client beats at that same moment, so two clients
  // share 300 seconds in pass(300, ann, bob) rather than using up 600.
  for (let i = 0; i < seconds; i++) {
    vi.setSystemTime(Date.now() + 1000);
    for (const client of clients) client.ask(ProtoMap.actorBeatTime, {});
  }
}
/**
 * Joins the lines of each chat push since this client came, in the order heard. Her own lines are
 * among them, which matters wherever lines are counted.
 */
const linesOf = (client: Client) =>
  client.heard
    .filter(push => push.id === ProtoMap.chatSChat.id)
    .flatMap(push => (push.body as { msgList: { msg: string }[] }).msgList.map(({ msg }) => msg));

beforeEach(() => {
  // Months count from zero, so this is ten in the morning of 10 April, local time. Only Date is
  // faked: real timers and promises still run.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 10, 10) });
  game = new Game(new Store(), features);
  ann = come('ann');
  bob = come('bob');
});

/**
 * Speaks through the variables ann and bob, so both must hold clients that are still connected. A
 * test that lets bob come again has to assign him anew before calling this.
 */
function befriend(): void {
  ann.ask(ProtoMap.friendAddReq, { actorId: id('bob') });
  bob.ask(ProtoMap.friendAddResp, { isAccepted: true, actorId: id('ann') });
}

describe('friends', () => {
  test('one asks, the other is told and agrees, and each sees the other come and go', () => {
    ann.ask(ProtoMap.friendAddReq, { actorId: id('bob') });
    expect(bob.last(ProtoMap.friendQueryList)!.list).toMatchObject([{ actorId: id('ann'), name: 'ann号' }]);
    // The id 0 accepts whoever is waiting. Ann is nevertheless told bob's own id, not the 0.
    bob.ask(ProtoMap.friendAddResp, { isAccepted: true, actorId: 0 });
    expect(ann.last(ProtoMap.friendAddReqResult)).toEqual({ isAccepted: true, actorId: id('bob') });
    expect([friends('ann'), friends('bob')]).toEqual([[id('bob')], [id('ann')]]);
    // Reads the newest list that ann was sent, so each change must have reached her as a push. A
    // time of 0 stands for a friend who is there now.
    const seen = () => ann.last(ProtoMap.friendSInfo)!.friendList[0]!.logoutTime;
    expect(seen()).toBe(0);
    bob.close();
    expect(seen()).toBeGreaterThan(0);
    come('bob');
    expect(seen()).toBe(0);
  });

  test('a newcomer for whom the town is closed rings and talks nowhere, but opens her door', () => {
    const eve = Client.come(game, 'eve');
    const asks = (client: Client) => client.last(ProtoMap.friendQueryList)!.list.map(({ actorId }) => actorId);
    eve.ask(ProtoMap.friendAddReq, { actorId: id('bob') });
    eve.ask(ProtoMap.chatChat, { channel: 2, msg: '早' });
    // She can ask again when friends are open to her.
    expect(eve.last(ProtoMap.friendAddReqResult)).toEqual({ isAccepted: false, actorId: id('bob') });
    expect([asks(bob), linesOf(bob), eve.last(ProtoMap.commTipmsg)!.msg]).toEqual([[], [], '世界聊天尚未开启']);
    ann.ask(ProtoMap.friendAddReq, { actorId: id('eve') });
    // Ann's request is already waiting, so this one counts as a yes to it, although eve can't ask
    // anybody on her own yet.
    eve.ask(ProtoMap.friendAddReq, { actorId: id('ann') });
    expect(friends('eve')).toEqual([id('ann')]);
  });

  test('two who ask each other are friends at once', () => {
    ann.ask(ProtoMap.friendAddReq, { actorId: id('bob') });
    bob.ask(ProtoMap.friendAddReq, { actorId: id('ann') });
    expect([friends('ann'), friends('bob')]).toEqual([[id('bob')], [id('ann')]]);
  });

  test('nobody has more than ten, and nobody befriends herself or a stranger who has not asked', () => {
    ann.ask(ProtoMap.friendAddReq, { actorId: id('ann') });
    ann.ask(ProtoMap.friendAddResp, { isAccepted: true, actorId: id('bob') });
    expect(friends('ann')).toEqual([]);
    // Fills bob's list directly with the ids 101 to 110. Ann's request must then be refused at
    // once, without bob ever being shown it.
    game.anyone(id('bob'))!.state('friend').friends = Array.from({ length: 10 }, (_, i) => 101 + i);
    ann.ask(ProtoMap.friendAddReq, { actorId: id('bob') });
    expect(ann.last(ProtoMap.friendAddReqResult)).toEqual({ isAccepted: false, actorId: id('bob') });
    expect(bob.last(ProtoMap.friendQueryList)!.list).toEqual([]);
  });

  test('a friendship that ends while the other is away is over when she comes', () => {
    befriend();
    bob.close();
    ann.ask(ProtoMap.friendCDelFriend, { actorId: id('bob') });
    const again = come('bob');
    expect([friends('bob'), again.last(ProtoMap.friendSDelFriend)]).toEqual([[], { actorId: id('ann') }]);
    // Told once more to a page that has missed it; but not of somebody who is a friend again.
    again.close();
    // Assigned to the shared variable, unlike the visit before, because befriend answers through
    // bob.
    bob = come('bob');
    expect(bob.last(ProtoMap.friendSDelFriend)).toEqual({ actorId: id('ann') });
    befriend();
    bob.close();
    // The new friendship must cancel the notice of the old ending. A fresh client has heard
    // nothing before, so undefined means that it wasn't sent on this visit.
    expect(come('bob').last(ProtoMap.friendSDelFriend)).toBeUndefined();
  });

  test('real people are recommended and found first', () => {
    ann.ask(ProtoMap.friendRefreshRecommend, {});
    const { list } = ann.last(ProtoMap.friendRecommend)!;
    expect([list[0]!.name, list.length]).toEqual(['bob号', 6]);
    const search = (searchStr: string) => ann.ask(ProtoMap.friendSearch, { searchStr }).list.map(({ name }) => name);
    // Part of a name and a complete id both find bob; an unknown name and a blank search find
    // nobody, rather than everybody.
    expect([search('ob'), search(`${id('bob')}`), search('不在的人'), search(' ')]).toEqual([
      ['bob号'],
      ['bob号'],
      [],
      [],
    ]);
  });
});

describe('talk', () => {
  test('the world hears what somebody says; a private line only a friend', () => {
    // Bob's id goes along on both channels, but matters for the private channel 1; channel 2 is
    // the world.
    const say = (channel: number, msg: string) => ann.ask(ProtoMap.chatChat, { channel, msg, actorId: id('bob') });
    say(2, '<font size=90>早</font>');
    say(1, '陌生人');
    befriend();
    say(1, '朋友');
    say(2, ' ');
    say(2, '\n\u2028\u0085\t');
    say(2, '一\r\n\n二');
    say(2, '长'.repeat(61));
    // Three of seven lines arrive. Markup passes unchanged, the private line sent before the
    // friendship is dropped, and so are the two that hold nothing but white space and the one of
    // 61 characters. The run of line breaks inside a line shrinks to one space.
    expect(linesOf(bob)).toEqual(['<font size=90>早</font>', '朋友', '一 二']);
    expect(linesOf(ann)).toEqual(linesOf(bob));
  });

  test('lines wait for who is away, and stay read', () => {
    befriend();
    bob.close();
    ann.ask(ProtoMap.chatChat, { channel: 1, msg: '在吗', actorId: id('bob') });
    const messages = (client: Client) => client.last(ProtoMap.chatSChat)!.msgList;
    const again = come('bob');
    expect(messages(again)).toMatchObject([{ msg: '在吗', isRead: false, toActorId: id('bob') }]);
    // Marking a line as read has to outlast the visit: the next client for the same account gets
    // it again, now with isRead set.
    again.ask(ProtoMap.chatCMsgRead, { ids: [messages(again)[0]!.id] });
    again.close();
    expect(messages(come('bob'))).toMatchObject([{ msg: '在吗', isRead: true }]);
  });

  test('commands are none on other channels', () => {
    // Needs a game of its own, whose third argument says yes to everybody; the one from beforeEach
    // is made without it.
    const tester = new Game(new Store(), features, () => true);
    const client = Client.come(tester, 'tom');
    const count = () => tester.store.ofAccount('tom')[0]!.state.closet!.pieces.length;
    const before = count();
    client.ask(ProtoMap.chatChat, { channel: 2, msg: '@closet add 20014' });
    expect(count()).toBe(before);
    client.ask(ProtoMap.chatChat, { channel: 0, msg: '@closet add 20014' });
    expect(count()).toBe(before + 1);
  });
});

describe('neighbours', () => {
  test('they talk by the clock, once for all who are there, and each fifth time there is news', () => {
    pass(5 * 60, ann, bob);
    expect(linesOf(ann)).toHaveLength(5);
    expect(linesOf(ann)).toEqual(linesOf(bob));
    const news = ann.last(ProtoMap.chatSChat)!.msgList[0]!;
    // The fifth line in five minutes is the news. It has id 0 and type 1, and carries its text as
    // a notice with parameters.
    expect([news.id, news.msgType, news.notice!.params]).toEqual([0, 1, expect.arrayContaining([{ name: '0', value: '月光便利店' }])]); // biome-ignore format: one thing
    ann.close();
    // What was said before she came is no news.
    expect(
      come('ann')
        .last(ProtoMap.chatSChat)!
        .msgList.map(({ isRead }) => isRead),
    ).toEqual([true, true, true, true]);
  });

  test('they answer after a moment: one says no, all others yes, and then they write', () => {
    const [nice, closed] = [idOf('柚子'), idOf('今日打烊')];
    for (const actorId of [nice, closed]) ann.ask(ProtoMap.friendAddReq, { actorId });
    // Two seconds are still too early and the third brings both answers, so the delay is pinned
    // from both sides.
    pass(2, ann);
    expect(friends('ann')).toEqual([]);
    pass(1, ann);
    expect([friends('ann'), ann.last(ProtoMap.friendAddReqResult)]).toEqual([
      [nice],
      { isAccepted: false, actorId: closed },
    ]);
    ann.ask(ProtoMap.chatChat, { channel: 1, msg: '你好', actorId: nice });
    pass(3, ann);
    // Her own line is one of the three, since linesOf counts what a client says herself.
    expect(linesOf(ann)).toHaveLength(3);
  });

  test('whoever has played for weeks knows some of them', () => {
    const { actorId } = game.create('cleo', '克莱奥', 'played');
    const cleo = come('cleo');
    expect(game.anyone(actorId)!.state('friend').friends).toHaveLength(5);
    expect(cleo.last(ProtoMap.friendQueryList)!.list).toHaveLength(3);
    expect(cleo.last(ProtoMap.chatSChat)!.msgList.map(({ isRead }) => isRead)).toEqual([false, false]);
    cleo.close();
    // A second visit must not hand out the starting friends again: the number stays at five.
    const again = come('cleo');
    expect(game.anyone(actorId)!.state('friend').friends).toHaveLength(5);
    // To let all of them in is to let in those whom she is shown, not who rang a week ago.
    again.ask(ProtoMap.friendAddResp, { isAccepted: true, actorId: 0 });
    const friends = game.anyone(actorId)!.state('friend').friends;
    // Five friends and two of the three callers make seven; the third is the one who rang a week
    // ago.
    expect([friends.length, friends.includes(idOf('今天周几'))]).toEqual([7, false]);
  });
});
