import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import type { Parts } from '#engine';

/** Longer names are written smaller. */
const SHORT = 4;
/** In place of an effect that is still to come. */
export const TO_COME = {};

export interface IllustratedDetailsList extends Parts<'IllustratedDetailsListSkin'> {}

/** A piece of the suit, or its effect. */
export class IllustratedDetailsList extends BaseItemRender<ClosetConf | typeof TO_COME> {
  constructor() {
    super();
    this.skinName = 'IllustratedDetailsListSkin';
    this.touchChildren = false;
  }

  private get piece(): ClosetConf | null {
    return this._data && 'id' in this._data ? this._data : null;
  }

  private get isOwned(): boolean {
    const { piece } = this;
    return Boolean(piece && App.getModel('ClosetModel').getClothesData(piece.id, piece.type));
  }

  protected override dataChanged(): void {
    const { piece } = this;
    this.grpInfo.visible = Boolean(piece);
    this.imgToCome.visible = !piece;
    this.labName.text = piece?.name ?? '敬请期待';
    this.labName.size = this.labName.text.length > SHORT ? 22 : 26;
    if (!piece) return;
    this.imgGround.source = `kit_json.slot_${piece.quality - 1}`;
    this.imgIcon.source = `${RES_DIR_CLOSET_ICON}${piece.icon}.png`;
    this.imgAttr.source = getClotheAttrBigIcon(piece.mainAttr);
    this.imgStars.source = `kit_json.rarity_${piece.quality}`;
    this.grpNotGet.visible = !this.isOwned;
  }

  protected override onClick(): void {
    const { piece } = this;
    App.SoundMgr.playUIClick();
    if (!piece) return;
    const { ClotheTipsView, ClothesWayTipsView } = App.ViewConf;
    if (this.isOwned) App.ViewMgr.open(ClotheTipsView, [{ closetConf: piece, bShowGetWay: true }, true]);
    else App.ViewMgr.open(ClothesWayTipsView, [piece]);
  }
}
