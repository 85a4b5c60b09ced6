import type { Award } from '#config/rows/award';
import { UxUtils } from '#core/stage/UxUtils';
import type { List } from '#engine';
import type { SlotItem } from './SlotItem.ts';

/** What a stage brings, ticked off once it has been passed. */
export function showAwards(list: List, awards: readonly Award[], isTaken: boolean): void {
  UxUtils.setList(list, awards);
  list.validateNow();
  for (const row of list.madeRows as SlotItem[]) {
    const tick = (slot: SlotItem) => {
      const mark = slot.part('imgGx');
      if (mark) mark.visible = isTaken;
    };
    row.initFunc = tick;
    tick(row);
  }
}
