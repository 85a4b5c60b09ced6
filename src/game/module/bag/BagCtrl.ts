import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import type { SAddItem, SChangeItem } from '#proto/gen/bag';
import { ProtoMap } from '#proto/ProtoMap';
import { BagModel } from './BagModel.ts';

declare module '#core/App' {
  interface Ctrls {
    BagCtrl: BagCtrl;
  }
}

/** The player's items as the server tells them; new ones are heard. */
export class BagCtrl extends BaseController<BagModel> {
  constructor() {
    super();
    const model = new BagModel(this);
    this.addS2CPushEvent(ProtoMap.bagList, push => model.setItemList(push), this);
    this.addS2CPushEvent(ProtoMap.bagAddItem, this.SAddItem, this);
    this.addS2CPushEvent(ProtoMap.bagChangeItem, this.SChangeItem, this);
    this.addS2CPushEvent(ProtoMap.bagDelItem, push => model.delItem(push), this);
    this.addS2CPushEvent(ProtoMap.bagSUseItem, push => model.setUseItem(push), this);
  }

  /** What the items bring comes as pushes. */
  CUseItem(series: bigint, count: number): void {
    this.sendRequest(ProtoMap.bagUseItem, { series, count });
  }

  private SAddItem(push: SAddItem): void {
    this.getModel().addItem(push);
    App.SoundMgr.playUIGetAward();
  }

  private SChangeItem(push: SChangeItem): void {
    const before = this.getModel().getItemNum(push.item!.id);
    this.getModel().changeItem(push);
    if (push.item!.count > before) App.SoundMgr.playUIGetAward();
  }
}
