import type { ClosetConf } from '../../rows/closet.ts';
import { bigTypeOf } from '../closetTypes.ts';

/** A garment of 100 in every attribute, with what the test says of it. */
export function garment(id: number, slot: number, fields: Partial<ClosetConf> = {}): ClosetConf {
  return {
    id,
    slot,
    type: bigTypeOf(slot),
    name: `衣${id}`,
    des: '',
    suitName: '',
    icon: String(id),
    showIcon: String(id),
    suitId: 0,
    quality: 3,
    mainAttr: 1,
    charm: 100,
    grace: 100,
    lively: 100,
    armatureName: String(id),
    color: 1,
    category: 1,
    element: 1,
    getWay: [],
    ...fields,
  };
}

export function byId<T extends { id: number }>(rows: readonly T[]): Record<number, T> {
  return Object.fromEntries(rows.map(row => [row.id, row]));
}
