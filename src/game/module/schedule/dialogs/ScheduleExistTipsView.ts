/*
 * Tells her that she is on the chosen trip already and shows which one. The caller passes the trip
 * to open, which fills the tile and the name; the button just closes.
 */
import type { TripEntry } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface ScheduleExistTipsView extends Parts<'ScheduleExistTipsViewSkin'> {}

/** She is on that trip already. */
export class ScheduleExistTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleExistTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }

  override open(trip: TripEntry): void {
    super.open();
    this.title = App._T.find('TITLE1');
    // A copy with both marks cleared, so the tile shows neither the ongoing veil nor the
    // recommended flag, and the caller's entry keeps its own values.
    this.tile.data = { ...trip, ongoing: 0, recommend: 0 };
    this.labName.text = trip.name;
  }
}
