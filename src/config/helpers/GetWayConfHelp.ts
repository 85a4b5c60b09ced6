import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import { type GetWayEntry, wayEntries } from '../getWays.ts';
import type { GetWayConf, WayViewConf } from '../rows/ways.ts';

export class GetWayConfHelp {
  static getGetWayConf(): Record<number, GetWayConf> {
    return table('GetWayConf');
  }

  static getGetWayConfById(id: number): GetWayConf | undefined {
    return table('GetWayConf')[id];
  }

  static getWayViewConf(id: number): WayViewConf {
    return table('WayViewConf')[id]!;
  }

  static createGetWayList(id: number): GetWayEntry[] {
    return wayEntries(table('GetWayConf')[id]?.getway);
  }
}

registerClasses({ GetWayConfHelp });
