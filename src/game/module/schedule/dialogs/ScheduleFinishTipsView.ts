/*
 * Shows the result of a finished trip: picture, time taken, experience gained and the level of its
 * theme. The task passed to open gives the id and the time, and configuration gives the rest.
 * Filling the texts ends with the stamp animation, whose last step lifts the lock that closeSelf
 * checks.
 */
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, type Parts, Tween } from '#engine';
import type { Task } from '#proto/gen/schedule';
import { kindName } from '../themes.ts';
import { showLevel } from './levelLine.ts';

const STAMP = { late: 350, ms: 200, from: 2 };

export interface ScheduleFinishTipsView extends Parts<'ScheduleFinishTipsViewSkin'> {}

/** She is home again: her ticket gets its stamp, and before that nobody leaves. */
export class ScheduleFinishTipsView extends BaseUxView {
  private isStamped = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleFinishTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }

  override open({ id, costTime }: Task): void {
    super.open();
    this.title = App._T.find('TITLE31');
    const trip = ScheduleConfHelp.getScheduleTaskConf(id)!;
    // Experience is looked up by theme and by the exact trip time. A time that matches no row
    // counts as 0.
    const exp = ScheduleConfHelp.getScheduleExpConfs(trip.type).find(({ time }) => time === costTime)?.exp ?? 0;
    const gained = `${kindName(trip.type)}经验：<font color=${ColorUtil.COMMON_BUY_GREEN}>${exp}</font>`;
    this.tile.data = { ...trip, ongoing: 0, recommend: 0 };
    this.labName.text = trip.name;
    this.labTime.text = `本次用时：${costTime}${App._T.find('SEC')}`;
    this.labExp.textFlow = StringUtils.parseHtmlText(gained);
    showLevel(this, trip.type);
    this.stamp();
  }

  /**
   * Touches on the button land here too, and do nothing until the stamp is down, 350 + 200 = 550
   * ms after the animation starts.
   */
  override closeSelf(): void {
    if (this.isStamped) super.closeSelf();
  }

  private stamp(): void {
    const { from, late, ms } = STAMP;
    // Hidden at double size during the wait; it turns visible just as it begins to shrink to 1, so
    // it seems to fall onto the ticket.
    Object.assign(this.imgStamp, { visible: false, scaleX: from, scaleY: from });
    Tween.get<DisplayObject>(this.imgStamp, { override: true })
      .wait(late)
      .set({ visible: true })
      .to({ scaleX: 1, scaleY: 1 }, ms, Ease.quadIn)
      .call(() => {
        this.isStamped = true;
      });
  }
}
