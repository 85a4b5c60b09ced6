import { BaseBattleManager } from '#common/battle/BaseBattleManager';
import { eArenaBattleStep } from '#common/battle/steps';
import type { CallFunc } from '#core/CallFunc';
import type { Group } from '#engine';

/** Leads through a contest of two players. */
export class ArenaBattleManager extends BaseBattleManager {
  /** The callback runs at once: the place to wait for the steps that come. */
  override createBattle(window: Group, callback: CallFunc | null = null): void {
    super.createBattle(window);
    if (callback) this.addEventStepChange(eArenaBattleStep.Create, callback);
    this.curState(eArenaBattleStep.Create);
  }
}
