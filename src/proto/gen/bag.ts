// Made from bag.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface Item {
  /**
   * An int64 can pass 2^53 - 1, where a number loses digits: 9007199254740993 would become
   * 9007199254740992. Being a bigint, series never equals a number (5n === 5 is false), and
   * JSON.stringify throws on it.
   */
  series: bigint;
  id: number;
  count: number;
}
export const Item: MessageType<Item> = message('bag.Item', [
  [1, 'series', 'int64'],
  [2, 'id', 'int32'],
  [3, 'count', 'int32'],
]);

export interface SBagItemList {
  bagType: number;
  items: Item[];
}
export const SBagItemList: MessageType<SBagItemList> = message('bag.SBagItemList', [
  [1, 'bagType', 'int32'],
  [2, 'items', [() => Item]],
]);

export interface SAddItem {
  bagType: number;
  /**
   * A single nested message is typed as nullable, so check item before reading its fields.
   * Repeated fields such as items are plain arrays without null.
   */
  item: Item | null;
}
export const SAddItem: MessageType<SAddItem> = message('bag.SAddItem', [
  [1, 'bagType', 'int32'],
  [2, 'item', () => Item],
]);

/**
 * No id or count is carried, so the entry has to be found by series within bagType.
 */
export interface SDelItem {
  bagType: number;
  series: bigint;
}
export const SDelItem: MessageType<SDelItem> = message('bag.SDelItem', [
  [1, 'bagType', 'int32'],
  [2, 'series', 'int64'],
]);

export interface SChangeItem {
  bagType: number;
  item: Item | null;
}
export const SChangeItem: MessageType<SChangeItem> = message('bag.SChangeItem', [
  [1, 'bagType', 'int32'],
  [2, 'item', () => Item],
]);

export interface CUseItem {
  series: bigint;
  count: number;
}
export const CUseItem: MessageType<CUseItem> = message('bag.CUseItem', [
  [1, 'series', 'int64'],
  [2, 'count', 'int32'],
]);

/**
 * There is no series here, so a result cannot be matched to one CUseItem by that key.
 */
export interface SUseItem {
  itemId: number;
  status: number;
}
export const SUseItem: MessageType<SUseItem> = message('bag.SUseItem', [
  [1, 'itemId', 'int32'],
  [2, 'status', 'int32'],
]);
