import { GuildEvents } from '#common/events/GuildEvents';
import { SettingEvents } from '#common/events/SettingEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { eChat } from '#config/chatTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { SettingKey } from '#core/SettingKey';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { ViewMgr } from '#core/windows/ViewMgr';
import { type EngineEvent, Ev, type Group, type ItemTap, type Parts, Tween } from '#engine';
import type { Msg } from '#proto/gen/chat';
import type { ChatList } from './ChatList.ts';
import { ChatModel } from './ChatModel.ts';
import type { ChatTab, ChatTabData } from './ChatTab.ts';
import type { Talk } from './ComChatView.ts';
import { guildRowHeight } from './lines/GuildChatItemRender.ts';
import { worldRowHeight } from './lines/WorldChatItemRender.ts';
import { putDown, slideIn, slideOut } from './slidePanel.ts';

const tab = (channel: eChat, system: SystemInfo, name: string, bird: string): ChatTabData => {
  const picture = `assets/ui/places/talk/${bird}`;
  return { channel, system, name, picture: `${picture}.png`, singing: `${picture}_on.png` };
};

/** In the order in which others ask for them. */
const TABS: readonly ChatTabData[] = [
  tab(eChat.World, SystemInfo.WorldChat, '世界', 'world'),
  tab(eChat.Friend, SystemInfo.FriendChat, '好友', 'friend'),
  tab(eChat.Guild, SystemInfo.GuildChat, '联盟', 'guild'),
];

const STATES = { [eChat.World]: 'worldChat', [eChat.Friend]: 'friendChat', [eChat.Guild]: 'guildChat' };

const REMOVED = '已被踢出联盟';

export interface ChatView extends Parts<'ChatViewSkin'> {}

/** Where everybody talks: it slides up over whatever is open. */
export class ChatView extends BaseUxView {
  private isClosing = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ChatViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGING, this.tabBar, this.mayChange);
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.addEvent(Ev.ITEM_TAP, this.list, this.openConversation);
    App.ViewMgr.addEventListener(ViewMgr.Event.VIEW_CLOSE, this.showBirds, this);
    this.addTouchEvent(this.tbBtn, () => this.settings.setGuildChatNotice(this.tbBtn.selected));
  }

  /** The place of the channel to begin with; else the first that has something new. */
  override open(place = 0): void {
    this.isClosing = false;
    const tabs = TABS.filter(({ system }) => GameWinManager.getIsOpen(system, false));
    UxUtils.setList(this.tabBar, tabs);
    const isNew = ({ channel }: ChatTabData) => this.chat.getChatMsgRed(channel) > 0;
    this.tabBar.selectedIndex = Math.max(0, place ? tabs.indexOf(TABS[place]!) : tabs.findIndex(isNew));
    super.open();
    slideIn(this.grpInfo);
    this.changeTab();
  }

  protected override addModelEvents(): void {
    const { chat, settings } = this;
    chat.addEventListen(ChatModel.RECEIVE_CHAT_MSG, this.showMessages, this);
    chat.addEventListen(ChatModel.RECEIVE_CHAT_NEW_MSG, this.sing, this);
    chat.addEventListen(ChatModel.CHAT_GUILD_MSG_STATE_CHANGE, this.showReds, this);
    chat.addEventListen(ChatModel.CHAT_WORLD_MSG_STATE_CHANGE, this.showReds, this);
    const guild = App.getModel('GuildModel');
    guild.addEventListen(GuildEvents.GUILD_MYGUILD_CHANGE, this.followGuild, this);
    guild.addEventListen(GuildEvents.GUILD_MEMBER_UPDATE_CHANGE, this.showMessages, this);
    const notice = SettingEvents.createEventName(SettingKey.IS_OPEN_GUILD_CHAT_NOTICE);
    settings.addEventListen(notice, this.showNotice, this, true);
  }

  private get chat() {
    return App.getModel('ChatModel');
  }

  private get settings() {
    return App.getModel('SettingModel');
  }

  private get channel(): eChat | undefined {
    return (this.tabBar.selectedItem as ChatTabData | undefined)?.channel;
  }

  // ---- channels

  private mayChange(event: EngineEvent): void {
    if (this.channel !== eChat.Guild || App.getModel('GuildModel').getMyGuild()) return;
    event.preventDefault();
    App.TipsCtrl.popTip('尚未加入联盟');
  }

  private changeTab(): void {
    const { channel, comChat } = this;
    if (!channel) return;
    comChat.clearMsg();
    this.currentState = STATES[channel];
    if (channel !== eChat.Friend) {
      const read = channel === eChat.Guild ? this.readGuild : this.readWorld;
      comChat.preSetInfo(talkOn(channel));
      comChat.moveToEndCb?.free();
      comChat.moveToEndCb = new CallFunc(read, this);
      comChat.listEnterEff();
    }
    this.show(true);
  }

  private readGuild(): void {
    if (this.chat.getChatMsgRed(eChat.Guild)) App.getCtrl('GuildCtrl').CSetChatRead();
  }

  private readWorld(): void {
    this.chat.updateWorldMsgReadState();
  }

  private followGuild(): void {
    if (this.channel !== eChat.Guild || App.getModel('GuildModel').getMyGuild()) return;
    this.tabBar.selectedIndex = 0;
    // What she was writing was meant for few.
    const { editStr } = this.comChat;
    editStr.blur();
    editStr.text = '';
    this.changeTab();
    // The server may have told her.
    if (!App.TipsCtrl.isSaying(REMOVED)) App.TipsCtrl.popTip(REMOVED);
  }

  // ---- what was said

  private showMessages(): void {
    this.show();
  }

  private show(toNewest = false): void {
    const { channel, chat } = this;
    if (!channel) return;
    if (channel === eChat.Friend) {
      const chats = chat.getNewFriendChats();
      UxUtils.setList(this.list, chats);
      this.imgNoMsg.visible = !chats.length;
    } else this.comChat.updateMsgList(chat.markChatMsgListTime(chat.getChatMsgList(channel)), toNewest);
    this.showReds();
  }

  private showReds(): void {
    this.tabs.forEach(({ channel }, i) => {
      const tab = this.tabBar.getRow<ChatTab>(i);
      // The world has news all the time.
      const unread = channel === eChat.World ? 0 : this.chat.getChatMsgRed(channel);
      if (tab) RedPointUtils.showRedPoint2(tab, unread > 0, unread, 1, 94, 0);
    });
    if (this.channel && this.channel !== eChat.Friend) this.comChat.updataNewMsg();
  }

  private get tabs() {
    return this.tabBar.items as ChatTabData[];
  }

  /** The bird whose channel it is. */
  private sing({ channel }: Msg): void {
    const index = this.tabs.findIndex(tab => tab.channel === channel);
    this.tabBar.getRow<ChatTab>(index)?.hop();
  }

  private openConversation({ row }: ItemTap): void {
    const closeThis = new CallFunc(this.closeSelf, this);
    App.ViewMgr.open(App.ViewConf.FriendChatView, [(row as ChatList).peer], closeThis);
    // One bird at a time sits on the wire.
    Tween.get(this.tabBar, { override: true }).to({ alpha: 0 }, 300);
  }

  private showBirds({ data }: EngineEvent): void {
    const { viewKey } = data as { viewKey: string };
    if (viewKey === 'FriendChatView') Tween.get(this.tabBar, { override: true }).to({ alpha: 1 }, 200);
  }

  private showNotice(): void {
    this.tbBtn.selected = this.settings.getSetting(SettingKey.IS_OPEN_GUILD_CHAT_NOTICE) === '1';
  }

  // ---- coming and going

  protected override onResize(): void {
    super.onResize();
    if (this.isInit() && !this.isClosing) putDown(this.grpInfo);
  }

  override close(): void {
    super.close();
    App.ViewMgr.removeEventListener(ViewMgr.Event.VIEW_CLOSE, this.showBirds, this);
  }

  override closeSelf(): void {
    // A window over it may ask for this when all close at once.
    if (this.isClosing || !this.stage) return;
    this.isClosing = true;
    slideOut(this.grpInfo, () => super.closeSelf());
  }
}

function talkOn(channel: eChat.World | eChat.Guild): Talk {
  return channel === eChat.World
    ? { channel, row: 'WorldChatItemRender', rowHeight: worldRowHeight }
    : { channel, row: 'GuildChatItemRender', rowHeight: guildRowHeight };
}
