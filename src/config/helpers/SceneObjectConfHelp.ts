import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { SceneObjCenterConf, SceneObjectConf } from '../rows/scene.ts';
import type { WayLineConfs } from '../rows/ways.ts';

/** What moves through the city, and on which ways. */
export class SceneObjectConfHelp {
  static getSceneObjCenterConf(): SceneObjCenterConf {
    return table('SceneObjCenterConf');
  }

  static getSceneObjcetConf(id: number): SceneObjectConf | undefined {
    return Object.values(table('SceneObjectConf')).find(row => row.id === id);
  }

  static getWayLineConfs(): Record<number, WayLineConfs> {
    return table('WayLineConfs');
  }

  static getWayLineConf(line: number): WayLineConfs | undefined {
    return Object.values(table('WayLineConfs')).find(row => row.line === line);
  }

  static getWayLinesByType(type: number): WayLineConfs[] {
    return Object.values(table('WayLineConfs')).filter(row => row.type === type);
  }
}

registerClasses({ SceneObjectConfHelp });
