/*
 * Renders one treasure of a list, and only clothes that have a config row; dataChanged works out
 * what to show from the treasure itself, the closet config and what the player owns.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GoodsType } from '#config/itemTypes';
import type { WishRewardLibConf } from '#config/rows/wish';
import { App } from '#core/App';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import type { Parts } from '#engine';

/** With what its piece is like. */
export type Treasure = WishRewardLibConf['goods'] & { quality: number; mainAttr: number };

export interface TreasureItem extends Parts<'TreasureItemSkin'> {}

/** A treasure, ticked off if the player has it. */
export class TreasureItem extends BaseItemRender<Treasure> {
  constructor() {
    super();
    this.skinName = 'TreasureItemSkin';
  }

  protected override dataChanged(): void {
    const { data } = this;
    // Off first, so that the marks of the data shown before do not stay.
    this.imgState.visible = this.grpStar.visible = this.imgMainAttr.visible = false;
    const row = data?.type === GoodsType.Clothes && ClosetConfHelp.getClosetConf(data.id);
    if (!row) return;
    const { id, type, quality, mainAttr } = data;
    this.slotItem.data = { type, id, count: 1 };
    this.labName.text = row.name;
    // null means that the player does not have the piece.
    this.imgState.visible = App.getModel('ClosetModel').getClothesData(id, row.type) !== null;
    // Pieces of a suit show stars for their quality, loose ones the icon of their main attribute.
    const isOfSuit = ClosetConfHelp.getSuitConf(row.suitId) !== undefined;
    this.grpStar.visible = this.grpStar.includeInLayout = isOfSuit;
    this.imgMainAttr.visible = !isOfSuit;
    if (isOfSuit) this.starCom.show(quality);
    else this.imgMainAttr.source = getClotheAttrIcon(mainAttr);
  }
}
