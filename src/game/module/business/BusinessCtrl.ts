import { BaseController } from '#core/ctrl/BaseController';
import type { PromotePos } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { BusinessModel } from './BusinessModel.ts';

declare module '#core/App' {
  interface Ctrls {
    BusinessCtrl: BusinessCtrl;
  }
}

/** The shops as the server tells them, and what the player does there. What comes of it, the pushes say. */
export class BusinessCtrl extends BaseController<BusinessModel> {
  constructor() {
    super();
    const model = new BusinessModel(this);
    this.addS2CPushEvent(ProtoMap.businessBusinessList, ({ list }) => model.onBusinessListChange(list), this);
    this.addS2CPushEvent(ProtoMap.businessProductUpdate, ({ product }) => model.onProductUpdate(product!), this);
    this.addS2CPushEvent(ProtoMap.businessSSetPromotePos, push => model.onSetPromotePos(push), this);
    this.addS2CPushEvent(ProtoMap.businessInfo, push => model.onBusinessInfo(push), this);
    this.addS2CPushEvent(ProtoMap.businessTargetList, push => model.onTaskChanged(push), this);
    this.addS2CPushEvent(ProtoMap.businessBusinessLink, push => model.onLinkageChange(push), this);
  }

  // ---- a shop

  CBusinessUnlock(businessId: number): void {
    this.sendRequest(ProtoMap.businessBusinessUnlock, { businessId });
  }

  CBusinessLevelUp(businessId: number, upCount: number): void {
    this.sendRequest(ProtoMap.businessBusinessLevelUp, { businessId, upCount });
  }

  /** Renovates it. */
  CDecorate(businessId: number): void {
    this.sendRequest(ProtoMap.businessDecorate, { businessId });
  }

  CBusinessStateFinish(businessId: number): void {
    this.sendRequest(ProtoMap.businessBusinessStateFinish, { businessId });
  }

  CBusinessStateAcc(businessId: number): void {
    this.sendRequest(ProtoMap.businessBusinessStateAcc, { businessId });
  }

  CChangeDecoration(businessId: number, decoration: number): void {
    this.sendRequest(ProtoMap.businessBusinessChangeDecoration, { businessId, decoration });
  }

  CSetName(businessId: number, name: string): void {
    this.sendRequest(ProtoMap.businessSetName, { businessId, name });
  }

  // ---- its products

  CProductMake(productId: number): void {
    this.sendRequest(ProtoMap.businessProductMake, { productId });
  }

  CProductUpgrade(productId: number): void {
    this.sendRequest(ProtoMap.businessProductUpgrade, { productId });
  }

  CProductStateFinish(productId: number): void {
    this.sendRequest(ProtoMap.businessProductStateFinish, { productId });
  }

  CProductStateAcc(productId: number): void {
    this.sendRequest(ProtoMap.businessProductStateAcc, { productId });
  }

  CBusinessSetPromotePos(businessId: number, promotePos: PromotePos): void {
    this.sendRequest(ProtoMap.businessCSetPromotePos, { businessId, promotePos });
  }

  CBusinessAnalyseHotProduct(businessId: number): void {
    const model = this.getModel();
    this.sendRequest(ProtoMap.businessAnalyseHotProduct, { businessId }, model.onAnalyseHotProduct, model);
  }

  // ---- what no window offers

  CBusinessExpand(expandId: number): void {
    const model = this.getModel();
    this.sendRequest(
      ProtoMap.businessBusinessExpand,
      { expandId },
      ({ business }) => model.onBusinessExpandChange(business),
      this,
    );
  }

  CBusinessLink(): void {
    this.sendRequest(ProtoMap.businessBusinessLinkUp);
  }

  CTaskFinish(businessId: number): void {
    this.sendRequest(ProtoMap.businessFinishTarget, { businessId });
  }
}
