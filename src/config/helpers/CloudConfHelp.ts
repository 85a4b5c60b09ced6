/*
 * Looks up cloud rows in the configuration tables: a single object by id, undefined when the table
 * has no such row, or a whole table keyed by id.
 */
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { CloudInitConf, CloudObjectConf } from '../rows/scene.ts';

export class CloudConfHelp {
  static getCloudConf(id: number): CloudObjectConf | undefined {
    return table('CloudObjectConf')[id];
  }

  static getCloudConfs(): Record<number, CloudObjectConf> {
    return table('CloudObjectConf');
  }

  static getInitCloudConfs(): Record<number, CloudInitConf> {
    return table('CloudInitConf');
  }
}

registerClasses({ CloudConfHelp });
