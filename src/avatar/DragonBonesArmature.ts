/*
 * Wraps a skeleton's armature as a display object that can be played, paused, replayed and
 * listened to. The methods that choose an animation get a state from the armature's player and
 * hand it to `begin`, which remembers it and calls `start` to join the clock and hear the engine's
 * events. Those events go through `tell`, which updates the playing flag and calls the registered
 * callbacks. `stop` undoes `start`; it also runs on removal and first thing in `destroy`.
 */
import { App } from '#core/App';
import { type EngineEvent, Ev, Group } from '#engine';
import type { AnimationPlayer, AnimationState } from '#engine/skeleton/Animation';
import type { Armature } from '#engine/skeleton/Armature';
import type { SkeletonClock } from '#engine/skeleton/SkeletonClock';

/** Called with the event and the name of the animation that has ended. */
type OnEnd = (event: EngineEvent, animationName: string) => void;

interface Call {
  callback: OnEnd;
  receiver: unknown;
}

/**
 * An armature as the game plays it. It holds a reference to its skeleton, which `destroy` gives back, and moves only
 * while it plays. Only `DragonBonesFactory` makes it.
 */
export class DragonBonesArmature extends Group {
  private _isPlay = false;
  private _playName = '';
  /**
   * Neither `stop` nor the end of the animation clears it, so it may be a state that no longer
   * plays.
   */
  private _currAnimationState: AnimationState | null = null;
  /** The newest first. */
  private _completeCalls: readonly Call[] = [];
  private _loopCompleteCalls: readonly Call[] = [];
  /**
   * Read once when the armature is made, so that `destroy` releases under the era of its making
   * and not under whichever is current by then.
   */
  private readonly era = App.ResourceMgr.era;

  constructor(
    private readonly _armature: Armature,
    private readonly _clock: SkeletonClock,
  ) {
    super();
    this.addChild(_armature);
  }

  getArmature(): Armature {
    return this._armature;
  }

  getAnimation(): AnimationPlayer {
    return this._armature.animation;
  }

  getCurrAnimationState(): AnimationState | null {
    return this._currAnimationState;
  }

  /** The empty text when nothing plays. */
  getPlayName(): string {
    return this._playName;
  }

  get isPlaying(): boolean {
    return this._isPlay;
  }

  setPlayTimeScale(scale: number): void {
    this.getAnimation().timeScale = scale;
  }

  /** Without `playTimes` as often as the skeleton says, with 0 for ever. */
  play(name: string, playTimes?: number, fadeIn = false): AnimationState | null {
    const animation = this.getAnimation();
    return this.begin(name, fadeIn ? animation.fadeIn(name, playTimes) : animation.play(name, playTimes));
  }

  /** The animation again that played last, or the first one. */
  rePlay(playTimes?: number): AnimationState | null {
    return this.play(this._playName || this.getAnimation().names[0]!, playTimes);
  }

  /**
   * Without a count it passes 0 on, where `play` passes undefined and leaves the count to the
   * skeleton.
   */
  gotoAndPlayByTime(name: string, seconds = 0, playTimes = 0): AnimationState | null {
    return this.begin(name, this.getAnimation().gotoAndPlayByTime(name, seconds, playTimes));
  }

  gotoAndPlayByFrame(name: string, frame = 0, playTimes = 0): AnimationState | null {
    return this.begin(name, this.getAnimation().gotoAndPlayByFrame(name, frame, playTimes));
  }

  gotoAndPlayByProgress(name: string, progress = 0, playTimes = 0): void {
    this.begin(name, this.getAnimation().gotoAndPlayByProgress(name, progress, playTimes));
  }

  gotoAndStopByFrame(name: string, frame = 0): AnimationState | null {
    return this.begin(name, this.getAnimation().gotoAndStopByFrame(name, frame));
  }

  start(): void {
    this._isPlay = true;
    this._clock.add(this._armature);
    this._armature.on(Ev.LOOP_COMPLETE, this.onLoopComplete, this);
    this._armature.on(Ev.COMPLETE, this.onComplete, this);
  }

  /**
   * Forgets the name too, so a `rePlay` afterwards begins with the first animation. `pause` keeps
   * the name, the clock and the listeners.
   */
  stop(): void {
    this._isPlay = false;
    this._playName = '';
    this._clock.remove(this._armature);
    this._armature.off(Ev.LOOP_COMPLETE, this.onLoopComplete, this);
    this._armature.off(Ev.COMPLETE, this.onComplete, this);
  }

  /** Stands still, ready to go on. */
  pause(name = this._playName): void {
    if (!this._isPlay) return;
    this._isPlay = false;
    this.getAnimation().stop(name);
  }

  addCompleteCallFunc(callback: OnEnd, receiver: unknown): void {
    this._completeCalls = withCall(this._completeCalls, callback, receiver);
  }

  removeCompleteCallFunc(callback: OnEnd, receiver: unknown): void {
    this._completeCalls = withoutCall(this._completeCalls, callback, receiver);
  }

  addLoopCompleteCallFunc(callback: OnEnd, receiver: unknown): void {
    this._loopCompleteCalls = withCall(this._loopCompleteCalls, callback, receiver);
  }

  removeLoopCompleteCallFunc(callback: OnEnd, receiver: unknown): void {
    this._loopCompleteCalls = withoutCall(this._loopCompleteCalls, callback, receiver);
  }

  destroy(): void {
    // Comes before `dispose`, so that the clock no longer holds the armature when it is disposed
    // of.
    this.stop();
    this.removeFromParent();
    this.removeChildren();
    this._armature.dispose();
    this._completeCalls = this._loopCompleteCalls = [];
    App.ResourceMgr.release(this._armature.name, this.era);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.stop();
  }

  private begin(name: string, state: AnimationState | null): AnimationState | null {
    // On null the last name and state stay, so `rePlay` still repeats the animation that was found
    // before.
    if (state) {
      this._playName = name;
      this._currAnimationState = state;
    }
    this.start();
    return state;
  }

  private onLoopComplete(event: EngineEvent): void {
    this.tell(this._loopCompleteCalls, event);
  }

  private onComplete(event: EngineEvent): void {
    this.tell(this._completeCalls, event);
  }

  /** A round has ended. What runs on still plays. */
  private tell(calls: readonly Call[], event: EngineEvent): void {
    const state = event.data as AnimationState;
    // Must come before the callbacks: one that starts another animation turns the flag on again
    // through `start`, and clearing it afterwards would undo that.
    if (!state.isPlaying) this._isPlay = false;
    // The lists are replaced and not changed in place, so a callback that adds or removes a
    // listener does not disturb this round.
    for (const { callback, receiver } of calls) callback.call(receiver, event, state.name);
    // A callback may have started the next one.
    if (!state.isPlaying && state === this._currAnimationState) this._playName = '';
  }
}

/**
 * The same callback with the same receiver is held once and keeps its place: adding a, b and a
 * again gives b, a. The same callback with another receiver is a second entry.
 */
function withCall(calls: readonly Call[], callback: OnEnd, receiver: unknown): readonly Call[] {
  return calls.some(c => c.callback === callback && c.receiver === receiver)
    ? calls
    : [{ callback, receiver }, ...calls];
}

function withoutCall(calls: readonly Call[], callback: OnEnd, receiver: unknown): readonly Call[] {
  return calls.filter(c => c.callback !== callback || c.receiver !== receiver);
}
