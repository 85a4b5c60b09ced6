import { shopTips } from '#common/shopTips';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface TimeSpeedUpTipsView extends Parts<'TimeSpeedUpTipsViewSkin'> {}

/** Tells how long something still takes. Its close callback finishes it early. */
export class TimeSpeedUpTipsView extends BaseUxView {
  private end = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TimeSpeedUpTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.speedUp);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  override open(end: number): void {
    super.open();
    this.end = end;
    this.tick();
    App.TimerMgr.remove(this.tick, this);
    App.TimerMgr.doTimer(DateUtils.MS_PER_SECOND, 0, this.tick, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
    this.closeCb?.free();
  }

  private tick(): void {
    const left = DateUtils.getLeftTime(DateUtils.formatClientTime(this.end));
    const seconds = Math.max(0, left) / DateUtils.MS_PER_SECOND;
    this.labTime.text = App.DateUtils.getFormatBySecond(seconds, TimeFormat.WIDE);
  }

  private speedUp(): void {
    const { closeCb } = this;
    this.closeCb = null;
    this.closeSelf();
    if (closeCb) shopTips(this.end, closeCb);
  }
}
