/*
 * Lets her leaf through the seen events of one trip, by arrow or by swipe. The id passed to open
 * selects the trip and the first card, and index then marks the place in the filtered list. Arrows
 * and swipes meet in turn, which fills the hidden card, has the PageTurner swap the two and brings
 * arrows and page number up to date.
 */
import { PageTurner } from '#common/widgets/tabs/PageTurner';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleEventConf } from '#config/rows/schedule';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts, type StageTouch } from '#engine';
import { isSeen } from '../pages/ScheduleTripItem.ts';

/** A finger that has moved further turns the page. */
const SWIPE = 50;

export interface ScheduleLuckTaskTipsView extends Parts<'ScheduleLuckTaskSkin'> {}

/** The cards that a trip has brought so far. */
export class ScheduleLuckTaskTipsView extends BaseUxView {
  private events: ScheduleEventConf[] = [];
  private index = 0;
  /** NaN while no finger has come down here: one that ends here may have opened the window. */
  private pressedAt = Number.NaN;
  private readonly pages: PageTurner<ScheduleLuckTaskTipsView['card']>;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleLuckTaskSkin';
    // The turner gets both cards from the skin, so skinName has to be set first.
    this.pages = new PageTurner(this.card, this.cardNext);
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnLeft, () => this.turn(-1));
    this.addTouchEvent(this.btnRight, () => this.turn(1));
    this.addEvent(Ev.TOUCH_BEGIN, this.grpCards, ({ stageX }: StageTouch) => {
      this.pressedAt = stageX;
    });
    // A finger may leave the cards before it lifts, and that has to end the swipe as well.
    for (const type of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE]) this.addEvent(type, this.grpCards, this.released);
  }

  override open(eventId: number): void {
    super.open();
    const trip = ScheduleConfHelp.getEventConf(eventId)?.taskId ?? 0;
    this.events = App.getModel('ScheduleModel').getUnlockEvents(trip).filter(isSeen);
    // An event that isn't among the seen ones gives -1, which becomes the first card.
    this.index = Math.max(
      0,
      this.events.findIndex(({ id }) => id === eventId),
    );
    this.pages.shown.data = this.events[this.index] ?? null;
    this.pages.shown.unfold();
    this.showArrows();
  }

  private released({ stageX }: StageTouch): void {
    const moved = stageX - this.pressedAt;
    this.pressedAt = Number.NaN;
    // From 400 to 340 is -60, which goes one card forward; 50 or less does nothing. Without a
    // press the difference is NaN, and no comparison with NaN holds.
    if (Math.abs(moved) > SWIPE) this.turn(moved > 0 ? -1 : 1);
  }

  private turn(step: -1 | 1): void {
    const next = this.events[this.index + step];
    // Past either end there is no event. During a turn the request is dropped, so index can't run
    // ahead of the card on screen.
    if (!next || this.pages.isTurning) return;
    this.index += step;
    this.pages.next.data = next;
    this.pages.turn(step);
    this.showArrows();
  }

  private showArrows(): void {
    this.btnLeft.visible = this.index > 0;
    this.btnRight.visible = this.index < this.events.length - 1;
    // With one event or none the page number is hidden, so a text such as 1/0 isn't seen.
    this.labPage.visible = this.events.length > 1;
    this.labPage.text = `${this.index + 1}/${this.events.length}`;
  }
}
