import { BaseBattleManager } from '#common/battle/BaseBattleManager';
import { BattleScreenShow } from '#common/battle/BattleScreenShow';
import { eStoryBattleStep } from '#common/battle/steps';
import type { CallFunc } from '#core/CallFunc';
import type { Group } from '#engine';

/** Leads through a contest that the player fights alone. Its curtain serves one contest after the other. */
export class StoryBattleManager extends BaseBattleManager {
  battleScreenShow: BattleScreenShow | null = null;

  /** The callback runs at once: the place to wait for the steps that come. */
  override createBattle(window: Group, callback: CallFunc | null = null): void {
    super.createBattle(window);
    this.battleScreenShow ??= new BattleScreenShow(this);
    this.battleScreenShow.reset();
    window.addChild(this.battleScreenShow);
    if (callback) this.addEventStepChange(eStoryBattleStep.Create, callback);
    this.curState(eStoryBattleStep.Create);
  }

  /** The curtain outlives the window that it hangs in. */
  override exit(): void {
    super.exit();
    this.battleScreenShow?.removeFromParent();
  }
}
