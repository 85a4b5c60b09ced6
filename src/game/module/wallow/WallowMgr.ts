import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { FcmConfHelp } from '#config/helpers/FcmConfHelp';
import { App } from '#core/App';
import { SingtonClass } from '#core/SingtonClass';
import type { SFcmInfo } from '#proto/gen/login';
import { LIMITS, type Limit } from './limits.ts';

declare module '#core/App' {
  interface Services {
    WallowMgr: WallowMgr;
  }
}

const BOX = 'CommonTipsView';

/** How far the player is limited by law. The server decides, the client explains, and ends the connection. */
export class WallowMgr extends SingtonClass {
  /** The limit that the server told last, by its number in `LIMITS`; 0 after every login. */
  curType = 0;
  fcmInfo: Partial<SFcmInfo> = {};

  private box: { param: CommonTipsViewParam; end: Limit['end'] } | null = null;

  setFcmInfo(info: SFcmInfo): void {
    this.fcmInfo = info;
  }

  /** Explains the present limit. */
  showLimit(): void {
    const limit = LIMITS[this.curType];
    if (!limit) return;
    const text = limit.text(FcmConfHelp.getConf());
    const param = new CommonTipsViewParam('防沉迷提示', text, 1, [limit.button]);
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
