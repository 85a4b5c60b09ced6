import type { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { formatLang } from '#core/texts/StringUtils';

/** What an item is, and for incomes how much they would bring now. */
export function describeItem(item: ItemData): string {
  const row = item.itemConfig;
  const income = item.type === eItemType.MONEY_PT ? overLengthChangeEx(Number(item.getShowNum(false))) : '';
  return formatLang(row?.des ?? '', income, '当前产能可得收益为', row?.name ?? '');
}
