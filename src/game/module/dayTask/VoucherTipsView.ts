import { AchieveEvents } from '#common/events/AchieveEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { AD_ITEM_ID } from '#config/AdType';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Label, Parts } from '#engine';
import { stagesReached } from './stagesReached.ts';

/** The bar: its length, the place of the first coupon, and from one to the next. */
const [LENGTH, FIRST, STEP] = [458, 92.5, 122];

export interface VoucherTipsView extends Parts<'VoucherTipsViewSkin'> {}

/** Coupons in place of adverts, for the points of the day. */
export class VoucherTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'VoucherTipsViewSkin';
    this.progress.maximum = LENGTH;
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '领福利券';
    this.addTouchEvent(this.btnAll, () => App.getCtrl('AchieveCtrl').CActorVoucherAward(0));
    this.addTouchEvent(this.btnJump, () => {
      GameWinManager.setWinID(SystemInfo.DAY_TASK);
      this.closeSelf();
    });
    for (const [i, { slot }] of this.slots.entries()) this.addTouchEvent(slot, () => this.touchSlot(i));
  }

  protected override addModelEvents(): void {
    App.getModel('AchieveModel').addEventListen(AchieveEvents.ACTOR_VOUCHER, this.show, this, true);
  }

  private get slots() {
    return [1, 2, 3, 4].map(n => ({
      slot: this.part<SlotItem>(`slot${n}`)!,
      label: this.part<Label>(`labNeed${n}`)!,
    }));
  }

  private show(): void {
    const activity = App.getModel('DayTaskModel').getAllActivity();
    const rows = DayTaskConfHelp.getVoucherConfs();
    const needs = rows.map(({ exp }) => exp);
    for (const [i, { slot, label }] of this.slots.entries()) {
      const { exp, voucherNum } = rows[i]!;
      slot.data = { type: eItemType.ITEM, id: AD_ITEM_ID, count: voucherNum };
      label.text = `${exp}`;
      RedPointUtils.showRedPoint2(slot, this.isReady(i), 0, 0.7);
      slot.part('imgGx')!.visible = !this.isLeft(i);
    }
    const { reached, fraction } = stagesReached(activity, needs);
    this.progress.value = reached ? FIRST + STEP * (reached + fraction - 1) : FIRST * fraction;
    this.labExp.text = `${activity}/${needs.at(-1) ?? 0}`;
    this.btnAll.enabled = DayTaskConfHelp.getVoucherRed();
  }

  private isLeft(place: number): boolean {
    return App.getModel('AchieveModel').getVoucherIsAwarded(DayTaskConfHelp.getVoucherConfs()[place]!.id);
  }

  private isReady(place: number): boolean {
    const { exp } = DayTaskConfHelp.getVoucherConfs()[place]!;
    return App.getModel('DayTaskModel').getAllActivity() >= exp && this.isLeft(place);
  }

  private touchSlot(place: number): void {
    if (this.isReady(place)) App.getCtrl('AchieveCtrl').CActorVoucherAward(place + 1);
    else this.slots[place]!.slot.popupItemTips();
  }
}
