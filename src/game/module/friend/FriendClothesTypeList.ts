import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { eClotheType } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { RES_SPECIFIC_DRESS_UP_ICON } from '#core/res/directories';
import type { Parts } from '#engine';

/** They have pictures of their own: a face or a head alone looks odd. */
const PAINTED = [eClotheType.CL_HAIR, eClotheType.CL_MAKEUP];

export interface FriendClothesTypeList extends Parts<'FriendClothesTypeListSkin'> {}

/** A piece that somebody wears, locked as long as the player has none. */
export class FriendClothesTypeList extends BaseItemRender<{ id: number }> {
  constructor() {
    super();
    this.skinName = 'FriendClothesTypeListSkin';
    this.touchChildren = false;
  }

  private get row() {
    return this._data ? ClosetConfHelp.getClosetConf(this._data.id) : undefined;
  }

  override initData(): void {
    this.addTouchEvent(this, this.showDetails);
  }

  protected override dataChanged(): void {
    const { row } = this;
    if (!row) return;
    const { id, type, name, quality } = row;
    this.imgIcon.source = PAINTED.includes(type)
      ? `${RES_SPECIFIC_DRESS_UP_ICON}${type}/${id}.png`
      : ItemConfHelp.getItemIcon(row, eItemType.CLOTHES);
    this.labName.text = name;
    this.starCom.starMaxCount = this.starCom.starCount = quality;
    this.grpLock.visible = !App.getModel('ClosetModel').getClothesData(id, type);
  }

  private showDetails(): void {
    if (this.row) App.ViewMgr.open(App.ViewConf.ClotheTipsView, [this.row]);
  }
}
