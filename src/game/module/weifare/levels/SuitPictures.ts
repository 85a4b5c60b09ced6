import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { LockFrameDBEffect } from '#avatar/entities/LockFrameDBEffect';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { Group, type RenderTexture } from '#engine';

/** A picture has room for wide skirts and for what lies at her feet. */
const FRAME = { x: 0, y: 0, width: 640, height: 720 };
export const FEET = { x: 320, y: 670 };
const SCALE = 0.8;
/** The last parts may need so long to be drawn. */
const STILL = 3;

/**
 * Pictures of her in different suits, each taken once of an avatar that nobody sees. A picture belongs to the suit that
 * was asked for: while another is being put on, none is taken.
 */
export class SuitPictures {
  private readonly taken = new Map<number, RenderTexture>();
  private readonly darkroom = new Group();
  private avatar: LockFrameDBEffect | null = null;
  private wearing = 0;

  /** `suits` are all that will ever be asked for: after the last one she isn't needed any more. */
  constructor(
    place: Group,
    private readonly suits: ReadonlySet<number>,
    private readonly whenTaken: (suitId: number) => void,
  ) {
    Object.assign(this.darkroom, { x: -2 * FRAME.width, width: FRAME.width, height: FRAME.height });
    place.addChild(this.darkroom);
  }

  /** Nothing while it has still to be taken. */
  get(suitId: number): RenderTexture | null {
    const picture = this.taken.get(suitId);
    if (!picture && this.wearing !== suitId) this.dress(suitId);
    return picture ?? null;
  }

  private dress(suitId: number): void {
    App.TimerMgr.removeAll(this);
    this.wearing = suitId;
    this.avatar ??= this.makeAvatar();
    const pieces = new Map((ClosetConfHelp.getConfListBySuitId(suitId) ?? []).map(({ slot, id }) => [slot, id]));
    this.avatar.avatarDBData.takeOffAllPart();
    this.avatar.avatarDBData.setDressByArr([...pieces.values()].filter(id => id));
  }

  private makeAvatar(): LockFrameDBEffect {
    const data = new AvatarDBData();
    data.initData({ dbName: 'body', dbType: 1, autoClean: false, autoPlayEffect: 'idle' });
    const avatar = new LockFrameDBEffect(data);
    Object.assign(avatar, { ...FEET, scaleX: SCALE, scaleY: SCALE, bShowLoadingBar: false });
    avatar.on(AvatarDBEffect.EVENT_DRESS_COMPLETED, () => App.TimerMgr.delayFrame(STILL, this.take, this));
    this.darkroom.addChild(avatar);
    return avatar;
  }

  private take(): void {
    const suitId = this.wearing;
    this.taken.set(suitId, App.RenderTextureManager.pop().draw(this.darkroom, FRAME));
    if ([...this.suits].every(suit => this.taken.has(suit))) this.dismiss();
    this.whenTaken(suitId);
  }

  private dismiss(): void {
    this.avatar?.release();
    this.avatar?.removeFromParent();
    this.avatar = null;
  }

  /** Its pictures must not show any more. */
  destroy(): void {
    App.TimerMgr.removeAll(this);
    this.dismiss();
    for (const picture of this.taken.values()) App.RenderTextureManager.push(picture);
    this.taken.clear();
  }
}
