import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { eItemType } from '#config/itemTypes';
import type { ItemRow } from '#config/rows/item';
import { registerClasses } from '#core/classes';
import type { Group, Image } from '#engine';
import { SlotItem } from './SlotItem.ts';

/** Shows any item as the drawing of the garment with its id. */
export class SlotItemClothes extends SlotItem {
  override get itemType(): eItemType {
    return eItemType.CLOTHES_DRAWING;
  }

  protected override setQuality(): void {
    const frame = this.part<Image>('imgQuality');
    if (frame) frame.source = 'commom_json.djk_01';
  }
}

/** The drawing of a whole suit. */
export class SlotItemIllustratedSuit extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItemSuitSkin';
  }

  override get itemType(): eItemType {
    return eItemType.SUIT_DRAWING;
  }
}

/** The same, small. */
export class SlotItemSuit extends SlotItemIllustratedSuit {
  protected override initUI(): void {
    super.initUI();
    for (const [name, scale] of [
      ['imgQuality', 0.88],
      ['imgIcon', 0.32],
    ] as const) {
      // biome-ignore format: a table
      const part = this.part<Image>(name);
      if (part) part.scaleX = part.scaleY = scale;
    }
  }
}

export class SlotItemCount extends SlotItem {}

/** With its name below. */
export class SlotItemHaveName extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItem2Skin';
  }
}

export class SlotItemName extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItem3Skin';
  }
}

/** As large as its rows have room for. */
abstract class ScaledSlot extends SlotItem {
  protected abstract readonly iconScale: number;

  protected override initSkin(): void {
    this.skinName = 'SlotItem1Skin';
  }

  protected override skinApplied(): void {
    super.skinApplied();
    const icon = this.part<Group>('grpIcon');
    if (icon) icon.scaleX = icon.scaleY = this.iconScale;
  }
}

export class SlotItemHaveCount extends ScaledSlot {
  protected get iconScale(): number {
    return 0.77;
  }
}

export class SlotItemVip extends ScaledSlot {
  protected get iconScale(): number {
    return 0.66;
  }
}

export class SlotItemVipUp extends ScaledSlot {
  protected get iconScale(): number {
    return 0.74;
  }
}

/** A place of the bag, which may be empty. */
export class SlotItemBag extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItemBagSkin';
  }

  protected override setQuality(): void {
    const [empty, item] = [this.part('imgBg'), this.part('grpImage')];
    if (empty) empty.visible = !this._itemData;
    if (item) item.visible = Boolean(this._itemData);
  }
}

export class SlotItemBag2 extends SlotItemBag {
  protected override initSkin(): void {
    this.skinName = 'SlotItemBag2Skin';
  }
}

/** Goods of the commodity shop: a drawing shows what is made from it. */
export class SlotCommShop extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItem4Skin';
  }

  private get product() {
    return this.itemType === eItemType.ITEM ? CommodityShopConfHelp.getProduct(this._itemData?.id ?? 0) : undefined;
  }

  protected override setItemIcon(row: ItemRow): void {
    const { product, parts } = this;
    if (!product) super.setItemIcon(row);
    else if (parts.imgIcon) parts.imgIcon.source = `product_${product.icon}_png`;
  }

  protected override setLabName(): void {
    const { product, parts } = this;
    if (!product) super.setLabName();
    else if (parts.labName) parts.labName.text = product.name;
  }

  protected override getIsShowCount(): boolean {
    return !this.product && super.getIsShowCount();
  }
}

/** A level's reward of the season pass. */
export class SlotPassCheck extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItem5Skin';
  }
}

export class SlotItemBeginner extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'SlotItemBeginnerSkin';
  }
}

/** A find of the gift game, small beside the game. */
export class SlotItemOpenGift extends SlotItem {
  protected override skinApplied(): void {
    super.skinApplied();
    const info = this.part<Group>('grpInfo');
    if (!info) return;
    info.scaleX = info.scaleY = 0.58;
    this.width = this.height = 170 * 0.58;
    const { labCount } = this.parts;
    if (labCount) labCount.size = 20;
  }
}

registerClasses({
  SlotItemClothes,
  SlotItemIllustratedSuit,
  SlotItemSuit,
  SlotItemCount,
  SlotItemHaveName,
  SlotItemName,
  SlotItemHaveCount,
  SlotItemVip,
  SlotItemVipUp,
  SlotItemBag,
  SlotItemBag2,
  SlotCommShop,
  SlotPassCheck,
  SlotItemBeginner,
  SlotItemOpenGift,
});
