import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { App } from '#core/App';
import { CommonUtils } from '#core/utils/CommonUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

const EFFECTS = ['fenxi_2', 'fenxi_3', 'fenxi_4', 'fenxi_5', 'fenxi_6'];
const LAST = 'fenxi_5';
/** Nobody waits longer for an effect that doesn't come. */
const PATIENCE = 4000;

export interface NewBusinessRecommendAnimTipsView extends Parts<'NewBusinessRecommendAnimTipsViewSkin'> {}

/** The public is asked what it likes. The window closes by itself. */
export class NewBusinessRecommendAnimTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessRecommendAnimTipsViewSkin';
  }

  override open(): void {
    super.open();
    for (const name of EFFECTS) {
      const ended = name === LAST ? this.closeSelf : null;
      const effect = this.grpEff.addChild(new CommonDBEffect(CommonUtils.getDBEffectData(name, ended, this)));
      effect.scaleX = effect.scaleY = 2;
      effect.play('effect', 1);
    }
    App.TimerMgr.doTimer(PATIENCE, 1, this.closeSelf, this);
  }
}
