/*
 * Shows one suit on a figure with its name below, for the suit id it is opened with, and closes at
 * a tap on the view.
 */
import { SuitFigure } from '#common/dressUp/SuitFigure';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface PassCheckPositionTipsView extends Parts<'PassCheckPositionTipsViewSkin'> {}

/** A suit of the season, on her, until the next tap. */
export class PassCheckPositionTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PassCheckPositionTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.closeSelf);
  }

  override open(suitId: number): void {
    super.open();
    // A suit without a config row gets an empty name instead of an error.
    this.labName.text = ClosetConfHelp.getSuitConf(suitId)?.name ?? '';
    new SuitFigure(this.grpPosition).show(suitId);
  }
}
