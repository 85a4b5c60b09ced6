import { registerClasses } from '#core/classes';
import { table } from './ConfigUtil.ts';
import type { IllustrationLevelConf } from './rows/IllustrationConfs.ts';

export class IllustratedConfHelp {
  static getQualityIllustrationConf(quality: number, level: number): IllustrationLevelConf | undefined {
    return table('QualityIllustrationConf')?.[quality]?.[level];
  }

  static getAttrIllustrationConf(theme: number, level: number): IllustrationLevelConf | undefined {
    return table('AttrIllustrationConf')?.[theme]?.[level];
  }

  /** A reward for a suit waits. */
  static getSuitAllRedPoind(): boolean {
    return false;
  }

  /** A reward for a level waits. */
  static getLevelAllRedPoind(): boolean {
    return false;
  }

  /** Either, as far as the player can get there. */
  static getSuitAllRedPoint(): boolean {
    return false;
  }
}

registerClasses({ IllustratedConfHelp });
