import { eChat } from '#config/chatTypes';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts, type RowName, Tween } from '#engine';
import type { ChatListItem } from './ChatModel.ts';

/** So near to its end the list counts as read, and follows what is said. */
const NEAR_END = 50;
const FOLLOW = 160;

/** What is talked about in the panel, and with whom. */
export interface Talk {
  channel: eChat;
  row: RowName;
  rowHeight: (item: ChatListItem) => number;
  /** Of a conversation between two. */
  peer?: number;
  peerName?: string;
}

export interface ComChatView extends Parts<'ComChatViewSkin'> {}

/** The lines of one channel or conversation, and what she writes herself. */
export class ComChatView extends BaseUxComponent {
  /** Called when she has seen the newest line. */
  moveToEndCb: CallFunc | null = null;
  private talk: Talk | null = null;
  private unread = 0;
  private wantsEnd = false;
  /** On its way to the end: lines that come meanwhile belong to it. */
  private isMoving = false;
  private isTipClosed = false;
  private fadesIn = false;

  constructor() {
    super();
    this.skinName = 'ComChatViewSkin';
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnSend, this.send);
    this.addEvent(Ev.SUBMIT, this.editStr, this.talkOn);
    this.addTouchEvent(this.btnDown, this.goDown);
    this.addTouchEvent(this.btnCloseTips, this.closeTip);
    this.addEvent(Ev.END, this.eScroller, this.readAtEnd);
  }

  preSetInfo(talk: Talk): void {
    this.talk = talk;
    this.isTipClosed = false;
    this.isMoving = false;
    this.stopAnimation();
    this.removeRedNum();
    this.list.itemRenderer = talk.row;
    UxUtils.setListOfUnequalElementSize<ChatListItem>(this.list, (_, item) => talk.rowHeight(item));
  }

  clearMsg(): void {
    UxUtils.setList(this.list, []);
  }

  updateMsgList(items: readonly ChatListItem[], toNewest = false): void {
    // Measured before the new lines have their room.
    this.wantsEnd = this.isMoving = toNewest || this.isMoving || this.isNearEnd;
    UxUtils.setList(this.list, items);
    this.updataNewMsg();
    this.moveToEnd();
  }

  private get isNearEnd(): boolean {
    return this.list.contentHeight - this.eScroller.height - this.list.scrollY <= NEAR_END;
  }

  @delayFrame(3)
  moveToEnd(): void {
    if (!this.wantsEnd) return;
    const end = UxUtils.getScrollBottomPosition(this.eScroller);
    if (this.fadesIn) UxUtils.scrollToBottom(this.eScroller);
    else this.eScroller.scrollTo({ y: end }, FOLLOW);
    this.removeRedNum();
    this.moveToEndCb?.exen();
    if (!this.fadesIn) return;
    this.fadesIn = false;
    Tween.get(this.eScroller, { override: true }).wait(100).to({ alpha: 1 }, 300);
  }

  private readAtEnd(): void {
    this.isMoving = false;
    if (this.unread > 0 && this.isNearEnd) this.moveToEndCb?.exen();
  }

  /** Tells of new lines below, as long as she doesn't look at them. */
  updataNewMsg(): void {
    const { channel, peer } = this.talk!;
    const chat = App.getModel('ChatModel');
    this.unread = channel === eChat.Friend ? chat.getPrivateChatMsgRed(peer!) : chat.getChatMsgRed(channel);
    this.grpNewMsg.visible = this.unread > 0 && !this.wantsEnd && !this.isTipClosed;
    this.labNewMsg.text = `新消息${this.unread}`;
  }

  private goDown(): void {
    this.wantsEnd = this.isMoving = true;
    this.moveToEnd();
  }

  private closeTip(): void {
    this.isTipClosed = true;
    this.removeRedNum();
  }

  removeRedNum(): void {
    this.grpNewMsg.visible = false;
  }

  private send(): void {
    const { text } = this.editStr;
    if (!text || !this.talk) return;
    const { channel, peer, peerName } = this.talk;
    App.getCtrl('ChatCtrl').CChat(channel, text, peer, peerName);
    this.editStr.text = '';
    this.goDown();
  }

  /** Whoever types has more to say. */
  private talkOn(): void {
    this.send();
    this.editStr.focus();
  }

  stopAnimation(): void {
    this.eScroller.stop();
  }

  /** The lines come out of the sky when they have found their place. New ones would end what moves the list itself. */
  listEnterEff(): void {
    Tween.removeTweens(this.eScroller);
    this.eScroller.alpha = 0;
    this.fadesIn = true;
  }
}
