import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { Group } from '#engine';
import { BaseBattleManager } from './BaseBattleManager.ts';
import { BattleScreenShow } from './BattleScreenShow.ts';
import { CURTAIN } from './curtain.ts';
import { eStoryBattleStep } from './steps.ts';

const { show_screen_begin, screen_close, show_screen_end } = eStoryBattleStep;

/** Hides a change of windows: the curtain closes over a layer, the callback changes them, and it opens again. */
export class ViewPassEffectManager extends BaseBattleManager {
  private show: BattleScreenShow | null = null;

  override createBattle(layer: Group, whenCovered: CallFunc | null = null): void {
    super.createBattle(layer);
    this.show ??= new BattleScreenShow(this);
    const { show } = this;
    // Nothing beneath is tapped meanwhile.
    show.touchEnabled = true;
    layer.addChild(show);
    const on = (step: eStoryBattleStep, then: () => void) => this.addEventStepChange(step, new CallFunc(then, this));
    on(show_screen_begin, () => show.playOpenCloseScreen(App.StageUtils.getWidth() / 2, 600));
    on(screen_close, () => {
      whenCovered?.exe();
      show.playEnd();
    });
    on(show_screen_end, () => {
      show.removeFromParent();
      this.show = null;
    });
    show.playCloseScreen(CURTAIN);
  }
}
