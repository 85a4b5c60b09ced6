import { ClosetEvents } from '#common/events/ClosetEvents';
import { PlotEvents } from '#common/events/PlotEvents';
import { ShopEvents } from '#common/events/ShopEvents';
import { RoomView } from '#common/RoomView';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { AD_ITEM_ID } from '#config/AdType';
import { LIMITED, ShopConfHelp, type ShopGarment } from '#config/helpers/ShopConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { SettingKey } from '#core/SettingKey';
import { ScrollBarType } from '#core/stage/ScrollBarType';
import { usableRect } from '#core/stage/screen';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { Collection, type EngineEvent, Ev, type Group, type Parts, type TileLayout } from '#engine';
import { leftOf, offer } from './purchases.ts';
import { putOn } from './putOn.ts';
import type { ShopClotheItem } from './ShopClotheItem.ts';

/** By tabs: the kind of clothes, which is also the number of its picture. Make-up has no rail. */
const TABS = [
  { label: '限定', type: LIMITED, picture: 10 },
  { label: '发型', type: 1, picture: 1 },
  { label: '连衣裙', type: 2, picture: 2 },
  { label: '外套', type: 3, picture: 3 },
  { label: '上衣', type: 4, picture: 4 },
  { label: '下装', type: 5, picture: 5 },
  { label: '袜子', type: 6, picture: 6 },
  { label: '鞋子', type: 7, picture: 7 },
  { label: '饰品', type: 9, picture: 778 },
];
const FIRST_OPEN = 1;
const COUPONS = 3;
/** Four places. */
const RAIL = 696;

export interface ShopClothesView extends Parts<'ShopClothesViewSkin'> {}

/** The boutique: on its rails hangs what the story has shown her. */
export class ShopClothesView extends RoomView {
  private garments: readonly ShopGarment[] = [];
  private isFilled = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ShopClothesViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.setMoneyTopBar([
      { attrEnum: AttrEnum.redDiamond, bRunNum: true },
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { attrEnum: AttrEnum.starCoin },
      { itemId: AD_ITEM_ID },
    ]);
    this.bagMoneyTopBar!.top = 0;
    const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
    this.bagMoneyTopBar!.bingSpecialAddBtnCb(COUPONS, new CallFunc(explain, this));
    this.tabBar.data = new Collection(TABS);
    this.tabBar.setCallback(this.onTabTouch, this);
    // The last tabs lie in the shade until she looks at them.
    const tabs = this.tabBar.getTabBar();
    this.addEvent(Ev.SCROLL, tabs, () => (this.imgMore.visible = tabs.scrollX < this.tabBar.maxScroll));
    this.addEvent(Ev.CHANGE, this.list, this.choose);
  }

  /** With a garment, at its place on the rail; with a count too, its purchase is offered at once. */
  override open(clothesId = 0, count = 0): void {
    super.open();
    // The rails are as long as the wall, the clothes hang in its middle.
    (this.list.layout as TileLayout).paddingLeft = (usableRect().width - RAIL) / 2;
    this.tabBar.selectedIndex = this.tabOf(clothesId);
    this.setTabEff(clothesId, count);
    const { clickBtnShopTime = '' } = App.getModel('CommModel').commData;
    Reporter.log(ClientReportDataType.clothesShopOpen, -1, String(clickBtnShopTime));
    // Whoever comes back from elsewhere isn't offered the same once more.
    App.ViewMgr.setViewParam(this.viewKey, clothesId ? [clothesId] : []);
  }

  protected override addModelEvents(): void {
    const closet = App.getModel('ClosetModel');
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.refresh, this);
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.refresh, this);
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_CLOTHES_BUY_CHANGE, this.tellBought, this);
    App.getModel('PlotModel').addEventListen(PlotEvents.PLOT_UPCHAPTER_CHANGE, this.showLock, this, true);
    this.info.listen();
  }

  override close(): void {
    super.close();
    App.getModel('SettingModel').setShopClothesSelectedIndex(this.tabBar.selectedIndex);
    Reporter.log(ClientReportDataType.clothesShopClose);
  }

  // ---- tabs

  private get isLimitedOpen(): boolean {
    return App.getModel('PlotModel').hasPassed(ShopConfHelp.getClothesShopMiscConf().limitUnLock);
  }

  private tabOf(clothesId: number): number {
    const first = this.isLimitedOpen ? LIMITED : FIRST_OPEN;
    if (!clothesId)
      return Number(App.getModel('SettingModel').getSetting(SettingKey.SHOP_CLOTHES_SELECTED_INDEX)) || first;
    if (ShopConfHelp.getIsShopSpClothes(clothesId)) return first;
    const { type } = App._C.find('ClosetConf')[clothesId] ?? {};
    return Math.max(
      FIRST_OPEN,
      TABS.findIndex(tab => tab.type === type),
    );
  }

  private showLock(): void {
    this.tabBar.setItemGray(LIMITED, !this.isLimitedOpen);
  }

  private onTabTouch(event: EngineEvent): void {
    if (this.tabBar.selectedIndex === LIMITED && !this.isLimitedOpen) {
      event.preventDefault();
      const { limitUnLock } = ShopConfHelp.getClothesShopMiscConf();
      return App.TipsCtrl.popTip(formatLang('通关故事{0}-{1}后解锁', ...limitUnLock));
    }
    this.setTabEff();
  }

  // ---- the rails

  private setTabEff(clothesId = 0, count = 0): void {
    this.garments = ShopConfHelp.getConfListByType(TABS[this.tabBar.selectedIndex]!.type);
    const place = this.garments.findIndex(({ closetConf }) => closetConf.id === clothesId);
    this.scroller.stop();
    this.list.scrollY = 0;
    this.list.updateSource(this.garments, this.isFilled ? eRunActionType.Null : eRunActionType.EnterEff4);
    this.isFilled = true;
    this.list.selectedIndex = Math.max(0, place);
    this.showChosen();
    if (place < 0) return;
    App.TimerMgr.delayFrame(3, () => this.scrollTo(place), this);
    const row = this.garments[place]!.clothesShopConf;
    if (count && !ShopConfHelp.isLocked(row) && (!row.totalBuyLimit || leftOf(row) > 0))
      offer(this.garments[place]!, count);
  }

  private scrollTo(place: number): void {
    UxUtils.scrollToIndex(this.scroller, this.list, place, false, ScrollBarType.VScrollBar);
  }

  private choose(): void {
    this.showChosen();
    const chosen = this.list.getRow<ShopClotheItem>(this.list.selectedIndex);
    if (chosen) putOn(chosen.imgClothes, this.info.imgShow, this.content);
  }

  private showChosen(): void {
    const garment = this.garments[this.list.selectedIndex];
    this.info.visible = Boolean(garment);
    if (garment) this.info.setUpdataInfo(garment);
  }

  /** In place, so that nothing jumps away under her finger. */
  private refresh(): void {
    const { selectedIndex } = this.list;
    this.list.updateSource(this.garments, eRunActionType.Null);
    this.list.selectedIndex = selectedIndex;
    this.showChosen();
  }

  private tellBought(): void {
    App.TipsCtrl.popTip(App._T.find('PopTips44'));
  }
}
