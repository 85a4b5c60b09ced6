import { bob } from '#common/bob';
import { buyForMoney } from '#common/buy/payment';
import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { TimeLimitGiftConfHelp } from '#config/helpers/TimeLimitGiftConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { type DisplayObject, Ease, Ev, type Group, type ItemTap, type Parts, type StageTouch, Tween } from '#engine';
import { size } from '#engine/skin';
import type { STimeLimitGift_Gift } from '#proto/gen/actor';

const COMING = 200;
/** A coach rolls so far, and so long, to be out of sight. */
const ROAD = { x: 840, ms: 200 };
const SPELL = 300;
/** Below the time; in its place where there is none. */
const LINE = { below: 381, alone: 350 };
const SECONDS_A_TURN = { hour: 12 * 3600, minute: 3600 };

export interface TimeLimitGiftTipsView extends Parts<'TimeLimitGiftTipsViewSkin'> {}

/** A pumpkin coach under the moon's clock: gifts for money, one a coach, some of which end at twelve. */
export class TimeLimitGiftTipsView extends BaseUxView {
  protected override lowest = size.stage.h;
  private index = 0;
  /** What the coach holds. The buyer gets what she sees, also while the next one is on its way. */
  private gift: STimeLimitGift_Gift | undefined;
  private isEnchanted = true;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TimeLimitGiftTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.validateNow();
    bob(this.btnLeft, -1);
    bob(this.btnRight, 1);
    for (const button of [this.btnLeft, this.btnRight, this.btnBuy]) this.addTouchEvent(button, this.onTouchEvent);
    this.addEvent(Ev.ITEM_TAP, this.list, this.onTabClick);
  }

  override open(page?: number): void {
    super.open();
    const model = App.getModel('TimeLimitGiftModel');
    this.index = page !== undefined && page >= 0 ? page : this.startPage;
    App.getModel('SettingModel').setTimeLimitGiftRedTime({});
    model.setDispatch();
    model.addEventListen(TimeLimitGiftEvents.ACTOR_TIME_LIMIT_GIFT_CHANGE, this.updateInfo, this, true);
  }

  override showAction(): void {
    this.alpha = 0;
    Tween.get<DisplayObject>(this, { override: true }).to({ alpha: 1 }, COMING);
    super.showAction(VIEW_ACTION_SCALE);
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
    if (this.gift) App.getModel('TimeLimitGiftModel').setCloseId(this.gift.id);
  }

  /** That of the newest gift that she hasn't seen, else where she was. */
  private get startPage(): number {
    const model = App.getModel('TimeLimitGiftModel');
    const unseen = TimeLimitGiftConfHelp.getIsRed() ? App.getModel('SettingModel').getTimeLimitGiftRedTime().id : 0;
    const pages = [unseen, model.getCloseId()].map(id => model.getGifts().findIndex(gift => gift.id === id));
    return pages.find(page => page >= 0) ?? 0;
  }

  // ---- the coach

  private updateInfo(): void {
    const isOver = this.gift && !TimeLimitGiftConfHelp.isActive(this.gift.endTime);
    if (isOver) return this.breakSpell();
    if (!this.initInfo()) return this.closeSelf();
    this.initTime();
  }

  /** False when there is nothing left to show. */
  private initInfo(): boolean {
    const gifts = App.getModel('TimeLimitGiftModel').getGifts();
    this.index = Math.min(this.index, gifts.length - 1);
    this.gift = gifts[this.index];
    const row = TimeLimitGiftConfHelp.getTimeLimitGiftConf(this.gift?.id ?? 0);
    if (!this.gift || !row) return false;
    const money = WeifareConfHelp.getChargeConf(row.chargeId)?.money ?? 0;
    this.imgTitle.source = row.icon;
    this.labDes.text = row.des;
    this.btnBuy.label = `￥${money} 元`;
    this.labExp.text = `购买可获得${money * WeifareConfHelp.getChargeMiscConf().moneyToVipExp}充值经验`;
    this.labMoney.text = `原价：${row.money}元`;
    this.lineMoney.visible = row.money > money;
    this.grpTime.visible = this.grpHands.visible = this.gift.endTime > 0;
    this.labDes.y = this.grpTime.visible ? LINE.below : LINE.alone;
    this.btnLeft.visible = this.index > 0;
    this.btnRight.visible = this.index < gifts.length - 1;
    UxUtils.setList(this.list, row.awards);
    return true;
  }

  private initTime(): void {
    App.TimerMgr.remove(this.updateTime, this);
    if (!this.gift?.endTime) return;
    App.TimerMgr.doTimer(1000, 0, this.updateTime, this);
    this.updateTime();
  }

  private updateTime(): void {
    const left = (DateUtils.formatClientTime(this.gift!.endTime) - App.GameLogic.serverTime) / 1000;
    if (left > 0) return this.setTime(left);
    App.TimerMgr.remove(this.updateTime, this);
    this.updateInfo();
  }

  /** The hands show how long it is until twelve. */
  private setTime(seconds: number): void {
    this.labTime.text = App.DateUtils.getFormatBySecond(seconds, TimeFormat.DAYS_OR_HOURS);
    this.imgHour.rotation = -(360 * seconds) / SECONDS_A_TURN.hour;
    this.imgMinute.rotation = -(360 * seconds) / SECONDS_A_TURN.minute;
  }

  /** Time is up: it is a pumpkin again. Then comes the next one, if there is any. */
  private breakSpell(): void {
    if (!this.isEnchanted) return;
    this.isEnchanted = false;
    this.btnBuy.enabled = false;
    this.imgPumpkin.visible = true;
    Tween.get<DisplayObject>(this.imgPumpkin, { override: true }).set({ alpha: 0 }).to({ alpha: 1 }, SPELL);
    Tween.get<DisplayObject>(this.grpGift, { override: true })
      .to({ scaleX: 0.3, scaleY: 0.3, alpha: 0 }, SPELL, Ease.quadIn)
      .wait(SPELL)
      .call(this.enchant, this);
  }

  private enchant(): void {
    this.isEnchanted = this.btnBuy.enabled = true;
    this.imgPumpkin.visible = false;
    Object.assign(this.grpGift, { scaleX: 1, scaleY: 1, alpha: 1 });
    this.gift = undefined;
    this.updateInfo();
  }

  // ---- taps

  private onTouchEvent({ currentTarget }: StageTouch): void {
    if (!this.isEnchanted) return;
    if (currentTarget === this.btnLeft) this.turn(-1);
    else if (currentTarget === this.btnRight) this.turn(1);
    else this.buy();
  }

  private buy(): void {
    const row = TimeLimitGiftConfHelp.getTimeLimitGiftConf(this.gift?.id ?? 0);
    if (row) buyForMoney(row.chargeId);
    this.updateInfo();
  }

  /** One coach rolls out, the next one rolls in. */
  private turn(step: 1 | -1): void {
    const next = this.index + step;
    if (next < 0 || next >= App.getModel('TimeLimitGiftModel').getGifts().length) return;
    this.index = next;
    Tween.get<DisplayObject>(this.grpCoach, { override: true })
      .to({ x: -step * ROAD.x }, ROAD.ms, Ease.quadIn)
      .call(this.updateInfo, this)
      .set({ x: step * ROAD.x })
      .to({ x: 0 }, ROAD.ms, Ease.quadOut);
  }

  private onTabClick({ row }: ItemTap): void {
    (row as SlotItem).popupItemTips();
  }
}
