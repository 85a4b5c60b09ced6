import { WeifareEvents } from '#common/events/WeifareEvents';

declare module '#core/App' {
  interface Models {
    WeifareModel: WeifareModel;
  }
}

/** What the player gets for coming, and for her money. */
export class WeifareModel extends WeifareEvents {
  getVipInfo(): { level: number; chargeTotal: number } | undefined {
    return undefined;
  }

  /** The days that are left of the privilege cards. */
  getPrivilegeCardInfo(): { weekCardDays: number; monthCardDays: number } | undefined {
    return undefined;
  }
}
