import { ClothesAhead } from '#avatar/res/ClothesAhead';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { eClothsStatus } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { Log } from '#core/Log';
import { catchSecondTap } from '#core/stage/doubleTap';
import { clock, type Parts } from '#engine';
import type { SClothe } from '#proto/gen/closet';
import { ViewConf } from '../ViewConf.ts';
import { LongPressComponent } from '../widgets/touch/LongPressComponent.ts';
import { ClosetTile, showPicture } from './ClosetTile.ts';
import { clearNewMark } from './newPieces.ts';
import { DressUpSelectorState } from './selectorStates.ts';
import { activeTheme, isWished } from './wishes.ts';

/** Two taps on one tile that follow each other faster are one. */
const SHORTEST_GAP = 800;

export interface DressUpListItem extends Parts<'DressUpListItemSkin'> {}

/** A piece that she owns: a tap puts it on or takes it off, a long press shows its details. */
export class DressUpListItem extends ClosetTile<SClothe> {
  /** When it was tapped last. */
  private preShortTick = 0;
  private isWear = false;
  private readonly press = new LongPressComponent(this, this, this.onLongPress, this.onShortPress);

  override destroy(): void {
    this.press.remove();
    super.destroy();
  }

  protected override dataChanged(): void {
    const piece = this._data;
    if (!piece) return;
    const row = ClosetConfHelp.getClosetConf(piece.id);
    this.preShortTick = 0;
    this.isWear = App.getModel('DressUpModel').tempModel.isWear(piece.id);
    this.name = `clothesId_${piece.id}`;
    ClothesAhead.getInstance().offer(piece.id);
    this.labName.text = row.name;
    showPicture(this.imgIcon, ItemConfHelp.getGarmentIcon(row, eItemType.CLOTHES_DRAWING));
    this.imgGround.source = `kit_json.slot_${row.quality - 1}`;
    this.imgStars.source = `kit_json.rarity_${row.quality}`;
    this.showGray(!isWished(row));
    this.showWorth(row);
    this.grpWear.visible = this.isWear;
    this.imgNew.visible = !this.isWear && piece.dressUpStatus === eClothsStatus.NEW;
    if (this.isWear) clearNewMark(piece);
  }

  private showWorth(row: ClosetConf): void {
    const theme = activeTheme();
    const attribute = theme || row.mainAttr;
    this.imgAttr.source = attribute ? `dressUpView_json.dressUpView_attr_type_${attribute}` : '';
    this.grpAttr.visible = theme > 0;
    if (theme) this.labAttr.text = String(ClosetConfHelp.getBuffAttr(row, theme));
  }

  private onLongPress(): void {
    if (!this._data) return;
    App.ViewMgr.open(ViewConf.ClotheTipsView, [ClosetConfHelp.getClosetConf(this._data.id), true]);
    clearNewMark(this._data);
  }

  private onShortPress(): void {
    const piece = this._data;
    if (!piece) return;
    if (this.preShortTick && clock.now - this.preShortTick < SHORTEST_GAP) {
      return Log.trace('换装间隔太短，忽略操作');
    }
    this.preShortTick = clock.now;
    const { selectState, tempModel } = App.getModel('DressUpModel');
    if (selectState === DressUpSelectorState.LIST_INIT) return this.onLongPress();
    if (!isWished(ClosetConfHelp.getClosetConf(piece.id))) return;
    clearNewMark(piece);
    catchSecondTap();
    if (this.isWear) tempModel.unselectCloset(piece.id);
    else tempModel.selectCloset(piece.id);
  }
}

registerClasses({ DressUpListItem });
