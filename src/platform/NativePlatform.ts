import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { nativeShell } from '#engine/host/nativeShell';
import { BasePlatform, type CopyRequest } from './BasePlatform.ts';
import type { PhpLoginReply, PhpOrderReply } from './backEnd.ts';
import { nativeCall } from './nativeCall.ts';
import { player } from './player.ts';
import { settings } from './settings.ts';

/** The first of the milestones that the account kit is told of. */
const SELECT_SERVER = 1;

/** What the account kit is told of a player. */
interface SdkRoleReport {
  type: string;
  openid?: string;
  serverid?: number;
  servername?: string;
  roleID: unknown;
  roleName: unknown;
  roleLevel: unknown;
  m: 'player';
  fn: 'submitExtraData';
  props?: 1;
  signature?: string;
}

/** The client inside the app for phones. */
export class NativePlatform extends BasePlatform {
  override login(callback: CallFunc): void {
    this.loginSDKCB?.free();
    this.loginSDKCB = callback;
    nativeShell.setCallback('onSdkLoginBack', text => this.onSdkLoginBack(text));
    nativeCall('sdkLogin');
  }

  private onSdkLoginBack(text: string): void {
    const account = parse(text);
    if (!account) return App.TipsCtrl?.popTip('SDK登录失败');
    AppVars.app_openid = account.openid;
    this.reqServeList(account);
  }

  protected override onPhpLoginGameCb(reply: PhpLoginReply): void {
    super.onPhpLoginGameCb(reply);
    if (String(reply.isBan) !== '1') this.reportDataToPlatform(SELECT_SERVER);
  }

  protected override onSdkRecharge(data: unknown): void {
    nativeCall('sdkPay', JSON.stringify(data));
  }

  override reportDataToPlatform(type: number): void {
    const report = this.getReportDataStruct(type);
    if (!App.DeviceUtils.isLocation) return super.reportDataToPlatform(type, report);
    // The test servers know no players of the kit: the report ends here, as a refused one.
    this.onReportDataCB({ ...report, props: 1, signature: settings.reportSignature } as never);
  }

  getReportDataStruct(type: number): SdkRoleReport {
    const { id, name, level } = player();
    return {
      type: String(type),
      openid: AppVars.app_openid,
      serverid: AppVars.srvid,
      servername: AppVars.srvname,
      roleID: id,
      roleName: name,
      roleLevel: level,
      m: 'player',
      fn: 'submitExtraData',
    };
  }

  protected override onReportDataCB(reply: PhpOrderReply): void {
    super.onReportDataCB(reply);
    if (reply.code !== 0) return console.warn(`role report refused: ${reply.code}`);
    nativeCall('subUserInfo', JSON.stringify(reply.data));
  }

  override openURL(url: string): void {
    nativeCall('openURL', url);
  }

  override copy({ data, success }: CopyRequest): void {
    nativeCall('copyText', String(data));
    success?.();
  }
}

function parse(text: string): { openid?: string } | null {
  try {
    return JSON.parse(text) as { openid?: string } | null;
  } catch {
    return null;
  }
}
