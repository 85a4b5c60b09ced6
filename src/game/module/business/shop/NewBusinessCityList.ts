/*
 * Draws the tab of one shop. New data and a change of state both lead to showChosen, which sets
 * the picture, the glow and the name by level and selection; the red dot follows a few frames
 * later.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Parts } from '#engine';
import { color } from '#engine/skin';
import type { Business } from '#proto/gen/business';

export interface NewBusinessCityList extends Parts<'NewBusinessCityListSkin'> {}

/** The tab of a shop. */
export class NewBusinessCityList extends BaseItemRender<Business> {
  constructor() {
    super();
    this.skinName = 'NewBusinessCityListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.showChosen();
    this.showRed();
  }

  override invalidateState(): void {
    super.invalidateState();
    // The state can change before a shop has been set, and showChosen relies on data.
    if (this._data) this.showChosen();
  }

  private showChosen(): void {
    const { businessId, level } = this._data!;
    const { icon, name } = BusinessConfHelp.getBusinessConf(businessId)!;
    // A shop at level 0 is shown as a lot and without its own name; unselected, its picture begins
    // with lot_ and ends in _normal.
    this.imgIcon.source = `business_view_json.${level ? 'icon' : 'lot'}_${icon}_${this.selected ? 'selected' : 'normal'}`;
    this.imgGlow.visible = this.selected;
    this.labName.text = level ? name : App._T.find('BusinessUpgradeNoName');
    this.labName.textColor = this.selected ? color.white : color.plum[700];
  }

  @delayFrame(3)
  showRed(): void {
    // Checked after the delay, since the data may have been taken away during the three frames.
    if (!this._data) return;
    RedPointUtils.showRedPoint2(this, BusinessConfHelp.getBusinessCityRed(this._data.businessId), 0, 1, 4, 12);
  }
}
