import { App } from '#core/App';
import type { Callback } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeIn } from '#core/windows/fadeOut';
import { type Group, type Parts, Tween } from '#engine';
import type { MatchTrialBattleTipsRow } from './MatchTrialBattleTipsList.ts';

const LIGHT = 300;

export interface MatchTrialBattleTipsView extends Parts<'PVEResuleTipsViewSkin'> {}

/** Tells how a contest against a given score has ended. A tap closes it, and whoever has opened it goes on. */
export class MatchTrialBattleTipsView extends BaseUxView {
  private goOn: (() => void) | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PVEResuleTipsViewSkin';
  }

  override open(
    passed: boolean,
    rows: readonly MatchTrialBattleTipsRow[],
    requiredPower: number,
    goOn?: Callback | null,
    receiver?: unknown,
  ): void {
    super.open();
    this.goOn = goOn ? () => goOn.call(receiver) : null;
    // On the stage she stands there herself.
    this.grpAlone.visible = !App.ViewMgr.isShow('StoryBattleSceneView');
    this.imgYuan.source = passed ? 'icon_yuan_cg_png' : 'icon_yuan_sb_png';
    this.imgResult.source = passed ? 'pve_icon_tzcg_png' : 'pve_icon_tzsb_png';
    UxUtils.setList(this.list, rows);
    this.labScore.text = `${requiredPower}`;
    if (passed) this.effWin.play();
    fadeIn(this.imgYuan, LIGHT);
    Tween.get(Object.assign(this.grpResult, { alpha: 0 }), { override: true })
      .to({ alpha: 1 }, 500)
      .call(() => this.addTouchEvent(this, this.leave));
  }

  private leave(): void {
    const { goOn } = this;
    this.closeSelf();
    goOn?.();
  }
}
