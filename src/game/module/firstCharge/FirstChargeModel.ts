import { FirstChargeEvents } from '#common/events/FirstChargeEvents';
import type { SFirstRecharge } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    FirstChargeModel: FirstChargeModel;
  }
}

/** The reward of the first recharge. */
export class FirstChargeModel extends FirstChargeEvents {
  private record: SFirstRecharge | undefined;

  onActorSFirstRechargeChange(record: SFirstRecharge): void {
    this.record = record;
    this.dispatch(FirstChargeEvents.ACTOR_FIRST_RECHARGE_CHANGE, record);
  }

  /** 2: it can be claimed. 3: it has been. */
  getFirstState(): number | undefined {
    return this.record?.state;
  }

  /** Which set of gifts is hers. */
  getFirstConfId(): number | undefined {
    return this.record?.confId;
  }
}
