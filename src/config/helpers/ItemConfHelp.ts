import { registerClasses } from '#core/classes';
import {
  RES_DIR_CARD_ICON,
  RES_DIR_CHECKNPC_ICON,
  RES_DIR_CLOSET_ICON,
  RES_DIR_HEAD_FRAME,
  RES_DIR_ITEM,
  RES_DIR_SUIT_ICON,
  RES_SPECIFIC_DRESS_UP_ICON,
} from '#core/res/directories';
import { table } from '../ConfigUtil.ts';
import { eItemType } from '../itemTypes.ts';
import { isOnHead } from '../outfits/closetTypes.ts';
import type { ClosetConf } from '../rows/closet.ts';
import type { ItemConf } from '../rows/item.ts';

interface Pictured {
  icon?: string;
  showIcon?: string;
}

/** Icons of items and cards. The empty text means that there is none. */
export class ItemConfHelp {
  static getItemIcon(row: Pictured | null | undefined, type?: number): string {
    const directory = DIRECTORIES[type ?? 0];
    const icon = directory ? row?.icon : row?.showIcon || row?.icon;
    return path(directory ?? RES_DIR_ITEM, icon);
  }

  /** A garment's, in a list. What is shown on a head has a picture of its own: a face or a head alone looks odd. */
  static getGarmentIcon(row: ClosetConf, itemType: number): string {
    const { id, type } = row;
    if (isOnHead(type)) return `${RES_SPECIFIC_DRESS_UP_ICON}${type}/${id}.png`;
    return ItemConfHelp.getItemIcon(row, itemType);
  }

  static getCardItemIcon(row: Pictured | null | undefined): string {
    return path(RES_DIR_CARD_ICON, row?.icon);
  }

  static getSmallCardItemIcon(row: Pictured | null | undefined): string {
    return path(RES_DIR_CARD_ICON, row?.icon && `${row.icon}_s`);
  }

  static getCheckNpcItemIcon(name: string | null | undefined): string {
    return path(RES_DIR_CHECKNPC_ICON, name);
  }

  static getItemConf(id: number): ItemConf | undefined {
    return table('ItemConf')[id];
  }
}

/** The kinds whose pictures don't lie with those of the items. */
const DIRECTORIES: Record<number, string> = {
  [eItemType.CLOTHES]: RES_DIR_CLOSET_ICON,
  [eItemType.CLOTHES_DRAWING]: RES_DIR_CLOSET_ICON,
  [eItemType.SUIT_DRAWING]: RES_DIR_SUIT_ICON,
  [eItemType.HEAD_FRAME]: RES_DIR_HEAD_FRAME,
};

function path(directory: string, icon: string | null | undefined): string {
  return icon ? `${directory}${icon}.png` : '';
}

registerClasses({ ItemConfHelp });
