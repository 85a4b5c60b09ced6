import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { App } from '#core/App';
import { resCleaner } from '#core/res/ResCleaner';
import { eLoadingStep } from '#core/start/eLoadingStep';
import { Version } from '#core/start/Version';
import { checkDbEffectReady } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeOutWindow } from '#core/windows/fadeOut';
import type { EngineEvent, Parts, ProgressBar } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { nativeCall } from '#platform/nativeCall';
import { LoadingModel, type ProgressInfo } from './LoadingModel.ts';

/** The fill's full width, along which the bird flies. */
const FILL = 554;
/** The screen stays so long after the last step has begun. */
const FAREWELL = 2000;
const SCENE = 'scene';

export interface LoadingView extends Parts<'LoadingViewSkin'> {}
/** The loading screen: one bar for all steps, each from the beginning. */
export class LoadingView extends BaseUxView {
  /** Where the login screen has left what moves in the background, in seconds. */
  static sceneTime = 0;

  private scene: CommonDBEffect | null = null;
  private step = eLoadingStep.notSet;
  private completed = false;
  private closing = false;
  /** The connection has ended for good: nothing that still arrives leads on. */
  private lost = false;
  private retry: (() => void) | null = null;

  constructor(layer: BaseUxView['myParent']) {
    super(layer);
    this.__loadGroups = ['res_ux_loading'];
    this.skinName = 'LoadingViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.labVersion.text = Version.build;
    this.addTouchEvent(this.btnRetry, this.onRetry);
    App.TimerMgr.doTimer(5, 0, this.followBar, this);
  }

  override open(): void {
    super.open();
    if (checkDbEffectReady(SCENE, eDragonType.UI)) this.showScene();
    App.ViewMgr.addEventListener('VIEW_OPEN', this.onViewOpen, this);
    nativeCall('hideLoading');
  }

  override close(): void {
    App.ViewMgr.removeEventListener('VIEW_OPEN', this.onViewOpen, this);
    App.TimerMgr.removeAll(this);
    if (this.scene) App.ResourceMgr.releaseNow(SCENE);
    super.close();
  }

  /** The login screen's background goes on without a cut. */
  private showScene(): void {
    if (this.scene) return;
    const goOn = ({ dbAni }: CommonDBEffect) => dbAni?.gotoAndPlayByTime('effect', LoadingView.sceneTime, 0);
    const info = { dbName: SCENE, dbType: eDragonType.UI, autoClean: true, autoPlayEffect: 'effect', loopTime: 0 };
    this.scene = new CommonDBEffect({ ...info, loadCompleteCallFunc: goOn, funcObj: this });
    this.grpScene.addChild(this.scene);
  }

  protected override addModelEvents(): void {
    const model = App.getModel('LoadingModel');
    model.addEventListen(LoadingModel.EVENT_PROGRESS_INFO, this.onProgress, this);
    model.addEventListen(LoadingModel.EVENT_FAILED, this.onFailed, this);
    if (model.progressInfo) this.onProgress(model.progressInfo);
  }

  private onProgress({ loadingStep, curNum, totalNum }: ProgressInfo): void {
    if (this.lost) return;
    this.showRetry(null);
    this.bar.maximum = 100 * totalNum;
    if (loadingStep !== this.step && this.completed) {
      this.completed = false;
      this.bar.slideDuration = 0;
      this.bar.value = 0;
      this.bar.slideDuration = 500;
    } else if (curNum === totalNum) {
      this.completed = true;
      this.bar.slideDuration = 50;
    }
    this.bar.value = 100 * curNum;
    this.labProgress.text = progressText(loadingStep, curNum, totalNum, this.completed);
    this.step = loadingStep;
    this.followBar();
    if (loadingStep === eLoadingStep.createMainUI) this.sayFarewell();
  }

  /** The main screen is about to appear beneath. */
  private sayFarewell(): void {
    if (this.closing) return;
    this.closing = true;
    for (const name of resources.getGroup('res_def') ?? []) {
      const url = resources.getItem(name)?.url;
      if (url && !resCleaner.filterPaths.includes(url)) resCleaner.filterPaths.push(url);
    }
    resCleaner.keepClean();
    App.TimerMgr.doTimer(FAREWELL, 1, this.leave, this);
  }

  private leave(): void {
    fadeOutWindow(this);
    this.closeSelf();
  }

  /** The bird flies at the end of the fill, and the feather behind it. */
  private followBar(): void {
    const bar: ProgressBar = this.bar;
    const end = bar.maximum ? (FILL * bar.shownValue) / bar.maximum : 0;
    this.imgBird.x = end;
    this.imgFeather.x = end - 65;
  }

  // ---- when it doesn't go on

  /** The box of a lost connection would lie beneath this screen. */
  private onViewOpen({ data }: EngineEvent): void {
    if ((data as { viewKey: string }).viewKey !== 'NetConnectTipsView') return;
    this.lost = true;
    App.TimerMgr.remove(this.leave, this);
    this.onFailed(() => App.Session.reLogin());
  }

  private onFailed(retry: () => void): void {
    this.showRetry(retry);
  }

  private showRetry(retry: (() => void) | null): void {
    this.retry = retry;
    this.grpRetry.visible = retry !== null;
    this.grpBar.visible = this.labProgress.visible = !retry;
  }

  private onRetry(): void {
    const { retry } = this;
    this.showRetry(null);
    retry?.();
  }
}

/** While the step runs, and when it is complete. */
const TEXTS: Record<number, [running: string, completed: string]> = {
  [eLoadingStep.loadingGameCfg]: ['游戏配置加载中', '配置加载完成'],
  [eLoadingStep.unZip]: ['正在解压游戏配置', '解压完毕'],
  [eLoadingStep.loadingMainUiRes]: ['游戏资源加载中', '资源加载完成'],
  [eLoadingStep.loadingClothes]: ['加载服装中', '加载服装完成'],
  [eLoadingStep.createMainUI]: ['正在载入游戏场景', '进入游戏...'],
};

function progressText(step: eLoadingStep, current: number, total: number, completed: boolean): string {
  if (step === eLoadingStep.loadingClothes && current === 1) return '等待服装数据..';
  const [running, done] = TEXTS[step] ?? ['', ''];
  if (completed) return done;
  // Nobody can measure these: their text is alive instead.
  const isSimulated = step === eLoadingStep.unZip || step === eLoadingStep.createMainUI;
  const end = isSimulated ? ' .'.repeat(Math.max(0, (current % 5) - 1)) : `${Math.floor((100 * current) / total)}%`;
  return running + end;
}
