import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { GuestItemConfHelp } from '#config/helpers/GuestItemConfHelp';
import { Ease, type Group, type Parts, Tween } from '#engine';
import type { Item } from '#proto/gen/guest';
import { pictureOf } from './told.ts';

/** Those that are still on their way to the shelf, by their ids. */
export const flying = new Set<number>();

export interface GuestItemList extends Parts<'GuestItemListSkin'> {}

/** A place on the shelves, empty or with something that a guest has left. */
export class GuestItemList extends BaseItemRender<Item> {
  constructor() {
    super();
    this.skinName = 'GuestItemListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.showThere();
    if (!this.data) return;
    const { id, isReward } = this.data;
    this.imgIcon.source = pictureOf(id);
    this.labName.text = GuestItemConfHelp.getGuestItemConf(id)?.name ?? '';
    this.imgRed.visible = !isReward;
    this.imgTaken.visible = isReward;
    this.invalidateState();
  }

  /** What has just landed gives way a little. */
  showThere(): void {
    const { grpPicture } = this;
    const isThere = this.data !== null && !flying.has(this.data.id);
    if (isThere && !grpPicture.visible) {
      grpPicture.zoom = 0.86;
      Tween.get<Group>(grpPicture, { override: true }).to({ zoom: 1 }, 260, Ease.backOut);
    }
    grpPicture.visible = isThere;
  }

  override getCurrentState(): string {
    this.imgSelect.visible = this.selected;
    return super.getCurrentState();
  }
}

/** The board beneath four of them. */
export class GuestItemRackList extends BaseItemRender {
  constructor() {
    super();
    this.skinName = 'GuestItemRackListSkin';
  }
}
