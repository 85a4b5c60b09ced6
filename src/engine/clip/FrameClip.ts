import type { ClipFile } from '../assets/sheetFormat.ts';
import { Ev } from '../display/events.ts';
import { Sprite } from '../display/Sprite.ts';
import { Texture } from '../display/Texture.ts';
import { clock } from '../time/Clock.ts';

/**
 * Shows a row of pictures one after the other while it stands on the stage. At the end of each round it sends
 * `Ev.LOOP_COMPLETE`, after the last one `Ev.COMPLETE` too.
 */
export class FrameClip extends Sprite {
  isPlaying = false;

  private frames: readonly Texture[] = [];
  private _frameRate = 24;
  private index = 0;
  private playTimes = 0;
  private rounds = 0;
  /** How far the current frame has come, in milliseconds. */
  private passed = 0;

  /** Takes one clip of a file; null empties the display. It stands at its first frame. */
  setClip(file: ClipFile | null, name = '', picture: Texture | null = null): void {
    const clip = picture && file?.clips[name];
    this.frames = clip ? clip.frames.map(frame => new Texture(picture.source, frame)) : [];
    if (clip) this._frameRate = clip.frameRate;
    this.gotoAndStop(0);
  }

  get totalFrames(): number {
    return this.frames.length;
  }

  /** From 0. */
  get currentFrame(): number {
    return this.index;
  }

  /** Frames a second; at first what the file says. */
  get frameRate(): number {
    return this._frameRate;
  }
  set frameRate(value: number) {
    this.passed *= this._frameRate / value;
    this._frameRate = value;
  }

  /** Plays that many rounds, 0 and less without end. A frame past the last one lies in a later round. */
  gotoAndPlay(frame: number, playTimes = 0): void {
    this.playTimes = playTimes;
    this.rounds = 0;
    this.passed = 0;
    this.index = 0;
    this.isPlaying = this.frames.length > 0;
    this.move(frame);
  }

  gotoAndStop(frame: number): void {
    this.isPlaying = false;
    this.show(Math.min(frame, this.frames.length - 1));
  }

  stop(): void {
    this.isPlaying = false;
  }

  protected override onAdded(): void {
    super.onAdded();
    clock.onTick(this.tick, this);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    clock.offTick(this.tick, this);
  }

  private tick(elapsed: number): void {
    if (!this.isPlaying) return;
    this.passed += elapsed;
    const length = 1000 / this._frameRate;
    const frames = Math.floor(this.passed / length + 1e-6);
    if (frames === 0) return;
    this.passed -= frames * length;
    this.move(frames);
  }

  private move(frames: number): void {
    const total = this.frames.length;
    if (!total) return;
    const target = this.index + frames;
    const rounds = this.rounds + Math.floor(target / total);
    const isOver = this.playTimes > 0 && rounds >= this.playTimes;
    const isNewRound = rounds > this.rounds;
    this.rounds = rounds;
    this.show(isOver ? total - 1 : target % total);
    if (isOver) this.isPlaying = false;
    if (isNewRound) this.emit(Ev.LOOP_COMPLETE);
    if (isOver) this.emit(Ev.COMPLETE);
  }

  private show(index: number): void {
    this.index = Math.max(0, index);
    const texture = this.frames[this.index] ?? null;
    if (this.texture !== texture) this.texture = texture;
  }
}
