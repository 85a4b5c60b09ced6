/*
 * Looks up tower rows by attrType and then by floor, and hands out the tower's general settings.
 */
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { TowerConf, TowerMiscConf } from '../rows/tower.ts';

export class TowerConfHelp {
  /** The floors, from the door up. */
  static getTowerConfs(attrType: number): TowerConf[] {
    // Object.values puts whole-number keys in ascending order, which getMaxTowerConf relies on
    // when it takes the last row.
    return Object.values(table('TowerConf')[attrType] ?? {});
  }

  static getTowerConf(attrType: number, floor: number): TowerConf | undefined {
    return table('TowerConf')[attrType]?.[floor];
  }

  /** The top floor. */
  static getMaxTowerConf(attrType: number): TowerConf {
    return TowerConfHelp.getTowerConfs(attrType).at(-1)!;
  }

  static getTowerMiscConf(): TowerMiscConf {
    return table('TowerMiscConf');
  }
}

registerClasses({ TowerConfHelp });
