import { BusinessEvents } from '#common/events/BusinessEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { Income } from '#common/widgets/money/Income';
import { prepareCoins } from '#common/widgets/money/toPurse';
import { BusinessConfHelp, type ProductEntry } from '#config/helpers/BusinessConfHelp';
import { eBusinessState, eProductState, LOCKED } from '#config/shops/businessStates';
import { shopPicture } from '#config/shops/shopPicture';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { ScrollBarType } from '#core/stage/ScrollBarType';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeOutWindow } from '#core/windows/fadeOut';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { size } from '#engine/skin';
import type { Business } from '#proto/gen/business';
import type { ShopBefore } from '../ShopRecords.ts';
import type { NewBusinessCityList } from './NewBusinessCityList.ts';
import { PromoteStrip } from './PromoteStrip.ts';
import { showPurse } from './purse.ts';

/** The rules of each shop, along the street. */
const RULES = [1, 24, 25, 26, 27, 28, 29];
const WINDOW = 1;

export interface NewBusinessUpgradeView extends Parts<'NewBusinessUpgradeViewSkin'> {}

/** The player's shops, one behind each tab: she builds them, raises them, and looks after what they sell. */
export class NewBusinessUpgradeView extends BaseUxView {
  /** The shop as it was when it was last shown. */
  private shown: Business | null = null;
  private hasGoods = false;
  protected override lowest = size.stage.h;
  private readonly strip: PromoteStrip;
  private readonly incomes: readonly Income[];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessUpgradeViewSkin';
    this.strip = new PromoteStrip(this);
    this.incomes = [
      new Income(AttrEnum.goldCoin, this.grpGoldSpeed, this.labGoldCoinSpeed, this.labGoldCoinMax),
      new Income(AttrEnum.starCoin, this.grpStarSpeed, this.labStarCoinSpeed, this.labStarCoinMax),
    ];
  }

  protected override initUI(): void {
    super.initUI();
    showPurse(this);
    const taps: [Group, () => void][] = [
      [this.eBackBtn, this.closeSelf],
      [this.btnStyle, this.openLooks],
      [this.imgOpenRecommend, () => this.strip.toggle()],
      [this.grpGoldCoinSpeed, () => App.ViewMgr.open(App.ViewConf.NewBusinessCapacityTipsView, [1])],
      [this.grpStarCoinSpeed, () => App.ViewMgr.open(App.ViewConf.NewBusinessCapacityTipsView, [2])],
    ];
    for (const [part, handler] of taps) {
      this.addTouchEvent(part, () => this.strip.isMoving || handler.call(this));
    }
    for (const income of this.incomes) income.follow(this);
    this.addEvent(Ev.ITEM_TAP, this.eCityList, this.onTab);
    this.addEvent(Ev.ITEM_TAP, this.eItemList, this.onProduct);
    this.addEvent(Ev.ITEM_TAP, this.eRecommendList, this.onPromoted);
    this.addEvent(Ev.ITEM_TAP, this.eLockList, this.onEarlierShop);
  }

  /** Without an index it comes back to the tab before. It may be asked for another tab while it is open. */
  override open(index = -1): void {
    super.open();
    this.updataList(index, true);
    prepareCoins();
    if (!this.shown) return;
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.firstOpenBuilding, this.shown.businessId);
    App.getModel('BusinessModel').setOpenUpgrade(WINDOW);
  }

  protected override addModelEvents(): void {
    const { BUSINESS_LIST_CHANGE, BUSINESS_RECOMMEND_RED, BUSINESS_CLOSE_NEWID_CHANGE } = BusinessEvents;
    const model = App.getModel('BusinessModel');
    for (const event of [BUSINESS_LIST_CHANGE, BUSINESS_RECOMMEND_RED, BUSINESS_CLOSE_NEWID_CHANGE]) {
      model.addEventListen(event, this.refresh, this);
    }
    model.addEventListen(BusinessEvents.PRODUCT_UPDATE_CHANGE, this.showGoods, this);
    model.addEventListen(BusinessEvents.PROMOTEPOS_UPDATE_CHANGE, this.onPromotion, this);
  }

  /** The map has hidden the main screen's menu. */
  override close(): void {
    super.close();
    App.getModel('ClosetModel').hideMenu(false);
  }

  // ---- tabs

  /** Shows the shops as they are now, and one of them: the one before, unless another is asked for. */
  updataList(index = -1, tapped = false): void {
    const model = App.getModel('BusinessModel');
    const shops = model.getActivatedBusinessList();
    if (!shops.length) return;
    UxUtils.setList(this.eCityList, shops);
    const tab = shops[index] ? index : Math.min(model.getUpgradeIndex(), shops.length - 1);
    model.setUpgradeIndex(tab);
    // Who opens all windows again after a jump finds the same shop.
    App.ViewMgr.setViewParam(this.viewKey, [tab]);
    this.ruleBtn.ruleId = RULES[tab] ?? 0;
    this.eCityList.selectedIndex = tab;
    this.showTab(tab);
    this.showShop(shops[tab]!, tapped);
  }

  private refresh(): void {
    this.updataList();
  }

  private onTab({ itemIndex }: ItemTap): void {
    if (this.strip.isMoving) return this.refresh();
    App.SoundMgr.playUIClick();
    if (itemIndex !== App.getModel('BusinessModel').getUpgradeIndex()) fadeOutWindow(this);
    this.updataList(itemIndex, true);
  }

  /** The whole tab comes into view. */
  private showTab(index: number): void {
    this.scrollerTabs.validateNow();
    const row = this.eCityList.getRow<NewBusinessCityList>(index);
    const viewport = this.scrollerTabs.viewport!;
    if (!row) return UxUtils.scrollToIndex(this.scrollerTabs, this.eCityList, index, false, ScrollBarType.HScrollBar);
    const beyond = row.x + row.width - viewport.width;
    viewport.scrollX = Math.min(row.x, Math.max(viewport.scrollX, beyond));
  }

  // ---- the shop

  /** Draws it, then does once what has changed since it was last drawn. */
  private showShop(shop: Business, tapped: boolean): void {
    const before = this.shown;
    this.shown = shop;
    this.drawShop(shop, tapped);
    if (before?.businessId === shop.businessId) this.celebrate(shop, before);
    App.RewardPopupViewCtrl.popupView();
    App.getModel('BusinessModel').setCloNewId(shop.businessId);
  }

  private celebrate(shop: Business, before: Business): void {
    const isNewStage = shop.decoration && shop.decoration !== before.decoration;
    if (isNewStage) App.ViewMgr.open(App.ViewConf.NewBusinessNewExteriorTipsView, [shop, before]);
    if (before.level && shop.level > before.level) this.house.swell();
  }

  private drawShop(shop: Business, tapped: boolean): void {
    this.showHouse(shop);
    const state = BusinessConfHelp.getBusinessState(shop);
    this.showStage(shop, state === eBusinessState.painting);
    this.eUpgradeBtnBase.data = shop;
    this.grpShop.visible = shop.level > 0;
    this.grpSite.visible = !shop.level;
    if (shop.level) this.showOpenShop(shop);
    else this.showSite(shop, tapped);
    this.showIncome(shop);
  }

  private showHouse(shop: Business): void {
    const { source, scaleXY } = shopPicture(shop);
    this.house.show(source, scaleXY);
    const { name } = BusinessConfHelp.getBusinessConf(shop.businessId)!;
    const isBuilt = shop.state && shop.activeDecoration;
    this.labName.text = shop.name || (isBuilt ? name : App._T.find('BusinessUpgradeNoName'));
    this.btnStyle.visible = this.grpLevel.visible = shop.level > 0;
    this.labLevel.text = `${shop.level}级`;
  }

  private showStage({ decoration }: Business, isPainting: boolean): void {
    const stage = BusinessConfHelp.getBusinessDecorateConf(decoration);
    this.grpStage.visible = stage !== undefined && !isPainting;
    this.labStage.text = stage?.name ?? '';
  }

  private showOpenShop(shop: Business): void {
    const { businessId } = shop;
    this.imgWall.source = `wall_${businessId}_jpg`;
    this.imgValance.source = `valance_${businessId}_png`;
    this.imgWindow.source = `window_${businessId}_jpg`;
    this.showGoods();
    this.strip.show(shop);
  }

  /** The shops that the next one waits for. */
  private showSite(shop: Business, tapped: boolean): void {
    const state = BusinessConfHelp.getBusinessState(shop);
    this.labTips.visible = state === LOCKED;
    const before = App.getModel('BusinessModel').getLockBusinessList(shop.businessId);
    // She may have chosen one of them before: that one doesn't leave now.
    if (tapped) this.eLockList.source = [];
    this.eLockList.updateSource(before, tapped ? eRunActionType.EnterEff1 : eRunActionType.Null);
  }

  private onEarlierShop({ item: { id, data }, itemIndex }: ItemTap<ShopBefore>): void {
    const target = BusinessConfHelp.getBusinessConf(id)!.preBusinessLevel[itemIndex] ?? 0;
    if (data.level < target) this.updataList(itemIndex, true);
  }

  private showIncome(shop: Business): void {
    const now = BusinessConfHelp.getGodeCount(shop, shop.level) ?? 0;
    const next = BusinessConfHelp.getGodeCount(shop, shop.level + 1);
    this.labGold.text = `${now}/h`;
    this.labStar.text = `${BusinessConfHelp.getDiamondCount(shop)}/h`;
    this.labGoldAdd.visible = Boolean(next);
    this.labGoldAdd.text = `↑ ${overLengthChangeEx((next ?? 0) - now)}/h`;
  }

  /** The house swells with pride, and its coins fly to the purse. */
  private openLooks(): void {
    App.ViewMgr.open(App.ViewConf.NewBusinessStyle, [this.shown!.businessId]);
  }

  // ---- what it sells

  /** The first time the goods come one after the other. */
  private showGoods(): void {
    const shop = this.shown!;
    if (!shop.level) return;
    const goods = BusinessConfHelp.getBusinessProductConfMap(shop.businessId, shop.level);
    if (this.hasGoods) UxUtils.setList(this.eItemList, goods);
    else UxUtils.delaySetList(this.eItemList, goods);
    this.hasGoods = true;
    this.showIncome(shop);
    // Nothing may be left to do in this shop.
    for (const tab of this.eCityList.madeRows as unknown as NewBusinessCityList[]) tab.showRed();
  }

  private onProduct({ item }: ItemTap<ProductEntry>): void {
    if (this.strip.isMoving) return;
    const { businessId, level, name } = this.shown!;
    const { productId } = item;
    if (BusinessConfHelp.getProductState(item) !== eProductState.locked) {
      const goods = BusinessConfHelp.getBusinessProductConfMap(businessId, level);
      App.ViewMgr.open(App.ViewConf.NewBusinessItemTipsView, [goods, productId]);
      return;
    }
    const { makeLevel } = BusinessConfHelp.getBusinessProductConf(productId)!;
    const shopName = name || BusinessConfHelp.getBusinessConf(businessId)!.name;
    App.TipsCtrl.popTip(formatLang(App._T.find('PopTips10'), shopName, makeLevel));
  }

  private onPromotion(): void {
    this.showGoods();
    if (this.shown!.level) this.strip.fill(this.shown!.businessId);
  }

  private onPromoted(): void {
    if (this.strip.isMoving) return;
    const shop = this.shown!;
    App.getModel('BusinessModel').setIsCityOneOpen(shop.businessId);
    App.ViewMgr.open(App.ViewConf.NewBusinessRecommendTipsView, [shop]);
  }
}
