import { SlotItem } from '#common/widgets/slots/SlotItem';

/** What comes of the chosen clothes, on the label of the basket: also when it is nothing yet. */
export class DecomposeRwdList extends SlotItem {
  protected override initSkin(): void {
    this.skinName = 'DecomposeRwdItemSkin';
  }

  protected override getIsShowCount(): boolean {
    return true;
  }

  override setCount(count: number | string): void {
    super.setCount(count, true, `x${count}`);
  }
}
