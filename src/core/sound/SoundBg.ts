import type { SoundChannel } from '#engine/audio/Sound';
import type { CallFunc } from '../CallFunc.ts';
import { Log } from '../Log.ts';
import { spareTime } from '../time/spareTime.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import { BaseSound } from './BaseSound.ts';
import type { SoundMgr } from './SoundMgr.ts';

/** 1 fades in, -1 fades out. */
export type Fade = -1 | 0 | 1;

const STEP = 0.01;
const STEP_TIME = 10;

/** Plays one piece of music at a time. */
export class SoundBg extends BaseSound {
  /** From the start of a track until `stop`, even when it has ended by itself. */
  playing = false;
  private _currBg = '';
  private channel: SoundChannel | null = null;
  /** The channel's volume as it was set: what a platform reads back may be rounded. */
  private level = 0;
  private loops = 0;
  private fadeValue: Fade = 0;
  private addValue = 0;
  private _fadeCb: CallFunc | null = null;

  constructor(
    owner: SoundMgr,
    readonly channelName: string,
    private _volume: number,
  ) {
    super(owner);
  }

  /** The track that plays or loads; empty when stopped. */
  get currBgName(): string {
    return this._currBg;
  }

  get volume(): number {
    return this.channel ? this.level : 0;
  }

  /** Starts a track from its beginning, `loops` times or, with 0, without end. Silent until the player's first tap. */
  play(name: string, loops: number, fade: Fade = 0): void {
    if (!this.owner.bGetFocus) return;
    this.stopFadeChannel(false);
    this.fadeValue = fade;
    this._currBg = name;
    this.loops = loops;
    this.stopChannel();
    if (this.getSoundOrStartLoad(name)) this.loadedPlay(name);
  }

  /** Music is large, and waits until the player doesn't. */
  protected override startLoad(name: string): void {
    spareTime.addFirst(() => super.startLoad(name));
  }

  loadedPlay(name: string): void {
    if (this._currBg !== name) return;
    const sound = this.getSoundOrStartLoad(name);
    if (!sound) return;
    this.stopChannel();
    this.channel = sound.play(this.loops);
    Log.trace('播放背景音乐', name);
    this.playing = true;
    this.setLevel(this.fadeValue === 1 ? 0 : this._volume);
    this.fadeChannel(this.fadeValue);
  }

  stop(): void {
    this.stopFadeChannel(false);
    this.stopChannel();
    this._currBg = '';
    this.playing = false;
  }

  setVolume(volume: number): void {
    this._volume = volume;
    this.setLevel(volume);
  }

  resetVolume(mute = false): void {
    this.setLevel(mute ? 0 : this._volume);
  }

  /** Changes the volume step by step up to the player's, or down to silence; the callback runs at the end. */
  fadeChannel(direction: Fade, callback: CallFunc | null = null): void {
    if (!direction || !this.channel) return;
    this.stopFadeChannel(false);
    if (this.level === (direction === 1 ? this._volume : 0)) {
      const what = direction === 1 ? '淡入失败, 已经是最大音量' : '淡出失败, 已经是最小音量';
      return Log.trace(`${what},应该调用之前先调整音量`);
    }
    this.addValue = STEP * direction;
    this._fadeCb = callback;
    TimerMgr.getInstance().doTimer(STEP_TIME, 0, this.fadeStep, this);
  }

  stopFadeChannel(runCallback: boolean): void {
    TimerMgr.getInstance().remove(this.fadeStep, this);
    const callback = this._fadeCb;
    this._fadeCb = null;
    if (runCallback) callback?.exe();
  }

  checkCanClear(name: string): boolean {
    return this._currBg !== name;
  }

  private fadeStep(): void {
    if (!this.channel) return;
    const next = Math.min(Math.max(this.level + this.addValue, 0), this._volume);
    this.setLevel(next);
    if (next === this._volume || next === 0) this.stopFadeChannel(true);
  }

  private setLevel(level: number): void {
    this.level = level;
    if (!this.channel) return;
    try {
      this.channel.volume = level;
    } catch {
      Log.trace('音量设置异常');
    }
  }

  private stopChannel(): void {
    this.channel?.stop();
    this.channel = null;
  }
}
