import { FriendEvents } from '#common/events/FriendEvents';
import { GuildEvents } from '#common/events/GuildEvents';
import { Reporter } from '#common/report/Reporter';
import { ViewConf } from '#common/ViewConf';
import { eChat } from '#config/chatTypes';
import { AdPosIdConfigHelp } from '#config/helpers/AdPosIdConfigHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { BaseController } from '#core/ctrl/BaseController';
import { findClass } from '#core/findClass';
import { catchSecondTap } from '#core/stage/doubleTap';
import { clock } from '#engine';
import { ADMgr } from '#platform/ADMgr';
import { PhpRechargeInfo } from '#platform/PhpRechargeInfo';
import type { SChat } from '#proto/gen/chat';
import { ProtoMap } from '#proto/ProtoMap';
import { ChatModel } from './ChatModel.ts';

declare module '#core/App' {
  interface Ctrls {
    ChatCtrl: ChatCtrl;
  }
}

const ADVERT = '@ad ';
const PAYMENT = '@recharge ';

/** The way of every line out of the client. Some are commands, of which the server hears too. */
export class ChatCtrl extends BaseController<ChatModel> {
  constructor() {
    super();
    new ChatModel(this);
    this.addS2CPushEvent(ProtoMap.chatSChat, this.SChat, this);
  }

  /** Friends and allies may go at any time. */
  override afterRoleAttrInit(): void {
    const chat = this.getModel();
    App.getModel('FriendModel').addEventListen(FriendEvents.FRIEND_INFO_CHANGE, chat.readStrangers, chat);
    for (const event of [GuildEvents.GUILD_MEMBER_DEL_CHANGE, GuildEvents.GUILD_MYGUILD_CHANGE]) {
      App.getModel('GuildModel').addEventListen(event, chat.readStrangers, chat);
    }
  }

  /** For testers, on their own server only. */
  clientSendGmCmd(text: string): void {
    if (!App.DeviceUtils.isLocation) return;
    App.TipsCtrl.popTip(`客户端发起GM指令: ${text}`);
    this.CChat(eChat.Commands, text);
  }

  private SChat(push: SChat): void {
    this.getModel().addChatMsg(push);
  }

  /**
   * Says something on a channel, or to one player. "@ad 16 12" shows an advert of kind 16 first, and on channel 0
   * "@recharge 9" buys what costs real money. Where the law keeps her from it, or it is being ordered already, nothing leaves,
   * and it gives false.
   */
  CChat(channel: number, text: string, toActorId = 0, toName = ''): boolean {
    const isAdvert = text.includes(ADVERT);
    if (isAdvert && findClass('GameCmd')?.bOpenAd) {
      App.ViewMgr.open(ViewConf.AdView, [{ channel, msg: text, actorId: toActorId }]);
      return true;
    }
    const msg = isAdvert ? showAdvert(text) : text;
    if (channel === eChat.Commands && msg.includes(PAYMENT)) {
      const chargeId = number(msg.split(PAYMENT)[1]!);
      if (!App.WallowMgr.mayPay(WeifareConfHelp.getChargeConf(chargeId)?.money ?? 0)) return false;
      if (!App.DeviceUtils.isLocation) {
        catchSecondTap();
        return App.platform.recharge(new PhpRechargeInfo(chargeId));
      }
    }
    this.sendRequest(ProtoMap.chatChat, { channel, msg, actorId: toActorId });
    Reporter.chatLog(channel, msg, Math.floor(App.GameLogic.serverTime / 1000), toActorId, toName);
    return true;
  }

  /** She has read these lines of a friend or an ally. */
  CChatCMsgRead(ids: readonly number[]): void {
    this.sendRequest(ProtoMap.chatCMsgRead, { ids: [...ids] });
    this.getModel().setFriendMsgRead(ids);
  }
}

/** Gives the command as the server gets it: with the time, which tells one advert from the next. */
function showAdvert(text: string): string {
  const [kind = '', ...params] = text.split(ADVERT)[1]!.split(' ');
  const words = [kind, Math.floor(clock.now), ...params];
  const place = params.length < 2 ? AdPosIdConfigHelp.getAdPostId(number(kind), number(params[0] ?? '0')) : 0;
  const player = App.getModel('RoleModel').attrValue(AttrEnum.actorId);
  ADMgr.showAd({
    adPosId: String(place),
    clientParams: [AppVars.srvid, player, ...words].join('|'),
    rewardName: '',
    count: 1,
  });
  return ADVERT + words.join(' ');
}

const number = (word: string) => Number.parseInt(word, 10);
