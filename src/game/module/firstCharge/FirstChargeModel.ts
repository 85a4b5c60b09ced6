import { FirstChargeEvents } from '#common/events/FirstChargeEvents';

declare module '#core/App' {
  interface Models {
    FirstChargeModel: FirstChargeModel;
  }
}

/** The reward of the first recharge. */
export class FirstChargeModel extends FirstChargeEvents {
  /** 2: it can be claimed. 3: it has been. */
  getFirstState(): number | undefined {
    return undefined;
  }
}
