import { beforeEach, describe, expect, it, vi } from 'vitest';
import { eChat } from '#config/chatTypes';
import { eGuildRank } from '#config/guildRanks';
import { App } from '#core/App';
import type { Label } from '#engine';
import { type Msg, Msg as MsgType } from '#proto/gen/chat';
import { ProtoMap } from '#proto/ProtoMap';
import { guildOf } from '#server/guilds/guilds';
import { tellMember } from '#server/guilds/tell';
import { Client } from '#server/testing/Client';
import { startClient, type TestClient } from '#testing/client';
import type { ChatList } from './ChatList.ts';
import { ChatModel } from './ChatModel.ts';
import type { ChatView } from './ChatView.ts';
import type { FriendChatView } from './FriendChatView.ts';
import type { WorldChatItemRender } from './lines/WorldChatItemRender.ts';

let game: TestClient;
let other: Client;
let otherId: number;
beforeEach(async () => {
  game = await startClient();
  other = Client.comeFar(game.server, 'other');
  otherId = game.server.store.ofAccount('other')[0]!.actorId;
});

const chat = () => App.getModel('ChatModel');
const say = (msg: string, channel = eChat.World) =>
  other.ask(ProtoMap.chatChat, { channel, msg, actorId: game.player.actorId });

function befriend(): void {
  other.ask(ProtoMap.friendAddReq, { actorId: game.player.actorId });
  App.getCtrl('FriendCtrl').CFriendAddResp(true, otherId);
  game.pass(100);
}

describe('the world', () => {
  it('says what others say as they wrote it, and follows as long as she looks', () => {
    const view = game.openWindow<ChatView>('ChatView');
    game.tap(view.tabBar.getRow(0)!);
    for (let i = 0; i < 8; i++) say(`第${i}句`);
    say('<font size=90>早</font>');
    game.pass(600);
    const { comChat } = view;
    const last = () => comChat.list.madeRows.at(-1) as WorldChatItemRender;
    expect([(last().part('labDes') as Label).text, last().labName.text]).toEqual([
      '<font size=90>早</font>',
      'other号',
    ]);
    expect(chat().getChatMsgRed(eChat.World)).toBe(0);
    comChat.list.scrollY = 0;
    say('还有吗');
    game.pass(600);
    expect([comChat.list.scrollY, comChat.grpNewMsg.visible, comChat.labNewMsg.text]).toEqual([0, true, '新消息1']);
    game.tap(comChat.btnDown);
    game.pass(600);
    expect([comChat.grpNewMsg.visible, chat().getChatMsgRed(eChat.World)]).toEqual([false, 0]);
    comChat.editStr.enter('有');
    comChat.editStr.submit();
    game.pass(100);
    expect(other.last(ProtoMap.chatSChat)!.msgList[0]!.msg).toBe('有');
    expect([comChat.editStr.text, comChat.editStr.focused]).toEqual(['', true]);
  });

  it('isn’t told twice that she has lost her guild, nor told what she was writing to it', () => {
    const view = game.openWindow<ChatView>('ChatView');
    game.tap(view.tabBar.getRow(2)!);
    const { editStr } = view.comChat;
    editStr.enter('会长坏话');
    const toast = vi.spyOn(App.TipsCtrl, 'popTip');
    const club = guildOf(game.server, game.player.actorId)!;
    club.members.find(({ id }) => id === game.player.actorId)!.pos = eGuildRank.Member;
    club.members.push({ id: otherId, pos: eGuildRank.President, week: 0, total: 0 });
    other.ask(ProtoMap.guildCRemoveMember, { actorId: game.player.actorId });
    game.pass(100);
    expect([toast.mock.calls, view.tabBar.selectedIndex]).toEqual([[['已被踢出联盟']], 0]);
    expect([editStr.text, editStr.focused]).toEqual(['', false]);
  });

  it('tells news with names that are no markup, and shows the piece', () => {
    const params = ['<b>小满</b>', '5', '20022'].map(value => ({ name: '', value }));
    const news = { channel: eChat.World, msgType: 1, notice: { noticeId: 1, params } };
    game.player.push(ProtoMap.chatSChat, { msgList: [news] });
    const view = game.openWindow<ChatView>('ChatView');
    game.tap(view.tabBar.getRow(0)!);
    game.pass(600);
    const row = view.comChat.list.getRow<WorldChatItemRender>(0)!;
    expect(row.labGbDes.text).toBe('恭喜 <b>小满</b> 获得 5星 蔷薇城堡裙');
    game.tap(row.imgLook);
    expect(game.window('ClotheTipsView')).not.toBeNull();
  });
});

it.each([
  ['the chat of the town', eChat.World],
  ['a conversation', eChat.Friend],
])('in %s a line that comes while the others fade in leaves none of them faint', (_, channel) => {
  befriend();
  say('在吗', channel);
  const { ViewMgr, ViewConf } = App;
  const { comChat } =
    channel === eChat.World
      ? ViewMgr.open<ChatView>(ViewConf.ChatView)!
      : ViewMgr.open<FriendChatView>(ViewConf.FriendChatView, [otherId])!;
  const seen = () => comChat.list.alpha * comChat.eScroller.alpha;
  while (seen() < 0.3) game.pass(20);
  expect(seen()).toBeLessThan(1);
  say('又来了', channel);
  game.pass(1000);
  expect(seen()).toBe(1);
});

describe('a conversation', () => {
  it('counts until it is read, goes both ways, and closes when the other is no friend any more', () => {
    befriend();
    const before = chat().getChatAllRed();
    say('在吗', eChat.Friend);
    expect(chat().getChatAllRed()).toBe(before + 1);
    const panel = game.openWindow<ChatView>('ChatView');
    const conversation = panel.list.getRow<ChatList>(0)!;
    expect([conversation.labName.text, conversation.labDes.text]).toEqual(['other号', '[在吗]']);
    game.tap(conversation);
    game.pass(1000);
    const view = game.window<FriendChatView>('FriendChatView')!;
    expect([view.labName.text, chat().getChatAllRed()]).toEqual(['other号', before]);
    view.comChat.editStr.enter('在');
    game.tap(view.comChat.btnSend);
    expect(other.last(ProtoMap.chatSChat)!.msgList[0]).toMatchObject({ msg: '在', channel: eChat.Friend });
    say('又来了', eChat.Friend);
    other.ask(ProtoMap.friendCDelFriend, { actorId: game.player.actorId });
    game.pass(1500);
    expect([game.window('FriendChatView'), game.window('ChatView'), chat().getChatAllRed()]).toEqual([
      null,
      null,
      before,
    ]);
  });

  it('follows the new name of an ally who is no friend', () => {
    const ally = 102;
    const view = game.openWindow<FriendChatView>('FriendChatView', [ally]);
    game.server.anyone(ally)!.file.name = '不勤了';
    tellMember(game.server, guildOf(game.server, ally)!, ally);
    expect(view.labName.text).toBe('不勤了');
  });

  it('is left without closing what was open before', () => {
    const panel = game.openWindow<ChatView>('ChatView');
    game.tap(panel.list.getRow(0)!);
    game.pass(1000);
    game.tap(game.window<FriendChatView>('FriendChatView')!.btnClose);
    game.pass(1000);
    expect([game.window('FriendChatView'), game.window('ChatView')]).toEqual([null, panel]);
  });
});

it.each(['ChatView', 'FriendChatView'] as const)('%s comes back while it slides away, and can be closed again', key => {
  befriend();
  const open = () => game.openWindow(key, key === 'ChatView' ? [] : [otherId]);
  open().closeSelf();
  game.pass(100);
  const view = open();
  game.pass(1000);
  expect(game.window(key)).toBe(view);
  view.closeSelf();
  game.pass(1000);
  expect(game.window(key)).toBeNull();
});

describe('the store', () => {
  const message = (id: number, fields: Partial<Msg> = {}): Msg => {
    return Object.assign(MsgType.create({ id, channel: eChat.World, actorId: 7, sendTime: id }), fields);
  };

  it('announces the newest unread line, and none twice', () => {
    const heard: unknown[] = [];
    chat().addEventListen(ChatModel.RECEIVE_CHAT_NEW_MSG, ({ id }) => heard.push(id), heard);
    chat().addEventListen(ChatModel.RECEIVE_CHAT_MSG, () => heard.push('any'), heard);
    chat().addChatMsg({ msgList: [message(1), message(2), message(3, { isRead: true })] });
    chat().addChatMsg({ msgList: [message(2)] });
    expect(heard).toEqual([2, 'any', 'any']);
  });

  it('puts a time above the first line, after ten minutes of talk and after a pause', () => {
    const times = (...sent: number[]) =>
      chat()
        .markChatMsgListTime(sent.map(sendTime => message(0, { sendTime })))
        .map(({ isTime }) => isTime);
    expect(times(0, 200, 400, 650, 1000)).toEqual([true, false, false, true, true]);
    expect(times(0, 301)).toEqual([true, true]);
  });

  it.each([
    ['19:10', new Date(2026, 3, 10, 19, 10)],
    ['1天前', new Date(2026, 3, 9, 23, 59)],
    ['3天前', new Date(2026, 3, 7, 12)],
    ['2026年04月06日', new Date(2026, 3, 6, 12)],
  ])('a conversation of %s says so, by the days of the place', (text, date) => {
    vi.setSystemTime(new Date(2026, 3, 10, 20));
    game.pass(2000);
    befriend();
    const sendTime = (date.getTime() - new Date(2010, 0, 1).getTime()) / 1000;
    chat().getChatMsgList(eChat.Friend).length = 0;
    chat().addChatMsg({ msgList: [message(900, { channel: eChat.Friend, actorId: otherId, toActorId: game.player.actorId, sendTime })] }); // biome-ignore format: one thing
    const view = game.openWindow<ChatView>('ChatView', [1]);
    expect(view.list.getRow<ChatList>(0)!.labTime.text).toBe(text);
  });
});
