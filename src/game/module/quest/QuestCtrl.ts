import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { SFinish, SInfo } from '#proto/gen/quest';
import { ProtoMap } from '#proto/ProtoMap';
import { QuestModel } from './QuestModel.ts';

declare module '#core/App' {
  interface Ctrls {
    QuestCtrl: QuestCtrl;
  }
}

/** Goals and tasks: one news and one claim for all of them. */
export class QuestCtrl extends BaseController<QuestModel> {
  constructor() {
    super();
    new QuestModel(this);
    this.addS2CPushEvent(ProtoMap.questInfo, this.onQuestInfo, this);
    this.addS2CPushEvent(ProtoMap.questSFinish, this.onQuestFinish, this);
  }

  /** The player has come in, maybe once more after her line broke off. */
  override afterRoleAttrInit(): void {
    this.getModel().expectAll();
  }

  onQuestInfo(info: SInfo): void {
    this.getModel().onQuestInfo(info);
  }

  onQuestFinish(finish: SFinish): void {
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.quest, finish.id);
    this.getModel().onQuestFinish(finish);
  }

  CQuestFinish(id: number): void {
    this.sendRequest(ProtoMap.questFinish, { id });
  }

  /** Tells of the goals that were reached meanwhile, one after the other. Achievements are told in the same place. */
  updateNewGetQuestTips(): void {
    const [quest] = this.getModel().getNewGetQuestArr();
    const isBusy = ['QuestNewTipsView', 'AchieveNewTaskTips'].some(key => App.ViewMgr.isShow(key));
    if (!quest || isBusy || !GameWinManager.getIsOpen(SystemInfo.GRMB, false)) return;
    const next = () => {
      this.getModel().setShiftNewGetQuestArr();
      App.TimerMgr.delayFrame(1, this.tellNext, this);
    };
    App.ViewMgr.open(ViewConf.QuestNewTipsView, [quest], new CallFunc(next, this));
  }

  private tellNext(): void {
    this.updateNewGetQuestTips();
    App.getCtrl('AchieveCtrl').updateAchieveNewTaskTips();
  }
}
