/*
 * Shows a newly opened trip as a grey picture over which the coloured one is uncovered from left
 * to right. Both pictures share one source, and a tween widens the clip of the upper one.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { ScheduleTaskConf } from '#config/rows/schedule';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { Ease, type Parts, Tween } from '#engine';
import { tilePicture } from '../themes.ts';

const COLOURING = 300;

export interface ScheduleNewList extends Parts<'ScheduleNewListSkin'> {}

/** A trip that has just opened: colour runs into its picture. */
export class ScheduleNewList extends BaseItemRender<ScheduleTaskConf> {
  constructor() {
    super();
    this.skinName = 'ScheduleNewListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    this.imgGrey.source = this.imgTrip.source = tilePicture(this._data.id);
    this.labName.text = this._data.name;
    ShaderUtil.setGray(this.imgGrey, true, ShaderUtil.GRAY_FILTERS1);
    const { width, height } = this.imgTrip;
    // The tween runs on this plain object, and show copies its width into a fresh clip at each
    // change. The first call hides the colour before the 300 ms wait begins.
    const colour = { width: 0 };
    const show = () => {
      this.imgTrip.clip = { x: 0, y: 0, width: colour.width, height };
    };
    show();
    Tween.get(colour, { onChange: show }).wait(COLOURING).to({ width }, COLOURING, Ease.quadOut);
  }
}
