import { App } from '#core/App';
import { getDragonPath } from '#core/res/directories';
import { TimerMgr } from '#core/TimerMgr';
import { ShaderUtil } from '#core/utils/ShaderUtil';
import { Box, clock, type EngineEvent, Ev, Group, type Rect, type StageTouch } from '#engine';
import type { RigAnimation } from '#engine/skeleton/Rig';
import { AvatarPartLoading } from './AvatarPartLoading.ts';
import { eDragonType, type IDBEffectData } from './DBEffectData.ts';
import type { DragonBonesArmature } from './DragonBonesArmature.ts';
import { DragonBonesFactory } from './DragonBonesFactory.ts';
import { type SettingModel, settings } from './dragonPlay.ts';

interface Freeze {
  actionName: string;
  frame: number;
  callback: (() => void) | null;
}

/** An animation that is only made ready. */
const PREPARE = -2;
/** Milliseconds that a freeze takes while no animation has told the length of its frames. */
const FREEZE_TIME = 80;

/**
 * A skeleton on the stage, after a description. It loads and builds itself; what is asked of it before it is there is
 * done when it is.
 */
export class BaseUIEntity extends Group {
  /** Sent when the skeleton was tapped where it shows something; the touch is the data. */
  static readonly CLICK_ENTITY = 'click_entity';

  /** Colours go over the skeleton as a whole. */
  readonly filteredAsWhole = true;

  timeScale = 1;
  /** The skeleton could not be had; `init` tries again. */
  bLoadFailed = false;
  /** Whether `updateFrame` runs while the entity does. */
  bOpenTick = false;
  /** Called with the armature whenever an animation starts. */
  startPlayCb: ((playing: DragonBonesArmature) => void) | null = null;

  protected _info: IDBEffectData | null;
  protected _dbAni: DragonBonesArmature | null = null;
  protected bStartFrame = false;

  /** Seconds and frames of the animation that was asked for last. */
  protected curFrameDuration = 0;
  protected curFrameCount = 0;
  protected curFrameTime = 0;

  /** What was asked for before the skeleton was there. */
  protected preAnimation = '';
  protected preLoopTime = 0;
  protected preSettingTick = 0;
  protected preGotoAndStopByFrame: Freeze | null = null;

  /** Where `pause` stopped. */
  private _dbStateName = '';
  private _dbStateCurTime = 0;
  private _dbStatePlayTimes = 0;

  private delayStopCb: (() => void) | null = null;
  private bGray = false;
  private clickArea: Box | null = null;
  /** The skeleton that is on its way. */
  private loadingName: string | null = null;
  private isNew = true;
  private frames = 0;
  private passed = 0;

  constructor(info: IDBEffectData | null = null, autoInit = true) {
    super();
    this.includeInLayout = false;
    this._info = info;
    // Whoever makes an entity may still set it up.
    if (info && autoInit) queueMicrotask(() => this.isNew && this.init());
  }

  get dbAni(): DragonBonesArmature | null {
    return this._dbAni;
  }

  get dbName(): string {
    return this._info?.dbName ?? '';
  }

  get settingModel(): SettingModel | undefined {
    return settings();
  }

  // ---- loading

  init(): void {
    const { dbName } = this;
    this.isNew = this.bLoadFailed = false;
    if (!dbName) return;
    this.loadingName = dbName;
    App.ResourceMgr.loadDragonBone(
      this.getPath(),
      dbName,
      this._info!.dbType!,
      this.onLoadCompleted,
      this,
      this.onLoadFailed,
    );
  }

  getPath(): string {
    this._info!.dbType ??= eDragonType.UI;
    return getDragonPath(this._info!.dbType);
  }

  /** Takes another description, and another skeleton if it names one. */
  refreshDBAni(info: IDBEffectData): void {
    const isSame = this.dbName === info.dbName;
    if (!isSame) this.clearDBAni();
    this._info = info;
    if (!isSame) return this.init();
    const { autoPlayEffect, loopTime } = info;
    if (this._dbAni && autoPlayEffect && this._dbAni.getAnimation().lastState?.name !== autoPlayEffect) {
      this.play(autoPlayEffect, loopTime);
    }
  }

  /** The skeleton's files are there. */
  onLoadCompleted(_skeleton?: string): void {
    const { dbName } = this;
    // A copy of a loaded skeleton has asked nobody for it, and its armature gives back a reference all the same.
    if (this.loadingName === null) App.ResourceMgr.retain(dbName);
    this.loadingName = null;
    const factory = DragonBonesFactory.getInstance();
    const isBody = this._info?.dbType === eDragonType.BODY;
    this._dbAni = isBody ? factory.makeArmature(dbName) : factory.makeFastArmature(dbName);
    if (!this._dbAni) {
      const name = (value: string) => JSON.stringify({ name: value }).slice(1, -1);
      console.error(`检查动画${dbName}_ske.json文件,有可能没有将动画属性${name('Armature')}改成${name(dbName)}`);
      App.ResourceMgr.release(dbName);
      return this.onLoadFailed();
    }
    this._dbAni.addCompleteCallFunc(this.onActionComplete, this);
    this._dbAni.addLoopCompleteCallFunc(this.onLoopCompleted, this);
    this._dbAni.setPlayTimeScale(this.timeScale);
    if (this._info?.isFlip) this._dbAni.scaleX = -1;
    this.addChild(this._dbAni);
    this.createOtherLayer();
    if (this._info?.bCanClick) this.createClickArea();
    else this.touchChildren = false;
    if (this.bGray) this.doGray();
    this.onResLoadComplete();
  }

  protected onLoadFailed(): void {
    this.loadingName = null;
    this.bLoadFailed = true;
  }

  protected createOtherLayer(): void {}

  protected onResLoadComplete(): void {
    const freeze = this.preGotoAndStopByFrame;
    this.preGotoAndStopByFrame = null;
    if (freeze) this.gotoAndStopByFrame(freeze.actionName, freeze.frame, freeze.callback);
  }

  release(): void {
    this.touchChildren = true;
    TimerMgr.getInstance().remove(this.delayStop, this);
    this.clickArea?.removeFromParent();
    this.clickArea = null;
    this.clearDBAni();
    this.removeFromParent();
    this.stopFrame();
    this.clearPreSetAction();
  }

  clearDBAni(): void {
    this.isNew = false;
    if (this.loadingName !== null) {
      App.ResourceMgr.removeFromLoading(this.onLoadCompleted, this, this.loadingName);
      this.loadingName = null;
    }
    this._dbAni?.destroy();
    this._dbAni = null;
  }

  // ---- playing

  /**
   * Plays an animation `loops` times, 0 for ever. With `keepTime` it goes on from the frame where the one before it was.
   */
  play(name: string, loops = 0, defaultIdle?: string, fadeIn = false, keepTime = true): void {
    if (!this.parent) {
      if (this._info) this._info.defaultIdle = this._info.autoPlayEffect = name;
      return;
    }
    if (defaultIdle && this._info) this._info.defaultIdle = defaultIdle;
    if (!this._dbAni) return this.preSetAction(name, loops);
    this.recordCurrFrameInfo(name);
    if (loops === PREPARE) return;
    TimerMgr.getInstance().remove(this.delayStop, this);
    const current = this._dbAni.getAnimation().lastState;
    if (keepTime && current && current.name !== name) {
      const frame = this.curFrameCount ? this.getCurFrameNum() % this.curFrameCount : 0;
      this._dbAni.gotoAndPlayByTime(name, frame * this.curFrameTime, loops);
    } else this._dbAni.play(name, loops, fadeIn);
    this.startPlayCb?.(this._dbAni);
  }

  pause(): void {
    if (!this._dbAni) return;
    const state = this._dbAni.getAnimation().lastState;
    this._dbStateName = state?.name ?? this._dbAni.getAnimation().names[0] ?? '';
    this._dbStateCurTime = state?.currentTime ?? 0;
    this._dbStatePlayTimes = !state || state.name === 'idle' ? 0 : state.playTimes;
    if (state) this._dbAni.pause();
  }

  protected get isPaused(): boolean {
    return this._dbStateName !== '';
  }

  /** Goes on where `pause` stopped. */
  resume(): void {
    if (!this._dbAni || !this._dbStateName) return;
    this._dbAni.gotoAndPlayByTime(this._dbStateName, this._dbStateCurTime, this._dbStatePlayTimes);
    this._dbStateName = '';
  }

  rePlay(): void {
    if (!this._dbAni) return;
    const { lastState, names } = this._dbAni.getAnimation();
    const name = lastState?.name ?? names[0];
    const time = lastState && !lastState.isCompleted ? lastState.currentTime : 0;
    if (name) this._dbAni.gotoAndPlayByTime(name, time, this._info?.loopTime ?? 0);
  }

  resetIdle(): void {
    const idle = this._info?.defaultIdle || this._info?.autoPlayEffect;
    if (idle && this._dbAni && this._dbAni.getAnimation().lastState?.name !== idle) this._dbAni.play(idle, 0, true);
  }

  /** Stands still on a frame; the callback runs when it does. */
  gotoAndStopByFrame(actionName: string, frame = 0, callback: (() => void) | null = null): void {
    if (!this._dbAni) {
      this.preGotoAndStopByFrame = { actionName, frame, callback };
      return;
    }
    this._dbAni.gotoAndPlayByFrame(actionName, frame);
    this.delayStopCb = callback;
    const timer = TimerMgr.getInstance();
    timer.remove(this.delayStop, this);
    timer.doTimer(this.curFrameTime * 1000 || FREEZE_TIME, 1, this.delayStop, this, null, null, true);
  }

  gotoAndPlayByProgress(name: string, progress: number, loops = 0): void {
    if (this._dbAni) this._dbAni.gotoAndPlayByProgress(name, progress, loops);
    else this.play(name, loops);
  }

  stop(): void {
    this._dbAni?.stop();
  }

  /** Still, because the player has switched animations off. */
  protected gameSettingStopFrame(): void {
    if (this._info?.autoPlayEffect) this.gotoAndStopByFrame(this._info.autoPlayEffect, 0);
  }

  getAnimationInfo(name: string): RigAnimation | null {
    return this._dbAni?.getAnimation().animations.get(name) ?? null;
  }

  /** The frame that shows, counted in frames of the animation that was asked for last. */
  getCurFrameNum(): number {
    const state = this._dbAni?.getAnimation().lastState;
    if (!state || !this.curFrameTime) return 0;
    // A time that was a frame's exact beginning may come back from the division a hair too large.
    return Math.ceil(state.currentTime / this.curFrameTime - 1e-6);
  }

  protected recordCurrFrameInfo(name: string): void {
    const info = this.getAnimationInfo(name);
    if (!info) return console.warn(`当前龙骨缺失动作：${name}`);
    this.curFrameDuration = info.duration;
    this.curFrameCount = info.frameCount;
    this.curFrameTime = info.duration / info.frameCount;
  }

  protected onActionComplete(_event: EngineEvent, _ended: string): void {}

  protected onLoopCompleted(_event: EngineEvent, _ended: string): void {}

  /** Shows a frame, and moves no further. */
  protected hold(actionName: string, frame: number): void {
    this._dbAni?.stop();
    this._dbAni?.getAnimation().gotoAndStopByFrame(actionName, frame);
  }

  private delayStop(): void {
    this._dbAni?.pause();
    this._dbAni?.stop();
    const callback = this.delayStopCb;
    this.delayStopCb = null;
    callback?.();
  }

  // ---- what was asked for before the skeleton was there

  protected preSetAction(name: string, loops: number): void {
    this.preAnimation = name;
    this.preLoopTime = loops;
    this.preSettingTick = clock.now;
  }

  protected clearPreSetAction(): void {
    this.preAnimation = '';
  }

  /** Does what was asked for; false when nothing was. */
  protected checkPreActionLeftTime(): boolean {
    const { preAnimation: name, preLoopTime: loops } = this;
    if (!name) return false;
    const duration = (this.getAnimationInfo(name)?.duration ?? 0) * 1000;
    const left = duration && duration * Math.max(1, loops) - (clock.now - this.preSettingTick);
    // Only an animation that the skeleton lacks, or that ends this very moment, leaves nothing to play.
    if (left) this.play(name, loops);
    else this.resetIdle();
    this.clearPreSetAction();
    return true;
  }

  // ---- time

  /** Lets the skeleton move, and `updateFrame` run every second frame, on the stage or off it. */
  startFrame(openTick?: boolean): void {
    this._dbAni?.start();
    if (openTick !== undefined) this.bOpenTick = openTick;
    if (!this.bOpenTick || this.bStartFrame) return;
    this.bStartFrame = true;
    this.frames = this.passed = 0;
    clock.onTick(this.onFrame, this);
  }

  stopFrame(): void {
    this._dbAni?.stop();
    this.bStartFrame = false;
    clock.offTick(this.onFrame, this);
  }

  /** Gets the milliseconds since it ran last. */
  protected updateFrame(_elapsed: number): void {}

  protected onFrame(elapsed: number): void {
    this.passed += elapsed;
    if (++this.frames % 2) return;
    const { passed } = this;
    this.passed = 0;
    this.updateFrame(passed);
  }

  protected override onAdded(): void {
    super.onAdded();
    this.startFrame();
    const { autoClean, autoPlayEffect, loopTime } = this._info ?? {};
    if (autoClean || !autoPlayEffect || !this._dbAni || this._dbAni.getPlayName() === autoPlayEffect) return;
    this.play(autoPlayEffect, loopTime);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.onRemoveFromStage();
  }

  protected onRemoveFromStage(): void {
    if (this._info?.autoClean) this.release();
    else this.stopFrame();
    AvatarPartLoading.getInstance().removeListener(this.id);
  }

  // ---- taps, colours, size

  /** The box around all that shows. */
  getBounds(): Rect {
    if (!this._dbAni) return { x: 0, y: 0, width: 0, height: 0 };
    const { x, y, width, height } = this._dbAni.getArmature().bounds;
    return this._dbAni.scaleX < 0 ? { x: -x - width, y, width, height } : { x, y, width, height };
  }

  protected createClickArea(): void {
    if (this.clickArea) return;
    const { x, y, width, height } = this.getBounds();
    const area = Object.assign(new Box({ fill: 0xff0000 }), { x, y, width, height, alpha: 0, includeInLayout: false });
    area.on(Ev.TAP, this.onClickArea, this);
    this.clickArea = this.addChild(area);
  }

  protected onClickArea(touch: StageTouch): void {
    if (this._dbAni?.getArmature().hitTestPoint(touch.stageX, touch.stageY))
      this.emit(BaseUIEntity.CLICK_ENTITY, touch);
  }

  setGray(on: boolean): void {
    this.bGray = on;
    this.doGray();
  }

  protected doGray(): void {
    if (this._dbAni) this._dbAni.filters = this.bGray ? ShaderUtil.GRAY_FILTERS : null;
  }

  override containsPoint(x: number, y: number): boolean {
    const { _dbAni: ani } = this;
    return ani ? ani.getArmature().containsPoint(x * ani.scaleX, y) : false;
  }

  protected override measure(): void {
    const { width, height } = this.getBounds();
    this.measuredWidth = width;
    this.measuredHeight = height;
  }
}
