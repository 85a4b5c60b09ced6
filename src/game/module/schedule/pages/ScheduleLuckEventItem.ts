/*
 * Draws an album event on top of what ScheduleTripItem does: it adds the picture and name of the
 * trip, and greys the picture until the event has been seen.
 */
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import type { Parts } from '#engine';
import { tilePicture } from '../themes.ts';
import { isSeen, ScheduleTripItem } from './ScheduleTripItem.ts';

export interface ScheduleLuckEventItem extends Parts<'ScheduleLuckEventItemSkin'> {}

/** A picture in the album. */
export class ScheduleLuckEventItem extends ScheduleTripItem {
  protected override initSkin(): void {
    this.skinName = 'ScheduleLuckEventItemSkin';
  }

  protected override dataChanged(): void {
    // Has to come first, as it writes its own shorter mask into labTitle, which is replaced below.
    super.dataChanged();
    const event = this._data;
    if (!event) return;
    this.imgTrip.source = tilePicture(event.taskId);
    this.labTrip.text = ScheduleConfHelp.getTaskConfByEventId(event.id)?.name ?? '';
    if (!isSeen(event)) this.labTitle.text = '??????????';
    ShaderUtil.setGray(this.imgTrip, !isSeen(event), ShaderUtil.GRAY_FILTERS1);
  }
}
