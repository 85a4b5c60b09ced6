import type { RigAnimation } from './Rig.ts';

/** One run of an animation, from its start until another one takes its place. */
export class AnimationState {
  isPlaying = true;
  /** Seconds since the start, all rounds included. */
  elapsed = 0;
  /** Rounds whose end was reported. */
  reported = 0;

  constructor(
    readonly animation: RigAnimation,
    /** How many rounds it plays, 0 for ever. */
    readonly playTimes: number,
  ) {}

  get name(): string {
    return this.animation.name;
  }

  /** Seconds of one round. */
  get totalTime(): number {
    return this.animation.duration;
  }

  /** Seconds within the round: the whole round's when the animation has ended. */
  get currentTime(): number {
    return this.isCompleted ? this.totalTime : this.elapsed % this.totalTime;
  }

  /** Rounds that have ended. */
  get currentPlayTimes(): number {
    const rounds = Math.floor(this.elapsed / this.totalTime + 1e-6);
    return this.playTimes > 0 ? Math.min(rounds, this.playTimes) : rounds;
  }

  get isCompleted(): boolean {
    return this.playTimes > 0 && this.currentPlayTimes >= this.playTimes;
  }
}

/** Starts and stops the animations of an armature; one plays at a time. An unknown name changes nothing. */
export class AnimationPlayer {
  /** Speed: 2 is twice as fast. */
  timeScale = 1;
  /** The last one started, ended or not. */
  lastState: AnimationState | null = null;

  constructor(
    /** In the order of the file. */
    readonly animations: ReadonlyMap<string, RigAnimation>,
    /** Shows the pose of the last state, at once or coming over from the present one within some seconds. */
    private readonly show: (fadeTime: number) => void,
  ) {}

  get names(): string[] {
    return [...this.animations.keys()];
  }

  /** Without a name the last one, or the first of all; without a count as often as the file says. */
  play(name?: string, playTimes?: number): AnimationState | null {
    return this.start(name, playTimes, 0, 0);
  }

  /** As `play`, but the armature moves over from where it stands. */
  fadeIn(name: string, playTimes?: number, seconds = 0.2): AnimationState | null {
    return this.start(name, playTimes, 0, seconds);
  }

  gotoAndPlayByTime(name: string, seconds = 0, playTimes?: number): AnimationState | null {
    return this.start(name, playTimes, seconds);
  }

  /** Progress from 0 to 1. */
  gotoAndPlayByProgress(name: string, progress = 0, playTimes?: number): AnimationState | null {
    return this.start(name, playTimes, progress * (this.animations.get(name)?.duration ?? 0));
  }

  gotoAndPlayByFrame(name: string, frame = 0, playTimes?: number): AnimationState | null {
    return this.start(name, playTimes, this.timeOf(name, frame));
  }

  gotoAndStopByFrame(name: string, frame = 0): AnimationState | null {
    const state = this.start(name, 1, this.timeOf(name, frame));
    if (state) state.isPlaying = false;
    return state;
  }

  /** Stands still, if it is this animation that plays. */
  stop(name?: string): void {
    if (this.lastState && (!name || this.lastState.name === name)) this.lastState.isPlaying = false;
  }

  private start(name: string | undefined, playTimes: number | undefined, time: number, fadeTime = 0) {
    const animation = this.animations.get(name ?? this.lastState?.name ?? this.names[0] ?? '');
    if (!animation) return null;
    this.lastState = new AnimationState(animation, playTimes ?? animation.playTimes);
    this.lastState.elapsed = time;
    this.show(fadeTime);
    return this.lastState;
  }

  private timeOf(name: string, frame: number): number {
    const animation = this.animations.get(name);
    return animation ? Math.min(frame, animation.frameCount) / animation.frameRate : 0;
  }
}
