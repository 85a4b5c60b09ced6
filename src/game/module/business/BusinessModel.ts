import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { BusinessConfHelp, secondsUntil } from '#config/helpers/BusinessConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { eBusinessState, eMakeState, eProductState, eShopState } from '#config/shops/businessStates';
import { App } from '#core/App';
import { Log } from '#core/Log';
import { isNewDaySince } from '#core/time/newDay';
import { Business, type Product, type SAnalyseHotProduct, type SInfo, type SSetPromotePos } from '#proto/gen/business';
import { ShopExtras } from './ShopExtras.ts';

declare module '#core/App' {
  interface Models {
    BusinessModel: BusinessModel;
  }
}

/** What the map shows over a shop. */
export enum eMapBadge {
  none,
  /** Its promoted products haven't been looked at today. */
  promote,
  /** A product can be made, upgraded or finished. */
  product,
  /** The shop itself can be built, renovated or finished. */
  shop,
}

/** The player's shops as the server tells them, and what she has seen of them. */
export class BusinessModel extends ShopExtras {
  private businessInfo: SInfo | null = null;
  /** The first shop that can be begun since one was, until she looks at it. */
  private newId: number | null = null;
  private isCommodityShopRed = false;
  /** Whether the promoted products of a shop have been looked at since she came. */
  private readonly isCityOneOpen = new Map<number, boolean>();
  private readonly isOpenUpgrade = [false, false];
  private upgradeIndex = 0;
  private lastListenState: boolean | null = null;

  // ---- what the server tells

  /** Shops that the list leaves out stay as they are. */
  onBusinessListChange(list: readonly Business[]): void {
    if (this.businessMap) list.forEach(this.welcomeLevel, this);
    this.businessMap ??= new Map();
    let isNew = false;
    for (const shop of list) {
      const { businessId, level } = shop;
      const before = this.businessMap.get(businessId);
      const { proPosOpenLevel, CommodityShopUnlockLv: opensAt } = BusinessConfHelp.getBusinessConf(businessId)!;
      if (!this.isCityOneOpen.has(businessId)) this.isCityOneOpen.set(businessId, level < proPosOpenLevel);
      if (before && before.level < opensAt && level >= opensAt) this.isCommodityShopRed = true;
      isNew ||= !before;
      this.businessMap.set(businessId, shop);
    }
    if (isNew) this.setNewRed();
    this.dispatch(BusinessModel.BUSINESS_LIST_CHANGE, list);
    this.checkListenState();
  }

  /** Tells those who wait for a shop to come so far. */
  private welcomeLevel({ businessId, level }: Business): void {
    if (level === 1 || level === BusinessConfHelp.getBusinessConf(businessId)?.scoreUnlockLevel) {
      App.getModel('BusinessScoreModel').addNewScore(businessId);
    }
    if (this.getBusinessData(businessId)?.level !== level) this.businessUpdateLv(businessId, level);
  }

  businessUpdateLv(businessId: number, level: number): void {
    Log.trace(`建筑${businessId}升级到：${level}`);
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.buildingUpdate, [businessId, level]);
  }

  onProductUpdate(product: Product): void {
    const { businessId = 0 } = BusinessConfHelp.getBusinessProductConf(product.productId) ?? {};
    const shop = this.getBusinessData(businessId);
    if (!shop) return;
    replace(shop.productList, product, 'productId');
    this.dispatch(BusinessModel.PRODUCT_UPDATE_CHANGE, product);
    this.checkListenState();
  }

  onSetPromotePos(push: SSetPromotePos): void {
    const shop = this.getBusinessData(push.businessId);
    if (!shop || !push.promotePos) return;
    replace(shop.promotePosList, push.promotePos, 'id');
    this.dispatch(BusinessModel.PROMOTEPOS_UPDATE_CHANGE, push);
  }

  onBusinessExpandChange(shop: Business | null): void {
    if (!this.businessMap || !shop) return;
    this.businessMap.set(shop.businessId, shop);
    this.dispatch(BusinessModel.BUSINESS_EXPAND_CHANGE, [shop]);
    this.checkListenState();
  }

  onAnalyseHotProduct(reply: SAnalyseHotProduct): void {
    const shop = this.getBusinessData(reply.businessId);
    if (!shop) return;
    shop.analyseStatus = reply.analyseStatus;
    this.dispatch(BusinessModel.ANALYSE_STATUS_UPDATE_CHANGE, reply);
  }

  onBusinessInfo(info: SInfo): void {
    this.businessInfo = info;
    this.dispatch(BusinessModel.BUSINESS_INFO, info);
  }

  /** How often the public can still be asked what it likes; nothing before the server has said so. */
  getBusinessInfo(): SInfo | null {
    return this.businessInfo;
  }

  // ---- what she hasn't seen yet

  getNewId(): number | null {
    return this.newId;
  }

  setNewRed(): void {
    const next = BusinessConfHelp.getBusinessConfs().find(({ id }) => !this.getBusinessData(id));
    if (next) this.newId = next.id;
  }

  setCloNewId(businessId: number): void {
    if (this.newId !== businessId) return;
    this.newId = null;
    this.dispatch(BusinessModel.BUSINESS_CLOSE_NEWID_CHANGE);
  }

  /** Another shop takes part in the shop of products. */
  getIsCommodityShopRed(): boolean {
    return this.isCommodityShopRed && GameWinManager.getIsOpen(SystemInfo.COMMODITY_SHOP, false);
  }

  setCloCommodityShopRed(): void {
    this.isCommodityShopRed = false;
    this.dispatch(BusinessModel.BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE);
  }

  getIsCityOneOpen(businessId: number): boolean {
    return this.isCityOneOpen.get(businessId) ?? false;
  }

  setIsCityOneOpen(businessId: number): void {
    this.isCityOneOpen.set(businessId, true);
    this.dispatch(BusinessModel.BUSINESS_RECOMMEND_RED);
  }

  setRecommendTipsViewOpened(businessId: number): void {
    App.getModel('SettingModel').setOpenedRecommend(businessId);
    this.dispatch(BusinessModel.SET_OPENED_RECOMMEND_TIPS_VIEW, businessId);
  }

  getOpenUpgrade(index: number): boolean {
    return !this.isOpenUpgrade[index];
  }

  setOpenUpgrade(index: number): void {
    this.isOpenUpgrade[index] = true;
    this.dispatch(BusinessModel.BUSINESS_UPGRADE_RED, index);
  }

  /** The tab that the shops' window comes back to. */
  getUpgradeIndex(): number {
    return this.upgradeIndex;
  }

  setUpgradeIndex(index: number): void {
    this.upgradeIndex = index;
  }

  // ---- on the map

  getBuildingState(businessId: number): eMapBadge {
    if (!this.getBusinessData(businessId) && this.getCurrCanBuildedBuildingId() !== businessId) return eMapBadge.none;
    const shop = this.getBusinessData(businessId) ?? Business.create({ businessId });
    const seen = App.getModel('SettingModel').getOpenedRecommend(businessId) ?? 0;
    if (this.getProPosOpen(businessId) && isNewDaySince(seen)) return eMapBadge.promote;
    const products = BusinessConfHelp.getBusinessProductConfMap(businessId, shop.level);
    const { canMake, canUpgrade, completed } = eProductState;
    if (
      products.some(product => [canMake, canUpgrade, completed].includes(BusinessConfHelp.getProductState(product)))
    ) {
      return eMapBadge.product;
    }
    const { CanBuild, canPainting, completed: isOver } = eBusinessState;
    const state = BusinessConfHelp.getBusinessState(shop) as eBusinessState;
    return [CanBuild, canPainting, isOver].includes(state) ? eMapBadge.shop : eMapBadge.none;
  }

  isBusinessInCD(shop: Business): boolean {
    const isBusy = shop.state > eShopState.open && BusinessConfHelp.getBusinessState(shop) !== eBusinessState.completed;
    const isWorkedOn = ({ state, stateFinishTime }: Product) =>
      state > eMakeState.made && secondsUntil(stateFinishTime) > 0;
    return isBusy || shop.productList.some(isWorkedOn);
  }

  get isAnythingInCD(): boolean {
    return this.lastListenState ?? false;
  }

  /** Lets the map look at the shops each second only while something in them counts down. */
  checkListenState(): void {
    const isOn = this.getBusinessDataList().some(this.isBusinessInCD, this);
    if (isOn === this.lastListenState) return;
    this.lastListenState = isOn;
    this.dispatch(BusinessModel.BUSINESS_SCENE_STATE_LISTEN_CHANGE, isOn);
  }
}

/** Puts a record in the place of the one with the same key, or at the end. */
function replace<T>(list: T[], record: T, key: keyof T): void {
  const index = list.findIndex(old => old[key] === record[key]);
  list.splice(index < 0 ? list.length : index, 1, record);
}
