import { showVerdict } from '#common/battle/showVerdict';
import { App } from '#core/App';
import type { Callback } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { MatchTrialBattleTipsRow } from './MatchTrialBattleTipsList.ts';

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
    UxUtils.setList(this.list, rows);
    this.labScore.text = `${requiredPower}`;
    const isOnStage = App.ViewMgr.isShow('StoryBattleSceneView');
    showVerdict(this, passed, isOnStage, () => this.addTouchEvent(this, this.leave));
  }

  private leave(): void {
    const { goOn } = this;
    this.closeSelf();
    goOn?.();
  }
}
