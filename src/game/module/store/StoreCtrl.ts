import { eStoreType } from '#config/rows/shop';
import { BaseController } from '#core/ctrl/BaseController';
import type { CBuyGoods, SDiscountInfo, SGoodsList } from '#proto/gen/store';
import { ProtoMap } from '#proto/ProtoMap';
import { StoreModel } from './StoreModel.ts';

declare module '#core/App' {
  interface Ctrls {
    StoreCtrl: StoreCtrl;
  }
}

/** Stores with prices. What a purchase brings, and what is left of it, comes as pushes. */
export class StoreCtrl extends BaseController<StoreModel> {
  constructor() {
    super();
    new StoreModel(this);
    this.addS2CPushEvent(ProtoMap.storeSDiscountInfo, this.SDiscountInfo, this);
    this.addS2CPushEvent(ProtoMap.storeSInfo, this.SGoodsList, this);
  }

  /** The wishes know their price before their first page opens. */
  override afterRoleAttrInit(): void {
    super.afterRoleAttrInit();
    this.CGetGoodsList(eStoreType.QI_YUAN);
  }

  CGetGoodsList(type: eStoreType): void {
    this.sendRequest(ProtoMap.storeCInfo, { type });
  }

  CDiscountInfo(): void {
    this.sendRequest(ProtoMap.storeCDiscountInfo, {});
  }

  CBuyGoods(type: eStoreType, id: number, count: number): void {
    this.sendRequest(ProtoMap.storeBuy, { type, id, count });
  }

  /** Several purchases at once, in their order; those with `hideAward` come without a reward popup. */
  CBatchBuyGoods(buy: CBuyGoods[]): void {
    this.sendRequest(ProtoMap.storeCBatchBuyGoods, { buy });
  }

  SGoodsList(list: SGoodsList): void {
    this.getModel().setGoodsList(list);
  }

  SDiscountInfo(info: SDiscountInfo): void {
    this.getModel().setDiscountInfo(info);
  }
}
