import { BaseController } from '#core/BaseController';
import type { CallFunc } from '#core/CallFunc';
import { GuardHeartModel } from './GuardHeartModel.ts';

declare module '#core/App' {
  interface Ctrls {
    GuardHeartCtrl: GuardHeartCtrl;
  }
}

export class GuardHeartCtrl extends BaseController<GuardHeartModel> {
  constructor() {
    super();
    new GuardHeartModel(this);
  }

  /** Shows the cards that wait to be activated, then goes on. */
  setGuardHeartTips(next: CallFunc): void {
    next.exe();
  }
}
