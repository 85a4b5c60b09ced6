import { BaseController } from '#core/ctrl/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { ClothesMakeModel } from './ClothesMakeModel.ts';

declare module '#core/App' {
  interface Ctrls {
    ClothesMakeCtrl: ClothesMakeCtrl;
  }
}

export class ClothesMakeCtrl extends BaseController<ClothesMakeModel> {
  constructor() {
    super();
    const model = new ClothesMakeModel(this);
    this.addS2CPushEvent(ProtoMap.closetDrawingList, ({ drawings }) => model.onMakeClothesList(drawings), this);
  }

  /** Makes a piece. It comes with its materials' new counts before the answer; a refusal has none. */
  CMakeClothesMake(clothesId: number): void {
    this.sendRequest(ProtoMap.closetMake, { clothesId }, () => this.getModel().onMakeClothesMake(), this);
  }

  /** The reward for a suit of which everything is made. */
  CMakeClosetDrawingAward(suitId: number): void {
    this.sendRequest(ProtoMap.closetDrawingAward, { suitId });
  }
}
