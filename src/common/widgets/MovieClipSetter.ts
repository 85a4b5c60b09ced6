import { MovieClip } from '#avatar/MovieClip';
import { registerClasses } from '#core/classes';
import { RES_DIR_MC } from '#core/res/directories';
import { Component } from '#engine';

/** Plays a frame animation in its middle. Skins set it up, and by itself it begins with its window. */
export class MovieClipSetter extends Component {
  /** The clip's name below assets/mc/. */
  effectSource = '';
  /** Below 0: without end. */
  playCount = 1;
  playOnAdd = true;
  autoRemove = true;
  effect: MovieClip | null = null;

  private done: (() => void) | null = null;

  protected override childrenCreated(): void {
    super.childrenCreated();
    if (this.playOnAdd && this.effectSource) this.play();
  }

  /** Calls back when the clip has ended. */
  play(done: (() => void) | null = null, receiver: unknown = null): void {
    this.done = done && (() => done.call(receiver));
    this.effect ??= new MovieClip();
    const { effect } = this;
    this.addChild(effect);
    effect.horizontalCenter = effect.verticalCenter = 0;
    effect.visible = true;
    effect.useHitTest = this.touchChildren;
    effect.playFile(`${RES_DIR_MC}${this.effectSource}`, this.playCount, () => this.ended(), this.autoRemove);
  }

  stop(): void {
    this.done = null;
    if (this.effect) this.effect.visible = false;
  }

  private ended(): void {
    const { done } = this;
    this.stop();
    done?.();
  }
}

registerClasses({ MovieClipSetter });
