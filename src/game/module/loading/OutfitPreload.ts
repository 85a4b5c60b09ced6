import { ClothesAhead } from '#avatar/res/ClothesAhead';
import { App } from '#core/App';
import { eLoadingStep } from '#core/start/eLoadingStep';
import type { LoadingCtrl } from './LoadingCtrl.ts';

/** However much is missing then, the player comes in. */
const MAX_PRELOAD_TIME = 10_000;

/** Brings what she wears, so that the player's first figure on the screen is complete at once. */
export class OutfitPreload {
  private running = false;

  constructor(private readonly ctrl: LoadingCtrl) {}

  start(): void {
    if (!App.getModel('LoginModel').getActorInfo()) return this.report(100);
    this.running = true;
    this.report(1);
    App.TimerMgr.doTimer(1, 0, this.lookForOutfit, this);
    App.TimerMgr.doTimer(MAX_PRELOAD_TIME, 1, this.end, this);
  }

  /** The outfit comes with what the server tells at the entry. */
  private lookForOutfit(): void {
    const model = App.getModel('DressUpModel');
    if (!model.data) return;
    App.TimerMgr.remove(this.lookForOutfit, this);
    ClothesAhead.getInstance().fetch(model.getSuitClothes(model.data.suitId), (done, total) => {
      if (done === total) this.end();
      else if (this.running) this.report(Math.max(1, Math.floor((100 * done) / total)));
    });
  }

  private end(): void {
    if (!this.running) return;
    this.stop();
    this.report(100);
  }

  /** Nothing more is heard of it. */
  stop(): void {
    this.running = false;
    App.TimerMgr.removeAll(this);
  }

  private report(percent: number): void {
    this.ctrl.setProgress(eLoadingStep.loadingClothes, percent, 100);
  }
}
