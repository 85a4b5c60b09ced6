import { ChatEvents } from '#common/events/ChatEvents';
import { table } from '#config/ConfigUtil';
import { eChat, eMsgType } from '#config/chatTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Msg, SChat } from '#proto/gen/chat';
import { LinkUtil } from './lines/LinkUtil.ts';

declare module '#core/App' {
  interface Models {
    ChatModel: ChatModel;
  }
}

/** A row of a chat list. */
export interface ChatListItem {
  data: Msg;
  /** The time stands above it. */
  isTime: boolean;
}

/** So many lines are kept of each channel, and shown of each conversation. */
const LENGTH = 100;

/** In seconds: a time stands above a line after so much talk, and after such a pause. */
const TALK = 600;
const PAUSE = 300;

/** What is said on the channels. */
export class ChatModel extends ChatEvents {
  private readonly channels = new Map<number, Msg[]>();

  // ---- what was said

  /** The stored list itself. */
  getChatMsgList(channel: number, newestFirst = false): Msg[] {
    const list = this.channels.get(channel) ?? [];
    return newestFirst ? list.sort(laterFirst) : list;
  }

  /** Every conversation by the other player's id, the newest line first. */
  getAllFriendChats(): Map<number, Msg[]> {
    const chats = new Map<number, Msg[]>();
    for (const message of this.getChatMsgList(eChat.Friend, true)) {
      const peer = this.peerOf(message);
      if (peer === undefined) continue;
      const chat = chats.get(peer);
      if (chat) chat.push(message);
      else chats.set(peer, [message]);
    }
    return chats;
  }

  /** The newest line of each conversation with somebody whom she knows. */
  getNewFriendChats(): Msg[] {
    const known = [...this.getAllFriendChats()].filter(([peer]) => isKnown(peer));
    return known.map(([, chat]) => chat[0]!).sort(laterFirst);
  }

  getPrivateChatMsgList(peer: number): ChatListItem[] {
    return this.markChatMsgListTime(this.conversation(peer).slice(-LENGTH));
  }

  getPrivateChatAllMsgList(peer: number): ChatListItem[] {
    return this.markChatMsgListTime(this.conversation(peer));
  }

  private conversation(peer: number): Msg[] {
    const chat = this.getAllFriendChats().get(peer) ?? [];
    return [...chat].sort((a, b) => a.sendTime - b.sendTime || a.id - b.id);
  }

  markChatMsgListTime(messages: readonly Msg[]): ChatListItem[] {
    let [stamp, before] = [Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY];
    return messages.map(data => {
      const isTime = data.sendTime - stamp >= TALK || data.sendTime - before > PAUSE;
      if (isTime) stamp = data.sendTime;
      before = data.sendTime;
      return { data, isTime };
    });
  }

  /** What a channel is called, on which she talks with this player. */
  getChannelName(channel: number, actorId: number): string {
    if (channel === eChat.Friend) return App.getModel('FriendModel').getIsFriend(actorId) ? '好友' : '盟友';
    return channel === eChat.World ? '世界' : channel === eChat.Guild ? '联盟' : '未知';
  }

  private get own(): number {
    return App.getModel('RoleModel').attrValue(AttrEnum.actorId) ?? 0;
  }

  private peerOf({ actorId, toActorId }: Msg): number | undefined {
    if (actorId === this.own) return toActorId;
    return toActorId === this.own ? actorId : undefined;
  }

  // ---- what she has read

  getChatMsgRed(channel: number): number {
    return this.countUnread(this.getChatMsgList(channel));
  }

  getPrivateChatMsgRed(peer: number): number {
    return this.countUnread(this.conversation(peer).slice(-LENGTH));
  }

  /** How many messages of friends and of the guild she has not read. */
  getChatAllRed(): number {
    return this.getChatMsgRed(eChat.Guild) + this.getChatMsgRed(eChat.Friend);
  }

  private countUnread(messages: readonly Msg[]): number {
    return messages.filter(({ isRead, actorId }) => !isRead && actorId !== this.own).length;
  }

  /** The server keeps until when she has read the guild's lines. */
  updateGuildMsgReadState(): void {
    for (const message of this.getChatMsgList(eChat.Guild)) message.isRead = isReadInGuild(message);
    this.dispatch(ChatModel.CHAT_GUILD_MSG_STATE_CHANGE);
  }

  updateWorldMsgReadState(): void {
    for (const message of this.getChatMsgList(eChat.World)) message.isRead = true;
    this.dispatch(ChatModel.CHAT_WORLD_MSG_STATE_CHANGE);
  }

  setFriendMsgRead(ids: readonly number[]): void {
    for (const message of this.getChatMsgList(eChat.Friend)) if (ids.includes(message.id)) message.isRead = true;
    this.dispatch(ChatModel.RECEIVE_CHAT_MSG);
  }

  /** No window shows the lines of somebody who is neither friend nor ally any more: they don't count as unread. */
  readStrangers(): void {
    const ids = [...this.getAllFriendChats()]
      .filter(([peer]) => !isKnown(peer))
      .flatMap(([, chat]) => chat.filter(({ isRead }) => !isRead).map(({ id }) => id));
    if (ids.length) this.setFriendMsgRead(ids);
  }

  /** What was said in another guild is not for this one. */
  clearGuild(): void {
    if (!this.channels.delete(eChat.Guild)) return;
    this.dispatch(ChatModel.CHAT_GUILD_MSG_STATE_CHANGE);
    this.dispatch(ChatModel.RECEIVE_CHAT_MSG);
  }

  // ---- what comes

  addChatMsg({ msgList }: SChat): void {
    let news: Msg | undefined;
    for (const message of msgList) if (this.store(message) && !message.isRead) news = message;
    if (news) this.dispatch(ChatModel.RECEIVE_CHAT_NEW_MSG, news);
    this.dispatch(ChatModel.RECEIVE_CHAT_MSG);
  }

  /** Gives whether it is new. */
  private store(message: Msg): boolean {
    const { channel, id } = message;
    const list = this.getChatMsgList(channel);
    if (channel === eChat.Guild) message.isRead = isReadInGuild(message);
    const known = id ? list.findIndex(other => other.id === id) : -1;
    if (known >= 0) {
      list[known] = message;
      return false;
    }
    if (!id) this.transformBroadcast(message);
    list.push(message);
    this.channels.set(channel, channel === eChat.Friend ? list : list.slice(-LENGTH));
    return true;
  }

  /** News come as the number of their text and what to fill it with. */
  transformBroadcast(message: Msg): void {
    const { msgType, notice } = message;
    if (msgType !== eMsgType.Broadcast || !notice) return;
    const row = table('BroadcastConf')?.[notice.noticeId];
    if (row) message.msg = LinkUtil.repTxt(row.content, notice.params, row.funcStr);
  }
}

const laterFirst = (a: Msg, b: Msg) => b.sendTime - a.sendTime || b.id - a.id;

const isReadInGuild = ({ sendTime }: Msg) => sendTime <= App.getModel('GuildModel').lastReadTime;

/** Somebody whom she may write to. */
const isKnown = (actorId: number) =>
  App.getModel('FriendModel').getIsFriend(actorId) || App.getModel('GuildModel').getMemberInfo(actorId) !== undefined;
