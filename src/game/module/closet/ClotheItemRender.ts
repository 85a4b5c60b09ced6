import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import type { Parts } from '#engine';
import { showGarment } from './gained/showGarment.ts';

export interface ClotheItemRender extends Parts<'ClotheItemSkin'> {}

/** A piece in the browser, whether the player owns it or not. */
export class ClotheItemRender extends BaseItemRender<ClosetConf> {
  constructor() {
    super();
    this.skinName = 'ClotheItemSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    const owned = App.getModel('ClosetModel').getClothesData(row.id, row.type);
    showGarment(this, row);
    this.imgIcon.source = '';
    this.imgIcon.source = `${RES_DIR_CLOSET_ICON}${row.icon}.png`;
    this.imgAttr.source = getClotheAttrIcon(row.mainAttr);
    this.grpNotGet.visible = this.rcMask.visible = !owned;
    this.imgRed.visible = Boolean(owned?.illuStatus);
  }
}
