import { ActionStateConst } from '#avatar/ActionStateConst';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { App } from '#core/App';
import { updateAvatarDbData } from '#core/utils/dressing';
import { type DisplayObject, Ease, type Group, Tween } from '#engine';

const SIZE = 0.62;
/** On a lower screen she is smaller, below the title. */
const ROOM = 668;
const HOP = { height: 72, ms: 200 };
const JOY = 1200;

/** The heroine on the steps. */
export class Climber {
  private avatar: AvatarDBEffect | null = null;

  constructor(private readonly parts: { grpPosition: Group }) {}

  /** She goes for the first theme. */
  dress(): void {
    this.avatar ??= newAvatar({ scaleX: SIZE, scaleY: SIZE });
    const clothes = App.getModel('ArenaModel').getArenaSuit(0);
    updateAvatarDbData(
      this.avatar.avatarDBData,
      clothes.map(({ id }) => id),
    );
    if (!this.avatar.parent) this.parts.grpPosition.addChild(this.avatar);
  }

  /** So much room is above the steps. */
  fit(height: number): void {
    const { grpPosition } = this.parts;
    grpPosition.scaleX = grpPosition.scaleY = Math.min(1, height / ROOM);
  }

  /** She has a new dan. */
  hop(): void {
    const { avatar } = this;
    if (!avatar) return;
    avatar.play(ActionStateConst.HAPPY);
    Tween.get<DisplayObject>(avatar, { override: true })
      .to({ y: -HOP.height }, HOP.ms, Ease.quadOut)
      .to({ y: 0 }, HOP.ms, Ease.quadIn)
      .wait(JOY)
      .call(() => avatar.play(ActionStateConst.IDLE));
  }

  leave(): void {
    if (this.avatar) Tween.removeTweens(this.avatar);
    this.avatar?.release();
    this.avatar = null;
  }
}
