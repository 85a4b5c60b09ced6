import { Reporter } from '#common/report/Reporter';
import { AdPosIdConfigHelp } from '#config/AdPosIdConfigHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { BaseController } from '#core/BaseController';
import { clock } from '#engine';
import { ADMgr } from '#platform/ADMgr';
import { PhpRechargeInfo } from '#platform/PhpRechargeInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { ChatModel } from './ChatModel.ts';

declare module '#core/App' {
  interface Ctrls {
    ChatCtrl: ChatCtrl;
  }
}

/** The channel on which nobody talks. */
const COMMANDS = 0;
const ADVERT = '@ad ';
const PAYMENT = '@recharge ';

/** The way of every line out of the client. Some are commands, of which the server hears too. */
export class ChatCtrl extends BaseController<ChatModel> {
  constructor() {
    super();
    new ChatModel(this);
  }

  /**
   * Says something on a channel, or to one player. "@ad 16 12" shows an advert of kind 16 first, and on channel 0
   * "@recharge 9" buys what costs real money.
   */
  CChat(channel: number, text: string, toActorId = 0, toName = ''): void {
    const msg = text.includes(ADVERT) ? showAdvert(text) : text;
    if (channel === COMMANDS && msg.includes(PAYMENT) && !App.DeviceUtils.isLocation) {
      return App.platform.recharge(new PhpRechargeInfo(Number.parseInt(msg.split(PAYMENT)[1]!, 10)));
    }
    this.sendRequest(ProtoMap.chatChat, { channel, msg, actorId: toActorId });
    Reporter.chatLog(channel, msg, Math.floor(App.GameLogic.serverTime / 1000), toActorId, toName);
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
