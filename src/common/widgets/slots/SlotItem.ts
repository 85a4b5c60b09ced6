import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { type ItemData, ItemDataFactory, type ItemRecord } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { ItemRow } from '#config/rows/item';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { delayFrame } from '#core/time/wrappers';
import { type DisplayObject, Ev, type Image, type Label } from '#engine';
import { ViewConf } from '../../ViewConf.ts';
import { BaseItemRender } from '../BaseItemRender.ts';
import type { StarCom } from '../StarCom.ts';

/** The kinds of which there is only one, or whose number says nothing. */
const UNCOUNTED = [
  eItemType.FETTER_STORY,
  eItemType.HEAD_FRAME,
  eItemType.FETTER_CHAT,
  eItemType.SUIT_DRAWING,
  eItemType.CLOTHES_DRAWING,
];
const DRAWINGS = [eItemType.SUIT_DRAWING, eItemType.CLOTHES_DRAWING];

const NAME_PREFIXES: Partial<Record<eItemType, string>> = {
  [eItemType.FETTER_STORY]: '故事:',
  [eItemType.FETTER_CHAT]: '闲叙:',
};

/** From the label to its parent's edge, where the skin says nothing. */
const COUNT_MARGIN = 10;
/** Smaller letters can't be read: names that are still too long end with dots. */
const SMALLEST_NAME = 16;

/**
 * The square that shows an item: a reward, a price, an entry of the bag. Its data is what the server says of the item.
 * Owners of lists open the item's details with `popupItemTips` when a slot is tapped.
 *
 * Skins may give it the parts `imgIcon`, `labCount`, `labName`, `imgTZ` (a drawing's mark), `imgQuality`, `starCom` and
 * `grpStar`; further `imgGround`, `imgGems` and `imgShine`, which show how rare the item is, `imgCount` behind the count
 * and `imgGx`, which owners show on what has been collected.
 */
export class SlotItem extends BaseItemRender<ItemRecord> {
  /** Runs a moment after the slot has got its item, for instance to mark what has been collected. */
  initFunc: ((slot: SlotItem) => void) | null = null;
  protected bShowCount = true;
  /** The largest size of the count. */
  protected countSize = 0;
  private nameSize = 0;
  protected _itemData: ItemData | null = null;

  constructor() {
    super();
    this.initSkin();
    this.touchChildren = false;
  }

  protected initSkin(): void {
    this.skinName = 'SlotItemSkin';
  }

  protected override skinApplied(): void {
    super.skinApplied();
    const { labCount, imgCount, labName } = this.parts;
    this.countSize = labCount?.size ?? 0;
    this.nameSize = labName?.size ?? 0;
    if (labCount && imgCount) labCount.on(Ev.RESIZE, () => (imgCount.width = labCount.width + 14));
  }

  /** What the skin may have. */
  protected get parts() {
    return this as unknown as {
      imgIcon?: Image;
      imgQuality?: Image;
      imgTZ?: DisplayObject;
      imgGround?: Image;
      imgGems?: Image;
      imgShine?: DisplayObject;
      imgCount?: DisplayObject;
      labCount?: Label;
      labName?: Label;
      starCom?: StarCom;
      grpStar?: DisplayObject;
    };
  }

  get itemData(): ItemData | null {
    return this._itemData;
  }

  get itemType(): eItemType {
    return this._itemData?.type || eItemType.ITEM;
  }

  /** Opens the details of the item beside the slot. */
  popupItemTips(): void {
    const item = this._itemData;
    if (!item) return;
    App.SoundMgr.playUIClick();
    if (item.type === eItemType.CLOTHES) {
      App.ViewMgr.open(ViewConf.ClotheTipsView, [item.itemConfig]);
      return;
    }
    const centre = this.localToStage(this.width / 2, this.height / 2);
    App.ViewMgr.open(ViewConf.VirtualTips, [item, centre, 1, (this.height * this.scaleY) / 2 - 10]);
  }

  protected override dataChanged(): void {
    this.callInitFunc();
    if (this._data) this.updateItemData(this._data);
    else this.clear();
  }

  @delayFrame(3)
  private callInitFunc(): void {
    this.initFunc?.(this);
  }

  updateItemData(record: ItemRecord): void {
    this._itemData = ItemDataFactory.getItemDataBySerData(record);
    this.preSetItemType();
    this.updateByData();
  }

  /** Variants show the item as one of another kind. */
  protected preSetItemType(): void {
    this._itemData!.type = this.itemType;
  }

  /** An item that no table knows leaves the slot empty, not with the one before. */
  protected updateByData(): void {
    const item = this._itemData!;
    const row = item.itemConfig;
    if (!row) return this.clear();
    this.isShowCount(false);
    this.setItemIcon(row);
    this.setCount(item.getShowNum(), this.getIsShowCount());
    this.showRarity(row.quality ?? 0);
    this.setQuality(row.quality ?? 0);
    this.setStarCom();
    this.setLabName();
    this.setShowTz();
  }

  protected setLabName(): void {
    const { labName } = this.parts;
    if (!labName) return;
    labName.text = (NAME_PREFIXES[this.itemType] ?? '') + (this._itemData?.itemConfig?.name ?? '');
    const fitting = Math.max(SMALLEST_NAME, Math.floor(labName.maxWidth / labName.text.length));
    labName.size = Math.min(this.nameSize, fitting || this.nameSize);
  }

  protected setShowTz(): void {
    const { imgTZ } = this.parts;
    if (imgTZ) imgTZ.visible = this.getIsShowTZ();
  }

  protected getIsShowTZ(): boolean {
    return DRAWINGS.includes(this.itemType);
  }

  /** Numbers are shortened, texts stay as they are. */
  setCount(count: number | string, show = true, text?: string): void {
    const { labCount } = this.parts;
    if (!labCount) return;
    labCount.text = text ?? String(typeof count === 'number' ? overLengthChangeEx(count) : count);
    this.isShowCount(show);
    this.setCountSize();
  }

  /** Writes a long count smaller. */
  @delayFrame(1)
  protected setCountSize(): void {
    const { labCount } = this.parts;
    if (!labCount?.parent) return;
    // A slot that has just been put up has no size yet.
    if (Number.isNaN(labCount.parent.fixedWidth)) this.validateNow();
    const room = labCount.parent.width - 2 * (labCount.left || labCount.right || COUNT_MARGIN);
    labCount.size = this.countSize;
    labCount.size = Math.floor(Math.min(1, room / labCount.textWidth) * this.countSize);
  }

  protected getIsShowCount(): boolean {
    const count = this._itemData?.getShowNum();
    if (!count || UNCOUNTED.includes(this.itemType)) return false;
    return this.itemType !== eItemType.CLOTHES || count !== 1;
  }

  isShowCount(show: boolean): void {
    this.bShowCount = show;
    const { labCount, imgCount } = this.parts;
    if (labCount) labCount.visible = show;
    if (imgCount) imgCount.visible = show;
  }

  protected setItemIcon(row: ItemRow): void {
    const { imgIcon } = this.parts;
    if (!imgIcon) return;
    imgIcon.source = '';
    imgIcon.source = ItemConfHelp.getItemIcon(row, this.itemType);
  }

  /** Overridden: a frame or a ground of the slot's own. */
  protected setQuality(_quality: number): void {}

  /** The ground's colour, and a row of gems that reads without colour. */
  private showRarity(quality: number): void {
    const { imgGround, imgGems, imgShine } = this.parts;
    if (imgGround) imgGround.source = `kit_json.slot_${Math.max(0, quality - 1)}`;
    if (imgGems) imgGems.source = quality ? `kit_json.rarity_${quality}` : '';
    if (imgShine) imgShine.visible = quality >= 5;
  }

  protected setStarCom(): void {
    const { starCom, grpStar } = this.parts;
    const isClothes = this._itemData?.type === eItemType.CLOTHES;
    if (starCom && isClothes) starCom.starCount = this._itemData!.itemConfig?.quality ?? 0;
    if (starCom) starCom.visible = isClothes;
    if (grpStar) grpStar.visible = isClothes;
  }

  clear(): void {
    this._itemData = null;
    const { imgIcon, labName, imgTZ } = this.parts;
    if (imgIcon) imgIcon.source = '';
    if (labName) labName.text = '';
    if (imgTZ) imgTZ.visible = false;
    this.setCount(0);
    this.showRarity(0);
    this.setQuality(0);
    this.setStarCom();
  }
}

registerClasses({ SlotItem });
