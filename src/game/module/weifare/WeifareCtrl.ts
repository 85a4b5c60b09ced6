import { ePopupType } from '#common/rewards/PopupConst';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eGiftState } from '#config/rules/dailyGifts';
import type { eCard } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import { callLater } from '#core/time/wrappers';
import type { SPrivilegeCard, SRechargeState, SVipInfo } from '#proto/gen/actor';
import type { SDailyAwardInfo, SSignInInfo } from '#proto/gen/welfare';
import { ProtoMap } from '#proto/ProtoMap';
import { WeifareModel } from './WeifareModel.ts';

declare module '#core/App' {
  interface Ctrls {
    WeifareCtrl: WeifareCtrl;
  }
}

/** So long after a new level it is clear whether awards are being shown, which come first. */
const LOOK_AFTER_FRAMES = 3;

export class WeifareCtrl extends BaseController<WeifareModel> {
  constructor() {
    super();
    new WeifareModel(this);
    this.addS2CPushEvent(ProtoMap.welfareSignInInfo, this.SWelfareSignInInfo, this);
    this.addS2CPushEvent(ProtoMap.welfareDailyAwardInfo, this.SWelfareDailyAwardInfo, this);
    this.addS2CPushEvent(ProtoMap.actorPrivilegeCard, this.SActorPrivilegeCard, this);
    this.addS2CPushEvent(ProtoMap.actorVipInfo, this.SActorVipInfo, this);
    this.addS2CPushEvent(ProtoMap.actorRechargeState, this.SActorRechargeState, this);
  }

  // ---- what the player asks for

  /** Signs today's day (1), or pays for the next one that she has missed (2). */
  CWelfareSignIn(type: number): void {
    this.sendRequest(ProtoMap.welfareSignIn, { type });
  }

  /** Takes a daily gift in time (1), or afterwards (2). */
  CWelfareGetAward(type: number, dailyAwardId: number): void {
    this.sendRequest(ProtoMap.welfareGetAward, { type, dailyAwardId });
  }

  /** What a level brings once. */
  CActorVipAward(level: number): void {
    this.sendRequest(ProtoMap.actorVipAward, { level });
  }

  /** What a level brings each week. */
  CActorVipWeekAward(level: number): void {
    this.sendRequest(ProtoMap.actorVipWeekAward, { level });
  }

  /** What a privilege card brings each day. */
  CActorPrivilegeCardAward(type: eCard): void {
    this.sendRequest(ProtoMap.actorPrivilegeCardAward, { type });
  }

  /** What the month card brings in a month besides. */
  CActorPrivilegeExAward(month: number): void {
    this.sendRequest(ProtoMap.actorPrivilegeExAward, { month });
  }

  // ---- what the server tells

  private SWelfareSignInInfo(info: SSignInInfo): void {
    this.getModel().onWelfareSignInInfoChange(info);
  }

  private SWelfareDailyAwardInfo(info: SDailyAwardInfo): void {
    this.noteFetterGain(info.awardedIds);
    this.getModel().onWelfareDailyAwardInfoChange(info);
  }

  /** Her favourite remembers a gift that was fetched in time. */
  private noteFetterGain(awardedIds: readonly number[]): void {
    const favourite = App.getModel('FetterModel').getFetterLikeId();
    const before = this.getModel().getDailyAwardData();
    if (favourite <= 0 || !before) return;
    const gift = WeifareConfHelp.getDailyAwardList().find(({ dailyAwardId: id }) => {
      const isNew = awardedIds.includes(id) && !before.awardedIds.includes(id);
      return isNew && WeifareConfHelp.getDailyGiftState(id) === eGiftState.OPEN;
    });
    const name = FetterConfHelp.getManConf(favourite)?.name ?? '';
    if (gift) this.getModel().setNewFetterExpData({ name, exp: gift.fetter });
  }

  /** Two outfits can be worn for as long as the cards run. */
  private SActorPrivilegeCard(cards: SPrivilegeCard): void {
    this.getModel().onActorPrivilegeCardChange(cards);
    App.getModel('DressUpModel').updataMaxUnlockSuitIds();
  }

  @callLater(1)
  private SActorVipInfo(info: SVipInfo): void {
    const before = this.getModel().getVipInfo();
    if (before && info.level > before.level) {
      App.TimerMgr.delayFrame(LOOK_AFTER_FRAMES, () => this.showVipUpgrade(before, info), this.getModel());
    }
    this.getModel().onActorVipInfoChange(info);
  }

  /** While awards are shown, or an earlier new level, it waits for its turn; several levels are shown as one. */
  private showVipUpgrade(before: SVipInfo, now: SVipInfo): void {
    const chain = App.RewardPopupViewCtrl;
    const step = chain.tipsType;
    if (step && step <= ePopupType.VIP_UPGRADE) {
      chain.vipUpgradeDataArr = [chain.vipUpgradeDataArr?.[0] ?? before, now];
    } else App.ViewMgr.open(App.ViewConf.RechargeVipUpTipsView, [before.level, now.level]);
  }

  private SActorRechargeState(state: SRechargeState): void {
    this.getModel().onActorRechargeStateChange(state);
  }

  /** Shows what a daily gift has brought the player's favourite, then goes on. */
  setFetterExpTips(next: CallFunc): void {
    const gain = this.getModel().getNewFetterExpData();
    if (!gain) return next.exe();
    this.getModel().setNewFetterExpData(null);
    App.ViewMgr.open(App.ViewConf.FetterExpTipsView, [gain.name, gain.exp], next);
  }
}
