import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetSubTab, ClosetTab } from '#config/helpers/DressUpConfHelp';
import { eClosetSlot, eClotheType, eOtherJewelrySlot } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { Ev } from '#engine';
import { ClosetDrawer } from './ClosetTile.ts';
import { isTypeWished, requiredPiece } from './wishes.ts';

/** How large the picture of a sign is, and what its name takes of a drawer. */
const [SIGN, NAME] = [192, 44];

/** A tab of the closet. */
export class DressUpListTypeItem extends ClosetDrawer<ClosetTab> {
  /** Of its sign, as the skin has it. */
  private scale = 0;

  constructor() {
    super();
    this.on(Ev.RESIZE, this.fitSign, this);
  }

  /** In a low drawer the sign is smaller: its name stands below it. */
  private fitSign(): void {
    const { imgIcon } = this.parts;
    this.scale ||= imgIcon.scaleX;
    imgIcon.scaleX = imgIcon.scaleY = Math.min(this.scale, (this.height - NAME) / SIGN);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id } = this._data;
    const tab = id === eClotheType.CL_JEWELRY ? eClosetSlot.CLS_JEWELRY_All : id;
    const owned = App.getModel('ClosetModel').getClothesDatasByType(id) ?? [];
    const isLocked = this.tabs.bCheckLock !== false && id > 0 && !owned.length;
    const isWished = isTypeWished(id);
    this.name = `eClotheType_${tab}`;
    this.showGray(!isWished);
    this.touchEnabled = isWished;
    this.parts.imgBibei.visible = requiredPiece()?.type === id;
    this.parts.grpLock.visible = isLocked;
    this.showSign(tab, isLocked);
    this.showContent(id, owned);
  }
}

/** A place where accessories are worn. */
export class DressUpListSubTypeItem extends ClosetDrawer<ClosetSubTab> {
  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, type } = this._data;
    const slots: readonly number[] = id === eClosetSlot.CLS_JEWELRY_OTHER ? eOtherJewelrySlot : [id];
    const jewelry = App.getModel('ClosetModel').getClothesDatasByType(type) ?? [];
    const owned = jewelry.filter(piece => slots.includes(ClosetConfHelp.getClosetConf(piece.id).slot));
    const isLocked = this.tabs.bCheckLock !== false && !owned.length;
    this.name = `eClotheType_${id}`;
    this.showGray(!isTypeWished(type));
    this.parts.imgBibei.visible = slots.includes(requiredPiece()?.slot ?? 0);
    this.parts.grpLock.visible = isLocked;
    // Without any accessory at all they only wait.
    this.showSign(id, isLocked && jewelry.length > 0);
    this.showContent(id, owned);
  }
}

registerClasses({ DressUpListTypeItem, DressUpListSubTypeItem });
