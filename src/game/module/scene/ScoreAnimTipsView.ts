import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { DressUpEvents } from '#common/events/DressUpEvents';
import { App } from '#core/App';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ease, type Group, type Parts, Tween } from '#engine';

const MAXIMUM = 1000;
/** Of the lower curtain, free above it when all is open. */
const FREE = 200;

export interface ScoreAnimTipsView extends Parts<'ScoreAnimTipsViewSkin'> {}

/** The player is shown piece by piece between two curtains, until her score is full. */
export class ScoreAnimTipsView extends BaseUxView {
  private readonly avatar: AvatarDBEffect;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScoreAnimTipsViewSkin';
    const data = new AvatarDBData();
    data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: ActionStateConst.IDLE });
    this.avatar = new AvatarDBEffect(data);
  }

  protected override initUI(): void {
    super.initUI();
    this.grpPosition.addChild(this.avatar);
    if (this.eProgress.labelDisplay) this.eProgress.labelDisplay.visible = false;
    this.eProgress.slideDuration = 1000;
  }

  override open(): void {
    super.open();
    const model = App.getModel('DressUpModel');
    for (const event of [DressUpEvents.SUIT_ID_CHANGED, DressUpEvents.SUIT_DATA_CHANGED]) {
      model.addEventListen(event, this.updateDress, this);
    }
    this.updateDress();
    this.setAnim();
  }

  updateDress(): void {
    const model = App.getModel('DressUpModel');
    if (!model.data) return;
    updateAvatarDbData(this.avatar.avatarDBData, model.getSuitClothes(model.data.suitId));
  }

  setAnim(): void {
    const { eUpImage, eDownImage, eLightImage, eProgress, grpPosition } = this;
    const { height } = this.backdrop;
    eProgress.visible = eLightImage.visible = false;
    eUpImage.height = 595;
    Object.assign(eDownImage, { y: 595, height: height - FREE });
    Object.assign(grpPosition, { y: 650, scaleX: 1.5, scaleY: 1.5 });
    Tween.get(eUpImage, { override: true })
      .to({ height: 490 }, 600)
      .wait(300)
      .to({ height: 200 }, 600)
      .to({ height: 300 }, 1200, Ease.sineOut)
      .to({ height: 100 }, 500, Ease.sineInOut)
      .wait(200)
      .to({ height: 300 }, 1300)
      .wait(200)
      .to({ height: 425 }, 500)
      .wait(200)
      .to({ height: 0 }, 2000);
    Tween.get(eDownImage, { override: true })
      .to({ y: 700 }, 600)
      .wait(300)
      .to({ y: 770 }, 600)
      .wait(500)
      .to({ y: 300 }, 700)
      .to({ y: 350 }, 500)
      .wait(200)
      .to({ y: 550 }, 1300)
      .wait(200)
      .to({ y: 425 }, 500)
      .wait(200)
      .to({ y: height - FREE }, 2000);
    Tween.get<Group>(grpPosition, { override: true })
      .wait(200)
      .to({ y: 750 }, 1300)
      .wait(1200)
      .set({ y: 1000, scaleX: 1.2, scaleY: 1.2 })
      .wait(2700)
      .set({ y: 850, scaleX: 1, scaleY: 1 })
      .wait(1200)
      .call(() => {
        Object.assign(eProgress, { visible: true, maximum: MAXIMUM, value: MAXIMUM });
      });
  }

  override close(): void {
    super.close();
    for (const part of [this.eUpImage, this.eDownImage, this.grpPosition]) Tween.removeTweens(part);
  }
}
