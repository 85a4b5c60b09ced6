import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eHandbook } from '#config/helpers/IllustratedConfHelp';
import type { SuitConf } from '#config/rows/closet';
import { App } from '#core/App';
import { RES_DIR_ILLUSTRATED_SUIT_ICON } from '#core/res/directories';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Parts, StageTouch } from '#engine';

/** A suit in the list of a handbook. */
export interface BoundSuit {
  type: eHandbook;
  suitConf: SuitConf;
}

export interface IllustratedLevelTipsList extends Parts<'IllustratedLevelTipsListSkin'> {}

/** An issue that can be bound into the volume, once it is complete. */
export class IllustratedLevelTipsList extends BaseItemRender<BoundSuit> {
  constructor() {
    super();
    this.skinName = 'IllustratedLevelTipsListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { type, suitConf } = this._data;
    const { id, name, icon, quality, mainAttr } = suitConf;
    const handbook = App.getModel('IllustratedModel');
    const all = ClosetConfHelp.getConfListBySuitId(id)?.length ?? 0;
    const missing = handbook.checkSuitLessNum(id);
    const isOpen = handbook.checkCanCollectReward(id, type);
    this.name = `suit_${id}`;
    this.btnCollect.name = `suit_${id}_btn`;
    this.labName.text = name;
    this.labCount.text = `收集度：${all - missing}/${all}`;
    this.bar.slideDuration = 0;
    this.bar.maximum = all;
    this.bar.value = all - missing;
    this.imgCover.source = missing ? `assets/ui/book/proof_${icon}.png` : `${RES_DIR_ILLUSTRATED_SUIT_ICON}${icon}.png`;
    // A volume of one kind doesn't repeat that kind on every page.
    this.starCom.visible = type === eHandbook.ATTRIBUTE;
    this.imgAttr.visible = type === eHandbook.QUALITY;
    this.starCom.show(quality);
    this.imgAttr.source = getClotheAttrBigIcon(mainAttr);
    this.grpDone.visible = !isOpen;
    this.btnCollect.visible = isOpen;
    this.btnCollect.enabled = !missing;
    RedPointUtils.showRedPoint2(this.btnCollect, isOpen && !missing, 0, 1, 6, 0);
  }

  protected override onClick({ target }: StageTouch): void {
    if (!target.isWithin(this.btnCollect)) return;
    App.SoundMgr.playUIGetAward();
    App.getCtrl('IllustratedCtrl').CIllustrationCollect(this._data!.suitConf.id, this._data!.type);
  }
}
