import { RewardPopupViewCtrl } from '#common/rewards/RewardPopupViewCtrl';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ConfirmWin } from '#common/tips/ConfirmWin';
import { TipsCtrl } from '#common/tips/toast/TipsCtrl';
import { AD_ITEM_ID } from '#config/AdType';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import { Log } from '#core/Log';
import { GameLogic } from '#core/time/GameLogic';
import type { SAwardList, SClientData, STipmsg } from '#proto/gen/comm';
import { ProtoMap } from '#proto/ProtoMap';
import { CommModel } from './CommModel.ts';

declare module '#core/App' {
  interface Ctrls {
    CommCtrl: CommCtrl;
  }
}

/** How a message of the server is shown. */
enum TipsType {
  TT_TIPS = 1,
  TT_WINDOW = 2,
  /** Not shown at all. */
  TT_NOTICE = 4,
  TT_SER_ERR = 8,
  TT_WINDOW_ONE = 16,
}

/** Awards, messages, and the client's own flags, which the server keeps. */
export class CommCtrl extends BaseController<CommModel> {
  /** Awards show at once. Features that have their own way to show them switch it off meanwhile. */
  isPopup = true;

  constructor() {
    super();
    new CommModel(this);
    // After a re-login nothing of the player before is left to be shown.
    RewardPopupViewCtrl.getInstance().reset();
    TipsCtrl.getInstance().clear();
    this.addS2CPushEvent(ProtoMap.commAwardList, this.SAwardList, this);
    this.addS2CPushEvent(ProtoMap.commTipmsg, this.STipmsg, this);
    this.addS2CPushEvent(ProtoMap.commSClientData, this.SClientData, this);
  }

  SAwardList({ list }: SAwardList): void {
    this.getModel().setAwardList(list);
    if (this.isPopup) App.RewardPopupViewCtrl.popupView();
  }

  STipmsg({ type, msg }: STipmsg): void {
    if (type === TipsType.TT_TIPS) App.TipsCtrl.popTip(msg);
    else if (type === TipsType.TT_WINDOW) ConfirmWin.show({ content: msg });
    else if (type === TipsType.TT_WINDOW_ONE) {
      const button = msg === '更换家中、剧情展示形象成功' ? '确定' : '好的';
      App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('', msg, 1, [button])]);
    } else if (type === TipsType.TT_SER_ERR) globalThis.alert(`服务器报错弹窗:${msg}`);
  }

  SClientData(push: Pick<SClientData, 'data'>): void {
    const model = this.getModel();
    model.setClientData(push);
    model.setClientDataByKey('oldTime', GameLogic.getInstance().serverTime);
    this.sendClientData();
    Log.trace('拿回客户端保存在服务器的数据');
  }

  /** Saves all flags; each save replaces the server's copy, so none goes out before that has been read. */
  sendClientData(): void {
    if (this.getModel().bClientDataInit) this.CClientData(this.getModel().getDataStr());
  }

  CClientData(data: string): void {
    this.sendRequest(ProtoMap.commCClientData, { data });
  }

  /**
   * Spends an advert coupon in place of an advert of that kind, and says so once the server has taken it. What it brings
   * comes as the feature's pushes.
   */
  CUseADCouponItem(adType: number, params?: string[]): void {
    const countCoupons = () => App.getModel('BagModel').getItemNum(AD_ITEM_ID);
    const before = countCoupons();
    this.sendRequest(ProtoMap.commCUseADCouponItem, params ? { adType, params } : { adType });
    App.Session.whenOver(() => {
      if (countCoupons() >= before) return;
      App.TipsCtrl.popTip(App.getModel('AchieveModel').getIsVoucher() ? '观影券使用成功' : App._T.find('PopTips14'));
    });
  }
}
