import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import type { GuestConf, GuestInfoConf, GuestMessageConf, GuestTopicConf } from '../rows/guest.ts';

/** The guests of the shops, and what they say. */
export class CustomerConfHelp {
  static getGuestMessageConf(id: number): GuestMessageConf | undefined {
    return table('GuestMessageConf')[id];
  }

  static getGuestTopicConf(id: number): GuestTopicConf | undefined {
    return table('GuestTopicConf')[id];
  }

  static getGuestConf(id: number): GuestConf | undefined {
    return table('GuestConf')[id];
  }

  static getGuestTopicList(guestId: number): GuestTopicConf[] | undefined {
    return topicsOfGuest().get(guestId);
  }

  static getInfoTopicList(infoId: number): GuestTopicConf[] | undefined {
    return topicsOfInfo().get(infoId);
  }

  static getGuestInfoList(guestId: number): GuestInfoConf[] | undefined {
    return infosOfGuest().get(guestId);
  }
}

const topicsOfGuest = derived(() => grouped(table('GuestTopicConf'), 'guestId'));
const topicsOfInfo = derived(() => grouped(table('GuestTopicConf'), 'infoId'));
const infosOfGuest = derived(() => grouped(table('GuestInfoConf'), 'guestId'));

function grouped<T extends object>(rows: Record<number, T>, key: keyof T): Map<T[keyof T], T[]> {
  const groups = new Map<T[keyof T], T[]>();
  for (const row of Object.values(rows)) groups.set(row[key], [...(groups.get(row[key]) ?? []), row]);
  return groups;
}

registerClasses({ CustomerConfHelp });
