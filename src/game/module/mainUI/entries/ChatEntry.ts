import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { SettingKey } from '#core/SettingKey';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { type Component, characters, type Group, type Image, type Label, Tween } from '#engine';
import type { Msg } from '#proto/gen/chat';

/** What the main screen has for it. */
interface Parts {
  grpLeft: Group;
  grpChat: Group;
  btnChat: Component;
  imgChatLock: Image;
  grpChatNewMsg: Group;
  labChatMsg: Label;
}

const FRIEND = 1;
const GUILD = 3;
const SYSTEMS: Record<number, SystemInfo> = {
  [FRIEND]: SystemInfo.FriendChat,
  2: SystemInfo.WorldChat,
  [GUILD]: SystemInfo.GuildChat,
};
const WORLD_TAB = 0;
const GUILD_TAB = 2;

const SHOWN = 5000;
const FADE = 1000;

/** The way into the chat, and the newest message beside it for some seconds. */
export class ChatEntry {
  _newMsg: Msg | null = null;

  constructor(private readonly parts: Parts) {}

  updataChatBtn(): void {
    const { grpChat, grpLeft, btnChat, imgChatLock } = this.parts;
    const open = GameWinManager.getChatIsOpen();
    grpChat.visible = GameWinManager.getChatIsShow() && grpLeft.visible;
    btnChat.currentState = open ? '' : 'disabled';
    imgChatLock.visible = !open;
  }

  updateRed(): void {
    const unread = App.getModel('ChatModel').getChatAllRed();
    RedPointUtils.showRedPoint2(this.parts.btnChat, unread > 0, unread, 1, 0, 0);
  }

  onChatTouch(): void {
    if (!GameWinManager.getChatIsOpen()) {
      return GameWinManager.setSysUnlockTips(SystemInfo.WorldChat, SystemInfo.CHAT);
    }
    GameWinManager.setWinID(SystemInfo.CHAT, null, clearTheView());
  }

  onChatNewMsgTouch(): void {
    const message = this._newMsg;
    if (!message) return;
    const back = clearTheView();
    if (message.channel === FRIEND) App.ViewMgr.open(ViewConf.FriendChatView, [peerOf(message)], back);
    else GameWinManager.setWinID(SystemInfo.CHAT, [message.channel === GUILD ? GUILD_TAB : WORLD_TAB], back);
  }

  receiveNewChat(message: Msg | undefined): void {
    this._newMsg = message ?? null;
    if (!message || !this.parts.grpLeft.visible || !isHeard(message)) return;
    const { grpChatNewMsg, labChatMsg } = this.parts;
    // What others write is shown as they wrote it, markup and all.
    labChatMsg.text = tickerText(message);
    Object.assign(grpChatNewMsg, { visible: true, alpha: 1 });
    Tween.get(grpChatNewMsg, { override: true })
      .wait(SHOWN)
      .to({ alpha: 0 }, FADE)
      .call(() => {
        grpChatNewMsg.visible = false;
      });
  }
}

/** The chat's birds sit before the town alone. Gives what brings the buttons back, also when the chat can't be had. */
function clearTheView(): CallFunc {
  const closet = App.getModel('ClosetModel');
  closet.hideMenu(true);
  const back = () => {
    if (App.ViewMgr.showMainUIOnly()) closet.hideMenu(false);
  };
  return new CallFunc(back, closet);
}

function isHeard({ channel }: Msg): boolean {
  const system = SYSTEMS[channel];
  if (!system || !GameWinManager.getIsOpen(system, false)) return false;
  if (App.ViewMgr.getView('ChatView')?.isShow()) return false;
  return channel !== GUILD || App.getModel('SettingModel').getSetting(SettingKey.IS_OPEN_GUILD_CHAT_NOTICE) === '1';
}

const isOwn = ({ actorId }: Msg) => actorId === App.getModel('RoleModel').attrValue(AttrEnum.actorId);
const peerOf = (message: Msg) => (isOwn(message) ? message.toActorId : message.actorId);

/** "【世界】林小满:今天穿什么......": the longer the name, the less of the message. */
function tickerText(message: Msg): string {
  const { channel, msg } = message;
  const tag = `【${App.getModel('ChatModel').getChannelName(channel, peerOf(message))}】`;
  if (isOwn(message)) return tag + shorten(msg, 10, 12);
  const name = nameOf(message);
  const before = name ? `${name}:` : '';
  const { length } = [...characters(before)];
  return tag + before + shorten(msg, 8 - length, 12 - length);
}

function nameOf(message: Msg): string | undefined {
  if (message.channel === FRIEND) return App.getModel('FriendModel').getFriendData(peerOf(message))?.name;
  if (message.channel === GUILD) return App.getModel('GuildModel').getMemberInfo(message.actorId)?.actorName;
  return message.actorName;
}

/** A text that is only a little too long stays whole. */
function shorten(text: string, length: number, limit: number): string {
  const letters = [...characters(text)];
  return letters.length > Math.max(0, limit) ? `${letters.slice(0, Math.max(0, length)).join('')}......` : text;
}
