import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { copyText, gotoPage, pageHook } from '#engine/host/page';
import { BasePlatform, CheckWordCode, type CheckWordResult, type CopyRequest } from './BasePlatform.ts';

/** The channel whose page checks words. */
const Code4399 = '979';

/** The client in a browser. */
export class WebPlatform extends BasePlatform {
  /** A login for tests of pages that set `hasSDK`: real pages have accounts of their own. */
  override login(callback: CallFunc): void {
    if (!App.DeviceUtils.isLocation) return;
    this.loginSDKCB = callback;
    this.reqServeList({ account: 'webTest' });
  }

  override openURL(url: string): void {
    gotoPage(url);
  }

  override copy({ data, success }: CopyRequest): void {
    if (copyText(String(data))) success?.();
  }

  override checkWord(text: string, callback: (result: CheckWordResult) => void): void {
    const check = pageHook<[string, (result: CheckWordResult) => void]>('checkWord');
    if (AppVars.appid !== Code4399 || !check) {
      return callback({ data: { code: CheckWordCode.NO_CHECK, words: [] } });
    }
    check(text, result => {
      if (result.data.code === CheckWordCode.NO_SENSITIVE) callback(result);
    });
  }

  override isOpenRecharge(): boolean {
    return true;
  }

  override isShowGroupBgBtnClose(): boolean {
    return true;
  }
}
