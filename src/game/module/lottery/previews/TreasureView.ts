import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface TreasureView extends Parts<'TreasureViewSkin'> {}

/** The treasures of a pool, by suits and by stars. */
export class TreasureView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TreasureViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE20');
    this.addTouchEvent(this.eBackBtn, this.closeSelf);
  }

  override open(library = 1): void {
    super.open();
    const groups = [...WishConfHelp.getTreasureConfigs(library)].sort((a, b) => a.treasure - b.treasure);
    UxUtils.setList(this.list, groups);
  }
}
