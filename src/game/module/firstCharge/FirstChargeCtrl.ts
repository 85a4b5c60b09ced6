import { BaseController } from '#core/ctrl/BaseController';
import type { SFirstRecharge } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { FirstChargeModel } from './FirstChargeModel.ts';

declare module '#core/App' {
  interface Ctrls {
    FirstChargeCtrl: FirstChargeCtrl;
  }
}

export class FirstChargeCtrl extends BaseController<FirstChargeModel> {
  constructor() {
    super();
    new FirstChargeModel(this);
    this.addS2CPushEvent(ProtoMap.actorSFirstRecharge, this.SActorSFirstRecharge, this);
  }

  /** Claims the outfit. Whatever its name says: others call it so. */
  CFriendDelFriend(): void {
    this.sendRequest(ProtoMap.actorCFirstRechargeAward, {});
  }

  private SActorSFirstRecharge(record: SFirstRecharge): void {
    this.getModel().onActorSFirstRechargeChange(record);
  }
}
