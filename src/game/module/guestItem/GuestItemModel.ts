import { GuestItemEvents } from '#common/events/GuestItemEvents';
import type { Item } from '#proto/gen/guest';

declare module '#core/App' {
  interface Models {
    GuestItemModel: GuestItemModel;
  }
}

/** Things that guests have left in the shops. */
export class GuestItemModel extends GuestItemEvents {
  private readonly items = new Map<number, Item>();

  onGuestItemListChange(list: readonly Item[]): void {
    for (const item of list) this.updateGuestItem(item);
    this.dispatch(GuestItemModel.GUESTITEM_LIST_CHANGE, list);
  }

  private updateGuestItem(item: Item): void {
    const before = this.items.get(item.id);
    this.items.set(item.id, item);
    if (!before) this.dispatch(GuestItemModel.GUESTITEM_LIST_ADDNEW, item);
    else if (before.isNew && !item.isNew) this.dispatch(GuestItemModel.GUESTITEM_LIST_ADD, item);
  }

  /** Those on the shelves, and an empty place for each that the player hasn't seen yet. */
  getGuestItemList(): (Item | null)[] {
    const shown = this.sorted.filter(({ isNew }) => !isNew);
    return [...shown, ...this.getNewGuestItemList().map(() => null)];
  }

  getNewGuestItemList(): number[] {
    return this.sorted.filter(({ isNew }) => isNew).map(({ id }) => id);
  }

  private get sorted(): Item[] {
    return [...this.items.values()].sort((a, b) => a.id - b.id);
  }
}
