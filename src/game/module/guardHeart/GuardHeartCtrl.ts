import { Reporter } from '#common/report/Reporter';
import type { UsedItem } from '#config/helpers/GuardHeartConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import type { OfflineIconView } from '../offlineIcon/OfflineIconView.ts';
import { GuardHeartModel } from './GuardHeartModel.ts';

declare module '#core/App' {
  interface Ctrls {
    GuardHeartCtrl: GuardHeartCtrl;
  }
}

/** None of the requests has a reply: the card comes as it is now, and nothing when it was refused. */
export class GuardHeartCtrl extends BaseController<GuardHeartModel> {
  constructor() {
    super();
    const model = new GuardHeartModel(this);
    this.addS2CPushEvent(ProtoMap.guardHeartList, ({ cards }) => model.onGuardHeartListChange(cards), this);
  }

  CGuardHeartActiveCard(id: number): void {
    this.sendRequest(ProtoMap.guardHeartActivateCard, { id });
  }

  CGuardHeartLevelUp(id: number, useItems: UsedItem[]): void {
    if (!useItems.length) Reporter.error('GuardHeartCtrl_CGuardHeartLevelUp');
    this.sendRequest(ProtoMap.guardHeartLevelUp, { id, useItems });
  }

  CGuardHeartSkillLevelUp(id: number, skillIndex: number): void {
    this.sendRequest(ProtoMap.guardHeartSkillLevelUp, { id, skillIndex });
  }

  CGuardHeartGetLevelAward(id: number, level: number): void {
    this.sendRequest(ProtoMap.guardHeartGetLevelAward, { id, level });
  }

  /**
   * Shows the cards that wait to be woken, then goes on: a step of the reward popups. Where a window of the morning is
   * open it comes after that, and whoever else waits for the window is not forgotten.
   */
  setGuardHeartTips(next: CallFunc): void {
    if (!this.getModel().getNoActivationCardList().length) return next.exe();
    const { ViewMgr, ViewConf } = App;
    const show = () => ViewMgr.open(ViewConf.NewGuardHeartActivationTipsView, null, next);
    const later = new CallFunc(() => App.TimerMgr.delayFrame(1, show, this), this);
    const earnings = ViewMgr.getView<OfflineIconView>('OfflineIconView');
    const reward = ViewMgr.getView('BeginnerLoginView');
    if (earnings) earnings.setCloseFunc(later);
    else if (reward) {
      const theirs = reward.closeCb;
      reward.closeCb = new CallFunc(() => {
        theirs?.exe();
        later.exe();
      }, this);
    } else show();
  }
}
