import { BaseController } from '#core/BaseController';
import { QuestModel } from './QuestModel.ts';

declare module '#core/App' {
  interface Ctrls {
    QuestCtrl: QuestCtrl;
  }
}

export class QuestCtrl extends BaseController<QuestModel> {
  constructor() {
    super();
    new QuestModel(this);
  }

  /** A contest has ended: shows the goals that were reached meanwhile. */
  updateNewGetQuestTips(): void {}
}
