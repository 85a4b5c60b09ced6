import { BaseController } from '#core/BaseController';
import { AchieveModel } from './AchieveModel.ts';

declare module '#core/App' {
  interface Ctrls {
    AchieveCtrl: AchieveCtrl;
  }
}

export class AchieveCtrl extends BaseController<AchieveModel> {
  constructor() {
    super();
    new AchieveModel(this);
  }

  /** A contest has ended: shows what was achieved meanwhile. */
  updateAchieveNewTaskTips(): void {}
}
