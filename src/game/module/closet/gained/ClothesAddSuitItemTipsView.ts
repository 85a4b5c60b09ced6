import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { screenRect, usableRect } from '#core/stage/screen';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, type Group, type Parts, Tween } from '#engine';

const RISE = 133;
const MOVE_MS = 400;
const REST_MS = 1000;

export interface ClothesAddSuitItemTipsView extends Parts<'ClothesAddSuitItemTipsViewSkin'> {}

/** Rises from the lower edge for a moment, to tell how much of a suit the player owns by now. */
export class ClothesAddSuitItemTipsView extends BaseUxView {
  private ended: CallFunc | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesAddSuitItemTipsViewSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  override open({ id }: { id: number }, ended: CallFunc | null = null): void {
    super.open();
    this.ended = ended;
    const pieces = ClosetConfHelp.getConfListBySuitId(id) ?? [];
    this.slot.data = { type: eItemType.SUIT_DRAWING, id, count: 1 };
    // It stands for the suit itself here, not for its drawing.
    this.slot.part('imgTZ')!.visible = false;
    this.labName.text = ClosetConfHelp.getSuitConf(id)?.name ?? '';
    this.eProgressBar.maximum = pieces.length;
    this.eProgressBar.value = App.getModel('ClosetModel').getSuitNum(id);
    this.rise();
  }

  private rise(): void {
    const { y, height } = screenRect();
    const below = y + height - usableRect().y;
    Object.assign(this, { y: below, alpha: 0 });
    Tween.get<DisplayObject>(this, { override: true })
      .to({ y: below - RISE, alpha: 1 }, MOVE_MS)
      .wait(REST_MS)
      .to({ y: below, alpha: 0 }, MOVE_MS)
      .call(this.closeSelf, this);
  }

  override close(): void {
    const { ended } = this;
    this.ended = null;
    ended?.exe();
    super.close();
  }
}
