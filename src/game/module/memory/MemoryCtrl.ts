import { BaseController } from '#core/ctrl/BaseController';
import type { SInfo } from '#proto/gen/recollection';
import { ProtoMap } from '#proto/ProtoMap';
import { MemoryModel } from './MemoryModel.ts';

declare module '#core/App' {
  interface Ctrls {
    MemoryCtrl: MemoryCtrl;
  }
}

export class MemoryCtrl extends BaseController<MemoryModel> {
  constructor() {
    super();
    new MemoryModel(this);
    this.addS2CPushEvent(ProtoMap.recollectionInfo, this.SRecollectionInfo, this);
  }

  private SRecollectionInfo(info: SInfo): void {
    this.getModel().onRecollectionInfo(info);
  }

  /** Puts a picture on display. */
  CShopClothesBuy(picId: number): void {
    this.sendRequest(ProtoMap.recollectionUpdate, { picId });
  }
}
