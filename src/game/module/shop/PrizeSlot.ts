import { SlotItem } from '#common/widgets/slots/SlotItem';

/** "4小时": its picture, and often its name, says already that this is an income. */
export class PrizeSlot extends SlotItem {
  override setCount(count: number | string, show = true, text?: string): void {
    super.setCount(typeof count === 'string' ? count.replace('收益', '') : count, show, text);
  }
}
