import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { FcmConfHelp } from '#config/helpers/FcmConfHelp';
import { payLimit } from '#config/rules/payLimits';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { SingtonClass } from '#core/SingtonClass';
import type { SFcmInfo } from '#proto/gen/login';
import { LIMITS, type Limit } from './limits.ts';
import { payText } from './payTexts.ts';

declare module '#core/App' {
  interface Services {
    WallowMgr: WallowMgr;
  }
}

const BOX = 'CommonTipsView';
const TITLE = '防沉迷提示';

/** How far the player is limited by law. The server decides, the client explains, and ends the connection. */
export class WallowMgr extends SingtonClass {
  /** The limit that the server told last, by its number in `LIMITS`; 0 after every login. */
  curType = 0;
  fcmInfo: Partial<SFcmInfo> = {};

  private box: { param: CommonTipsViewParam; end: Limit['end'] } | null = null;

  setFcmInfo(info: SFcmInfo): void {
    this.fcmInfo = info;
  }

  /** Whether the law lets her pay so many yuan. If not, a box tells why; who isn't registered can do so there. */
  mayPay(price: number): boolean {
    const limit = payLimit(this.fcmInfo, price);
    if (!limit) return true;
    const isUnknown = limit.kind === 'unregistered';
    const register = () => App.ViewMgr.open(App.ViewConf.WallowRegView, [false]);
    const answer = isUnknown ? new CallFunc(register, this) : null;
    const param = new CommonTipsViewParam(TITLE, payText(limit), 1, [isUnknown ? '实名登记' : '确定'], answer);
    App.ViewMgr.open(App.ViewConf[BOX], [param]);
    return false;
  }

  /** Explains the present limit. */
  showLimit(): void {
    const limit = LIMITS[this.curType];
    if (!limit) return;
    const text = limit.text(FcmConfHelp.getConf());
    const param = new CommonTipsViewParam(TITLE, text, 1, [limit.button]);
    App.ViewMgr.open(App.ViewConf[BOX], [param]);
    if (!limit.end) return;
    this.box = { param, end: limit.end };
    for (const event of ['VIEW_OPEN', 'VIEW_CLOSE']) App.ViewMgr.addEventListener(event, this.lookAtBox, this);
  }

  /** Another message in the same box ends it as well as its button does. */
  private lookAtBox(): void {
    const { box } = this;
    if (!box || (App.ViewMgr.isShow(BOX) && App.ViewMgr.getViewParam(BOX)?.[0] === box.param)) return;
    this.box = null;
    for (const event of ['VIEW_OPEN', 'VIEW_CLOSE']) App.ViewMgr.removeEventListener(event, this.lookAtBox, this);
    // A log-out has ended it.
    if (this.curType === 0) return;
    if (box.end === 'close') App.Session.clientCloseSocket();
    // Not while a scene closes all its windows.
    else App.TimerMgr.doTimer(1, 1, this.register, this);
  }

  private register(): void {
    App.ViewMgr.open(App.ViewConf.WallowRegView, [true]);
  }
}
