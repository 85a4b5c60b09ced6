import { BaseController } from '#core/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { BusinessModel } from './BusinessModel.ts';

declare module '#core/App' {
  interface Ctrls {
    BusinessCtrl: BusinessCtrl;
  }
}

/** The shops as the server tells them. */
export class BusinessCtrl extends BaseController<BusinessModel> {
  constructor() {
    super();
    const model = new BusinessModel(this);
    this.addS2CPushEvent(ProtoMap.businessBusinessList, ({ list }) => model.onBusinessListChange(list), this);
  }
}
