import { ShopBJXPView } from '#common/advert/ShopBJXPView';
import { eSpShopType } from '#common/buy/eSpShopType';
import { priceOf } from '#common/buy/money';
import { buyForMoney } from '#common/buy/payment';
import type { QuickBuyPanelEx } from '#common/buy/QuickBuyPanelEx';
import { ShopEvents } from '#common/events/ShopEvents';
import { StoreEvents } from '#common/events/StoreEvents';
import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import type { AdType } from '#config/AdType';
import { eCharge } from '#config/chargeTypes';
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { TimeLimitGiftConfHelp } from '#config/helpers/TimeLimitGiftConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import type { ChargeConf } from '#config/rows/welfare';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { StringUtils } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { openAndFill } from '#core/windows/openAndFill';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { type DisplayObject, Ease, type Parts, Tween } from '#engine';
import type { STimeLimitGift_Gift } from '#proto/gen/actor';
import { showLeft } from '../market/limits.ts';

/** Heart coins among the goods that are sold on the spot. */
const GOODS = 2;
/** The machine without its boxes, and what the player sees of them at once. */
const MACHINE = { many: 510, few: 524 };
const [SHELF, BOX, GAP] = [520, 164, 7];
/** What is left, and what isn't. */
const ON_FLAP = [ColorUtil.COMMON_BUY_GREEN, ColorUtil.LIGHT_COMMON_RED] as const;
/** The claw lets go, and the coin falls. */
const [OPENS, FALLS] = [160, 300];
/** From its place in the claw to the others, and as far as eyes can follow it. */
const [DEPTH, GAZE] = [110, 8];

type Own = Omit<Parts<'XbGainTipSkin'>, 'btnAd' | 'cboxAd' | 'labDis' | 'labItemCount' | 'btnClose'>;
export interface XbGainTipView extends Own {}

/** All ways to heart coins in one machine: a film, diamonds, and what is sold for money. */
export class XbGainTipView extends ShopBJXPView {
  /** The one that is shown, even when it has been bought meanwhile. */
  private gift: STimeLimitGift_Gift | undefined;
  /** The boxes have their places, and keep them. */
  private isArranged = false;

  protected override initSkin(): void {
    this.skinName = 'XbGainTipSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.boxGoods.btnBuy.skinName = 'BtnRewardMIconSkin';
    this.addTouchEvent(this.boxGoods.btnBuy, this.clickZz);
    this.addTouchEvent(this.boxGift.btnBuy, this.clickTh);
    this.addTouchEvent(this.boxPack.btnBuy, this.clickBj);
  }

  override open(adType: AdType, ...params: unknown[]): void {
    // Whoever looks here has seen what is offered for a while.
    App.getModel('SettingModel').setTimeLimitGiftRedTime({});
    App.getModel('TimeLimitGiftModel').setDispatch();
    super.open(adType, ...params);
    const row = App.getModel('ShopModel')
      .getSpShopList()
      .find(({ id }) => id === eSpShopType.adExchangeStarCoin)!;
    const amount = ShopConfHelp.getSpShopCount(row.id - 1);
    this.setAdInfo(row, row.tips, amount, '获取心币');
    this.labAmount.text = String(amount);
    this.updateZzbj();
    this.updateXbbj();
    this.adjustHeight();
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    const shop = App.getModel('ShopModel');
    shop.addEventListen(ShopEvents.SHOP_INFO_CHANGE, this.updateZzbj, this);
    shop.addEventListen(ShopEvents.SHOP_WISH_INFO_CHANGE, this.updateXbbj, this);
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_PRICE, this.updateZzPrice, this);
    const { ACTOR_TIME_LIMIT_GIFT_CHANGE } = TimeLimitGiftEvents;
    App.getModel('TimeLimitGiftModel').addEventListen(ACTOR_TIME_LIMIT_GIFT_CHANGE, this.updateXbth, this, true);
  }

  override setTitle(text: string): void {
    this.labTitle.text = text;
  }

  override showAction(): void {
    super.showAction(VIEW_ACTION_SCALE);
  }

  /** Fewer boxes make a lower machine. One that comes later has its place the next time. */
  private adjustHeight(): void {
    this.isArranged = true;
    const count = [this.boxGoods, this.boxGift, this.boxPack].filter(box => box.isThere).length;
    const isMany = count > 2;
    this.scroller.height = isMany ? SHELF : count * (BOX + GAP) - GAP;
    this.grpShowAction.height = (isMany ? MACHINE.many : MACHINE.few) + this.scroller.height;
  }

  // ---- for a film, or a coupon

  protected override onUseAdCoupon(): void {
    if (this._leftNum) this.dropCoin(() => super.onUseAdCoupon());
    else super.onUseAdCoupon();
  }

  protected override onOpenAd(): void {
    this.dropCoin(() => super.onOpenAd());
  }

  /** The coin falls, and the cat looks after it. What comes then covers them. */
  private dropCoin(landed: () => void): void {
    this.touchChildren = false;
    this.grpAmount.visible = false;
    const { imgFingers, imgGaze, slotGift } = this;
    Tween.get<DisplayObject>(imgFingers, { override: true }).to({ scaleX: 1.25 }, OPENS, Ease.quadOut);
    Tween.get<DisplayObject>(imgGaze)
      .wait(OPENS)
      .to({ y: imgGaze.y + GAZE }, FALLS, Ease.quadOut);
    Tween.get<DisplayObject>(slotGift, { override: true })
      .wait(OPENS)
      .to({ y: slotGift.y + DEPTH, alpha: 0 }, FALLS, Ease.quadIn)
      .call(landed);
  }

  // ---- for diamonds

  private get goods() {
    return ShopGoodsConfHelp.getShopGoodsConfByItemType(eStoreType.FAST_SHOP).find(({ id }) => id === GOODS);
  }

  private updateZzbj(): void {
    const { goods } = this;
    if (!goods) return;
    this.boxGoods.show(1, goods.goods.slice(0, 1));
    if (App.getModel('StoreModel').bCache(goods.type)) this.updateZzPrice();
    else App.getCtrl('StoreCtrl').CGetGoodsList(goods.type);
  }

  private updateZzPrice(): void {
    const { goods } = this;
    if (!goods) return;
    const price = ItemDataFactory.getItemDataBySerData(priceOf(goods));
    const limit = goods.buyLimitCount?.[1] ?? 0;
    const left = limit - (App.getModel('StoreModel').getGoodsData(goods.type, goods.id)?.buyCount ?? 0);
    const { btnBuy, labLimit } = this.boxGoods;
    btnBuy.enabled = left !== 0;
    btnBuy.icon = left ? price.iconPath : '';
    btnBuy.label = left ? String(price.getShowNum()) : '已购买';
    showLeft(labLimit, 'ShopTips14', left, limit || 1, ON_FLAP);
  }

  private clickZz(): void {
    const { goods } = this;
    if (!goods) return;
    const fill = (dialog: QuickBuyPanelEx) => dialog.setGoodsInfo1(goods);
    openAndFill(App.ViewConf.QuickBuyPanelEx, null, fill, new CallFunc(this.awaitGoods, this));
  }

  /** Beneath the dialog's button lies one that costs money: whoever taps on doesn't mean that. */
  private awaitGoods(): void {
    this.scroller.touchChildren = false;
    App.Session.whenOver(() => {
      this.scroller.touchChildren = true;
    });
  }

  // ---- for money, once

  private updateXbth(): void {
    App.TimerMgr.remove(this.updataTime, this);
    const box = this.boxGift;
    const gift = App.getModel('TimeLimitGiftModel').getGiftXb();
    if (this.gift && !gift) {
      box.btnBuy.enabled = false;
      return;
    }
    this.gift = gift;
    if (!this.isArranged) box.isThere = gift !== undefined && !AppVars.isAd;
    const row = gift && TimeLimitGiftConfHelp.getTimeLimitGiftConf(gift.id);
    if (!gift || !row) return;
    box.show(1, row.awards);
    box.showYuan(WeifareConfHelp.getChargeConf(row.chargeId)?.money ?? 0);
    box.btnBuy.enabled = true;
    box.labBefore.text = `原价：${row.money}元`;
    box.labLimit.visible = box.labLimit.includeInLayout = gift.endTime > 0;
    this.setTime();
    if (this.timeLeft > 0) App.TimerMgr.doTimer(DateUtils.MS_PER_SECOND, 0, this.updataTime, this);
  }

  private get timeLeft(): number {
    const { endTime = 0 } = this.gift ?? {};
    return endTime ? DateUtils.getLeftTime(DateUtils.formatClientTime(endTime)) : 0;
  }

  private updataTime(): void {
    if (this.timeLeft > 0) this.setTime();
    else this.updateXbth();
  }

  private setTime(): void {
    const left = Math.max(0, this.timeLeft);
    const number = (value: number) => `<font color=${ColorUtil.DARK_COMMON_GREEN}>${Math.floor(value)}</font>`;
    const hours = number(left / DateUtils.MS_PER_HOUR);
    const minutes = number((left % DateUtils.MS_PER_HOUR) / DateUtils.MS_PER_MINUTE);
    this.boxGift.labLimit.textFlow = StringUtils.parseHtmlText(`剩余: ${hours}小时${minutes}分`);
  }

  private clickTh(): void {
    const { gift } = this;
    if (!gift) return;
    if (!App.getModel('TimeLimitGiftModel').getGiftXb()) {
      App.TipsCtrl.popTip('礼包已购买');
      this.closeSelf();
    } else if (gift.endTime && this.timeLeft <= 0) {
      App.TipsCtrl.popTip('礼包已过期');
    } else {
      buyForMoney(TimeLimitGiftConfHelp.getTimeLimitGiftConf(gift.id)!.chargeId);
    }
  }

  // ---- for money, each day

  private get pack(): ChargeConf | undefined {
    const isOfHearts = ({ awards: [first] = [] }: ChargeConf) =>
      first?.type === eItemType.MONEY_PT && first.id === eVirtualType.starCoin;
    return AppVars.isAd ? undefined : WeifareConfHelp.getChargeList(eCharge.DAILY_PACK).find(isOfHearts);
  }

  private updateXbbj(): void {
    const { pack, boxPack: box } = this;
    box.isThere = pack !== undefined;
    if (!pack) return;
    const left = this.leftOf(pack);
    box.show(pack.idx ?? 1, pack.awards ?? []);
    box.showYuan(pack.money);
    box.btnBuy.enabled = left > 0;
    showLeft(box.labLimit, 'ShopTips14', left, pack.countLimit ?? 0, ON_FLAP);
  }

  private leftOf({ id, countLimit = 0 }: ChargeConf): number {
    return countLimit - App.getModel('ShopModel').getWishShopData(id);
  }

  private clickBj(): void {
    const { pack } = this;
    if (!pack) return;
    if (this.leftOf(pack) > 0) buyForMoney(pack.id);
    else App.TipsCtrl.popTip('今日次数已用完');
  }
}
