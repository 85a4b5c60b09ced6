import { BaseController } from '#core/ctrl/BaseController';
import type { SOfflineIncome } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { OfflineIncomModel } from './OfflineIncomModel.ts';

declare module '#core/App' {
  interface Ctrls {
    OfflineIconCtrl: OfflineIconCtrl;
  }
}

export class OfflineIconCtrl extends BaseController<OfflineIncomModel> {
  constructor() {
    super();
    new OfflineIncomModel(this);
    this.addS2CPushEvent(ProtoMap.businessOfflineIncome, this.SOfflineIncome, this);
  }

  private SOfflineIncome(report: SOfflineIncome): void {
    this.getModel().onOfflineIncome(report);
  }

  getOfflineIncome(type: number): void {
    this.sendRequest(ProtoMap.businessGetOfflineIncome, { type });
  }
}
