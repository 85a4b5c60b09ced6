import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { ageNotice } from '../documents/ageNotice.ts';

export interface AgeNoticeView extends Parts<'AgeNoticeViewSkin'> {}
/** For whom the game is. */
export class AgeNoticeView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'AgeNoticeViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '信息';
    this.labText.text = ageNotice;
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }
}
