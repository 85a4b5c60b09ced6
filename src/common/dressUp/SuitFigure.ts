import { ActionStateConst } from '#avatar/ActionStateConst';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import type { Group } from '#engine';

/**
 * The heroine in a suit that the player can win, or in pieces that she can, where a window has room for her. She is made
 * when she is first seen, and keeps on what she wears then.
 */
export class SuitFigure {
  private avatar: AvatarDBEffect | null = null;

  constructor(private readonly place: Group) {}

  get isShown(): boolean {
    return this.place.visible;
  }

  show(suitId: number | undefined): void {
    this.showPieces(ClosetConfHelp.getConfListBySuitId(suitId ?? 0) ?? []);
  }

  /** Of two pieces for the same place she wears the later one. */
  showPieces(clothes: readonly ClosetConf[]): void {
    this.place.visible = true;
    if (this.avatar) return this.avatar.play(ActionStateConst.IDLE);
    const pieces = new Map(clothes.map(({ slot, id }) => [slot, id]));
    this.avatar = newAvatar();
    this.avatar.avatarDBData.takeOffAllPart();
    this.avatar.avatarDBData.setDressByArr([...pieces.values()]);
    this.place.addChild(this.avatar);
  }

  hide(): void {
    this.place.visible = false;
    this.rest();
  }

  /** Stands still. */
  rest(): void {
    this.avatar?.gotoAndStopByFrame(ActionStateConst.IDLE);
  }
}
