import type { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import { WeifareModel } from './WeifareModel.ts';

declare module '#core/App' {
  interface Ctrls {
    WeifareCtrl: WeifareCtrl;
  }
}

export class WeifareCtrl extends BaseController<WeifareModel> {
  constructor() {
    super();
    new WeifareModel(this);
  }

  /** Shows what a daily gift has brought the player's favourite, then goes on. */
  setFetterExpTips(next: CallFunc): void {
    next.exe();
  }
}
