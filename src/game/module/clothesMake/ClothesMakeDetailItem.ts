import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import type { Parts } from '#engine';

/** A piece that goes into another: how many copies the player has, and how many it takes. */
export interface Material {
  id: number;
  count: number;
  maxCount: number;
}

const [ENOUGH, SHORT] = ['0x1BAE2D', '0x5F597B'];

export interface ClothesMakeDetailItem extends Parts<'ClothesMakeDetailItemSkin'> {}

/** A material in its drawer. A tap tells where there is more. */
export class ClothesMakeDetailItem extends BaseItemRender<Material> {
  constructor() {
    super();
    this.skinName = 'ClothesMakeDetailItemSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, count, maxCount } = this._data;
    const { icon, quality } = ClosetConfHelp.getClosetConf(id);
    const isEnough = count >= maxCount;
    this.name = `makeSlot_${this.itemIndex}`;
    this.imgGround.source = `kit_json.slot_${quality - 1}`;
    this.imgIcon.source = `${RES_DIR_CLOSET_ICON}${icon}.png`;
    this.labCount.textFlow = App.TextFlowMaker.generateTextFlow(
      `|C=${isEnough ? ENOUGH : SHORT}&T=${count}|/${maxCount}`,
    );
    this.imgEnough.visible = isEnough;
  }

  protected override onClick(): void {
    const { id, count, maxCount } = this._data!;
    App.SoundMgr.playUIClick();
    App.ViewMgr.open(App.ViewConf.ClothesWayTipsView, [ClosetConfHelp.getClosetConf(id), null, null, maxCount - count]);
  }
}
