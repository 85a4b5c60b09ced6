import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { LockFrameDBEffect } from '#avatar/entities/LockFrameDBEffect';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import type { SuitConf } from '#config/rows/closet';
import { App } from '#core/App';
import { type Group, Tween } from '#engine';

/** One page of the magazine comes as the other goes. */
const SLIDE = { by: 200, ms: 200 };

/** The heroine in a suit: as a picture while pieces of it are missing, and alive when it is complete. */
export class Mannequin {
  private readonly data = new AvatarDBData();
  private readonly avatar: LockFrameDBEffect;
  private suitId = 0;

  constructor(private readonly holder: Group) {
    const bShowClotheEff = ClothesEffSettingConfHelp.isShowClothesEffect(eClothesEffId.illustrated);
    this.data.initData({ dbName: 'body', dbType: 1, autoClean: false, autoPlayEffect: 'idle', bShowClotheEff });
    this.avatar = new LockFrameDBEffect(this.data);
    this.avatar.bShowLoadingBar = false;
    this.avatar.on(AvatarDBEffect.EVENT_DRESS_COMPLETED, this.wake, this);
    holder.addChild(this.avatar);
    holder.visible = false;
  }

  /** Wears every piece, whether the player owns it or not, and the effect that she has. */
  show({ id, effClosetId }: SuitConf): void {
    this.suitId = id;
    const pieces = ClosetConfHelp.getSuitListByType(id)?.closetList ?? [];
    const worn = new Map(pieces.map(piece => [piece.slot, piece.id]));
    const effect = effClosetId ? ClosetConfHelp.getClosetConf(effClosetId) : null;
    const hasEffect = effect && App.getModel('ClosetModel').getClothesData(effect.id, effect.type);
    const ids = [...worn].sort(([a], [b]) => a - b).map(([, piece]) => piece);
    // Once she has moved she would go on moving in the next suit.
    this.avatar.bLock = true;
    this.data.takeOffAllPart();
    this.data.setDressByArr(hasEffect ? [...ids, effect.id] : ids);
    this.holder.visible = true;
  }

  /** The last missing piece has come, or the clothes of a complete suit. */
  wake(): void {
    if (this.avatar.bLock && IllustratedConfHelp.isComplete(this.suitId)) this.avatar.rePlay();
  }

  enter(step: number): void {
    Object.assign(this.holder, { x: SLIDE.by * step, alpha: 0 });
    Tween.get(this.holder, { override: true }).to({ x: 0, alpha: 1 }, SLIDE.ms);
  }

  leave(step: number, done: () => void): void {
    Tween.get(this.holder, { override: true })
      .to({ x: -SLIDE.by * step, alpha: 0 }, SLIDE.ms)
      .call(() => {
        this.holder.visible = false;
        this.data.takeOffAllPart();
        done();
      });
  }
}
