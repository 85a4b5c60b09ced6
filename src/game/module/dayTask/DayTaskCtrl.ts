import { BaseController } from '#core/ctrl/BaseController';
import type { SDailyQuestFinishAll, SDailyQuestInfo } from '#proto/gen/quest';
import { ProtoMap } from '#proto/ProtoMap';
import { DayTaskModel } from './DayTaskModel.ts';

declare module '#core/App' {
  interface Ctrls {
    DayTaskCtrl: DayTaskCtrl;
  }
}

export class DayTaskCtrl extends BaseController<DayTaskModel> {
  constructor() {
    super();
    new DayTaskModel(this);
    this.addS2CPushEvent(ProtoMap.questDailyQuestInfo, this.SQuestDailyQuestInfo, this);
  }

  private SQuestDailyQuestInfo(info: SDailyQuestInfo): void {
    this.getModel().onQuestDailyQuestInfoChange(info);
  }

  CQuestDailyQuestStageAward(stage: number): void {
    this.sendRequest(ProtoMap.questDailyQuestStageAward, { stage });
  }

  CQuestDailyQuestFinishAll(): void {
    this.sendRequest(ProtoMap.questDailyQuestFinishAll, {}, this.SQuestDailyQuestFinishAll, this);
  }

  private SQuestDailyQuestFinishAll(reply: SDailyQuestFinishAll): void {
    this.getModel().onQuestDailyQuestFinishAll(reply);
  }
}
