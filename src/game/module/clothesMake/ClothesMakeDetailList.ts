import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ePieceState, type MakePiece } from '#config/helpers/ClothesMakeConfHelp';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import type { Parts } from '#engine';
import { originOf } from './origin.ts';

export interface ClothesMakeDetailList extends Parts<'ClothesMakeDetailListSkin'> {}

/** A piece of the suit, in the column beside its pattern. */
export class ClothesMakeDetailList extends BaseItemRender<MakePiece> {
  constructor() {
    super();
    this.skinName = 'ClothesMakeDetailListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { conf, isHave } = this._data;
    const isLocked = isHave === ePieceState.NO_DRAWING;
    this.imgGround.source = `kit_json.slot_${conf.quality - 1}`;
    this.imgIcon.source = `${RES_DIR_CLOSET_ICON}${conf.icon}.png`;
    this.imgMade.visible = isHave === ePieceState.OWNED;
    this.imgRed.visible = isHave === ePieceState.MAKEABLE;
    this.grpLock.visible = isLocked;
    this.labLock.text = isLocked ? originOf(conf.id).short : '';
    ShaderUtil.setGray(this.imgIcon, isLocked, ShaderUtil.GRAY_BTN_FILTERS);
  }
}
