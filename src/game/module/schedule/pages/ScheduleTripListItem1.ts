/*
 * Draws one line of the notice for a closed trip: a trip to be made first, and how many times
 * more.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';
import { tilePicture } from '../themes.ts';
import { type Requirement, requirementText } from './ScheduleTripListItem.ts';

export interface ScheduleTripListItem1 extends Parts<'ScheduleTripListItem1Skin'> {}

/** What a closed trip waits for. */
export class ScheduleTripListItem1 extends BaseItemRender<Requirement> {
  constructor() {
    super();
    this.skinName = 'ScheduleTripListItem1Skin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    // before is the id of the trip still to be made, not of the closed one that waits for it.
    this.imgTrip.source = tilePicture(this._data.before);
    this.labName.text = `完成${requirementText(this._data)}`;
  }
}
