/*
 * Offers two ways to more trips, each with its own limit: an advertisement, which a coupon can
 * replace, or diamonds. Price, limits and the number of trips per exchange come from one
 * configuration row, the counts already used from the schedule model. The touch handlers check
 * limit and means, then send a request without counting anything here. The two lines of remaining
 * exchanges are written by showCounts, which listens for SCHEDULE_INFO_CHANGE.
 */
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { eChat } from '#config/chatTypes';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { eItemType } from '#config/itemTypes';
import type { ScheduleMiscConf } from '#config/rows/schedule';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface ScheduleCountAdView extends Parts<'ScheduleCountAdViewSkin'> {}

/** More trips today, for diamonds or for a film. */
export class ScheduleCountAdView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleCountAdViewSkin';
  }

  private get conf(): ScheduleMiscConf {
    return ScheduleConfHelp.getScheduleMiscConf()!;
  }

  /**
   * Both the button label and the check in buy read this, so what she sees is what she is measured
   * against. The first cost entry must exist; further ones are ignored.
   */
  private get price(): number {
    return this.conf.exchangeCost[0]!.count;
  }

  private get coupons(): number {
    return App.getModel('BagModel').getItemNum(AD_ITEM_ID);
  }

  /** How often she has exchanged today. */
  private get used(): { free: number; paid: number } {
    // Without schedule data both counts fall back to 0, which leaves the full allowance.
    const { freeExchangeCnt = 0, costExchangeCnt = 0 } = App.getModel('ScheduleModel').getScheduleData() ?? {};
    return { free: freeExchangeCnt, paid: costExchangeCnt };
  }

  protected override initUI(): void {
    super.initUI();
    this.cboxAd.selected = true;
    this.addTouchEvent(this.btnAd, this.watch);
    this.addTouchEvent(this.btnBuy, this.buy);
  }

  override open(): void {
    super.open();
    this.title = App._T.find('TITLE30');
    this.labDis.text = `可选择观看视频或消耗紫钻兑换行程次数${this.conf.exchangeTaskNum}次`;
    this.btnBuy.label = String(this.price);
    this.cboxAd.label = `消耗观影券代替(剩余${this.coupons}张)`;
  }

  protected override addModelEvents(): void {
    App.getModel('ScheduleModel').addEventListen(ScheduleEvents.SCHEDULE_INFO_CHANGE, this.showCounts, this, true);
  }

  private showCounts(): void {
    const { used, conf } = this;
    // With a limit of 3 and 1 used, the line reads 2/3 and the colour is asked for with true; at 3
    // used it reads 0/3 and the colour is asked for with false.
    const line = (count: number, most: number) => {
      const color = ColorUtil.getConditionColor1(count < most);
      return StringUtils.parseHtmlText(`剩余兑换次数<font color=${color}>${most - count}</font>/${most}次`);
    };
    this.labPaid.textFlow = line(used.paid, conf.costExchangeMax);
    this.labFree.textFlow = line(used.free, conf.freeExchangeMax);
  }

  private watch(): void {
    if (this.used.free >= this.conf.freeExchangeMax) return App.TipsCtrl.popTip(App._T.find('PopTips38'));
    // The box starts ticked, so the advertisement is asked for only after she unticks it.
    if (!this.cboxAd.selected) App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@ad ${AdType.TRIPS}`);
    else if (this.coupons) App.getCtrl('CommCtrl').CUseADCouponItem(AdType.TRIPS);
    else {
      // Ticked but with 0 coupons: she is shown the coupon item instead, and the early return
      // keeps this window open behind it.
      App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
      return;
    }
    this.closeSelf();
  }

  private buy(): void {
    const diamonds = Number(App.getModel('RoleModel').attrValue(AttrEnum.diamond));
    // The limit comes before the money, so whoever lacks both hears about the limit. Having
    // exactly the price is enough. The window stays open after the request.
    if (this.used.paid >= this.conf.costExchangeMax) App.TipsCtrl.popTip(App._T.find('PopTips23'));
    else if (diamonds < this.price) App.TipsCtrl.popTip(App._T.find('PopTips39'));
    else App.getCtrl('ScheduleCtrl').CExchangeTaskTimes();
  }
}
