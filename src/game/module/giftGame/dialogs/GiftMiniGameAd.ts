import { BagEvents } from '#common/events/BagEvents';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { eChat } from '#config/chatTypes';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { AnchorUtil } from '#core/utils/AnchorUtil';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type EngineEvent, Ev, type Group, type ItemTap, type Parts, Tween } from '#engine';
import { type AdvertEnd, NativeJSBridge } from '#platform/NativeJSBridge';
import { explode } from '../giftClips.ts';
import { runGifts } from './runGifts.ts';

/** Whoever has met more bombs than these is hurried. */
const PATIENT = 5;
const SECONDS = 5;
/** What a gift is, and where coupons come from. */
const TIPS = ['ItemTips', 'VirtualTips', 'ClotheTipsView'];
/** An advert that is left early, or that the shell refuses, says nothing. */
const SILENCE = 3000;

export interface GiftMiniGameAd extends Parts<'GiftMiniGameAdSkin'> {}

/** A bomb: an advert or a coupon buys another choice, else it goes off. */
export class GiftMiniGameAd extends BaseUxView {
  private count = SECONDS;
  private isExploding = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GiftMiniGameAdSkin';
  }

  private get run() {
    return App.getModel('GiftOpenMiniGameModel').gameInfo;
  }
  private get isVoucher(): boolean {
    return App.getModel('AchieveModel').getIsVoucher();
  }
  private get coupons(): number {
    return App.getModel('BagModel').getItemNum(AD_ITEM_ID);
  }

  protected override initUI(): void {
    super.initUI();
    AnchorUtil.setAnchor(this.labSeconds, 0.5);
    this.cboxAd.selected = this.coupons > 0;
    for (const button of [this.btnBomb, this.btnAgain]) this.addEvent(Ev.TOUCH_BEGIN, button, this.chooseAgain);
    this.addTouchEvent(this.btnCancel, this.goOff);
    this.addEvent(Ev.ITEM_TAP, this.list, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
    this.addEvent(NativeJSBridge.CLIENT_SHOW_AD_CALLBACK, NativeJSBridge.dispatcher, this.advertEnded);
    // It comes by itself, where she has just tapped: a finger that is still about must not spend a coupon.
    this.touchChildren = false;
  }

  override showEnd(): void {
    super.showEnd();
    this.touchChildren = true;
  }

  protected override addModelEvents(): void {
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.DEL_ITEM, BagEvents.ADD_ITEMS, BagEvents.UPDATE_ITEMS]) {
      bag.addEventListen(event, this.couponsChanged, this);
    }
  }

  override open(_box?: number): void {
    super.open();
    const model = App.getModel('GiftOpenMiniGameModel');
    this.showCoupons('消耗观影券代替(剩余');
    this.showOffer();
    this.mcFuse.play();
    UxUtils.setList(this.list, runGifts(this.run?.awardIds ?? [], model.hasDoneLv));
    const isHurried = (this.run?.bombCnt ?? 0) > PATIENT;
    this.currentState = isHurried ? 'state2' : 'state1';
    if (isHurried) this.hurry();
  }

  private showOffer(): void {
    const { roundRetryTimes } = GiftGameAwardConfHelp.getGiftGameMiscConf();
    const times = `(每局可重选<font color=#1bae2d>${roundRetryTimes}</font>次)`;
    this.labTimes.textFlow = StringUtils.parseHtmlText(times);
    const { isVoucher } = this;
    this.cboxAd.visible = this.cboxAd.includeInLayout = !isVoucher;
    this.grpItem.visible = this.grpItem.includeInLayout = isVoucher;
    this.btnBomb.icon = isVoucher ? '' : 'kit_json.glyph_play';
    this.btnAgain.skinName = isVoucher ? 'ComBtn2Skin' : 'ComPlayBtnSkin';
    this.btnAgain.icon = 'kit_json.glyph_play_w';
    if (!isVoucher) return;
    const coupon = ItemConfHelp.getItemConf(AD_ITEM_ID);
    this.labName.text = `当前${coupon?.name}`;
    this.imgIcon.source = ItemConfHelp.getItemIcon(coupon, eItemType.ITEM);
    this.labCount.text = `数量：${this.coupons}`;
    this.labCost.text = '1';
  }

  private couponsChanged(): void {
    this.showCoupons('消耗1张观影券替代本次观看(拥有');
    this.labCount.text = `数量：${this.coupons}`;
  }

  private showCoupons(words: string): void {
    const { coupons } = this;
    const color = coupons > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    const markup = `${words}<font color=${color}>${coupons}</font>张)`;
    this.cboxAd.labelDisplay.textFlow = StringUtils.parseHtmlText(markup);
  }

  // ---- five seconds

  private hurry(): void {
    this.count = SECONDS;
    this.labSeconds.alpha = 0;
    this.grpWarning.visible = false;
    App.EffectUtils.startFlicker(this.grpWarning, 500);
    App.TimerMgr.doTimer(1000, 0, this.tick, this);
  }

  private stopHurrying(): void {
    App.TimerMgr.remove(this.tick, this);
    App.EffectUtils.stopFlicker(this.grpWarning);
    this.grpWarning.visible = false;
  }

  /** While she can't answer, because tips cover the question or her line is broken, the fuse waits. */
  private tick(): void {
    if (!App.Session.isConnected || TIPS.some(key => App.ViewMgr.isShow(key))) return;
    const { labSeconds, count } = this;
    if (count === 4) {
      this.grpWarning.visible = true;
      this.labWarning.text = '炸弹即将爆炸!';
    } else if (count === 2) this.labWarning.text = '奖池将会被炸空';
    labSeconds.text = `${count}`;
    Object.assign(labSeconds, { scaleX: 1, scaleY: 1, alpha: 1 });
    Tween.get(labSeconds, { override: true }).to({ scaleX: 1.5, scaleY: 1.5, alpha: 0 }, 300);
    this.count--;
    if (!this.count) this.goOff();
  }

  // ---- another choice

  private chooseAgain(): void {
    if (this.isExploding) return;
    if (this.run?.noRetry) App.TipsCtrl.popTip(App._T.find('PopTips22'));
    else if (this.isVoucher || this.cboxAd.selected) this.payByCoupon();
    else this.watch();
  }

  private payByCoupon(): void {
    if (!this.coupons) {
      App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
      return;
    }
    App.getCtrl('CommCtrl').CUseADCouponItem(AdType.GIFT_GAME_AGAIN, undefined);
    this.leave();
  }

  private watch(): void {
    this.enableAdverts(false);
    this.stopHurrying();
    App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@ad ${AdType.GIFT_GAME_AGAIN}`);
    if (App.DeviceUtils.isLocation) this.leave();
    else App.TimerMgr.doTimer(SILENCE, 1, this.wake, this);
  }

  /** Her finger is still down: when she lifts it there is no button any more that would click. */
  private leave(): void {
    App.SoundMgr.playUIClick();
    this.closeSelf();
  }

  private advertEnded({ data }: EngineEvent): void {
    const { param, result } = data as AdvertEnd;
    if (Number(param[0]) !== AdType.GIFT_GAME_AGAIN || this.isExploding) return;
    if (result) {
      App.getCtrl('GiftOpenMiniGameCtrl').CADFinish(AdType.GIFT_GAME_AGAIN, [`${param[1]}`]);
      this.closeSelf();
      return;
    }
    App.TimerMgr.delayFrame(1, this.wake, this);
    if (this.currentState === 'state2') this.hurry();
  }

  private wake(): void {
    this.enableAdverts(true);
  }

  private enableAdverts(on: boolean): void {
    this.btnBomb.enabled = this.btnAgain.enabled = on;
  }

  // ---- or none

  private goOff(): void {
    if (this.isExploding) return;
    this.isExploding = true;
    this.stopHurrying();
    this.btnCancel.visible = this.btnAgain.visible = false;
    App.TimerMgr.doTimer(100, 1, () => (this.imgBomb.visible = this.mcFuse.visible = false), this);
    explode(this.mcBlast, () => {
      // Asked first, so that nobody goes on with the run when this closes.
      App.getCtrl('GiftOpenMiniGameCtrl').CExit();
      this.closeSelf();
    });
  }

  override destroy(): void {
    App.TimerMgr.removeAll(this);
    super.destroy();
  }
}
