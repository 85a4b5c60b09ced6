import { registerClasses } from '#core/classes';
import { SingtonClass } from '#core/SingtonClass';
import type { GuideConst } from './GuideConst.ts';

/** Leads new players through the game, step by step. */
export class NewGuideMgr extends SingtonClass {
  /** What the present step wants: a tap (1), a long press (2), a scroll (3); 0 when none runs. */
  get getCurrOperationType(): number {
    return 0;
  }

  /** True when that has started a tutorial. */
  checkAnDoGuideByType(_trigger: GuideConst, _argument: number | readonly [number, number]): boolean {
    return false;
  }

  /** Tells of the systems that have opened while awards were shown. */
  checkCacheSys(): void {}

  clearProgress(): void {}
}

registerClasses({ NewGuideMgr });
