import { FriendEvents } from '#common/events/FriendEvents';
import { GuildEvents } from '#common/events/GuildEvents';
import { eChat } from '#config/chatTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { ChatModel } from './ChatModel.ts';
import { privateRowHeight } from './lines/WorldChatItemRender.ts';
import { putDown, slideIn, slideOut } from './slidePanel.ts';

export interface FriendChatView extends Parts<'FriendChatViewSkin'> {}

/** Between her and one other. */
export class FriendChatView extends BaseUxView {
  private peer = 0;
  private isClosing = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FriendChatViewSkin';
  }

  override open(peer: number): void {
    this.isClosing = false;
    this.peer = peer;
    const friend = App.getModel('FriendModel').getFriendData(peer);
    this.imgType.source = `assets/ui/places/talk/${friend ? 'friend' : 'guild'}_on.png`;
    const { comChat } = this;
    comChat.preSetInfo({
      channel: eChat.Friend,
      row: 'FriendChatList',
      rowHeight: privateRowHeight,
      peer,
      peerName: nameOf(peer),
    });
    comChat.moveToEndCb?.free();
    comChat.moveToEndCb = new CallFunc(this.sendMsgRead, this);
    comChat.listEnterEff();
    slideIn(this.grpInfo);
    super.open();
    this.show(true);
  }

  protected override addModelEvents(): void {
    App.getModel('ChatModel').addEventListen(ChatModel.RECEIVE_CHAT_MSG, this.redraw, this);
    App.getModel('FriendModel').addEventListen(FriendEvents.FRIEND_INFO_CHANGE, this.redraw, this);
    const guild = App.getModel('GuildModel');
    for (const event of [GuildEvents.GUILD_MEMBER_DEL_CHANGE, GuildEvents.GUILD_MYGUILD_CHANGE]) {
      guild.addEventListen(event, this.redraw, this);
    }
    guild.addEventListen(GuildEvents.GUILD_MEMBER_UPDATE_CHANGE, this.showName, this);
  }

  private showName(): void {
    this.labName.text = nameOf(this.peer);
  }

  private redraw(): void {
    this.show();
  }

  private show(isFirst = false): void {
    const isFriend = App.getModel('FriendModel').getIsFriend(this.peer);
    if (!isFriend && !App.getModel('GuildModel').getMemberInfo(this.peer)) return this.closeSelf();
    this.showName();
    const items = App.getModel('ChatModel').getPrivateChatMsgList(this.peer);
    const isOwn = items.at(-1)?.data.actorId === App.getModel('RoleModel').attrValue(AttrEnum.actorId);
    this.comChat.updateMsgList(items, isFirst || (items.length >= 2 && isOwn));
  }

  private sendMsgRead(): void {
    const items = App.getModel('ChatModel').getPrivateChatAllMsgList(this.peer);
    const unread = items.filter(({ data }) => !data.isRead && data.actorId === this.peer).map(({ data }) => data.id);
    if (unread.length) App.getCtrl('ChatCtrl').CChatCMsgRead(unread);
  }

  protected override onResize(): void {
    super.onResize();
    if (this.isInit() && !this.isClosing) putDown(this.grpInfo);
  }

  /** Her own way out leaves open what was open before. */
  protected override behindAddToStage(): void {
    this.addTouchEvent(this.btnClose, this.leave);
    this.addEvent(Ev.TAP, this.touchBg, this.leave);
  }

  private leave(): void {
    this.closeCb?.free();
    this.closeCb = null;
    this.closeSelf();
  }

  /** The other one has gone: whoever opened this closes too. */
  override closeSelf(): void {
    if (this.isClosing) return;
    this.isClosing = true;
    this.closeCb?.exe();
    this.closeCb = null;
    this.comChat.moveToEndCb?.free();
    this.comChat.moveToEndCb = null;
    this.comChat.stopAnimation();
    slideOut(this.grpInfo, () => super.closeSelf());
  }
}

/** Of a friend, else of an ally. */
const nameOf = (peer: number) =>
  App.getModel('FriendModel').getFriendData(peer)?.name ??
  App.getModel('GuildModel').getMemberInfo(peer)?.actorName ??
  '';
