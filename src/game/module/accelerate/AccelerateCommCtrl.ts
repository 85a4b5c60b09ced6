import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { AccelerateCommModle } from './AccelerateCommModle.ts';

export class AccelerateCommCtrl extends BaseController<AccelerateCommModle> {
  constructor() {
    super();
    const model = new AccelerateCommModle(this);
    this.addS2CPushEvent(ProtoMap.commAccelerateInfo, ({ usedCount }) => model.onAccelerateInfoChange(usedCount), this);
  }
}
