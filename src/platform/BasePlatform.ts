import type { ClientReportDataType } from '#common/report/events';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { findClass } from '#core/findClass';
import type { HttpReply } from '#core/net/Http';
import { keepMargins, type Rect, screenRect, usableRect } from '#core/stage/screen';
import { Version } from '#core/start/Version';
import { httpStr2Obj } from '#core/texts/parsing';
import type { Group } from '#engine';
import { isOpen, type PhpLoginReply, type PhpOrderReply, type PhpServerListReply } from './backEnd.ts';
import type { PhpRechargeInfo } from './PhpRechargeInfo.ts';

declare module '#core/App' {
  interface Services {
    platform: BasePlatform;
  }
}

const LOGIN_GAME: ClientReportDataType.loginGame = 0;
const ORDER = '/payment/createOrder';

/** A text for the clipboard, and what follows once it is there. */
export interface CopyRequest {
  data: unknown;
  success?(): void;
}

export enum CheckWordCode {
  NO_CHECK = 0,
  NO_SENSITIVE = 10000,
  SENSITIVE = 10001,
  UNKONW = 10010,
}

export interface CheckWordResult {
  data: { code: CheckWordCode; words: string[] };
}

/**
 * What depends on where the client runs: the way through the operator's web back end, payments, the clipboard, the fit
 * to the screen. A request that fails ends silently: the player tries again.
 */
export class BasePlatform {
  protected loginSDKCB: CallFunc | null = null;
  private loginNoticeCb: CallFunc | null = null;
  private loginGameCb: CallFunc | null = null;

  /** Logs in at the shell's account kit. The callback gets the server that the back end offers. */
  login(_callback: CallFunc): void {}

  // ---- the web back end

  reqServeList(params: object): void {
    this.ask('/login/serverlist', { ...params }, this.onPhpServerListCb);
  }

  protected onPhpServerListCb(reply: PhpServerListReply): void {
    if (!isOpen(reply.server)) return;
    AppVars.srvid = reply.server.server_id;
    AppVars.srvname = reply.server.name;
    AppVars.loginParams = reply.params;
    this.loginSDKCB?.exep([reply]);
    this.loginSDKCB = null;
  }

  loginGame(callback: CallFunc): void {
    this.loginGameCb = callback;
    this.ask(
      '/login',
      { serverId: AppVars.srvid, ...httpStr2Obj({}, AppVars.loginParams ?? '') },
      this.onPhpLoginGameCb,
    );
  }

  protected onPhpLoginGameCb(reply: PhpLoginReply): void {
    if (String(reply.isBan) === '1') {
      App.TipsCtrl?.popTip('该账号已冻结');
      this.loginGameCb?.free();
      this.loginGameCb = null;
      return;
    }
    const { headTextureSevPath, param: _, ...fields } = reply as PhpLoginReply & HttpReply;
    const known = Object.entries(fields).filter(([name, value]) => value !== null && name !== '__proto__');
    Object.assign(AppVars, Object.fromEntries(known), { pwd: reply.spverify });
    if (headTextureSevPath) AppVars.headTextureSevPath = headTextureSevPath;
    console.log(`version ${AppVars.version ?? ''} ${Version.build}`);
    findClass('Reporter')?.log(LOGIN_GAME);
    this.loginGameCb?.exep([reply]);
    this.loginGameCb = null;
  }

  reqNotice(callback: CallFunc): void {
    this.loginNoticeCb = callback;
    this.ask('/api/notice', { serverId: AppVars.srvid }, this.onPhpNoticeCb);
  }

  protected onPhpNoticeCb(notices: object[]): void {
    this.loginNoticeCb?.exep([notices]);
    this.loginNoticeCb = null;
  }

  /** Gives false, and orders nothing, while the same is being ordered. */
  recharge(order: PhpRechargeInfo): boolean {
    if (App.Http.isWaitingFor(AppVars.pf + ORDER, order.payIndex)) return false;
    this.ask(ORDER, { ...order }, this.onRechargeCb, order.payIndex);
    return true;
  }

  protected onRechargeCb({ code, data }: PhpOrderReply): void {
    if (code !== 0) App.TipsCtrl?.popTip(`充值失败：${code}`);
    else this.onSdkRecharge(data);
  }

  /** The order exists: the shell's kit takes the payment. */
  protected onSdkRecharge(_data: unknown): void {}

  /** Tells the account kit what the player has come to: see `SDKReportDataType`. */
  reportDataToPlatform(_type: number, data: object): void {
    if (!AppVars.app_openid) return console.log('no role report without an open id');
    this.ask('/api', { ...data }, this.onReportDataCB);
  }

  protected onReportDataCB(reply: PhpOrderReply): void {
    console.log(`role report: ${reply.code}`);
  }

  /** A path below the platform's own. */
  private ask<R extends object>(path: string, params: object, handler: (reply: R) => void, extra?: number): void {
    App.Http.sendHttpMsg(AppVars.pf + path, params, new CallFunc(handler, this), extra);
  }

  // ---- the device

  openURL(_url: string): void {}

  copy(_request: CopyRequest): void {}

  checkWord(_text: string, _callback: (result: CheckWordResult) => void): void {}

  isOpenRecharge(): boolean {
    return false;
  }

  isShowGroupBgBtnClose(): boolean {
    return false;
  }

  // ---- the fit to the screen

  /** Gives the interface its room in the middle of the stage. */
  autoFitScreen(): void {
    keepMargins(0, 0);
    for (const root of [App.StageUtils.getUIStage(), App.LayerManager.UI_LOADING]) place(root, screenRect());
  }

  /** Keeps the interface clear of a notch above and a bar below; after `autoFitScreen`. */
  fitScreen(hasOffset: boolean, top: number, bottom: number): void {
    keepMargins(hasOffset ? top : 0, bottom);
    place(App.StageUtils.getUIStage(), usableRect());
  }
}

/** From now on the root has this place, whatever its parent's size. */
function place(root: Group, rect: Rect): void {
  root.removeConstraints();
  Object.assign(root, rect);
}
