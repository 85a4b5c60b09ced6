import type { Award } from '#config/rows/award';
import { UxUtils } from '#core/stage/UxUtils';
import type { List } from '#engine';
import type { SlotItem } from './SlotItem.ts';

/** What a stage brings, ticked off once it has been passed. */
export function showAwards(list: List, awards: readonly Award[], isTaken: boolean): void {
  UxUtils.setList(list, awards);
  for (const i of awards.keys()) {
    // Asked for, since a list that is itself in a row being measured has made none yet.
    const row = list.getRow<SlotItem>(i)!;
    const tick = (slot: SlotItem) => {
      const mark = slot.part('imgGx');
      if (mark) mark.visible = isTaken;
    };
    row.initFunc = tick;
    tick(row);
  }
}
