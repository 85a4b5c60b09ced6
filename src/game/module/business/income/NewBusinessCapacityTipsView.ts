import { coinStore, type EarnedCoin, speedOf } from '#common/buy/coinStore';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { getAttrIconPath } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

const GOLD = 1;
/** An empty store shows the cat and the topmost coins. */
const HEAP = 130;

export interface NewBusinessCapacityTipsView extends Parts<'NewBusinessCapacityTipsViewSkin'> {}

/** What the shops earn of a coin, how much of it the player can store, and what to do with it. */
export class NewBusinessCapacityTipsView extends BaseUxView {
  private coin: EarnedCoin = AttrEnum.goldCoin;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessCapacityTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnShop, this.goToWeakestShop);
    this.addTouchEvent(this.btnMake, () => this.goTo(SystemInfo.CLOTHES_MAKE));
    this.addTouchEvent(this.btnClothes, () => this.goTo(SystemInfo.CLOTHES_SHOP));
  }

  override open(kind: number): void {
    const isGold = kind === GOLD;
    this.coin = isGold ? AttrEnum.goldCoin : AttrEnum.starCoin;
    super.open();
    this.labTitle.text = `${this.coinName}产能统计`;
    this.imgCoin.source = getAttrIconPath(this.coin);
    this.btnShop.visible = isGold;
    this.grpStar.visible = !isGold;
    const shops = BusinessConfHelp.getBusinessConfs();
    UxUtils.setList(
      this.list,
      shops.map(cfg => ({ cfg, isGold })),
    );
    this.showStore();
  }

  protected override addModelEvents(): void {
    for (const attribute of [this.coin, speedOf(this.coin)]) {
      App.getModel('RoleModel').addEventListen(RoleAttrConst.getAttrEvent(attribute), this.showStore, this);
    }
  }

  private get coinName(): string {
    return this.coin === AttrEnum.goldCoin ? '金币' : '心币';
  }

  private showStore(): void {
    const { rate, hourly, capacity, percent, isFull } = coinStore(this.coin);
    this.bar.value = Math.min(percent, 100);
    this.grpHeap.y = HEAP * (1 - this.bar.value / 100);
    this.labFull.visible = isFull;
    this.labRate.text = `${rate}/时`;
    this.labCapacity.text = `当前${this.coinName}储存上限：`;
    this.labCapacityNum.text = `${capacity}`;
    this.labTime.visible = hourly > 0;
    this.labTime.textFlow = StringUtils.parseHtmlText(this.timeText);
  }

  private get timeText(): string {
    const { hourly, capacity, coins, isFull } = coinStore(this.coin);
    if (isFull) return `<font color=#1bae2d>${this.coinName}已满</font>`;
    const left = ((capacity - coins) * DateUtils.MS_PER_HOUR) / hourly / DateUtils.MS_PER_SECOND;
    return `<font color=#1bae2d>${App.DateUtils.getFormatBySecond(left, TimeFormat.HOURS_AND_MINUTES)}</font>后达到存储上限`;
  }

  private goTo(system: SystemInfo): void {
    if (GameWinManager.setWinID(system)) this.closeSelf();
  }

  /** The one that earns least. */
  private goToWeakestShop(): void {
    const income = (id: number) => {
      const shop = App.getModel('BusinessModel').getBusinessData(id)!;
      return BusinessConfHelp.getGodeCount(shop, shop.level) ?? 0;
    };
    const shops = App.getModel('BusinessModel')
      .getBusinessDataList()
      .map(shop => shop.businessId);
    if (!shops.length) return;
    const weakest = shops.reduce((a, b) => (income(b) < income(a) ? b : a));
    App.ViewMgr.open(App.ViewConf.NewBusinessUpgradeView, [BusinessConfHelp.getBuildTabIndex(weakest)]);
    this.closeSelf();
  }
}
