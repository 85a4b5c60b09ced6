import { ClothesAhead } from '#avatar/res/ClothesAhead';
import { ConfigUtil } from '#config/ConfigUtil';
import { App } from '#core/App';
import { BaseController } from '#core/ctrl/BaseController';
import { eLoadingStep } from '#core/start/eLoadingStep';
import { laterScript, MAIN_SCRIPT } from '#core/start/laterScript';
import { reloadPage } from '#engine/host/page';
import { LoadingModel } from './LoadingModel.ts';
import { OutfitPreload } from './OutfitPreload.ts';

declare module '#core/App' {
  interface Ctrls {
    LoadingCtrl: LoadingCtrl;
  }
}

/** How long the steps take at least whose progress nobody can measure. */
const UNZIP_WAIT_TIME = 1000;
const LOADING_WAIT_TIME = 1000;
const TICKS = 10;
/** Between two looks whether the main screen's script has come. */
const LOOK = 50;
/**
 * When nothing arrives for so long, the player is asked to try again. Then what is on its way begins anew: on a slow line
 * the largest file alone takes half a minute.
 */
const PATIENCE = 60_000;

/** Reports the steps from the start to the main screen, one after the other. */
export class LoadingCtrl extends BaseController<LoadingModel> {
  private step = eLoadingStep.notSet;
  private progress = 0;
  private totalProgress = TICKS;
  private readonly outfit = new OutfitPreload(this);

  constructor() {
    super();
    new LoadingModel(this);
    App.MessageCenter.addListener(ConfigUtil.EVENT_ERROR, () => this.fail(() => App._C.init()), this);
  }

  /** A step that has come to its end leads to the next one. */
  setProgress(step: eLoadingStep, current: number, total: number): void {
    this.step = step;
    this.getModel().progressInfo = { loadingStep: step, curNum: current, totalNum: total };
    this.watch(current < total);
    if (current === total) this.complete(step);
  }

  private complete(step: eLoadingStep): void {
    if (step === eLoadingStep.loadingGameCfg) {
      // One more than the ticks: the last is for the tables, when they are decoded.
      this.startFakerProgress(eLoadingStep.unZip, UNZIP_WAIT_TIME / TICKS, TICKS, TICKS + 1);
    } else if (step === eLoadingStep.loadingMainUiRes) {
      ClothesAhead.getInstance().fetchBody();
      this.outfit.start();
    } else if (step === eLoadingStep.loadingClothes) {
      this.watch(true);
      this.awaitMainScript();
    }
    this.getModel().stepCompleted(step);
  }

  /** The last step shows the main screen: before its script is there, it would find none. */
  private awaitMainScript(): void {
    if (MAIN_SCRIPT.some(part => laterScript.isMissing(part))) {
      App.TimerMgr.doTimer(LOOK, 1, this.awaitMainScript, this);
    } else this.startFakerProgress(eLoadingStep.createMainUI, LOADING_WAIT_TIME / TICKS, TICKS, TICKS);
  }

  /** Resource groups that a later step will ask for, and the heroine. */
  loadAhead(groups: readonly string[]): Promise<void> {
    return new Promise(done => {
      const end = () => {
        ClothesAhead.getInstance().fetchBody();
        done();
      };
      App.ResourceUtils.loadGroups('ahead', groups, end, null, end);
    });
  }

  /** Loads resource groups as a step, with the loading screen over everything. */
  showLoadRes(groups: readonly string[], step: eLoadingStep): void {
    if (!App.ViewMgr.isShow('LoadingView')) App.ViewMgr.open(App.ViewConf.LoadingView);
    this.loadGroups('loadingStep', groups, step);
  }

  /** Whether all have arrived is known only after the last has ended: until then the step lacks one. */
  loadGroups(name: string, groups: readonly string[], step: eLoadingStep, onLoaded?: () => void): void {
    this.setProgress(step, 0, 1);
    App.ResourceUtils.loadGroups(
      name,
      groups,
      () => {
        this.setProgress(step, 1, 1);
        onLoaded?.();
      },
      (loaded, total) => {
        if (loaded < total) this.setProgress(step, loaded, total);
      },
      () => this.fail(() => this.loadGroups(name, groups, step, onLoaded)),
    );
  }

  /** Ends the simulated progress: the step has really come to its end. */
  fakerLoadingCompeted(step: eLoadingStep): void {
    App.TimerMgr.remove(this.onFakerTick, this);
    this.progress = this.totalProgress;
    this.setProgress(step, this.totalProgress, this.totalProgress);
  }

  private startFakerProgress(step: eLoadingStep, interval: number, ticks: number, total: number): void {
    this.step = step;
    this.totalProgress = total;
    this.progress = 0;
    App.TimerMgr.doTimer(interval, ticks, this.onFakerTick, this);
  }

  private onFakerTick(): void {
    this.progress++;
    this.setProgress(this.step, this.progress, this.totalProgress);
  }

  /** The player is told, and decides when it is tried again. */
  fail(retry: () => void): void {
    this.watch(false);
    // Its progress would take the offer away again.
    this.outfit.stop();
    this.getModel().failed(retry);
  }

  private watch(on: boolean): void {
    App.TimerMgr.remove(this.onStandstill, this);
    if (on) App.TimerMgr.doTimer(PATIENCE, 1, this.onStandstill, this);
  }

  private onStandstill(): void {
    this.fail(reloadPage);
  }
}
