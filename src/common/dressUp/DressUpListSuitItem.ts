import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { eClosetSlot } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import type { Parts } from '#engine';
import { ClosetTile, showPicture } from './ClosetTile.ts';
import { rowsOf, type SuitEntry } from './suitPage.ts';
import { activeTheme } from './wishes.ts';

export interface DressUpListSuitItem extends Parts<'DressUpListSuitItemSkin'> {}

/** A saved outfit, or a suit that she owns completely. */
export class DressUpListSuitItem extends ClosetTile<SuitEntry> {
  protected override dataChanged(): void {
    const entry = this._data;
    if (!entry) return;
    const { isCustom, suitId } = entry;
    const rows = rowsOf(entry);
    const suit = isCustom ? undefined : ClosetConfHelp.getSuitConf(suitId);
    const theme = activeTheme();
    this.labName.text = suit
      ? suit.name
      : App.getModel('DressUpModel').getSuitData(suitId)?.suitName || DressUpConfHelp.getPlanName(suitId);
    const shown =
      rows.find(({ slot }) => slot === eClosetSlot.CLS_SKIRT) ??
      rows.find(({ slot }) => slot === eClosetSlot.CLS_CLOTHES);
    showPicture(this.imgIcon, ItemConfHelp.getItemIcon(shown, eItemType.CLOTHES_DRAWING));
    // Saved outfits have neither stars nor a best side.
    this.imgGround.source = `kit_json.slot_${suit ? suit.quality - 1 : 0}`;
    this.imgStars.source = suit ? `kit_json.rarity_${suit.quality}` : '';
    this.imgAttr.source = suit ? `dressUpView_json.dressUpView_attr_type_${suit.mainAttr}` : '';
    this.imgPlan.visible = isCustom;
    this.grpAttr.visible = theme > 0;
    if (theme) this.labAttr.text = String(Math.floor(ClosetConfHelp.getSuitAttr(rows, theme)));
  }
}

registerClasses({ DressUpListSuitItem });
