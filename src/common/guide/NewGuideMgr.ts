import { registerClasses } from '#core/classes';
import type { GuideConst } from './GuideConst.ts';

/** Leads new players through the game, step by step. */
export class NewGuideMgr {
  /** What the present step wants: a tap (1), a long press (2), a scroll (3); 0 when none runs. */
  static readonly getCurrOperationType: number = 0;

  /** True when that has started a tutorial. */
  static checkAnDoGuideByType(_trigger: GuideConst, _argument: number): boolean {
    return false;
  }

  /** Tells of the systems that have opened while awards were shown. */
  static checkCacheSys(): void {}

  static clearProgress(): void {}
}

registerClasses({ NewGuideMgr });
