/*
 * A notice with nothing to decide: the OK button closes it, and its message is fixed in the skin,
 * so the title is the one text set from code.
 */
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface ScheduleBuyChallengeTipsView extends Parts<'ScheduleBuyChallengeTipsViewSkin'> {}

/** No more trips today. */
export class ScheduleBuyChallengeTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleBuyChallengeTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE30');
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }
}
