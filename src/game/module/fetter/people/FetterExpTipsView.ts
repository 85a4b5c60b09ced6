import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface FetterExpTipsView extends Parts<'FetterExpTipsViewSkin'> {}

/** The gift of the day has pleased her favourite too. */
export class FetterExpTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FetterExpTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.eOneBtn, this.closeSelf);
  }

  override open(name: string, points: number): void {
    super.open();
    this.title = '每日好礼';
    this.labName.text = name;
    this.eTips.text = `+${points}`;
  }
}
