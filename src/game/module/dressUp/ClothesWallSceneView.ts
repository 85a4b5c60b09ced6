import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { standInRoom } from '#common/dressUp/standing';
import { DressUpEvents } from '#common/events/DressUpEvents';
import { ViewConf } from '#common/ViewConf';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { App } from '#core/App';
import { getDBEffectData, updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ease, type Group, Image, type Parts, Tween } from '#engine';
import type { Suit } from '#proto/gen/closet';
import type { DressUpView } from './DressUpView.ts';

const MOVE = 600;

export interface ClothesWallSceneView extends Parts<'ClothesWallSceneSkin'> {}

/** The player's room, where her avatar stands in her default outfit. The dress-up screen opens over it and dresses her. */
export class ClothesWallSceneView extends BaseUxView {
  avatarDBEffect!: AvatarDBEffect;
  /** 0: she stands in her room. 1: she is being dressed, above the sheet of clothes. */
  private readonly pose = { dressing: 0 };
  private effects: CommonDBEffect[] = [];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesWallSceneSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.imgBg.source = '0_jpg';
    this.place();
    this.createRole();
  }

  private createRole(): void {
    this.avatarDBEffect = newAvatar();
    const { avatarDBData } = this.avatarDBEffect;
    avatarDBData.bShowClotheEff = ClothesEffSettingConfHelp.isShowClothesEffect(eClothesEffId.home);
    const shadow = Object.assign(new Image('kit_json.ground'), { x: -130, y: -24, includeInLayout: false });
    this.grpPosition.addChild(shadow);
    this.grpPosition.addChild(this.avatarDBEffect);
    const model = App.getModel('DressUpModel');
    model.addEventListen(DressUpEvents.SUIT_DATA_CHANGED, this.updateDress, this);
    model.addEventListen(DressUpEvents.SUIT_ID_CHANGED, this.updateDress, this, true);
    this.editor?.initDbEffect();
  }

  private get editor(): DressUpView | undefined {
    return App.ViewMgr.getView<DressUpView>(ViewConf.DressUpView.key);
  }

  /** Follows the default outfit, if that is what has changed. An open editor dresses her itself. */
  private updateDress(told?: number | readonly Suit[]): void {
    const model = App.getModel('DressUpModel');
    if (!model.data || this.editor) return;
    const { suitId } = model.data;
    const changed = typeof told === 'object' ? told[0]?.id : (told ?? suitId);
    if (changed === suitId) updateAvatarDbData(this.avatarDBEffect.avatarDBData, model.getSuitClothes(suitId));
  }

  override setVisible(visible: boolean): void {
    super.setVisible(visible);
    if (!this.avatarDBEffect) return;
    if (visible) {
      // The outfits may have come while nobody looked.
      this.updateDress();
      this.avatarDBEffect.startFrame();
    } else this.avatarDBEffect.stopFrame();
  }

  // ---- where she stands

  /** Makes room for the sheet of clothes. */
  modelMoveLeft(): void {
    this.move(-60, 1);
  }

  modelMoveCenter(): void {
    this.move(-10, 0);
  }

  private move(horizontalCenter: number, dressing: number): void {
    Tween.get(this.grpPosition, { override: true }).to({ horizontalCenter }, MOVE, Ease.sineOut);
    Tween.get(this.pose, { override: true, onChange: this.place, onChangeObj: this }).to(
      { dressing },
      MOVE,
      Ease.sineOut,
    );
  }

  override resetViewSize(): void {
    super.resetViewSize();
    this.place();
  }

  private place(): void {
    standInRoom(this.grpPosition, this.imgBg, this.content, this.pose.dressing);
  }

  // ---- for testers

  /** An effect before her and one behind her. */
  showSceneEff(on: boolean): void {
    for (const effect of this.effects) effect.release();
    this.effects = on
      ? ['effect_1', 'effect_2'].map(name => new CommonDBEffect(getDBEffectData(name, null, null, false, 0)))
      : [];
    this.effects.forEach((effect, i) => {
      this.grpPosition.addChildAt(effect, i === 0 ? Number.POSITIVE_INFINITY : 0);
      effect.play(effect.dbName, 0);
    });
  }
}
