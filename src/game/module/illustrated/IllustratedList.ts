import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import type { SuitConf } from '#config/rows/closet';
import { App } from '#core/App';
import { RES_DIR_ILLUSTRATED_SUIT_ICON } from '#core/res/directories';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import type { Parts } from '#engine';

/** Names on plain labels, and on those of suits that have an effect. */
const [PLAIN, GOLD] = [0x5f597b, 0x8a6757];

export interface IllustratedList extends Parts<'IllustratedListSkin'> {}

/** A suit's issue of the magazine on the rack; as long as pieces are missing, only a proof of it. */
export class IllustratedList extends BaseItemRender<SuitConf> {
  constructor() {
    super();
    this.skinName = 'IllustratedListSkin';
    this.touchChildren = false;
  }

  /** Overridden where the suit is shown by itself, whatever the player has of it. */
  protected get bPreViewState(): boolean {
    return false;
  }

  /** Overridden: what a redraw begins with. */
  protected clear(): void {}

  protected override dataChanged(): void {
    const suit = this._data;
    if (!suit) return;
    this.clear();
    const { id, name, icon, mainAttr, quality } = suit;
    const all = ClosetConfHelp.getConfListBySuitId(id)?.length ?? 0;
    const owned = all - App.getModel('IllustratedModel').checkSuitLessNum(id);
    const isWhole = this.bPreViewState || owned >= all;
    this.imgCover.source = isWhole ? `${RES_DIR_ILLUSTRATED_SUIT_ICON}${icon}.png` : `assets/ui/book/proof_${icon}.png`;
    this.grpCount.visible = !isWhole;
    this.labCount.text = `${owned}/${all}`;
    this.labName.text = name;
    this.imgAttr.source = getClotheAttrBigIcon(mainAttr);
    this.starCom.show(quality);
    this.imgRed.visible = !this.bPreViewState && IllustratedConfHelp.getRedPoind(id);
    this.showFrame(suit);
  }

  private showFrame({ id, effClosetId }: SuitConf): void {
    const hasEffect = Boolean(GuardHeartConfHelp.getGuardHeartSuitAwardConf(id));
    const effect = effClosetId ? ClosetConfHelp.getClosetConf(effClosetId) : null;
    const isOwned = effect && App.getModel('ClosetModel').getClothesData(effect.id, effect.type)?.count;
    const frame = !hasEffect ? 1 : isOwned ? 3 : 2;
    this.imgFrame.source = `assets/ui/book/ui_wpk_violet${frame}.png`;
    this.labName.textColor = hasEffect ? GOLD : PLAIN;
  }

  protected override onClick(): void {
    App.SoundMgr.playUIClick();
    this.onTouch();
  }

  /** Overridden: a tap on the suit. */
  protected onTouch(): void {
    App.ViewMgr.open(App.ViewConf.IllustratedDetailsView, [this._data!.id]);
  }
}
