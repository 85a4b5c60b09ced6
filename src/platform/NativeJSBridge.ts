import type { ClientReportDataType } from '#common/report/events';
import { App } from '#core/App';
import { findClass } from '#core/findClass';
import { Emitter } from '#engine';
import { nativeShell } from '#engine/host/nativeShell';
import type { LoginView } from '#game/module/login/LoginView';
import { nativeCall } from './nativeCall.ts';

export enum eInitSDKState {
  unlink = 0,
  visit = 1,
  linked = 2,
}

/** What happens to an advert. */
export enum eAdConst {
  can_not_use = 0,
  click = 1,
  showing = 2,
  close = 3,
  drawEnd = 4,
  playEnd = 5,
  clickJump = 6,
  sendReward = 7,
  err = 8,
}

/** The shell's word about an advert. */
export interface AdvertResult {
  /** An event of the advert; else a failure. */
  type?: boolean;
  /** A state of `eAdConst`, or the failure in words. */
  content: string;
  /** The `clientParams` of the request. */
  ext: string;
  adPostId?: string;
  errCode?: number;
}

/** The data of `CLIENT_SHOW_AD_CALLBACK`. */
export interface AdvertEnd {
  /** The kind of advert, the time of the request, and what the feature has added. */
  param: number[];
  /** 1: the reward is granted. */
  result: 0 | 1;
}

const SHOW_AD: ClientReportDataType.showAd = 16;
const REPORTED = [eAdConst.click, eAdConst.close, eAdConst.sendReward, eAdConst.showing];

const FAILURES: Record<number, string> = {
  [-99]: '接口异常',
  5004: '未匹配到合适的视频',
  5005: '请求超限，明天再试',
  5009: '请求太过频繁，请一小时后再试',
  5013: '请求过于频繁',
};

/** What the app around the client tells by itself. */
export class NativeJSBridge {
  static readonly CLIENT_SHOW_AD_CALLBACK = 'client_get_ad_reward';
  static readonly CLIENT_PAY_CALLBACK = 'client_pay_callback';
  /** Tells features how their adverts and payments have ended. */
  static readonly dispatcher = new Emitter();

  /** The account kit is ready. */
  static bSDKInit = false;
  static initSDKState = eInitSDKState.unlink;

  static init(): void {
    nativeShell.setCallback('onSDKInitBack', onSDKInitBack);
    nativeShell.setCallback('onSdkQuit', () => App.Session.reLogin());
    nativeShell.setCallback('onSdkLogout', () => {
      AppVars.user = '';
      App.Session.reLogin();
    });
    nativeShell.setCallback('onShowAD', text => onShowAD(JSON.parse(text)));
    nativeShell.setCallback('onPay', text => {
      const { isOk } = JSON.parse(text) as { isOk: boolean };
      NativeJSBridge.dispatcher.emit(NativeJSBridge.CLIENT_PAY_CALLBACK, { isOk });
    });
  }

  /** Shows or hides the shell's own frame rate display. */
  static showFps(flag: 'true' | 'false'): void {
    nativeCall('showFps', flag);
  }
}

function onSDKInitBack(result: string): void {
  if (result !== '0') {
    NativeJSBridge.bSDKInit = true;
    App.ViewMgr.getView<LoginView>('LoginView')?.onSDKInitComplete();
    return;
  }
  console.warn('The account kit did not start');
  if (App.DeviceUtils.isLocation) AppVars.hasSDK = false;
}

function onShowAD({ type, content, ext, adPostId, errCode }: AdvertResult): void {
  const params = ext.replaceAll('|', '_');
  // The server and the player come first.
  const param = params.split('_').slice(2).map(Number);
  const end = (result: 0 | 1) =>
    NativeJSBridge.dispatcher.emit(NativeJSBridge.CLIENT_SHOW_AD_CALLBACK, { param, result } satisfies AdvertEnd);
  if (type) {
    const state = Number(content);
    if (REPORTED.includes(state)) findClass('Reporter')?.log(SHOW_AD, -1, `${adPostId}_${params}_${content}`);
    if (state === eAdConst.sendReward) end(1);
    return;
  }
  findClass('Reporter')?.error(`${content}|${ext}`);
  if (errCode === undefined) return;
  end(0);
  App.TipsCtrl?.popTip(FAILURES[errCode] ?? `还未准备好:${errCode}`);
}
