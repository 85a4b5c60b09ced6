import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import type { OutfitPlan } from '../Outfit.ts';
import { missingCard } from './planCards.ts';

export interface DressUpPlanItemRenderSkin extends Parts<'DressUpViewPlanListSkin'> {}

/** A saved outfit that the player may turn to. */
export class DressUpPlanItemRenderSkin extends BaseItemRender<OutfitPlan> {
  constructor() {
    super();
    this.skinName = 'DressUpViewPlanListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, suitName } = this._data;
    const card = missingCard(id);
    this.labName.text = card ? `${card}特权激活` : suitName || DressUpConfHelp.getPlanName(id);
    this.imgLock.visible = App.getModel('DressUpModel').data?.suitId === id;
  }
}
