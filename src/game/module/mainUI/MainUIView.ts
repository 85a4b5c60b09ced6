import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { DressUpEvents } from '#common/events/DressUpEvents';
import { App } from '#core/App';
import { BaseUxView } from '#core/BaseUxView';
import { updateAvatarDbData } from '#core/utils/dressing';
import type { Group, Parts } from '#engine';

export interface MainUIView extends Parts<'MainUIViewSkin'> {}
/** The main screen: the player at home. */
export class MainUIView extends BaseUxView {
  /** The loading screen shows it when it is complete. */
  override bHideDefault = true;
  private readonly outfit = new AvatarDBData();

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MainUIViewSkin';
    this.touchEnabled = false;
  }

  protected override initUI(): void {
    super.initUI();
    const idle = { autoPlayEffect: 'idle', loopTime: 0 };
    this.outfit.initData({ dbName: 'body', dbType: 1, autoClean: false, bCanClick: false, ...idle });
    // A new player has no outfit before she has a name.
    App.TimerMgr.doTimer(100, 0, this.lookForOutfit, this);
  }

  private lookForOutfit(): void {
    const model = App.getModel('DressUpModel');
    if (!model.data) return;
    App.TimerMgr.remove(this.lookForOutfit, this);
    this.dress();
    this.grpAvatar.addChild(new AvatarDBEffect(this.outfit));
    for (const event of [DressUpEvents.SUIT_ID_CHANGED, DressUpEvents.SUIT_DATA_CHANGED]) {
      model.addEventListen(event, this.dress, this);
    }
  }

  private dress(): void {
    const model = App.getModel('DressUpModel');
    updateAvatarDbData(this.outfit, model.getSuitClothes(model.data!.suitId));
  }
}
