/*
 * Plays a frame animation whose description and picture load separately, timed from the call and
 * not from the arrival of the files. `playFile` stores the settings and requests both files;
 * `arrived` takes them in either order, and `build` goes on once both are there. From there
 * `catchUp` jumps to the frame due by now and sets a timer for `complete`, which tells the caller
 * and may remove the clip.
 */
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { TimerMgr } from '#core/time/TimerMgr';
import { clock, Ev, type Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import type { ClipFile } from '#engine/assets/sheetFormat';
import { FrameClip } from '#engine/clip/FrameClip';

/** A frame animation from a pair of files: <source>.json with its frames and <source>.png. */
export class MovieClip extends FrameClip {
  /** The frame rates that the files give, by source. */
  private static readonly originalRate = new Map<string, number>();

  /** Off: touches pass through. */
  useHitTest = true;
  /** Speed: 2 is twice as fast. */
  rate = 1;

  private _source = '';
  private jsonData: ClipFile | null = null;
  private picture: Texture | null = null;
  private bAutoPlay = true;
  private playCount = 1;
  private remove = true;
  private startFrame = 0;
  private _compFun: CallFunc | (() => void) | null = null;
  /** When the last `playFile` was called. A clip whose files come late joins in where it would be. */
  private time = 0;

  constructor() {
    super();
    this.touchEnabled = false;
  }

  get isReady(): boolean {
    return this.jsonData !== null && this.picture !== null;
  }

  /** Plays the animation `playCount` times, with a negative count for ever. */
  playFile(
    source: string,
    playCount = 1,
    onComplete: CallFunc | (() => void) | null = null,
    removeWhenDone = true,
    autoPlay = true,
    startFrame = 0,
  ): void {
    this.time = clock.now;
    this.playCount = playCount;
    this._compFun = onComplete;
    this.remove = removeWhenDone;
    this.bAutoPlay = autoPlay;
    this.startFrame = startFrame;
    // The timer of an earlier play would otherwise end this one too soon.
    TimerMgr.getInstance().remove(this.complete, this);
    // A picture that was collected must be loaded again.
    if (source === this._source && !this.picture?.source.released) return this.build();
    // Set before the requests, because `arrived` drops any file whose source differs from this
    // one.
    this._source = source;
    this.jsonData = this.picture = null;
    this.setClip(null);
    if (!source) return;
    resources.load(`${source}.json`, (data: ClipFile | null) => this.arrived(source, { jsonData: data }), this, 'json');
    resources.load(`${source}.png`, (picture: Texture | null) => this.arrived(source, { picture }), this, 'image');
  }

  /**
   * Does not move the timer for `complete`: the callback and the removal still follow the count
   * given to `playFile`.
   */
  play(playTimes = 0): void {
    this.gotoAndPlay(this.currentFrame, playTimes);
  }

  /** Readies it for another use. */
  clear(): void {
    TimerMgr.getInstance().remove(this.complete, this);
    this._source = this.name = '';
    this.jsonData = this.picture = this._compFun = null;
    this.setClip(null);
  }

  recycle(): void {
    this.clear();
    this.useHitTest = true;
    this.touchEnabled = false;
    this.rate = 1;
  }

  override containsPoint(x: number, y: number): boolean {
    return this.useHitTest && super.containsPoint(x, y);
  }

  private arrived(source: string, file: { jsonData: ClipFile | null } | { picture: Texture | null }): void {
    if (source !== this._source) return;
    // The keys of `file` must be spelled like the fields `jsonData` and `picture`, which they
    // overwrite.
    Object.assign(this, file);
    this.build();
  }

  private build(): void {
    // Also stops a repeated `playFile` of a source still loading: nothing is requested twice, and
    // the newer settings hold when the files come.
    if (!this.isReady) return;
    this.setClip(this.jsonData, this._source.split('/').at(-1), this.picture);
    // The first rate read for a source is kept, so the speed is not applied twice: 20 at double
    // speed stays 40 on a second build.
    const rate = MovieClip.originalRate.get(this._source) ?? this.frameRate;
    MovieClip.originalRate.set(this._source, rate);
    // At least 1, since `catchUp` divides by it. A new `rate` takes effect here, at the next
    // build.
    this.frameRate = Math.max(1, Math.trunc(rate * this.rate));
    if (this.bAutoPlay) this.catchUp();
    else {
      // No end is timed on this path, so `complete` is not called and the clip stays where it is.
      this.gotoAndStop(this.startFrame);
      this.startFrame = 0;
    }
    this.emit(Ev.CHANGE);
  }

  private catchUp(): void {
    const elapsed = clock.now - this.time;
    this.gotoAndPlay(Math.trunc((elapsed * this.frameRate) / 1000), this.playCount);
    if (this.playCount <= 0) return;
    // Ten frames at 20 a second, played twice and 200 ms late, leave 500 * 2 - 200 = 800 ms.
    const left = (this.totalFrames / this.frameRate) * 1000 * this.playCount - elapsed;
    if (left > 0) TimerMgr.getInstance().doTimer(left, 1, this.complete, this, null, null, true);
    else this.complete();
  }

  /**
   * Off the stage the callback is skipped, but a clip that is to be removed still leaves its
   * parent.
   */
  private complete(): void {
    const done = this._compFun;
    if (this.stage && done) {
      if (done instanceof CallFunc) done.exe();
      else done();
    }
    if (this.remove) this.removeFromParent();
  }
}

registerClasses({ MovieClip });
