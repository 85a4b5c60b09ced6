import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothingDecomposeConfHelp, type SpareClothes } from '#config/helpers/ClothingDecomposeConfHelp';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { catchSecondTap } from '#core/stage/doubleTap';
import { Ease, type Parts, type StageTouch, Tween } from '#engine';

/** A chosen piece lies deeper in the wool. */
const SINK = { by: 6, ms: 90 };

export interface ClothingDecomposeList extends Parts<'ClothingDecomposeListSkin'> {}

/** A piece that the player has more than once. A tap chooses one copy more. */
export class ClothingDecomposeList extends BaseItemRender<SpareClothes> {
  constructor() {
    super();
    this.skinName = 'ClothingDecomposeListSkin';
  }

  override getCurrentState(): string {
    return this.chosen ? 'chosen' : 'normal';
  }

  private get chosen(): number {
    return (this._data && ClothingDecomposeConfHelp.getDecomposeItem(this._data.id)?.count) ?? 0;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, count } = this._data;
    const { icon, name, mainAttr } = ClosetConfHelp.getClosetConf(id);
    this.imgIcon.source = `${RES_DIR_CLOSET_ICON}${icon}.png`;
    this.imgAttr.source = getClotheAttrIcon(mainAttr);
    this.labName.text = name;
    this.eCountLabel.text = `${this.chosen}/${count}`;
    this.invalidateState();
    Tween.removeTweens(this.grpPiece);
    this.grpPiece.y = this.chosen ? SINK.by : 0;
  }

  protected override onClick({ target }: StageTouch): void {
    App.SoundMgr.playUIClick();
    const less = target.isWithin(this.eReduceBtn);
    const before = this.grpPiece.y;
    ClothingDecomposeConfHelp.updataDecomposeArr(less ? -1 : 1, this._data);
    this.dataChanged();
    // The minus has gone: one tap too many would choose the piece again.
    if (less && !this.chosen) catchSecondTap();
    const { y } = this.grpPiece;
    this.grpPiece.y = less ? before : 0;
    Tween.get(this.grpPiece).to({ y }, SINK.ms, Ease.quadOut);
  }
}
