import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { ClothesAhead } from '#avatar/res/ClothesAhead';
import { App } from '#core/App';
import { eLoadingStep } from '#core/eLoadingStep';
import { findClass, needClass } from '#core/findClass';
import type { LoadingCtrl } from './LoadingCtrl.ts';

/** However much is missing then, the player comes in. */
const MAX_PRELOAD_TIME = 10_000;

/** Dresses a figure that nobody sees, so that the player's first one on the screen is complete at once. */
export class OutfitPreload {
  private avatar: AvatarDBEffect | null = null;
  private running = false;

  constructor(private readonly ctrl: LoadingCtrl) {}

  start(): void {
    if (!App.getModel('LoginModel').getActorInfo() || !findClass('AvatarDBEffect')) return this.report(100);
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
    const clothes = model.getSuitClothes(model.data.suitId);
    // With all of them at hand she is dressed in one step.
    ClothesAhead.getInstance().fetch(clothes, (done, total) => {
      if (!this.running) return;
      if (done < total) this.report(Math.max(1, Math.floor((99 * done) / total)));
      else this.dress(clothes);
    });
  }

  private dress(clothes: readonly number[]): void {
    const screen = App.ViewMgr.getView('LoadingView');
    if (!screen) return this.end();
    const data = new (needClass('AvatarDBData'))();
    data.initData({
      dbName: 'body',
      dbType: 1,
      autoClean: false,
      autoPlayEffect: 'idle',
      loopTime: -2,
      bCanClick: false,
    });
    data.setDressByArr(clothes);
    const avatar = new (needClass('AvatarDBEffect'))(data);
    avatar.bShowLoadingBar = avatar.visible = false;
    avatar.on('EVENT_DRESS_COMPLETED', () => this.end());
    this.avatar = screen.addChild(avatar);
  }

  private end(): void {
    if (!this.running) return;
    this.running = false;
    App.TimerMgr.removeAll(this);
    const { avatar } = this;
    this.avatar = null;
    avatar?.removeFromParent();
    avatar?.stopFrame();
    avatar?.recoverDbs();
    this.report(100);
  }

  private report(percent: number): void {
    this.ctrl.setProgress(eLoadingStep.loadingClothes, percent, 100);
  }
}
