/*
 * Draws one trip as a tile whose skin state follows from the trip data and the schedule model. New
 * data refreshes the state, then sets picture, ongoing mark and veil to suit it.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { TripEntry } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import { tilePicture } from '../themes.ts';

export interface ScheduleTripList extends Parts<'ScheduleTripListSkin'> {}

/** The picture of a trip, with what there is to know before she chooses it. */
export class ScheduleTripList extends BaseItemRender<TripEntry> {
  constructor() {
    super();
    this.initSkin();
    this.touchChildren = false;
  }

  protected initSkin(): void {
    this.skinName = 'ScheduleTripListSkin';
  }

  /**
   * The recommended mark is tested first and so hides a lock. After it a truthy getIsLock gives
   * 'normal'; a falsy one, or no data, gives 'lock'.
   */
  override getCurrentState(): string {
    if (this._data?.recommend) return 'recommend';
    return this._data && App.getModel('ScheduleModel').getIsLock(this._data.id) ? 'normal' : 'lock';
  }

  override set selected(value: boolean) {
    super.selected = value;
    this.imgSelected.visible = value;
  }
  /**
   * A setter overridden alone would leave reads undefined, so the getter has to be repeated beside
   * it.
   */
  override get selected(): boolean {
    return super.selected;
  }

  protected override dataChanged(): void {
    const trip = this._data;
    if (!trip) return;
    this.invalidateState();
    const isLocked = this.getCurrentState() === 'lock';
    this.imgTrip.source = tilePicture(trip.id);
    this.imgTrip.visible = !isLocked;
    this.grpOngoing.visible = Boolean(trip.ongoing);
    this.imgDim.visible = Boolean(trip.ongoing) || isLocked;
  }
}
