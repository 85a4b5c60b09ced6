import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { BusinessScoreModel } from './BusinessScoreModel.ts';

declare module '#core/App' {
  interface Ctrls {
    BusinessScoreCtrl: BusinessScoreCtrl;
  }
}

/** The stages that the shops' scores have passed. */
export class BusinessScoreCtrl extends BaseController<BusinessScoreModel> {
  constructor() {
    super();
    const model = new BusinessScoreModel(this);
    this.addS2CPushEvent(ProtoMap.businessScoreInfo, push => model.onBusinessScoreInfoChange(push.processes), this);
  }

  /** For the stage that the shop has just passed. */
  CBusinessScoreGetAward(businessId: number): void {
    this.sendRequest(ProtoMap.businessScoreGetAward, { businessId });
  }
}
