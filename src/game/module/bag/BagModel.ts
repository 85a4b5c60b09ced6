import { BagEvents } from '#common/events/BagEvents';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eBagType } from '#config/itemTypes';
import type { EventName } from '#core/ctrl/BaseModel';
import type { Item, SAddItem, SBagItemList, SChangeItem, SDelItem, SUseItem } from '#proto/gen/bag';

declare module '#core/App' {
  interface Models {
    BagModel: BagModel;
  }
}

/** The player's items. An entry of a bag has a number of its own, `series`; one item may lie in several entries. */
export class BagModel extends BagEvents {
  private readonly bags = new Map<number, Item[]>();
  private readonly bySeries = new Map<bigint, Item>();

  // ---- what she has

  getItemNum(id: number, bagType: number = eBagType.all): number {
    const items = bagType === eBagType.all ? this.allItems() : this.getItemsByType(bagType);
    return items.reduce((sum, item) => (item.id === id ? sum + item.count : sum), 0);
  }

  getItemsByType(bagType: number): readonly Item[] {
    return this.bags.get(bagType) ?? [];
  }

  getItemByUID(series: bigint): Item | undefined {
    return this.bySeries.get(series);
  }

  /** The first entry of the item. */
  getItemData(id: number): Item | undefined {
    return this.getItemsByType(eBagType.ipBag).find(item => item.id === id);
  }

  /** The items of a kind that the item table gives them. */
  getGiftItemData(type: number): Item[] {
    return this.allItems().filter(({ id }) => ItemConfHelp.getItemConf(id)?.type === type);
  }

  // ---- what the server tells

  setItemList({ bagType, items }: SBagItemList): void {
    const added: Item[] = [];
    const updated: Item[] = [];
    for (const item of items) (this.store(bagType, item) ? updated : added).push(item);
    if (added.length) this.dispatch(BagModel.ADD_ITEMS, added);
    if (updated.length) this.dispatch(BagModel.UPDATE_ITEMS, updated);
    if (items.length) this.dispatch(BagModel.UPDATE_BAG_LIST);
  }

  addItem({ bagType, item }: SAddItem): void {
    this.store(bagType, item!);
    this.tell(BagModel.ADD_ITEMS, bagType, item!);
  }

  changeItem({ bagType, item }: SChangeItem): void {
    this.store(bagType, item!);
    this.tell(BagModel.UPDATE_ITEMS, bagType, item!);
  }

  delItem({ bagType, series }: SDelItem): void {
    this.bySeries.delete(series);
    const bag = this.bags.get(bagType) ?? [];
    const at = bag.findIndex(item => item.series === series);
    if (at >= 0) this.tell(BagModel.DEL_ITEM, bagType, bag.splice(at, 1)[0]!);
  }

  setUseItem(result: SUseItem): void {
    this.dispatch(BagModel.USE_ITEM, result);
  }

  /** The name under which an event is told for one bag alone. Whole bags that come are not told so. */
  getSubEvent(event: EventName<[Item[]]>, bagType: number): EventName<[Item[]]> {
    return `${event}_${bagType}`;
  }

  private allItems(): Item[] {
    return [...this.bags].sort(([a], [b]) => a - b).flatMap(([, items]) => items);
  }

  /** True when the entry was there already. */
  private store(bagType: number, item: Item): boolean {
    const bag = this.bags.get(bagType) ?? [];
    this.bags.set(bagType, bag);
    this.bySeries.set(item.series, item);
    const at = bag.findIndex(({ series }) => series === item.series);
    bag[at < 0 ? bag.length : at] = item;
    return at >= 0;
  }

  private tell(event: EventName<[Item[]]>, bagType: number, item: Item): void {
    this.dispatch(this.getSubEvent(event, bagType), [item]);
    this.dispatch(event, [item]);
  }
}
