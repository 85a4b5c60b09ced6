import { AchieveEvents } from '#common/events/AchieveEvents';
import type { Achieve } from '#proto/gen/achieve';
import type { SUpdateMaxPt } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    AchieveModel: AchieveModel;
  }
}

/** The player's achievements. */
export class AchieveModel extends AchieveEvents {
  getAchieveList(): readonly Achieve[] {
    return [];
  }

  getAchieveById(_id: number): Achieve | undefined {
    return undefined;
  }

  /** Coupons take the place of adverts. */
  getIsVoucher(): boolean {
    return false;
  }

  /** The incomes that her stores are measured by. */
  getMaxPt(): SUpdateMaxPt | undefined {
    return undefined;
  }
}
