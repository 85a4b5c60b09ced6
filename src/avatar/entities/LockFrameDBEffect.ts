/*
 * Keeps a dressed avatar on frame 0 of its idle while `bLock` is set: play requests and changes of
 * the playing state are dropped, and the frame reads as 0, until `rePlay` clears the flag.
 */
import { registerClasses } from '#core/classes';
import { ActionStateConst } from '../ActionStateConst.ts';
import { AvatarDBEffect } from '../AvatarDBEffect.ts';

/** A dressed character that stands still, as in a picture, until `rePlay`. */
export class LockFrameDBEffect extends AvatarDBEffect {
  bLock = true;
  override bShowAfterDressAll = true;

  override play(...action: Parameters<AvatarDBEffect['play']>): void {
    if (!this.bLock) super.play(...action);
  }

  /** Lets her move, for good. */
  override rePlay(): void {
    super.rePlay();
    this.bLock = false;
  }

  override getCurFrameNum(): number {
    return this.bLock ? 0 : super.getCurFrameNum();
  }

  protected override dragonPlayStateChange(): void {
    if (!this.bLock) super.dragonPlayStateChange();
  }

  protected override dressCompleted(): void {
    // `hold` sets the pose, because `play` does nothing while locked.
    if (this.bLock) this.hold(ActionStateConst.IDLE, 0);
    super.dressCompleted();
  }
}

registerClasses({ LockFrameDBEffect });
