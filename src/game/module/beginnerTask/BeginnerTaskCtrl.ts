import { BaseController } from '#core/ctrl/BaseController';
import type { SBeginnerQuestInfo } from '#proto/gen/quest';
import { ProtoMap } from '#proto/ProtoMap';
import { BeginnerTaskModel } from './BeginnerTaskModel.ts';

declare module '#core/App' {
  interface Ctrls {
    BeginnerTaskCtrl: BeginnerTaskCtrl;
  }
}

export class BeginnerTaskCtrl extends BaseController<BeginnerTaskModel> {
  constructor() {
    super();
    new BeginnerTaskModel(this);
    this.addS2CPushEvent(ProtoMap.questBeginnerQuestInfo, this.SQuestBeginnerQuestInfo, this);
  }

  private SQuestBeginnerQuestInfo(info: SBeginnerQuestInfo): void {
    this.getModel().onBeginnerQuestInfoChange(info);
  }

  /** Claims a chest. */
  CBeginnerGetLoginAward(stage: number): void {
    this.sendRequest(ProtoMap.questBeginnerQuestStageAward, { stage });
  }
}
