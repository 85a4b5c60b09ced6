import { registerClasses } from '#core/classes';
import { table } from './ConfigUtil.ts';
import type { GuardHeartConf, GuardHeartLevelConf } from './rows/GuardHeartConf.ts';

export class GuardHeartConfHelp {
  static getGuardHeartConf(cardId: number): GuardHeartConf | undefined {
    return table('GuardHeartConf')?.[cardId];
  }

  static getGuardHeartLevelConf(cardId: number, level: number): GuardHeartLevelConf | undefined {
    return table('GuardHeartLevelConf')?.[cardId]?.[level];
  }

  /** The percents by which a skill raises clothes, by their type. */
  static getCardSkillBuff(_skillId: number, _level: number): Record<number, number> | undefined {
    return undefined;
  }

  /** A card can be raised, or a reward waits. */
  static getisAllRed(): boolean {
    return false;
  }
}

registerClasses({ GuardHeartConfHelp });
