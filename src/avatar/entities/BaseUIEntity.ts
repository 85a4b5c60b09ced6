import { TimerMgr } from '#core/time/TimerMgr';
import { clock } from '#engine';
import type { RigAnimation } from '#engine/skeleton/Rig';
import { AvatarPartLoading } from '../AvatarPartLoading.ts';
import type { DragonBonesArmature } from '../DragonBonesArmature.ts';
import type { IDBEffectData } from './DBEffectData.ts';
import { settings } from './dragonPlay.ts';
import { SkeletonEntity } from './SkeletonEntity.ts';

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
export class BaseUIEntity extends SkeletonEntity {
  /** Whether `updateFrame` runs while the entity does. */
  bOpenTick = false;
  /** Called with the armature whenever an animation starts. */
  startPlayCb: ((playing: Pick<DragonBonesArmature, 'getArmature'>) => void) | null = null;

  /** It runs now. */
  bStartFrame = false;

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
  private frames = 0;
  private passed = 0;

  get settingModel() {
    return settings();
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

  protected override onResLoadComplete(): void {
    const freeze = this.preGotoAndStopByFrame;
    this.preGotoAndStopByFrame = null;
    if (freeze) this.gotoAndStopByFrame(freeze.actionName, freeze.frame, freeze.callback);
  }

  override release(): void {
    TimerMgr.getInstance().remove(this.delayStop, this);
    super.release();
    this.stopFrame();
    this.clearPreSetAction();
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
    if (keepTime && current && !current.isCompleted && current.name !== name) {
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
      this.clearPreSetAction();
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

  // ---- what was asked for before the skeleton was there: the last wish counts

  protected preSetAction(name: string, loops: number): void {
    this.preGotoAndStopByFrame = null;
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
    const { autoPlayEffect, loopTime } = this._info ?? {};
    if (autoPlayEffect && this._dbAni && this._dbAni.getPlayName() !== autoPlayEffect) {
      this.play(autoPlayEffect, loopTime);
    }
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
}
