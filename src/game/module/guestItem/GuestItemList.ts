import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { GuestItemConfHelp } from '#config/GuestItemConfHelp';
import type { Parts } from '#engine';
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

  showThere(): void {
    this.grpPicture.visible = this.data !== null && !flying.has(this.data.id);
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
