/*
 * Reads UseWayConf, either whole or as one id's useWay turned into entries by wayEntries, which
 * gets undefined for an id without a row.
 */
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import { type GetWayEntry, wayEntries } from '../getWays.ts';
import type { UseWayConf } from '../rows/ways.ts';

export class UseWayConfHelp {
  static getGetWayConf(): Record<number, UseWayConf> {
    return table('UseWayConf');
  }

  static createUseWayList(id: number): GetWayEntry[] {
    return wayEntries(table('UseWayConf')[id]?.useWay);
  }
}

registerClasses({ UseWayConfHelp });
