import { BaseController } from '#core/BaseController';
import type { CallFunc } from '#core/CallFunc';
import { FetterModel } from './FetterModel.ts';

declare module '#core/App' {
  interface Ctrls {
    FetterCtrl: FetterCtrl;
  }
}

export class FetterCtrl extends BaseController<FetterModel> {
  constructor() {
    super();
    new FetterModel(this);
  }

  /** Shows whom the player has met, then goes on. */
  setNewMan(next: CallFunc): void {
    next.exe();
  }
}
