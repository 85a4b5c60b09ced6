import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { findClass } from '#core/findClass';
import { ObjectPool } from '#core/ObjectPool';
import { ObjectUtils } from '#core/ObjectUtils';
import { RES_DIR_CLOSET_ICON, RES_DIR_ITEM, RES_DIR_MAN_ICON } from '#core/res/directories';
import { table } from './ConfigUtil.ts';
import { ClosetConfHelp } from './helpers/ClosetConfHelp.ts';
import { HeadFrameConfHelp } from './helpers/HeadFrameConfHelp.ts';
import { I18NUtil } from './I18NUtil.ts';
import { eItemType, eVirtualType } from './itemTypes.ts';
import type { ItemRow } from './rows/item.ts';
import { coinsOfIncome, INCOME_UNITS, type IncomeCoin } from './shops/shopFigures.ts';

/** What the server says of an item: an award, an entry of the bag, an attachment. */
export interface ItemRecord {
  id?: number | null;
  type?: number | null;
  count?: number | null;
  /** The unique number of an entry of the bag. */
  series?: bigint;
}

/** An item of any kind, with the row that names and draws it. */
export class ItemData {
  id = 0;
  type?: eItemType;
  count?: number;
  series?: bigint;

  constructor(record?: ItemRecord | null) {
    this.reinit(record);
  }

  /** Takes every field of the record that is set, also those that this class doesn't know. */
  reinit(record?: ItemRecord | null): void {
    this.id = 0;
    ObjectUtils.clone(this, record);
  }

  /** Anything but an item of the bag: currencies, clothes, drawings, head frames. */
  get isVirtualItem(): boolean {
    return !!this.type && this.type !== eItemType.ITEM;
  }

  /** A number of its own among the items of all kinds. */
  get itemId(): number {
    return this.isVirtualItem ? 1000 * this.type! + this.id : this.id;
  }

  get itemConfig(): ItemRow | undefined {
    const { id, type } = this;
    const bonds = findClass('FetterConfHelp');
    switch (type) {
      case eItemType.CLOTHES:
      case eItemType.CLOTHES_DRAWING:
        return ClosetConfHelp.getClosetConf(id);
      case eItemType.SUIT_DRAWING:
        return ClosetConfHelp.getSuitConf(id);
      case eItemType.FETTER_STORY:
        return bonds?.getStoryRewardConf(id);
      case eItemType.FETTER_CHAT:
        return bonds?.getFetterChatConf(id);
      case eItemType.FETTER_MAN:
        return bonds?.getManConf(id);
      case eItemType.HEAD_FRAME:
        return HeadFrameConfHelp.getConf(id);
      default:
        return this.isVirtualItem ? table('VirtualDataConf')[type!]?.[id] : table('ItemConf')[id];
    }
  }

  /** Its plain icon. Item slots show that of `ItemConfHelp.getItemIcon`. */
  get iconPath(): string {
    const directory = DIRECTORIES[this.type ?? 0] ?? RES_DIR_ITEM;
    return `${directory}${this.itemConfig?.icon}.png`;
  }

  /** The player's attributes. */
  get roleModel() {
    return App.getModel('RoleModel');
  }

  /**
   * The amount to show. Incomes are told in hours, or, with `asText` off, as the coins that those hours bring now;
   * accelerate time is always told in seconds.
   */
  getShowNum(asText = true): number | string {
    const { id, type, count = 0 } = this;
    if (type === eItemType.MONEY_PT && (id === eVirtualType.goldCoin || id === eVirtualType.starCoin)) {
      return asText ? `${count / INCOME_UNITS[id]}${text('HOUR')}${text('INCOME')}` : this.income(id, count);
    }
    return type === eItemType.ACCELERATE_TIME ? `${count}${text('SEC')}` : count;
  }

  private income(coin: IncomeCoin, count: number): number {
    const speed = coin === eVirtualType.goldCoin ? AttrEnum.goldCoinSpeed : AttrEnum.starCoinSpeed;
    return coinsOfIncome(table, coin, count, Number(this.roleModel?.attrValue(speed) ?? 0));
  }
}

export class ItemDataFactory {
  static getItemData(id: number, type: eItemType, count = 0): ItemData {
    return ObjectPool.pop(ItemData, { id, type, count });
  }

  static getItemDataBySerData(record: ItemRecord): ItemData {
    return ObjectPool.pop(ItemData, record);
  }
}

const DIRECTORIES: Record<number, string> = {
  [eItemType.FETTER_MAN]: RES_DIR_MAN_ICON,
  [eItemType.CLOTHES]: RES_DIR_CLOSET_ICON,
};

function text(key: string): string {
  return I18NUtil.getInstance().find(key);
}
