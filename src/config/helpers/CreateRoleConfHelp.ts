/*
 * Groups the clothes offered to a new player by the slot in each one's closet row, and answers
 * lookups by slot from that grouping.
 */
import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import type { CreateRoleConf } from '../rows/role.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';

export class CreateRoleConfHelp {
  static initConf(): void {
    bySlot();
  }

  static conf(): CreateRoleConf {
    return table('CreateRoleConf');
  }

  /** The clothes of a slot that a new player may choose from. */
  static getClothesByType(slot: number): { id: number }[] | undefined {
    return bySlot().get(slot);
  }
}

const bySlot = derived(() => {
  const offered = new Map<number, { id: number }[]>();
  for (const id of table('CreateRoleConf')?.dressUpClothes ?? []) {
    const { slot } = ClosetConfHelp.getClosetConf(id);
    // Appending keeps the order of dressUpClothes: ids 5 and 9 of one slot give [{ id: 5 }, { id:
    // 9 }], and an id listed twice appears twice.
    offered.set(slot, [...(offered.get(slot) ?? []), { id }]);
  }
  return offered;
});

registerClasses({ CreateRoleConfHelp });
