import { BaseController } from '#core/ctrl/BaseController';
import type { SInfo, SSpShopList } from '#proto/gen/shop';
import { ProtoMap } from '#proto/ProtoMap';
import { ShopModel } from './ShopModel.ts';

declare module '#core/App' {
  interface Ctrls {
    ShopCtrl: ShopCtrl;
  }
}

/** The clothes shop, the free supplies, and the packs that can be bought each day. */
export class ShopCtrl extends BaseController<ShopModel> {
  constructor() {
    super();
    new ShopModel(this);
    this.addS2CPushEvent(ProtoMap.shopSpShopList, this.SShopSpShopList, this);
    this.addS2CPushEvent(ProtoMap.shopInfo, this.SShopInfo, this);
  }

  SShopSpShopList({ list, buffs, rList }: SSpShopList): void {
    const shop = this.getModel();
    shop.onShopSpShopListChange(list);
    shop.onShopSpShopBuffsChange(buffs);
    shop.onShopWishListChange(rList);
  }

  SShopInfo(info: SInfo): void {
    this.getModel().onShopInfoChange(info);
  }

  /** Buys a free supply for diamonds. */
  CShopSpBuy(id: number): void {
    this.sendRequest(ProtoMap.shopSpBuy, { id });
  }

  /** Only a purchase that has gone through is answered. */
  CShopClothesBuy(id: number, count: number): void {
    const shop = this.getModel();
    this.sendRequest(ProtoMap.shopClothesBuy, { id, count }, shop.onSClothesBuy, shop);
  }

  /** Buys further purchases from a limited group for today. */
  CShopAddGroupSurplusCnt(groupId: number, count: number): void {
    this.sendRequest(ProtoMap.shopAddGroupSurplusCnt, { groupId, count });
  }
}
