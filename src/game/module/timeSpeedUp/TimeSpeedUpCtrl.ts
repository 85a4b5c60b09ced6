import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { TimeSpeedUpModel } from './TimeSpeedUpModel.ts';

declare module '#core/App' {
  interface Ctrls {
    TimeSpeedUpCtrl: TimeSpeedUpCtrl;
  }
}

export class TimeSpeedUpCtrl extends BaseController<TimeSpeedUpModel> {
  constructor() {
    super();
    const model = new TimeSpeedUpModel(this);
    this.addS2CPushEvent(ProtoMap.commTimeaccelerate, push => model.onTimeAccelerateInfoChange(push), this);
  }
}
