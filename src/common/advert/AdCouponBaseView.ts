import { AD_ITEM_ID, type AdType } from '#config/AdType';
import { eChat } from '#config/chatTypes';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts, StageTouch } from '#engine';
import { BagEvents } from '../events/BagEvents.ts';
import { ViewConf } from '../ViewConf.ts';
import { showCoupons } from './coupons.ts';

export interface AdCouponBaseView extends Parts<'AdCouponBaseSkin'> {}

/**
 * Offers a reward for watching an advert, or for a coupon in its place. Whoever opens it with the advert's kind and its
 * parameters says what for: `setTitle`, `setDis`, `setItemCount`. The reward comes as the feature's own pushes.
 *
 * The server may put coupons in the place of all adverts: then only the exchange is offered.
 */
export class AdCouponBaseView extends BaseUxView {
  protected _adType!: AdType;
  protected _params: string[] | undefined;
  /** The player's coupons. */
  protected _leftNum = 0;

  constructor(layer: Group) {
    super(layer);
    this.initSkin();
  }

  protected initSkin(): void {
    this.skinName = 'AdCouponBaseSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this._leftNum = this.countCoupons();
    this.cboxAd.selected = this._leftNum > 0;
    this.setTitle('');
    this.setDis('');
    this.addTouchEvent(this, this.onClick);
  }

  /** Every tap has its answer in `onClick`. */
  protected override behindAddToStage(): void {}

  override open(adType: AdType, ...params: unknown[]): void {
    super.open();
    this._adType = adType;
    this._params = params.length ? params.map(String) : undefined;
    const { isVoucher } = this;
    this.cboxAd.visible = this.cboxAd.includeInLayout = !isVoucher;
    this.btnAd.skinName = isVoucher ? 'ComBtn2Skin' : 'ComPlayBtnSkin';
    this.btnAd.icon = 'kit_json.glyph_play_w';
    this.btnAd.label = isVoucher ? '兑 换' : '观看';
    this.updataItem();
  }

  protected override addModelEvents(): void {
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.DEL_ITEM, BagEvents.ADD_ITEMS, BagEvents.UPDATE_ITEMS])
      bag.addEventListen(event, this.onChangeAdCouponNum, this);
    this.onChangeAdCouponNum();
  }

  protected get isVoucher(): boolean {
    return App.getModel('AchieveModel').getIsVoucher();
  }

  private countCoupons(): number {
    return App.getModel('BagModel').getItemNum(AD_ITEM_ID);
  }

  /** The strip with the coupons, which some skins have. */
  updataItem(): void {
    showCoupons(this);
  }

  setTitle(text: string): void {
    this.title = text;
  }

  setDis(text: string, _flag?: boolean): void {
    this.labDis.text = text;
  }

  /** Marked-up text. */
  setItemCount(markup: string): void {
    this.labItemCount.textFlow = StringUtils.parseHtmlText(markup);
  }

  /** Nothing is left today: the only way is back. */
  protected offerNothing(): void {
    this.btnAd.visible = this.cboxAd.visible = this.cboxAd.includeInLayout = false;
    this.btnBack.horizontalCenter = 0;
  }

  protected onChangeAdCouponNum(): void {
    this._leftNum = this.countCoupons();
    const color = this._leftNum > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    const markup = `消耗1张观影券替代本次观看(拥有<font color=${color}>${this._leftNum}</font>张)`;
    this.cboxAd.labelDisplay.textFlow = StringUtils.parseHtmlText(markup);
  }

  protected onUseAdCoupon(): void {
    if (this._leftNum === 0) {
      App.ViewMgr.open(ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM, null, null, 1]);
      return this.closeSelf();
    }
    App.getCtrl('CommCtrl').CUseADCouponItem(this._adType, this._params);
    this.onTaken();
  }

  /** The chat's commands reach the shell that has the adverts, and the server. */
  protected onOpenAd(): void {
    App.getCtrl('ChatCtrl').CChat(eChat.Commands, ['@ad', this._adType, ...(this._params ?? [])].join(' '));
    this.onTaken();
  }

  /** She has given her coupon, or her time. */
  protected onTaken(): void {
    this.closeSelf();
  }

  /** Says why, when there is none to be had. */
  protected canTake(): boolean {
    return true;
  }

  protected onClick({ target }: StageTouch): void {
    if (target === this.btnClose || target === this.btnBack) return this.closeSelf();
    if (target !== this.btnAd || !this.canTake()) return;
    if (this.isVoucher || this.cboxAd.selected) this.onUseAdCoupon();
    else this.onOpenAd();
  }
}

registerClasses({ AdCouponBaseView });
