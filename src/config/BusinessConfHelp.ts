import { registerClasses } from '#core/classes';
import { derived, table } from './ConfigUtil.ts';
import type { BusinessConf } from './rows/BusinessConf.ts';

/** The shops as the tables describe them. */
export class BusinessConfHelp {
  /** All shops, in the order in which they open. */
  static readonly getBusinessConfs = derived((): readonly BusinessConf[] =>
    Object.values(table('BusinessConf')).sort((a, b) => a.unlockOrder - b.unlockOrder),
  );

  static getBusinessConf(id: number): BusinessConf | undefined {
    return table('BusinessConf')[id];
  }

  /** The shop's place among all shops, from 0; -1 for one that doesn't exist. */
  static getBuildTabIndex(id: number): number {
    return BusinessConfHelp.getBusinessConfs().findIndex(row => row.id === id);
  }

  /** Where a building stands on the map: by the decoration that it shows, or by its shop's id * 100. */
  static getBusinessPos(id: number): { x: number; y: number } | undefined {
    return table('BusinessPosConf')[id]?.pos;
  }
}

registerClasses({ BusinessConfHelp });
