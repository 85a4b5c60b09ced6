import type { ViewConfEntry } from '#common/ViewConf';
import { type DisplayObject, Ev, Group, type Stage, stage } from '#engine';
import { alignContainer } from '#engine/host/container';
import { App } from '../App.ts';
import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    StageUtils: StageUtils;
  }
}

/** The stage, and the root of the interface on it, which the screen fit sizes and centres. */
export class StageUtils extends SingtonClass {
  // Child indexes on the stage: past the last child they put an object on top.
  static readonly _zorderMainFigth = 0;
  static readonly _zorderLowerUI = 2;
  static readonly _zorderBranchFight = 3;
  static readonly _zorderHeighUI = 4;
  static readonly _zorderToast = 1000;
  static readonly _zorderLoading = 1001;

  private readonly uiStage = new Group();
  private onStageResize: (() => void) | null = null;
  designWidth = 0;
  designHeight = 0;

  constructor() {
    super();
    this.uiStage.percentWidth = this.uiStage.percentHeight = 100;
    this.uiStage.touchEnabled = false;
    stage.addChild(this.uiStage);
  }

  getStage(): Stage {
    return stage;
  }

  getUIStage(): Group {
    return this.uiStage;
  }

  getWidth(): number {
    return stage.width;
  }

  getHeight(): number {
    return stage.height;
  }

  /** Calls back now and after every change of the stage's size. */
  startFullscreenAdaptation(designWidth: number, designHeight: number, onResize: () => void): void {
    this.designWidth = designWidth;
    this.designHeight = designHeight;
    this.onStageResize = onResize;
    this.stageOnResize();
  }

  private stageOnResize(): void {
    // Off meanwhile: what the callback lays out must not call it again.
    stage.off(Ev.RESIZE, this.stageOnResize, this);
    try {
      alignContainer();
      this.onStageResize?.();
    } finally {
      stage.on(Ev.RESIZE, this.stageOnResize, this);
    }
  }

  /** The window lies on one of the popup layers. */
  isPopUpWin(entry: ViewConfEntry | null | undefined): boolean {
    const { UI_POPUP, UI_BEHIND_POPUP, UI_TIPS } = App.LayerManager;
    return entry ? [UI_POPUP, UI_BEHIND_POPUP, UI_TIPS].includes(entry.Parent) : false;
  }

  isSysView(entry: ViewConfEntry | null | undefined): boolean {
    const { UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE } = App.LayerManager;
    return entry ? [UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE].includes(entry.Parent) : false;
  }

  setTouchChildren(on: boolean): void {
    stage.touchChildren = on;
  }

  setFrameRate(rate: number): void {
    stage.frameRate = rate;
  }

  getTarget(x: number, y: number): DisplayObject {
    return stage.objectAt(x, y);
  }
}
