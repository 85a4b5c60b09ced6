/*
 * Draws one row of the bonus list: the floor's number, its awards and its piece of the line. New
 * data fills the parts and invalidates the state, and getCurrentState then weighs the floor
 * against the model's hasDoneLv.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import type { GiftGameBonusConf } from '#config/rows/giftGame';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { Ev, type ItemTap, type Parts } from '#engine';

export interface GiftOpenBigGiftItem extends Parts<'bigGiftItemSkin'> {}

/** A floor with a bonus, on the line that leads through all of them. */
export class GiftOpenBigGiftItem extends BaseItemRender<{ conf: GiftGameBonusConf; maxLen: number }> {
  constructor() {
    super();
    this.skinName = 'bigGiftItemSkin';
  }

  override initData(): void {
    this.addEvent(Ev.ITEM_TAP, this.listAwards, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  override getCurrentState(): string {
    const { hasDoneLv } = App.getModel('GiftOpenMiniGameModel');
    // A floor counts as soon as it is passed: with hasDoneLv 3, level 3 gives 'get' and level 6
    // 'unable'.
    return hasDoneLv < (this._data?.conf.level ?? 0) ? 'unable' : 'get';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { conf, maxLen } = this._data;
    this.invalidateState();
    this.imgUp.visible = this.itemIndex > 0;
    // Of three rows the first draws only downwards, the last only upwards; a single row keeps its
    // lower half.
    this.imgDown.visible = this.itemIndex < maxLen - 1 || maxLen === 1;
    this.labFloor.text = formatLang(App._T.find('openGiftGame_lab2'), conf.level);
    UxUtils.setList(this.listAwards, conf.award);
  }
}
