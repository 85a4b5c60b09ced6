import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import type { Parts } from '#engine';

export interface BeginnerDay extends Parts<'BeginnerDaySkin'> {}

/** One of the days of the first week; those to come are closed. */
export class BeginnerDay extends BaseItemRender<number> {
  constructor() {
    super();
    this.touchChildren = false;
    this.skinName = 'BeginnerDaySkin';
  }

  protected override dataChanged(): void {
    const day = this._data;
    if (day === null) return;
    this.name = `day_${day}`;
    this.labDay.text = `${day}`;
    this.imgRed.visible = BeginnerTaskConfHelp.getQuestDayRed(day);
    this.invalidateState();
  }

  override getCurrentState(): string {
    const isClosed = (this._data ?? 0) > BeginnerTaskConfHelp.getBeginnerQuestDay();
    return isClosed ? 'disabled' : super.getCurrentState();
  }
}
